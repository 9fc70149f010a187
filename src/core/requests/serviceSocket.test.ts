/** @jest-environment node */
import SockJS from 'sockjs-client';
import { setAppStore } from '../store';
import { listenToService } from './serviceSocket';

jest.mock('sockjs-client', () => jest.fn());

/** Opens, and never says a word. */
function silentSocket() {
  const socket = {
    readyState: 0,
    onopen: () => {},
    onclose: (_: object) => {},
    send: () => {},
    close() {
      socket.readyState = 3;
      socket.onclose({});
    },
  };
  // Opening waits for a later tick, since the client first has to put its own handlers over these
  // empty ones.
  setTimeout(() => {
    socket.readyState = 1;
    socket.onopen();
  });
  return socket;
}

test('a service that stays silent counts as failed, and is asked ever more rarely', async () => {
  jest.useFakeTimers();
  setAppStore({ getState: () => ({ authentication: {} }) } as never);
  // The list of calls is live, so its length, read twice below, counts attempts as they are made.
  const attempts = jest.mocked(SockJS).mockImplementation(silentSocket as never).mock.calls;
  const onState = jest.fn();
  const onOnlyState = jest.fn();
  const stop = listenToService({ destination: '/a', onMessage: () => {}, onState });
  listenToService({ destination: '/a', onMessage: () => {}, onState: onOnlyState, reconnects: false });
  // Eleven seconds are past the 10 of a single try and short of the 30 granted to a listener that
  // reconnects.
  await jest.advanceTimersByTimeAsync(11_000);
  expect(onOnlyState.mock.calls).toEqual([['failed']]);
  expect(onState).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(20_000);
  expect(onState.mock.calls).toEqual([['failed']]);

  // By the end of this stretch the pause, at first 1 to 3 seconds, has doubled up to its limit of
  // 30.
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  const before = attempts.length;
  await jest.advanceTimersByTimeAsync(10 * 60_000);
  // Half a minute of silence, then half a minute of rest.
  expect(attempts.length - before).toBe(10);
  stop();
  jest.useRealTimers();
});
