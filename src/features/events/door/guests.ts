import type { UserProductDTO } from '#/features/shop/types';

type Guest = Pick<UserProductDTO, 'student' | 'userProductStatus'>;

export const guestName = ({ student }: Partial<Guest>) =>
  `${student?.firstName ?? ''} ${student?.lastName ?? ''}`.trim();

export const isCalled = (guest: Partial<Guest>, text: string) =>
  guestName(guest).toLowerCase().includes(text.toLowerCase());

/** What the two lists at the door ask for: those who are still to come, and those who are inside. */
export const GUEST_STATUSES = { expected: 'PAID,PAID_NOT_CONFIRMED', inside: 'USED' } as const;

export type GuestTab = keyof typeof GUEST_STATUSES;

export const isExpected = ({ userProductStatus }: Partial<Guest>) =>
  GUEST_STATUSES.expected.split(',').includes(String(userProductStatus));

/** How the answer to a check-in is to be taken; tickets of both generations have words of their own. */
export function outcomeOf(status: string): 'welcome' | 'refused' | 'unknown' {
  if (status === 'SUCCESS') return 'welcome';
  return status.startsWith('WRONG_') ? 'refused' : 'unknown';
}
