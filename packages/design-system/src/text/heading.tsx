/*
 * Maps four kinds of heading to text sizes and draws them with Text. Size, weight, colour and role
 * come after the passed props, so these can't replace them.
 */
import type { SizeName } from '../theme/theme';
import { Text, type TextProps } from './text';

const SIZES = { primary: 'xl', secondary: 'l', tertiary: 'm', quaternary: 'm' } as const satisfies Record<
  string,
  SizeName
>;

export interface HeadingProps
  extends Pick<TextProps, 'accessibilityLabel' | 'accessible' | 'children' | 'numberOfLines' | 'style' | 'testID'> {
  kind?: keyof typeof SIZES;
}

export function Heading({ kind = 'primary', ...props }: HeadingProps) {
  return <Text {...props} size={SIZES[kind] ?? 'xl'} weight="medium" color="color2" accessibilityRole="header" />;
}
