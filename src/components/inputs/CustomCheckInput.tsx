/*
 * Turns presses on the shared choice rows into a list of ticked ids and draws a square marker that
 * is filled and checked when chosen. The list is the caller's: it changes only through `onSelect`.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';
import { type ChoiceListProps, ChoiceRows } from './ChoiceList';

/** Any number of a few choices; the ids keep the order in which they were ticked. */
export function CustomCheckInput({ data = [], selectedIds = [], onSelect }: ChoiceListProps) {
  // Each press builds a new list and leaves the caller's untouched. From [3, 1], ticking 2 gives
  // [3, 1, 2], and unticking 3 gives [1].
  return (
    <ChoiceRows
      data={data}
      selectedIds={selectedIds}
      role="checkbox"
      onPress={(id, chosen) => onSelect?.(chosen ? selectedIds.filter((other) => other !== id) : [...selectedIds, id])}
      marker={(chosen) => (
        <View style={[styles.marker, chosen ? styles.chosen : styles.open]}>
          {chosen && <MaterialCommunityIcons name="check" size={20} color={color.white} />}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  marker: { width: 25, height: 25, borderRadius: 7, alignItems: 'center', justifyContent: 'center' },
  chosen: { backgroundColor: color.azureBlue },
  open: { borderWidth: 3, borderColor: color.slateLightDiff },
});
