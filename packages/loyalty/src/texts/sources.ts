import type { TextSources } from '@qv/core';
import { bgBG as bgBGMessages } from './bg-BG';
import { bsBA as bsBAMessages } from './bs-BA';
import { csCZ as csCZMessages } from './cs-CZ';
import { deAT as deATMessages } from './de-AT';
import { deDE as deDEMessages } from './de-DE';
import { hrHR as hrHRMessages } from './hr-HR';
import { huHU as huHUMessages } from './hu-HU';
import { itIT as itITMessages } from './it-IT';
import { plPL as plPLMessages } from './pl-PL';
import { roRO as roROMessages } from './ro-RO';
import { skSK as skSKMessages } from './sk-SK';
import { slSI as slSIMessages } from './sl-SI';
import { srRS as srRSMessages } from './sr-RS';

// mk-MK has no bundle and shows the German texts.
export const loyaltyTextBundles: TextSources = {
  'bg-BG': () => bgBGMessages,
  'bs-BA': () => bsBAMessages,
  'cs-CZ': () => csCZMessages,
  'de-AT': () => deATMessages,
  'de-DE': () => deDEMessages,
  'hr-HR': () => hrHRMessages,
  'hu-HU': () => huHUMessages,
  'it-IT': () => itITMessages,
  'pl-PL': () => plPLMessages,
  'ro-RO': () => roROMessages,
  'sk-SK': () => skSKMessages,
  'sl-SI': () => slSIMessages,
  'sr-RS': () => srRSMessages,
  'sr-Latn-RS': () => srRSMessages,
};
