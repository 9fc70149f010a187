import { useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useIsOnTop } from '#/core/navigation/useIsOnTop';
import { t } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { usePayments } from '#/platform/payments';
import { ZelProductActions } from './actions';
import { PaymentFailure, takePayment } from './takePayment';

const PATHS = { sumUp: '/api/order/createOrderCheckout', stripe: '/api/order/createOrderPaymentIntent' };

/** Takes the money for a reserved order: `pay` is true once the buyer has been charged. */
export function useOrderPayment(orderId: number) {
  const dispatch = useAppDispatch();
  const isOnTop = useIsOnTop();
  const payments = usePayments();
  const seller = useAppSelector(({ productOrder }) => productOrder.items[orderId]) ?? {};
  const { firstName = '', lastName = '' } = useAppSelector(({ user }) => user.current);
  const language = useAppSelector(({ authentication }) => authentication.instance?.language) ?? 'sv';
  const [isPaying, setPaying] = useState(false);
  const isBusy = useRef(false);

  const pay = async () => {
    if (isBusy.current) return false;
    isBusy.current = true;
    setPaying(true);
    const outcome = await takePayment({
      subject: { orderId },
      paths: PATHS,
      seller,
      holder: { cardHolderName: `${firstName} ${lastName}`.trim(), language },
      // Who has left meanwhile must not be asked for money somewhere else.
      payWithSheet: async (payment) => (isOnTop() ? payments.payWithSheet(payment) : 'cancelled'),
    }).catch((error) => {
      const key = error instanceof PaymentFailure ? error.textKey : 'general.error.generalBackendError';
      showAlert(t('general.text.error'), t(key));
    });
    if (outcome === 'paid') dispatch(ZelProductActions.onSetOrderChargedSuccess({ orderId }));
    isBusy.current = false;
    setPaying(false);
    return outcome === 'paid';
  };

  return { pay, isPaying };
}
