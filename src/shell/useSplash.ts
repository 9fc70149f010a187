import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { getCurrentRoute, navigate } from '#/core/navigation/navigationRef';
import { getNextOnboardingStep } from '#/features/auth/onboardingSteps';
import { nextStep } from '#/features/auth/pushNextStep';
import { UserActions } from '#/features/profile/actions';
import { hideSplash } from '#/platform/window/splash';

const SPLASH_LIMIT = 10_000;

/** The boot picture stays until it is known whether this student still has steps to take, but never for long. */
export function useSplash() {
  const dispatch = useAppDispatch();
  const studentId = useAppSelector(({ authentication }) => authentication.instance?.studentId);
  const [askedAbout] = useState(studentId);
  const isKnown = useAppSelector(({ authentication, user }) => {
    const step = getNextOnboardingStep(authentication, user.current);
    return step === null || step === 'Welcome';
  });
  // Nothing is heard any more of a student who was signed out meanwhile.
  const isSettled = isKnown || studentId !== askedAbout;

  useEffect(() => {
    if (isSettled) {
      hideSplash();
      return;
    }
    const limit = setTimeout(hideSplash, SPLASH_LIMIT);
    const before = nextStep();
    dispatch(
      UserActions.onGetCurrentUserRequest({}, () => {
        // Behind the picture the app has gone on with what it knew. The student may be further than that.
        const step = nextStep();
        if (step && getCurrentRoute()?.name === before) navigate(step);
        hideSplash();
      }),
    );
    return () => clearTimeout(limit);
  }, [isSettled, dispatch]);
}
