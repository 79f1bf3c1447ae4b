/*
 * Holds the German texts and derives from them the type that the other languages are declared
 * with.
 */
import type { Texts } from '@qv/core';

export const deDE = {
  search: { searchLayerTitle: 'Suche' },
  scanner: { open: 'Barcode scannen' },
};

export type SearchTexts = Texts<typeof deDE>;
