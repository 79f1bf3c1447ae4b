import { useWindowDimensions } from 'react-native';

/**
 * Whether texts have less room than in a window of this width with normal type: large type narrows
 * a window as a small phone does. There columns give way, so that words stay whole.
 */
export function useIsNarrowerThan(least: number) {
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < least;
}
