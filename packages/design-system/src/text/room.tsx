import { createContext, type ReactNode, use } from 'react';
import { useWindowDimensions } from 'react-native';

/** The narrowest window in which a layout keeps long words of normal size whole. */
const leastWidths = { twoColumns: 290, threeColumns: 340, paddedTabs: 360 };

/** Whether a layout has to give way: large type narrows a window as a small phone does. */
export function useLacksRoomFor(layout: keyof typeof leastWidths) {
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < leastWidths[layout];
}

/** The scale at which the texts below are held; without a value, they grow as the customer chose. */
export const LargestFontScale = createContext<number | undefined>(undefined);

/** For columns that can't give way, as in tiles: their texts grow only as far as their words stay whole. */
export function NarrowColumn({ children }: { children: ReactNode }) {
  const { width, fontScale } = useWindowDimensions();
  const largest = Math.max(1, width / leastWidths.twoColumns);
  return <LargestFontScale value={fontScale > largest ? largest : undefined}>{children}</LargestFontScale>;
}

/** By how much texts are enlarged at this place, for signs and boxes that grow with them. */
export function useFontScale() {
  const { fontScale } = useWindowDimensions();
  return use(LargestFontScale) ?? fontScale;
}
