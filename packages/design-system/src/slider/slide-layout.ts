import type { ViewStyle } from 'react-native';

const firstNumber = (...values: unknown[]) => values.find(value => typeof value === 'number') ?? 0;

/** How wide a slide is, so that `slidesPerView` slides fill the view beside the row's inset and gaps. */
export function slideLayout(viewWidth: number, slidesPerView: number, row: ViewStyle = {}) {
  const gap = firstNumber(row.columnGap, row.gap);
  const start = firstNumber(row.paddingLeft, row.paddingStart, row.paddingHorizontal, row.padding);
  const end = firstNumber(row.paddingRight, row.paddingEnd, row.paddingHorizontal, row.padding);
  // A slide that is cut off at the edge needs no room behind it.
  const inset = Number.isInteger(slidesPerView) ? start + end : start;
  const width = (viewWidth - inset - gap * (Math.ceil(slidesPerView) - 1)) / slidesPerView;
  return { start, gap, width, stride: width + gap };
}
