import type { SearchTexts } from './de-DE';

export const bgBG: SearchTexts = {
  search: { searchLayerTitle: 'Търсене' },
  scanner: { open: 'Сканирай баркод' },
};
