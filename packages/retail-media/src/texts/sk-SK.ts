/*
 * The Slovak marker texts, in the shape derived from the German bundle.
 */
import type { RetailMediaTexts } from './de-DE';

export const skSK: RetailMediaTexts = { sponsored: { marker: 'Sponzorované', ariaLabel: 'Sponzorovaný produkt' } };
