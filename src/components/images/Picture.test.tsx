/*
 * Plays failures, returns to the front and a successful load against `Picture` in a DOM, with fake
 * timers in place of real waiting.
 */
import { act } from 'react';
import { drawPage, find } from '#/core/testing/drawPage';
import { Picture } from './Picture';

/**
 * Wrapped in `act` so that state updates and effects are done before the next check.
 */
const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
const hear = (target: EventTarget, event: string) => act(async () => void target.dispatchEvent(new Event(event)));
const picture = () => document.querySelector('img');

it('asks again for a picture that did not load, ever later, or once the app comes back to the front', async () => {
  jest.useFakeTimers();
  await drawPage(<Picture source="https://service.example/1.png" />);
  // The picture must still be absent one millisecond before the pause ends.
  for (const pause of [1000, 2000, 4000]) {
    await hear(find('img'), 'error');
    await wait(pause - 1);
    expect(picture()).toBeNull();
    await wait(1);
    expect(picture()).not.toBeNull();
  }
  await hear(find('img'), 'error');
  // The next pause would be 8000 ms; no time passes here, so the return alone brings the picture
  // back.
  await hear(document, 'visibilitychange');
  const shown = find('img');
  await hear(shown, 'load');
  await wait(60_000);
  await hear(document, 'visibilitychange');
  // The very same element proves that a loaded picture isn't drawn anew.
  expect(picture()).toBe(shown);
  jest.useRealTimers();
});
