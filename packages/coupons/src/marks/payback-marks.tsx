/*
 * Draws the PAYBACK mark as a wordmark and as a nearly square app icon, each a blue field on a
 * slightly larger white one, which shows as a frame. Both share the four rings, whose distance and
 * stroke follow from the radius.
 */
import { PAYBACK_LETTERS } from '@qv/design-system';
import { Circle, G, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

const BLUE = '#003EB0';
const WHITE = '#ffffff';

interface RingsProps {
  /** The middle of the four. */
  x: number;
  y: number;
  radius: number;
  /**
   * Fills a single ring; without it all four are hollow.
   */
  upperRightFill?: string;
}

function Rings({ x, y, radius, upperRightFill = 'none' }: RingsProps) {
  // With a radius of 22 the centres lie 30.8 from the middle on each axis, so neighbours are 61.6
  // apart. The stroke is 8.8 and reaches 4.4 outwards, which leaves a gap of 8.8 between two
  // rings.
  const step = radius * 1.4;
  return (
    <G fill="none" stroke={WHITE} strokeWidth={radius * 0.4}>
      <Circle cx={x - step} cy={y - step} r={radius} />
      <Circle cx={x + step} cy={y - step} r={radius} fill={upperRightFill} />
      <Circle cx={x - step} cy={y + step} r={radius} />
      <Circle cx={x + step} cy={y + step} r={radius} />
    </G>
  );
}

/**
 * The white field starts at 4.6 of 55, so a strip on either side stays empty.
 */
export function PaybackWordmark(props: SvgProps) {
  return (
    <Svg width={55} height={17} viewBox="0 0 55 17" fill="none" aria-hidden {...props}>
      <Rect x={4.6} width={45.8} height={17} rx={2.85} fill={WHITE} />
      <Rect x={5.45} y={0.85} width={44.1} height={15.3} rx={2} fill={BLUE} />
      <Path d={PAYBACK_LETTERS} transform="translate(7.9 10.9) scale(.0335)" fill={WHITE} />
      <Rings x={43.6} y={8.5} radius={1.25} />
    </Svg>
  );
}

export function PaybackAppIcon(props: SvgProps) {
  return (
    <Svg width={189} height={190} viewBox="0 0 189 190" aria-hidden {...props}>
      <Rect width={189} height={190} rx={40} fill={WHITE} />
      <Rect x={8} y={8} width={173} height={174} rx={32} fill={BLUE} />
      <Rings x={94.5} y={95} radius={22} upperRightFill={WHITE} />
    </Svg>
  );
}
