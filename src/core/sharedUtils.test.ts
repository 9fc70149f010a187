import { arrayToObject, calcNewAverageScore, getTourTaken, setTourTaken, validateURL } from './sharedUtils';

test('a tour has a bit of its own', () => {
  expect(getTourTaken(256, 'bottombar-zelNows')).toBe(true);
  expect(getTourTaken(256, 'institution-rating')).toBe(false);
  expect(setTourTaken(5, 'profile-zelCourses')).toBe(7);
  expect(setTourTaken(7, 'profile-zelCourses', false)).toBe(5);
  expect(setTourTaken(undefined, 'search')).toBe(16);
  expect(setTourTaken(5, 'no such tour')).toBe(5);
});

interface Post {
  id?: number;
  caption?: string;
  likes?: number;
}

test('received records keep what is known of them, and bring along no others', () => {
  const state: Record<string, Post> = { 1: { id: 1, caption: 'old', likes: 4 }, 2: { id: 2 } };
  expect(arrayToObject<Post>({ array: [{ id: 1, caption: 'new' }, { id: 0 }, {}, null], state })).toEqual({
    1: { id: 1, caption: 'new', likes: 4 },
  });
  expect(arrayToObject<Post>({ array: [{ id: 9, post: { id: 3 } }, { id: 8 }], subKey: 'post' })).toEqual({
    3: { id: 3 },
  });
  expect(arrayToObject({ array: undefined })).toEqual({});
});

test.each([
  ['club.se', 'http://club.se'],
  ['https://club.se', 'https://club.se'],
  ['Https://club.se', 'Https://club.se'],
  ['', ''],
  [undefined, undefined],
])('the address %p opens as %p', (text, address) => {
  expect(validateURL(text)).toBe(address);
});

test.each([
  [4, 5, 1, true, 1, 4.5],
  [4.5, 5, 2, false, 1, 4],
  [3, 3, 1, false, 1, 0],
  [4, 5, 2, true, 10, 4.33],
])('an average of %p with the score %p', (average, score, count, adding, factor, expected) => {
  expect(calcNewAverageScore(average, score, count, adding, factor)).toBe(expected);
});
