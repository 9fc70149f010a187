import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { SubmitButtonBar } from '#/components/buttons/SubmitButtonBar';
import { constant } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { CustomSlideUp } from './CustomSlideUp';
import { PICK_SHEET_HEIGHT } from './pickSheetHeight';
import { SheetChoice, type SheetChoiceProps } from './SheetChoice';
import type { SlideUpHandle } from './SlideUpHandle';
import type { SelectionId } from './selection';

interface SelectGenericSlideUpProps<Id extends SelectionId> extends SheetChoiceProps<Id> {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
  subTitle?: string;
  onPressSubTitle?: () => void;
  height?: number;
  allowEmpty?: boolean;
  submitText?: string;
}

/** One or several of a list of options; only a submitted choice counts. */
export function SelectGenericSlideUp<Id extends SelectionId>({
  slideUpRef,
  title,
  subTitle,
  onPressSubTitle,
  height = PICK_SHEET_HEIGHT,
  allowEmpty = false,
  submitText,
  ...choice
}: SelectGenericSlideUpProps<Id>) {
  const { t } = useTranslation();
  return (
    <CustomSlideUp
      slideUpRef={slideUpRef}
      title={title}
      subTitle={subTitle}
      onPressSubTitle={onPressSubTitle}
      height={height}
      closeOnTouchBackdrop={false}
    >
      <SheetChoice
        {...choice}
        showsVerticalScrollIndicator={false}
        listFooter={<View style={styles.underBar} />}
        bar={(submit, { length }) => (
          <SubmitButtonBar
            submitText={submitText || t('general.actions.select')}
            onSubmit={submit}
            disabled={length === 0 && !allowEmpty}
          />
        )}
      />
    </CustomSlideUp>
  );
}

const styles = StyleSheet.create({
  underBar: { height: 30 + constant.BUTTON_HEIGHTS.large },
});
