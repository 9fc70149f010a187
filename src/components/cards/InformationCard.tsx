import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

/** Something to take notice of. */
export function InformationCard({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.card, style]}>
      <MaterialCommunityIcons name="alert-circle" size={30} color={color.orange} />
      <CustomText textAlign="center">{text}</CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 10, padding: 10, borderRadius: 12, backgroundColor: color.white },
});
