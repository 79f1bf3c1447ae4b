/*
 * Draws a bar for each line of text that is still loading. The bars are `Skeleton`s whose height
 * follows the font size: the 16 of `m` less 3 gives 13.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { type NextSpacingName, type SizeName, theme } from '../theme/theme';
import { Skeleton, type SkeletonProps } from './skeleton';

export interface TextSkeletonProps extends SkeletonProps {
  numberOfLines?: number;
  fontSize?: SizeName;
  /**
   * The gap below each bar, the last one included.
   */
  spaceBetween?: NextSpacingName;
}

export function TextSkeleton({
  numberOfLines = 1,
  fontSize = 'm',
  height = theme.typography.fontSize[fontSize].value - 3,
  width,
  spaceBetween = 'xs',
  backgroundColor,
  styles,
}: TextSkeletonProps) {
  // The height stands in the style, where 0 is a height too.
  const bar: StyleProp<ViewStyle> = [
    {
      height,
      borderRadius: theme.radius.m.value,
      marginBottom: theme.dimension.spacing.spacingNext[spaceBetween].value,
    },
    styles,
  ];
  // Three lines give the keys 0, 1 and 2; with 0 lines nothing is drawn.
  const lines = Array.from({ length: numberOfLines }, (_, line) => line);
  return lines.map(line => (
    <Skeleton key={line} width={width || '80%'} backgroundColor={backgroundColor} styles={bar} />
  ));
}
