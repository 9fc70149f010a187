import { failure, request, success } from '#/core/actions';
import { UNIVERSITY } from '#/core/actionTypes';
import type { Page } from '#/core/hooks';
import type { ZelClubDTO } from '#/features/clubs/types';

interface UniversityParams {
  universityId: number;
}

type ClubsOfUniversity = { institutionId: number; page?: number; size?: number };

export const UniversityActions = {
  onGetUniversityRequest: request<UniversityParams>(UNIVERSITY.GET_REQUEST),
  onGetUniversitySuccess: success<unknown, UniversityParams>(UNIVERSITY.GET_SUCCESS),
  onGetUniversityFailure: failure<UniversityParams>(UNIVERSITY.GET_FAILURE),

  onGetUniversityClubsRequest: request<ClubsOfUniversity, Page<ZelClubDTO>>(UNIVERSITY.GET_CLUBS_REQUEST),
  onGetUniversityClubsSuccess: success<Page<ZelClubDTO>, ClubsOfUniversity>(UNIVERSITY.GET_CLUBS_SUCCESS),
  onGetUniversityClubsFailure: failure<ClubsOfUniversity>(UNIVERSITY.GET_CLUBS_FAILURE),
};
