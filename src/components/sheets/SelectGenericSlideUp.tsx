import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SubmitButtonBar } from '#/components/buttons/SubmitButtonBar';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useTranslation } from '#/i18n';
import { CustomSlideUp } from './CustomSlideUp';
import { SelectionList } from './SelectionList';
import { type SlideUpHandle, useSlideUp } from './SlideUpHandle';
import type { SelectionId, SelectionOptions } from './selection';

interface ChoiceProps extends SelectionOptions {
  selected?: SelectionId[];
  onSelect: (selected: SelectionId[]) => void;
  /** False for callers that close the sheet themselves, after a request. */
  closeOnSubmit?: boolean;
  allowEmpty?: boolean;
  /** Shows the options without letting them be changed. */
  preview?: boolean;
  submitText?: string;
}

interface SelectGenericSlideUpProps extends ChoiceProps {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
  subTitle?: string;
  onPressSubTitle?: () => void;
  height?: number;
}

/** One or several of a list of options; only a submitted choice counts. */
export function SelectGenericSlideUp({
  slideUpRef,
  title,
  subTitle,
  onPressSubTitle,
  height = WINDOW_HEIGHT - 300,
  ...choice
}: SelectGenericSlideUpProps) {
  return (
    <CustomSlideUp
      slideUpRef={slideUpRef}
      title={title}
      subTitle={subTitle}
      onPressSubTitle={onPressSubTitle}
      height={height}
      closeOnTouchBackdrop={false}
    >
      <Choice {...choice} />
    </CustomSlideUp>
  );
}

/** Mounted anew at every opening, so that it starts from the current value and forgets a cancelled choice. */
function Choice({
  selected = [],
  onSelect,
  closeOnSubmit = true,
  allowEmpty = false,
  preview = false,
  submitText,
  ...options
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
          {...options}
          selected={choice}
          onSelect={(next) => !preview && setChoice(next)}
          error={error}
          setError={setError}
          showsVerticalScrollIndicator={false}
          footerComponent={<View style={styles.underBar} />}
        />
      </View>
      <SubmitButtonBar
        submitText={submitText || t('general.actions.select')}
        onSubmit={submit}
        disabled={choice.length === 0 && !allowEmpty}
        containerStyle={styles.bar}
      />
    </>
  );
}

const styles = StyleSheet.create({
  error: { textAlign: 'center' },
  list: { flex: 1, marginTop: 10 },
  underBar: { height: 30 + constant.BUTTON_HEIGHTS.large },
  // As wide as the sheet, past the margins of its content.
  bar: { left: -10 },
});
