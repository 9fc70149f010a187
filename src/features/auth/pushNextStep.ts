import { navigationRef, push } from '#/core/navigation/navigationRef';
import { getState } from '#/core/store';
import { getNextOnboardingStep, type OnboardingStep } from './onboardingSteps';

/** The step that follows, judged by what the store holds now. */
export function nextStep() {
  const { authentication, user } = getState();
  return getNextOnboardingStep(authentication, user.current);
}

/**
 * Opens the step that follows. With none left the app itself takes the place of these screens.
 *
 * @param from Whose answer leads there: who has gone back from it meanwhile may be changing an earlier one.
 */
export function pushNextStep(from?: OnboardingStep) {
  const step = nextStep();
  const isLeft = from && !navigationRef.getRootState()?.routes.some(({ name }) => name === from);
  if (step && !isLeft) push(step);
}
