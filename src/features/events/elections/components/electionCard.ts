import { StyleSheet } from 'react-native';
import { color } from '#/components/theme';

/** What a post, a candidacy and a vote are drawn on. */
export const electionCard = StyleSheet.create({
  face: { padding: 10, borderRadius: 12, backgroundColor: color.white },
});
