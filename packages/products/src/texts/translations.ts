/*
 * Hands the locale table to createPackageTexts, with keys typed from the German texts.
 */
import { createPackageTexts, type TextKey } from '@qv/core';
import type { deDE } from './de-DE';
import { sources } from './sources';

export type ProductTextKey = TextKey<typeof deDE>;

export const { getTranslation, useT, Morvanien } = createPackageTexts<ProductTextKey>(sources);
