/*
 * Draws an order from the store and decides what may be done with it. The order and its payment
 * are read by orderId, and from them come two levels: isOpen lets it be paid for, isFree also lets
 * it be changed or removed. Removal goes through useSend after a question, while paying is left to
 * the parent through onProcessOrder. OrderSeller heads the card, followed by either OrderSummary
 * or the OrderLines table.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { Card } from '#/components/cards/Card';
import { StatusText } from '#/components/status/StatusText';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { askBefore } from '#/core/askBefore';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import type { RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { ZelClubActions } from '#/features/clubs/actions';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../../actions';
import { paymentTextKey, tellPayment } from '../confirmOrder';
import { isPaid } from '../productOrderSlice';
import { orderPayment } from '../settle';
import { statusTextOf } from '../statusTextOf';
import { OrderLines } from './OrderLines';
import { OrderSeller } from './OrderSeller';
import { OrderSummary } from './OrderSummary';

interface Props {
  orderId: number;
  /** Lets the buyer change, delete and buy it. */
  isEditable?: boolean;
  /** In three lines, not as a table. */
  small?: boolean;
  /**
   * Counts only together with small: it shows the button that leads to the order's own page.
   */
  showCallToAction?: boolean;
  /** The seller leads to its page. */
  allowNavigation?: boolean;
  /**
   * Called after the order's Stripe account was put into the store; without it the pay button does
   * no more than that.
   */
  onProcessOrder?: () => void;
  processOrderLoading?: boolean;
  /**
   * Stops more than paying: it also blocks the seller's link, the removal and the presses on the
   * lines.
   */
  processOrderDisabled?: boolean;
}

/**
 * One shared object, so the children get the same prop on each render while the order isn't in the
 * store. All its fields are undefined, which the code below has to bear.
 */
const NO_ORDER = {};

/** One order: who sells it, what it holds and what it costs. */
export function OrderCard({
  orderId,
  isEditable = true,
  small = false,
  showCallToAction = true,
  allowNavigation = true,
  onProcessOrder,
  processOrderLoading = false,
  processOrderDisabled = false,
}: Props) {
  const { t, language } = useTranslation();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const order = useAppSelector(({ productOrder }) => productOrder.items[orderId]) ?? NO_ORDER;
  const [remove, removing] = useSend(ZelProductActions.onCancelOrderRequest);
  // Paying and removing shut each other out: while either runs, the trash can is disabled and
  // neither the seller nor a line can be pressed.
  const isBusy = processOrderDisabled || processOrderLoading || removing;
  const payment = useAppSelector((state) => orderPayment(orderId, state));
  const paymentText = useAppSelector((state) => paymentTextKey(state, orderId));
  // Either source is enough to close it. If payment.state is 'paid' while the order itself doesn't
  // count as paid yet, isOpen is already false and the green text replaces the pay button. With a
  // payment in another state isOpen stays true but isFree is false: the pay button remains, the
  // trash can goes and the lines can't be pressed.
  const isOpen = isEditable && !isPaid(order) && payment?.state !== 'paid';
  // Nobody changes or removes what may be paid for by now.
  const isFree = isOpen && !payment;
  // What is known of the payment comes before the order's own status. An order with status 'OPEN'
  // gives false here, as does one that is no longer open to the buyer, and the Boolean check below
  // then draws no line.
  const status = paymentText ? t(paymentText) : isOpen && order.orderStatus !== 'OPEN' && statusTextOf(order, language);

  // A removal may fail because a payment exists, so that is asked first. The error itself is told
  // only when tellPayment comes back with no payment; otherwise the buyer would get two messages
  // for one failure. The inner payment is that fresh answer, not the one this render has read.
  const onFailed = (error: RequestError) =>
    void tellPayment(orderId).then((payment) => {
      if (!payment) tellFailure(error);
    });
  // The request is handed over as a callback, so pressing the trash can only raises the question.
  const confirmRemoval = () =>
    askBefore(t('general.text.warning'), t('zelProduct.confirmDeleteOrder'), () => remove({ orderId }, { onFailed }));
  const start = () => {
    // Must come before onProcessOrder: the account belongs to this order's seller, and the payment
    // steps begun there may read it from the store.
    dispatch(ZelClubActions.onSetCurrentStripeAccountIdSuccess({ stripeAccountId: order.stripeAccountId }));
    onProcessOrder?.();
  };

  // The green text and the pay button never show together, since one needs isOpen and the other
  // its opposite. With isEditable false neither does, nor the trash can. A cancelled order keeps
  // its pay button, but disabled. A line without a productOffer ignores the press, as there is no
  // id to open the page with.
  return (
    <Card style={styles.card}>
      <View style={styles.top}>
        <OrderSeller order={order} allowNavigation={allowNavigation && !isBusy} />
        {isFree && (
          <CustomButton
            round
            type="red"
            iconLeft={<MaterialCommunityIcons name="trash-can" size={20} color={color.white} />}
            accessibilityLabel={t('general.actions.remove')}
            disabled={isBusy}
            onPress={confirmRemoval}
          />
        )}
      </View>
      {small ? (
        <>
          <OrderSummary order={order} />
          {showCallToAction && (
            <CustomButton
              text={t('zelProduct.showOrder')}
              onPress={() => navigation.push('ShowOrder', { orderId })}
              style={styles.action}
            />
          )}
        </>
      ) : (
        <OrderLines
          order={order}
          onPressItem={
            isFree && !isBusy
              ? ({ productOffer }) =>
                  productOffer &&
                  navigation.push('AddProductToOrder', {
                    isModal: true,
                    isUpdate: true,
                    productOfferId: productOffer.productOfferId,
                    isFromCart: true,
                  })
              : undefined
          }
        />
      )}
      {isEditable && !small && !isOpen && (
        <StatusText type="green" text={t('productOrder.paid')} containerStyle={styles.action} />
      )}
      {isOpen && !small && (
        <CustomButton
          type="blue"
          text={t('zelProduct.startPaymentProcess')}
          loading={processOrderLoading}
          disabled={processOrderDisabled || removing || order.orderStatus === 'CANCELLED'}
          onPress={start}
          style={styles.action}
        />
      )}
      {Boolean(status) && isEditable && !small && (
        <CustomText fontStyle="italic" textAlign="center" style={styles.status}>
          {status}
        </CustomText>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginVertical: 0 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  action: { marginTop: 12, alignSelf: 'center' },
  status: { marginTop: 8 },
});
