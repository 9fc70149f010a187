import { apiClient } from '#/core/apiClient';
import { url } from '#/core/url';
import { workers } from '#/core/workers';
import { UniversityActions } from './actions';

export const educationWorkers = workers(UniversityActions, {
  onGetUniversityRequest: ({ universityId }, { signal }) =>
    apiClient.get(url`/api/institution/${universityId}`, { signal }),
  onGetUniversityClubsRequest: ({ institutionId, page = 0, size = 10 }, { signal }) =>
    apiClient.get(url`/api/institution/${institutionId}/zelClubs?page=${page}&size=${size}`, { signal }),
});
