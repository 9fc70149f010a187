/*
 * Leads through two steps, proving to be a student and then buying the deal, on one screen. The
 * status in the store decides what is shown: once it turns 'ACTIVE', the first step is marked
 * done, the second becomes current and the button at the bottom buys instead of opening the
 * portal. `usePortalSync` supplies both the opener and the props of the slide-up, and
 * `useDealOrder` does the buying.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StatusBar } from 'expo-status-bar';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CustomButton } from '#/components/buttons/CustomButton';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackKey } from '#/core/navigation/useBackKey';
import { AntagningVerificationSlideUp } from '#/features/auth/verification/components/AntagningVerificationSlideUp';
import { usePortalSync } from '#/features/auth/verification/usePortalSync';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { DealSteps, StepDone } from '../components/DealSteps';
import { useDealOrder } from '../useDealOrder';

/**
 * The statuses that get the red mark. 'NONE' is not among them, as it gets the milder yellow one.
 */
const NOT_STUDYING = ['NO_DATA', 'YOUNG_PROFESSIONAL', 'PROFESSIONAL'];

/** Lets a student prove to be one, and buy the deal right away. */
export function VerifyForProductOfferScreen({ route, navigation }: ScreenProps<'VerifyForProductOffer'>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  // Counts the screens to leave on closing, this one included. `useDealOrder` adds one for the
  // screen it pushes, so a `popCount` of 1 here becomes 2 there.
  const { productOfferId, popCount = 1 } = route.params;
  const { openPortal, portal } = usePortalSync();
  const name = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]?.label);
  // With `||` an empty status becomes 'NONE' too, not only a missing one.
  const status = useAppSelector(({ user }) => user.current.studentStatus) || 'NONE';
  const { addDealToOrder, adding } = useDealOrder(productOfferId, popCount);
  const isVerified = status === 'ACTIVE';

  // The arrow in the header and the back key share this, so both leave `popCount` screens and not
  // just the last.
  const close = () => navigation.pop(popCount);
  useBackKey(close);

  // The order matters little, as the cases exclude each other, but the last one does: a status
  // that is none of those named gives null. Then the first step has no mark and is not current,
  // and the second is not either, since that takes 'ACTIVE'.
  const mark = isVerified ? (
    <StepDone />
  ) : NOT_STUDYING.includes(status) ? (
    <Mark icon="error" ink={color.red} title={t('general.text.error')} text={t('subscription.verificationError')} />
  ) : status === 'NONE' ? (
    <Mark
      icon="access-time-filled"
      ink={color.yellow}
      title={t('general.text.info')}
      text={t('subscription.verificationInfo')}
    />
  ) : null;

  // Two buttons can buy. The one in the second step is disabled until the student is verified,
  // while the one at the bottom is always there and changes its text and its task together. Both
  // take `adding`, so an order started from one shows as loading on the other as well.
  return (
    <ZeltoraGradientWrapper style={styles.page}>
      <StatusBar style="light" />
      <DefaultNavigationHeader
        darkMode
        leftIsBack
        bottomBorder={false}
        actionButtonsWidth={40}
        onPressLeft={close}
        bottomTitle={name}
      />
      <ScrollView>
        <CustomText bold fontSize={30} textAlign="center" color={color.white} accessibilityRole="header">
          {t('subscription.getVerifiedAsActiveStudent')}
        </CustomText>
        <DealSteps
          steps={[
            {
              text: t('subscription.getVerifiedThroughAntagning'),
              isCurrent: !isVerified && mark !== null,
              status: mark,
            },
            {
              text: t('subscription.getAccessToZelDeals', { name }),
              isCurrent: isVerified,
              status: (
                <CustomButton
                  type="blue"
                  size="medium"
                  text={t('general.actions.buy')}
                  disabled={!isVerified}
                  loading={adding}
                  onPress={addDealToOrder}
                />
              ),
            },
          ]}
        />
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: bottom + 15 }]}>
        <BasicButton
          size="gigantic"
          buttonColor={color.white}
          text={t(isVerified ? 'general.actions.buy' : 'subscription.getVerified')}
          loading={adding}
          onPress={isVerified ? addDealToOrder : openPortal}
        />
      </View>
      <AntagningVerificationSlideUp {...portal} />
    </ZeltoraGradientWrapper>
  );
}

/**
 * `title` serves twice, as the heading of the alert and as the label for screen readers, because
 * the button shows only an icon. `text` appears only in the alert.
 */
interface MarkProps {
  icon: 'error' | 'access-time-filled';
  ink: string;
  title: string;
  text: string;
}

/** How the proof stands; a tap explains it. */
const Mark = ({ icon, ink, title, text }: MarkProps) => (
  <BasicButton
    buttonColor={color.white}
    icon={<MaterialIcons name={icon} size={26} color={ink} />}
    accessibilityLabel={title}
    onPress={() => showAlert(title, text)}
  />
);

const styles = StyleSheet.create({ page: { flex: 1 }, bar: { alignItems: 'center' } });
