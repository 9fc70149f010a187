import { FeedActions } from '#/features/feed/actions';
import { reportError } from '#/platform/crashReports';
import { storage } from '#/platform/storage/storage';
import { rootReducers } from '#/shell/slices';
import { persist, restoreState } from './persistence';
import { createRunner } from './requests/runner';
import { createRootReducer, createStore } from './store';

jest.mock('#/platform/crashReports');

test('what an earlier version of the app has stored in another form costs nothing but itself', async () => {
  const reducer = createRootReducer(rootReducers);
  const first = reducer(undefined, { type: 'start' });
  const hobby = { id: 60, hobbyId: 60, hobbyName: 'Sport' };
  const entries = {
    'root-m2': { characteristics: null, hobbies: { list: [hobby, null] }, experience: [], counties: { list: 5 } },
    user: {
      current: {
        id: 1,
        studentHobbies: null,
        topGivenCharacteristics: [{ id: 23, characteristicName: 'A', count: 2 }],
      },
      memberships: 'none',
    },
    feed: { list: [null, 7, { feedPostType: 'studentPost', object: { id: 1 } }], page: '2' },
    chat: { chatGroups: { 'CHAT-5': { chatGroupId: 5, chatMessages: 7 } } },
    buddy: [],
  };
  for (const [key, entry] of Object.entries(entries)) localStorage.setItem(key, JSON.stringify(entry));

  const { metadata, user, feed, chat, buddy } = await restoreState(reducer);
  expect(metadata).toEqual({ ...first.metadata, hobbies: { list: [hobby] } });
  expect(user.current).toEqual({
    id: 1,
    topGivenCharacteristics: [{ characteristic: { id: 23, characteristicName: 'A' }, count: 2 }],
  });
  expect(user.memberships).toEqual([]);
  expect([feed.list.length, feed.page]).toEqual([1, 0]);
  expect([chat, buddy]).toEqual([first.chat, first.buddy]);
});

test('what a tab of the last student has stored after the next one signed in is not theirs', async () => {
  const reducer = createRootReducer(rootReducers);
  const instance = { authToken: 'token', studentId: 2 };
  localStorage.setItem('secure.authentication', JSON.stringify({ instance }));
  localStorage.setItem('user', JSON.stringify({ current: { id: 1 }, memberships: [{ zelClubId: 3 }] }));
  const { authentication, user } = await restoreState(reducer);
  expect(authentication.instance).toEqual(instance);
  expect([user.current, user.memberships]).toEqual([{}, []]);
});

test('a feed read far down begins with its first posts again, and one that can’t be stored is reported', async () => {
  const reducer = createRootReducer(rootReducers);
  const store = createStore(rootReducers, createRunner([]));
  persist(store, reducer);
  const list = Array.from({ length: 50 }, (_, id) => ({ feedPostType: 'studentPost' as const, object: { id } }));
  const read = async () => {
    store.dispatch(FeedActions.onGetFeedSuccess({ list, page: 4, timestamp: '2026-12-24T12:00:00' } as never, {}));
    await new Promise((resolve) => setTimeout(resolve, 100));
  };

  await read();
  expect(store.getState().feed.list).toHaveLength(50);
  expect((await restoreState(reducer)).feed).toMatchObject({ list: list.slice(0, 20), page: 0, canLoad: true });

  const full = new Error('Full');
  jest.spyOn(storage, 'setItem').mockRejectedValue(full);
  await read();
  expect(reportError).toHaveBeenCalledWith(full);
});
