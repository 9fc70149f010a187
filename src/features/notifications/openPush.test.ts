/*
 * Checks the order of events when a background push starts the app: no request before the start-up
 * is done, and the chat in the store once the handler's promise resolves.
 */
import { getState, setAppStore } from '#/core/store';
import { onPushInBackground } from '#/platform/push';
import { slowService } from '#/shell/testing/slowService';
import { registerBackgroundNotifications } from './openPush';

jest.mock('#/platform/push');

test('a message that starts the app waits for the start-up, and its chat is there before the app may end', async () => {
  const { store, call, calls } = slowService();
  let finishStart = () => {};
  registerBackgroundNotifications(
    new Promise<void>((resolve) => {
      // The store is set before the promise resolves, since the handler reads it as soon as
      // `started` is through.
      finishStart = () => {
        setAppStore(store);
        resolve();
      };
    }),
  );
  const [receive] = jest.mocked(onPushInBackground).mock.lastCall ?? [];
  const handled = receive?.(JSON.stringify({ type: 'ChatMessageDTO', chatGroup: { chatGroupId: 5 } }));
  expect(calls).toHaveLength(0);

  finishStart();
  // A timer runs after the pending promise callbacks, so the handler has moved past `started` by
  // the time its request is answered.
  await new Promise((resolve) => setTimeout(resolve));
  await call('5').answer({ chatGroupId: 5, name: 'Innebandy' });
  await handled;
  expect(getState().chat.chatGroups).toHaveProperty('CHAT-5.name', 'Innebandy');
});
