/*
 * Draws the two point icons as outlines in the operator's dark blue. The caller's props are spread
 * last and override the default size, while the view box scales the drawing to fit.
 */
import { Circle, G, Path, Svg, type SvgProps } from 'react-native-svg';
import { DARK_BLUE } from './colors';

/** A clock: these points have to wait. */
export function BlockedPointsIcon(props: SvgProps) {
  return (
    <Svg width={20} height={19.987} viewBox="0 0 20 19.987" {...props}>
      <G fill="none" stroke={DARK_BLUE} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
        <Circle cx={10} cy={9.9935} r={9} />
        <Path d="M10 4.6V10l3.1 2.5" />
      </G>
    </Svg>
  );
}

/**
 * An "i" in a ring. The dot stands outside the group, or it would inherit the stroke and grow.
 */
export function PointsHelpIcon(props: SvgProps) {
  return (
    <Svg width={14.486} height={14.486} viewBox="0 0 14.486 14.486" {...props}>
      <G fill="none" stroke={DARK_BLUE} strokeWidth={1.448} strokeLinecap="round">
        <Circle cx={7.243} cy={7.243} r={6.519} />
        <Path d="M7.243 6.9v3.3" />
      </G>
      <Circle cx={7.243} cy={4.4} r={0.9} fill={DARK_BLUE} />
    </Svg>
  );
}
