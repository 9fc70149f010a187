import type { MemberRecord } from '../types';

/** Where an application stands once it was sent: how far its memberships are, and which of them can be paid now. */
export function successOf<Member extends Pick<MemberRecord, 'zelMemberStatus'>>(members: Member[]) {
  const inStatus = (status: string) => members.filter(({ zelMemberStatus }) => zelMemberStatus === status);
  const toApprove = inStatus('PENDING_APPROVAL').length;
  const [toPay] = inStatus('PENDING_PAYMENT');
  const isMember = members.length > 0 && inStatus('MEMBER').length === members.length;
  const step = toPay && !toApprove ? 'PAYMENT' : isMember ? 'MEMBER' : 'VERIFICATION';
  return { step, toApprove, toPay } as const;
}
