import { failure, request, success } from '#/core/actions';
import { ZELCLUB } from '#/core/actionTypes';
import type { ActivationCodeParams, ActivationCodeResult } from './types';

export const ZelClubActions = {
  onBecomeZelClubMemberActivationCodeRequest: request<ActivationCodeParams, ActivationCodeResult>(
    ZELCLUB.BECOME_MEMBER_ACTIVATION_CODE_REQUEST,
  ),
  onBecomeZelClubMemberActivationCodeSuccess: success<ActivationCodeResult, ActivationCodeParams>(
    ZELCLUB.BECOME_MEMBER_ACTIVATION_CODE_SUCCESS,
  ),
  onBecomeZelClubMemberActivationCodeFailure: failure<ActivationCodeParams>(
    ZELCLUB.BECOME_MEMBER_ACTIVATION_CODE_FAILURE,
  ),
};
