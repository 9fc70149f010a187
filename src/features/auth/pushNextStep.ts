import { push } from '#/core/navigation/navigationRef';
import { getState } from '#/core/store';
import { getNextOnboardingStep } from './onboardingSteps';

/** The step that follows, judged by what the store holds now. */
export function nextStep() {
  const { authentication, user } = getState();
  return getNextOnboardingStep(authentication, user.current);
}

/** Opens the step that follows. With none left the app itself takes the place of these screens. */
export function pushNextStep() {
  const step = nextStep();
  if (step) push(step);
}
