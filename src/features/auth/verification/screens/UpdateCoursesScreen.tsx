import { StatusBar } from 'expo-status-bar';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { AntagningVerificationSlideUp } from '../components/AntagningVerificationSlideUp';
import { parseAntagningHtml } from '../parseAntagningHtml';

/** A student fetches the newest courses from the admissions portal. */
export function UpdateCoursesScreen({ navigation }: ScreenProps<'UpdateCourses'>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const portal = useRef<SlideUpHandle>(null);
  const [loadingMessage, setLoadingMessage] = useState('');

  const onFetchedHTML = (html: string) =>
    dispatch(
      UserActions.onSyncCoursesRequest({ antagningInstitutions: parseAntagningHtml(html) }, (error) => {
        portal.current?.hide();
        setLoadingMessage('');
        if (error) {
          showAlert(t('onboarding.verify.verificationErrorTitle'), t('onboarding.verify.verificationErrorBody'));
        } else if (navigation.isFocused()) {
          // A student who has left meanwhile would lose the screen they are on.
          navigation.goBack();
        }
      }),
    );

  return (
    <ScreenContainer darkMode paddingHorizontal={0} bottomPadding={false} style={styles.screen}>
      <StatusBar style="light" />
      <View style={styles.texts}>
        <CustomText bold fontSize={30} color={color.white} textAlign="center">
          {t('profile.updateCoursesTitle')}
        </CustomText>
        <CustomText color={color.white} textAlign="center">
          {t('profile.updateCoursesSubTitle')}
        </CustomText>
      </View>
      <View style={[styles.bar, { paddingBottom: Math.max(15, 5 + bottom) }]}>
        <BasicButton
          size="gigantic"
          text={t('profile.updateCourses')}
          textColor={color.white}
          buttonColor={color.azureBlue}
          onPress={() => portal.current?.show()}
        />
      </View>
      <AntagningVerificationSlideUp
        slideUpRef={portal}
        title={t('subscription.getVerified')}
        loadingMessage={loadingMessage}
        setLoadingMessage={setLoadingMessage}
        onFetchedHTML={onFetchedHTML}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'stretch' },
  texts: { flex: 1, padding: 20, gap: 10 },
  bar: { paddingHorizontal: 30 },
});
