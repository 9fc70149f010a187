import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { PRIVACY_URL, TERMS_URL } from '#/core/legalPages';
import { RichText } from '#/i18n';

interface Props {
  textKey: 'onboarding.login.legalText' | 'onboarding.verify.allowVerify' | 'onboarding.verify.allowVerifyShort';
  textColor?: string;
  textAlign?: 'center';
  openPage: (url: string) => void;
}

/** What the student agrees to, with links to the terms of use and the privacy policy. */
export function LegalText({ textKey, textColor = color.grayDark, textAlign, openPage }: Props) {
  const link = (url: string) => (
    <CustomText
      size="medium"
      color={textColor}
      style={{ textDecorationLine: 'underline' }}
      accessibilityRole="link"
      onPress={() => openPage(url)}
    />
  );
  return (
    <RichText
      textKey={textKey}
      tags={{
        0: <CustomText size="medium" color={textColor} textAlign={textAlign} />,
        1: link(TERMS_URL),
        3: link(PRIVACY_URL),
      }}
    />
  );
}
