import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { Provider } from 'react-redux';
import { createRunner } from '#/core/runner';
import { createStore, setAppStore } from '#/core/store';
import { setLanguage } from '#/i18n';
import { rootReducers } from '#/shell/slices';
import { FeedActions, LikeActions } from './actions';
import { DoubleTap } from './components/DoubleTap';
import { FeedRow } from './components/FeedRow';
import type { FeedItemDTO } from './types';

jest.mock('#/core/navigation/routes', () => ({ useAppNavigation: () => ({}) }));

const post = (id: number): FeedItemDTO => ({
  feedPostType: 'studentPost',
  object: { id, targetEntityType: 'STUDENT_POST', caption: `Post ${id}`, numberOfLikes: 0 } as { id: number },
});

it('draws only the liked card anew, and leaves out an entry that its card cannot draw', async () => {
  await setLanguage('en');
  const store = createStore(rootReducers, createRunner([]));
  setAppStore(store);
  const broken = { feedPostType: 'relatedCompanies', objects: 7 } as unknown as FeedItemDTO;
  const entries = [post(1), broken, post(2)];
  store.dispatch(FeedActions.onGetFeedSuccess({ list: [post(1), post(2)], page: 0, timestamp: '' }));
  const drawn: string[] = [];
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  render(
    <Provider store={store}>
      {entries.map((item, index) => (
        <Profiler key={index} id={String(index)} onRender={(id) => drawn.push(id)}>
          <FeedRow item={item} openUrl={() => undefined} />
        </Profiler>
      ))}
    </Provider>,
  );
  expect(screen.getByText('Post 2')).toBeTruthy();

  drawn.length = 0;
  act(() => void store.dispatch(LikeActions.onCreateLikeRequest({ entityType: 'STUDENT_POST', entityId: 2 })));
  expect(new Set(drawn)).toEqual(new Set(['2']));
  expect(screen.getByText('Likes')).toBeTruthy();
});

it('tells one tap from two', () => {
  jest.useFakeTimers();
  const [once, twice] = [jest.fn(), jest.fn()];
  render(
    <DoubleTap singleTap={once} doubleTap={twice} accessibilityLabel="picture">
      {null}
    </DoubleTap>,
  );
  const tap = () => fireEvent.press(screen.getByLabelText('picture'));
  tap();
  tap();
  act(() => jest.advanceTimersByTime(300));
  expect([once.mock.calls.length, twice.mock.calls.length]).toEqual([0, 1]);
  tap();
  act(() => jest.advanceTimersByTime(300));
  tap();
  screen.unmount();
  jest.advanceTimersByTime(300);
  expect([once.mock.calls.length, twice.mock.calls.length]).toEqual([1, 1]);
});
