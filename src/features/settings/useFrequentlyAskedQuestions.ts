import { useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { FeedbackActions } from './actions';

/** The questions as they are known, asked for anew when a screen starts to show them. */
export function useFrequentlyAskedQuestions() {
  const questions = useAppSelector((state) => state.feedback.frequentlyAskedQuestions);
  const { state, load } = useLoad('', (cb) => FeedbackActions.onGetFrequentlyAskedQuestionsRequest({}, cb));
  return { questions, load, state, isMissing: questions.length === 0 && state !== 'done' };
}
