/*
 * Bulgarian words for the search screen and the scanner, as plain data.
 */
import type { SearchTexts } from './de-DE';

/**
 * Names in double braces are filled in by name: a translation may move them within the sentence,
 * but not rename them.
 */
export const bgBG: SearchTexts = {
  search: {
    searchLayerTitle: 'Търсене',
    title: 'Търсене: {{query}}',
    'deep-link': { title: 'Продукти' },
    history: { a11y: { item: 'Предишно търсене: {{term}}', action: 'Изтрий търсенето {{term}}.' } },
    suggestions: {
      a11y: {
        item: 'Търси предложението: {{suggestion}}',
        action: 'Постави предложението {{suggestion}} в полето за търсене.',
      },
    },
    'guided-search': { a11y: { item: 'Връзка: {{link}}' } },
  },
  scanner: { open: 'Сканирай баркод' },
};
