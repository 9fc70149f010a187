/*
 * Ties the benefits to the sheet around them: getting verified opens the consent page on top, and
 * closing dismisses the whole sheet. It has to stand inside `SheetPages`, or `useSheetPages`
 * throws.
 */
import { useSlideUp } from '#/components/sheets/SlideUpHandle';
import type { TriggeringFeature } from '../verificationBenefits';
import { useSheetPages } from './SheetPages';
import { VerificationBenefits } from './VerificationBenefits';
import { VerificationConsentPage } from './VerificationConsentPage';

export function VerificationBenefitsPage({ triggeringFeature }: { triggeringFeature: TriggeringFeature }) {
  const { dismiss } = useSlideUp();
  const { open } = useSheetPages();
  return (
    <VerificationBenefits
      triggeringFeature={triggeringFeature}
      onGetVerified={() =>
        open({ name: 'GetVerified', content: <VerificationConsentPage triggeringFeature={triggeringFeature} /> })
      }
      onClose={dismiss}
    />
  );
}
