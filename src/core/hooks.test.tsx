import { act } from 'react';
import { Provider } from 'react-redux';
import { type RequestAction, request } from './actions';
import { type Page, type Pages, usePages } from './hooks';
import { drawPage } from './testing/drawPage';

interface Entry {
  id: number;
  name?: string;
}

test('a refresh takes back nothing that was done to the list while it was on its way', async () => {
  const asked: RequestAction<unknown, Page<Entry>>[] = [];
  const store = { dispatch: (action: never) => asked.push(action), getState: () => ({}), subscribe: () => () => {} };
  const getMembers = request<{ page?: number }, Page<Entry>>('members');
  let members!: Pages<Entry>;
  function Members() {
    members = usePages(getMembers, {});
    return null;
  }
  await drawPage(
    <Provider store={store as never}>
      <Members />
    </Provider>,
  );
  const answer = (content: Entry[]) => act(async () => asked.at(-1)?.cb?.(null, { content, number: 0, last: true }));

  await answer([{ id: 1 }, { id: 2 }, { id: 3 }]);
  await act(async () => members.refresh());
  await act(async () => members.setItems((items) => [{ id: 9 }, ...items.filter(({ id }) => id !== 2)]));
  await answer([{ id: 4 }, { id: 1, name: 'Åsa' }, { id: 2 }, { id: 3 }]);
  expect(members.items).toEqual([{ id: 9 }, { id: 4 }, { id: 1, name: 'Åsa' }, { id: 3 }]);

  await act(async () => members.refresh());
  await answer([{ id: 2 }]);
  expect(members.items).toEqual([{ id: 2 }]);
});
