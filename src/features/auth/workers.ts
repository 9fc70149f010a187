import { apiClient, sendPlain } from '#/core/requests/apiClient';
import { orAgain, orFailed } from '#/core/requests/lostAnswers';
import { RequestError } from '#/core/requests/RequestError';
import { workers } from '#/core/requests/workers';
import { UserActions } from '#/features/profile/actions';
import { AuthenticationActions } from './actions';
import type { AuthInstance, SignInPayload } from './types';

export async function sendSignIn(
  use: 'signIn' | 'signUp',
  { provider, token, firstName, lastName, email, inviteCode }: SignInPayload,
) {
  const body = { provider, inputToken: token, firstName, lastName, email, inviteCode };
  const response = await sendPlain<AuthInstance & { authToken: string }>(`/api/auth/v2/${use}`, body);
  if (!response.data?.authToken) throw new RequestError('The sign-in was answered without a token');
  return response;
}

export const authenticationWorkers = [
  ...workers(AuthenticationActions, {
    onLoginRequest: { send: (payload) => sendSignIn('signIn', payload), policy: 'read' },
    onSignupRequest: { send: (payload) => sendSignIn('signUp', payload), policy: 'read' },
    onVerifyInviteCodeRequest: {
      send: ({ inviteCode }) => orAgain(() => sendPlain('/api/invite/validateInviteCode', { inviteCode })),
      payload: (_, { inviteCode }) => inviteCode,
    },
    onVerifyStudentRequest: ({ username, password }) =>
      orAgain(() => apiClient.post('/api/student/getStudentCoursesFromAntagning', { username, password })),
    // A mail may have gone out: whoever waits for it in vain asks again.
    onGetLoginEmailLinkRequest: ({ email }) =>
      orFailed(() => apiClient.post('/api/auth/student/email/signIn', JSON.stringify(email))),
    onGetSignupEmailLinkRequest: ({ email }) =>
      orFailed(() => apiClient.post('/api/auth/student/email/signUp', JSON.stringify(email))),
  }),
  ...workers(UserActions, {
    onSyncCoursesRequest: {
      send: (params) => {
        if (!params.html) return orAgain(() => apiClient.post('/api/student/courses', params));
        const { html, expectedExam = null, institutionId = null, zelProgramId, program } = params;
        const page = { html, expectedExam, institutionId, zelProgramId, program };
        return orAgain(() => apiClient.post('/api/student/v4/parseAntagning', page));
      },
      payload: (data, params) => ({ data, params }),
    },
  }),
];
