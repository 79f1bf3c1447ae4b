import type { SearchTexts } from './de-DE';

export const slSI: SearchTexts = {
  search: { searchLayerTitle: 'Iskanje' },
  scanner: { open: 'Skeniraj črtno kodo' },
};
