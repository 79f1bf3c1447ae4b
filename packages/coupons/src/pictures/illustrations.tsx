/*
 * Draws three pictures with the shared colours and outline, hidden from screen readers unless the
 * caller's props say otherwise. Later shapes cover earlier ones, so the shadow comes first and the
 * order within a group decides what lies in front.
 */
import { Circle, G, Path, Svg, type SvgProps } from 'react-native-svg';
import { GroundShadow, INK, outlined, PAPER, TINT, Ticket } from './pen';

/**
 * The second ticket lies over the first. There is no default size, so the caller or the layout has
 * to settle it.
 */
export const CouponTicketsIllustration = (props: SvgProps) => (
  <Svg viewBox="0 0 2000 1340" aria-hidden {...props}>
    <GroundShadow cx={1040} rx={480} />
    <G {...outlined}>
      <Ticket transform="translate(1090 810) rotate(9)" />
      <Ticket transform="translate(900 400) rotate(-15)" />
    </G>
  </Svg>
);

/**
 * The bottle is drawn around the middle of its round body and tilted as a whole. The spray is made
 * of dashes 1 long, which the round caps of `outlined` turn into dots.
 */
export const SprayBottleIllustration = (props: SvgProps) => (
  <Svg width={200} height={134} viewBox="0 0 2000 1340" aria-hidden {...props}>
    <GroundShadow cx={760} rx={340} />
    <G {...outlined}>
      <G transform="translate(760 810) rotate(-12)">
        <Path d="M-66-420v-116a24 24 0 0 1 24-24h84a24 24 0 0 1 24 24v16h34v42H66v58z" fill={INK} />
        <Path d="M-100-290v-106a24 24 0 0 1 24-24H76a24 24 0 0 1 24 24v106z" />
        <Circle r={320} fill={TINT} />
        <Path d="M-238-70a248 248 0 0 1 118-147M-247 18v-8" fill="none" stroke={PAPER} strokeWidth={40} />
        <Path d="M-130-60h260v190h-260zM-66 8H66M-36 64h72" />
      </G>
      <Path d="M815 268l190-90M825 300l170-12M820 335l170 60" strokeDasharray="1 46" />
      <Path d="M1180 440a110 110 0 0 1-20-218a140 140 0 0 1 264-40a130 130 0 0 1 16 258z" fill={TINT} />
    </G>
  </Svg>
);

/**
 * Drawn on a grid that is scaled by 6, while the shadow outside the group uses full units. The
 * stroke of 2.4 stands after the spread to replace the shared 16, and comes out as 14.4. The
 * basket follows the goods, so it covers what reaches into it.
 */
export const ShoppingCartIllustration = (props: SvgProps) => (
  <Svg viewBox="0 0 744.36 1200" aria-hidden {...props}>
    <GroundShadow cx={472.98} cy={1183.74} rx={219.93} ry={16.26} />
    <G transform="scale(6)" {...outlined} strokeWidth={2.4}>
      <G transform="translate(58 34) rotate(-24)">
        <Path d="M-13-26h26L8 16H-8zM-12-21h24" fill={TINT} />
        <Path d="M-7 16H7v9H-7z" fill={INK} />
      </G>
      <G transform="translate(94 80) rotate(18)">
        <Path d="M-5-18v-9H5v9z" fill={INK} />
        <Path d="M-6-18H6a7 7 0 0 1 7 7v31a4 4 0 0 1-4 4H-9a4 4 0 0 1-4-4v-31a7 7 0 0 1 7-7z" fill={TINT} />
        <Path d="M-13-3h26v15h-26z" />
      </G>
      <Path d="M-14-20h28v40h-28zM-14-12h28M-6 0H6" transform="translate(56 102) rotate(-12)" fill={TINT} />
      <Path d="M24 118h97l-9 44H36z" />
      <Path d="M3 104h13l8 14M36 162l4 14h70M52 129l3 22M74 129v22M96 129l-3 22" fill="none" />
      <Circle cx={54} cy={189} r={6.5} fill={INK} />
      <Circle cx={102} cy={189} r={6.5} fill={INK} />
    </G>
  </Svg>
);
