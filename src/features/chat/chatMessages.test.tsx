import { act } from 'react';
import { Provider } from 'react-redux';
import { createRunner } from '#/core/requests/runner';
import { createStore, setAppStore } from '#/core/store';
import { drawPage } from '#/core/testing/drawPage';
import { rootReducers } from '#/shell/slices';
import { ChatActions } from './actions';
import { bubbleCorners } from './components/bubbleLook';
import { ChatMessagesList } from './components/ChatMessagesList';
import type { ChatMessageDTO } from './types';

jest.mock('#/core/navigation/routes', () => ({ useAppNavigation: () => ({}) }));
jest.mock('./components/bubbleLook', () => {
  const look = jest.requireActual('./components/bubbleLook');
  return { ...look, bubbleCorners: jest.fn(look.bubbleCorners) };
});

const message = (id: number): ChatMessageDTO => ({
  id,
  chatMessageId: id,
  content: `Message ${id}`,
  created: '2026-12-20 12:00:00',
  student: { studentId: 2 },
  chatGroup: { chatGroupId: 5 },
  sameUserAsPreviousMessage: true,
  closeToPreviousMessage: true,
});

test('a message that arrives draws itself and its neighbour, no other', async () => {
  const store = createStore(rootReducers, createRunner([]));
  setAppStore(store);
  const held = Array.from({ length: 500 }, (_, index) => message(500 - index));
  store.dispatch(ChatActions.onGetChatMessagesSuccess(held, { chatGroupId: 5, page: 0 }));
  await drawPage(
    <Provider store={store}>
      <ChatMessagesList chatGroupId={5} onRetry={() => {}} />
    </Provider>,
  );
  const drawn = jest.mocked(bubbleCorners);
  expect(drawn.mock.calls.length).toBeGreaterThan(5);

  drawn.mockClear();
  await act(
    async () =>
      void store.dispatch(ChatActions.onCreateSingleChatMessageRequest({ message: message(501), currentUserId: 1 })),
  );
  expect(document.body.textContent).toContain('Message 501');
  expect(new Set(drawn.mock.calls.map(([{ ...bubble }]) => 'id' in bubble && bubble.id))).toEqual(new Set([501, 500]));
});
