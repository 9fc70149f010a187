import { type RefObject, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CardBrandIcon } from '#/components/icons/CardBrandIcon';
import { Separator } from '#/components/lists/Separator';
import { CustomSlideUp } from '#/components/sheets/CustomSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { StatusText } from '#/components/status/StatusText';
import { CustomText } from '#/components/text/CustomText';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useSend } from '#/core/useSend';
import { UserActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../../actions';

interface Props {
  slideUpRef: RefObject<SlideUpHandle | null>;
  /** What the card pays: an order, or a subscription. */
  orderId?: number;
  subscriptionId?: number;
}

/** Chooses the saved card that the service charges. */
export function SelectCardSlideUp({ slideUpRef, orderId, subscriptionId }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const cards = useAppSelector(({ user }) => user.savedCards);
  const chosen = useAppSelector(({ productOrder, user }) =>
    orderId
      ? productOrder.items[orderId]?.savedCard
      : user.subscriptions.find((entry) => entry.subscriptionId === subscriptionId)?.savedCard,
  );
  const [updateOrder, updatingOrder] = useSend(ZelProductActions.onUpdateOrderRequest);
  const [updateSubscription, updatingSubscription] = useSend(UserActions.onUpdateUserSubscriptionRequest);
  const [sentId, setSentId] = useState<number>();
  const isBusy = updatingOrder || updatingSubscription;

  const select = (savedCardId: number) => {
    const outcome = { onDone: () => slideUpRef.current?.hide() };
    setSentId(savedCardId);
    if (orderId) updateOrder({ orderId, savedCardId }, outcome);
    else if (subscriptionId) updateSubscription({ subscriptionId, savedCardId }, outcome);
  };

  const addCard = () => {
    slideUpRef.current?.hide();
    navigation.push('UserBankCards', { orderId, subscriptionId, returns: true });
  };

  return (
    <CustomSlideUp
      slideUpRef={slideUpRef}
      height={0.6 * WINDOW_HEIGHT}
      title={t('zelProduct.handlePaymentMethod')}
      // Cards that were just saved may have been verified since.
      onOpen={() => dispatch(UserActions.onGetUserSavedCardsRequest({}))}
    >
      <FlatList
        data={cards}
        keyExtractor={({ savedCardId }) => String(savedCardId)}
        ItemSeparatorComponent={Separator}
        ListFooterComponent={
          <CustomButton text={t('zelProduct.addCard')} disabled={isBusy} onPress={addCard} style={styles.add} />
        }
        renderItem={({ item: { savedCardId, type, last4Digits } }) => (
          <View style={styles.row}>
            <View style={styles.card}>
              <CardBrandIcon type={type} size={50} />
              <CustomText>{`•••• ${last4Digits || 'XXXX'}`}</CustomText>
            </View>
            {savedCardId === chosen?.savedCardId ? (
              <StatusText type="green" text={t('general.text.selected')} />
            ) : (
              <CustomButton
                text={t('general.actions.select')}
                accessibilityLabel={`${t('general.actions.select')} ${last4Digits}`}
                loading={isBusy && savedCardId === sentId}
                disabled={isBusy}
                onPress={() => select(savedCardId)}
              />
            )}
          </View>
        )}
      />
    </CustomSlideUp>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingVertical: 10 },
  card: { gap: 5 },
  add: { alignSelf: 'center', marginVertical: 15 },
});
