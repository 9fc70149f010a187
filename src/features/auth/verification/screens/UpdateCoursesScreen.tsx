import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { AntagningVerificationSlideUp } from '../components/AntagningVerificationSlideUp';
import { usePortalSync } from '../usePortalSync';

/** A student fetches the newest courses from the admissions portal. */
export function UpdateCoursesScreen({ navigation }: ScreenProps<'UpdateCourses'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { openPortal, portal } = usePortalSync({ navigation });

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
          onPress={openPortal}
        />
      </View>
      <AntagningVerificationSlideUp {...portal} />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { alignItems: 'stretch' },
  texts: { flex: 1, padding: 20, gap: 10 },
  bar: { paddingHorizontal: 30 },
});
