/*
 * Composes pictograms on a 48 by 48 grid from path strings, filed under the paint they get. Layers
 * are drawn in turn, so a later one covers what lies beneath. A further layer is also the way to
 * use a paint twice, since an object holds a key only once. `tint` and `honey` keep their colours
 * when a caller gives `color`; the other paints used here follow it.
 */
import { createPicture, disc, type PathsByPaint } from './icon';

const naturalSize = [48, 48] as const;
/**
 * Must stay the first layer, or it would hide the picture: it reaches from 5 to 43 across and from
 * 4 to 42 down.
 */
const ground = { tint: disc(24, 23, 19) };
const createPictogram = (...layers: PathsByPaint[]) =>
  createPicture({ layers: [ground, ...layers], naturalSize, lineWidth: 2 });

/**
 * Joined to a van body in one `paper` string. It starts at x 29 and ends at y 36, where both
 * bodies end too, so moving one means moving the other.
 */
const cab = 'M29 20.5h7.1a1.5 1.5 0 0 1 1.3.7l4.9 7.4c.2.3.3.6.3.9v5a1.5 1.5 0 0 1-1.5 1.5H29z';
const cabWindow = 'M32.5 24.5h2.7l2.7 4.2h-5.4z';

/**
 * Five scallops, each 7.4 wide, lead back from x 42.5 to 5.5. The honey stripes below fill the
 * second and the fourth, and `line` then redraws the outline they covered.
 */
const awning =
  'M10.5 8h27l5 10.5a3.7 3.9 0 0 1-7.4 0 3.7 3.9 0 0 1-7.4 0 3.7 3.9 0 0 1-7.4 0 3.7 3.9 0 0 1-7.4 0 3.7 3.9 0 0 1-7.4 0z';
export const QvStoreServiceIcon = createPictogram(
  {
    paper: 'M9 20v20.5A1.5 1.5 0 0 0 10.5 42h27a1.5 1.5 0 0 0 1.5-1.5V20z',
    solid: 'M26 42V30.5a1 1 0 0 1 1-1h6a1 1 0 0 1 1 1V42z',
  },
  { paper: 'M14 29.5h7v6.5h-7z' },
  {
    paper: awning,
    honey: 'M15.9 8h5.4l-1 10.5a3.7 3.9 0 0 1-7.4 0zM26.7 8h5.4l3 10.5a3.7 3.9 0 0 1-7.4 0z',
    line: awning,
  },
);
/**
 * Wheels can be joined with `+` because `disc` starts with an absolute move and closes itself.
 * `cutOut` has to follow `solid`, or the hubs would vanish.
 */
export const ShippingAndDeliveryServiceIcon = createPictogram(
  {
    paper: `M6.5 13h21a1.5 1.5 0 0 1 1.5 1.5V36H5V14.5A1.5 1.5 0 0 1 6.5 13z${cab}`,
    tint: cabWindow,
    honey: 'M11 19h12v8H11z',
  },
  { solid: disc(13, 36, 4) + disc(35, 36, 4), cutOut: disc(13, 36, 1.4) + disc(35, 36, 1.4) },
);
export const ExpressDeliveryServiceIcon = createPictogram(
  {
    paper: `M15 13h12.5a1.5 1.5 0 0 1 1.5 1.5V36H13.5V14.5A1.5 1.5 0 0 1 15 13z${cab}`,
    tint: cabWindow,
    honey: 'M17.5 19h8v8h-8z',
  },
  {
    line: 'M4.5 18h5M2.5 24h7M4.5 30h5',
    solid: disc(19, 36, 4) + disc(36, 36, 4),
    cutOut: disc(19, 36, 1.4) + disc(36, 36, 1.4),
  },
);
export const ExpressPickupServiceIcon = createPictogram(
  {
    paper: 'M9.5 16h23l1.5 24.4a1.5 1.5 0 0 1-1.5 1.6H9.5A1.5 1.5 0 0 1 8 40.4z',
    line: 'M15 21v-7.5a6 6 0 0 1 12 0V21',
    honey: 'M14 27h11v7H14z',
  },
  { paper: disc(34.5, 33.5, 8.5), line: 'M34.5 28.7v5l3.2 1.9' },
);
export const StorePickupPackageServiceIcon = createPictogram(
  {
    paper: 'M9.5 17h19l5 7v16.5a1.5 1.5 0 0 1-1.5 1.5H6a1.5 1.5 0 0 1-1.5-1.5V24z',
    line: 'M4.5 24h29',
    solid: 'M16 17h6v14l-3-2.5-3 2.5z',
  },
  { paper: 'M35 27.5c-3.2-3.6-8.5-8.6-8.5-14a8.5 8.5 0 0 1 17 0c0 5.4-5.3 10.4-8.5 14z', honey: disc(35, 13.5, 3.6) },
);
export const ReturnOnlineOrderServiceIcon = createPictogram(
  {
    paper: 'M13.5 18h21l4.5 6.5v16a1.5 1.5 0 0 1-1.5 1.5h-27A1.5 1.5 0 0 1 9 40.5v-16z',
    line: 'M9 24.5h30',
    honey: 'M26 32h8v5h-8z',
  },
  { solid: 'M21 18h6v12.5l-3-2.5-3 2.5z', line: 'M36.5 12C31 4.5 17.5 4 10.5 12M10 5v7.3h7.3' },
);
export const OnlineShopServiceIcon = createPictogram(
  { paper: 'M15.5 4h17a3 3 0 0 1 3 3v34a3 3 0 0 1-3 3h-17a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3z', line: 'M22 8.5h4' },
  { line: 'M18.5 17.5h11l.8 10.5H17.7zM21.5 19.5v-3a2.5 2.5 0 0 1 5 0v3', honey: 'M17.5 33.5h13v5h-13z' },
);
/**
 * The coin comes first, so that the card hides its lower part from y 17 on.
 */
export const PaymentMethodsServiceIcon = createPictogram(
  { paper: disc(34, 15, 9), honey: disc(34, 15, 5.5) },
  {
    paper: 'M6 17h29a2 2 0 0 1 2 2v19a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V19a2 2 0 0 1 2-2z',
    solid: 'M4 22h33v5H4z',
    line: 'M9 34h8',
  },
);
const answer = 'M21 6h21a2 2 0 0 1 2 2v15a2 2 0 0 1-2 2h-1v6l-6.5-6H21z';
/**
 * The honey bubble needs `line` for its outline, which `paper` has already. The last stroke is
 * only 0.1 long: its round ends make it the dot of the question mark.
 */
export const FaqServiceIcon = createPictogram(
  { honey: answer, line: answer },
  { paper: 'M6 13h23a2 2 0 0 1 2 2v18a2 2 0 0 1-2 2H16l-7 7v-7H6a2 2 0 0 1-2-2V15a2 2 0 0 1 2-2z' },
  { line: 'M14.3 21a3.3 3.3 0 1 1 5.2 2.7c-1.2.9-2 1.5-2 2.8M17.5 30v.1' },
);
