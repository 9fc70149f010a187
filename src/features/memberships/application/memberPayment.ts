import { apiClient } from '#/core/requests/apiClient';
import { ask } from '#/core/requests/ask';
import type { RequestError } from '#/core/requests/RequestError';
import type { RootState } from '#/core/rootState';
import { dispatch, getState } from '#/core/store';
import { ZelClubActions } from '#/features/clubs/actions';
import { type Sale, takePayment } from '#/features/payments/takePayment';
import { UserActions } from '#/features/profile/actions';
import { MembershipActions } from '../actions';
import { recordFor } from '../ownRecords';
import type { MemberRecord, PaymentOptionDTO } from '../types';

/** One attempt to pay one membership, and where the club takes its money. */
interface ZelMemberPaymentDTO {
  zelMemberPaymentId?: number;
  sumUpMerchantId?: string;
  stripeAccountId?: string;
}

type Sheet = Pick<Sale, 'payWithSheet' | 'holder' | 'isWanted'>;

const PATHS = {
  sumUp: '/api/sumUp/zelMemberPayment/createCheckout',
  stripe: '/api/stripe/zelMemberPayment/createPaymentIntent',
};

interface Purchase extends Sheet {
  membershipOfferId: number;
  /** As it was shown. None where only the end of an earlier payment is asked for. */
  option?: PaymentOptionDTO;
}

/** The payment whose sheet is open: the student may only be back from the bank. */
let sheetPaymentId: number | undefined;

const confirm = (zelMemberPaymentId: number) => ask(MembershipActions.onConfirmPaymentRequest, { zelMemberPaymentId });

/** Whether money was taken, which makes its student a member. Fails as long as nobody can tell. */
const wasTaken = (zelMemberPaymentId: number) =>
  confirm(zelMemberPaymentId).then(
    () => true,
    (error: RequestError) => {
      if (error.responseCode === 'NOT_PAID' || error.isGone) return false;
      throw error;
    },
  );

/** A club may change its terms while they are being looked at: nobody pays but what is on the screen. */
async function isStillOffered(membershipOfferId: number, option: PaymentOptionDTO) {
  const offer = await ask(MembershipActions.onGetMembershipOfferRequest, { membershipOfferId });
  const now = offer?.paymentOptions?.find(({ paymentOptionId }) => paymentOptionId === option.paymentOptionId);
  return now !== undefined && String(now.price) === String(option.price);
}

/**
 * Gets the membership paid. The sheet may charge the card and not live to tell, so the payment stays with the
 * membership from before it opens until the service has said how it ended: no other is made before that.
 */
async function settle(
  member: MemberRecord,
  { membershipOfferId, option, payWithSheet, holder, isWanted }: Purchase,
): Promise<'paid' | 'unpaid' | 'changed'> {
  const { zelMemberId, unconfirmedPaymentId, openPaymentId } = member;
  const keep = (payment: Pick<MemberRecord, 'unconfirmedPaymentId' | 'openPaymentId'> = {}) =>
    dispatch(MembershipActions.onSetPaymentSuccess({ zelMemberId, ...payment }));

  if (unconfirmedPaymentId) await confirm(unconfirmedPaymentId);
  if (unconfirmedPaymentId || (openPaymentId && (await wasTaken(openPaymentId)))) return 'paid';
  keep();
  if (!option) return 'unpaid';
  if (!(await isStillOffered(membershipOfferId, option))) return 'changed';

  const { data: seller } = await apiClient.post<ZelMemberPaymentDTO>('/api/membership/zelMemberPayment/create', {
    zelMember: { zelMemberId },
    paymentOption: { paymentOptionId: option.paymentOptionId },
  });
  const { zelMemberPaymentId } = seller;
  if (!zelMemberPaymentId) throw new Error('No payment came');
  const outcome = await takePayment({
    subject: { zelMemberPaymentId },
    reportedAs: { memberPaymentId: zelMemberPaymentId },
    paths: PATHS,
    seller,
    holder,
    isWanted,
    purchase: `ZEL_MEMBER-${zelMemberId}`,
    payWithSheet: (payment) => {
      sheetPaymentId = zelMemberPaymentId;
      keep({ openPaymentId: zelMemberPaymentId });
      return payWithSheet(payment).finally(() => {
        sheetPaymentId = undefined;
      });
    },
  }).catch((failure: Error) => failure);
  if (outcome !== 'paid') {
    // A sheet that has failed, or was closed, may have taken the money before.
    if (await wasTaken(zelMemberPaymentId)) return 'paid';
    // After one that was closed the bank may still do so: it is asked about again before the next.
    if (outcome === 'cancelled' || outcome === 'left') return 'unpaid';
    keep();
    throw outcome;
  }
  keep({ unconfirmedPaymentId: zelMemberPaymentId });
  await confirm(zelMemberPaymentId);
  return 'paid';
}

/** The student's membership that waits for this payment. */
export const unpaidRecord = ({ user, membership }: RootState, membershipOfferId: number) =>
  recordFor(
    user.memberships,
    { zelClub: membership.items[membershipOfferId]?.zelClub, membershipOfferId },
    'PENDING_PAYMENT',
  );

const reload = () => ask(UserActions.onGetCurrentUserMembershipsRequest, {});

/**
 * Pays a membership. `closed`: it no longer waits for that, because another phone has taken the request back; `changed`:
 * the club no longer offers what was chosen.
 */
export async function payMembership(purchase: Purchase): Promise<'paid' | 'unpaid' | 'changed' | 'closed'> {
  const find = () => unpaidRecord(getState(), purchase.membershipOfferId);
  if (!find()) await reload();
  const member = find();
  if (!member) return 'closed';
  const { zelMemberId } = member;
  try {
    const outcome = await settle(member, purchase);
    if (outcome !== 'paid') return outcome;
  } catch (error) {
    await reload().catch(() => {});
    const status = getState().user.memberships.find((entry) => entry.zelMemberId === zelMemberId)?.zelMemberStatus;
    if (status === 'PENDING_PAYMENT') throw error;
    return status === 'MEMBER' ? 'paid' : 'closed';
  }
  await reload().catch(() =>
    dispatch(ZelClubActions.onSetZelClubMemberStatusSuccess({ memberId: zelMemberId, memberStatus: 'MEMBER' })),
  );
  dispatch(MembershipActions.onSetPaymentSuccess({ zelMemberId }));
  return 'paid';
}

/** Whoever has paid becomes a member, though the app was closed, or without a connection, before it could say so. */
export async function confirmMemberPayments() {
  const payments = getState().user.memberships.flatMap(
    ({ unconfirmedPaymentId, openPaymentId }) =>
      unconfirmedPaymentId ?? (openPaymentId === sheetPaymentId ? undefined : openPaymentId) ?? [],
  );
  const isConfirmed = (id: number) =>
    confirm(id).then(
      () => true,
      () => false,
    );
  const outcomes = await Promise.all(payments.map(isConfirmed));
  if (outcomes.includes(true)) await reload().catch(() => {});
}
