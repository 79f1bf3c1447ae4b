/*
 * Maps each locale tag to a function returning its cart texts. The imports are static, so every
 * bundle loads with this module and the functions only hand over objects that already exist.
 */
import type { TextSources } from '@qv/core';
import { bgBG } from './bg-BG';
import { bsBA } from './bs-BA';
import { csCZ } from './cs-CZ';
import { deAT } from './de-AT';
import { deDE } from './de-DE';
import { hrHR } from './hr-HR';
import { huHU } from './hu-HU';
import { itIT } from './it-IT';
import { mkMK } from './mk-MK';
import { plPL } from './pl-PL';
import { roRO } from './ro-RO';
import { skSK } from './sk-SK';
import { slSI } from './sl-SI';
import { srRS } from './sr-RS';

/**
 * Both Serbian tags return the same Latin-script object, so an edit to it reaches both.
 */
export const cartTextBundles: TextSources = {
  'de-AT': () => deAT,
  'bg-BG': () => bgBG,
  'bs-BA': () => bsBA,
  'cs-CZ': () => csCZ,
  'de-DE': () => deDE,
  'hr-HR': () => hrHR,
  'hu-HU': () => huHU,
  'it-IT': () => itIT,
  'mk-MK': () => mkMK,
  'pl-PL': () => plPL,
  'ro-RO': () => roRO,
  'sk-SK': () => skSK,
  'sl-SI': () => slSI,
  'sr-RS': () => srRS,
  'sr-Latn-RS': () => srRS,
};
