/*
 * Puts one `PortfolioEntry` on a rounded card of its own; the entry is in full size, as `small`
 * can't be passed through here.
 */
import { StyleSheet, View } from 'react-native';
import type { WorkExperienceDTO } from '../types';
import { PortfolioEntry } from './PortfolioEntry';

interface Props {
  workExperience: WorkExperienceDTO;
  cardColor?: string;
  /**
   * Handed on to the entry as it is.
   */
  onEdit?: () => void;
}

/** A card with one experience. */
export const SinglePortfolio = ({ cardColor = '#F9F6F6', ...entry }: Props) => (
  <View style={[styles.card, { backgroundColor: cardColor }]}>
    <PortfolioEntry {...entry} />
  </View>
);

const styles = StyleSheet.create({ card: { padding: 10, borderRadius: 13 } });
