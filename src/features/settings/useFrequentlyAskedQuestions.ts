import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { FeedbackActions } from './actions';

/** The questions as they are known, asked for anew when a screen starts to show them. */
export function useFrequentlyAskedQuestions() {
  const dispatch = useAppDispatch();
  const questions = useAppSelector((state) => state.feedback.frequentlyAskedQuestions);
  const [failed, setFailed] = useState(false);
  const load = () => {
    setFailed(false);
    dispatch(FeedbackActions.onGetFrequentlyAskedQuestionsRequest({}, (error) => setFailed(Boolean(error))));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once a visit
  useEffect(load, []);
  return { questions, load, nothingCame: failed && questions.length === 0 };
}
