/*
 * Draws words in a text that a screen reader announces as a link, and calls `linkAction` on a
 * press.
 */
import type { ReactNode } from 'react';
import { LINK_PAUSE, useUnhurriedPress } from '../pressable/use-unhurried-press';
import { Text } from '../text/text';
import type { ColorName, FontName, SizeName } from '../theme/theme';

export interface LinkProps {
  /** Left out by markup in translated texts, which fills in the words. */
  children?: ReactNode;
  linkAction?: () => void;
  size?: SizeName;
  weight?: FontName;
  color?: ColorName;
  style?: 'underline' | 'none';
  accessibilityLabel?: string;
}

export function Link({
  children,
  linkAction,
  size,
  weight,
  color = 'color2',
  style = 'underline',
  accessibilityLabel,
}: LinkProps) {
  // Of presses at 0, 200 and 300 ms, the second is dropped and the third counts, as a dropped
  // press doesn't prolong the pause. Without `linkAction` this is undefined.
  const press = useUnhurriedPress(linkAction, LINK_PAUSE);
  return (
    <Text
      accessible
      accessibilityRole="link"
      onPress={press}
      textDecorationLine={style}
      {...{ size, weight, color, accessibilityLabel }}
    >
      {children}
    </Text>
  );
}
