import { useWebPage } from '#/components/sheets/useWebPage';
import { color } from '#/components/theme';
import { SignInPage } from '../components/SignInPage';
import { LegalText } from '../verification/components/LegalText';

export function SignupScreen() {
  const { openUrl, webPage } = useWebPage(0.8);
  return (
    <>
      <SignInPage method="SIGNUP">
        <LegalText textKey="onboarding.login.legalText" textColor={color.white} textAlign="center" openPage={openUrl} />
      </SignInPage>
      {webPage}
    </>
  );
}
