import type { SearchTexts } from './de-DE';

export const deAT: SearchTexts = {
  search: {
    searchLayerTitle: 'Suche',
    title: 'Suche nach: {{query}}',
    'deep-link': { title: 'Produkte' },
    history: { a11y: { item: 'Bereits gesuchter Begriff: {{term}}', action: 'Suchbegriff {{term}} löschen.' } },
    suggestions: {
      a11y: {
        item: 'nach Suchvorschlag: {{suggestion}} suchen',
        action: 'Suchvorschlag: {{suggestion}} ins Suchfeld übernehmen.',
      },
    },
    'guided-search': { a11y: { item: 'Link: {{link}}' } },
  },
  scanner: { open: 'Barcode scannen' },
};
