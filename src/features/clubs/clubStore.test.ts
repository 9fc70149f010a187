/*
 * Runs real actions through the reducers for clubs and memberships and looks at the state that
 * comes out. Nothing is mocked and no request is sent: an answer of the service is played by its
 * success action, so the order of the actions is the order in which answers arrive. Both reducers
 * share one store because a club brings offers along and an offer brings clubs. Most checks look
 * at club 7, which `loaded` puts into the state.
 */
import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { USER, ZELEVENT } from '#/core/requests/actionTypes';
import { FollowActions, ZelNowActions } from '#/features/feed/actions';
import { MembershipActions } from '#/features/memberships/actions';
import { membershipReducer } from '#/features/memberships/membershipSlice';
import type { MembershipOfferDTO } from '#/features/memberships/types';
import { ZelClubActions } from './actions';
import type { ZelClubDTO } from './types';
import { zelClubReducer } from './zelClubSlice';

const reducer = combineReducers({ zelClub: zelClubReducer, membership: membershipReducer });
/**
 * The first call, with an undefined state, makes the reducers return their initial state. The
 * actions are then applied from left to right.
 */
const after = (...actions: UnknownAction[]) => actions.reduce(reducer, reducer(undefined, { type: 'start' }));
const clubAfter = (...actions: UnknownAction[]) => after(...actions).zelClub.items[7];

const offer = (id: number, more: Partial<MembershipOfferDTO> = {}) => ({ id, membershipOfferId: id, ...more });
/**
 * `more specific` fields come last and so win over the defaults. By default the signed-in student
 * runs the club, which lets a later test show that this was taken away.
 */
const loaded = (club: Partial<ZelClubDTO> = {}) =>
  ZelClubActions.onGetZelClubSuccess({ id: 7, zelClubId: 7, loggedInUserIsZelClubUser: true, ...club });

test('an answer that tells less of a club takes nothing from it', () => {
  const full = loaded({
    zelClubName: 'Kören',
    about: 'Vi sjunger',
    underClubs: [{ id: 8, zelClubId: 8 }],
    zelEvents: [{ id: 3 }],
  });
  // `about` is there but undefined, which is harder than leaving it out: a plain spread would wipe
  // the known text.
  const summary = { id: 7, zelClubId: 7, zelClubName: 'Kören Blå', about: undefined };
  const state = after(
    full,
    ZelClubActions.onGetUserClubsSuccess({ zelClubOwner: [summary], zelClubRecommendation: [{ id: 9, zelClubId: 9 }] }),
  ).zelClub;
  // The new name is taken over, while the text and both lists stay, the lists as bare ids.
  expect(state.items[7]).toMatchObject({
    zelClubName: 'Kören Blå',
    about: 'Vi sjunger',
    underClubs: [8],
    zelEvents: [3],
  });
  // Club 8 came inside club 7 and club 9 as a recommendation, and each got a record of its own.
  // Keys that look like whole numbers are listed in rising order, whatever came first.
  expect(Object.keys(state.items)).toEqual(['7', '8', '9']);
  expect(state.tabData).toEqual({ zelClubOwner: [7], zelClubRecommendation: [9] });
  // The answer about the club itself may empty fields, unlike the summary above.
  expect(clubAfter(full, loaded({ about: undefined, underClubs: [] }))).toMatchObject({
    about: undefined,
    underClubs: [],
  });
});

describe('the posts of a club', () => {
  const post = (id: number, more = {}) =>
    ({ feedPostType: 'studentPost', object: { id, targetEntityType: 'STUDENT_POST', ...more } }) as never;
  // The id is a text here, as it is when it comes from a link, and still has to reach the record
  // of club 7.
  const page = (number: number, ...zelClubPosts: never[]) =>
    ZelClubActions.onGetZelClubFeedSuccess({ zelClubPosts, zelClubId: '7', size: 3, page: number });
  const written = (id: number, more = {}) =>
    success(USER.CREATE_STUDENT_POST_SUCCESS)(post(id, { zelClub: { id: 7 }, ...more }));
  // Only post 1 is pinned, so a new post belongs in second place.
  const firstPage = page(0, post(1, { important: true }), post(2), post(3));
  // Has to match the keys that `STUDENT_POST_ID` makes.
  const keys = (...ids: number[]) => ids.map((id) => `STUDENT_POST-${id}`);

  test('stand in the order of the service, a new one right after the pinned', () => {
    // Post 3 comes on both pages but may be listed only once.
    const club = clubAfter(loaded(), firstPage, page(1, post(3), post(4)), written(9));
    expect(club.zelClubPosts).toEqual(keys(1, 9, 2, 3, 4));
    // The second page brought two posts where three fit, so there is nothing more to load.
    expect(club).toMatchObject({ zelClubPostsCanLoad: false, zelClubPostsPage: 1, numberOfPinnedPosts: 1 });
  });

  test('are without those for its events', () => {
    const forEvent = { zelClub: { id: 7 }, zelEvent: { id: 5 }, important: true };
    const pinned = ZelNowActions.onSetZelNowImportantSuccess({ id: 8, ...forEvent } as never);
    expect(clubAfter(firstPage, written(8, forEvent), pinned, written(9)).zelClubPosts).toEqual(keys(1, 9, 2, 3));
  });

  test('stay where they are when the list goes on with page 0, into which one has moved up', () => {
    const deleted = success(USER.DELETE_STUDENT_POST_SUCCESS)({
      id: 2,
      targetEntityType: 'STUDENT_POST',
      zelClubId: 7,
    });
    const asked = { zelClubId: 7, page: 0, isMore: true };
    const next = { ...page(0, post(5), post(1, { important: true }), post(3)), params: asked };
    const club = clubAfter(firstPage, deleted, next);
    expect(club).toMatchObject({ zelClubPosts: keys(1, 3, 5), zelClubPostsPage: 0, numberOfPinnedPosts: 1 });
  });
});

test('who runs the club, and who follows it, shows at once', () => {
  // The same number serves as every id of a user, so the checks needn't care which one is
  // compared.
  const user = (id: number) => ({ id, student: { id, studentId: id } });
  const club = loaded({ zelClubUsers: [user(1), user(2)], loggedInUserFollows: false, numberOfFollowing: 4 });
  const added = { zelClubId: 7, studentId: 3 };
  const removed = { zelClubId: 7, studentId: 1, loggedInUserIsZelClubUser: false };
  const followed = { entityType: 'ZEL_CLUB', entityId: 7 };
  // Only requests are sent, no successes, because the change must show before the service answers.
  // The second follow is meant to do nothing.
  const changes = [
    ZelClubActions.onAddZelClubOwnerRequest(added),
    ZelClubActions.onRemoveZelClubOwnerRequest(removed),
    FollowActions.onCreateFollowRequest(followed),
    FollowActions.onCreateFollowRequest(followed),
  ];
  const shown = clubAfter(club, ...changes);
  // Four followers become five, not six.
  expect(shown).toMatchObject({ loggedInUserIsZelClubUser: false, loggedInUserFollows: true, numberOfFollowing: 5 });
  // Users 1 and 2 become 1, 2, 3 with the added one, and 2, 3 once the first is removed.
  expect(shown.zelClubUsers?.map(({ student }) => student?.id)).toEqual([2, 3]);
});

test('an offer keeps its demands when a slimmer copy of it comes, and brings along those that it names', () => {
  const elsewhere = { id: 8, zelClubId: 8 };
  const needed = offer(2, { zelClub: elsewhere, name: 'Kåren' });
  // The order matters: the full offer comes first, and the club then brings slimmer copies of
  // offers 1 and 2.
  const { membership, zelClub } = after(
    MembershipActions.onGetMembershipOfferSuccess(offer(1, { onlyForMembershipOffers: [needed] })),
    loaded({ membershipOffers: [offer(1, { name: 'Medlem' }), offer(2)] }),
  );
  // The name comes from the later copy and the demand from the earlier one.
  expect(membership.items[1]).toMatchObject({ name: 'Medlem', onlyForMembershipOffers: [needed] });
  // Offer 2 was known only because offer 1 names it, and the copy without a name doesn't take its
  // name away.
  expect(membership.items[2]).toMatchObject({ name: 'Kåren' });
  // Club 8 was reached through offer 2, two steps away from the answer.
  expect(zelClub.items[8]).toEqual(elsewhere);
});

test('a deleted event leaves the clubs tab', () => {
  const events = success(ZELEVENT.GET_USER_SUCCESS)({ zelEventFollowing: [{ id: 3 }, { id: 4 }] });
  // Without a club's id only the tab's lists can change.
  const deleted = success(ZELEVENT.DELETE_SUCCESS)({}, { zelEventId: 3 });
  expect(after(events, deleted).zelClub.tabData.zelEventFollowing).toEqual([4]);
});
