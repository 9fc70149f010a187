import { useAppSelector } from '#/core/hooks';
import type { UserProductDTO } from '../types';

export const isUsed = ({ userProductStatus, usedDate }: UserProductDTO) =>
  userProductStatus === 'USED' || Boolean(usedDate);

/** Who may show, use and pass on a bought ticket or product: its holder, until it is used. */
export function useHolder(userProduct: UserProductDTO) {
  const { student } = userProduct;
  const ownId = useAppSelector(({ user }) => user.current.studentId);
  return {
    isHolder: student?.studentId === ownId,
    isUsed: isUsed(userProduct),
    /** Over two lines, as there is little room for it. */
    holderName: `${student?.firstName ?? ''}\n${student?.lastName ?? ''}`,
  };
}
