/*
 * Romanian words for the search screen and the scanner, as plain data.
 */
import type { SearchTexts } from './de-DE';

/**
 * The title has a 'după' that the layer's title lacks: a search for 'ceai' reads 'Căutare după:
 * ceai'.
 */
export const roRO: SearchTexts = {
  search: {
    searchLayerTitle: 'Căutare',
    title: 'Căutare după: {{query}}',
    'deep-link': { title: 'Produse' },
    history: { a11y: { item: 'Termen căutat anterior: {{term}}', action: 'Șterge termenul căutat {{term}}.' } },
    suggestions: {
      a11y: { item: 'Caută sugestia: {{suggestion}}', action: 'Introdu sugestia {{suggestion}} în câmpul de căutare.' },
    },
    'guided-search': { a11y: { item: 'Link: {{link}}' } },
  },
  scanner: { open: 'Scanează codul de bare' },
};
