/*
 * Ends a form with a cancel and a save button and guards the ways out of it. The cancel button and
 * the system's way back both run onCancel through the same leave function, which is told whether a
 * submit is running and whether anything was changed.
 */
import { StyleSheet, View } from 'react-native';
import { useWayBack } from '#/components/containers/wayBack';
import { color } from '#/components/theme';
import { unasked, useLeave } from '#/core/navigation/useLeave';
import { useTranslation } from '#/i18n';
import { BasicButton } from './BasicButton';

interface Props {
  onCancel: () => void;
  onSubmit: () => void;
  submitText?: string;
  /** What was filled in is on its way. */
  submitLoading?: boolean;
  submitDisabled?: boolean;
  /** Something was filled in that the system's way back would lose, so it asks first. */
  isChanged?: boolean;
  darkMode?: boolean;
}

export function CancelSubmitBar({
  onCancel,
  onSubmit,
  submitText,
  submitLoading = false,
  submitDisabled,
  isChanged = false,
  darkMode = false,
}: Props) {
  const { t } = useTranslation();
  const leave = useLeave({ isBusy: submitLoading, isChanged });
  // Active only while there is something to lose or a submit is running. This path calls leave
  // without unasked, whereas the cancel button passes it, so the two need not behave alike.
  useWayBack(() => leave(onCancel), isChanged || submitLoading);
  return (
    <View style={styles.row}>
      <BasicButton
        text={t('general.actions.cancel')}
        buttonColor={darkMode ? color.grayDark : color.whiteShadeDark}
        textColor={darkMode ? color.slateLight : color.gray}
        onPress={() => leave(onCancel, unasked)}
      />
      <BasicButton
        text={submitText || t('general.actions.save')}
        buttonColor={color.azureBlue}
        textColor={color.white}
        loading={submitLoading}
        disabled={submitDisabled}
        onPress={onSubmit}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center', gap: 10 } });
