/*
 * Draws a ring of equal arcs, one for each step, with the finished ones coloured.
 * `CircularIterativeProgress` divides the circle into sectors, and `SvgArcPath` turns each
 * sector's angles into points through `polarToCartesian`.
 */
import { theme } from '@qv/design-system';
import { Circle, Path, Svg } from 'react-native-svg';

interface Point {
  x: number;
  y: number;
}

/** The share of its sector that an arc leaves free at either end. */
const GAP = 0.05;

/** The whole numbers from `start` up to, but without, `end`. */
export const range = (start: number, end: number) => Array.from({ length: end - start }, (_, index) => start + index);

/** Angles are degrees, clockwise from twelve o'clock. */
export function polarToCartesian(center: Point, radius: number, angle: number): Point {
  // Zero degrees would point to three o'clock, hence the 90 taken off: angle 0 gives a sine of -1,
  // the top. SVG's y grows downwards, which makes rising angles run clockwise.
  const radians = ((angle - 90) * Math.PI) / 180;
  return { x: center.x + radius * Math.cos(radians), y: center.y + radius * Math.sin(radians) };
}

interface SvgArcPathProps {
  testID: string;
  startAngle: number;
  endAngle: number;
  stepColor: string;
  center: Point;
  radius: number;
  strokeWidth: number;
  isFilled: boolean;
}

export function SvgArcPath({ startAngle, endAngle, stepColor, center, radius, isFilled, ...path }: SvgArcPathProps) {
  const start = polarToCartesian(center, radius, startAngle);
  const end = polarToCartesian(center, radius, endAngle);
  // Two points on a circle allow a short and a long arc. A single step spans 324 degrees and needs
  // the long one; with two steps each spans 162.
  const largeArc = endAngle - startAngle > 180 ? 1 : 0;
  return (
    <Path
      {...path}
      d={`M ${start.x} ${start.y} A ${radius} ${radius} 0 ${largeArc} 1 ${end.x} ${end.y}`}
      fill="none"
      stroke={isFilled ? stepColor : theme.palette.backgroundInfo.hex}
    />
  );
}

export interface RingProps {
  activeSteps: number;
  totalSteps: number;
  stepColor: string;
  size: number;
}

export function CircularIterativeProgress({ activeSteps, totalSteps, stepColor, size }: RingProps) {
  const half = size / 2;
  // Half the stroke lies on either side of its path. At size 56 it is 3.36 wide, so the arcs'
  // radius of 26.32 puts their outer edge exactly on the frame at 28.
  const strokeWidth = 0.06 * size;
  // Four steps give 90 degrees each, and step 1 then runs from 94.5 to 175.5. With no steps this
  // is infinite, but no arc is drawn to use it.
  const sector = 360 / totalSteps;
  return (
    <Svg width={size} height={size}>
      <Circle cx={half} cy={half} r={half - strokeWidth} fill={theme.palette.background.hex} />
      {range(0, totalSteps).map(step => (
        <SvgArcPath
          key={step}
          testID={`arc${step}`}
          startAngle={(step + GAP) * sector}
          endAngle={(step + 1 - GAP) * sector}
          center={{ x: half, y: half }}
          radius={half - strokeWidth / 2}
          isFilled={step < activeSteps}
          {...{ stepColor, strokeWidth }}
        />
      ))}
    </Svg>
  );
}
