/*
 * The Croatian marker texts, in the shape derived from the German bundle.
 */
import type { RetailMediaTexts } from './de-DE';

export const hrHR: RetailMediaTexts = { sponsored: { marker: 'Sponzorirano', ariaLabel: 'Sponzorirani proizvod' } };
