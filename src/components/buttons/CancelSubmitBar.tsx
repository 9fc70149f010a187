import { StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { BasicButton } from './BasicButton';

interface Props {
  onCancel: () => void;
  onSubmit: () => void;
  submitText?: string;
  submitLoading?: boolean;
  submitDisabled?: boolean;
  darkMode?: boolean;
}

export function CancelSubmitBar({
  onCancel,
  onSubmit,
  submitText,
  submitLoading = false,
  submitDisabled,
  darkMode = false,
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <BasicButton
        text={t('general.actions.cancel')}
        buttonColor={darkMode ? color.grayDark : color.whiteShadeDark}
        textColor={darkMode ? color.slateLight : color.gray}
        onPress={() => {
          if (!submitLoading) onCancel();
        }}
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
