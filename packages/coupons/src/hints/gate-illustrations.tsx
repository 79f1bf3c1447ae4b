import { Circle, G, Path, Svg, type SvgProps } from 'react-native-svg';
import { GroundShadow, INK, outlined, Ticket } from '../pictures/pen';

/** A coupon behind a padlock. */
export const NotLoggedInIllustration = (props: SvgProps) => (
  <Svg viewBox="0 0 2000 1340" aria-hidden {...props}>
    <GroundShadow cx={760} rx={330} />
    <GroundShadow cx={1370} rx={240} />
    <G {...outlined}>
      <Ticket transform="translate(880 560) rotate(-12)" />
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
    <GroundShadow cx={1000} rx={460} />
    <G {...outlined}>
      <Path
        d="M720 220a400 400 0 0 1 560 0M810 320a270 270 0 0 1 380 0M900 415a140 140 0 0 1 200 0"
        fill="none"
        strokeWidth={34}
      />
      <Circle cx={1000} cy={500} r={26} fill={INK} />
      <Path d="M-300-26h600a26 26 0 0 1 0 52h-600a26 26 0 0 1 0-52z" transform="translate(1000 290) rotate(48)" />
      <Ticket transform="translate(1000 890) rotate(-4)" />
    </G>
  </Svg>
);
