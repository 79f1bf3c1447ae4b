/*
 * The Hungarian marker texts, in the shape derived from the German bundle.
 */
import type { RetailMediaTexts } from './de-DE';

export const huHU: RetailMediaTexts = { sponsored: { marker: 'Szponzorált', ariaLabel: 'Támogatott termék' } };
