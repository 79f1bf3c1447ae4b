/*
 * Pins down the arithmetic of the grid: how wide an item is, and which items are followed by a
 * gap.
 */
import { calculateItemWidth, shouldRenderSpacerHorizontal, shouldRenderSpacerVertical } from './grid-layout';

test.each([
  [360, 2, 172],
  [360, 4, 84],
  [360, 1, 360],
])('%d points hold %d items of %d', (width, itemsPerRow, itemWidth) => {
  expect(calculateItemWidth(width, itemsPerRow)).toBe(itemWidth);
});

test('there is room between items and between rows, but none at the edges', () => {
  // Five items in rows of two end with a row of one, so index 4 gets neither spacer.
  const spacers = [0, 1, 2, 3, 4].map(index => [
    shouldRenderSpacerHorizontal(index, 2, 5),
    shouldRenderSpacerVertical(index, 2, 5),
  ]);
  expect(spacers).toEqual([
    [true, false],
    [false, true],
    [true, false],
    [false, true],
    [false, false],
  ]);
});
