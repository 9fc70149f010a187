import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CancelSubmitBar } from '#/components/buttons/CancelSubmitBar';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useTranslation } from '#/i18n';
import { BasicSlideUp } from './BasicSlideUp';
import { SelectionList } from './SelectionList';
import { type SlideUpHandle, useSlideUp } from './SlideUpHandle';
import type { SelectionId, SelectionItem } from './selection';

interface ChoiceProps {
  data: SelectionItem[];
  selected: SelectionId[];
  onSelect: (selected: SelectionId[]) => void;
  multiSelect?: boolean;
  maxNumToSelect?: number;
  /** False for callers that close the sheet themselves, after a request. */
  closeOnSubmit?: boolean;
  submitLoading?: boolean;
  submitText?: string;
  /** Shows the options without letting them be changed. */
  preview?: boolean;
}

interface SelectSlideUpProps extends ChoiceProps {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
  subTitle?: string;
  height?: number;
}

/** The first-generation pick list, with Cancel and Submit. */
export function SelectSlideUp({
  slideUpRef,
  title,
  subTitle,
  height = WINDOW_HEIGHT - 300,
  ...choice
}: SelectSlideUpProps) {
  return (
    <BasicSlideUp
      slideUpRef={slideUpRef}
      title={title}
      subTitle={subTitle}
      height={height}
      gestureEnabled={false}
      showCloseButton={false}
      closeOnTouchBackdrop={false}
    >
      <Choice {...choice} />
    </BasicSlideUp>
  );
}

/** Mounted anew at every opening, so that it starts from the current value and forgets a cancelled choice. */
function Choice({
  data,
  selected,
  onSelect,
  multiSelect,
  maxNumToSelect,
  closeOnSubmit = true,
  submitLoading,
  submitText,
  preview = false,
}: ChoiceProps) {
  const { t } = useTranslation();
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
        <CustomText bold size="medium" color={color.red} style={styles.error}>
          {error}
        </CustomText>
      )}
      <View style={styles.list}>
        <SelectionList
          data={data}
          selected={choice}
          onSelect={(next) => !preview && setChoice(next)}
          multiSelect={multiSelect}
          maxNumToSelect={maxNumToSelect}
          error={error}
          setError={setError}
        />
      </View>
      <View style={styles.bar}>
        {preview ? (
          <BasicButton text={t('general.actions.close')} onPress={hide} />
        ) : (
          <CancelSubmitBar onCancel={hide} onSubmit={submit} submitText={submitText} submitLoading={submitLoading} />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  error: { textAlign: 'center', marginTop: -5, marginBottom: 5 },
  list: { flex: 1 },
  bar: { marginTop: 5, marginBottom: 10, alignItems: 'center' },
});
