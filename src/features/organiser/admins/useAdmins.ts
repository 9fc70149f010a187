import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { ZelClubActions } from '#/features/clubs/actions';
import { ZelEventActions } from '#/features/events/actions';
import type { StudentSmallDTO } from '#/features/profile/types';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';

export type AdminsOf = { zelClubId: number; zelEventId?: undefined } | { zelEventId: number; zelClubId?: undefined };

/** Who runs a club or promotes an event, with how to name others and remove them. */
export function useAdmins({ zelClubId, zelEventId }: AdminsOf) {
  const dispatch = useAppDispatch();
  const ownId = useAppSelector(({ user }) => user.current.studentId);
  const entries = useAppSelector(({ zelClub, zelEvent }) =>
    zelClubId ? zelClub.items[zelClubId]?.zelClubUsers : zelEvent.items[Number(zelEventId)]?.zelEventPromoters,
  );
  const add = (student: StudentSmallDTO) => {
    const added = { studentId: student.studentId, userObject: student };
    dispatch(
      zelClubId
        ? ZelClubActions.onAddZelClubOwnerRequest({ zelClubId, ...added }, tellFailure)
        : ZelEventActions.onAddZelEventPromoterRequest({ zelEventId: Number(zelEventId), ...added }, tellFailure),
    );
  };
  /** The service keeps the last one, and others may have left since the list was read. */
  const explain = (error: RequestError | null) => {
    if (!error?.isRefusal) return tellFailure(error);
    const tell = (left: unknown[] | undefined) =>
      left?.length === 1 ? showAlert(t('SelectUserSlideUp.errorMessage')) : tellFailure(error);
    dispatch(
      zelClubId
        ? ZelClubActions.onGetZelClubRequest({ zelClubId }, (_, club) => tell(club?.zelClubUsers))
        : ZelEventActions.onGetZelEventRequest({ zelEventId: Number(zelEventId) }, (_, event) =>
            tell(event?.zelEventPromoters),
          ),
    );
  };
  const remove = (studentId: number) => {
    const isSelf = studentId === ownId;
    if (zelClubId) {
      const params = { zelClubId, studentId, loggedInUserIsZelClubUser: !isSelf };
      dispatch(ZelClubActions.onRemoveZelClubOwnerRequest(params, explain));
    } else {
      const params = {
        zelEventId: Number(zelEventId),
        studentId,
        ...(isSelf && { loggedInUserIsPromoter: false as const }),
      };
      dispatch(ZelEventActions.onRemoveZelEventPromoterRequest(params, explain));
    }
  };
  return { admins: entries?.flatMap(({ student }) => student ?? []) ?? [], add, remove };
}
