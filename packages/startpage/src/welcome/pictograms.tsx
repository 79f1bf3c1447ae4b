/*
 * Draws the three round pictograms of the welcome module as vector graphics. Each one passes its
 * shapes to a shared frame, which supplies the background disc and the stroke settings. Colours
 * come from the theme, apart from one local green.
 */
import { HONEY, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect, Svg } from 'react-native-svg';

const { color2, color5, color8 } = theme.palette;
const sage = '#BFD8C4';

/**
 * The radius 70.866 is half of 141.732, so the disc just fills the view box. Children inherit the
 * stroke set here, and purely filled shapes have to switch it off with stroke none.
 */
const Pictogram = ({ children }: { children: ReactNode }) => (
  <Svg
    width="100%"
    height="100%"
    viewBox="0 0 141.732 141.732"
    fill="none"
    stroke={color2.hex}
    strokeWidth={3.5}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Circle cx={70.866} cy={70.866} r={70.866} fill={color5.hex} fillOpacity={0.6} stroke="none" />
    {children}
  </Svg>
);

export const CartPictogram = () => (
  <Pictogram>
    <Path d="M61.8 33.3h15V57h-15z" fill={HONEY} stroke="none" />
    <Path d="M61.8 41h15v8.3h-15z" fill={color2.hex} stroke="none" />
    <Path d="M82.2 42.4h13.2V57H82.2z" fill={sage} stroke="none" />
    <Path d="M45.8 57h61.8a2 2 0 0 1 1.9 2.6l-6.4 20.2a2.6 2.6 0 0 1-2.5 1.8H51z" fill={color5.hex} />
    <Path d="M31.3 43.1h8.2a2.6 2.6 0 0 1 2.5 2l9.3 42.1a2.6 2.6 0 0 0 2.5 2.1h45.6" />
    <Circle cx={60.1} cy={101.4} r={5.9} fill={color2.hex} stroke="none" />
    <Circle cx={92.4} cy={101.4} r={5.9} fill={color2.hex} stroke="none" />
  </Pictogram>
);

/**
 * Centred on the origin, 69 wide and 43 high (13.7 + 15.6 + 13.7), so that rotate turns it about
 * its own middle. Each 15.6 gap is a half circle of radius 7.8 that cuts inwards.
 */
const ticket = 'M-34.5-21.5h69v13.7a7.8 7.8 0 0 0 0 15.6v13.7h-69V7.8a7.8 7.8 0 0 0 0-15.6z';

/**
 * SVG paints in document order, so the second ticket covers part of the first.
 */
export const CouponsPictogram = () => (
  <Pictogram>
    <G transform="translate(74.7 61.8) rotate(9.4)">
      <Path d={ticket} fill={HONEY} />
      <Rect x={-15} y={-7.5} width={30} height={15} fill={color5.hex} stroke="none" />
    </G>
    <G transform="translate(66 81.3) rotate(-5.6)">
      <Path d={ticket} fill={color5.hex} />
      <Rect x={-15} y={-7.5} width={30} height={15} fill={color2.hex} stroke="none" />
    </G>
  </Pictogram>
);

export const FavouritePictogram = () => (
  <Pictogram>
    <Path d="M41 52.8V41a1.4 1.4 0 0 1 1.4-1.4h8.9a1.4 1.4 0 0 1 1.4 1.4v11.8" fill={color5.hex} />
    <Path
      d="M38.4 52.8h16.9v8.6c5.4 1.8 10 6.6 10 13v27.7a2.8 2.8 0 0 1-2.8 2.8H31.1a2.8 2.8 0 0 1-2.8-2.8V74.4c0-6.4 4.6-11.2 10.1-13z"
      fill={color5.hex}
    />
    <Path d="M28.3 76.4h37v17h-37z" fill={color2.hex} stroke="none" />
    <Path
      d="M95.7 77.2 81.5 63a8.9 8.9 0 0 1 0-12.5 8.9 8.9 0 0 1 12.5 0l1.7 1.7 1.7-1.7a8.9 8.9 0 0 1 12.5 0 8.9 8.9 0 0 1 0 12.5z"
      fill={color8.hex}
      stroke="none"
    />
  </Pictogram>
);
