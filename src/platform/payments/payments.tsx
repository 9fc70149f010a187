import {
  handleURLCallback,
  initPaymentSheet,
  initStripe,
  PaymentSheetError,
  presentPaymentSheet,
  StripeProvider,
} from '@stripe/stripe-react-native';
import { settings } from '../settings';
import { cover } from '../window/modalKeeper';
import { isByStripe } from './paymentState';
import type { PaymentOutcome, PaymentProvidersProps, Payments, StripePayment } from './payments.types';
import { StandInPayments, useStandInPayments } from './StandInPayments';

const COUNTRY = 'SE';
const RETURN_URL = 'zeltora://stripe-redirect';

const stripeOptions = (stripeAccountId?: string) => ({
  publishableKey: settings.stripePublishableKey,
  merchantIdentifier: settings.stripeMerchantId || undefined,
  stripeAccountId,
  urlScheme: 'zeltora',
});

async function payWithStripe({ clientSecret, stripeAccountId, onError }: StripePayment): Promise<PaymentOutcome> {
  // The package knows one account at a time, and the provider component changes it only after the next drawing.
  await initStripe(stripeOptions(stripeAccountId));
  const prepared = await initPaymentSheet({
    paymentIntentClientSecret: clientSecret,
    allowsDelayedPaymentMethods: true,
    merchantDisplayName: 'zeltora',
    returnURL: RETURN_URL,
    applePay: settings.stripeMerchantId ? { merchantCountryCode: COUNTRY } : undefined,
    googlePay: {
      merchantCountryCode: COUNTRY,
      currencyCode: 'SEK',
      testEnv: settings.stripePublishableKey.startsWith('pk_test'),
    },
  });
  if (prepared.error) {
    onError?.(prepared.error);
    return 'unopened';
  }
  const answer = await cover(presentPaymentSheet);
  if (!answer) {
    return 'cancelled';
  }
  const { error } = answer;
  if (!error) {
    return 'paid';
  }
  if (error.code === PaymentSheetError.Canceled) {
    return 'cancelled';
  }
  onError?.(error);
  return 'failed';
}

/** Banks send whoever paid with them back by a link, which is meant for the payment sheet. True for such a link. */
export function returnToPayment(link: string): boolean {
  const isReturn = link.startsWith(RETURN_URL);
  if (isReturn) handleURLCallback(link).catch(() => undefined);
  return isReturn;
}

export function PaymentProviders({ stripeAccountId, ...props }: PaymentProvidersProps) {
  return (
    <StripeProvider {...stripeOptions(stripeAccountId === 'None' ? undefined : stripeAccountId)}>
      <StandInPayments {...props} />
    </StripeProvider>
  );
}

/** SumUp has no package for this framework, so its payments end in the stand-in sheet on phones too. */
export function usePayments(): Payments {
  const standIn = useStandInPayments();
  return {
    ...standIn,
    payWithSheet: (payment) => (isByStripe(payment) ? payWithStripe(payment) : standIn.payWithSheet(payment)),
  };
}
