/*
 * Draws a closing quotation mark as a single SVG path, sized by the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

/**
 * `left` moves the whole stroke: 35 sets the second one beside the first, which ends at 30.
 */
const mark = (left: number, slant: number) =>
  `M${left + 3} 0h24a3 3 0 0 1 3 3v29.5l-${slant} 24q-.7 1.5-2 1.5h-2.5q-1.5 0-1.5-1.5V38q0-3-3-3H${left + 3}a3 3 0 0 1-3-3V3a3 3 0 0 1 3-3z`;

interface QuoteIconProps {
  width: number;
  height: number;
  style?: StyleProp<ViewStyle>;
}

/** A closing quotation mark. */
export const QuoteIcon = (props: QuoteIconProps) => (
  <Svg {...props} viewBox="0 0 65 58" aria-hidden>
    <Path d={mark(0, 11) + mark(35, 10)} fill="#e1e1e2" />
  </Svg>
);
