/*
 * Presses the button twice for a student who has no status in the store, and answers the status
 * request only afterwards. What was dispatched must then be one status request followed by one
 * buddy request.
 */
import { act } from 'react';
import { Provider } from 'react-redux';
import type { RequestAction } from '#/core/actions';
import { drawPage, find } from '#/core/testing/drawPage';
import { UserActions } from '../actions';
import { BuddyButton } from './BuddyButton';

test('a student whose status is asked for first sends one request, however often they press', async () => {
  const sent: RequestAction[] = [];
  const state = { authentication: { instance: { studentId: 1 } }, user: { current: {} } };
  // This store only records what is dispatched, and its state stays the same, so no reply comes
  // until the test calls a `cb` itself.
  const store = { getState: () => state, subscribe: () => () => {}, dispatch: (action: never) => sent.push(action) };
  await drawPage(
    <Provider store={store as never}>
      <BuddyButton buddyRelation="NOT_BUDDY" studentId={2} text={false} />
    </Provider>,
  );
  const press = () => act(async () => find('[role="button"], button').click());
  await press();
  await press();
  // The loop runs over a copy, because answering the status request adds the buddy request to
  // `sent`, and that one must stay unanswered.
  await act(async () => {
    for (const { cb } of [...sent]) cb?.(null, { studentStatus: 'ACTIVE' });
  });
  expect(sent.map(({ type }) => type)).toEqual([
    UserActions.onGetCurrentUserMinimalRequest.type,
    UserActions.onAddBuddyRequest.type,
  ]);
});
