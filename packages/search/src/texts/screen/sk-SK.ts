/*
 * Slovak words for the search screen and the scanner, as plain data.
 */
import type { SearchTexts } from './de-DE';

/**
 * Some words equal the Czech ones, such as 'Produkty' and 'Odkaz', but nothing is shared between
 * the two files.
 */
export const skSK: SearchTexts = {
  search: {
    searchLayerTitle: 'Vyhľadávanie',
    title: 'Vyhľadávanie: {{query}}',
    'deep-link': { title: 'Produkty' },
    history: { a11y: { item: 'Nedávno hľadaný výraz: {{term}}', action: 'Vymazať hľadaný výraz {{term}}.' } },
    suggestions: {
      a11y: { item: 'Hľadať návrh: {{suggestion}}', action: 'Vložiť návrh {{suggestion}} do vyhľadávacieho poľa.' },
    },
    'guided-search': { a11y: { item: 'Odkaz: {{link}}' } },
  },
  scanner: { open: 'Naskenovať čiarový kód' },
};
