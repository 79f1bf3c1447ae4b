import type { SearchTexts } from './de-DE';

export const roRO: SearchTexts = {
  search: { searchLayerTitle: 'Căutare' },
  scanner: { open: 'Scanează codul de bare' },
};
