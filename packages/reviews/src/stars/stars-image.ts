import { clamp } from '@qv/design-system';

const STAR_COUNT = 5;
/** A star is the design system's, on its grid. */
const GRID = 24;

export const STARS_VIEW_BOX = `0 0 ${STAR_COUNT * GRID} ${GRID}`;

// Every outline begins at the star's left shoulder. Cut outlines need no clipping, which is dear on a list of tiles.
const LEFT_ARM_AND_LEG = 'l-5.3.7a.9.9 0 0 0-.5 1.5l3.9 3.8-1 5.4a.9.9 0 0 0 1.3.9l1.6-.8';
const HEAD = 'l-2.4-4.9a.9.9 0 0 0-1.6 0';
const OUTLINES = [
  LEFT_ARM_AND_LEG,
  `${LEFT_ARM_AND_LEG}l3.2-1.7v-15.2a.9.9 0 0 0-.8.5`,
  `${LEFT_ARM_AND_LEG}l3.2-1.7 3.2 1.7v-11.5${HEAD}`,
  `${LEFT_ARM_AND_LEG}l3.2-1.7 4.8 2.5a.9.9 0 0 0 1.3-.9l-1-5.4 3.9-3.8a.9.9 0 0 0-.5-1.5l-5.3-.7${HEAD}`,
];

/** A rating on the scale from 0 to 5; one that is missing counts as 0. */
export const toStars = (ratingValue?: number) => clamp(Number(ratingValue) || 0, 0, STAR_COUNT);

/** The filled part of five stars, to the nearest quarter, as one SVG path. */
export function getStarsImage(value?: number) {
  const quarters = Math.round(toStars(value) * 4);
  return Array.from({ length: Math.ceil(quarters / 4) }, (_, star) => {
    const outline = OUTLINES[Math.min(quarters - star * 4, 4) - 1];
    return `M${star * GRID + 8.8} 8.1${outline}z`;
  }).join('');
}
