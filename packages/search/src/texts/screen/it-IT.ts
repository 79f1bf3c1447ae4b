import type { SearchTexts } from './de-DE';

export const itIT: SearchTexts = {
  search: { searchLayerTitle: 'Ricerca' },
  scanner: { open: 'Scansiona il codice a barre' },
};
