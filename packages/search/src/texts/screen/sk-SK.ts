import type { SearchTexts } from './de-DE';

export const skSK: SearchTexts = {
  search: { searchLayerTitle: 'Vyhľadávanie' },
  scanner: { open: 'Naskenovať čiarový kód' },
};
