/*
 * Paints a coupon with a heart on a tinted disc, 70 wide and as tall as its container, from paths
 * listed back to front.
 */
import { type Drawing, Picture } from '../tiles/drawing';

/** A coupon with a heart. */
const coupon: Drawing = [
  ['tint', 'M2 35a33 33 0 1 1 66 0a33 33 0 1 1 -66 0Z'],
  ['honey', 'M20 13 60 20 58 32a5 5 0 0 0-2 9L54 50 14 43Z'],
  ['paper', 'M10 27H60V35a5 5 0 0 0 0 10V53H10V45a5 5 0 0 0 0-10Z'],
  ['solid', 'M35 48c-6-4-9-7-9-11a4.7 4.7 0 0 1 9-2a4.7 4.7 0 0 1 9 2c0 4-3 7-9 11Z'],
];

export const ThankYouPicture = () => <Picture drawing={coupon} width={70} height="100%" viewBox="0 0 70 70" />;
