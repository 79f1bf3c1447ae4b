import { addTexts, type TextSources, translator } from '@qv/core';
import { deDE } from './de-DE';

const namespace = 'interests_common';

// Only customers in Germany are asked for their interests.
const texts: TextSources = { 'de-DE': () => deDE };

export const initInterests18n = () => addTexts(namespace, () => texts);

export const t = translator<typeof deDE>(namespace);
