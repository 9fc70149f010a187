import type { BegunPayment } from '#/features/payments/types';
import type { PaymentState } from '#/platform/payments/payments.types';
import type { MemberRecord } from '../types';

/** How a membership stands that is, or was, to be paid: what the app does next, or what it has to say. */
export type PaymentStep =
  | 'askProvider'
  | 'tellService'
  /** The student is a member, */
  | 'done'
  /** or the request has ended otherwise. */
  | 'closed'
  /** Nothing was taken: it can be paid. */
  | 'free'
  /** So it can where the bank has refused what its sheet had taken for paid. */
  | 'failed'
  /** The money was taken, but the service has not made a member of the student. */
  | 'unconfirmed'
  /** The bank has not decided, */
  | 'pending'
  /** or nobody can tell. */
  | 'unknown';

interface Standing {
  zelMemberStatus?: MemberRecord['zelMemberStatus'];
  begun?: Pick<BegunPayment, 'state'>;
}

/**
 * The service hears that something was paid from a sheet that has ended well, or on the provider's word, and never to
 * find out: one that believes it would give the membership away. `provider` and `service` are this round's answers.
 */
export function nextPaymentStep(
  { zelMemberStatus, begun }: Standing,
  provider?: PaymentState | 'silent',
  service?: 'accepted' | 'refused',
): PaymentStep {
  if (zelMemberStatus === 'MEMBER') return 'done';
  if (zelMemberStatus !== 'PENDING_PAYMENT') return service === 'accepted' ? 'done' : 'closed';
  if (!begun) return 'free';
  if (provider === 'unpaid') return begun.state ? 'failed' : 'free';
  if (begun.state === 'paid' && !service) return 'tellService';
  if (!provider) return 'askProvider';
  if (!begun.state) return 'unknown';
  return begun.state === 'paid' ? 'unconfirmed' : 'pending';
}
