import { useRef, useState } from 'react';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { WebSlideUp } from '#/components/sheets/WebSlideUp';
import { color } from '#/components/theme';
import { WINDOW_HEIGHT } from '#/core/constants';
import { SignInPage } from '../components/SignInPage';
import { LegalText } from '../verification/components/LegalText';

export function SignupScreen() {
  const slideUp = useRef<SlideUpHandle>(null);
  const [url, setUrl] = useState('');
  const openPage = (page: string) => {
    setUrl(page);
    slideUp.current?.show();
  };
  return (
    <>
      <SignInPage method="SIGNUP">
        <LegalText
          textKey="onboarding.login.legalText"
          textColor={color.white}
          textAlign="center"
          openPage={openPage}
        />
      </SignInPage>
      <WebSlideUp slideUpRef={slideUp} url={url} height={WINDOW_HEIGHT * 0.8} />
    </>
  );
}
