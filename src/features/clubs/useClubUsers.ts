import { useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import type { StudentSmallDTO } from '#/features/profile/types';
import { ZelClubActions } from './actions';

/** Who runs a club. The club is asked for where it is not known yet, as after a notification. */
export function useClubUsers(zelClubId: number) {
  const users = useAppSelector(({ zelClub }) => zelClub.items[zelClubId]?.zelClubUsers);
  const { state, load } = useLoad(users ? null : String(zelClubId), (cb) =>
    ZelClubActions.onGetZelClubRequest({ zelClubId }, cb),
  );
  return {
    users: users ?? [],
    roleOf: ({ id }: StudentSmallDTO) => users?.find(({ student }) => student?.id === id)?.role,
    isKnown: users !== undefined || state === 'done',
    state,
    load,
  };
}
