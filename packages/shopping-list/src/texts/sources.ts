/*
 * Maps locales to the texts of one branch, button or page. The map holds functions, so a branch is
 * read when its function is called, although the imports load the language modules up front.
 * Serbian is listed twice, as sr-RS and sr-Latn-RS, and both entries read the same object. A new
 * language needs its import and an entry here.
 */
import type { TextSources } from '@qv/core';
import { bgBG } from './bg-BG';
import { bsBA } from './bs-BA';
import { csCZ } from './cs-CZ';
import { deAT } from './de-AT';
import { deDE, type ShoppingListTexts } from './de-DE';
import { hrHR } from './hr-HR';
import { huHU } from './hu-HU';
import { itIT } from './it-IT';
import { plPL } from './pl-PL';
import { roRO } from './ro-RO';
import { skSK } from './sk-SK';
import { slSI } from './sl-SI';
import { srRS } from './sr-RS';

// mk-MK shows the German texts.
const getSources = (part: keyof ShoppingListTexts): TextSources => ({
  'bg-BG': () => bgBG[part],
  'bs-BA': () => bsBA[part],
  'cs-CZ': () => csCZ[part],
  'de-AT': () => deAT[part],
  'de-DE': () => deDE[part],
  'hr-HR': () => hrHR[part],
  'hu-HU': () => huHU[part],
  'it-IT': () => itIT[part],
  'pl-PL': () => plPL[part],
  'ro-RO': () => roRO[part],
  'sk-SK': () => skSK[part],
  'sl-SI': () => slSI[part],
  'sr-RS': () => srRS[part],
  'sr-Latn-RS': () => srRS[part],
});

export const buttonSources = getSources('button');
export const pageSources = getSources('page');
