import { apiClient } from '#/core/apiClient';
import { ask } from '#/core/ask';
import type { RootState } from '#/core/rootState';
import { dispatch, getState } from '#/core/store';
import { StatusActions } from '#/features/chat/statusActions';
import { ZelClubActions } from '#/features/clubs/actions';
import { UserActions } from '#/features/profile/actions';
import type { Payments, SumUpPayment } from '#/platform/payments.types';
import { MembershipActions } from './actions';
import { recordFor } from './ownRecords';

/** One attempt to pay one membership, and where the club takes its money. */
interface ZelMemberPaymentDTO {
  zelMemberPaymentId?: number;
  sumUpMerchantId?: string;
  stripeAccountId?: string;
}

type PaymentErrorCode =
  | 'SUMUP_ERROR_CREATE_CHECKOUT'
  | 'SUMUP_ERROR_INITIALIZE_PAYMENT_SHEET'
  | 'SUMUP_ERROR_PRESENT_PAYMENT_SHEET'
  | 'STRIPE_ERROR_CREATE_PAYMENT_INTENT'
  | 'STRIPE_ERROR_INITIALIZE_PAYMENT_SHEET'
  | 'STRIPE_ERROR_PRESENT_PAYMENT_SHEET';

type PayWithSheet = Payments['payWithSheet'];
type CardHolder = Pick<SumUpPayment, 'cardHolderName' | 'language'>;

const reportMemberPaymentError = (code: PaymentErrorCode, message: unknown, memberPaymentId: number) =>
  dispatch(StatusActions.onLogErrorRequest({ error: { code, memberPaymentId, message } }));

async function createSumUpMemberCheckout(zelMemberPaymentId: number) {
  const path = '/api/sumUp/zelMemberPayment/createCheckout';
  const { data } = await apiClient
    .post<{ checkoutId?: string; customerId?: string }>(path, { zelMemberPaymentId })
    .catch((error) => {
      reportMemberPaymentError('SUMUP_ERROR_CREATE_CHECKOUT', error, zelMemberPaymentId);
      throw error;
    });
  const { checkoutId, customerId } = data;
  if (!checkoutId) throw new Error('No checkout came');
  return { checkoutId, customerId };
}

async function payMembershipWithSumUp(zelMemberPaymentId: number, payWithSheet: PayWithSheet, holder: CardHolder) {
  const checkout = await createSumUpMemberCheckout(zelMemberPaymentId);
  return payWithSheet({
    provider: 'SUMUP',
    ...checkout,
    ...holder,
    onError: (error, stage) =>
      reportMemberPaymentError(
        stage === 'initialize' ? 'SUMUP_ERROR_INITIALIZE_PAYMENT_SHEET' : 'SUMUP_ERROR_PRESENT_PAYMENT_SHEET',
        error,
        zelMemberPaymentId,
      ),
  });
}

async function createStripeMemberPaymentIntent(zelMemberPaymentId: number) {
  const path = '/api/stripe/zelMemberPayment/createPaymentIntent';
  const { data } = await apiClient.post<{ paymentIntent?: string }>(path, { zelMemberPaymentId }).catch((error) => {
    reportMemberPaymentError('STRIPE_ERROR_CREATE_PAYMENT_INTENT', error, zelMemberPaymentId);
    throw error;
  });
  const { client_secret: clientSecret } = JSON.parse(data.paymentIntent ?? '{}');
  if (!clientSecret) throw new Error('No payment intent came');
  return String(clientSecret);
}

async function payMembershipWithStripe(zelMemberPaymentId: number, payWithSheet: PayWithSheet) {
  const clientSecret = await createStripeMemberPaymentIntent(zelMemberPaymentId);
  return payWithSheet({
    provider: 'STRIPE',
    clientSecret,
    onError: (error, stage) =>
      reportMemberPaymentError(
        stage === 'initialize' ? 'STRIPE_ERROR_INITIALIZE_PAYMENT_SHEET' : 'STRIPE_ERROR_PRESENT_PAYMENT_SHEET',
        error,
        zelMemberPaymentId,
      ),
  });
}

interface Purchase {
  membershipOfferId: number;
  /** Not asked for where the money was taken before. */
  paymentOptionId?: number;
  payWithSheet: PayWithSheet;
  holder: CardHolder;
}

/** The sheet says whether the money was taken. `null`: the student has thought better of it. */
async function takeMoney(zelMemberId: number, { paymentOptionId, payWithSheet, holder }: Purchase) {
  const { data } = await apiClient.post<ZelMemberPaymentDTO>('/api/membership/zelMemberPayment/create', {
    zelMember: { zelMemberId },
    paymentOption: { paymentOptionId },
  });
  const { zelMemberPaymentId, sumUpMerchantId, stripeAccountId } = data;
  if (!zelMemberPaymentId) throw new Error('No payment came');
  if (stripeAccountId) dispatch(ZelClubActions.onSetCurrentStripeAccountIdSuccess({ stripeAccountId }));
  const outcome =
    sumUpMerchantId && !stripeAccountId
      ? await payMembershipWithSumUp(zelMemberPaymentId, payWithSheet, holder)
      : await payMembershipWithStripe(zelMemberPaymentId, payWithSheet);
  if (outcome === 'failed') throw new Error('The payment sheet failed');
  return outcome === 'paid' ? zelMemberPaymentId : null;
}

/** The student's membership that waits for this payment. */
export const unpaidRecord = ({ user, membership }: RootState, membershipOfferId: number) =>
  recordFor(
    user.memberships,
    { zelClub: membership.items[membershipOfferId]?.zelClub, membershipOfferId },
    'PENDING_PAYMENT',
  );

/**
 * Pays a membership; true when it is paid. Once the money is taken, whatever happens afterwards, all that is left to do
 * is to tell the service so: the payment stays with the membership until that has worked.
 */
export async function payMembership(purchase: Purchase) {
  const find = () => unpaidRecord(getState(), purchase.membershipOfferId);
  if (!find()) await ask(UserActions.onGetCurrentUserMembershipsRequest, {});
  const member = find();
  if (!member) throw new Error('No membership waits for a payment');
  const { zelMemberId } = member;
  const zelMemberPaymentId = member.unconfirmedPaymentId ?? (await takeMoney(zelMemberId, purchase));
  if (!zelMemberPaymentId) return false;

  dispatch(MembershipActions.onSetUnconfirmedPaymentSuccess({ zelMemberId, zelMemberPaymentId }));
  await ask(MembershipActions.onConfirmPaymentRequest, { zelMemberPaymentId });
  await ask(UserActions.onGetCurrentUserMembershipsRequest, {}).then(
    () => dispatch(MembershipActions.onSetUnconfirmedPaymentSuccess({ zelMemberId })),
    () => {},
  );
  return true;
}
