/*
 * Bosnian words for the search screen and the scanner, as plain data.
 */
import type { SearchTexts } from './de-DE';

/**
 * Under `history`, both `item` and `action` need `{{term}}`, or a screen reader couldn't tell one
 * entry from the next.
 */
export const bsBA: SearchTexts = {
  search: {
    searchLayerTitle: 'Pretraga',
    title: 'Pretraga: {{query}}',
    'deep-link': { title: 'Proizvodi' },
    history: { a11y: { item: 'Ranije traženi pojam: {{term}}', action: 'Izbriši traženi pojam {{term}}.' } },
    suggestions: {
      a11y: {
        item: 'Pretraži prijedlog: {{suggestion}}',
        action: 'Unesi prijedlog {{suggestion}} u polje za pretragu.',
      },
    },
    'guided-search': { a11y: { item: 'Link: {{link}}' } },
  },
  scanner: { open: 'Skeniraj barkod' },
};
