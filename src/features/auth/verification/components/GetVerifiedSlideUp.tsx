import type { Ref } from 'react';
import { Sheet } from '#/components/sheets/Sheet';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useTranslation } from '#/i18n';
import type { TriggeringFeature } from '../verificationBenefits';
import { SheetPages } from './SheetPages';
import { VerificationBenefitsPage } from './VerificationBenefitsPage';

interface Props {
  slideUpRef: Ref<SlideUpHandle>;
  triggeringFeature?: TriggeringFeature;
}

/**
 * A student gets verified without leaving the screen: benefits, consent, the admissions portal, the courses, the
 * result. The host hears nothing; the student's record in the store changes.
 */
export function GetVerifiedSlideUp({ slideUpRef, triggeringFeature }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet slideUpRef={slideUpRef} height={0.8 * WINDOW_HEIGHT} label={t('subscription.getVerified')}>
      <SheetPages
        first={{
          name: 'GetVerifiedInformation',
          content: <VerificationBenefitsPage triggeringFeature={triggeringFeature} />,
        }}
      />
    </Sheet>
  );
}
