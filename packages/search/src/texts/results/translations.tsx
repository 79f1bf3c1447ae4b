import { addTexts, type TextKey, type TextOptions, TransComponent, translator } from '@qv/core';
import type { ReactElement } from 'react';
import { deDE } from './de-DE';
import { texts } from './sources';

export const translationModuleKey = 'product-search';

export const initializeProductSearchTexts = () => addTexts(translationModuleKey, () => texts);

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
