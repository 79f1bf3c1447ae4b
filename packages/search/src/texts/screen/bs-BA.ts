import type { SearchTexts } from './de-DE';

export const bsBA: SearchTexts = {
  search: { searchLayerTitle: 'Pretraga' },
  scanner: { open: 'Skeniraj barkod' },
};
