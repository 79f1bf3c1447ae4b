import { Circle, Ellipse, G, Path, Svg, type SvgProps } from 'react-native-svg';

const [INK, TINT, PAPER, SHADOW] = ['#002878', '#e4e8f3', '#fff', '#e4e8f0'];
const outlined = {
  fill: PAPER,
  stroke: INK,
  strokeWidth: 16,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/** Drawn around its middle. */
const Ticket = ({ transform }: { transform: string }) => (
  <G transform={transform}>
    <Path d="M-320-200h640a40 40 0 0 1 40 40v100a60 60 0 0 0 0 120v100a40 40 0 0 1-40 40h-640a40 40 0 0 1-40-40v-320a40 40 0 0 1 40-40z" />
    <Path d="M-180-200h-140a40 40 0 0 0-40 40v320a40 40 0 0 0 40 40h140z" fill={TINT} />
    <Path d="M-20 100L140-100" strokeWidth={22} />
    <Circle cx={-15} cy={-60} r={42} fill={TINT} />
    <Circle cx={135} cy={60} r={42} fill={TINT} />
  </G>
);

/** A coupon behind a padlock. */
export const NotLoggedInIllustration = (props: SvgProps) => (
  <Svg viewBox="0 0 2000 1340" aria-hidden {...props}>
    <Circle cx={1000} cy={600} r={540} fill={TINT} />
    <Ellipse cx={760} cy={1230} rx={330} ry={36} fill={SHADOW} />
    <Ellipse cx={1370} cy={1230} rx={240} ry={36} fill={SHADOW} />
    <G {...outlined}>
      <Ticket transform="translate(860 590) rotate(-12) scale(1.15)" />
      <Path d="M1230 880V770a140 140 0 0 1 280 0v110h-66V770a74 74 0 0 0-148 0v110z" />
      <Path
        d="M1200 870h340a36 36 0 0 1 36 36v270a36 36 0 0 1-36 36h-340a36 36 0 0 1-36-36V906a36 36 0 0 1 36-36z"
        fill={INK}
      />
      <Path d="M1346 1050a50 50 0 1 1 48 0l14 82h-76z" stroke="none" />
    </G>
  </Svg>
);

/** A coupon under radio waves that are struck through. */
export const NoConnectionIllustration = (props: SvgProps) => (
  <Svg viewBox="0 0 2000 1340" aria-hidden {...props}>
    <Circle cx={1000} cy={600} r={540} fill={TINT} />
    <Ellipse cx={1000} cy={1230} rx={460} ry={36} fill={SHADOW} />
    <G {...outlined}>
      <Path
        d="M720 340a400 400 0 0 1 560 0M810 440a270 270 0 0 1 380 0M900 535a140 140 0 0 1 200 0"
        fill="none"
        strokeWidth={34}
      />
      <Circle cx={1000} cy={620} r={26} fill={INK} />
      <Path d="M790 180l420 460" stroke={TINT} strokeWidth={90} />
      <Path d="M790 180l420 460" strokeWidth={34} />
      <Ticket transform="translate(1000 985) rotate(-4)" />
    </G>
  </Svg>
);
