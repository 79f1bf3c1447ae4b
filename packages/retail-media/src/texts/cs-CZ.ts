/*
 * The Czech marker texts, in the shape derived from the German bundle.
 */
import type { RetailMediaTexts } from './de-DE';

export const csCZ: RetailMediaTexts = { sponsored: { marker: 'Sponzorováno', ariaLabel: 'Sponzorovaný produkt' } };
