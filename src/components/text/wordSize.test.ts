import { PixelRatio } from 'react-native';
import { wordSize } from './wordSize';

test.each([1, 1.3, 1.6, 2])('a long word fits into its line where the phone shows texts %d times as large', (scale) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(scale);
  const shownSize = scale * wordSize('Glögg på Arbetsmarknadsdag', { largest: 18, width: 200 });
  expect(0.7 * shownSize * 'Arbetsmarknadsdag'.length).toBeLessThanOrEqual(200);
});
