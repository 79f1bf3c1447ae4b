import { HONEY, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { Circle, Ellipse, G, Path, Svg, type SvgProps } from 'react-native-svg';

const INK = theme.palette.color2.hex;
const TINT = theme.palette.color4.hex;
const PAPER = theme.palette.color5.hex;
const PEN = { fill: PAPER, stroke: INK, strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A scene of 200 by 200 before a disc and over a shelf line, in the middle of a wide picture. */
function WideScene({ children, ...props }: SvgProps & { children: ReactNode }) {
  return (
    <Svg viewBox="0 0 2000 1340" aria-hidden {...props}>
      <G transform="translate(300 0) scale(7)">
        <Circle cx={100} cy={90} r={82} fill={TINT} />
        <G {...PEN}>
          <Path d="M14 169h172" />
          {children}
        </G>
      </G>
    </Svg>
  );
}

function Ticket({ transform, fill }: { transform: string; fill: string }) {
  return (
    <G transform={transform}>
      <Path
        d="M-44-24h88a4 4 0 0 1 4 4v12a8 8 0 0 0 0 16v12a4 4 0 0 1-4 4h-88a4 4 0 0 1-4-4v-40a4 4 0 0 1 4-4z"
        fill={fill}
      />
      <Path d="M-27-17.5V19" strokeDasharray="3 5" />
      <Path
        d="M-1 10l16-20M-3-7a3.5 3.5 0 1 0 7 0 3.5 3.5 0 1 0-7 0M10 7a3.5 3.5 0 1 0 7 0 3.5 3.5 0 1 0-7 0"
        fill="none"
      />
    </G>
  );
}

export function CouponTicketsIllustration(props: SvgProps) {
  return (
    <WideScene {...props}>
      <Ticket transform="translate(106 122) rotate(11)" fill={PAPER} />
      <Ticket transform="translate(94 66) rotate(-17)" fill={HONEY} />
    </WideScene>
  );
}

export function SprayBottleIllustration(props: SvgProps) {
  return (
    <WideScene width={200} height={134} {...props}>
      <G transform="translate(76 120) rotate(-14)">
        <Path d="M-8-50v-14a3 3 0 0 1 3-3H5a3 3 0 0 1 3 3v2h4v5H8v7z" fill={INK} />
        <Path d="M-12-34v-13a3 3 0 0 1 3-3H9a3 3 0 0 1 3 3v13z" />
        <Circle r={38} />
        <Path d="M-27-14a31 31 0 0 1 11-12" fill="none" />
        <Path d="M-18-10h36v24h-36z" fill={HONEY} />
      </G>
      <Path d="M82 56l16-9M84 61l17 1" strokeDasharray="0.1 6" />
      <Path d="M121 70a12 12 0 0 1-2-23.8 15 15 0 0 1 28.5-4.2A14 14 0 0 1 148 70z" />
    </WideScene>
  );
}

export function ShoppingCartIllustration(props: SvgProps) {
  return (
    <Svg viewBox="0 0 744.36 1200" aria-hidden {...props}>
      <Circle cx={372} cy={690} r={372} fill={TINT} />
      <Ellipse cx={472.98} cy={1183.74} rx={219.93} ry={16.26} fill={TINT} />
      <G transform="scale(6)" {...PEN}>
        <G transform="translate(58 34) rotate(-24)">
          <Path d="M-13-26h26L8 16H-8zM-12-21h24" />
          <Path d="M-7 16H7v9H-7z" fill={INK} />
        </G>
        <G transform="translate(94 80) rotate(18)">
          <Path d="M-5-18v-9H5v9z" fill={INK} />
          <Path d="M-6-18H6a7 7 0 0 1 7 7v31a4 4 0 0 1-4 4H-9a4 4 0 0 1-4-4v-31a7 7 0 0 1 7-7z" />
          <Path d="M-13-3h26v15h-26z" fill={HONEY} />
        </G>
        <Path d="M-14-20h28v40h-28zM-14-12h28M-6 0H6" transform="translate(56 102) rotate(-12)" />
        <Path d="M24 118h97l-9 44H36z" />
        <Path d="M3 104h13l8 14M36 162l4 14h70M52 129l3 22M74 129v22M96 129l-3 22" fill="none" />
        <Circle cx={54} cy={189} r={6.5} fill={INK} />
        <Circle cx={102} cy={189} r={6.5} fill={INK} />
      </G>
    </Svg>
  );
}
