/*
 * The Bosnian marker texts, which sources.ts also serves for both Serbian locales.
 */
import type { RetailMediaTexts } from './de-DE';

export const bsBA: RetailMediaTexts = { sponsored: { marker: 'Sponzorisano', ariaLabel: 'Sponzorisani proizvod' } };
