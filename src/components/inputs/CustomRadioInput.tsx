import { StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';
import { type ChoiceListProps, ChoiceRows } from './ChoiceList';

/** One of a few choices; once made it can be changed but not taken back. */
export function CustomRadioInput({ data = [], selectedIds = [], onSelect }: ChoiceListProps) {
  return (
    <ChoiceRows
      data={data}
      selectedIds={selectedIds}
      role="radio"
      onPress={(id, chosen) => !chosen && onSelect?.([id])}
      marker={(chosen) => <View style={[styles.marker, chosen && styles.chosen]} />}
    />
  );
}

const styles = StyleSheet.create({
  marker: { width: 25, height: 25, borderRadius: 12.5, borderWidth: 3, borderColor: color.slateLightDiff },
  chosen: { borderWidth: 8, borderColor: color.azureBlue },
});
