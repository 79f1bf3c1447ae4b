/** The soft shadow of cards and tiles. */
export const cardShadow = {
  shadowColor: '#1E1E1E',
  shadowOffset: { width: 0, height: 0 },
  shadowOpacity: 0.15,
  shadowRadius: 4,
  elevation: 2,
} as const;

/** The one warm piece of every drawing. */
export const HONEY = '#F2C25C';

/** Filled stars. Its contrast is enough on white only. */
export const STAR_COLOR = '#D08400';
