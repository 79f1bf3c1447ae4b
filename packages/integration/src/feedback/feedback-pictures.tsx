/*
 * Draws the faces and icons of the feedback question as vector graphics. The four faces share
 * circle and eyes and differ in the path of the mouth; their colour comes from the caller, while
 * the two icons are fixed to `BLUE`.
 */
import { Circle, Path, Svg, type SvgProps } from 'react-native-svg';

const BLUE = '#002878';

/**
 * Called once per face when the module loads. Calling it while rendering would make a new
 * component type each time, and React would mount the face anew. The outline fits the box of 40:
 * radius 18.75 plus half the stroke, 1, reaches 19.75 from the centre at 20.
 */
const createFace =
  (mouth: string) =>
  ({ fillColor }: { fillColor: string }) => (
    <Svg width={35} height={35} viewBox="0 0 40 40" fill="none" aria-hidden>
      <Circle cx={20} cy={20} r={18.75} stroke={fillColor} strokeWidth={2} />
      <Circle cx={13.75} cy={15.5} r={2.25} fill={fillColor} />
      <Circle cx={26.25} cy={15.5} r={2.25} fill={fillColor} />
      <Path d={mouth} stroke={fillColor} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
    </Svg>
  );
/**
 * `Z` closes the happy and the angry mouth into half discs; the other two stay open lines.
 */
export const HappyEmoji = createFace('M11 22.5h18a9 9 0 0 1-18 0Z');
export const NiceEmoji = createFace('M12 24.5q8 7.5 16 0');
export const SadEmoji = createFace('M12 29.5q8-7.5 16 0');
export const AngryEmoji = createFace('M12 30.5h16a8 8 0 0 0-16 0Z');

export function FeedbackSpeechBubbleIcon(props: SvgProps) {
  // `props` are spread last, so a caller's width of 40 replaces 124. The box starts at 2, which
  // leaves a margin of 1 beside the bubble, drawn from 3 to 21.
  return (
    <Svg width={124} height={124} viewBox="2 2 20 20" fill="none" {...props}>
      <Path
        d="M5.5 3.5h13a2.5 2.5 0 0 1 2.5 2.5v14.5L17 17.5H5.5A2.5 2.5 0 0 1 3 15V6a2.5 2.5 0 0 1 2.5-2.5Z"
        fill={BLUE}
      />
      <Path
        d="M9.75 8.6a2.3 2.3 0 1 1 3.5 2c-.8.5-1.25.9-1.25 1.75"
        stroke="#FFFFFF"
        strokeWidth={1.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={12} cy={14.6} r={0.9} fill="#FFFFFF" />
    </Svg>
  );
}

/** An open hand that holds out a heart. */
export function FeedbackSubmittedIcon({ width = 40, height = 40 }: { width?: number; height?: number }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" fill={BLUE} focusable={false} aria-hidden>
      <Path
        d={
          'M2 13h2.5v8.5H2z' +
          'M14.5 11.5C10.4 8.7 9 7 9 5.1a2.85 2.85 0 0 1 5.5-1.05A2.85 2.85 0 0 1 20 5.1c0 1.9-1.4 3.6-5.5 6.4Z' +
          'M6 13.6h3.6c1.5 0 2.3 1.1 3.7 1.1h1.9a1.2 1.2 0 0 1 0 2.4h-3v.9h3.6l4-2.3a1.3 1.3 0 0 1 1.4 2.2l-5 3.3c-.5.3-.9.4-1.5.4H9.5L6 20.5Z'
        }
      />
    </Svg>
  );
}
