import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/tellFailure';
import { ZelClubActions } from '#/features/clubs/actions';
import { ZelEventActions } from '#/features/events/actions';
import type { StudentSmallDTO } from '#/features/profile/types';

export type AdminsOf = { zelClubId: number; zelEventId?: undefined } | { zelEventId: number; zelClubId?: undefined };

/** Who runs a club or promotes an event, with how to name others and remove them. */
export function useAdmins({ zelClubId, zelEventId }: AdminsOf) {
  const dispatch = useAppDispatch();
  const ownId = useAppSelector(({ user }) => user.current.studentId);
  const entries = useAppSelector(({ zelClub, zelEvent }) =>
    zelClubId ? zelClub.items[zelClubId]?.zelClubUsers : zelEvent.items[Number(zelEventId)]?.zelEventPromoters,
  );
  const add = (student: StudentSmallDTO) => {
    const { studentId } = student;
    dispatch(
      zelClubId
        ? ZelClubActions.onAddZelClubOwnerRequest({ zelClubId, studentId, userObject: student }, tellFailure)
        : ZelEventActions.onAddZelEventPromoterRequest({ zelEventId: Number(zelEventId), studentId }, tellFailure),
    );
  };
  const remove = (studentId: number) => {
    const isSelf = studentId === ownId;
    if (zelClubId) {
      const params = { zelClubId, studentId, loggedInUserIsZelClubUser: !isSelf };
      dispatch(ZelClubActions.onRemoveZelClubOwnerRequest(params, tellFailure));
    } else {
      const params = {
        zelEventId: Number(zelEventId),
        studentId,
        ...(isSelf && { loggedInUserIsPromoter: false as const }),
      };
      dispatch(ZelEventActions.onRemoveZelEventPromoterRequest(params, tellFailure));
    }
  };
  return { admins: entries?.flatMap(({ student }) => student ?? []) ?? [], add, remove };
}
