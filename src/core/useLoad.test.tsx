import { act, useState } from 'react';
import { Provider } from 'react-redux';
import { showAlert } from '#/platform/window/alert';
import { RequestError } from './requests/RequestError';
import { drawPage } from './testing/drawPage';
import { useLoad } from './useLoad';

jest.mock('#/platform/window/alert', () => ({ showAlert: jest.fn() }));

test('only a refresh that was asked for is told when it fails, and only on its screen', async () => {
  const dispatch = jest.fn();
  const store = { dispatch, getState: () => ({}), subscribe: () => () => {} };
  const fail = () => act(async () => dispatch.mock.lastCall[0].cb(new RequestError('Lost')));
  let screen!: { load: () => void };
  let leave!: () => void;
  function Screen() {
    screen = useLoad('club', (cb) => ({ type: 'get', cb }), true);
    return null;
  }
  function Stack() {
    const [isOpen, setOpen] = useState(true);
    leave = () => setOpen(false);
    return isOpen && <Screen />;
  }
  await drawPage(
    <Provider store={store as never}>
      <Stack />
    </Provider>,
  );
  await fail();
  expect(showAlert).not.toHaveBeenCalled();
  await act(async () => screen.load());
  await fail();
  expect(showAlert).toHaveBeenCalledTimes(1);
  await act(async () => screen.load());
  await act(async () => leave());
  await fail();
  expect(showAlert).toHaveBeenCalledTimes(1);
});
