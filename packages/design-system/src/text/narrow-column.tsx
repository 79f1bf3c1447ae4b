import { createContext, type ReactNode, use } from 'react';
import { useWindowDimensions } from 'react-native';

/** How far the customer's large type may enlarge the texts below; without a value, all the way. */
export const LargestFontScale = createContext<number | undefined>(undefined);

/** The window in which half a line still holds a long word of normal size. */
const TIGHTEST_WINDOW = 290;

/** For texts that share the window's width with a neighbour, as in tiles: they grow only as far as their words stay whole. */
export function NarrowColumn({ children }: { children: ReactNode }) {
  const { width } = useWindowDimensions();
  return <LargestFontScale value={Math.max(1, width / TIGHTEST_WINDOW)}>{children}</LargestFontScale>;
}

/** By how much texts are enlarged at this place, for signs that grow with them. */
export function useFontScale() {
  const { fontScale } = useWindowDimensions();
  return Math.min(fontScale, use(LargestFontScale) ?? fontScale);
}
