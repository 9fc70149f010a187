/*
 * Wraps the platform's spinner with the app's blue and a translated label; the caller's props are
 * spread last, so they win over both.
 */
import { type ActivityIndicatorProps, ActivityIndicator as Spinner } from 'react-native';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

/** Something is on its way. */
export function ActivityIndicator(props: ActivityIndicatorProps) {
  const { t } = useTranslation();
  return <Spinner color={color.azureBlue} accessibilityLabel={t('shell.loading')} {...props} />;
}
