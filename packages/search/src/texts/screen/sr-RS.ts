/*
 * Serbian words for the search screen and the scanner, in Latin script.
 */
import type { SearchTexts } from './de-DE';

/**
 * Much reads as in the Bosnian file, but 'Obriši', 'predlog' and 'bar-kod' differ from its
 * 'Izbriši', 'prijedlog' and 'barkod'.
 */
export const srRS: SearchTexts = {
  search: {
    searchLayerTitle: 'Pretraga',
    title: 'Pretraga: {{query}}',
    'deep-link': { title: 'Proizvodi' },
    history: { a11y: { item: 'Ranije traženi pojam: {{term}}', action: 'Obriši traženi pojam {{term}}.' } },
    suggestions: {
      a11y: { item: 'Pretraži predlog: {{suggestion}}', action: 'Unesi predlog {{suggestion}} u polje za pretragu.' },
    },
    'guided-search': { a11y: { item: 'Link: {{link}}' } },
  },
  scanner: { open: 'Skeniraj bar-kod' },
};
