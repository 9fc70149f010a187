import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { t } from '#/i18n';
import { showAlert } from '#/platform/alert';
import { ZelProductActions } from '../../actions';
import { confirmLeave } from '../confirmLeave';
import { isPaid } from '../productOrderSlice';
import { CountDownHeader } from './CountDownHeader';

interface Props {
  orderId: number;
  /** Nothing is given up while the money may be on its way. */
  isBusy?: boolean;
  /** Closes the steps of the purchase. */
  close: () => void;
}

/** Heads the steps of a purchase, which end when the buyer leaves or the reservation is too old. */
export function CheckoutHeader({ orderId, isBusy = false, close }: Props) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const hasLeft = useRef(false);
  const order = useAppSelector(({ productOrder }) => productOrder.items[orderId]);
  const isBought = Boolean(order?.charged) || (order !== undefined && isPaid(order));

  const leave = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    dispatch(ZelProductActions.onAbortOrderRequest({ orderId }));
    close();
  };
  const onTimeout = () => {
    if (hasLeft.current) return;
    leave();
    showAlert(t('general.text.info'), t('zelProduct.reservationEnded'));
  };
  const onPressClose = () => {
    if (isBought) close();
    else confirmLeave(leave);
  };

  return (
    <CountDownHeader
      endDate={order?.expireDate}
      leftIsClose
      onPressHeaderLeft={isBusy ? undefined : onPressClose}
      onTimeout={isBusy || isBought || !isFocused ? undefined : onTimeout}
    />
  );
}
