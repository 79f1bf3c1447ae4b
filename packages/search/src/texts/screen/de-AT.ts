import type { SearchTexts } from './de-DE';

export const deAT: SearchTexts = {
  search: { searchLayerTitle: 'Suche' },
  scanner: { open: 'Barcode scannen' },
};
