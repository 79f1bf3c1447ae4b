/**
 * Gathers the colours of the pictures in one place: a few single shades, a palette for each pack
 * colour and a set for each backdrop. The names a caller may choose from are derived from the keys
 * of the two tables, so adding an entry to a table also extends its type. The tables hold their
 * own hex values and do not refer to the single shades, even where both are equal.
 */
export const ink = '#004C54';
export const paper = '#FFFFFF';
export const plate = '#DFECED';
/**
 * The same value as body and label of the honey palette below, but written separately, so a change
 * here does not reach the packs.
 */
export const honey = '#F2C25C';

/** Shade, contour and ground shadow of every pack. */
export const shadow = '#06282D';

/**
 * The colours of one pack. ink and sign are chosen to show on label; onBody replaces both for
 * print placed straight on body.
 */
export interface PackColours {
  body: string;
  cap: string;
  label: string;
  ink: string;
  /**
   * On a house pack the label's ink is white and so is the body, so print outside the label needs
   * the onBody pair.
   */
  sign: string;
  /** Print that stands on the body itself, where the label's colours would not show. */
  onBody?: { ink: string; sign: string };
}

/**
 * satisfies checks every entry against PackColours but keeps the exact keys, which a
 * Record<string, PackColours> annotation would widen to any string. Entries without onBody also
 * lack it in their inferred type, so code that handles any colour has to read the entry as
 * PackColours and fall back to ink and sign. Apricot and honey can do without it because their
 * body and label are the same shade.
 */
export const packColours = {
  oat: {
    body: '#E9D9BC',
    cap: '#FFFFFF',
    label: '#FFFDF8',
    ink: '#5A4420',
    sign: '#C79A4B',
    onBody: { ink: '#5A4420', sign: '#A97B2C' },
  },
  fir: {
    body: '#2F6B57',
    cap: '#1E4A3C',
    label: '#E6F0E4',
    ink: '#1E4A3C',
    sign: '#2F6B57',
    onBody: { ink: '#E6F0E4', sign: '#A9CDB4' },
  },
  lilac: {
    body: '#C4B7DE',
    cap: '#4B3D74',
    label: '#F6F2FC',
    ink: '#3B2F61',
    sign: '#7C69B3',
    onBody: { ink: '#3B2F61', sign: '#6A559F' },
  },
  apricot: { body: '#F4C3A8', cap: '#FFFFFF', label: '#F4C3A8', ink: '#6A2F1C', sign: '#C9653F' },
  honey: { body: '#F2C25C', cap: '#E4A93A', label: '#F2C25C', ink: '#4E3406', sign: '#8A5A00' },
  sky: {
    body: '#DCE9F2',
    cap: '#35607F',
    label: '#FFFFFF',
    ink: '#234660',
    sign: '#6FA3C7',
    onBody: { ink: '#234660', sign: '#5289B0' },
  },
  lagoon: {
    body: '#8FC3CF',
    cap: '#FFFFFF',
    label: '#F2FAFB',
    ink: '#134754',
    sign: '#3D94A8',
    onBody: { ink: '#134754', sign: '#1F6B7D' },
  },
  sage: { body: '#CFE3D2', cap: '#2F6B57', label: '#F3F9F2', ink: '#24503A', sign: '#5F9B78' },
  house: {
    body: '#FFFFFF',
    cap: '#004C54',
    label: '#004C54',
    ink: '#FFFFFF',
    sign: '#9FD0D3',
    onBody: { ink: '#004C54', sign: '#3D94A8' },
  },
} satisfies Record<string, PackColours>;
/**
 * The nine palette names. The rows of the assortment are typed with it, so a misspelt or removed
 * colour fails to compile there.
 */
export type PackColour = keyof typeof packColours;

/** What stands behind a group of packs: the ground, the disc on it and the shelf's edge. */
export const backdrops = {
  petrol: { ground: '#DDF0F2', disc: '#C5E1E4', shelf: '#A9D0D5' },
  honey: { ground: '#FBE7BE', disc: '#F6D68F', shelf: '#EFC56B' },
  sage: { ground: '#E6F1E6', disc: '#D0E4D3', shelf: '#B4D1BB' },
  apricot: { ground: '#FCEBE1', disc: '#F8D8C6', shelf: '#EFBFA5' },
  lilac: { ground: '#EFEBF8', disc: '#DDD5EE', shelf: '#C6BAE0' },
  sky: { ground: '#E9F1F7', disc: '#D3E3EF', shelf: '#B5CEE0' },
};
/**
 * Not interchangeable with PackColour: petrol exists only here, while oat, fir, lagoon and house
 * exist only for packs.
 */
export type Backdrop = keyof typeof backdrops;
