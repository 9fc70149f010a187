/*
 * Runs the feed's hooks, useFeed and useFeedPages, in a drawn button against a real store and a
 * made-up service. Each test calls restart, which fills the store as an earlier run would have
 * left it and then draws the button. From there a click reads on, and focus and blur begin and end
 * the reading. The tests compare the button's text, which is the ids in the order shown, and in
 * one case the page numbers the service was asked for.
 */
import { act } from 'react';
import { Provider } from 'react-redux';
import { createRunner } from '#/core/requests/runner';
import { workers } from '#/core/requests/workers';
import { createStore, dispatch, setAppStore } from '#/core/store';
import { drawPage, find } from '#/core/testing/drawPage';
import { UserActions } from '#/features/profile/actions';
import { rootReducers } from '#/shell/slices';
import { FeedActions } from './actions';
import type { FeedItemDTO } from './types';
import { useFeed } from './useFeed';
import { useFeedPages } from './useFeedPages';

const entry = (id: number): FeedItemDTO => ({
  feedPostType: 'studentPost',
  object: { id, studentPostId: id, targetEntityType: 'STUDENT_POST' },
});
/**
 * The Swedish locale writes a date as 2026-05-01 11:55:00, so only the blank has to become a T.
 * The result is Stockholm's wall clock without a zone, the form that lastFetched holds.
 */
const time = (minutesAgo: number) =>
  new Date(Date.now() - minutesAgo * 60_000).toLocaleString('sv', { timeZone: 'Europe/Stockholm' }).replace(' ', 'T');

/** What the service has by now: two posts a page, the newest first. */
const POSTS = [9, 8, 7, 6, 5, 4, 3, 2, 1].map(entry);

/** Read while it has the focus. */
function Feed() {
  const { list, onReading, ...pages } = useFeed();
  const { refreshFailure, loadMore } = useFeedPages(pages, list.length);
  return (
    <button type="button" onClick={loadMore} onFocus={() => onReading(true)} onBlur={() => onReading(false)}>
      {[...list.map(({ object }) => object?.id), refreshFailure && 'and older'].filter(Boolean).join(' ')}
    </button>
  );
}

/**
 * A connection that rejects makes the request fail, and one that stays pending holds the answer
 * back. The array returned keeps growing, so a test can look at it again after reading on.
 */
async function restart(minutesAgo: number, connection = Promise.resolve()) {
  const asked: unknown[] = [];
  const routes = workers(FeedActions, {
    onGetFeedRequest: {
      // Page 1 is slice(2, 4), which gives 7 and 6; page 4 holds only 1. The number is noted
      // before the wait, so requests that fail count too.
      send: async ({ page = 0 }) => {
        asked.push(page);
        await connection;
        const list = POSTS.slice(2 * page, 2 * page + 2);
        return { status: 200, data: { list, page, timestamp: time(0) } };
      },
      policy: 'read',
    },
  });
  const store = createStore(rootReducers, createRunner(routes));
  setAppStore(store);
  // The last run ended with two pages, before 9, 8 and 7 were written.
  const stored = { page: 1, timestamp: time(minutesAgo) };
  // Page 0 must go first, because it replaces the list while page 1 is added to it.
  store.dispatch(FeedActions.onGetFeedSuccess({ ...stored, page: 0, list: [6, 5].map(entry) }));
  store.dispatch(FeedActions.onGetFeedSuccess({ ...stored, list: [4, 3].map(entry) }));
  await drawPage(
    <Provider store={store}>
      <Feed />
    </Provider>,
  );
  return asked;
}
const shown = () => find('button').textContent;
const readOn = () => act(async () => find('button').click());

it('goes on after a restart where the stored pages end, past a page that holds only known posts', async () => {
  const asked = await restart(5);
  expect([shown(), asked]).toEqual(['6 5 4 3', []]);
  await readOn();
  // Page 2 is 5 and 4, both known, so page 3 is asked for in the same go and brings 2.
  expect([shown(), asked]).toEqual(['6 5 4 3 2', [2, 3]]);
  await readOn();
  expect([shown(), asked]).toEqual(['6 5 4 3 2 1', [2, 3, 4]]);
});

it('moves nothing that is read, and has what is new at the top afterwards', async () => {
  await restart(5);
  act(() => find('button').focus());
  const texts = [
    UserActions.onCreateStudentPostSuccess(entry(10) as never),
    UserActions.onDeleteStudentPostSuccess({ id: 5, targetEntityType: 'STUDENT_POST' }),
    FeedActions.onGetFeedSuccess({ page: 0, timestamp: time(0), list: [10, 9, 6].map(entry) }),
  ].map((action) => {
    act(() => void dispatch(action));
    return shown();
  });
  // The slice puts 10 first and drops 4 and 3 with the new first page, yet the reader sees
  // additions only at the end. A deletion shows at once.
  expect(texts).toEqual(['6 5 4 3 10', '6 4 3 10', '6 4 3 10 9']);
  act(() => find('button').blur());
  expect(shown()).toBe('10 9 6');
});

it('shows an old feed only when there is no newer one to be had soon', async () => {
  await restart(20);
  expect(shown()).toBe('9 8');
  await restart(20, Promise.reject(new Error('No connection')));
  expect(shown()).toBe('6 5 4 3 and older');

  // The clock is replaced before the drawing, so that the wait begun there can be moved on by
  // hand.
  jest.useFakeTimers();
  let answer = () => {};
  await restart(
    20,
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  expect(shown()).toBe('');
  await act(async () => jest.advanceTimersByTime(5000));
  expect(shown()).toBe('6 5 4 3');
  await act(async () => answer());
  expect(shown()).toBe('9 8');
  jest.useRealTimers();
});
