import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar } from 'expo-status-bar';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { DefaultNavigationHeader } from '#/components/headers/DefaultNavigationHeader';
import { CustomImage } from '#/components/images/CustomImage';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackKey } from '#/core/navigation/useBackKey';
import { useLoad } from '#/core/useLoad';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { ActivateSubscriptionSlideUp } from '../components/ActivateSubscriptionSlideUp';
import { DealSteps, StepDone } from '../components/DealSteps';
import { DownloadAppSlideUp } from '../components/DownloadAppSlideUp';
import { useDealOrder } from '../useDealOrder';
import { useSubscription } from '../useSubscription';

/** From a deal to its use: buy it, register with its suppliers, download their apps. */
export function ActivationInstructionsScreen({ route, navigation }: ScreenProps<'ActivationInstructions'>) {
  const { t } = useTranslation();
  const { top, bottom } = useSafeAreaInsets();
  const { productOfferId = 0, subscriptionId = 0, fromCheckout = false, onPay, popCount = 1 } = route.params;
  const services = useRef<SlideUpHandle>(null);
  const apps = useRef<SlideUpHandle>(null);
  const deal = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]);
  const isActiveStudent = useAppSelector(({ user }) => user.current.studentStatus === 'ACTIVE');
  const subscription = useSubscription(subscriptionId);
  const { state, load } = useLoad(
    subscriptionId ? String(subscriptionId) : null,
    (cb) => UserActions.onGetUserSubscriptionAndSyncRequest({ subscriptionId }, cb),
    true,
  );
  const { addDealToOrder, adding } = useDealOrder(productOfferId, popCount);

  const { numberOfNew = 0, numberOfInitiated = 0, numberOfError = 0 } = subscription;
  const isKnown = subscription.subscriptionId !== undefined;
  const isRegistered = isKnown && numberOfNew + numberOfInitiated + numberOfError === 0;
  const step = productOfferId ? 'BUY' : isRegistered ? 'DOWNLOAD' : 'REGISTER';
  const isBuying = step === 'BUY';

  const close = () => navigation.pop(popCount);
  useBackKey(close);
  const onPressBuyStep = () => {
    if (onPay === 'GO_BACK') navigation.goBack();
    else if (onPay === 'POP') close();
    else if (!isActiveStudent) navigation.push('VerifyForProductOffer', { productOfferId, popCount: popCount + 1 });
    else if (onPay === 'CHECKOUT') addDealToOrder();
  };

  return (
    <ZeltoraGradientWrapper style={styles.page}>
      <StatusBar style="light" />
      <View style={[styles.picture, { height: 0.35 * WINDOW_WIDTH + top }]}>
        <CustomImage
          pictureUrl={isBuying ? deal?.productBase?.image?.default : subscription.image?.default}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
        />
        <LinearGradient colors={['rgba(1,1,1,0.6)', 'rgba(1,1,1,0)']} style={StyleSheet.absoluteFill} />
      </View>
      <DefaultNavigationHeader
        darkMode
        leftIsBack
        bottomBorder={false}
        actionButtonsWidth={40}
        onPressLeft={close}
        bottomTitle={isBuying ? deal?.label : subscription.title}
      />
      <ScrollView contentContainerStyle={{ paddingTop: 0.35 * WINDOW_WIDTH - 40, paddingBottom: bottom + 20 }}>
        {fromCheckout && (
          <CustomText bold fontSize={35} textAlign="center" color={color.white}>
            {t('zelProduct.thanksForYourPurchase')}
          </CustomText>
        )}
        <CustomText bold size="large" textAlign="center" color={color.white} style={styles.intro}>
          {t('zelProduct.activationInstructions')}
        </CustomText>
        <DealSteps
          steps={[
            {
              text: t('zelProduct.buyYourDeal'),
              isCurrent: isBuying,
              status: isBuying ? (
                <CustomButton
                  type="blue"
                  size="medium"
                  text={t('general.actions.buy')}
                  loading={adding}
                  onPress={onPressBuyStep}
                />
              ) : (
                <StepDone />
              ),
            },
            {
              text: t('zelProduct.registerYourAccount'),
              isCurrent: step === 'REGISTER',
              status:
                isBuying || numberOfInitiated > 0 ? (
                  <CustomButton
                    type="blue"
                    size="medium"
                    text={t('general.actions.register')}
                    disabled={isBuying}
                    onPress={() => services.current?.show()}
                  />
                ) : isRegistered ? (
                  <StepDone />
                ) : (
                  <CustomButton
                    type="white"
                    size="medium"
                    iconType="refresh"
                    text={t('general.actions.refresh')}
                    loading={state === 'loading'}
                    onPress={load}
                  />
                ),
            },
            {
              text: t('zelProduct.downladAppAndStartListen'),
              isCurrent: step === 'DOWNLOAD',
              status: (
                <CustomButton
                  type="blue"
                  size="medium"
                  text={t('general.actions.download')}
                  disabled={step !== 'DOWNLOAD'}
                  onPress={() => apps.current?.show()}
                />
              ),
            },
          ]}
        />
      </ScrollView>
      {fromCheckout && (
        <View style={{ paddingHorizontal: 20, paddingBottom: bottom + 20 }}>
          <CustomButton
            type="white"
            size="gigantic"
            text={t('subscriptions.mySubscriptions')}
            onPress={() => navigation.push('UserSubscriptions', {})}
          />
        </View>
      )}
      <ActivateSubscriptionSlideUp slideUpRef={services} subscriptionId={subscriptionId} />
      <DownloadAppSlideUp slideUpRef={apps} subscriptionId={subscriptionId} />
    </ZeltoraGradientWrapper>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { position: 'absolute', top: 0, left: 0, right: 0 },
  intro: { marginTop: 10, marginHorizontal: 20 },
});
