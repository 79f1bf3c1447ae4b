import { useId } from 'react';
import { Defs, LinearGradient, Rect, Stop, Svg, type SvgProps } from 'react-native-svg';

export const BADGE_SIZE = { width: 50, height: 23 };

export function CouponBadgeShape(props: SvgProps) {
  // In a browser all drawings share their ids, and a gradient on a covered screen paints nothing.
  const gradient = `badge${useId().replace(/\W/g, '')}`;
  return (
    <Svg {...BADGE_SIZE} viewBox="0 0 50 23" fill="none" aria-hidden {...props}>
      <Defs>
        <LinearGradient id={gradient} x1={-4.5} y1={0} x2={47} y2={17} gradientUnits="userSpaceOnUse">
          <Stop offset={0} stopColor="#ABD2EF" />
          <Stop offset={1} stopColor="#E3DCF8" />
        </LinearGradient>
      </Defs>
      <Rect {...BADGE_SIZE} rx={4} fill={`url(#${gradient})`} />
    </Svg>
  );
}
