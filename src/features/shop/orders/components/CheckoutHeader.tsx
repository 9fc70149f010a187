import { useIsFocused } from '@react-navigation/native';
import { useAppSelector } from '#/core/hooks';
import { confirmLeave } from '../confirmLeave';
import type { useCheckoutStep } from '../useCheckoutStep';
import { CountDownHeader } from './CountDownHeader';

interface Props {
  orderId: number;
  /** Nothing is given up while the money may be on its way. */
  isBusy: boolean;
  checkout: ReturnType<typeof useCheckoutStep>;
}

/** Heads the steps of a purchase, which end when the buyer leaves or the reservation is too old. */
export function CheckoutHeader({ orderId, isBusy, checkout }: Props) {
  const isFocused = useIsFocused();
  const expireDate = useAppSelector(({ productOrder }) => productOrder.items[orderId]?.expireDate);
  return (
    <CountDownHeader
      endDate={expireDate}
      leftIsClose
      onPressHeaderLeft={isBusy ? undefined : () => confirmLeave(() => void checkout.leave(orderId))}
      onTimeout={isBusy || !isFocused ? undefined : () => void checkout.runOut(orderId)}
    />
  );
}
