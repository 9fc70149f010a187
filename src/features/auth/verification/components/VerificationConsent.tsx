/*
 * Explains the verification and holds its button back until the consent box is ticked.
 * `useConsent` keeps the tick, and the row with the box and the gate around the button share it.
 * Links in the legal text and the agreement itself go to the owner through callbacks.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomText } from '#/components/text/CustomText';
import { useTranslation } from '#/i18n';
import { ConsentRow } from '../../components/ConsentRow';
import { ConsentGate } from './ConsentGate';
import { LegalText } from './LegalText';
import { StatusIcon } from './StatusIcon';
import { useConsent } from './useConsent';

interface Props {
  /** Opens the terms or the privacy policy. */
  openPage: (url: string) => void;
  /**
   * Called by a button that is disabled until the box is ticked, so the owner needn't check the
   * consent again.
   */
  onAgreed: () => void;
}

/** Asks for the consent without which nobody's studies are read. */
export function VerificationConsent({ openPage, onAgreed }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // Starts unticked, as no argument is given. The tick lives as long as this component:
  // `SheetPages` hides a covered page without unmounting it, so reading the terms and coming back
  // doesn't lose it.
  const consent = useConsent();

  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.top}>
        <StatusIcon status="offered" />
        <CustomText bold fontSize={26} textAlign="center">
          {t('subscription.getVerifiedAsStudent')}
        </CustomText>
        <CustomText textAlign="center">{t('subscription.getVerifiedAsStudentAndLoadCourses')}</CustomText>
      </ScrollView>
      <View style={[styles.bottom, { marginBottom: bottom + 15 }]}>
        <ConsentRow {...consent.box} onLight label={t('subscription.getVerifiedAsStudent')}>
          <LegalText textKey="onboarding.verify.allowVerify" openPage={openPage} />
        </ConsentRow>
        <ConsentGate consent={consent}>
          <CustomButton
            type="blue"
            size="mega"
            text={t('subscription.continueToVerification')}
            disabled={!consent.given}
            onPress={onAgreed}
          />
        </ConsentGate>
      </View>
    </View>
  );
}

/**
 * The box and the button stand outside the scroll view, so they don't scroll away with a long
 * text.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 20 },
  top: { alignItems: 'center', gap: 20 },
  bottom: { gap: 10 },
});
