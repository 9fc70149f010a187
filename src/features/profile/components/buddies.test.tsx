/*
 * Tests the buddy button and the buddy list against a store with the real user and buddy reducers.
 * The store's only middleware writes requests down and passes them on, so a test plays the service
 * itself by calling the `cb` of a recorded action. Most checks compare the types sent, in order,
 * so an extra request fails them as well as a missing one.
 */
import { combineReducers, configureStore, type Middleware, Tuple } from '@reduxjs/toolkit';
import { act } from 'react';
import { Provider } from 'react-redux';
import { useAppSelector } from '#/core/hooks';
import type { RequestAction } from '#/core/requests/actions';
import { RequestError } from '#/core/requests/RequestError';
import { buddySelector } from '#/core/selectors';
import { drawPage, find } from '#/core/testing/drawPage';
import '#/platform/window/tapListener';
import { BuddyActions, UserActions } from '../actions';
import { buddyReducer } from '../buddySlice';
import type { BuddyRelation } from '../types';
import { userReducer } from '../userSlice';
import { BuddyButton } from './BuddyButton';
import { BuddyList } from './BuddyList';

/**
 * The student whose button is drawn; the current user is 1.
 */
const OTHER = 2;

/** A store that knows some students, and writes down what is asked of the service. */
function createStore(buddyRelation: BuddyRelation, studentStatus = 'ACTIVE') {
  const sent: RequestAction[] = [];
  const record: Middleware = () => (next) => (action) => {
    // Only requests are kept. The success actions that fill the store below are not recorded, so
    // `sent[0]` is the first thing the drawn components ask for.
    if (String((action as RequestAction).type).endsWith('_REQUEST')) sent.push(action as RequestAction);
    return next(action);
  };
  const store = configureStore({
    reducer: combineReducers({
      user: userReducer,
      buddy: buddyReducer,
      // The same answer whatever the action: student 1 is signed in.
      authentication: () => ({ instance: { studentId: 1 } }),
    }),
    // What this returns is the whole chain, so the toolkit's default middleware is left out.
    middleware: () => new Tuple(record),
  });
  // The students share one relation, and `id` equals `studentId`, so they are found alike by
  // either. They are stored as a map from id to student.
  const students = [OTHER, 3, 4].map((id) => ({ id, studentId: id, fullName: `Bo ${id}`, buddyRelation }));
  store.dispatch(UserActions.onGetCurrentUserSuccess({ id: 1, studentId: 1, studentStatus }));
  store.dispatch(
    BuddyActions.onGetBuddiesSuccess(Object.fromEntries(students.map((student) => [student.id, student]))),
  );
  return { store, sent, typesSent: () => sent.map(({ type }) => type) };
}

/**
 * Reads the relation from the store, as a real parent would, so the button is drawn anew when a
 * reducer changes it.
 */
function ShownButton() {
  const { buddyRelation } = useAppSelector((state) => buddySelector(state, OTHER));
  return <BuddyButton buddyRelation={buddyRelation} studentId={OTHER} text={false} />;
}

/**
 * The async `act` lets pending updates settle before the test goes on.
 */
const press = () => act(async () => find('[role="button"], button').click());

describe('the button', () => {
  async function draw(...state: Parameters<typeof createStore>) {
    const service = createStore(...state);
    await drawPage(
      <Provider store={service.store}>
        <ShownButton />
      </Provider>,
    );
    return service;
  }

  // The status `NONE` makes the first press ask for the status, and the second must add nothing.
  // Only the answer `ACTIVE`, given through `cb`, leads to the request to become buddies.
  test('a student whose status is asked for first sends one request, however often they press', async () => {
    const { sent, typesSent } = await draw('NOT_BUDDY', 'NONE');
    await press();
    await press();
    await act(async () => sent[0].cb?.(null, { studentStatus: 'ACTIVE' }));
    expect(typesSent()).toEqual([UserActions.onGetCurrentUserMinimalRequest.type, UserActions.onAddBuddyRequest.type]);
  });

  test('a double tap on "Decline" does not ask the same student to become buddies', async () => {
    const { typesSent } = await draw('PENDING_RESPONSE');
    for (let taps = 0; taps < 2; taps++) {
      const tap = new MouseEvent('click', { bubbles: true, cancelable: true, detail: 1 });
      // The button is looked up again for each tap, so the second one hits whatever the first has
      // left on the page.
      await act(async () => find('[role="button"], button').dispatchEvent(tap));
    }
    expect(typesSent()).toEqual([UserActions.onUnBuddyRequest.type]);
  });

  test.each([404, 409])('after a %i the student is fetched, to show how things stand', async (status) => {
    const { sent, typesSent } = await draw('NOT_BUDDY');
    await press();
    // The first argument of `cb` is the error. With either status the request for the student must
    // follow the failed one.
    await act(async () => sent[0].cb?.(new RequestError('late', { status, data: '' })));
    expect(typesSent()).toEqual([UserActions.onAddBuddyRequest.type, UserActions.onGetUserRequest.type]);
  });
});

test('a list draws only the student anew who has changed', async () => {
  const { store } = createStore('NOT_BUDDY');
  const drawn: number[] = [];
  await drawPage(
    <Provider store={store}>
      <BuddyList
        vertical
        studentIdList={[OTHER, 3, 4]}
        renderActionButton={({ id }) => {
          drawn.push(id);
          return null;
        }}
      />
    </Provider>,
  );
  // Forgets the first drawing, so that only what is drawn after the dispatch counts.
  drawn.length = 0;
  // Student 3 goes from `NOT_BUDDY` to `BUDDY`. The rows of 2 and 4 must stay untouched, and that
  // of 3 be drawn exactly once.
  await act(async () => store.dispatch(UserActions.onGetUserSuccess({ id: 3, studentId: 3, buddyRelation: 'BUDDY' })));
  expect(drawn).toEqual([3]);
});
