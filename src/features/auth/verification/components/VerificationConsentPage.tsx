import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomIcon } from '#/components/icons/CustomIcon';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { ConsentRow } from '../../components/ConsentRow';
import type { TriggeringFeature } from '../verificationBenefits';
import { AntagningLoginPage } from './AntagningLoginPage';
import { browserPage } from './browserPage';
import { ConsentGate } from './ConsentGate';
import { LegalText } from './LegalText';
import { useSheetPages } from './SheetPages';
import { useConsent } from './useConsent';

export function VerificationConsentPage({ triggeringFeature }: { triggeringFeature?: TriggeringFeature }) {
  const { t } = useTranslation();
  const { open } = useSheetPages();
  const { bottom } = useSafeAreaInsets();
  const consent = useConsent();

  const goOn = () =>
    open({ name: 'AntagningLogin', content: <AntagningLoginPage triggeringFeature={triggeringFeature} /> });

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.top}>
        <CustomIcon name="verified-outline" size={120} color={color.verifiedGreen} />
        <CustomText bold fontSize={26} textAlign="center">
          {t('subscription.getVerifiedAsStudent')}
        </CustomText>
        <CustomText textAlign="center">{t('subscription.getVerifiedAsStudentAndLoadCourses')}</CustomText>
      </ScrollView>
      <View style={[styles.bottom, { marginBottom: bottom + 15 }]}>
        <ConsentRow {...consent.box} onLight label={t('subscription.getVerifiedAsStudent')}>
          <LegalText textKey="onboarding.verify.allowVerify" openPage={(url) => open(browserPage(url))} />
        </ConsentRow>
        <ConsentGate consent={consent}>
          <CustomButton
            type="blue"
            size="mega"
            text={t('subscription.continueToVerification')}
            disabled={!consent.given}
            onPress={goOn}
          />
        </ConsentGate>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 20 },
  top: { alignItems: 'center', gap: 20 },
  bottom: { gap: 10 },
});
