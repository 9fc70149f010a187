import { isEqual } from '#/core/isEqual';
import { apiClient } from '#/core/requests/apiClient';
import { ask, succeeds } from '#/core/requests/ask';
import { untilAnswered } from '#/core/requests/untilAnswered';
import type { RootState } from '#/core/rootState';
import { dispatch, getState } from '#/core/store';
import { within } from '#/core/within';
import { ZelClubActions } from '#/features/clubs/actions';
import { begunPayment, endPayment, hearOfPayment } from '#/features/payments/begunPayments';
import { claimBy, followPayments } from '#/features/payments/followPayments';
import { type Sale, takePayment } from '#/features/payments/takePayment';
import { isUndecided, type Standing } from '#/features/payments/types';
import { UserActions } from '#/features/profile/actions';
import { MembershipActions } from '../actions';
import { recordFor } from '../ownRecords';
import type { MemberRecord, PaymentOptionDTO } from '../types';

/** By this name the payment of a membership is kept. */
export const membershipPurchase = (zelMemberId: number) => `ZEL_MEMBER-${zelMemberId}`;

/** Whoever has paid is told within this time what comes of it, or that it is on its way. */
const TOLD_WITHIN_MS = 5000;
const PATIENCE_MS = 10_000;

/** How a membership stands: beside what can be said of all that is paid for, */
export type MemberStanding =
  | Exclude<Standing, 'offline'>
  /** the money was taken, but the service has not made a member of the student, */
  | 'unconfirmed'
  /** or never will, as the student has heard by then. */
  | 'lost';

/** True once the memberships are known as they stand by now. */
const reload = () => within(PATIENCE_MS, succeeds(UserActions.onGetCurrentUserMembershipsRequest, {}));

const statusOf = (id: number) =>
  getState().user.memberships.find(({ zelMemberId }) => zelMemberId === id)?.zelMemberStatus;

/** Asks the service to make a member of the student, who has paid. */
async function claim(zelMemberId: number) {
  const purchase = membershipPurchase(zelMemberId);
  const { zelMemberPaymentId } = begunPayment(purchase)?.subject ?? {};
  const claimed = await claimBy(purchase, ask(MembershipActions.onConfirmPaymentRequest, { zelMemberPaymentId }));
  if (claimed === 'done') {
    dispatch(ZelClubActions.onSetZelClubMemberStatusSuccess({ memberId: zelMemberId, memberStatus: 'MEMBER' }));
  }
  await reload();
  return claimed;
}

/**
 * `settle` tells how a membership stands by now, after all that can be done for it without the student. The service
 * hears that it was paid on the provider's word, or on the sheet's where the provider is silent, and never to find out:
 * one that believes it would give the membership away.
 */
export const [settle, confirmMemberPayments] = followPayments(
  'ZEL_MEMBER',
  async (zelMemberId): Promise<MemberStanding> => {
    const purchase = membershipPurchase(zelMemberId);
    const payment = await hearOfPayment(purchase);
    if (!statusOf(zelMemberId) && !(await reload())) return 'unknown';
    const claimed = payment === 'paid' && statusOf(zelMemberId) !== 'MEMBER' && (await claim(zelMemberId));
    const status = statusOf(zelMemberId);
    if (claimed === 'done' || status === 'MEMBER') {
      endPayment(purchase);
      return 'paid';
    }
    const isOpen = status === 'PENDING_PAYMENT';
    if (payment !== 'paid') return isOpen ? (payment ?? 'payable') : 'gone';
    if (isOpen && claimed !== 'never') return 'unconfirmed';
    endPayment(purchase, 'becomeMember.paidInVain');
    return 'lost';
  },
);

const findRecord = (
  { user, membership }: RootState,
  membershipOfferId: number,
  status: MemberRecord['zelMemberStatus'],
) => recordFor(user.memberships, { zelClub: membership.items[membershipOfferId]?.zelClub, membershipOfferId }, status);

export const isHeld = (state: RootState, membershipOfferId: number) =>
  findRecord(state, membershipOfferId, 'MEMBER') !== undefined;

/** The payment that was begun for an offer's membership, and is not settled yet. */
export function openPayment(state: RootState, membershipOfferId: number) {
  const member = findRecord(state, membershipOfferId, 'PENDING_PAYMENT');
  return member && begunPayment(membershipPurchase(member.zelMemberId), state);
}

/** One attempt to pay one membership, and where the club takes its money. */
interface ZelMemberPaymentDTO {
  zelMemberPaymentId?: number;
  sumUpMerchantId?: string;
  stripeAccountId?: string;
}

const PATHS = {
  sumUp: '/api/sumUp/zelMemberPayment/createCheckout',
  stripe: '/api/stripe/zelMemberPayment/createPaymentIntent',
};

type Sheet = Pick<Sale, 'payWithSheet' | 'holder' | 'isWanted'>;

interface Purchase extends Sheet {
  membershipOfferId: number;
  /** As it was shown. None where only the end of an earlier payment is asked for. */
  option?: PaymentOptionDTO;
  /** The student has been told that an earlier payment is still open. */
  isAnyway?: boolean;
}

/** A club may change its terms while they are being looked at: nobody pays but what is on the screen. */
async function isStillOffered(membershipOfferId: number, option: PaymentOptionDTO) {
  const offer = await ask(MembershipActions.onGetMembershipOfferRequest, { membershipOfferId });
  return Boolean(offer?.paymentOptions?.some((now) => isEqual(now, option)));
}

async function charge(zelMemberId: number, { paymentOptionId }: PaymentOptionDTO, sheet: Sheet) {
  const wanted = { zelMember: { zelMemberId }, paymentOption: { paymentOptionId } };
  const { data: seller } = await untilAnswered(() =>
    apiClient.post<ZelMemberPaymentDTO>('/api/membership/zelMemberPayment/create', wanted, { timeLimit: PATIENCE_MS }),
  );
  const { zelMemberPaymentId } = seller;
  if (!zelMemberPaymentId) throw new Error('No payment came');
  return takePayment({
    purchase: membershipPurchase(zelMemberId),
    subject: { zelMemberPaymentId },
    reportedAs: { memberPaymentId: zelMemberPaymentId },
    paths: PATHS,
    seller,
    ...sheet,
  });
}

/** `changed`: the club no longer offers what was chosen. `awaited`: the sheet has ended well, the rest comes by itself. */
export type PaymentEnd = MemberStanding | 'changed' | 'awaited';

/**
 * Pays a membership, unless an earlier payment has done so or may still do it. It fails where nothing was taken because
 * something went wrong, and nothing comes where no sheet was wanted any more.
 */
export async function payMembership({
  membershipOfferId,
  option,
  isAnyway,
  ...sheet
}: Purchase): Promise<PaymentEnd | undefined> {
  const find = () => findRecord(getState(), membershipOfferId, 'PENDING_PAYMENT');
  if (!find()) await reload();
  const { zelMemberId } = find() ?? {};
  if (!zelMemberId) return isHeld(getState(), membershipOfferId) ? 'paid' : 'gone';

  const before = await settle(zelMemberId);
  if (!option || !(before === 'payable' || (isAnyway && isUndecided(before)))) return before;
  if (!(await isStillOffered(membershipOfferId, option))) return 'changed';
  try {
    const outcome = await charge(zelMemberId, option, sheet);
    if (outcome === 'left') return undefined;
    if (outcome === 'cancelled') return await settle(zelMemberId);
    const now = await within(TOLD_WITHIN_MS, settle(zelMemberId));
    return !now || now === 'pending' || now === 'unconfirmed' ? 'awaited' : now;
  } catch (error) {
    // Another phone may have paid it, or taken it back.
    await reload();
    const now = await settle(zelMemberId);
    if (now === 'payable') throw error;
    return now;
  }
}
