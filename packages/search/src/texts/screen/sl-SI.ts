/*
 * Slovenian words for the search screen and the scanner, as plain data.
 */
import type { SearchTexts } from './de-DE';

/**
 * Terms are inserted without quotation marks, even in mid-sentence: 'kruh' gives 'Izbriši iskani
 * izraz kruh.'
 */
export const slSI: SearchTexts = {
  search: {
    searchLayerTitle: 'Iskanje',
    title: 'Iskanje: {{query}}',
    'deep-link': { title: 'Izdelki' },
    history: { a11y: { item: 'Že iskani izraz: {{term}}', action: 'Izbriši iskani izraz {{term}}.' } },
    suggestions: {
      a11y: { item: 'Poišči predlog: {{suggestion}}', action: 'Vnesi predlog {{suggestion}} v iskalno polje.' },
    },
    'guided-search': { a11y: { item: 'Povezava: {{link}}' } },
  },
  scanner: { open: 'Skeniraj črtno kodo' },
};
