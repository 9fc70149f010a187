import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { FeedbackActions } from './actions';

/** The questions as they are known, asked for anew when a screen starts to show them. */
export function useFrequentlyAskedQuestions() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(FeedbackActions.onGetFrequentlyAskedQuestionsRequest());
  }, [dispatch]);
  return useAppSelector((state) => state.feedback.frequentlyAskedQuestions);
}
