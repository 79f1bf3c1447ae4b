import { theme } from '@qv/design-system';
import { useWindowDimensions } from 'react-native';

/** What a collapsed root category takes in the list, with the gap below it. */
export const ROOT_CATEGORY_HEIGHT = 90;
const ROW_HEIGHT = 60;
export const GAP = theme.dimension.spacing.spacingNext.xs.value;
export const LIST_PADDING = theme.dimension.spacing.spacingNext.s.value;

/** Rows have fixed heights, so that they can fold; large type makes them grow. */
export function useRowHeights() {
  const scale = Math.max(1, useWindowDimensions().fontScale);
  return { root: ROOT_CATEGORY_HEIGHT * scale, row: ROW_HEIGHT * scale };
}
