/*
 * Keeps the frequently asked questions in the store and adds their type to RootState.
 */
import { createReducer } from '@reduxjs/toolkit';
import { listOf } from '#/core/requests/listOf';
import { FeedbackActions } from './actions';
import type { QuestionAnswerDTO } from './types';

export interface FeedbackState {
  frequentlyAskedQuestions: QuestionAnswerDTO[];
}

declare module '#/core/rootState' {
  interface RootState {
    feedback: FeedbackState;
  }
}

const INITIAL_STATE: FeedbackState = { frequentlyAskedQuestions: [] };

export const feedbackReducer = createReducer(INITIAL_STATE, (builder) => {
  // A new answer replaces the whole list instead of adding to it. A failed load has no case here,
  // so the earlier questions stay.
  builder.addCase(FeedbackActions.onGetFrequentlyAskedQuestionsSuccess, (state, { payload }) => {
    state.frequentlyAskedQuestions = listOf(payload);
  });
});
