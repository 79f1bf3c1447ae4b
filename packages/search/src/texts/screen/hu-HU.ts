import type { SearchTexts } from './de-DE';

export const huHU: SearchTexts = {
  search: { searchLayerTitle: 'Keresés' },
  scanner: { open: 'Vonalkód beolvasása' },
};
