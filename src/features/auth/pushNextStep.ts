import { push } from '#/core/navigation/navigationRef';
import { getState } from '#/core/store';
import { getNextOnboardingStep } from './onboardingSteps';

/**
 * Opens the step that follows, judged by what the store holds now. With none left there is nothing to open: the app
 * itself takes the place of these screens.
 */
export function pushNextStep() {
  const { authentication, user } = getState();
  const step = getNextOnboardingStep(authentication, user.current);
  if (step) push(step);
}
