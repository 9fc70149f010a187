import { apiClient } from '#/core/apiClient';
import { RequestError } from '#/core/RequestError';
import { createRunner } from '#/core/runner';
import { createStore } from '#/core/store';
import { UserActions } from '#/features/profile/actions';
import { rootWorkers } from '#/shell/rootWorkers';
import { rootReducers } from '#/shell/slices';
import { CommentActions, FeedActions, LikeActions } from './actions';
import type { FeedItemDTO } from './types';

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

const flush = () => new Promise((resolve) => setTimeout(resolve));

/** The app's store over a service that answers each call when, and with what, the test says. */
function setUp() {
  const calls: { path: string; answer: (data: unknown) => Promise<unknown>; refuse: () => Promise<unknown> }[] = [];
  for (const method of ['get', 'post', 'delete'] as const) {
    jest.spyOn(apiClient, method).mockImplementation(
      (...[path]: [string, ...unknown[]]) =>
        new Promise((resolve, reject) => {
          calls.push({
            path,
            answer: (data) =>
              flush()
                .then(() => resolve({ status: 200, data } as never))
                .then(flush),
            refuse: () =>
              flush()
                .then(() => reject(new RequestError('refused')))
                .then(flush),
          });
        }),
    );
  }
  const store = createStore(rootReducers, createRunner(rootWorkers));
  const call = (path: string) => calls.find((sent) => sent.path.includes(path))!;
  const seen = () => {
    const { feed, zelNow, comment } = store.getState();
    return {
      feed: feed.list.map(({ object }) => object?.id),
      posts: Object.values(zelNow.items).map((item) => [item.id, item.numberOfLikes, item.numberOfComments]),
      stored: feed.list.map(({ object }) => (object as { numberOfLikes?: number }).numberOfLikes),
      comments: comment.entityList['STUDENT_POST-2']?.commentIds,
    };
  };
  return { store, call, seen };
}

const BEFORE = [post(1), post(2), post(3)];
const AFTER = [
  post(9, { numberOfLikes: 0, numberOfComments: 0 }),
  post(1, { loggedInUserLiked: true, numberOfLikes: 5 }),
  post(2, { numberOfComments: 2 }),
];

test.each([
  ['before', BEFORE, [7]],
  ['after', AFTER, [8, 7]],
])('what is done during a refresh stands, whether the service read the feed %s it', async (_, feed, comments) => {
  const { store, call, seen } = setUp();
  store.dispatch(FeedActions.onGetFeedSuccess({ list: BEFORE, page: 0, timestamp: '' }));
  // Under way already when the refresh begins.
  store.dispatch(LikeActions.onCreateLikeRequest(target(1)));
  store.dispatch(FeedActions.onGetFeedRequest({ page: 0 }));
  store.dispatch(CommentActions.onGetEntityCommentsRequest(target(2)));
  store.dispatch(CommentActions.onCreateCommentRequest({ ...target(2), content: 'Hej' }));
  store.dispatch(UserActions.onDeleteStudentPostRequest({ studentPostId: 3 }));
  store.dispatch(UserActions.onCreateStudentPostRequest({ caption: 'Ny' }));
  await call('comment/create').answer({ id: 8, commentId: 8 });
  await call('studentPost/delete').answer('');
  await call('createStudentPost').answer(AFTER[0]);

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

test('a like that is refused during a refresh is not brought back by it', async () => {
  const { store, call, seen } = setUp();
  store.dispatch(FeedActions.onGetFeedRequest({ page: 0 }));
  store.dispatch(FeedActions.onGetFeedSuccess({ list: BEFORE, page: 0, timestamp: '' }));
  store.dispatch(LikeActions.onCreateLikeRequest(target(1)));
  await call('like/create').refuse();
  await call('feed/posts').answer(BEFORE);
  expect(seen().posts[0]).toEqual([1, 4, 1]);
});
