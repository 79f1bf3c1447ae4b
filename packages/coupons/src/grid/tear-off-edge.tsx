import { Path, Svg, type SvgProps } from 'react-native-svg';

const NOTCH = 'a48.75 34.5 0 0 0 97.5 0';
const notches = Array.from({ length: 25 }, (_, index) => `H${(70.65 + index * 152.558).toFixed(2)}${NOTCH}`);
const OUTLINE = `M0 .5${notches.join('')}H3900v40H0z`;

/** A tear-off edge for half the screen's width: it shows 13 notches, in the `fill` that the caller gives. */
export function CouponTileTearOffEdge(props: SvgProps) {
  return (
    <Svg viewBox="950 0 2001 41" aria-hidden {...props}>
      <Path d={OUTLINE} />
    </Svg>
  );
}
