import type { ComponentProps, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CancelSubmitBar } from '#/components/buttons/CancelSubmitBar';
import { useTranslation } from '#/i18n';
import { BasicSlideUp } from './BasicSlideUp';
import { PICK_SHEET_HEIGHT } from './pickSheetHeight';
import { SheetChoice, type SheetChoiceProps } from './SheetChoice';
import { type SlideUpHandle, useSlideUp } from './SlideUpHandle';
import type { SelectionId } from './selection';

interface SelectSlideUpProps<Id extends SelectionId> extends Omit<SheetChoiceProps<Id>, 'sections'> {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
  subTitle?: string;
  height?: number;
  submitText?: string;
}

/** The first-generation pick list, with Cancel and Submit. */
export function SelectSlideUp<Id extends SelectionId>({
  slideUpRef,
  title,
  subTitle,
  height = PICK_SHEET_HEIGHT,
  submitText,
  ...choice
}: SelectSlideUpProps<Id>) {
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
      <SheetChoice
        {...choice}
        errorStyle={styles.error}
        bar={(submit, _choice, submitLoading) => (
          <Bar preview={choice.preview} onSubmit={submit} submitText={submitText} submitLoading={submitLoading} />
        )}
      />
    </BasicSlideUp>
  );
}

function Bar({ preview, ...bar }: Omit<ComponentProps<typeof CancelSubmitBar>, 'onCancel'> & { preview?: boolean }) {
  const { t } = useTranslation();
  const { hide } = useSlideUp();
  return (
    <View style={styles.bar}>
      {preview ? (
        <BasicButton text={t('general.actions.close')} onPress={hide} />
      ) : (
        <CancelSubmitBar {...bar} onCancel={hide} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  error: { marginTop: -5, marginBottom: 5 },
  bar: { marginTop: 5, marginBottom: 10, alignItems: 'center' },
});
