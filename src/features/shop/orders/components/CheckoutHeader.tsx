import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useAppSelector } from '#/core/hooks';
import { useLeave } from '#/core/navigation/useLeave';
import { confirmLeave } from '../confirmLeave';
import type { useCheckoutStep } from '../useCheckoutStep';
import { CountDownHeader } from './CountDownHeader';

interface Props {
  orderId: number;
  /** Nothing is given up while the money may be on its way: whoever leaves only closes the steps. */
  isBusy: boolean;
  /** What was filled in is being sent: its answer is worth a moment. */
  isSending?: boolean;
  checkout: ReturnType<typeof useCheckoutStep>;
}

/** Heads the steps of a purchase, which end when the buyer leaves or the reservation is too old. */
export function CheckoutHeader({ orderId, isBusy, isSending = false, checkout }: Props) {
  const isFocused = useIsFocused();
  const closeSteps = useLeave({ isBusy: isSending });
  const expireDate = useAppSelector(({ productOrder }) => productOrder.items[orderId]?.expireDate);
  // Ended under the question, the purchase would leave it standing over another page.
  const [isAsking, setIsAsking] = useState(false);
  const askToLeave = () => {
    const stay = () => setIsAsking(false);
    const leave = () => {
      stay();
      void checkout.leave(orderId);
    };
    setIsAsking(true);
    confirmLeave(leave, stay);
  };
  return (
    <CountDownHeader
      endDate={expireDate}
      leftIsClose
      onPressHeaderLeft={isBusy ? () => closeSteps(checkout.close) : askToLeave}
      onTimeout={isBusy || isAsking || !isFocused ? undefined : () => void checkout.runOut(orderId)}
    />
  );
}
