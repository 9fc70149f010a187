import { apiClient } from '#/core/apiClient';
import { workers } from '#/core/workers';
import { FeedbackActions } from './actions';

export const feedbackWorkers = workers(FeedbackActions, {
  onGetFrequentlyAskedQuestionsRequest: (_, { signal }) => apiClient.get('/api/questionAnswer/getAll', { signal }),
});
