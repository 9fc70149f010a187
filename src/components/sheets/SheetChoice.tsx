import { type ReactElement, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { SelectionList } from './SelectionList';
import { useSlideUp } from './SlideUpHandle';
import type { SelectionId, SelectionOptions } from './selection';

export interface SheetChoiceProps<Id extends SelectionId = SelectionId> extends SelectionOptions<Id> {
  selected?: Id[];
  onSelect: (selected: Id[]) => void;
  /** False for callers that close the sheet themselves, after a request. */
  closeOnSubmit?: boolean;
  /** The choice is on its way. */
  submitLoading?: boolean;
  /** Shows the options without letting them be changed. */
  preview?: boolean;
}

interface Props<Id extends SelectionId> extends SheetChoiceProps<Id> {
  /** What stands below the list, with the button that submits. */
  bar: (submit: () => void, choice: Id[]) => ReactElement;
  errorStyle?: StyleProp<TextStyle>;
  listFooter?: ReactNode;
  showsVerticalScrollIndicator?: boolean;
}

/** Mounted anew at every opening, so that it starts from the current value and forgets a cancelled choice. */
export function SheetChoice<Id extends SelectionId>({
  selected = [],
  onSelect,
  closeOnSubmit = true,
  submitLoading = false,
  preview = false,
  bar,
  errorStyle,
  listFooter,
  ...list
}: Props<Id>) {
  const { hide } = useSlideUp();
  const [choice, setChoice] = useState(selected);
  const [error, setError] = useState<string | null>(null);

  const submit = () => {
    onSelect(choice);
    setError(null);
    if (closeOnSubmit) hide();
  };

  return (
    <>
      {error && (
        <CustomText bold size="medium" color={color.red} style={[styles.error, errorStyle]}>
          {error}
        </CustomText>
      )}
      <LockedWhile isSaving={submitLoading} style={styles.list}>
        <SelectionList
          {...list}
          selected={choice}
          onSelect={(next) => !preview && setChoice(next)}
          error={error}
          setError={setError}
          footerComponent={listFooter}
        />
      </LockedWhile>
      {bar(submit, choice)}
    </>
  );
}

const styles = StyleSheet.create({
  error: { textAlign: 'center' },
  list: { flex: 1 },
});
