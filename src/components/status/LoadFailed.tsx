import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomText } from '#/components/text/CustomText';
import { useTranslation } from '#/i18n';

interface Props {
  onRetry: () => void;
  /** That the service can't be reached, if absent. */
  text?: string;
  color?: string;
}

/** Stands where something did not come, and lets it be asked for again. */
export function LoadFailed({ onRetry, text, color }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.column}>
      <CustomText color={color} textAlign="center">
        {text ?? t('general.error.generalBackendError')}
      </CustomText>
      <BasicButton text={t('general.actions.tryAgain')} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 15, padding: 15 } });
