import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { CustomText } from '#/components/text/CustomText';
import { useTranslation } from '#/i18n';

interface Props {
  failed: boolean;
  onRetry: () => void;
  color?: string;
}

/** In place of a step's list while it is on its way, or when it didn't come. */
export function ListLoading({ failed, onRetry, color }: Props) {
  const { t } = useTranslation();
  if (!failed) return <ActivityIndicator size="large" color={color} style={styles.column} />;
  return (
    <View style={styles.column}>
      <CustomText color={color} textAlign="center">
        {t('general.error.generalBackendError')}
      </CustomText>
      <BasicButton text={t('general.actions.tryAgain')} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 15, padding: 30 },
});
