import { apiClient } from '#/core/requests/apiClient';
import { untilAnswered } from '#/core/requests/untilAnswered';
import type { RootState } from '#/core/rootState';
import { dispatch, getState } from '#/core/store';
import { ZelClubActions } from '#/features/clubs/actions';
import { StatusActions } from '#/features/notifications/statusActions';
import { type TextKey, t } from '#/i18n';
import type { PaymentKey, Payments, SumUpPayment } from '#/platform/payments/payments.types';
import { showAlert } from '#/platform/window/alert';
import { watchPayment } from './begunPayments';
import type { BegunPayment } from './types';

/** What went wrong, for the service's error log. */
export type PaymentErrorCode =
  | 'SUMUP_ERROR_CREATE_CHECKOUT'
  | 'SUMUP_ERROR_INITIALIZE_PAYMENT_SHEET'
  | 'SUMUP_ERROR_PRESENT_PAYMENT_SHEET'
  | 'STRIPE_ERROR_CREATE_PAYMENT_INTENT'
  | 'STRIPE_ERROR_INITIALIZE_PAYMENT_SHEET'
  | 'STRIPE_ERROR_PRESENT_PAYMENT_SHEET';

/** The text says to the buyer what went wrong. */
class PaymentFailure extends Error {
  constructor(readonly textKey: TextKey) {
    super(textKey);
  }
}

/** Something that the service lets a student pay for. */
export interface Payable {
  /** As the service's calls name it. */
  subject: Record<string, number>;
  /** Where a payment is prepared for each provider's sheet. */
  paths: { sumUp: string; stripe: string };
  /** Where the seller takes money. */
  seller: { sumUpMerchantId?: string; stripeAccountId?: string };
}

export interface Sale extends Payable, Pick<BegunPayment, 'contents'> {
  /** Under this name the payment is kept until it is settled, see `begunPayments.ts`. */
  purchase: string;
  /** What is paid for, as the service's error log names it. */
  reportedAs: Record<string, number>;
  holder: Pick<SumUpPayment, 'cardHolderName' | 'language'>;
  payWithSheet: Payments['payWithSheet'];
  /** Asked before anything is prepared, and again before the sheet opens. */
  isWanted: () => boolean;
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

const isPaidBySumUp = ({ sumUpMerchantId, stripeAccountId }: Payable['seller']) =>
  Boolean(sumUpMerchantId) && !stripeAccountId;

/** The account of whoever sells on the screens by now. "None" stands there before anything was sold. */
export const currentAccount = ({ zelClub: { currentStripeAccountId: account } }: RootState) =>
  account === 'None' ? undefined : account;

/** By what the seller's provider knows the payment that the service has prepared. */
function keyOf(seller: Payable['seller'], prepared: Prepared): PaymentKey | undefined {
  const { checkoutId } = prepared;
  if (isPaidBySumUp(seller)) return checkoutId ? { provider: 'SUMUP', checkoutId } : undefined;
  const clientSecret = clientSecretOf(prepared);
  const stripeAccountId = seller.stripeAccountId || currentAccount(getState());
  return clientSecret ? { provider: 'STRIPE', clientSecret, stripeAccountId } : undefined;
}

async function preparePayment({ subject, paths, seller }: Payable): Promise<Prepared> {
  const path = isPaidBySumUp(seller) ? paths.sumUp : paths.stripe;
  // Buyers wait for it.
  return (await untilAnswered(() => apiClient.post<Prepared>(path, subject, { timeLimit: 10_000 }))).data || {};
}

/** The last preparation for each purchase. */
const preparations = new Map<string, Promise<unknown>>();

/**
 * Prepares one payment after the other for the same purchase. The service may close the sheets of those before the
 * newest, and who leaves and comes back at once must not lose theirs to the one that was given up.
 */
function prepareInTurn({ purchase, isWanted, ...payable }: Sale) {
  const prepared = Promise.resolve(preparations.get(purchase)).then(() =>
    isWanted() ? preparePayment(payable) : undefined,
  );
  preparations.set(
    purchase,
    prepared.catch(() => {}),
  );
  return prepared;
}

/**
 * Hands what the service has prepared to the seller's provider. `left`: nobody waits for the sheet any more, and none
 * has opened. Whatever else comes, the provider may have taken the money: only it can tell.
 */
export async function takePayment(sale: Sale): Promise<'paid' | 'cancelled' | 'left'> {
  const { purchase, subject, contents, reportedAs, seller, holder, payWithSheet, isWanted } = sale;
  const { stripeAccountId } = seller;
  const provider = isPaidBySumUp(seller) ? 'SUMUP' : 'STRIPE';
  const report = (code: PaymentErrorCode, message: unknown) =>
    dispatch(StatusActions.onLogErrorRequest({ error: { code, ...reportedAs, message } }));

  const prepared = await prepareInTurn(sale).catch((error) => {
    report(provider === 'SUMUP' ? 'SUMUP_ERROR_CREATE_CHECKOUT' : 'STRIPE_ERROR_CREATE_PAYMENT_INTENT', error);
    throw new PaymentFailure('general.error.fetchPaymentSheet');
  });
  if (!prepared) return 'left';
  const key = keyOf(seller, prepared);
  if (!key) throw new PaymentFailure('general.error.fetchPaymentSheet');
  if (!isWanted()) return 'left';
  // Another purchase may have set its own seller's account meanwhile.
  if (stripeAccountId) dispatch(ZelClubActions.onSetCurrentStripeAccountIdSuccess({ stripeAccountId }));

  let problem: unknown;
  const onError = (error: unknown) => {
    problem = error;
  };
  const outcome = await watchPayment(purchase, { key, subject, contents }, () =>
    payWithSheet(
      key.provider === 'SUMUP' ? { ...key, customerId: prepared.customerId, ...holder, onError } : { ...key, onError },
    ),
  );
  if (outcome === 'paid' || outcome === 'cancelled') return outcome;
  const isUnopened = outcome === 'unopened';
  report(`${provider}_ERROR_${isUnopened ? 'INITIALIZE' : 'PRESENT'}_PAYMENT_SHEET`, problem);
  throw new PaymentFailure(isUnopened ? 'general.error.initializePaymentSheet' : 'stripe.error.general');
}

export const tellPaymentFailure = (error: unknown) =>
  showAlert(
    t('general.text.error'),
    t(error instanceof PaymentFailure ? error.textKey : 'general.error.generalBackendError'),
  );

/**
 * What a buyer has to know of an earlier payment: the bank has not decided yet, or nobody can tell how it has ended. It
 * can be paid for once more, at the buyer's own risk.
 */
export function tellOpenPayment(how: 'pending' | 'unknown', payAnyway?: () => void) {
  showAlert(
    t('general.text.info'),
    [t(`stripe.open.${how}`), payAnyway && t('stripe.open.risk')].filter(Boolean).join(' '),
    payAnyway && [
      { text: t('general.actions.cancel'), style: 'cancel' },
      { text: t('stripe.open.payAnyway'), style: 'destructive', onPress: payAnyway },
    ],
  );
}
