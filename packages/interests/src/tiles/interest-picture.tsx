/*
 * Draws the picture of an interest: a tinted disc with a shelf, and on it an object chosen by the
 * key. All paths share one box of 112 by 112, and later paths cover earlier ones.
 */
import type { InterestKey } from '../service/interests';
import { type Drawing, Picture } from './drawing';

/**
 * Two half circles of radius 56 around the point 56, 56 make a disc that fills the box. The shelf
 * runs from x 20 to 92 at y 85, and the objects end at y 84 or 85 to stand on it.
 */
const discAndShelf: Drawing = [
  ['tint', 'M0 56a56 56 0 1 1 112 0a56 56 0 1 1 -112 0Z'],
  ['line', 'M20 85H92'],
];

/**
 * The Record type demands a drawing for each InterestKey. The order of paths matters: in makeup
 * the solid base starts at y 61 and hides the lower edge of the paper part, which ends at 62.
 * Picture uses paint and path as the React key, so no pair may occur twice in a drawing.
 */
const drawings: Record<InterestKey, Drawing> = {
  // An apple with its sticker.
  food: [
    ['line', 'M56 45c0-5 1-9 4-13'],
    ['solid', 'M61 38c1-9 8-13 17-12c0 9-7 14-17 12Z'],
    ['paper', 'M56 46c-8-6-27-4-28 14c-1 13 8 24 17 24c5 0 7-2 11-2s6 2 11 2c9 0 18-11 17-24c-1-18-20-20-28-14Z'],
    ['honey', 'M57 58l15-4 3 11-15 4Z'],
  ],
  // A full bowl.
  animal: [
    ['honey', 'M36 60c1-9 7-10 10-10c2-5 8-7 12-4c5-3 10 0 11 5c4 0 7 3 7 9Z'],
    ['paper', 'M34 60H78L86 84H26Z'],
    [
      'solid',
      'M56 71c4 0 7 4 7 7s-3 3-7 2c-4 1-7 1-7-2s3-7 7-7ZM46 71a2 2.5 0 1 1 4 0a2 2.5 0 1 1 -4 0ZM51.5 66.5a2 2.5 0 1 1 4 0a2 2.5 0 1 1 -4 0ZM56.5 66.5a2 2.5 0 1 1 4 0a2 2.5 0 1 1 -4 0ZM62 71a2 2.5 0 1 1 4 0a2 2.5 0 1 1 -4 0Z',
    ],
  ],
  // A feeding bottle.
  baby_and_child: [
    ['paper', 'M47 43c0-5 5-5 5-11a4 4 0 0 1 8 0c0 6 5 6 5 11Z'],
    ['paper', 'M41 50H71V78a6 6 0 0 1-6 6H47a6 6 0 0 1-6-6Z'],
    ['solid', 'M40 42H72a1 1 0 0 1 1 1V50a1 1 0 0 1-1 1H40a1 1 0 0 1-1-1V43a1 1 0 0 1 1-1Z'],
    ['honey', 'M41 59H71V75H41Z'],
    ['line', 'M48 65H59M48 70H55'],
  ],
  // A lipstick beside its cap.
  makeup: [
    ['honey', 'M37 50V37c0-5 6-9 12-10V50Z'],
    ['paper', 'M34 50H52V62H34Z'],
    ['solid', 'M31 61H55a1 1 0 0 1 1 1V85H30V62a1 1 0 0 1 1-1Z'],
    ['paper', 'M64 50H82a2 2 0 0 1 2 2V84H62V52a2 2 0 0 1 2-2Z'],
    ['line', 'M62 76H84'],
  ],
  // A comb with a lock of hair.
  hairs: [
    ['line', 'M30 30c8-6 14 6 22 0s14 6 22 0M36 39c8-6 14 6 22 0s14 6 22 0'],
    ['paper', 'M26 61H33V84H28a2 2 0 0 1-2-2ZM79 61H86V82a2 2 0 0 1-2 2H79Z'],
    ['line', 'M39.6 62V84M46.1 62V84M52.7 62V84M59.3 62V84M65.9 62V84M72.4 62V84'],
    ['honey', 'M29 50H83a3 3 0 0 1 3 3V62H26V53a3 3 0 0 1 3-3Z'],
  ],
  // A jar of cream and a drop.
  facecare: [
    ['paper', 'M56 24c6 8 9 12 9 17a9 9 0 0 1-18 0c0-5 3-9 9-17Z'],
    ['paper', 'M30 64H82V76a8 8 0 0 1-8 8H38a8 8 0 0 1-8-8Z'],
    ['solid', 'M31 54H81a3 3 0 0 1 3 3V65H28V57a3 3 0 0 1 3-3Z'],
    ['honey', 'M44 65H68V78H44Z'],
  ],
};

/**
 * The disc goes first to lie behind the object; the size comes from the parent.
 */
export const InterestPicture = ({ name }: { name: InterestKey }) => (
  <Picture drawing={[...discAndShelf, ...drawings[name]]} width="100%" height="100%" viewBox="0 0 112 112" />
);
