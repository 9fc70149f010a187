import { apiClient } from '#/core/apiClient';
import { RequestError } from '#/core/RequestError';
import { dispatch } from '#/core/store';
import { StatusActions } from '#/features/chat/statusActions';
import { ZelClubActions } from '#/features/clubs/actions';
import { type TextKey, t } from '#/i18n';
import { showAlert } from '#/platform/alert';
import type { PaymentOutcome, Payments, SumUpPayment } from '#/platform/payments.types';

/** What went wrong, for the service's error log. */
export type PaymentErrorCode =
  | 'SUMUP_ERROR_CREATE_CHECKOUT'
  | 'SUMUP_ERROR_INITIALIZE_PAYMENT_SHEET'
  | 'SUMUP_ERROR_PRESENT_PAYMENT_SHEET'
  | 'STRIPE_ERROR_CREATE_PAYMENT_INTENT'
  | 'STRIPE_ERROR_INITIALIZE_PAYMENT_SHEET'
  | 'STRIPE_ERROR_PRESENT_PAYMENT_SHEET';

/** No money was taken; the text says why to the buyer. */
class PaymentFailure extends Error {
  constructor(readonly textKey: TextKey) {
    super(textKey);
  }
}

export interface Sale {
  /** What is paid for, as the service's calls name it, */
  subject: Record<string, number>;
  /** and its error log. */
  reportedAs: Record<string, number>;
  /** Where the service prepares a payment for each provider's sheet. */
  paths: { sumUp: string; stripe: string };
  /** Where the seller takes money. */
  seller: { sumUpMerchantId?: string; stripeAccountId?: string };
  holder: Pick<SumUpPayment, 'cardHolderName' | 'language'>;
  payWithSheet: Payments['payWithSheet'];
}

interface Prepared {
  checkoutId?: string;
  customerId?: string;
  /** The JSON text of Stripe's payment intent. */
  paymentIntent?: string;
}

function clientSecretOf({ paymentIntent }: Prepared): string | undefined {
  try {
    return JSON.parse(paymentIntent ?? '').client_secret;
  } catch {
    return undefined;
  }
}

/** Hands what the service has prepared to the seller's provider. Only its sheet can say that the buyer has paid. */
export async function takePayment({
  subject,
  reportedAs,
  paths,
  seller,
  holder,
  payWithSheet,
}: Sale): Promise<PaymentOutcome> {
  const { sumUpMerchantId, stripeAccountId } = seller;
  const isSumUp = Boolean(sumUpMerchantId) && !stripeAccountId;
  const provider = isSumUp ? 'SUMUP' : 'STRIPE';
  const report = (code: PaymentErrorCode, message: unknown) =>
    dispatch(StatusActions.onLogErrorRequest({ error: { code, ...reportedAs, message } }));

  const prepared = await apiClient.post<Prepared>(isSumUp ? paths.sumUp : paths.stripe, subject).catch((error) => {
    // The app may have been closed between the payment and its word of it.
    if (error instanceof RequestError && error.responseCode === 'ALREADY_PAID') return null;
    report(isSumUp ? 'SUMUP_ERROR_CREATE_CHECKOUT' : 'STRIPE_ERROR_CREATE_PAYMENT_INTENT', error);
    throw new PaymentFailure('general.error.fetchPaymentSheet');
  });
  if (!prepared) return 'paid';
  const { checkoutId, customerId } = prepared.data;
  const clientSecret = clientSecretOf(prepared.data);
  if (!(isSumUp ? checkoutId : clientSecret)) throw new PaymentFailure('general.error.fetchPaymentSheet');
  // Another purchase may have set its own seller's account meanwhile.
  if (stripeAccountId) dispatch(ZelClubActions.onSetCurrentStripeAccountIdSuccess({ stripeAccountId }));

  let failure: TextKey = 'stripe.error.general';
  const onError = (error: unknown, stage: 'initialize' | 'present') => {
    if (stage === 'initialize') failure = 'general.error.initializePaymentSheet';
    report(`${provider}_ERROR_${stage === 'initialize' ? 'INITIALIZE' : 'PRESENT'}_PAYMENT_SHEET`, error);
  };
  const outcome = await payWithSheet(
    isSumUp
      ? { provider: 'SUMUP', checkoutId: checkoutId ?? '', customerId, ...holder, onError }
      : { provider: 'STRIPE', clientSecret: clientSecret ?? '', onError },
  );
  if (outcome === 'failed') throw new PaymentFailure(failure);
  return outcome;
}

export const tellPaymentFailure = (error: unknown) =>
  showAlert(
    t('general.text.error'),
    t(error instanceof PaymentFailure ? error.textKey : 'general.error.generalBackendError'),
  );
