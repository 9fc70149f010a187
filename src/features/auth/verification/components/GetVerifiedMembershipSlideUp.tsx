import type { Ref } from 'react';
import { Sheet } from '#/components/sheets/Sheet';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useTranslation } from '#/i18n';
import { ActivationCodePage, type ActivationCodePageProps } from './ActivationCodePage';
import { SheetPages } from './SheetPages';

interface Props extends ActivationCodePageProps {
  slideUpRef: Ref<SlideUpHandle>;
}

/** Verification with a code that the student got from a club or from the service. */
export function GetVerifiedMembershipSlideUp({ slideUpRef, onCodeVerifiedSuccess }: Props) {
  const { t } = useTranslation();
  return (
    <Sheet slideUpRef={slideUpRef} height={0.8 * WINDOW_HEIGHT} label={t('onboarding.haveAActivationCode')}>
      <SheetPages
        first={{
          name: 'GetVerifiedInformation',
          content: <ActivationCodePage onCodeVerifiedSuccess={onCodeVerifiedSuccess} />,
        }}
      />
    </Sheet>
  );
}
