import { apiClient } from '#/core/apiClient';
import { workers } from '#/core/workers';
import { ZelClubActions } from './actions';
import type { ActivationCodeResult } from './types';

export const clubWorkers = workers(ZelClubActions, {
  onBecomeZelClubMemberActivationCodeRequest: ({ activationCode, forceReplace = false }) =>
    apiClient.post<ActivationCodeResult>('/api/zelClub/becomeMemberActivationCode', { activationCode, forceReplace }),
});
