import type { Ref } from 'react';
import { Sheet } from '#/components/sheets/Sheet';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useTranslation } from '#/i18n';
import type { TriggeringFeature } from '../verificationBenefits';
import { SheetPages } from './SheetPages';
import { VerificationBenefitsPage } from './VerificationBenefitsPage';
import { VerificationConsentPage } from './VerificationConsentPage';

interface Props {
  slideUpRef: Ref<SlideUpHandle>;
  /** What the student wanted to do decides which benefits come first. A screen that shows them itself leaves it out. */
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
        first={
          triggeringFeature
            ? {
                name: 'GetVerifiedInformation',
                content: <VerificationBenefitsPage triggeringFeature={triggeringFeature} />,
              }
            : { name: 'GetVerified', content: <VerificationConsentPage /> }
        }
      />
    </Sheet>
  );
}
