/*
 * Runs the feed's reducers together, without a store or requests, by reducing lists of actions to
 * a state and looking at the result. One action often has to reach several slices: a feed page
 * fills the list and also the records of posts and pictures, and a like changes both. The helpers
 * build records that share one number across kinds, since mixing those up is what many of the
 * tests look for. Each state starts afresh from the initial one, and the order of the actions
 * given to after is the order in which they happen.
 */
import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { success } from '#/core/requests/actions';
import { USER, ZELEVENT } from '#/core/requests/actionTypes';
import { RequestError } from '#/core/requests/RequestError';
import type { RootState } from '#/core/rootState';
import { CommentActions, FeedActions, InspirationActions, LikeActions } from './actions';
import { commentReducer } from './commentSlice';
import { companyPostReducer } from './companyPostSlice';
import { readFeed } from './feedEntries';
import { feedReducer } from './feedSlice';
import { inspirationCollectionReducer } from './inspirationCollectionSlice';
import { inspirationReducer } from './inspirationSlice';
import { likeReducer } from './likeSlice';
import { entitySelector } from './selectors';
import type { CommentDTO, EntityTarget, FeedItemDTO, LikeDTO } from './types';
import { zelNowReducer } from './zelNowSlice';

const reducer = combineReducers({
  feed: feedReducer,
  zelNow: zelNowReducer,
  companyPost: companyPostReducer,
  inspiration: inspirationReducer,
  inspirationCollection: inspirationCollectionReducer,
  comment: commentReducer,
  like: likeReducer,
});

/**
 * The unknown first action makes each slice return its initial state, which the given actions then
 * change from left to right.
 */
const after = (...actions: UnknownAction[]) =>
  actions.reduce(reducer, reducer(undefined, { type: 'start' })) as unknown as RootState;

/**
 * The counts are the base for later expectations: a like turns 4 and false into 5 and true, and a
 * new comment turns 1 into 2.
 */
const record = (targetEntityType: string, id: number) => ({
  id,
  targetEntityType,
  numberOfLikes: 4,
  numberOfComments: 1,
  loggedInUserLiked: false,
});
/**
 * Both kinds are given because the reducers use both: feedPostType tells where in an entry its
 * records lie, targetEntityType which record is meant.
 */
const item = (feedPostType: string, targetEntityType: string, id: number) =>
  ({ feedPostType, object: record(targetEntityType, id) }) as FeedItemDTO;
/**
 * Number 0 starts the list anew and higher ones add to it. Through more a test can set fromCache
 * or another timestamp.
 */
const page = (list: unknown[], number = 0, more = {}) =>
  FeedActions.onGetFeedSuccess({
    list: list as FeedItemDTO[],
    page: number,
    timestamp: '2026-05-01T10:00:00',
    ...more,
  });

/**
 * All four records have the number 12, so code that compares ids without the kind fails in the
 * tests below.
 */
const firstPage = page([
  item('studentPost', 'STUDENT_POST', 12),
  item('instagramPost', 'INSTAGRAM_POST', 12),
  item('companyPost', 'COMPANY_POST', 12),
  { feedPostType: 'multipleInspirations', objects: [record('INSPIRATION', 12)] },
]);
const refused = new RequestError('POST 500', { status: 500, data: '' });
const ids = ({ feed }: RootState) => feed.list.map(({ feedPostType, object }) => `${feedPostType} ${object?.id}`);

describe('the feed', () => {
  it('adds later pages without repeats, and tells records of different kinds with one number apart', () => {
    // Post 12 comes again on page 1 and is dropped. Inspiration 12 stays, although the same
    // picture also lies in the entry of several. The empty page 2 adds nothing and ends the
    // loading.
    const state = after(
      firstPage,
      page([item('studentPost', 'STUDENT_POST', 12), item('inspiration', 'INSPIRATION', 12)], 1),
      page([], 2),
    );
    expect(ids(state)).toEqual([
      'studentPost 12',
      'instagramPost 12',
      'companyPost 12',
      'multipleInspirations undefined',
      'inspiration 12',
    ]);
    expect(state.feed.canLoad).toBe(false);
    expect(ids(after(firstPage, page([item('studentPost', 'STUDENT_POST', 3)])))).toEqual(['studentPost 3']);
  });

  it('keeps the new pictures of several students when another page comes', () => {
    // These entries have no object, so they can be told apart only by the pictures in them.
    // Pictures 2 comes on both pages and stays once.
    const pictures = (id: number) => ({ feedPostType: 'multipleInspirations', objects: [record('INSPIRATION', id)] });
    const state = after(page([pictures(1), pictures(2)]), page([pictures(2), pictures(3)], 1));
    expect(state.feed.list).toEqual([pictures(1), pictures(2), pictures(3)]);
  });

  it('passes over odd entries and keeps the others', () => {
    const odd = [null, 'text', {}, { feedPostType: 'studentPost' }, { feedPostType: 'studentPost', object: null }];
    const pictures = { feedPostType: 'multipleInspirations', objects: [null, record('INSPIRATION', 4)] };
    // Seven entries go in and four are left. The null among the pictures stays in its entry, and
    // the picture slice has to pass over it.
    const state = after(page(readFeed([...odd, pictures, item('studentPost', 'STUDENT_POST', 3)])));
    expect(Object.keys(state.inspiration.list)).toEqual(['4']);
    expect(Object.keys(state.zelNow.items)).toEqual(['STUDENT_POST-3']);
    expect(state.feed.list).toHaveLength(4);
  });

  it('shows a new post first and loses a deleted one', () => {
    const created = success(USER.CREATE_STUDENT_POST_SUCCESS)(item('studentPost', 'STUDENT_POST', 90));
    const removed = success(USER.DELETE_STUDENT_POST_SUCCESS)({ id: 12, targetEntityType: 'STUDENT_POST' });
    // Two pages are held, so page is 1 until the deletion sets it back to 0. Creating a post does
    // not change it.
    const state = after(firstPage, page([item('studentPost', 'STUDENT_POST', 5)], 1), created, removed);
    expect(ids(state).slice(0, 2)).toEqual(['studentPost 90', 'instagramPost 12']);
    // The next post has moved up into the page that was read last.
    expect(state.feed.page).toBe(0);
    // With only page 0 held, the deletion leads to -1, the lowest value removePost allows: no page
    // is held whole.
    expect(after(firstPage, removed).feed.page).toBe(-1);
    expect(entitySelector(state, { entityType: 'STUDENT_POST', entityId: 90 })).toBeDefined();
  });
});

it('no longer asks for traits that were given', () => {
  const given = success(USER.ADD_GIVEN_CHARACTERISTICS_SUCCESS)({ id: 7 });
  // The trait entry and the post share the number 7, so the filter has to look at the kind as well
  // as the id.
  const state = after(page([item('zelTraitStudent', 'STUDENT', 7), item('studentPost', 'STUDENT_POST', 7)]), given);
  expect(ids(state)).toEqual(['studentPost 7']);
});

it('keeps the events of the feed’s card apart from those of their own screen', () => {
  const events = (first: boolean, ids: number[], fromFeed = false) =>
    success(ZELEVENT.GET_RECOMMENDATIONS_SUCCESS)({
      first,
      fromFeed,
      totalElements: 9,
      content: ids.map((zelEventId) => ({ zelEventId })),
    });
  // The screen holds 1 and 2 when 1 and 4 come as a later page. The held 1 is taken out and the
  // new ids are added, which gives 2, 1, 4. The 3 was marked as the feed's and goes to the card
  // alone.
  const { feed } = after(events(true, [1, 2]), events(true, [3], true), events(false, [1, 4]));
  expect([feed.userEventsScreen, feed.userEventRecommendations]).toEqual([[2, 1, 4], [3]]);
});

describe('reactions', () => {
  const comment = { ...record('COMMENT', 12), commentId: 12, entityType: 'STUDENT_POST', entityId: 12 } as CommentDTO;
  // Comments do not come with a feed page, so the fifth kind needs an action of its own to be in
  // the state.
  const start = [firstPage, CommentActions.onGetCommentSuccess(comment)];
  const kinds = ['STUDENT_POST', 'INSTAGRAM_POST', 'COMPANY_POST', 'INSPIRATION', 'COMMENT'];
  // A record that is not there gives two undefined values, which match neither expectation, so a
  // lost record fails the test too.
  const likes = (state: RootState, target: EntityTarget) => {
    const { numberOfLikes, loggedInUserLiked } = entitySelector(state, target) ?? {};
    return [numberOfLikes, loggedInUserLiked];
  };

  // The ids in the records are numbers, so this passes only where ids are compared as texts or
  // used as keys.
  it.each(kinds)('likes a %s at once, and no other of that number', (entityType) => {
    // Screens opened by links know ids as texts.
    const target = { entityType, entityId: '12' };
    const liked = after(...start, LikeActions.onCreateLikeRequest(target));
    for (const kind of kinds) {
      expect(likes(liked, { entityType: kind, entityId: 12 })).toEqual(kind === entityType ? [5, true] : [4, false]);
    }
  });

  it('are remembered by the stored feed, which does not replace newer records', () => {
    const target = { entityType: 'STUDENT_POST', entityId: 12 };
    const liked = after(firstPage, LikeActions.onCreateLikeRequest(target));
    const { list, timestamp } = { list: liked.feed.list, timestamp: liked.feed.lastFetched };
    // The liked list goes into an empty state as a stored page would, and the like has to come
    // from the list itself.
    expect(likes(after(page(list, 0, { timestamp, fromCache: true })), target)).toEqual([5, true]);
    // An answer from the service does replace the record, so its 4 likes count.
    expect(likes(after(firstPage, page([item('studentPost', 'STUDENT_POST', 12)])), target)).toEqual([4, false]);
    // This stored page is older than the like in the state. Records that are held already must
    // stay, or the count would fall from 5 back to 4.
    const stale = page([item('studentPost', 'STUDENT_POST', 12)], 0, { fromCache: true });
    expect(likes(reducer(liked as never, stale) as unknown as RootState, target)).toEqual([5, true]);
  });

  it('count comments up and down', () => {
    const target = { entityType: 'COMPANY_POST', entityId: 12 };
    const created = CommentActions.onCreateCommentRequest({ ...target, content: 'Hej' });
    // A deletion names the comment by entityId and the post whose count changes by the parent
    // fields.
    const removed = CommentActions.onDeleteCommentRequest({
      entityId: 7,
      parentEntityId: 12,
      parentEntityType: 'COMPANY_POST',
    });
    const count = (...actions: UnknownAction[]) =>
      entitySelector(after(firstPage, ...actions), target)?.numberOfComments;
    expect([count(created), count(created, removed)]).toEqual([2, 1]);
  });
});

describe('comments', () => {
  const post = { entityType: 'STUDENT_POST', entityId: 9 };
  const one = (id: number, target: EntityTarget = post) =>
    ({ id, commentId: id, content: '', ...target }) as CommentDTO;
  // The page number is given twice, in the answer as number and in the request's params as page.
  const answer = (content: CommentDTO[], number: number) =>
    CommentActions.onGetEntityCommentsSuccess({ content, number, last: false }, { ...post, page: number });

  it('load in pages around a new one, and answers lie under their comment', () => {
    const toComment = { entityType: 'COMMENT', entityId: 5 };
    // Page 0 brings 5 and 4, and 6 goes before them. The second 5 is known and adds nothing, 7
    // goes under comment 5, and 8 is dropped because comment 99 is not held. Page 1 repeats 4 and
    // adds 3 at the end.
    const state = after(
      answer([one(5), one(4)], 0),
      CommentActions.onCreateCommentSuccess(one(6), { ...post, content: '' }),
      // The service may list a new comment before it has confirmed it.
      CommentActions.onCreateCommentSuccess(one(5), { ...post, content: '' }),
      CommentActions.onCreateCommentSuccess(one(7, toComment), { ...toComment, content: '' }),
      CommentActions.onCreateCommentSuccess(one(8, { entityType: 'COMMENT', entityId: 99 }), {
        entityType: 'COMMENT',
        entityId: 99,
        content: '',
      }),
      answer([one(4), one(3)], 1),
    );
    expect(state.comment.entityList['STUDENT_POST-9'].commentIds).toEqual([6, 5, 4, 3]);
    expect(state.comment.entityList['COMMENT-5'].commentIds).toEqual([7]);
    expect(state.comment.allComments[8]).toBeUndefined();
  });

  it('stop loading when the first page fails', () => {
    // No request came before, so the failure alone has to make the entry for this post.
    const state = after(CommentActions.onGetEntityCommentsFailure(refused, post));
    expect(state.comment.entityList['STUDENT_POST-9']).toMatchObject({
      commentIds: [],
      isLoading: false,
      failed: true,
    });
  });
});

it('never shows the likers of one post under another', () => {
  const [first, second] = [1, 2].map((entityId) => ({ entityType: 'STUDENT_POST', entityId }));
  const likers = { content: [{ id: 1, likeId: 1 } as LikeDTO], number: 0, last: true };
  // The second answer for the first post arrives when the second post's likers are already being
  // waited for. It has to be told by its params and ignored, so the list is still empty when the
  // second request fails.
  const state = after(
    LikeActions.onGetLikeRequest(first),
    LikeActions.onGetLikeSuccess(likers, first),
    LikeActions.onGetLikeRequest(second),
    LikeActions.onGetLikeSuccess(likers, first),
    LikeActions.onGetLikeFailure(refused, second),
  );
  expect(state.like).toMatchObject({ list: [], isLoading: false, failed: true });
});

it('takes out and arranges boards at once', () => {
  const boards = [1, 2].map((id) => ({ id, student: { id: 5, studentId: 5 }, inspirations: [{ id: 10 }, { id: 11 }] }));
  const picture = { collectionId: 1, inspirationId: 10 };
  const removed = [
    InspirationActions.onGetUserInspirationCollectionsSuccess(boards, { userId: 5 }),
    InspirationActions.onDeleteInspirationRequest(picture),
    InspirationActions.onDeleteInspirationCollectionRequest({ inspirationCollectionId: 1 }),
  ];
  // Board 1 is still read from list after its deletion, because that takes it only out of the
  // student's order.
  const seen = ({ inspirationCollection: { list, userMapping } }: RootState) => [list[1].inspirations, userMapping[5]];
  expect(seen(after(...removed))).toEqual([[11], [2]]);
  // Board 2 gets position 1 and board 1 position 2, which turns the order 1, 2 into 2, 1.
  const positions = [2, 1].map((inspirationCollectionId, index) => ({ inspirationCollectionId, position: index + 1 }));
  const arranged = InspirationActions.onSetInspirationCollectionPositionRequest({ newOrder: positions });
  expect(after(removed[0], arranged).inspirationCollection.userMapping[5]).toEqual([2, 1]);
  // An empty answer counts as an answer: it replaces the order that was held.
  const none = InspirationActions.onGetUserInspirationCollectionsSuccess([], { userId: 5 });
  expect(after(...removed, none).inspirationCollection.userMapping[5]).toEqual([]);
});
