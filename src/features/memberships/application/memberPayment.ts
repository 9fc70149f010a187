import { apiClient } from '#/core/requests/apiClient';
import { ask, succeeds } from '#/core/requests/ask';
import { untilAnswered } from '#/core/requests/untilAnswered';
import type { RootState } from '#/core/rootState';
import { dispatch, getState } from '#/core/store';
import { within } from '#/core/within';
import { ZelClubActions } from '#/features/clubs/actions';
import { begunIds, begunPayment, forgetPayments, hearOfPayment } from '#/features/payments/begunPayments';
import { type Sale, takePayment, tellOpenPayment } from '#/features/payments/takePayment';
import { isUndecided, type Standing } from '#/features/payments/types';
import { UserActions } from '#/features/profile/actions';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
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
  /** or can't do so any more. */
  | 'paidInVain';

/** True once the memberships are known as they stand by now. */
const reload = () => within(PATIENCE_MS, succeeds(UserActions.onGetCurrentUserMembershipsRequest, {}));

const statusOf = (id: number) =>
  getState().user.memberships.find(({ zelMemberId }) => zelMemberId === id)?.zelMemberStatus;

/** Tells the service of a payment that was taken: true where it makes a member of the student. */
async function confirmPayment(zelMemberId: number) {
  const { zelMemberPaymentId } = begunPayment(membershipPurchase(zelMemberId))?.subject ?? {};
  const isAccepted = await succeeds(MembershipActions.onConfirmPaymentRequest, { zelMemberPaymentId });
  if (isAccepted) {
    dispatch(ZelClubActions.onSetZelClubMemberStatusSuccess({ memberId: zelMemberId, memberStatus: 'MEMBER' }));
  }
  await reload();
  return isAccepted;
}

/**
 * How a membership stands by now, after all that can be done for it without the student. The service hears that it was
 * paid on the provider's word, or on the sheet's where the provider is silent, and never to find out: one that believes
 * it would give the membership away. `isDoubted`: another phone may have paid it, or taken it back.
 */
async function settle(zelMemberId: number, isDoubted = !statusOf(zelMemberId)): Promise<MemberStanding> {
  const purchase = membershipPurchase(zelMemberId);
  const [payment, isKnown] = await Promise.all([hearOfPayment(purchase), !isDoubted || reload()]);
  if (!isKnown && !statusOf(zelMemberId)) return 'unknown';
  const isAccepted = payment === 'paid' && statusOf(zelMemberId) !== 'MEMBER' && (await confirmPayment(zelMemberId));
  const status = statusOf(zelMemberId);
  if (status === 'PENDING_PAYMENT') return payment === 'paid' ? 'unconfirmed' : (payment ?? 'payable');
  const isHeldNow = isAccepted || status === 'MEMBER';
  // After the end of the request its bank may still take the money, and then the student has to know.
  if (payment === 'pending' && !isHeldNow) return 'gone';
  const wasKept = begunPayment(purchase) !== undefined;
  forgetPayments(purchase);
  if (isHeldNow) return 'paid';
  return payment === 'paid' && wasKept ? 'paidInVain' : 'gone';
}

/**
 * Whoever has paid becomes a member, though the app was closed, or without a connection, before it could say so. Where
 * nothing comes of a payment that had ended well, the student is told.
 */
export async function confirmMemberPayments() {
  const ends = await Promise.all(begunIds('ZEL_MEMBER').map((zelMemberId) => settle(zelMemberId)));
  if (ends.includes('refused')) tellOpenPayment('refused');
  if (ends.includes('paidInVain')) showAlert(t('general.text.error'), t('becomeMember.paidInVain'));
}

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
  const now = offer?.paymentOptions?.find(({ paymentOptionId }) => paymentOptionId === option.paymentOptionId);
  return now !== undefined && String(now.price) === String(option.price);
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

/**
 * Pays a membership, unless an earlier payment has done so or may still do it. `changed`: the club no longer offers what
 * was chosen. `awaited`: the sheet has ended well, and the rest comes by itself. It fails where nothing was taken because
 * something went wrong, and nothing comes where no sheet was wanted any more.
 */
export async function payMembership({
  membershipOfferId,
  option,
  isAnyway,
  ...sheet
}: Purchase): Promise<MemberStanding | 'changed' | 'awaited' | undefined> {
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
    const now = await settle(zelMemberId, true);
    if (now === 'payable') throw error;
    return now;
  }
}
