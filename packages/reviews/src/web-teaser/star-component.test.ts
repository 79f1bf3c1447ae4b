/*
 * Checks the fill per star: 2.5 gives two full, one half, two empty.
 */
import { createStars } from './star-component';

test.each([
  [0, [0, 0, 0, 0, 0]],
  [2.5, [100, 100, 50, 0, 0]],
  [7, [100, 100, 100, 100, 100]],
  [Number.NaN, []],
])('%d fills the stars to %j percent', (value, fills) => {
  expect(createStars(5, value)).toEqual(fills);
});
