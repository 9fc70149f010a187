/*
 * Shows an offer as a tile whose buttons write straight to the order, without a selection to be
 * confirmed later. The status of the offer picks the control: an unlock button while it is locked,
 * a stepper once the order holds some of it, otherwise a button to add the first. Presses of the
 * stepper and the add button run through one guarded step, which looks at the payment of the order
 * before it sends the new quantity. Codes from unlocking are kept in the shared selection and go
 * along with each such request.
 */
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { getState } from '#/core/store';
import { useSend } from '#/core/useSend';
import { useSteps } from '#/core/useSteps';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../actions';
import { cartOrderOf } from '../offerStatus';
import { tellPayment } from '../orders/confirmOrder';
import { orderPayment } from '../orders/settle';
import { useOfferStatus } from '../useOfferStatus';
import { OfferTile } from './OfferTile';
import { QuantityStepper } from './QuantityStepper';
import { UnlockOfferButton } from './UnlockOfferButton';

/** An offer on the way to the till: each press changes the order at once. */
export function OrderedOfferItem({ productOfferId }: { productOfferId: number }) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { offer, status } = useOfferStatus(productOfferId);
  // The selection has no entry until something is stored for this offer; both codes are undefined
  // then.
  const { qrCode, productCode } = useAppSelector(({ productOffer }) => productOffer.selection[productOfferId]) ?? {};
  // The same request is set up twice so that each side of the stepper has a busy flag of its own:
  // the spinner shows on the side that was pressed, while the other side is disabled.
  const [add, adding] = useSend(ZelProductActions.onAddMultipleProductOffersToOrderRequest);
  const [subtract, subtracting] = useSend(ZelProductActions.onAddMultipleProductOffersToOrderRequest);
  const { quantityInOrder, addIsDisabled, reason } = status;
  // The quantity is the new total and not a difference: with 2 in the order, adding sends 3 and
  // subtracting sends 1. Taking out the last one sends 0.
  const orderOf = (quantity: number) => [{ productOffer: { productOfferId }, quantity, qrCode, productCode }];
  // What may be paid for by now stays as it is.
  const [change, checking] = useSteps(async (send: typeof add, quantity: number) => {
    // Read from the store at the time of the press, not from the last render, since the order may
    // have changed in between.
    const order = cartOrderOf(getState(), offer);
    // The payment is asked about only if there is an order and a payment is known for it;
    // otherwise the change goes out without waiting.
    const isLocked = order && orderPayment(order.orderId) && (await tellPayment(order.orderId));
    if (!isLocked) send(orderOf(quantity));
  });
  const addOne = () => change(add, quantityInOrder + 1);

  return (
    <OfferTile offer={offer}>
      <View style={styles.control}>
        {status.isLocked ? (
          <UnlockOfferButton
            productOfferId={productOfferId}
            hasProductCode={offer.hasProductCode}
            onUnlock={(code) =>
              dispatch(ZelProductActions.onUpdateProductOfferSelectionRequest({ productOfferId, ...code }))
            }
          />
        ) : quantityInOrder > 0 ? (
          <QuantityStepper
            count={quantityInOrder}
            onSubtract={() => change(subtract, quantityInOrder - 1)}
            onAdd={addOne}
            subtracting={subtracting}
            adding={adding}
            subtractIsDisabled={adding || checking}
            addIsDisabled={subtracting || checking || addIsDisabled}
          />
        ) : (
          <CustomButton
            type="blue"
            text={t('general.actions.addToOrder')}
            loading={adding}
            disabled={checking || addIsDisabled}
            onPress={addOne}
          />
        )}
        {reason && (
          <CustomText size="medium" fontStyle="italic" textAlign="center" color={color.grayLight}>
            {t(reason)}
          </CustomText>
        )}
      </View>
    </OfferTile>
  );
}

const styles = StyleSheet.create({ control: { alignItems: 'center', gap: 5, marginTop: 5 } });
