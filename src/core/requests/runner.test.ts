import { failure, request, success } from './actions';
import { AUTHENTICATION, CHAT, FEED, LIKE, SEARCH, USER } from './actionTypes';
import { orFailed } from './lostAnswers';
import { RequestError } from './RequestError';
import { createRunner } from './runner';
import { workers } from './workers';

const Actions = {
  onGetUserRequest: request<{ userId: number; page?: number }, string>(USER.GET_REQUEST),
  onGetUserSuccess: success<string>(USER.GET_SUCCESS),
  onGetUserFailure: failure(USER.GET_FAILURE),
  onSearchRequest: request<{ text: string }, string>(SEARCH.SEARCH_REQUEST),
  onSearchSuccess: success<string>(SEARCH.SEARCH_SUCCESS),
  onLikeRequest: request<{ entityId: number }, string>(LIKE.CREATE_REQUEST),
  onLikeSuccess: success<string>(LIKE.CREATE_SUCCESS),
  onUnlikeRequest: request<{ entityId: number }, string>(LIKE.DELETE_REQUEST),
  onUnlikeSuccess: success<string>(LIKE.DELETE_SUCCESS),
  onFeedRequest: request<Record<string, never>, string>(FEED.GET_REQUEST),
  onMessageRequest: request<{ text: string; chatGroup: { chatGroupId: number } }>(CHAT.CREATE_CHAT_MESSAGE_REQUEST),
};

interface Sent {
  params: unknown;
  answer: (data: string, status?: number) => Promise<void>;
  refuse: (status: number) => Promise<void>;
}

function setUp() {
  const sent: Sent[] = [];
  const put: { type: string }[] = [];
  const call = (params: unknown) =>
    new Promise<{ status: number; data: string }>((resolve, reject) => {
      const settle = async (act: () => void) => {
        act();
        await flush();
      };
      sent.push({
        params,
        answer: (data, status = 200) => settle(() => resolve({ status, data })),
        refuse: (status) => settle(() => reject(new RequestError('refused', { status, data: null }))),
      });
    });
  const send = (params: unknown) => orFailed(() => call(params));
  const runner = createRunner(
    workers(Actions, {
      onGetUserRequest: send,
      onSearchRequest: { send, policy: 'search' },
      onLikeRequest: { send, policy: 'wish' },
      onUnlikeRequest: { send, policy: 'wish' },
      onFeedRequest: send,
      onMessageRequest: { send, target: ({ chatGroup }) => chatGroup.chatGroupId },
    }),
  );
  const next = (action: unknown) => action;
  const dispatch = runner({ dispatch: (action: unknown) => put.push(action as never), getState: () => ({}) } as never)(
    next,
  );
  return { sent, put, dispatch };
}

const flush = async () => {
  for (let turn = 0; turn < 10; turn++) await Promise.resolve();
};

test('reads about different records go on side by side', async () => {
  const { sent, dispatch } = setUp();
  const first = jest.fn();
  const second = jest.fn();
  dispatch(Actions.onGetUserRequest({ userId: 1 }, first));
  dispatch(Actions.onGetUserRequest({ userId: 2 }, second));
  await sent[1].answer('two');
  await sent[0].answer('one');
  expect(first.mock.calls).toEqual([[null, 'one']]);
  expect(second.mock.calls).toEqual([[null, 'two']]);
});

test('an equal read shares the answer, a newer one takes over and settles both', async () => {
  const { sent, put, dispatch } = setUp();
  const callbacks = [jest.fn(), jest.fn(), jest.fn()];
  dispatch(Actions.onGetUserRequest({ userId: 1, page: 0 }, callbacks[0]));
  dispatch(Actions.onGetUserRequest({ userId: 1, page: 0 }, callbacks[1]));
  expect(sent).toHaveLength(1);
  dispatch(Actions.onGetUserRequest({ userId: 1, page: 1 }, callbacks[2]));
  await sent[0].answer('old');
  expect(put).toEqual([]);
  await sent[1].answer('new');
  for (const callback of callbacks) expect(callback.mock.calls).toEqual([[null, 'new']]);
  expect(put).toHaveLength(1);
});

test('who asks again after a change gets no answer from before it', async () => {
  const { sent, dispatch } = setUp();
  const [before, after] = [jest.fn(), jest.fn()];
  dispatch(Actions.onGetUserRequest({ userId: 1 }, before));
  dispatch(Actions.onLikeRequest({ entityId: 1 }));
  await sent[1].answer('liked');
  dispatch(Actions.onGetUserRequest({ userId: 1 }, after));
  await sent[0].answer('old');
  await sent[2].answer('new');
  for (const callback of [before, after]) expect(callback.mock.calls).toEqual([[null, 'new']]);
});

test('changes to one record keep their order and all run to their end', async () => {
  const { sent, dispatch } = setUp();
  const done = jest.fn();
  dispatch(Actions.onLikeRequest({ entityId: 1 }, done));
  dispatch(Actions.onUnlikeRequest({ entityId: 1 }, done));
  dispatch(Actions.onLikeRequest({ entityId: 2 }, done));
  expect(sent.map(({ params }) => params)).toEqual([{ entityId: 1 }, { entityId: 2 }]);
  await sent[0].refuse(500);
  expect(sent).toHaveLength(3);
  await sent[2].answer('unliked');
  await sent[1].answer('liked');
  expect(done).toHaveBeenCalledTimes(3);
});

test('a worker says what its requests are about where their ids do not', async () => {
  const { sent, dispatch } = setUp();
  const message = (chatGroupId: number, text: string) => ({ text, chatGroup: { chatGroupId } });
  dispatch(Actions.onMessageRequest(message(1, 'a')));
  dispatch(Actions.onMessageRequest(message(1, 'b')));
  dispatch(Actions.onMessageRequest(message(2, 'c')));
  expect(sent.map(({ params }) => params)).toEqual([message(1, 'a'), message(2, 'c')]);
});

test('a search waits for quiet, and only the newest text counts', async () => {
  jest.useFakeTimers();
  const { sent, put, dispatch } = setUp();
  dispatch(Actions.onSearchRequest({ text: 'a' }));
  dispatch(Actions.onSearchRequest({ text: 'an' }));
  jest.advanceTimersByTime(300);
  dispatch(Actions.onSearchRequest({ text: 'anna' }));
  jest.advanceTimersByTime(300);
  jest.useRealTimers();
  expect(sent.map(({ params }) => params)).toEqual([{ text: 'an' }, { text: 'anna' }]);
  await sent[1].answer('Anna');
  await sent[0].answer('Anders');
  expect(put).toMatchObject([Actions.onSearchSuccess('Anna', { text: 'anna' })]);
});

test('an app that is too old has done nothing, and read only what it was given', async () => {
  const { sent, dispatch } = setUp();
  const outcome = jest.fn();
  dispatch(Actions.onLikeRequest({ entityId: 1 }, outcome));
  dispatch(Actions.onGetUserRequest({ userId: 1 }, outcome));
  dispatch(Actions.onGetUserRequest({ userId: 2 }, outcome));
  await sent[0].answer('liked', 299);
  await sent[1].answer('', 299);
  await sent[2].answer('Anna', 299);
  const error = expect.any(RequestError);
  expect(outcome.mock.calls).toEqual([[error], [error], [null, 'Anna']]);
});

test('a failure carries the parameters of its request', async () => {
  const { sent, put, dispatch } = setUp();
  dispatch(Actions.onGetUserRequest({ userId: 7 }));
  await sent[0].refuse(404);
  expect(put).toEqual([expect.objectContaining({ type: USER.GET_FAILURE, params: { userId: 7 } })]);
});

test('a refused change is taken back also where its group names no failure', async () => {
  const { sent, put, dispatch } = setUp();
  dispatch(Actions.onLikeRequest({ entityId: 1 }));
  await sent[0].refuse(403);
  expect(put).toEqual([expect.objectContaining({ type: LIKE.CREATE_FAILURE, adjust: expect.any(Function) })]);
});

test('a sign-out stops what runs and what waits', async () => {
  const { sent, put, dispatch } = setUp();
  dispatch(Actions.onGetUserRequest({ userId: 7 }));
  dispatch(Actions.onLikeRequest({ entityId: 1 }));
  dispatch(Actions.onUnlikeRequest({ entityId: 1 }));
  dispatch({ type: AUTHENTICATION.RESET_REQUEST });
  await sent[0].answer('late');
  await sent[1].answer('late');
  expect(sent).toHaveLength(2);
  expect(put).toEqual([]);
});
