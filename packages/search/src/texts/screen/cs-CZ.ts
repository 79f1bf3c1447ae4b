/*
 * Czech words for the search screen and the scanner, as plain data.
 */
import type { SearchTexts } from './de-DE';

/**
 * For a suggestion, `item` announces the search for it and `action` the copying into the field;
 * mixing them up would mislead listeners.
 */
export const csCZ: SearchTexts = {
  search: {
    searchLayerTitle: 'Hledání',
    title: 'Hledání: {{query}}',
    'deep-link': { title: 'Produkty' },
    history: { a11y: { item: 'Dříve hledaný výraz: {{term}}', action: 'Smazat hledaný výraz {{term}}.' } },
    suggestions: {
      a11y: { item: 'Hledat návrh: {{suggestion}}', action: 'Vložit návrh {{suggestion}} do vyhledávacího pole.' },
    },
    'guided-search': { a11y: { item: 'Odkaz: {{link}}' } },
  },
  scanner: { open: 'Naskenovat čárový kód' },
};
