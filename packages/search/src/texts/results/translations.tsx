import { addTexts, type TextKey, type TextOptions, type TextSources, TransComponent, translator } from '@qv/core';
import type { ReactElement } from 'react';
import { bgBG } from './bg-BG';
import { bsBA } from './bs-BA';
import { csCZ } from './cs-CZ';
import { deAT } from './de-AT';
import { deDE } from './de-DE';
import { hrHR } from './hr-HR';
import { huHU } from './hu-HU';
import { itIT } from './it-IT';
import { plPL } from './pl-PL';
import { roRO } from './ro-RO';
import { skSK } from './sk-SK';
import { slSI } from './sl-SI';
import { srRS } from './sr-RS';

export const translationModuleKey = 'product-search';

const texts: TextSources = {
  'bg-BG': () => bgBG,
  'bs-BA': () => bsBA,
  'cs-CZ': () => csCZ,
  'de-AT': () => deAT,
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

export const initializeProductSearchTexts = () => addTexts(translationModuleKey, texts);

export type ProductSearchTextKey = TextKey<typeof deDE>;

export const t = translator<typeof deDE>(translationModuleKey);

/** Whether a key that the service names has a text; all locales have the same keys. */
export function hasText(key: string): key is ProductSearchTextKey {
  const member = (group: unknown, name: string) =>
    typeof group === 'object' && group ? Object.getOwnPropertyDescriptor(group, name)?.value : undefined;
  return typeof key.split('.').reduce<unknown>(member, deDE) === 'string';
}

interface MarkedTextProps {
  textKey: ProductSearchTextKey;
  values?: TextOptions;
  /** What the words between <0> and </0> are drawn with. */
  mark: ReactElement;
}

/** A text with a marked span; it belongs inside a `Text`. */
export const MarkedText = ({ textKey, values, mark }: MarkedTextProps) => (
  <TransComponent i18nKey={textKey} module={translationModuleKey} values={values} components={[mark]} />
);
