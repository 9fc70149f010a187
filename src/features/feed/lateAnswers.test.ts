/*
 * Plays the store against a slow service whose calls stay open until the test answers or refuses
 * them, so that answers land in an order the test picks. Most of the tests dispatch requests,
 * settle the open calls one after another and then read the state the app is left with. They hold
 * the app to one idea: what the student did last stands, whether an older read arrives late, a
 * call is lost or a change is refused. A change that is finally refused leaves no trace, and
 * nothing is counted or listed twice.
 */
import { CourseActions } from '#/features/education/actions';
import { UserActions } from '#/features/profile/actions';
import type { BuddyRelation } from '#/features/profile/types';
import { slowService } from '#/shell/testing/slowService';
import { CommentActions, FeedActions, InspirationActions, LikeActions } from './actions';
import type { FeedItemDTO } from './types';

/**
 * The number serves as both ids of the post. Four likes and one comment are the starting counts
 * that the expected numbers below build on, unless `fields` overrides them.
 */
const post = (id: number, fields = {}): FeedItemDTO => ({
  feedPostType: 'studentPost',
  object: {
    id,
    studentPostId: id,
    targetEntityType: 'STUDENT_POST',
    numberOfLikes: 4,
    numberOfComments: 1,
    ...fields,
  },
});
const target = (entityId: number) => ({ entityType: 'STUDENT_POST', entityId });

/**
 * The default list stands further down as a constant, which works because it is read when a test
 * calls this and not when the function is defined.
 */
function setUp(list = BEFORE) {
  const service = slowService();
  const { store } = service;
  store.dispatch(FeedActions.onGetFeedSuccess({ list, page: 0, timestamp: '' }));
  // Posts 1 and 2 get an empty last page of comments, so a comment list is already held for them
  // when a new comment is made.
  for (const id of [1, 2]) {
    store.dispatch(CommentActions.onGetEntityCommentsSuccess({ content: [], number: 0, last: true }, target(id)));
  }
  // Reads the state anew at each call. Likes are looked up twice, in the shared post items and in
  // the feed's own list, because the two must agree.
  const seen = () => {
    const { feed, zelNow, comment } = store.getState();
    return {
      feed: feed.list.map(({ object }) => object?.id),
      posts: Object.values(zelNow.items).map((item) => [item.id, item.numberOfLikes, item.numberOfComments]),
      stored: feed.list.map(({ object }) => (object as { numberOfLikes?: number }).numberOfLikes),
      comments: comment.entityList['STUDENT_POST-2']?.commentIds,
    };
  };
  return { ...service, seen };
}

/**
 * The feed as the service has it before the changes of the next test: posts 1 to 3 with untouched
 * counts.
 */
const BEFORE = [post(1), post(2), post(3)];
/**
 * The same feed once those changes are in: 9 is created, 3 is deleted, the like makes 5 of 4 on
 * post 1, and the comment makes 2 of 1 on post 2.
 */
const AFTER = [
  post(9, { numberOfLikes: 0, numberOfComments: 0 }),
  post(1, { loggedInUserLiked: true, numberOfLikes: 5 }),
  post(2, { numberOfComments: 2 }),
];

// Both rows must end in the same state. Comment 7 is there either way, while 8 is the student's
// own and is missing from the answer that was read too early.
test.each([
  ['before', BEFORE, [7]],
  ['after', AFTER, [8, 7]],
])('what is done during a refresh stands, whether the service read the feed %s it', async (_, feed, comments) => {
  const { store, call, seen } = setUp();
  // Under way already when the refresh begins.
  store.dispatch(LikeActions.onCreateLikeRequest(target(1)));
  // Both reads begin before the comment, the deletion and the new post, so their answers may or
  // may not contain these.
  store.dispatch(FeedActions.onGetFeedRequest({ page: 0 }));
  store.dispatch(CommentActions.onGetEntityCommentsRequest(target(2)));
  store.dispatch(CommentActions.onCreateCommentRequest({ ...target(2), content: 'Hej' }));
  store.dispatch(UserActions.onDeleteStudentPostRequest({ studentPostId: 3 }));
  store.dispatch(UserActions.onCreateStudentPostRequest({ caption: 'Ny' }));
  // These three changes are settled while the feed is still open, so its answer comes after them
  // and could undo them.
  await call('comment/create').answer({ id: 8, commentId: 8 });
  await call('studentPost/delete').answer('');
  await call('createStudentPost').answer(AFTER[0]);

  // The like on post 1 is still unanswered here. Over the early feed it has to be added, 4 + 1 =
  // 5; the late feed says 5 and already liked, and must stay at 5.
  await call('feed/posts').answer(feed);
  await call('comment/get').answer({ content: comments.map((id) => ({ id })), number: 0, last: true });
  await call('like/create').answer('');
  expect(seen()).toEqual({
    feed: [9, 1, 2],
    posts: expect.arrayContaining([
      [1, 5, 1],
      [2, 4, 2],
    ]),
    stored: [0, 5, 4],
    comments: [8, 7],
  });
});

// The feed was asked for before the like, and the refusal comes before the feed's answer. The like
// shown meanwhile must be gone for good, leaving 4 and not 5.
test('a like that is refused during a refresh is not brought back by it', async () => {
  const { store, call, seen } = setUp();
  store.dispatch(FeedActions.onGetFeedRequest({ page: 0 }));
  store.dispatch(LikeActions.onCreateLikeRequest(target(1)));
  await call('like/create').refuse(409);
  await call('feed/posts').answer(BEFORE);
  expect(seen().posts[0]).toEqual([1, 4, 1]);
});

/**
 * Made once and dispatched as often as a row needs, so a row with two likes sends the same action
 * object twice.
 */
const [LIKE, UNLIKE] = [LikeActions.onCreateLikeRequest, LikeActions.onDeleteLikeRequest].map((make) =>
  make(target(1)),
);
/**
 * Passed to `refuse` as the status: a call that ended without any word from the service, as
 * opposed to 409 or 404.
 */
const lost = undefined;

// In the first row three presses need only two calls: the first is lost, and the second asks for
// the state wanted by then, which is liked, so 4 becomes 5. In the second row one call is enough,
// since the last press wants what that call has already brought about. A refusal with 409 leaves
// what was last confirmed, and 404 ends the matter with no further call.
test.each([
  // what was pressed, how the calls ended, how many likes there are then
  ['the first is lost', [LIKE, UNLIKE, LIKE], [lost, 200], 5],
  ['all asks for what was done', [LIKE, UNLIKE, LIKE], [200], 5],
  ['the second is refused', [LIKE, UNLIKE], [200, 409], 5],
  ['a second try is the last', [LIKE, UNLIKE], [lost, lost, lost], 4],
  ['only an answer is lost', [LIKE], [lost, 200], 5],
  ['the post is gone', [LIKE, UNLIKE], [404], 4],
])('of several likes in a row the last counts: %s', async (_, presses, outcomes, likes) => {
  const { store, calls, seen } = setUp();
  for (const press of presses) store.dispatch(press);
  for (const [index, status] of outcomes.entries()) {
    // Calls for one post go out one at a time: the next may appear only after the one before it
    // has ended.
    expect(calls).toHaveLength(index + 1);
    await (status === 200 ? calls[index].answer('') : calls[index].refuse(status));
  }
  // Nothing more may be sent after the last outcome, so a lost call is not tried again without
  // end.
  expect(calls).toHaveLength(outcomes.length);
  expect(seen()).toMatchObject({ posts: expect.arrayContaining([[1, likes, 1]]), stored: [likes, 4, 4] });
});

test('who asked to be buddies and took it back is no buddy when neither arrived', async () => {
  const { store, calls } = slowService();
  const change = (currentBuddyRelation: BuddyRelation, expectedBuddyRelation: BuddyRelation) => ({
    targetStudentId: 2,
    requesterStudentId: 1,
    currentBuddyRelation,
    expectedBuddyRelation,
  });
  store.dispatch(UserActions.onGetUserSuccess({ id: 2, studentId: 2, buddyRelation: 'NOT_BUDDY' }));
  store.dispatch(UserActions.onAddBuddyRequest(change('NOT_BUDDY', 'PENDING_REQUEST')));
  // This change names a pending request as its starting point, though the service never confirmed
  // one. Falling back to that when the call fails would leave the pending state standing, so the
  // fallback has to be the last confirmed relation.
  store.dispatch(UserActions.onUnBuddyRequest(change('PENDING_REQUEST', 'NOT_BUDDY')));
  await calls[0].refuse();
  await calls[1].refuse();
  expect(store.getState().user.items[2].buddyRelation).toBe('NOT_BUDDY');
});

describe('the student’s own record', () => {
  const me = {
    id: 1,
    studentId: 1,
    workExperiences: [{ id: 4 }, { id: 5 }],
    inspirationCollections: [{ id: 7, title: 'Sea' }],
  };
  const start = () => {
    const service = slowService();
    service.store.dispatch(UserActions.onGetCurrentUserSuccess(me));
    const own = () => service.store.getState().user.current;
    return { ...service, own };
  };
  // Board 7 is the one in `me`, where it is called Sea.
  const rename = (title: string) =>
    InspirationActions.onUpdateInspirationCollectionRequest({ collectionId: 7, title, hobbyId: 1 });

  test('comes with the answer to one change, and keeps another made meanwhile', async () => {
    const { store, call, own } = start();
    store.dispatch(UserActions.onSetCharacteristicsRequest([{ characteristicId: 23 }]));
    store.dispatch(UserActions.onDeleteExperienceRequest({ workExperienceId: 4 }));
    await call('deleteWorkExperience').answer('');
    // The answer is the whole record and still lists experience 4, as if read before the deletion.
    // Taking it over as it is would bring 4 back.
    await call('setCharacteristics').answer({ ...me, characteristics: [{ id: 23 }] });
    expect(own()).toMatchObject({ workExperiences: [{ id: 5 }], characteristics: [{ id: 23 }] });
  });

  test('holds what is new once, though it was fetched before the change was answered', async () => {
    const { store, call, own } = start();
    store.dispatch(InspirationActions.onCreateInspirationCollectionRequest({ title: 'Sky', hobbyId: 1 }));
    store.dispatch(UserActions.onCreateExperienceRequest({ title: 'Bar' }));
    store.dispatch(UserActions.onGetCurrentUserRequest());
    await call('student/current').answer({
      ...me,
      workExperiences: [{ id: 6 }, ...me.workExperiences],
      inspirationCollections: [...me.inspirationCollections, { id: 8, title: 'Sky' }],
    });
    // The fetched record already holds board 8 and experience 6, so these answers must find them
    // there and not add them again.
    await call('createInspirationCollection').answer({ id: 8, title: 'Sky' });
    await call('createWorkExperience').answer({ id: 6 });
    expect(own().inspirationCollections?.map(({ id }) => id)).toEqual([7, 8]);
    // The new experience stands first and the new board last, just as the fetched record had them.
    expect(own().workExperiences?.map(({ id }) => id)).toEqual([6, 4, 5]);
  });

  test('keeps the newer of two names when the older is refused, and has the first one back without either', async () => {
    const { store, calls, own } = start();
    const title = () => own().inspirationCollections?.[0].title;
    store.dispatch(rename('Lake'));
    store.dispatch(rename('Pond'));
    // Lake is refused while Pond is still undecided, so the name on show must not jump back to
    // Sea.
    await calls[0].refuse(400);
    expect(title()).toBe('Pond');
    // With both refused the name returns to Sea, the last one confirmed, and not to Lake, which
    // Pond had replaced.
    await calls[1].refuse(400);
    expect(title()).toBe('Sea');
  });

  test('keeps the newer of two orders when the older is refused', async () => {
    const { store, calls, own } = start();
    const boards = [7, 8, 9].map((id) => ({ id }));
    store.dispatch(UserActions.onGetCurrentUserSuccess({ ...me, inspirationCollections: boards }));
    // The place in the argument list becomes the position: 8, 7, 9 gives board 8 position 0, board
    // 7 position 1 and board 9 position 2.
    const arrange = (...ids: number[]) =>
      store.dispatch(
        InspirationActions.onSetInspirationCollectionPositionRequest({
          newOrder: ids.map((inspirationCollectionId, position) => ({ inspirationCollectionId, position })),
        }),
      );
    const order = () => own().inspirationCollections?.map(({ id }) => id);
    arrange(8, 7, 9);
    arrange(9, 8, 7);
    await calls[0].refuse(400);
    expect(order()).toEqual([9, 8, 7]);
    await calls[1].refuse(400);
    expect(order()).toEqual([7, 8, 9]);
  });
});

// A first try without an answer may still have reached the service. A 404 on the second then means
// that the thing is gone, which is what was wanted, so it counts as success.
test.each([
  ['an experience', UserActions.onDeleteExperienceRequest({ workExperienceId: 4 })],
  ['a board', InspirationActions.onDeleteInspirationCollectionRequest({ inspirationCollectionId: 7 })],
  ['a picture', InspirationActions.onDeleteInspirationRequest({ collectionId: 7, inspirationId: 70 })],
])('%s is deleted, though only the second try is answered', async (_, deletion) => {
  const { store, calls } = slowService();
  const outcome = jest.fn();
  store.dispatch({ ...deletion, cb: outcome });
  await calls[0].refuse();
  await calls[1].refuse(404);
  // The callback runs once, after the second try, with no error and no result; the lost first try
  // is not reported.
  expect(outcome.mock.calls).toEqual([[null, null]]);
});

// The same for saving: the lost try stays silent, and the callback gets the second answer as its
// result, once.
test.each([
  ['courses', CourseActions.onUpdateStudentCoursesRequest({ courses: [], isMultipleEdit: true })],
  ['an experience', UserActions.onUpdateExperienceRequest({ workExperienceId: 4 })],
  ['a board', InspirationActions.onUpdateInspirationCollectionRequest({ collectionId: 7, title: 'Sky', hobbyId: 1 })],
  ['the order of the boards', InspirationActions.onSetInspirationCollectionPositionRequest({ newOrder: [] })],
])('%s: saved, though only the second try is answered', async (_, change) => {
  const { store, calls } = slowService();
  const outcome = jest.fn();
  store.dispatch({ ...change, cb: outcome });
  await calls[0].refuse();
  await calls[1].answer({});
  expect(outcome.mock.calls).toEqual([[null, {}]]);
});

// In the first row the feed already counts the new comment, so 2 stays 2 when its answer comes. In
// the second the feed knows neither change: 7 likes and the student's own make 8, and 1 comment
// becomes 2.
test.each([
  ['a comment is counted once, though the feed had it before its answer', 4, 2, [4, 2]],
  ['others’ likes come on top of one’s own', 7, 1, [8, 2]],
])('%s', async (_, numberOfLikes, numberOfComments, counts) => {
  const { store, call, seen } = setUp();
  // Only the second row brings more than the starting 4 likes, and only there does the student
  // like the post. That call is left open to the end.
  if (numberOfLikes > 4) store.dispatch(LikeActions.onCreateLikeRequest(target(1)));
  store.dispatch(CommentActions.onCreateCommentRequest({ ...target(1), content: 'Hej' }));
  store.dispatch(FeedActions.onGetFeedRequest({ page: 0 }));
  await call('feed/posts').answer([post(1, { numberOfLikes, numberOfComments })]);
  await call('comment/create').answer({ id: 8, commentId: 8 });
  expect(seen().posts[0]).toEqual([1, ...counts]);
});
