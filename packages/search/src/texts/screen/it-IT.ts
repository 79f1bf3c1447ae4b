/*
 * Italian words for the search screen and the scanner, as plain data.
 */
import type { SearchTexts } from './de-DE';

/**
 * The title isn't the layer's title with the query added: a search for 'pane' reads 'Risultati
 * per: pane', while the layer stays 'Ricerca'.
 */
export const itIT: SearchTexts = {
  search: {
    searchLayerTitle: 'Ricerca',
    title: 'Risultati per: {{query}}',
    'deep-link': { title: 'Prodotti' },
    history: { a11y: { item: 'Ricerca recente: {{term}}', action: 'Elimina la ricerca {{term}}.' } },
    suggestions: {
      a11y: {
        item: 'Cerca il suggerimento: {{suggestion}}',
        action: 'Inserisci il suggerimento {{suggestion}} nel campo di ricerca.',
      },
    },
    'guided-search': { a11y: { item: 'Link: {{link}}' } },
  },
  scanner: { open: 'Scansiona il codice a barre' },
};
