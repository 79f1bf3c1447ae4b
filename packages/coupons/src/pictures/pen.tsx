import { Circle, Ellipse, G, Path } from 'react-native-svg';

// What the coupons' illustrations share, so that they look like the work of one hand.

export const INK = '#002878';
export const TINT = '#e4e8f3';
export const PAPER = '#fff';
const SHADOW = '#e4e8f0';

export const outlined = {
  fill: PAPER,
  stroke: INK,
  strokeWidth: 16,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

export const GroundShadow = (place: { cx: number; cy?: number; rx: number; ry?: number }) => (
  <Ellipse cy={1230} ry={36} fill={SHADOW} {...place} />
);

/** 920 by 500, drawn around its middle. */
export const Ticket = ({ transform }: { transform: string }) => (
  <G transform={transform}>
    <Path
      d="M-410-250h820a50 50 0 0 1 50 50v125a75 75 0 0 0 0 150v125a50 50 0 0 1-50 50h-820a50 50 0 0 1-50-50v-400a50 50 0 0 1 50-50z"
      fill={TINT}
    />
    <Path d="M-250-198V210" strokeDasharray="36 36" />
    <Path d="M-35 125L165-125" strokeWidth={22} />
    <Circle cx={-30} cy={-75} r={52} />
    <Circle cx={160} cy={75} r={52} />
  </G>
);
