import { act } from 'react';
import { Provider } from 'react-redux';
import type { RequestAction } from '#/core/actions';
import { RequestError } from '#/core/RequestError';
import { setAppStore } from '#/core/store';
import { drawPage } from '#/core/testing/drawPage';
import { showAlert } from '#/platform/alert';
import { UserActions } from './actions';
import type { CurrentStudent } from './types';
import { useOwnChange } from './useOwnChange';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn() }));

const CREATE = UserActions.onCreateExperienceRequest.type;
const LOOK = UserActions.onGetCurrentUserRequest.type;
const lost = new RequestError('No answer from the service');

test('an addition whose answer was lost is not made twice', async () => {
  let current: CurrentStudent = { workExperiences: [] };
  const sent: RequestAction[] = [];
  const store = {
    dispatch: (action: RequestAction) => sent.push(action),
    getState: () => ({ user: { current } }),
    subscribe: () => () => {},
  } as never;
  setAppStore(store);
  const done = jest.fn();
  let add!: () => void;
  function Form() {
    const [change] = useOwnChange(
      UserActions.onCreateExperienceRequest,
      (_, now, before) => now.workExperiences?.length !== before.workExperiences?.length,
    );
    add = () => change({}, done);
    return null;
  }
  await drawPage(
    <Provider store={store}>
      <Form />
    </Provider>,
  );
  const press = () => act(async () => add());
  const answer = (error: RequestError | null) => act(async () => sent.at(-1)?.cb?.(error));
  const types = () => sent.map(({ type }) => type);

  // Refused, as the record shows: the student is told, and the next press sends it again.
  await press();
  await answer(lost);
  await answer(null);
  expect(showAlert).toHaveBeenCalledTimes(1);
  await press();
  expect(types()).toEqual([CREATE, LOOK, CREATE]);

  // Made, but the connection is gone for the record too: the next press looks first.
  await answer(lost);
  await answer(lost);
  expect(showAlert).toHaveBeenCalledTimes(2);
  expect(done).not.toHaveBeenCalled();
  current = { workExperiences: [{ id: 1 }] };
  await press();
  await answer(null);
  expect(done).toHaveBeenCalledTimes(1);
  expect(types()).toEqual([CREATE, LOOK, CREATE, LOOK, LOOK]);
});
