/*
 * The Polish marker texts, in the shape derived from the German bundle.
 */
import type { RetailMediaTexts } from './de-DE';

export const plPL: RetailMediaTexts = { sponsored: { marker: 'Sponsorowane', ariaLabel: 'Produkt sponsorowany' } };
