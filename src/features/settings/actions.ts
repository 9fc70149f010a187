import { failure, request, success } from '#/core/actions';
import { FEEDBACK } from '#/core/actionTypes';
import type { QuestionAnswerDTO } from './types';

export const FeedbackActions = {
  onGetFrequentlyAskedQuestionsRequest: request<Record<string, never>, QuestionAnswerDTO[]>(
    FEEDBACK.GET_FREQUENTLY_ASKED_QUESTIONS_REQUEST,
  ),
  onGetFrequentlyAskedQuestionsSuccess: success<QuestionAnswerDTO[]>(FEEDBACK.GET_FREQUENTLY_ASKED_QUESTIONS_SUCCESS),
  onGetFrequentlyAskedQuestionsFailure: failure(FEEDBACK.GET_FREQUENTLY_ASKED_QUESTIONS_FAILURE),
};
