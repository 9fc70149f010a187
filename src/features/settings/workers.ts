/*
 * Ties the request action for the questions to a GET, passing on the signal that can abort it.
 */
import { apiClient } from '#/core/requests/apiClient';
import { workers } from '#/core/requests/workers';
import { FeedbackActions } from './actions';

export const feedbackWorkers = workers(FeedbackActions, {
  onGetFrequentlyAskedQuestionsRequest: (_, { signal }) => apiClient.get('/api/questionAnswer/getAll', { signal }),
});
