import type { TextSources } from '@qv/core';
import { bgBG, bsBA, csCZ, deDE, hrHR, huHU, itIT, plPL, roRO, skSK, slSI, srRS } from './bundles';

// North Macedonia has no bundle and reads the German texts.
export const bundles: TextSources = {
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
