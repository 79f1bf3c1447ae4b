import type { SearchTexts } from './de-DE';

export const srRS: SearchTexts = {
  search: { searchLayerTitle: 'Pretraga' },
  scanner: { open: 'Skeniraj bar-kod' },
};
