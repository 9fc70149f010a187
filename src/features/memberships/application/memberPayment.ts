import { apiClient } from '#/core/requests/apiClient';
import { ask } from '#/core/requests/ask';
import type { RootState } from '#/core/rootState';
import { dispatch, getState } from '#/core/store';
import { ZelClubActions } from '#/features/clubs/actions';
import { askProvider, begunPayment, dropPayment, forgetPayments } from '#/features/payments/begunPayments';
import { type Sale, takePayment } from '#/features/payments/takePayment';
import type { BegunPayment } from '#/features/payments/types';
import { UserActions } from '#/features/profile/actions';
import type { PaymentState } from '#/platform/payments/payments.types';
import { MembershipActions } from '../actions';
import { recordFor } from '../ownRecords';
import type { MemberRecord, PaymentOptionDTO } from '../types';
import { nextPaymentStep, type PaymentStep } from './nextPaymentStep';

/** By this name the payment of a membership is kept. */
export const membershipPurchase = (zelMemberId: number) => `ZEL_MEMBER-${zelMemberId}`;

const reload = () => ask(UserActions.onGetCurrentUserMembershipsRequest, {}).catch(() => {});

async function tellService(zelMemberId: number, { subject }: BegunPayment) {
  const { zelMemberPaymentId } = subject;
  const answer = await ask(MembershipActions.onConfirmPaymentRequest, { zelMemberPaymentId }).then(
    () => 'accepted' as const,
    () => 'refused' as const,
  );
  if (answer === 'accepted') {
    dispatch(ZelClubActions.onSetZelClubMemberStatusSuccess({ memberId: zelMemberId, memberStatus: 'MEMBER' }));
  }
  await reload();
  return answer;
}

/** Goes as far as it gets without the student. Nothing comes while a sheet is open. */
async function takeSteps(zelMemberId: number) {
  const purchase = membershipPurchase(zelMemberId);
  let provider: PaymentState | 'silent' | undefined;
  let service: 'accepted' | 'refused' | undefined;
  for (;;) {
    const member = getState().user.memberships.find((entry) => entry.zelMemberId === zelMemberId);
    const begun = begunPayment(purchase);
    const step = nextPaymentStep({ ...member, begun }, provider, service);
    if (step === 'askProvider') {
      provider = await askProvider(purchase);
      if (!provider) return undefined;
    } else if (step === 'tellService' && begun) {
      service = await tellService(zelMemberId, begun);
    } else {
      if (member && (step === 'done' || step === 'closed')) forgetPayments(purchase);
      return step;
    }
  }
}

/** The same where the student is told: what has taken nothing makes way for another payment. */
async function settle(zelMemberId: number): Promise<PaymentStep | undefined> {
  const purchase = membershipPurchase(zelMemberId);
  const step = await takeSteps(zelMemberId);
  if ((step !== 'free' && step !== 'failed') || !begunPayment(purchase)) return step;
  dropPayment(purchase);
  const earlier = await settle(zelMemberId);
  return earlier === 'free' ? step : earlier;
}

/** Whoever has paid becomes a member, though the app was closed, or without a connection, before it could say so. */
export async function confirmMemberPayments() {
  const members = getState().user.memberships.filter(({ zelMemberId }) =>
    begunPayment(membershipPurchase(zelMemberId)),
  );
  await Promise.all(members.map(({ zelMemberId }) => takeSteps(zelMemberId)));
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
  const { data: seller } = await apiClient.post<ZelMemberPaymentDTO>('/api/membership/zelMemberPayment/create', {
    zelMember: { zelMemberId },
    paymentOption: { paymentOptionId },
  });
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
 * was chosen. It fails where nothing was taken because something went wrong.
 */
export async function payMembership({ membershipOfferId, option, isAnyway, ...sheet }: Purchase) {
  const find = () => findRecord(getState(), membershipOfferId, 'PENDING_PAYMENT');
  if (!find()) await reload();
  const { zelMemberId } = find() ?? {};
  if (!zelMemberId) return isHeld(getState(), membershipOfferId) ? 'done' : 'closed';

  const isSettled = isAnyway && openPayment(getState(), membershipOfferId)?.state !== 'paid';
  const standing = isSettled ? 'free' : await settle(zelMemberId);
  if (standing !== 'free' || !option) return standing;
  if (!(await isStillOffered(membershipOfferId, option))) return 'changed';
  try {
    const outcome = await charge(zelMemberId, option, sheet);
    return outcome === 'left' ? undefined : await settle(zelMemberId);
  } catch (error) {
    // Another phone may have paid it, or taken it back.
    await reload();
    const now = await settle(zelMemberId);
    if (now === 'free') throw error;
    return now;
  }
}
