/*
 * Shows a card and a button that both follow from the student status in the store. A verified
 * student gets one card and a button that closes; an alumnus gets one card and a button to update
 * the courses; status `none` gets a pager with the benefits of the feature that led here, and a
 * button to get verified. What the buttons do is left to the owner, through `onGetVerified` and
 * `onClose`.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { SheetDisc } from '#/components/sheets/SheetDisc';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { type TriggeringFeature, VERIFICATION_BENEFITS } from '../verificationBenefits';
import { verificationStatus } from '../verificationStatus';
import { CardPager } from './CardPager';
import { VerificationBenefitCard } from './VerificationBenefitCard';

interface Props {
  /**
   * Picks the list of benefits for status `none`, and for alumni the text: `ZEL_DEAL` says that
   * the deal asks for an active student, other features get the general alumni text.
   */
  triggeringFeature: TriggeringFeature;
  /**
   * Alumni come this way too, to update their courses, so it must not count on a student who was
   * never verified.
   */
  onGetVerified: () => void;
  /** For who has nothing left to do here. */
  onClose: () => void;
}

/** Where the student stands, and what a verification gives. */
export function VerificationBenefits({ triggeringFeature, onGetVerified, onClose }: Props) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // Card and button read this one value, so they can't disagree when the store changes while the
  // page is open.
  const status = useAppSelector((state) => verificationStatus(state.user.current.studentStatus));

  return (
    <View style={styles.page}>
      <SheetDisc bottom={bottom + 100} />
      <View style={styles.content}>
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
        {status === 'none' && (
          <CardPager
            items={VERIFICATION_BENEFITS[triggeringFeature]}
            nameOf={({ imageTitle, title }) => t(imageTitle ?? title)}
            renderItem={(benefit) => <VerificationBenefitCard {...benefit} />}
          />
        )}
      </View>
      <View style={[styles.button, { marginBottom: bottom + 15 }]}>
        {status === 'student' ? (
          <CustomButton size="mega" text={t('general.actions.close')} onPress={onClose} />
        ) : (
          <CustomButton
            type="blue"
            size="mega"
            text={t(
              status === 'alumni' ? 'userProfile.zelCourses.updateCoursesButtonText' : 'subscription.getVerified',
            )}
            onPress={onGetVerified}
          />
        )}
      </View>
    </View>
  );
}

/**
 * The content takes the height that the button leaves, which keeps the button at the bottom
 * whatever card is shown.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flex: 1, justifyContent: 'center' },
  button: { marginHorizontal: 20 },
});
