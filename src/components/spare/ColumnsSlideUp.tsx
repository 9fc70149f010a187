import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CancelSubmitBar } from '#/components/buttons/CancelSubmitBar';
import { BasicSlideUp } from '../sheets/BasicSlideUp';
import { PICK_SHEET_HEIGHT } from '../sheets/pickSheetHeight';
import { SelectionList } from '../sheets/SelectionList';
import { type SlideUpHandle, useSlideUp } from '../sheets/SlideUpHandle';
import type { SelectionId, SelectionItem } from '../sheets/selection';

export interface ColumnsProps<Column extends string> {
  data: Record<Column, SelectionItem[]>;
  selected: Record<Column, SelectionId[]>;
  /** Called with what is chosen in every column. */
  onSelect: (selected: Record<Column, SelectionId[]>) => void;
  /** For all columns. */
  multiSelect?: boolean;
}

interface ListsProps<Column extends string> extends ColumnsProps<Column> {
  columns: readonly Column[];
  gap: number;
  /** How the columns share the width; equally if absent. */
  weights?: number[];
  /** Asked before a choice is submitted; it tells by itself what is wrong. */
  isValid?: (selected: Record<Column, SelectionId[]>) => boolean;
}

interface Props<Column extends string> extends ListsProps<Column> {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
}

/** Pick lists side by side, each with a choice of its own. */
export function ColumnsSlideUp<Column extends string>({ slideUpRef, title, ...lists }: Props<Column>) {
  return (
    <BasicSlideUp
      slideUpRef={slideUpRef}
      title={title}
      height={PICK_SHEET_HEIGHT}
      gestureEnabled={false}
      closeOnTouchBackdrop={false}
    >
      <Lists {...lists} />
    </BasicSlideUp>
  );
}

/** Mounted anew at every opening, so that it starts from the current value and forgets a cancelled choice. */
function Lists<Column extends string>({
  columns,
  data,
  selected,
  onSelect,
  multiSelect,
  gap,
  weights = [],
  isValid = () => true,
}: ListsProps<Column>) {
  const { hide } = useSlideUp();
  const [choice, setChoice] = useState(selected);
  const submit = () => {
    if (!isValid(choice)) return;
    onSelect(choice);
    hide();
  };
  return (
    <>
      <View style={[styles.row, { gap }]}>
        {columns.map((column, index) => (
          <View key={column} style={{ flex: weights[index] ?? 1 }}>
            <SelectionList
              data={data[column]}
              selected={choice[column]}
              onSelect={(ids) => setChoice({ ...choice, [column]: ids })}
              multiSelect={multiSelect}
              showsVerticalScrollIndicator={false}
            />
          </View>
        ))}
      </View>
      <View style={styles.bar}>
        <CancelSubmitBar onCancel={hide} onSubmit={submit} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  bar: { marginTop: 15, marginBottom: 10 },
});
