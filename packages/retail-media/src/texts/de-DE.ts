/*
 * The German texts, also read in Austria; the other bundles' type derives from them.
 */
import type { Texts } from '@qv/core';

export const deDE = { sponsored: { marker: 'Gesponsert', ariaLabel: 'Gesponsertes Produkt' } };

export type RetailMediaTexts = Texts<typeof deDE>;
