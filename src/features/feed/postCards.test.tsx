/*
 * Draws feed cards and the tap area on a page and checks how they behave there: which cards are
 * drawn again after a like, what happens to an entry that cannot be drawn, and how taps are told
 * apart. The cards read a real store with the app's own reducers, while its request runner is
 * given no workers.
 */
import { act, Profiler } from 'react';
import { Provider } from 'react-redux';
import { createRunner } from '#/core/requests/runner';
import { createStore, setAppStore } from '#/core/store';
import { drawPage, find } from '#/core/testing/drawPage';
import { setLanguage } from '#/i18n';
import { rootReducers } from '#/shell/slices';
import { FeedActions, LikeActions } from './actions';
import { DoubleTap } from './components/DoubleTap';
import { FeedRow } from './components/FeedRow';
import type { FeedItemDTO } from './types';

// The cards ask for navigation, and there is no navigator around them here.
jest.mock('#/core/navigation/routes', () => ({ useAppNavigation: () => ({}) }));

const post = (id: number): FeedItemDTO => ({
  feedPostType: 'studentPost',
  object: { id, studentPostId: id, targetEntityType: 'STUDENT_POST', caption: `Post ${id}`, numberOfLikes: 0 },
});

it('draws only the liked card anew, and leaves out an entry that its card cannot draw', async () => {
  await setLanguage('en');
  const store = createStore(rootReducers, createRunner([]));
  setAppStore(store);
  // The objects should be a list; a number makes the card fail while it is being drawn.
  const broken = { feedPostType: 'relatedCompanies', objects: 7 } as unknown as FeedItemDTO;
  const entries = [post(1), broken, post(2)];
  store.dispatch(FeedActions.onGetFeedSuccess({ list: [post(1), post(2)], page: 0, timestamp: '' }));
  const drawn: string[] = [];
  // React reports the failing card on the console, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  await drawPage(
    <Provider store={store}>
      {entries.map((item, index) => (
        <Profiler key={index} id={String(index)} onRender={(id) => drawn.push(id)}>
          <FeedRow item={item} openUrl={() => undefined} />
        </Profiler>
      ))}
    </Provider>,
  );
  expect(document.body.textContent).toContain('Post 2');

  // Forgets the first drawing, so that only what the like causes is left.
  drawn.length = 0;
  await act(
    async () => void store.dispatch(LikeActions.onCreateLikeRequest({ entityType: 'STUDENT_POST', entityId: 2 })),
  );
  // The ids are places in `entries`, and place 2 happens to hold post 2. A set is compared because
  // the card may be drawn more than once.
  expect(new Set(drawn)).toEqual(new Set(['2']));
  expect(document.body.textContent).toContain('Likes');
});

it('tells one tap from two, also when they come slowly', async () => {
  const [once, twice] = [jest.fn(), jest.fn()];
  await drawPage(
    <DoubleTap delay={40} singleTap={once} doubleTap={twice} accessibilityLabel="picture">
      {null}
    </DoubleTap>,
  );
  jest.useFakeTimers();
  const tap = () => act(async () => find('[aria-label="picture"]').click());
  // Twice the delay of 40, so a waiting single tap is decided by then.
  const pause = () => act(async () => jest.advanceTimersByTime(80));
  await tap();
  await tap();
  await pause();
  expect([once.mock.calls.length, twice.mock.calls.length]).toEqual([0, 1]);
  await tap();
  await pause();
  await tap();
  await pause();
  // Two taps with a pause between them are two single ones; the double count stays at 1.
  expect([once.mock.calls.length, twice.mock.calls.length]).toEqual([2, 1]);
  jest.useRealTimers();
});
