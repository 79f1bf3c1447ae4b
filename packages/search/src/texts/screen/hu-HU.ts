/*
 * Hungarian words for the search screen and the scanner, as plain data.
 */
import type { SearchTexts } from './de-DE';

/**
 * Each inserted word stands behind a colon, where it needs no case ending: 'tea' gives 'Keresőszó
 * törlése: tea.'
 */
export const huHU: SearchTexts = {
  search: {
    searchLayerTitle: 'Keresés',
    title: 'Keresés: {{query}}',
    'deep-link': { title: 'Termékek' },
    history: { a11y: { item: 'Korábbi keresés: {{term}}', action: 'Keresőszó törlése: {{term}}.' } },
    suggestions: {
      a11y: {
        item: 'Keresés erre a javaslatra: {{suggestion}}',
        action: 'Javaslat beírása a keresőmezőbe: {{suggestion}}.',
      },
    },
    'guided-search': { a11y: { item: 'Hivatkozás: {{link}}' } },
  },
  scanner: { open: 'Vonalkód beolvasása' },
};
