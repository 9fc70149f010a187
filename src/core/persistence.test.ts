import { rootReducers } from '#/shell/slices';
import { restoreState } from './persistence';
import { createRootReducer } from './store';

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
