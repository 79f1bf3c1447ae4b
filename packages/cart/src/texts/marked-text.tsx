import { type TextOptions, TransComponent } from '@qv/core';
import { Text, type TextProps } from '@qv/design-system';
import type { ReactElement } from 'react';
import { translationModuleKey } from './translations';

interface MarkedTextProps extends Pick<TextProps, 'size'> {
  i18nKey: string;
  values?: TextOptions;
  /** What the marked stretch becomes, unless it is to be bold. */
  mark?: ReactElement;
}

/** A text of the cart with one marked stretch; it stands inside a `Text` of the same size. */
export function MarkedText({
  i18nKey,
  values,
  size = 's',
  mark = <Text size={size} weight="bold" />,
}: MarkedTextProps) {
  return (
    <TransComponent
      module={translationModuleKey}
      i18nKey={i18nKey}
      count={values?.count}
      values={values}
      components={[mark]}
    />
  );
}
