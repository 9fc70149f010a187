import { ask } from '#/core/requests/ask';
import { dispatch, getState } from '#/core/store';
import { ZelClubActions } from '#/features/clubs/actions';
import { UserActions } from '#/features/profile/actions';
import { AuthenticationActions } from '../actions';

/** Uses an activation code, and gives the service's status for it, or nothing where none can be had. */
export async function activateWithCode(activationCode: string): Promise<string | undefined> {
  if (!activationCode) return 'WRONG_CODE';
  const { baseInfo } = getState().authentication;
  try {
    // The study facts go first: a code works only once, and a student who is past this step is not asked again.
    if (baseInfo) await ask(UserActions.onSetUserBaseInfoRequest, baseInfo);
    const activation = ask(ZelClubActions.onBecomeZelClubMemberActivationCodeRequest, {
      activationCode,
      forceReplace: true,
    });
    const status = (await activation.catch(() => undefined))?.status;
    if (status === 'WRONG_CODE') return status;
    if (status === 'ACTIVATED') {
      // Deals, ratings and buddies go by the student's record. It comes during the next step.
      dispatch(UserActions.onGetCurrentUserRequest());
      return status;
    }
    // This try or an earlier one may have used the code, and only its answer was lost: the student's own record tells.
    const student = await ask(UserActions.onGetCurrentUserRequest, {});
    if (student?.studentStatus !== 'ACTIVE') return status;
    dispatch(AuthenticationActions.onFetchedOnboardingCoursesSuccess([]));
    return 'ACTIVATED';
  } catch {
    return undefined;
  }
}
