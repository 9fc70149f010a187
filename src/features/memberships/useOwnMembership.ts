import { useAppSelector } from '#/core/hooks';
import type { MemberRecord } from './types';

const NONE: Partial<MemberRecord> = {};

/** One of the signed-in student's memberships; without any fields when there is none of that id. */
export const useOwnMembership = (zelMemberId: number) =>
  useAppSelector(({ user }) => user.memberships.find((member) => member.zelMemberId === zelMemberId)) ?? NONE;
