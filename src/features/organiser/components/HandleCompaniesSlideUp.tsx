import type { Ref } from 'react';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { useTranslation } from '#/i18n';
import { ChoiceSlideUp } from './ChoiceSlideUp';
import { type HandleCompaniesProps, HandleCompaniesView } from './HandleCompaniesView';

interface Props extends HandleCompaniesProps {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
}

export function HandleCompaniesSlideUp({ slideUpRef, title, ...view }: Props) {
  const { t } = useTranslation();
  return (
    <ChoiceSlideUp slideUpRef={slideUpRef} title={title || t('zelEvent.editZelEvent.selectOrganizer')}>
      <HandleCompaniesView {...view} />
    </ChoiceSlideUp>
  );
}
