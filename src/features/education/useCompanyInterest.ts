/*
 * Reads two flags of a company from the store and offers four functions that change them through
 * one action. Each function sends both flags, so the request states the whole wanted result and
 * not just the difference.
 */
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/requests/tellFailure';
import { CompanyActions } from './actions';
import type { CompanyInterest, Id } from './types';

/** How the student stands to an employer, and the ways to change it. Interest comes and goes with following. */
export function useCompanyInterest(companyId: Id) {
  const dispatch = useAppDispatch();
  // A company that is not stored yet counts as neither followed nor of interest.
  const company = useAppSelector((state) => state.company.list[companyId]);
  const now: CompanyInterest = {
    following: company?.loggedInStudentFollowing ?? false,
    genuineInterest: company?.loggedInStudentGenuineInterest ?? false,
  };
  const change = (next: CompanyInterest) =>
    dispatch(CompanyActions.onFollowCompanyRequest({ companyId, next }, tellFailure));
  return {
    ...now,
    follow: () => change({ ...now, following: true }),
    // Both flags are cleared, since interest without following is not a state this hook asks for.
    unfollow: () => change({ following: false, genuineInterest: false }),
    showInterest: () => change({ following: true, genuineInterest: true }),
    stopShowingInterest: () => change({ ...now, genuineInterest: false }),
  };
}
