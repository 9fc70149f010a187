import type { ComponentProps, Ref } from 'react';
import { StyleSheet } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { BasicSlideUp } from '#/components/sheets/BasicSlideUp';
import { type SlideUpHandle, useSlideUp } from '#/components/sheets/SlideUpHandle';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useTranslation } from '#/i18n';
import { SelectUserView } from './SelectUserView';

interface Props extends Omit<ComponentProps<typeof SelectUserView>, 'showCurrentAdmins'> {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
}

/** Who is to run a club or promote an event, in a sheet. */
export function SelectUserSlideUp({ slideUpRef, title, ...view }: Props) {
  const { t } = useTranslation();
  return (
    <BasicSlideUp
      slideUpRef={slideUpRef}
      title={title || t('SelectUserSlideUp.titleDefault')}
      height={WINDOW_HEIGHT - 150}
      showCloseButton={false}
      gestureEnabled={false}
      closeOnTouchBackdrop={false}
    >
      <SelectUserView {...view} />
      <FinishedButton />
    </BasicSlideUp>
  );
}

function FinishedButton() {
  const { t } = useTranslation();
  const { hide } = useSlideUp();
  return (
    <BasicButton
      buttonColor={color.azureBlue}
      textColor={color.white}
      text={t('general.actions.finished')}
      onPress={hide}
      style={styles.finished}
    />
  );
}

const styles = StyleSheet.create({ finished: { alignSelf: 'center', marginVertical: 10 } });
