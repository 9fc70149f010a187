import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EditButton } from '#/components/buttons/EditButton';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { CardBrandIcon } from '#/components/icons/CardBrandIcon';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLoad } from '#/core/useLoad';
import { UserActions } from '#/features/profile/actions';
import { SelectCardSlideUp } from '#/features/shop/orders/components/SelectCardSlideUp';
import { useTranslation } from '#/i18n';
import { UserSubscription } from '../components/UserSubscription';
import { useSubscription } from '../useSubscription';

/** One subscription, with its end and the card that pays it. */
export function HandleSubscriptionScreen({ route }: ScreenProps<'HandleSubscription'>) {
  const { t } = useTranslation();
  const subscriptionId = Number(route.params.subscriptionId);
  const cards = useRef<SlideUpHandle>(null);
  const subscription = useSubscription(subscriptionId);
  const { state, load } = useLoad(
    String(subscriptionId),
    (cb) => UserActions.onGetUserSubscriptionRequest({ subscriptionId }, cb),
    subscription.subscriptionId !== undefined,
  );
  const { savedCard } = subscription;
  const changeCard = () => cards.current?.show();

  return (
    <ScreenContainer paddingHorizontal={0}>
      {subscription.subscriptionId ? (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
          <UserSubscription showCancel subscriptionId={subscriptionId} onUpdatePaymentMethod={changeCard} />
          <View style={styles.payment}>
            <View style={styles.row}>
              <CustomText bold size="large" style={styles.title}>
                {t('zelProduct.paymentInformation')}
              </CustomText>
              <EditButton text={false} onPress={changeCard} />
            </View>
            {savedCard && (
              <>
                <CardBrandIcon type={savedCard.type} size={50} />
                <CustomText>{`•••• ${savedCard.last4Digits}`}</CustomText>
              </>
            )}
          </View>
        </ScrollView>
      ) : (
        <LoadStatus state={state} onRetry={load} />
      )}
      <SelectCardSlideUp slideUpRef={cards} subscriptionId={subscriptionId} />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  page: { gap: 15, paddingVertical: 10 },
  payment: { gap: 7, marginHorizontal: 10, padding: 12, borderRadius: 12, backgroundColor: color.white },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
