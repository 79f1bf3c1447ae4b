import { Path, Svg, type SvgProps } from 'react-native-svg';

const NOTCH = 'a37 37 0 0 0-.2 4a25 30.5 0 0 0 50 0a37 37 0 0 0-.2-4';
const notches = Array.from({ length: 25 }, (_, index) => `H${(36.9 + index * 78.24).toFixed(2)}${NOTCH}`);
const OUTLINE = `M.5 .5${notches.join('')}H2000.5v40H.5z`;

/** The scalloped top of a coupon's lower part, in the `fill` that the caller gives. */
export function CouponTearOffEdge(props: SvgProps) {
  return (
    <Svg viewBox="0 0 2001 41" aria-hidden {...props}>
      <Path d={OUTLINE} />
    </Svg>
  );
}
