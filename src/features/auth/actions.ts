import { failure, request, success } from '#/core/requests/actions';
import { AUTHENTICATION } from '#/core/requests/actionTypes';
import type { RequestError } from '#/core/requests/RequestError';
import type { AntagningInstitution, AuthInstance, PortalCredentials, SignInPayload } from './types';

const studentVerified = success<void>(AUTHENTICATION.VERIFY_STUDENT_SUCCESS);
const studentNotVerified = failure(AUTHENTICATION.VERIFY_STUDENT_FAILURE);

export const AuthenticationActions = {
  onLoginRequest: request<SignInPayload, AuthInstance>(AUTHENTICATION.LOGIN_REQUEST),
  onLoginSuccess: success<AuthInstance, SignInPayload>(AUTHENTICATION.LOGIN_SUCCESS),
  onLoginFailure: failure<SignInPayload>(AUTHENTICATION.LOGIN_FAILURE),
  onSignupRequest: request<SignInPayload, AuthInstance>(AUTHENTICATION.SIGNUP_REQUEST),
  onSignupSuccess: success<AuthInstance, SignInPayload>(AUTHENTICATION.SIGNUP_SUCCESS),
  onSignupFailure: failure<SignInPayload>(AUTHENTICATION.SIGNUP_FAILURE),
  /** Signs the student out: every personal slice starts anew. */
  onResetRequest: request(AUTHENTICATION.RESET_REQUEST),
  onVerifyInviteCodeRequest: request<{ inviteCode: string }, string>(AUTHENTICATION.VERIFY_INVITE_CODE_REQUEST),
  onVerifyInviteCodeSuccess: success<string>(AUTHENTICATION.VERIFY_INVITE_CODE_SUCCESS),
  onVerifyInviteCodeFailure: failure(AUTHENTICATION.VERIFY_INVITE_CODE_FAILURE),
  onVerifyStudentRequest: request<PortalCredentials, void>(AUTHENTICATION.VERIFY_STUDENT_REQUEST),
  // What comes of it leaves the parameters out: the password is nobody's business but the request's.
  onVerifyStudentSuccess: Object.assign(() => studentVerified(), { type: studentVerified.type }),
  onVerifyStudentFailure: Object.assign((error: RequestError) => studentNotVerified(error), {
    type: studentNotVerified.type,
  }),
  onWelcomeSuccess: success<void>(AUTHENTICATION.WELCOME_SUCCESS),
  /** The last of the first steps is done. */
  onZelClubRecommendationSuccess: success<void>(AUTHENTICATION.ZELCLUB_RECOMMENDATION_SUCCESS),
  onContinueWithMagicLinkRequest: request<{ magicLinkStatus: boolean }>(
    AUTHENTICATION.CONTINUE_WITH_MAGIC_LINK_REQUEST,
  ),
  onGetLoginEmailLinkRequest: request<{ email: string }>(AUTHENTICATION.GET_LOGIN_EMAIL_LINK_REQUEST),
  onGetLoginEmailLinkSuccess: success(AUTHENTICATION.GET_LOGIN_EMAIL_LINK_SUCCESS),
  onGetLoginEmailLinkFailure: failure(AUTHENTICATION.GET_LOGIN_EMAIL_LINK_FAILURE),
  onGetSignupEmailLinkRequest: request<{ email: string }>(AUTHENTICATION.GET_CREATE_ACCOUNT_EMAIL_LINK_REQUEST),
  onGetSignupEmailLinkSuccess: success(AUTHENTICATION.GET_CREATE_ACCOUNT_EMAIL_LINK_SUCCESS),
  onGetSignupEmailLinkFailure: failure(AUTHENTICATION.GET_CREATE_ACCOUNT_EMAIL_LINK_FAILURE),
  /** Courses read from the admissions portal, waiting for the student to go through them; none once that is done. */
  onFetchedOnboardingCoursesSuccess: success<AntagningInstitution[]>(AUTHENTICATION.FETCHED_ONBOARDING_COURSES_SUCCESS),
};
