import { keepChanges } from './keepChanges';

const board = (id: number, title = '') => ({ id, title });
const [a, b, c] = [1, 2, 3].map((id) => board(id));

test.each<[string, unknown, unknown, unknown, unknown]>([
  ['an edit stays', a, board(1, 'Sea'), board(1), board(1, 'Sea')],
  ['news wins over an edit', a, board(1, 'Sea'), board(1, 'Sky'), board(1, 'Sky')],
  ['a count is not counted twice', { count: 2 }, { count: 3 }, { count: 3 }, { count: 3 }],
  ['a new order stays', [a, b], [b, a], [a, b, c], [b, a, c]],
  ['what was added and has come with the answer stands once', [a], [c, a], [a, c], [a, c]],
  ['an entry of a map is gone', { 1: a, 2: b }, { 2: b }, { 1: board(1), 2: b }, { 2: b }],
  ['a first entry joins those that came', undefined, [b], [a], [b, a]],
])('%s', (_, before, after, answered, expected) => {
  const changes = [{ before: { it: before }, after: { it: after } }];
  expect(keepChanges({ it: after }, { it: answered }, changes)).toEqual({ it: expected });
});
