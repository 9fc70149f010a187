/*
 * Runs `keptArea` and then `storedSize` on its result, as both pickers do.
 */
import { keptArea, storedSize } from './pictureSize';

// For the crop, (3000 - 1501) / 2 is 749.5, rounded down to 749. For the strip, 2 * 1080 / 5000 is
// 0.432, which would round to no height at all.
test.each([
  ['a wide picture shrinks in proportion', 3000, 1500, false, { x: 0, y: 0 }, { width: 1080, height: 540 }],
  ['a crop keeps the middle', 3000, 1501, true, { x: 749, y: 0 }, { width: 1080, height: 1080 }],
  ['a tall crop keeps the middle', 600, 900, true, { x: 0, y: 150 }, { width: 600, height: 600 }],
  ['a small picture is not blown up', 40, 30, false, { x: 0, y: 0 }, { width: 40, height: 30 }],
  ['a thin strip keeps a pixel', 5000, 2, false, { x: 0, y: 0 }, { width: 1080, height: 1 }],
])('%s', (_case, width, height, crop, corner, size) => {
  const area = keptArea(width, height, crop);
  expect(area).toMatchObject(corner);
  expect(storedSize(area)).toEqual(size);
});
