import type { SearchTexts } from './de-DE';

export const plPL: SearchTexts = {
  search: { searchLayerTitle: 'Wyszukiwanie' },
  scanner: { open: 'Skanuj kod kreskowy' },
};
