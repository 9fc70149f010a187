/*
 * Connects the consent to the sheet's pages: a legal link opens in a browser page, and agreeing
 * opens the sign-in page, which is handed the triggering feature.
 */
import type { TriggeringFeature } from '../verificationBenefits';
import { AntagningLoginPage } from './AntagningLoginPage';
import { browserPage } from './browserPage';
import { useSheetPages } from './SheetPages';
import { VerificationConsent } from './VerificationConsent';

export function VerificationConsentPage({ triggeringFeature }: { triggeringFeature?: TriggeringFeature }) {
  // A page whose name is already open is not opened again, so a quick double tap adds one page.
  const { open } = useSheetPages();
  return (
    <VerificationConsent
      openPage={(url) => open(browserPage(url))}
      onAgreed={() =>
        open({ name: 'AntagningLogin', content: <AntagningLoginPage triggeringFeature={triggeringFeature} /> })
      }
    />
  );
}
