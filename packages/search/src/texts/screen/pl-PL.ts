/*
 * Polish words for the search screen and the scanner, as plain data.
 */
import type { SearchTexts } from './de-DE';

/**
 * The inserted term isn't inflected, so the noun before it carries the case: 'chleb' gives 'Usuń
 * wyszukiwane hasło chleb.'
 */
export const plPL: SearchTexts = {
  search: {
    searchLayerTitle: 'Wyszukiwanie',
    title: 'Wyszukiwanie: {{query}}',
    'deep-link': { title: 'Produkty' },
    history: { a11y: { item: 'Ostatnio wyszukiwane: {{term}}', action: 'Usuń wyszukiwane hasło {{term}}.' } },
    suggestions: {
      a11y: {
        item: 'Wyszukaj podpowiedź: {{suggestion}}',
        action: 'Wstaw podpowiedź {{suggestion}} do pola wyszukiwania.',
      },
    },
    'guided-search': { a11y: { item: 'Link: {{link}}' } },
  },
  scanner: { open: 'Skanuj kod kreskowy' },
};
