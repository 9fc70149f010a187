import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomIcon } from '#/components/icons/CustomIcon';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackKey } from '#/core/navigation/useBackKey';
import { useLeadOn } from '#/core/navigation/useLeave';
import { getState } from '#/core/store';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { AuthenticationActions } from '../../actions';
import { BrandText } from '../../components/BrandText';
import { ConsentRow } from '../../components/ConsentRow';
import { pushNextStep } from '../../pushNextStep';
import { activateWithCode } from '../activateWithCode';
import { AntagningVerificationSlideUp } from '../components/AntagningVerificationSlideUp';
import { ConsentGate } from '../components/ConsentGate';
import { GetVerifiedMembershipSlideUp } from '../components/GetVerifiedMembershipSlideUp';
import { LegalText } from '../components/LegalText';
import { OnboardingStep } from '../components/OnboardingStep';
import { useConsent } from '../components/useConsent';
import { parseAntagningHtml } from '../parseAntagningHtml';
import { updateCourses } from '../updateCourses';

/** The second step: the student proves to be one, through the admissions portal or with an activation code. */
export function Verify2Screen({ navigation }: ScreenProps<'Verify2'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const consent = useConsent();
  const leadOn = useLeadOn();
  const portal = useRef<SlideUpHandle>(null);
  const activation = useRef<SlideUpHandle>(null);
  const [loadingMessage, setLoadingMessage] = useState('');
  const [syncing, setSyncing] = useState(false);

  // An app that was closed at this step opens without the one before.
  const goBack = () => navigation.popTo('Verify');
  useBackKey(goBack);

  const onFetchedHTML = (html: string) => {
    portal.current?.hide();
    setLoadingMessage('');
    const antagningInstitutions = parseAntagningHtml(html);
    const { instance, baseInfo } = getState().authentication;
    // The next step shows the courses and sends them. Where it is left out, they are sent from here.
    if (antagningInstitutions.length > 0 && !instance?.hasSetHobbies) {
      dispatch(AuthenticationActions.onFetchedOnboardingCoursesSuccess(antagningInstitutions));
      leadOn(pushNextStep);
      return;
    }
    setSyncing(true);
    updateCourses({ ...baseInfo, antagningInstitutions })
      .then(
        () => {
          dispatch(AuthenticationActions.onFetchedOnboardingCoursesSuccess([]));
          leadOn(pushNextStep);
        },
        () => showAlert(t('onboarding.verify.verificationErrorTitle'), t('onboarding.verify.verificationErrorBody')),
      )
      .finally(() => setSyncing(false));
  };

  const activate = async (code: string, done: (status?: string) => void) => {
    const status = await activateWithCode(code);
    done(status);
    if (status === 'ACTIVATED') leadOn(pushNextStep);
    else showAlert(t('general.text.error'), t(refusalKey(status)));
  };

  return (
    <OnboardingStep step={2} onBack={goBack}>
      <ScrollView contentContainerStyle={styles.column}>
        <View style={styles.titleRow}>
          <View style={styles.side} />
          <BrandText bold={false} fontSize={30} style={styles.title}>
            {t('onboarding.verify.verify2Title')}
          </BrandText>
          <Pressable
            onPress={() => showAlert(t('general.text.info'), t('onboarding.verify.verify2SubSubtitle'))}
            style={({ pressed }) => [styles.side, pressed && styles.pressed]}
            accessibilityRole="button"
            accessibilityLabel={t('general.text.info')}
          >
            <MaterialIcons name="info" size={30} color={color.white} />
          </Pressable>
        </View>
        <CustomText color={color.white} textAlign="center">
          {t('onboarding.verify.verify2Subtitle')}
        </CustomText>
        <View style={styles.icon}>
          <CustomIcon name="verified-outline" size={150} color={color.white} />
        </View>
      </ScrollView>

      <CustomText
        color={color.white}
        textAlign="center"
        style={styles.link}
        accessibilityRole="link"
        onPress={() => activation.current?.show()}
      >
        {`${t('onboarding.haveAActivationCode')}?`}
      </CustomText>
      <View style={[styles.bar, { paddingBottom: Math.max(15, 5 + bottom) }]}>
        <ConsentRow {...consent.box} label={t('subscription.getVerified')}>
          <LegalText
            textKey="onboarding.verify.allowVerify"
            textColor={color.white}
            openPage={(url) => navigation.navigate('BrowserScreen', { url })}
          />
        </ConsentRow>
        <ConsentGate consent={consent}>
          <BasicButton
            size="gigantic"
            text={t('subscription.getVerified')}
            textColor={color.white}
            buttonColor={color.azureBlue}
            loading={syncing}
            disabled={!consent.given}
            onPress={() => portal.current?.show()}
          />
        </ConsentGate>
      </View>

      <AntagningVerificationSlideUp
        slideUpRef={portal}
        title={t('subscription.getVerified')}
        loadingMessage={loadingMessage}
        setLoadingMessage={setLoadingMessage}
        onFetchedHTML={onFetchedHTML}
      />
      <GetVerifiedMembershipSlideUp slideUpRef={activation} onCodeVerifiedSuccess={activate} />
    </OnboardingStep>
  );
}

function refusalKey(status?: string) {
  if (status === 'WRONG_CODE') return 'onboarding.activationCodeWrong';
  if (status === 'ALREADY_USED') return 'onboarding.activationCodeAlreadyUsed';
  return 'general.error.generalBackendError';
}

const styles = StyleSheet.create({
  column: { flexGrow: 1, paddingHorizontal: 15, gap: 10 },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  side: { width: 50, height: 50, borderRadius: 25, alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: 'rgba(255,255,255,0.2)' },
  title: { flex: 1 },
  icon: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  link: { marginVertical: 15, textDecorationLine: 'underline' },
  bar: { paddingTop: 5, paddingHorizontal: 30, gap: 5, backgroundColor: 'rgba(255,255,255,0.4)' },
});
