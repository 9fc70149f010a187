import { nextPicture } from './nextPicture';

const [first, second, third] = [1, 2, 3].map((id) => ({ id }));

test.each([
  ['a picture is found on its board', { id: 2 }, true, [first, second], { id: 2, place: 1 }],
  ['one that its board does not hold stands alone', { id: 2 }, true, [first], { id: 2, place: -1 }],
  ['one that has not come yet is waited for', { id: 2 }, false, [first], { id: 2 }],
  ['the next one takes the place of one that is gone', { id: 2, place: 1 }, false, [first, third], { id: 3, place: 1 }],
  ['after the last one the one before it is shown', { id: 3, place: 2 }, false, [first, second], { id: 2, place: 2 }],
  ['nothing follows the only one', { id: 1, place: 0 }, false, [], undefined],
  ['nothing follows one that stood alone', { id: 2, place: -1 }, false, [first], undefined],
])('%s', (_, shown, isThere, onBoard, expected) => {
  expect(nextPicture(shown, isThere, onBoard)).toEqual(expected);
});
