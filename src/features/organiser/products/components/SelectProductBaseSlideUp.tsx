import type { Ref } from 'react';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { useTranslation } from '#/i18n';
import { ChoiceSlideUp } from '../../components/ChoiceSlideUp';
import { type SelectProductBaseProps, SelectProductBaseView } from './SelectProductBaseView';

interface Props extends SelectProductBaseProps {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
}

export function SelectProductBaseSlideUp({ slideUpRef, title, ...view }: Props) {
  const { t } = useTranslation();
  return (
    <ChoiceSlideUp slideUpRef={slideUpRef} title={title || t('zelProduct.selectProductBaseHeader')}>
      <SelectProductBaseView {...view} />
    </ChoiceSlideUp>
  );
}
