import { forgetTap, holdSecondTap, isSecondTap } from './secondTap';

jest.useFakeTimers();
beforeEach(() => {
  jest.advanceTimersByTime(1000);
  forgetTap();
  isSecondTap(100, 600);
});

const BAR = 700;

test.each<[string, boolean, () => void]>([
  ['quick taps on a counter', false, () => {}],
  ['something has come', true, () => holdSecondTap()],
  [
    'it has been there for a while',
    false,
    () => {
      holdSecondTap();
      jest.advanceTimersByTime(500);
    },
  ],
  ['a bar has come below a switch', false, () => holdSecondTap(BAR)],
  [
    'the finger has been elsewhere meanwhile',
    false,
    () => {
      holdSecondTap();
      isSecondTap(350, 40);
    },
  ],
  [
    'the finger presses what has come, and once more',
    false,
    () => {
      isSecondTap(100, 40);
      holdSecondTap();
      isSecondTap(100, 600);
    },
  ],
  [
    'a key led back to where the finger was',
    false,
    () => {
      forgetTap();
      holdSecondTap();
    },
  ],
])('%s', (_, isDropped, happen) => {
  happen();
  expect(isSecondTap(110, 590)).toBe(isDropped);
});
