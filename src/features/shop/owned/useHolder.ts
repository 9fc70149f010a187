import { useAppSelector } from '#/core/hooks';
import type { UserProductDTO } from '../types';

/** Who may show, use and pass on a bought ticket or product: its holder, until it is used. */
export function useHolder({ student, userProductStatus, usedDate }: UserProductDTO) {
  const ownId = useAppSelector(({ user }) => user.current.studentId);
  return {
    isHolder: student?.studentId === ownId,
    isUsed: userProductStatus === 'USED' || Boolean(usedDate),
    /** Over two lines, as there is little room for it. */
    holderName: `${student?.firstName ?? ''}\n${student?.lastName ?? ''}`,
  };
}
