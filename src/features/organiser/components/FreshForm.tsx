import type { ReactNode } from 'react';
import { FormFrame } from '#/components/containers/FormFrame';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color } from '#/components/theme';
import type { Ask } from '#/core/requests/askTogether';
import { useLoad } from '#/core/useLoad';
import { useTranslation } from '#/i18n';

interface Props {
  topTitle?: string;
  title: string;
  /** Asks for the record, and for what its form may not go below or beyond. */
  ask: Ask;
  onClose: () => void;
  children: ReactNode;
}

/**
 * A form that changes something sends the whole record back, so it opens only with what the service holds now: lists
 * tell less of it, and others may have changed it since.
 */
export function FreshForm({ topTitle, title, ask, onClose, children }: Props) {
  const { t } = useTranslation();
  const { state, load } = useLoad('record', ask);
  if (state === 'done') return children;
  return (
    <FormFrame darkMode topTitle={topTitle ?? t('general.actions.change')} title={title} onClose={onClose}>
      <LoadStatus color={color.slateLight} state={state} onRetry={load} />
    </FormFrame>
  );
}
