import type { StatusTextType } from '#/components/status/StatusText';
import type { ZelMemberStatus } from './types';

/** How a student stands to a club or to one of its offers; "OFFER_IS_SELECTED": the application holds it already. */
export type MemberStanding = ZelMemberStatus | 'NOT_MEMBER' | 'OFFER_IS_SELECTED';

interface StatusRules {
  badge?: StatusTextType;
  /** The one step that the student can take from here. */
  step?: 'become' | 'complete' | 'pay' | 'show';
  /** On the student's own record the step shows too; elsewhere such a record only states how it stands. */
  stepOnRecord?: boolean;
  /** The request can be taken back. */
  canWithdraw?: boolean;
  /** It waits for others: nothing is left to do for the student. */
  isRequested?: boolean;
}

const ended = (badge?: StatusTextType): StatusRules => ({ badge, step: 'become' });
const requested: StatusRules = { badge: 'yellow', canWithdraw: true, isRequested: true };

const RULES: Record<MemberStanding, StatusRules> = {
  NOT_MEMBER: { step: 'become' },
  OFFER_IS_SELECTED: { badge: 'green' },
  MEMBER: { badge: 'green', step: 'show' },
  PENDING_APPROVAL: requested,
  PENDING_APPROVAL_USER_FEEDBACK: requested,
  PENDING_REQUIRED_MEMBERSHIP: requested,
  PENDING_APPROVAL_REQUEST: {},
  PENDING_USER_FEEDBACK: { step: 'complete', stepOnRecord: true, canWithdraw: true },
  PENDING_PAYMENT: { step: 'pay', stepOnRecord: true, canWithdraw: true },
  CANCELLED_DECLINED: ended('red'),
  CANCELLED_BANNED: { badge: 'red' },
  CANCELLED_EXPIRED: ended('red'),
  CANCELLED_TERMINATED: ended('red'),
  CANCELLED_TERMINATED_BY_ZELCLUB: ended('red'),
  CANCELLED_TERMINATED_BY_USER: ended('red'),
  CANCELLED_REQUEST_BY_USER: ended(),
  CANCELLED_REQUEST_BY_ZEL_CLUB: ended(),
  CANCELLED_AUTOMATIC_VERIFICATION_DECLINED: { step: 'become', stepOnRecord: true },
  DELETED: { step: 'become', stepOnRecord: true },
};

/** What a status allows. The service may know statuses that this version of the app does not: they allow nothing. */
export const statusRules = (status: string | undefined): StatusRules =>
  status && Object.hasOwn(RULES, status) ? RULES[status as MemberStanding] : {};
