import { useAppDispatch, useAppSelector } from '#/core/hooks';
import type { RequestError } from '#/core/requests/RequestError';
import { tellFailure } from '#/core/requests/tellFailure';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { UserActions } from './actions';
import type { BuddyRelation } from './types';

/** The other student was quicker: took back what is being answered, or asked first. */
const isOvertaken = (error: RequestError) => error.isGone || error.responseStatus === 409;

/** All that one can do about being buddies with a student. */
export function useBuddyChanges(studentId: number, relation: BuddyRelation | null | undefined) {
  const dispatch = useAppDispatch();
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId) ?? 0;

  const showTruth = () =>
    dispatch(
      UserActions.onGetUserRequest({ userId: studentId }, (error) => {
        if (error?.isGone) showAlert(t('buddyButton.hasLeft'));
        else tellFailure(error);
      }),
    );

  const change = (create: typeof UserActions.onAddBuddyRequest, expectedBuddyRelation: BuddyRelation) => () =>
    dispatch(
      create(
        {
          targetStudentId: studentId,
          requesterStudentId: ownId,
          currentBuddyRelation: relation ?? 'NOT_BUDDY',
          expectedBuddyRelation,
        },
        (error) => {
          if (error && isOvertaken(error)) showTruth();
          else tellFailure(error);
        },
      ),
    );

  return {
    ask: change(UserActions.onAddBuddyRequest, 'PENDING_REQUEST'),
    accept: change(UserActions.onApproveBuddyRequest, 'BUDDY'),
    /** Ends being buddies, declines a request or takes one back. */
    part: change(UserActions.onUnBuddyRequest, 'NOT_BUDDY'),
  };
}
