import type { Ref } from 'react';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { useTranslation } from '#/i18n';
import { ChoiceSlideUp } from './ChoiceSlideUp';
import { type HandleClubsProps, HandleClubsView } from './HandleClubsView';

interface Props extends HandleClubsProps {
  slideUpRef: Ref<SlideUpHandle>;
  title?: string;
}

export function HandleClubsSlideUp({ slideUpRef, title, ...view }: Props) {
  const { t } = useTranslation();
  return (
    <ChoiceSlideUp slideUpRef={slideUpRef} title={title || t('zelEvent.editZelEvent.selectOrganizer')}>
      <HandleClubsView {...view} />
    </ChoiceSlideUp>
  );
}
