import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { SheetDisc } from '#/components/sheets/SheetDisc';
import { useSlideUp } from '#/components/sheets/SlideUpHandle';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { type TriggeringFeature, VERIFICATION_BENEFITS } from '../verificationBenefits';
import { verificationStatus } from '../verificationStatus';
import { CardPager } from './CardPager';
import { useSheetPages } from './SheetPages';
import { VerificationBenefitCard } from './VerificationBenefitCard';
import { VerificationConsentPage } from './VerificationConsentPage';

interface Props {
  triggeringFeature?: TriggeringFeature;
}

/** Where the student stands, and what a verification gives. */
export function VerificationBenefitsPage({ triggeringFeature }: Props) {
  const { t } = useTranslation();
  const { dismiss } = useSlideUp();
  const { open } = useSheetPages();
  const { bottom } = useSafeAreaInsets();
  const status = useAppSelector((state) => verificationStatus(state.user.current.studentStatus));

  const goOn = () =>
    open({ name: 'GetVerified', content: <VerificationConsentPage triggeringFeature={triggeringFeature} /> });

  return (
    <View style={styles.page}>
      <SheetDisc bottom={bottom + 100} />
      <ScrollView contentContainerStyle={styles.content}>
        {status === 'student' && <VerificationBenefitCard status={status} title="verification.youAreVerifiedStudent" />}
        {status === 'alumni' && (
          <VerificationBenefitCard
            status={status}
            title="verification.youAreVerifiedAlumni"
            imageSubtitle={
              triggeringFeature === 'ZEL_DEAL'
                ? 'verification.zelDealActiveStudentRequirement'
                : 'verification.alumniText'
            }
          />
        )}
        {status === 'none' && triggeringFeature && (
          <CardPager
            items={VERIFICATION_BENEFITS[triggeringFeature]}
            nameOf={({ imageTitle, title }) => t(imageTitle ?? title)}
            renderItem={(benefit) => <VerificationBenefitCard {...benefit} />}
          />
        )}
      </ScrollView>
      <View style={[styles.button, { marginBottom: bottom + 15 }]}>
        {status === 'student' ? (
          <CustomButton size="mega" text={t('general.actions.close')} onPress={dismiss} />
        ) : (
          <CustomButton
            type="blue"
            size="mega"
            text={t(
              status === 'alumni' ? 'userProfile.zelCourses.updateCoursesButtonText' : 'subscription.getVerified',
            )}
            onPress={goOn}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'center' },
  button: { marginHorizontal: 20 },
});
