import { act } from 'react';
import { Provider } from 'react-redux';
import { type RequestAction, request } from './requests/actions';
import { RequestError } from './requests/RequestError';
import { drawPage } from './testing/drawPage';
import { type Page, type Pages, usePages } from './usePages';

interface Entry {
  id: number;
  name?: string;
}

/** A list whose pages come when the test says so. */
async function drawMembers(hasTurnover = false) {
  const asked: RequestAction<unknown, Page<Entry>>[] = [];
  const store = { dispatch: (action: never) => asked.push(action), getState: () => ({}), subscribe: () => () => {} };
  const getMembers = request<{ page?: number }, Page<Entry>>('members');
  let members!: Pages<Entry>;
  function Members() {
    members = usePages(getMembers, {}, ({ id }) => id, { hasTurnover });
    return null;
  }
  await drawPage(
    <Provider store={store as never}>
      <Members />
    </Provider>,
  );
  const answer = (content: Entry[], page: Partial<Page<Entry>> = {}) =>
    act(async () => asked.at(-1)?.cb?.(null, { content, number: 0, last: true, ...page }));
  return { pages: () => members, answer, asked };
}

test('a refresh takes back nothing that was done to the list while it was on its way', async () => {
  const { pages, answer } = await drawMembers();
  await answer([{ id: 1 }, { id: 2 }, { id: 3 }]);
  await act(async () => pages().refresh());
  await act(async () => pages().setItems((items) => [{ id: 9 }, ...items.filter(({ id }) => id !== 2)]));
  await answer([{ id: 4 }, { id: 1, name: 'Åsa' }, { id: 2 }, { id: 3 }]);
  expect(pages().items).toEqual([{ id: 9 }, { id: 4 }, { id: 1, name: 'Åsa' }, { id: 3 }]);

  await act(async () => pages().refresh());
  await answer([{ id: 2 }]);
  expect(pages().items).toEqual([{ id: 2 }]);
});

test('nobody is missing from a list that others leave while it is read', async () => {
  const { pages, answer, asked } = await drawMembers();
  const ids = (...all: number[]) => all.map((id) => ({ id }));
  const answerPage = (number: number, content: Entry[], totalElements: number) =>
    answer(content, { number, totalElements, size: 2, last: false });
  await answerPage(0, ids(1, 2), 9);
  await act(async () => pages().setItems((items) => items, 1));
  expect(pages().total).toBe(8);
  await act(async () => pages().loadMore());
  await answerPage(1, ids(3, 4), 9);

  // 1, 2 and 3 go, and 5 while the page before is asked for again.
  await act(async () => pages().loadMore());
  await answerPage(2, ids(8, 9), 6);
  await answerPage(1, ids(7, 8), 5);
  expect(asked.at(-1)?.params).toEqual({ page: 0, again: true });
  await answerPage(0, ids(4, 6), 5);
  expect(pages().items).toEqual(ids(1, 2, 3, 4, 6, 7, 8, 9));
  await act(async () => pages().loadMore());
  expect(asked.at(-1)?.params).toEqual({ page: 3 });
});

test.each([
  [
    'as many came as left',
    true,
    [
      [4, 5],
      [3, 4],
    ],
    4,
    [1, 2, 3, 4, 5],
  ],
  ['somebody came first', false, [[2, 3]], 5, [1, 2, 3]],
  ['nothing has changed', false, [[3, 4]], 4, [1, 2, 3, 4]],
])('a list is read on where it stands when %s', async (_, hasTurnover, answers, totalElements, expected) => {
  const { pages, answer, asked } = await drawMembers(hasTurnover);
  const ids = (all: number[]) => all.map((id) => ({ id }));
  await answer(ids([1, 2]), { last: false, totalElements: 4 });
  await act(async () => pages().loadMore());
  for (const [index, content] of answers.entries()) await answer(ids(content), { number: 1 - index, totalElements });
  expect(pages()).toMatchObject({ items: ids(expected), loadingMore: false });
  expect(asked).toHaveLength(1 + answers.length);
});

test('what comes at the end of a list is no refresh of it', async () => {
  const { pages, answer } = await drawMembers();
  await answer([{ id: 1 }], { last: false, size: 1 });
  await act(async () => pages().loadMore());
  expect(pages()).toMatchObject({ refreshing: false, loadingMore: true });
  await answer([{ id: 2 }], { number: 1 });
  await act(async () => pages().refresh());
  expect(pages()).toMatchObject({ refreshing: true, loadingMore: false });
});

test('a refresh that failed is tried again as one, and not by reading on', async () => {
  const { pages, answer, asked } = await drawMembers();
  await answer([{ id: 1 }], { last: false, size: 1 });
  await act(async () => pages().refresh());
  await act(async () => asked.at(-1)?.cb?.(new RequestError('offline')));
  await act(async () => pages().loadMore());
  expect(asked.at(-1)?.params).toEqual({ page: 0 });
});
