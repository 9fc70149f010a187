import { type RefObject, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomSlideUp } from '#/components/sheets/CustomSlideUp';
import { type SlideUpHandle, useSlideUp } from '#/components/sheets/SlideUpHandle';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { usePushOnce } from '#/core/navigation/usePushOnce';
import { priceText } from '#/core/priceText';
import { getState } from '#/core/store';
import { useLoad } from '#/core/useLoad';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../actions';
import { OfferCondition } from '../components/OfferCondition';
import { ProductOfferTicket } from '../components/ProductOfferTicket';
import { checkProductOfferStatus } from '../offerStatus';
import { CART_ORDERS } from '../orders/productOrderSlice';

interface Props {
  slideUpRef: RefObject<SlideUpHandle | null>;
  productOfferId: number;
}

const NONE: number[] = [];

/** Puts an offer into the cart together with the ticket that it needs, or first leads to that ticket's questions. */
export function RequiredTicketSlideUp({ slideUpRef, productOfferId }: Props) {
  const { t } = useTranslation();
  const [chosen, setChosen] = useState<number>();
  const ticketIds =
    useAppSelector(({ productOffer }) => productOffer.items[productOfferId]?.requiredProductOfferIds) ?? NONE;
  const ticketId = ticketIds.length === 1 ? ticketIds[0] : chosen;
  return (
    <CustomSlideUp
      slideUpRef={slideUpRef}
      height={0.6 * WINDOW_HEIGHT}
      title={t('zelProduct.ticketRequirements')}
      subTitle={t('zelProduct.productRequiresTicket', { count: ticketIds.length })}
      onClose={() => setChosen(undefined)}
    >
      <ScrollView showsVerticalScrollIndicator={false}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.tickets}>
          {ticketIds.map((id) => (
            <View key={id} style={styles.ticket}>
              <ProductOfferTicket
                productOfferId={id}
                selectedActionButton={id === ticketId}
                onBuyProductOffer={() => setChosen(id)}
              />
            </View>
          ))}
        </ScrollView>
        {ticketId !== undefined && [ticketId, productOfferId].map((id) => <ChosenOffer key={id} productOfferId={id} />)}
      </ScrollView>
      <AddBar offerIds={ticketId === undefined ? NONE : [ticketId, productOfferId]} />
    </CustomSlideUp>
  );
}

function ChosenOffer({ productOfferId }: { productOfferId: number }) {
  const offer = useAppSelector(({ productOffer }) => productOffer.items[productOfferId]);
  return <OfferCondition icon="check" text={`${offer?.label ?? ''}, ${priceText(offer?.price)}`} />;
}

function AddBar({ offerIds }: { offerIds: number[] }) {
  const { t } = useTranslation();
  const push = usePushOnce();
  const { hide } = useSlideUp();
  const [add, adding] = useSend(ZelProductActions.onAddMultipleProductOffersToOrderRequest);
  // Another device may have changed it.
  const cart = useLoad('cart', (cb) => ZelProductActions.onGetOrdersRequest({ orderStatuses: CART_ORDERS }, cb));
  const send = () => {
    const state = getState();
    const selectedProductOffers = offerIds.map((productOfferId) => ({
      productOffer: { productOfferId },
      // What the cart holds already stays there.
      quantity: Math.max(1, checkProductOfferStatus({ state, productOfferId }).quantityInOrder),
    }));
    const [ticketId] = offerIds;
    if (state.productOffer.items[ticketId]?.dynamicInfo?.dynamicInfoId) {
      hide();
      push('AddTicketToOrder', { productOfferId: ticketId, selectedProductOffers });
      return;
    }
    add(selectedProductOffers, {
      onDone: () => {
        hide();
        push('ShoppingCart', { popCount: 2 });
      },
    });
  };
  return (
    <View style={styles.bar}>
      <CustomButton
        type="blue"
        size="mega"
        text={t('general.actions.addToOrder')}
        subText={offerIds.length > 0 ? t('zelProduct.numberOfProducts', { count: offerIds.length }) : undefined}
        loading={adding || cart.state === 'loading'}
        disabled={offerIds.length === 0}
        onPress={send}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tickets: { gap: 10, paddingBottom: 10 },
  ticket: { width: 0.85 * WINDOW_WIDTH },
  bar: { alignItems: 'center', paddingVertical: 10 },
});
