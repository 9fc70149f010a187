import { LoadFailed } from '#/components/status/LoadFailed';
import type { LoadState } from '#/core/useLoad';
import { useTranslation } from '#/i18n';

interface Props {
  state: Exclude<LoadState, 'loading'>;
  onRetry: () => void;
  color?: string;
}

/** Stands above a list that could not be refreshed, and is shown as it was. */
export function NotTheNewest(props: Props) {
  const { t } = useTranslation();
  return <LoadFailed {...props} text={props.state === 'failed' ? t('general.error.notTheNewest') : undefined} />;
}
