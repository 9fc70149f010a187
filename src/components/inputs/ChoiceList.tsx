/*
 * Draws a column of tappable rows, each a marker beside a text, and holds no selection of its own.
 * The caller passes the chosen ids in, learns of a press through `onPress`, and must pass a
 * changed list back for a marker to change. How a press alters the selection and what the marker
 * looks like are left to the caller, so the check list and the radio list can share the layout and
 * the accessibility roles.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { SelectionId } from '#/components/sheets/selection';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

export interface ChoiceItem {
  id: SelectionId;
  /** The text shown. */
  value: string;
}

export interface ChoiceListProps {
  data?: ChoiceItem[];
  selectedIds?: SelectionId[];
  onSelect?: (ids: SelectionId[]) => void;
}

interface RowsProps {
  data: ChoiceItem[];
  selectedIds: SelectionId[];
  role: 'checkbox' | 'radio';
  marker: (chosen: boolean) => ReactNode;
  /**
   * `chosen` is the state before the press, so the receiver can tell ticking from unticking
   * without searching the list again.
   */
  onPress: (id: SelectionId, chosen: boolean) => void;
}

/** The rows under the check list and the radio list. */
export function ChoiceRows({ data, selectedIds, role, marker, onPress }: RowsProps) {
  return (
    <View accessibilityRole={role === 'radio' ? 'radiogroup' : undefined}>
      {data.map(({ id, value }, index) => {
        // Compared strictly: the number 3 doesn't match the text '3'. The id is also the React
        // key, so it must be unique within `data`.
        const chosen = selectedIds.includes(id);
        return (
          <Pressable
            key={id}
            onPress={() => onPress(id, chosen)}
            accessibilityRole={role}
            accessibilityLabel={value}
            aria-checked={chosen}
            style={({ pressed }) => [
              styles.row,
              index === 0 && styles.first,
              { backgroundColor: pressed ? color.whiteShadeDark : color.white },
            ]}
          >
            {marker(chosen)}
            <CustomText style={styles.text}>{value}</CustomText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', padding: 5, borderRadius: 7 },
  first: { marginTop: 3 },
  text: { flex: 1, marginLeft: 5 },
});
