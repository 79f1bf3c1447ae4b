/*
 * Draws grey figures in place of a missing picture, two to a placeholder. Their outlines are
 * joined into one path, so that the even-odd rule can leave the labels open.
 */
import { G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

const GREY = '#a8a8af';
// On a grid of 24; the labels are holes.
const PUMP_BOTTLE =
  'M5 2.5h5v1.75H8.75V6H10v2H5.5V6h1.25V4.25H5l-1.75.75-.6-1.4zM5.5 8.75H10a2.5 2.5 0 0 1 2.5 2.5V20a1.5 1.5 0 0 1-1.5 1.5H4.5A1.5 1.5 0 0 1 3 20v-8.75a2.5 2.5 0 0 1 2.5-2.5zM5 13v4.5h5.5V13z';
/**
 * Begins at 14, clear of the bottle, which ends at 12.5: under the even-odd rule an overlap would
 * become a hole.
 */
const CUP = 'M14 11.5h7.5l-1.25 7.75h-5zM15.25 20h5v1.5h-5z';
const TUBE = 'M14.5 6h7.5v1h-7.5zM14.5 7.6h7.5l-1.4 10.65h-4.7zM16.5 10.5v3.5H20v-3.5zM16 19h4.5v2.5H16z';

export function CouponImagePlaceholder(props: SvgProps) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" aria-hidden {...props}>
      <Path d={PUMP_BOTTLE + CUP} fill={GREY} fillRule="evenodd" />
    </Svg>
  );
}

/**
 * Doubled, the grid of 24 measures 48; moved to 76 and 26, it has its middle at 100 and 50, that
 * of the card.
 */
export function HeroImagePlaceholder(props: SvgProps) {
  return (
    <Svg width={200} height={100} viewBox="0 0 200 100" aria-hidden {...props}>
      <Rect width={200} height={100} fill="#fff" />
      <Rect x={5} y={5} width={190} height={90} rx={2} fill="#f6f6f7" />
      <G transform="translate(76 26) scale(2)">
        <Path d={PUMP_BOTTLE + TUBE} fill={GREY} fillRule="evenodd" />
      </G>
    </Svg>
  );
}
