import { apiClient } from '#/core/apiClient';
import { ask } from '#/core/ask';
import type { RootState } from '#/core/rootState';
import { dispatch, getState } from '#/core/store';
import { UserActions } from '#/features/profile/actions';
import { type Sale, takePayment } from '#/features/shop/orders/takePayment';
import { MembershipActions } from './actions';
import { recordFor } from './ownRecords';

/** One attempt to pay one membership, and where the club takes its money. */
interface ZelMemberPaymentDTO {
  zelMemberPaymentId?: number;
  sumUpMerchantId?: string;
  stripeAccountId?: string;
}

type Sheet = Pick<Sale, 'payWithSheet' | 'holder'>;

const PATHS = {
  sumUp: '/api/sumUp/zelMemberPayment/createCheckout',
  stripe: '/api/stripe/zelMemberPayment/createPaymentIntent',
};

interface Purchase extends Sheet {
  membershipOfferId: number;
  /** Not asked for where the money was taken before. */
  paymentOptionId?: number;
}

/** The sheet says whether the money was taken. `null`: the student has thought better of it. */
async function takeMoney(zelMemberId: number, { paymentOptionId, payWithSheet, holder }: Purchase) {
  const { data } = await apiClient.post<ZelMemberPaymentDTO>('/api/membership/zelMemberPayment/create', {
    zelMember: { zelMemberId },
    paymentOption: { paymentOptionId },
  });
  const { zelMemberPaymentId } = data;
  if (!zelMemberPaymentId) throw new Error('No payment came');
  const outcome = await takePayment({
    subject: { zelMemberPaymentId },
    reportedAs: { memberPaymentId: zelMemberPaymentId },
    paths: PATHS,
    seller: data,
    holder,
    payWithSheet,
  });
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
