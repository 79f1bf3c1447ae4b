/*
 * Does the arithmetic of a wrapping grid, in which at most one spacer follows an item and none
 * follows the last.
 */
import { theme } from '@qv/design-system';

const { xs, s } = theme.dimension.spacing;

export const getGap = (itemsPerRow: number) => (itemsPerRow > 3 ? xs : s).value;

/**
 * Rounded down, since a row wider than its view would wrap too early: 361 points with a gap of 16
 * hold two items of 172, which take 360.
 */
export const calculateItemWidth = (width: number, itemsPerRow: number) =>
  Math.floor((width - (itemsPerRow - 1) * getGap(itemsPerRow)) / itemsPerRow);

const isLastOfRow = (index: number, itemsPerRow: number) => (index + 1) % itemsPerRow === 0;

export const shouldRenderSpacerHorizontal = (index: number, itemsPerRow: number, count: number) =>
  index + 1 !== count && !isLastOfRow(index, itemsPerRow);
export const shouldRenderSpacerVertical = (index: number, itemsPerRow: number, count: number) =>
  index + 1 !== count && isLastOfRow(index, itemsPerRow);
