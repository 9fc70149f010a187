import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { CodeInput } from '#/components/inputs/CodeInput';
import { SheetDisc } from '#/components/sheets/SheetDisc';
import { useSlideUp } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { ConsentRow } from '../../components/ConsentRow';
import { browserPage } from './browserPage';
import { CardPager } from './CardPager';
import { ConsentGate } from './ConsentGate';
import { LegalText } from './LegalText';
import { useSheetPages } from './SheetPages';
import { useConsent } from './useConsent';

const SOURCES = [
  { title: 'onboarding.verifiedThroughZeltoraTitle', text: 'onboarding.verifiedThroughZeltoraText' },
  { title: 'onboarding.verifiedThroughAssociationTitle', text: 'onboarding.verifiedThroughAssociationText' },
  { title: 'onboarding.verifiedThroughSchoolTitle', text: 'onboarding.verifiedThroughSchoolText' },
] as const;

export interface ActivationCodePageProps {
  /** Asks the service about the code, and calls `done` with the status that it answered; with none after an error. */
  onCodeVerifiedSuccess?: (code: string, done: (status?: string) => void) => void;
}

export function ActivationCodePage({ onCodeVerifiedSuccess }: ActivationCodePageProps) {
  const { t } = useTranslation();
  const { dismiss } = useSlideUp();
  const { open } = useSheetPages();
  const { bottom } = useSafeAreaInsets();
  const consent = useConsent();
  const [code, setCode] = useState('');
  const [busy, setBusy] = useState(false);

  const done = (status?: string) => {
    setBusy(false);
    if (status === 'ACTIVATED') dismiss();
  };

  const activate = () => {
    if (!onCodeVerifiedSuccess) return;
    setBusy(true);
    onCodeVerifiedSuccess(code, done);
  };

  return (
    <View style={styles.page}>
      <SheetDisc bottom={250} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <CustomText bold figmaSize={18} textAlign="center">
          {`${t('onboarding.haveAActivationCode')}?`}
        </CustomText>
        <View style={styles.steps}>
          <CustomText>{`1. ${t('onboarding.copyActivationCode')}`}</CustomText>
          <CustomText>{`2. ${t('onboarding.enterActivationCode')}`}</CustomText>
          <LockedWhile isSaving={busy}>
            <CodeInput value={code} setValue={setCode} numOfCells={6} keyboardType="default" />
          </LockedWhile>
        </View>
        <CardPager
          items={[...SOURCES]}
          nameOf={({ title }) => t(title)}
          renderItem={({ title, text }) => (
            <View style={styles.card}>
              <CustomText bold figmaSize={14}>
                {t(title)}
              </CustomText>
              <CustomText figmaSize={12}>{t(text)}</CustomText>
            </View>
          )}
        />
      </ScrollView>
      <View style={[styles.bottom, { marginBottom: bottom + 15 }]}>
        <ConsentRow {...consent.box} onLight label={t('onboarding.activateAndGetVerified')}>
          <LegalText textKey="onboarding.verify.allowVerifyShort" openPage={(url) => open(browserPage(url))} />
        </ConsentRow>
        <ConsentGate consent={consent}>
          <CustomButton
            type="blue"
            size="mega"
            text={`${t('onboarding.activateAndGetVerified')}!`}
            onPress={activate}
            loading={busy}
            disabled={!consent.given}
          />
        </ConsentGate>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 15, paddingBottom: 15 },
  card: { margin: 15, marginBottom: 0, padding: 15, gap: 5, borderRadius: 12, backgroundColor: color.white },
  steps: { paddingHorizontal: 20, gap: 10 },
  bottom: { marginHorizontal: 20, gap: 5 },
});
