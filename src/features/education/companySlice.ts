/*
 * Keeps the employers by id, together with the ids of their posts and events and the list of those
 * the student follows or shows interest in. Answers about one employer come separately and in no
 * fixed order, so they are merged into its entry by one helper, which makes the entry if need be.
 * A follow changes the flags and the follower count at the request. The handlers write to the
 * state directly, which works because createReducer runs them on an Immer draft.
 */
import { createReducer } from '@reduxjs/toolkit';
import { COMPANY_POST_ID } from '#/core/requests/actionTypes';
import { counter } from '#/core/requests/counter';
import { unique } from '#/core/unique';
import { ZelEventActions } from '#/features/events/actions';
import { handleGone } from '#/features/feed/handleGone';
import { UserActions } from '#/features/profile/actions';
import { CompanyActions } from './actions';
import type { CompanyDTO, CompanyInterest, Id } from './types';

export interface StoredCompany extends CompanyDTO {
  /** Which posts it shows, newest first; the posts themselves lie with all others. */
  companyPosts?: string[];
  /**
   * True when the last page came back full, so there may be another.
   */
  companyPostsCanLoad?: boolean;
  /**
   * Counted from 0; loading page 0 starts the list of posts over.
   */
  companyPostsPage?: number;
  /** Its events to come. */
  zelEvents?: number[];
}

export interface CompanyState {
  /** Every employer that was asked for, by its id. */
  list: Record<string, StoredCompany>;
  /** Those that the student follows or shows interest in, or did when they were last loaded. */
  userCompanyIds: number[];
}

/**
 * Merges this slice into the app's state type, so that selectors can read state.company with its
 * type.
 */
declare module '#/core/rootState' {
  interface RootState {
    company: CompanyState;
  }
}

const INITIAL_STATE: CompanyState = { list: {}, userCompanyIds: [] };

/**
 * Fields not named in the change stay as they are, so a reloaded company keeps its companyPosts.
 * If posts or events arrive first, the new entry has only its id and those fields. The id may be a
 * string, as from a route, hence Number.
 */
function change({ list }: CompanyState, companyId: Id, fields: Partial<StoredCompany>) {
  list[companyId] = Object.assign(list[companyId] ?? { id: Number(companyId) }, fields);
}

const countFollowers = counter('numberOfFollowers');

/**
 * The difference is 1 for a new follower, -1 for one who leaves and 0 when nothing changes, so a
 * repeated request doesn't count twice. It has to be worked out before the old flag is overwritten
 * on the next line.
 */
function showInterest(company: StoredCompany, { following, genuineInterest }: CompanyInterest) {
  countFollowers(company, Number(following) - Number(company.loggedInStudentFollowing ?? false));
  company.loggedInStudentFollowing = following;
  company.loggedInStudentGenuineInterest = genuineInterest;
}

export const companyReducer = createReducer(INITIAL_STATE, (builder) => {
  builder
    .addCase(CompanyActions.onGetCompanySuccess, (state, { payload, params }) => {
      // An answer without an id is dropped. Otherwise it is filed under the id asked for, where
      // the screens look for it.
      if (payload.id) change(state, params.companyId ?? payload.id, payload);
    })
    .addCase(CompanyActions.onFollowCompanyRequest, ({ list, userCompanyIds }, { params: { companyId, next } }) => {
      // A company that was never loaded has no count or flags to change, so the request leaves the
      // state alone.
      const company = list[companyId];
      if (!company) return;
      showInterest(company, next);
      // The id is added whichever way the interest changes and is not taken out on unfollowing;
      // the next load of the student's companies replaces the list.
      if (!userCompanyIds.includes(company.id)) userCompanyIds.push(company.id);
    })
    .addCase(CompanyActions.onGetCompanyFeedSuccess, (state, { payload: { res, companyId, size, page } }) => {
      // Page 0 replaces the posts, later pages are added after those already there.
      const before = page === 0 ? [] : (state.list[companyId]?.companyPosts ?? []);
      // Results without an object are left out here but still count in res.length below: with a
      // size of 10, ten results of which one is empty give nine posts and still allow another
      // page.
      const posts = res.flatMap(({ object }) => object ?? []).map(COMPANY_POST_ID);
      change(state, companyId, {
        companyPosts: unique([...before, ...posts]),
        companyPostsCanLoad: res.length >= size,
        companyPostsPage: page,
      });
    })
    .addCase(ZelEventActions.onGetCompanyEventsSuccess, (state, { payload, params: { companyId } }) =>
      change(state, companyId, { zelEvents: (payload.content ?? []).flatMap(({ id }) => id ?? []) }),
    )
    .addCase(UserActions.onGetUserCompaniesSuccess, (state, { payload }) => {
      // Merges instead of replacing the entries, so posts and events loaded earlier survive; only
      // the list of ids is replaced as a whole.
      for (const company of payload) change(state, company.id, company);
      state.userCompanyIds = payload.map(({ id }) => id);
    });
  handleGone(builder, ({ list }, { entityType, entityId }) => {
    if (entityType === 'COMPANY') delete list[entityId];
  });
});
