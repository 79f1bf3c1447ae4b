import { addTexts, type TextSources, translator } from '@qv/core';
import { bgBG, bsBA, csCZ, deDE, hrHR, huHU, itIT, plPL, roRO, skSK, slSI, srRS } from './bundles';

export const translationModuleKey = 'nubo_utils';

// North Macedonia has no bundle and reads the German texts.
const bundles: TextSources = {
  'bg-BG': () => bgBG,
  'bs-BA': () => bsBA,
  'cs-CZ': () => csCZ,
  'de-AT': () => deDE,
  'de-DE': () => deDE,
  'hr-HR': () => hrHR,
  'hu-HU': () => huHU,
  'it-IT': () => itIT,
  'pl-PL': () => plPL,
  'ro-RO': () => roRO,
  'sk-SK': () => skSK,
  'sl-SI': () => slSI,
  'sr-RS': () => srRS,
  'sr-Latn-RS': () => srRS,
};

export const initializeAlternativesTexts = () => addTexts(translationModuleKey, bundles);

export const t = translator<typeof deDE>(translationModuleKey);
