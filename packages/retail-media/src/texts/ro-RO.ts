/*
 * The Romanian marker texts, in the shape derived from the German bundle.
 */
import type { RetailMediaTexts } from './de-DE';

export const roRO: RetailMediaTexts = { sponsored: { marker: 'Sponsorizat', ariaLabel: 'Produs sponsorizat' } };
