/*
 * Shows the company search inside a slide-up sheet. The owner hands in the ref through which the
 * sheet is reached, and the props besides ref and title go on to the view unchanged.
 */
import type { Ref } from 'react';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { ChoiceSlideUp } from '#/features/organiser/components/ChoiceSlideUp';
import { useTranslation } from '#/i18n';
import { type HandleCompaniesProps, HandleCompaniesView } from './HandleCompaniesView';

interface Props extends HandleCompaniesProps {
  slideUpRef: Ref<SlideUpHandle>;
  /**
   * An empty string also gives way to the translated title.
   */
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
