import type { SearchTexts } from './de-DE';

export const hrHR: SearchTexts = {
  search: { searchLayerTitle: 'Pretraživanje' },
  scanner: { open: 'Skeniraj barkod' },
};
