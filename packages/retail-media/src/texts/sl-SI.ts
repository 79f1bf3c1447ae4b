/*
 * The Slovenian marker texts, in the shape derived from the German bundle.
 */
import type { RetailMediaTexts } from './de-DE';

export const slSI: RetailMediaTexts = { sponsored: { marker: 'Sponzorirano', ariaLabel: 'Sponzorirani izdelek' } };
