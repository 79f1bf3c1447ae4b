import { type TextOptions, TransComponent } from '@qv/core';
import { Children, type ReactElement, type ReactNode } from 'react';
import { type OrderHistoryTextKey, translationModuleKey } from './translations';

interface TransProps {
  i18nKey: OrderHistoryTextKey;
  options?: TextOptions;
  /** The first takes the place of the tag `<0>`, and so on. */
  children?: ReactNode;
}

/** A text with marked words; it belongs inside a `Text`. */
export const Trans = ({ i18nKey, options, children }: TransProps) => (
  <TransComponent
    module={translationModuleKey}
    i18nKey={i18nKey}
    values={options}
    count={options?.count}
    components={Children.toArray(children) as ReactElement[]}
  />
);
