import { layOver } from '../layOver';
import { counter } from './counter';
import { keepChanges, undoChange } from './keepChanges';

for (const field of ['numberOfLikes', 'numberOfComments']) counter(field);

const board = (id: number, title = '') => ({ id, title });
const card = (...objects: unknown[]) => ({ feedPostType: 'courseBuddies', objects });
const [a, b, c] = [1, 2, 3].map((id) => board(id));

test.each<[string, unknown, unknown, unknown, unknown]>([
  ['an edit stays', a, board(1, 'Sea'), board(1), board(1, 'Sea')],
  ['news wins over an edit', a, board(1, 'Sea'), board(1, 'Sky'), board(1, 'Sky')],
  ['a count is not counted twice', { count: 2 }, { count: 3 }, { count: 3 }, { count: 3 }],
  ['a new order stays', [a, b], [b, a], [a, b, c], [b, a, c]],
  ['what was added and has come with the answer stands once', [a], [c, a], [a, c], [a, c]],
  ['an entry of a map is gone', { 1: a, 2: b }, { 2: b }, { 1: board(1), 2: b }, { 2: b }],
  ['a first entry joins those that came', undefined, [b], [a], [b, a]],
  ['another record in the same place is taken whole', a, board(2, 'Sea'), { id: 3 }, { id: 3 }],
  [
    'others’ likes and one’s own are both counted',
    { liked: false, numberOfLikes: 4 },
    { liked: true, numberOfLikes: 5 },
    { liked: false, numberOfLikes: 7 },
    { liked: true, numberOfLikes: 8 },
  ],
  ['a card without an id stands once', [card(a)], [card(board(1, 'Sea'))], [card(a, b)], [card(board(1, 'Sea'), b)]],
])('%s', (_, before, after, answered, expected) => {
  const changes = [{ before: { it: before }, after: { it: after } }];
  expect(keepChanges({ it: after }, { it: answered }, changes)).toEqual({ it: expected });
});

const ticket = { name: 'Ball', price: '250', isFree: false, forMembers: true, clubs: [a], color: ['red'] };
test.each<[string, object, object, object]>([
  ['two fields', { name: 'The ball' }, { price: '300' }, { name: 'The ball', price: '300' }],
  ['one field', { price: '280' }, { price: '300' }, { price: '280' }],
  ['one list', { clubs: [a, b] }, { clubs: [c] }, { clubs: [c, b] }],
  [
    'one entry, the other by removing it',
    { clubs: [board(1, 'Sea')] },
    { clubs: [c] },
    { clubs: [board(1, 'Sea'), c] },
  ],
  ['one choice', { color: ['blue'] }, { color: ['green'] }, { color: ['blue'] }],
  ['a list that is switched off meanwhile', { clubs: [a, b] }, { forMembers: false, clubs: [] }, { clubs: [a, b] }],
  ['a price that would not count any more', { price: '280' }, { isFree: true, price: '0' }, { price: '280' }],
])('a form and a colleague who change %s', (_, typed, others, expected) => {
  const changes = { before: ticket, after: { ...ticket, ...typed } };
  const rules = { switches: { price: 'isFree', clubs: 'forMembers' }, choices: ['color'] };
  expect(layOver({ ...ticket, ...others }, changes, rules)).toEqual({
    ...ticket,
    ...expected,
  });
});

test('several changes are laid over an answer in their order', () => {
  const states = [[a], [b, a], [c, b, a], [c, b]];
  const changes = states.slice(1).map((after, index) => ({ before: states[index], after }));
  const answers = [states[0], states[1], states[2], states[3], [board(4), a]];
  expect(answers.map((answer) => keepChanges(states[3], [...answer], changes))).toEqual([
    ...[1, 2, 3, 4].map(() => [c, b]),
    [c, b, board(4)],
  ]);
});

test('nothing is counted below none when a change is undone', () => {
  const change = { before: { numberOfComments: 1 }, after: { numberOfComments: 2 } };
  expect(undoChange({ numberOfComments: 0 }, change)).toEqual({ numberOfComments: 0 });
});
