/*
 * The Italian marker texts, in the shape derived from the German bundle.
 */
import type { RetailMediaTexts } from './de-DE';

export const itIT: RetailMediaTexts = { sponsored: { marker: 'Sponsorizzato', ariaLabel: 'Prodotto sponsorizzato' } };
