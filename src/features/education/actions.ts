import { failure, request, success } from '#/core/actions';
import { UNIVERSITY } from '#/core/actionTypes';

interface UniversityParams {
  universityId: number;
}

export const UniversityActions = {
  onGetUniversityRequest: request<UniversityParams>(UNIVERSITY.GET_REQUEST),
  onGetUniversitySuccess: success<unknown, UniversityParams>(UNIVERSITY.GET_SUCCESS),
  onGetUniversityFailure: failure<UniversityParams>(UNIVERSITY.GET_FAILURE),
};
