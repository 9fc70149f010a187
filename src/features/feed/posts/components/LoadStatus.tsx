/*
 * Fills the place of missing content with loading dots, or with an error text and a retry button
 * once failed is true. It starts no request itself: the caller owns the flag and has to clear it
 * for the dots to return after a retry.
 */
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { LoadingDots } from '#/components/status/LoadingDots';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

interface Props {
  failed: boolean;
  onRetry: () => void;
  /**
   * Changes only the colour of the error text.
   */
  darkMode?: boolean;
}

/** Stands where something is on its way, or did not come. */
export function LoadStatus({ failed, onRetry, darkMode = false }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.box}>
      {failed ? (
        <>
          <CustomText textAlign="center" color={darkMode ? color.slateLight : undefined}>
            {t('general.error.generalBackendError')}
          </CustomText>
          <BasicButton text={t('general.actions.tryAgain')} onPress={onRetry} />
        </>
      ) : (
        <LoadingDots />
      )}
    </View>
  );
}

/**
 * The minimum height keeps the box visible where the parent gives it no height to fill.
 */
const styles = StyleSheet.create({
  box: { flex: 1, minHeight: 200, alignItems: 'center', justifyContent: 'center', gap: 15, padding: 30 },
});
