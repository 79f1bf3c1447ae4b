import type { SearchTexts } from './de-DE';

export const csCZ: SearchTexts = {
  search: { searchLayerTitle: 'Hledání' },
  scanner: { open: 'Naskenovat čárový kód' },
};
