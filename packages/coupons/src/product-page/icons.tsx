/*
 * Draws two square icons, one of two tilted tickets and one of the family programme's lettering.
 */
import { G, Path, Svg, type SvgProps } from 'react-native-svg';
import { LumenoLettering } from '../marks/lumeno-wordmark';

/**
 * 38 by 22 around its own middle, so `rotate` turns it on the spot and `translate` says where the
 * middle lies. The short lines of 0.1 show as dots because of the round caps.
 */
function Ticket({ transform }: { transform: string }) {
  return (
    <G transform={transform} stroke="#0D3A7D" strokeWidth={1.5} strokeLinecap="round" strokeLinejoin="round">
      <Path
        d="M-17-11h34a2 2 0 0 1 2 2v18a2 2 0 0 1-2 2h-34a2 2 0 0 1-2-2v-5a4 4 0 0 0 0-8v-5a2 2 0 0 1 2-2z"
        fill="#AEE1F1"
      />
      <Path d="M9-6.9v.1M9-2.3v.1M9 2.3v.1M9 6.9v.1" />
    </G>
  );
}

export function QvCouponIcon(props: SvgProps) {
  return (
    <Svg width={58} height={58} viewBox="0 0 58 58" fill="none" aria-hidden {...props}>
      <Ticket transform="translate(27 23) rotate(-20)" />
      <Ticket transform="translate(32 35) rotate(10)" />
    </Svg>
  );
}

/** The family programme's mark for a square place. */
export function LumenoIcon(props: SvgProps) {
  // The lettering is 168 high, so the shift leaves 160 above it and 184 below.
  return (
    <Svg width={58} height={58} viewBox="0 0 512 512" aria-hidden {...props}>
      <G transform="translate(0 160)">
        <LumenoLettering />
      </G>
    </Svg>
  );
}
