import { createPackageTexts } from '@qv/core';
import { availabilityTextBundles } from './sources';

/** Keys are plain strings here: most of them end in a value that a service reports. */
export const { getTranslation, useT, hasText, Morvanien } = createPackageTexts(availabilityTextBundles);
