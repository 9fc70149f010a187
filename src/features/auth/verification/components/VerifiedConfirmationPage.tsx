/*
 * Tells the student how the verification ended, and offers the next step. The status is worked out
 * from the `studentStatus` prop and decides the icon, the title, the extra text and the button: a
 * student closes the sheet, others can try again. Trying again goes back through the sheet's pages
 * to the sign-in instead of opening a new one.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CentredPage } from '#/components/containers/CentredPage';
import { useSlideUp } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { RichText, useTranslation } from '#/i18n';
import { settings } from '#/platform/settings';
import type { TriggeringFeature } from '../verificationBenefits';
import { verificationStatus } from '../verificationStatus';
import { browserPage } from './browserPage';
import { useSheetPages } from './SheetPages';
import { StatusIcon } from './StatusIcon';

interface Props {
  /**
   * Handed in by the owner and not read from the store. Null or a missing value goes to
   * `verificationStatus` as it is.
   */
  studentStatus?: string | null;
  triggeringFeature?: TriggeringFeature;
}

/** What the service made of the courses. */
export function VerifiedConfirmationPage({ studentStatus, triggeringFeature }: Props) {
  const { t } = useTranslation();
  const { dismiss } = useSlideUp();
  // `returnTo` needs the sign-in page to be open under the name `AntagningLogin`. With
  // `GetVerified`, `AntagningLogin` and this page opened, it keeps the first two. A name that
  // isn't found among the opened pages closes them all and leaves the sheet's first page, so the
  // two names have to change together.
  const { open, returnTo } = useSheetPages();
  const { bottom } = useSafeAreaInsets();
  const status = verificationStatus(studentStatus);
  // An alumnus who came for the deal is verified but can't have it: the title loses its
  // exclamation mark and a line about the deal follows.
  const missesDeal = status === 'alumni' && triggeringFeature === 'ZEL_DEAL';

  // Has an entry for each status that the page tells apart; a new status needs its title here too.
  const title = {
    student: t('subscription.congratulationsOnVerification'),
    alumni: `${t('subscription.verifiedAsAlumniTitle')}${missesDeal ? '' : '!'}`,
    none: t('subscription.verifiedAsNoDataTitle'),
  }[status];

  // The keys 0 and 1 in `tags` match the numbered tags in the translated text: 0 is centred text,
  // 1 the link that opens in a browser page on this sheet.
  return (
    <View style={[styles.page, { paddingBottom: bottom + 15 }]}>
      <CentredPage style={styles.content}>
        <StatusIcon status={status} />
        <CustomText bold fontSize={26} textAlign="center">
          {title}
        </CustomText>
        {missesDeal && (
          <CustomText bold textAlign="center">
            {t('verification.unfortunatelyDealOnlyAvailableForStudents')}
          </CustomText>
        )}
      </CentredPage>
      {status !== 'student' && (
        <RichText
          textKey={
            status === 'alumni' ? 'subscription.verifiedAsAlumniSubTitle' : 'subscription.verifiedAsNoDataSubTitle'
          }
          tags={{
            0: <CustomText textAlign="center" />,
            1: (
              <CustomText
                style={{ textDecorationLine: 'underline' }}
                accessibilityRole="link"
                onPress={() => open(browserPage(settings.instagramUrl))}
              />
            ),
          }}
        />
      )}
      {status === 'student' ? (
        <CustomButton type="white" size="mega" text={t('general.actions.close')} onPress={dismiss} />
      ) : (
        <CustomButton
          type="white"
          size="mega"
          text={t('general.actions.tryAgain')}
          onPress={() => returnTo('AntagningLogin')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 20, gap: 10 },
  content: { justifyContent: 'flex-start', padding: 0 },
});
