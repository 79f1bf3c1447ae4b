/*
 * Describes payment marks as plain data, a box with optional layers and words, and turns them into
 * components through `createPicture` when the module loads. Layers are drawn before words, so type
 * lands on top of its plate. Nothing measures the text: size and baseline are set by hand for the
 * box, and a new wording needs its own numbers. Within one mark the words must differ, because
 * `Picture` takes the text as React key.
 */
import { theme } from '../theme/theme';
import { createPicture, type Drawing, disc, type PathsByPaint } from './icon';

const white = theme.palette.color5.hex;
const ink = theme.palette.text.hex;
const payback = '#003EB0';
/**
 * The spread comes second, so a drawing's own `ink` replaces the text colour. A caller's `color`
 * goes over both, but reaches only the plate and words without an `ink`.
 */
const createMark = (drawing: Drawing) => createPicture({ ink, ...drawing });
/**
 * Fills the whole box, so width and height have to match `naturalSize`. With 32 by 32 the top edge
 * runs from x 4 to 28 and the first corner ends at 32, 4.
 */
const plate = (width: number, height: number): PathsByPaint[] => [
  { solid: `M4 0H${width - 4}a4 4 0 0 1 4 4V${height - 4}a4 4 0 0 1-4 4H4a4 4 0 0 1-4-4V4a4 4 0 0 1 4-4z` },
];

// The loyalty card.
export const PaybackBrandIcon = createMark({
  naturalSize: [32, 32],
  ink: payback,
  layers: plate(32, 32),
  words: [{ text: '°P', size: 21, y: 23.5, ink: white }],
});
export const PaybackBrandBigIcon = createMark({
  naturalSize: [100, 35],
  ink: payback,
  layers: plate(100, 35),
  words: [{ text: 'PAYBACK', size: 18.5, y: 24.1, ink: white }],
});
export const PaybackPayBrandIcon = createMark({
  naturalSize: [38, 26],
  ink: payback,
  layers: plate(38, 26),
  words: [
    { text: 'PAYBACK', size: 7, y: 9.8, ink: white },
    { text: 'Pay', size: 12, y: 20.6, ink: white },
  ],
});

// Payment services: their names in our type. The cart draws the card around them.
export const VisaBrandIcon = createMark({
  naturalSize: [40, 24],
  ink: '#1A3A8F',
  words: [{ text: 'Visa', size: 20.5, y: 19.3 }],
});
/**
 * Both words bring their own ink and there is no plate, so a caller's `color` changes nothing
 * here.
 */
export const MastercardBrandIcon = createMark({
  naturalSize: [35, 24],
  words: [
    { text: 'master', size: 10.5, y: 11, ink: '#C4161C' },
    { text: 'card', size: 10.5, y: 20.5, ink: '#B85C00' },
  ],
});
export const AmericanExpressBrandIcon = createMark({
  naturalSize: [28, 28],
  ink: '#1F5FA8',
  layers: plate(28, 28),
  words: [{ text: 'Amex', size: 9, y: 17.2, ink: white }],
});
export const GiropayPaydirektBrandIcon = createMark({
  naturalSize: [50, 24],
  ink: '#1B3A7A',
  words: [
    { text: 'giropay', size: 13.5, y: 11.5 },
    { text: 'paydirekt', size: 9.5, y: 21, font: 'normal' },
  ],
});
export const PayPalBrandIcon = createMark({
  naturalSize: [45, 24],
  ink: '#1F3C88',
  words: [{ text: 'PayPal', size: 14, y: 17 }],
});
export const PayUBrandIcon = createMark({
  naturalSize: [45, 24],
  ink: '#4B7A00',
  words: [{ text: 'PayU', size: 17, y: 18 }],
});
export const ApplePayBrandIcon = createMark({
  naturalSize: [38, 26],
  words: [
    { text: 'Apple', size: 12.5, y: 11.5 },
    { text: 'Pay', size: 12.5, y: 22.5 },
  ],
});
export const GooglePayBrandIcon = createMark({
  naturalSize: [38, 26],
  words: [
    { text: 'Google', size: 11.2, y: 11.5, ink: '#4A5257' },
    { text: 'Pay', size: 11.2, y: 21.7, ink: '#1A66D2' },
  ],
});

/**
 * The name keeps its place in the upper row and only the lower row changes, in the normal font
 * instead of the default bold.
 */
const klarna = (kind: string) =>
  createMark({
    naturalSize: [48, 26],
    words: [
      { text: 'Klarna', size: 14, y: 12.5 },
      { text: kind, size: 9.5, y: 23, font: 'normal' },
    ],
  });
export const KlarnaBrandIcon = createMark({ naturalSize: [50, 25], words: [{ text: 'Klarna', size: 15, y: 18 }] });
export const KlarnaKaufAufRechnungBrandIcon = klarna('Rechnung');
export const KlarnaLastschriftBrandIcon = klarna('Lastschrift');
export const KlarnaSofortueberweisungBrandIcon = klarna('Sofort');

// The shop's own ways to pay, in the words of each country and as large as they fit.
const prepayment = (size: number, first: string, second: string) =>
  createMark({
    naturalSize: [30, 30],
    words: [
      { text: first, size, y: 14 },
      { text: second, size, y: 14 + size },
    ],
  });
/**
 * The second baseline lies one type size below the first: 14 + 11 = 25 here, and 22.2 with the
 * size 8.2 of the next mark, in a box 30 high.
 */
export const VorkasseBrandIcon = prepayment(11, 'Vor-', 'kasse');
export const VorkasseBrandIconBg = prepayment(8.2, 'Банков', 'превод');
export const VorkasseBrandIconCz = prepayment(9, 'Platba', 'předem');
export const VorkasseBrandIconHr = prepayment(8, 'Uplata', 'na račun');
export const VorkasseBrandIconRo = prepayment(8, 'Plată', 'în avans');
export const VorkasseBrandIconSi = prepayment(11, 'Pred-', 'račun');
export const VorkasseBrandIconSk = prepayment(9, 'Platba', 'vopred');

/**
 * The note spans x 7 to 29 and y 5.5 to 18.5, which puts the disc at 18, 12 in its exact middle.
 */
const banknote = {
  line: 'M8 5.5h20a1 1 0 0 1 1 1v11a1 1 0 0 1-1 1H8a1 1 0 0 1-1-1v-11a1 1 0 0 1 1-1z',
  solid: disc(18, 12, 3),
};
/**
 * The baseline at 30 keeps the word under the note: type of size 9.5 begins at about 20.5, and the
 * note's edge is at 18.5.
 */
const cashOnDelivery = (size: number, text: string) =>
  createMark({ naturalSize: [36, 36], layers: [banknote], words: [{ text, size, y: 30 }] });
export const NachnahmeBrandIconBa = cashOnDelivery(9, 'Pouzeće');
export const NachnahmeBrandIconBg = cashOnDelivery(8, 'Наложен');
export const NachnahmeBrandIconCz = cashOnDelivery(9.5, 'Dobírka');
export const NachnahmeBrandIconHr = cashOnDelivery(9, 'Pouzeće');
export const NachnahmeBrandIconHu = cashOnDelivery(9.5, 'Utánvét');
export const NachnahmeBrandIconPl = cashOnDelivery(8.5, 'Pobranie');
export const NachnahmeBrandIconRo = cashOnDelivery(8.5, 'Ramburs');
export const NachnahmeBrandIconRs = cashOnDelivery(9, 'Pouzeće');
export const NachnahmeBrandIconSi = cashOnDelivery(8.5, 'Povzetje');
export const NachnahmeBrandIconSk = cashOnDelivery(8.7, 'Dobierka');
