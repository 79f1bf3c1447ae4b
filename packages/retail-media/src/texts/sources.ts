import type { TextSources } from '@qv/core';
import { bgBG } from './bg-BG';
import { bsBA } from './bs-BA';
import { csCZ } from './cs-CZ';
import { deDE } from './de-DE';
import { hrHR } from './hr-HR';
import { huHU } from './hu-HU';
import { itIT } from './it-IT';
import { plPL } from './pl-PL';
import { roRO } from './ro-RO';
import { skSK } from './sk-SK';
import { slSI } from './sl-SI';

// Macedonia has no bundle, and reads German.
export const bundles: TextSources = {
  'de-DE': () => deDE,
  'bg-BG': () => bgBG,
  'bs-BA': () => bsBA,
  'cs-CZ': () => csCZ,
  'de-AT': () => deDE,
  'hr-HR': () => hrHR,
  'hu-HU': () => huHU,
  'it-IT': () => itIT,
  'ro-RO': () => roRO,
  'sk-SK': () => skSK,
  'sl-SI': () => slSI,
  'sr-RS': () => bsBA,
  'sr-Latn-RS': () => bsBA,
  'pl-PL': () => plPL,
};
