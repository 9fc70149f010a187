import { useEffect, useState } from 'react';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { UserActions } from '#/features/profile/actions';
import { hideSplash } from '#/platform/splash';

const SPLASH_LIMIT = 10_000;

/** The boot picture stays until it is known whether this student still has steps to take, but never for long. */
export function useSplash() {
  const dispatch = useAppDispatch();
  const studentId = useAppSelector(({ authentication }) => authentication.instance?.studentId);
  const [askedAbout] = useState(studentId);
  const isKnown = useAppSelector(({ authentication: { instance }, user: { current } }) => {
    if (!instance?.authToken) return true;
    const knowsExam = instance.hasSetExpectedExam === true || Boolean(current.expectedExam);
    return knowsExam && (typeof instance.hasSetHobbies === 'boolean' || Boolean(current.studentHobbies));
  });
  // Nothing is heard any more of a student who was signed out meanwhile.
  const isSettled = isKnown || studentId !== askedAbout;

  useEffect(() => {
    if (isSettled) {
      hideSplash();
      return;
    }
    const limit = setTimeout(hideSplash, SPLASH_LIMIT);
    dispatch(UserActions.onGetCurrentUserRequest({}, hideSplash));
    return () => clearTimeout(limit);
  }, [isSettled, dispatch]);
}
