/*
 * The Bulgarian marker texts, in the shape derived from the German bundle.
 */
import type { RetailMediaTexts } from './de-DE';

export const bgBG: RetailMediaTexts = { sponsored: { marker: 'Спонсорирано', ariaLabel: 'Спонсориран продукт' } };
