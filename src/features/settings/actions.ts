/*
 * Defines the request, success and failure actions for loading the frequently asked questions. The
 * request carries an empty object, and the success carries the list that feedbackReducer stores.
 */
import { failure, request, success } from '#/core/requests/actions';
import { FEEDBACK } from '#/core/requests/actionTypes';
import type { QuestionAnswerDTO } from './types';

export const FeedbackActions = {
  onGetFrequentlyAskedQuestionsRequest: request<Record<string, never>, QuestionAnswerDTO[]>(
    FEEDBACK.GET_FREQUENTLY_ASKED_QUESTIONS_REQUEST,
  ),
  onGetFrequentlyAskedQuestionsSuccess: success<QuestionAnswerDTO[]>(FEEDBACK.GET_FREQUENTLY_ASKED_QUESTIONS_SUCCESS),
  onGetFrequentlyAskedQuestionsFailure: failure(FEEDBACK.GET_FREQUENTLY_ASKED_QUESTIONS_FAILURE),
};
