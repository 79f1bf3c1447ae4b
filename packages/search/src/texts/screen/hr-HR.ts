/*
 * Croatian words for the search screen and the scanner, as plain data.
 */
import type { SearchTexts } from './de-DE';

/**
 * Close to the Bosnian texts but no copy: searching is 'Pretraživanje' here and 'Pretraga' there,
 * so a change has to be made in both.
 */
export const hrHR: SearchTexts = {
  search: {
    searchLayerTitle: 'Pretraživanje',
    title: 'Pretraživanje: {{query}}',
    'deep-link': { title: 'Proizvodi' },
    history: { a11y: { item: 'Ranije traženi pojam: {{term}}', action: 'Izbriši traženi pojam {{term}}.' } },
    suggestions: {
      a11y: {
        item: 'Pretraži prijedlog: {{suggestion}}',
        action: 'Unesi prijedlog {{suggestion}} u polje za pretraživanje.',
      },
    },
    'guided-search': { a11y: { item: 'Poveznica: {{link}}' } },
  },
  scanner: { open: 'Skeniraj barkod' },
};
