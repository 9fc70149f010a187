import { useAppSelector } from '#/core/hooks';

/** What to call the student: an e-mail sign-up knows no name until the student has given one. */
export const useFirstName = () =>
  useAppSelector(({ authentication, user }) => authentication.instance?.firstName || user.current.firstName);
