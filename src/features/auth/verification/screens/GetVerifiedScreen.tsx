import { View } from 'react-native';
import { color } from '#/components/theme';
import { useInAppBrowser } from '#/core/navigation/navigateTo';
import type { ScreenProps } from '#/core/navigation/routes';
import { AntagningVerificationSlideUp } from '../components/AntagningVerificationSlideUp';
import { VerificationConsent } from '../components/VerificationConsent';
import { usePortalSync } from '../usePortalSync';

/** Leads from the consent right to the admissions portal. */
export function GetVerifiedScreen({ navigation }: ScreenProps<'GetVerified'>) {
  const { openBrowser } = useInAppBrowser();
  const { openPortal, portal } = usePortalSync({ navigation, needsCourses: true });
  return (
    <View style={{ flex: 1, backgroundColor: color.white }}>
      <VerificationConsent openPage={(url) => openBrowser({ url })} onAgreed={openPortal} />
      <AntagningVerificationSlideUp {...portal} />
    </View>
  );
}
