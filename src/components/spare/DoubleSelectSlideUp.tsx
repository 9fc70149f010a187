import type { Ref } from 'react';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import type { SlideUpHandle } from '../sheets/SlideUpHandle';
import { type ColumnsProps, ColumnsSlideUp } from './ColumnsSlideUp';

interface DoubleSelectSlideUpProps extends ColumnsProps<'one' | 'two'> {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
  /** Said when only one of the two is chosen; about a month and a year if absent. */
  incompleteText?: string;
}

/** Two choices that belong together: both are made, or none. */
export function DoubleSelectSlideUp({ incompleteText, ...lists }: DoubleSelectSlideUpProps) {
  const { t } = useTranslation();
  return (
    <ColumnsSlideUp
      {...lists}
      columns={['one', 'two']}
      gap={15}
      isValid={({ one, two }) => {
        const isWhole = one.length > 0 === two.length > 0;
        if (!isWhole) showAlert(t('general.text.error'), incompleteText ?? t('shell.choose.monthAndYear'));
        return isWhole;
      }}
    />
  );
}
