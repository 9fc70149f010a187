import { type ReactElement, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { Ask } from '#/core/requests/askTogether';
import { useEdited } from '#/core/useEdited';
import { useTranslation } from '#/i18n';
import { SelectionList } from './SelectionList';
import { useSlideUp } from './SlideUpHandle';
import type { SelectionId, SelectionOptions } from './selection';

export interface SheetChoiceProps<Id extends SelectionId = SelectionId> extends SelectionOptions<Id> {
  selected?: Id[];
  onSelect: (selected: Id[]) => void;
  /** Asks anew for what is selected before a choice is submitted, where other phones choose as well. */
  refresh?: Ask;
  /** False for callers that close the sheet themselves, after a request. */
  closeOnSubmit?: boolean;
  /** The choice is on its way. */
  submitLoading?: boolean;
  /** Shows the options without letting them be changed. */
  preview?: boolean;
}

interface Props<Id extends SelectionId> extends SheetChoiceProps<Id> {
  /** What stands below the list, with the button that submits. */
  bar: (submit: () => void, choice: Id[], submitLoading: boolean) => ReactElement;
  errorStyle?: StyleProp<TextStyle>;
  listFooter?: ReactNode;
  showsVerticalScrollIndicator?: boolean;
}

/** Mounted anew at every opening, so that it starts from the current value and forgets a cancelled choice. */
export function SheetChoice<Id extends SelectionId>({
  selected = [],
  onSelect,
  refresh,
  closeOnSubmit = true,
  submitLoading = false,
  preview = false,
  bar,
  errorStyle,
  listFooter,
  ...list
}: Props<Id>) {
  const { t } = useTranslation();
  const { hide } = useSlideUp();
  const [error, setError] = useState<string | null>(null);
  const { multiSelect, maxNumToSelect = Infinity } = list;
  const {
    edited: { choice },
    edit,
    submit,
    isAsking,
  } = useEdited({
    stored: { choice: selected },
    rules: { choices: multiSelect ? [] : ['choice'] },
    refresh,
    onSubmit: ({ choice: ids }) => {
      if (ids.length > maxNumToSelect) return setError(t('shell.chooseAtMost', { count: maxNumToSelect }));
      onSelect(ids);
      setError(null);
      if (closeOnSubmit) hide();
    },
  });
  const isSaving = submitLoading || isAsking;

  return (
    <>
      {error && (
        <CustomText bold size="medium" color={color.red} style={[styles.error, errorStyle]}>
          {error}
        </CustomText>
      )}
      <LockedWhile isSaving={isSaving} style={styles.list}>
        <SelectionList
          {...list}
          selected={choice}
          onSelect={(next) => !preview && edit({ choice: next })}
          error={error}
          setError={setError}
          footerComponent={listFooter}
        />
      </LockedWhile>
      {bar(submit, choice, isSaving)}
    </>
  );
}

const styles = StyleSheet.create({
  error: { textAlign: 'center' },
  list: { flex: 1 },
});
