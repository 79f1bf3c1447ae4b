/*
 * Draws the pictures of the explanation as vector graphics: a background, two scenes on the same
 * phone, and the page dots. ProductPage supplies the phone and draws its children last, so badge
 * and coupon lie on top of it. Size and style come from the caller through props that are spread
 * after the defaults and can override them.
 */
import { HONEY, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect, Svg, type SvgProps, Text } from 'react-native-svg';
import { couponTheme } from '../coupon/theme';
import { t } from '../texts/translations';

const INK = theme.palette.color2.hex;
const TINT = theme.palette.color4.hex;
const PAPER = theme.palette.color5.hex;
const SHELF = theme.palette.color9.hex;
const COUPON = couponTheme.palette.coupon.qv.background.hex;
/**
 * Where this is spread, order counts: a stroke set after it wins, as with the plus sign in
 * ActivateExplanation, and one set before it is lost.
 */
const PEN = { stroke: INK, strokeWidth: 2.5, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
const LETTERS = { fill: INK, fontFamily: theme.typography.fontFamily.bold };

export function WavingBackground(props: SvgProps) {
  // Without a kept aspect ratio the wave stretches to the full width instead of leaving gaps at
  // the sides.
  return (
    <Svg viewBox="0 0 390 570" preserveAspectRatio="none" aria-hidden {...props}>
      <Path d="M0 0h390v490c-60 36-120 30-195 12S60 482 0 516z" fill={TINT} />
    </Svg>
  );
}

/** A product page on a phone. Bars stand for its texts, so that the picture serves every language. */
function ProductPage({ children, ...props }: SvgProps & { children: ReactNode }) {
  // The phone spans 50 to 250 of a 300 wide canvas, which leaves 50 on either side for children
  // that stick out. At a height of 420 and a width of 390 the scale is 1 and the picture is
  // centred.
  return (
    <Svg viewBox="0 0 300 420" aria-hidden {...props}>
      <Rect x={50} y={12} width={200} height={400} rx={26} fill={PAPER} {...PEN} />
      <Path d="M132 28h36" {...PEN} />
      <Rect x={62} y={44} width={176} height={176} rx={8} fill={SHELF} />
      <G fill={PAPER} {...PEN}>
        <Rect x={138} y={68} width={24} height={22} rx={3} />
        <Path d="M138 90h24c10 2 16 9 16 20v84a8 8 0 0 1-8 8h-40a8 8 0 0 1-8-8v-84c0-11 6-18 16-20z" />
        <Path d="M122 128h56v46h-56z" fill={HONEY} />
      </G>
      <Path d="M68 240h60M68 258h140" stroke={TINT} strokeWidth={9} strokeLinecap="round" />
      {children}
    </Svg>
  );
}

/**
 * The strokes are drawn around the origin, so the transform alone places them. A rotation written
 * after the translation turns them in place before they are moved.
 */
const Sparkle = ({ transform }: { transform: string }) => (
  <Path d="M0-12l-3-9M9-8l6-7M13 1l9-2" transform={transform} fill="none" {...PEN} />
);

export function StoererExplanation(props: SvgProps) {
  // The word is anchored at its middle, x 66, which is the centre of the badge (14 + 104 / 2), so
  // translations of different length stay centred.
  return (
    <ProductPage {...props}>
      <Rect x={62} y={282} width={176} height={32} rx={16} fill={TINT} />
      <Path d="M68 340h164M68 358h164M68 376h96" stroke={SHELF} strokeWidth={9} strokeLinecap="round" />
      <Rect x={14} y={164} width={104} height={46} rx={8} fill="#C7D7F3" {...PEN} />
      <Text x={66} y={194} fontSize={19} textAnchor="middle" {...LETTERS}>
        {t('coupon-badge.coupon').toUpperCase()}
      </Text>
      <Sparkle transform="translate(18 168) rotate(-85)" />
    </ProductPage>
  );
}

export function ActivateExplanation(props: SvgProps) {
  // The upper edge has 13 notches of 12 + 7 = 19 each and runs from 18 to 18 + 12 + 247 + 5 = 282,
  // leaving 18 free on both sides. Another repeat count would shift the right edge by 19 per
  // notch.
  return (
    <ProductPage {...props}>
      <Path
        d={`M18 288h12${'a6 6 0 0 0 12 0h7'.repeat(13)}h5v72a8 8 0 0 1-8 8H26a8 8 0 0 1-8-8z`}
        fill={COUPON}
        {...PEN}
      />
      <Text x={34} y={341} fontSize={26} {...LETTERS}>
        20 %
      </Text>
      <Path d="M112 322h92M112 340h60" stroke={PAPER} strokeWidth={9} strokeLinecap="round" />
      <Circle cx={246} cy={331} r={22} fill={INK} />
      <Path d="M236 331h20M246 321v20" {...PEN} stroke={PAPER} />
      <Sparkle transform="translate(276 290)" />
    </ProductPage>
  );
}

/** Only the first page shows it. */
export function ExplanationPageIndicator() {
  // Takes no page index: the left dot is fixed as the dark one.
  return (
    <Svg width={30} height={10} viewBox="0 0 30 10" fill="none" aria-hidden>
      <Circle cx={5} cy={5} r={5} fill="#002878" />
      <Circle cx={25} cy={5} r={5} fill="#A8A8AF" />
    </Svg>
  );
}
