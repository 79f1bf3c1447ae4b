/*
 * Wraps the native view and gives it the theme's side padding, 12, unless the caller turns that
 * off.
 */
import type { ReactNode } from 'react';
import { View as NativeView, type StyleProp, type ViewStyle } from 'react-native';
import { theme } from '../theme/theme';

/** What a `View` leaves free at its left and its right. */
export const VIEW_PADDING = theme.dimension.spacing.boxPadding.value;

export interface ViewProps {
  children?: ReactNode;
  noPadding?: boolean;
  styles?: StyleProp<ViewStyle>;
  testID?: string;
}

export function View({ children, noPadding, styles, testID }: ViewProps) {
  // `styles` comes last, so a `paddingHorizontal` in it wins over both the default and
  // `noPadding`.
  return (
    <NativeView testID={testID} style={[{ paddingHorizontal: noPadding ? 0 : VIEW_PADDING }, styles]}>
      {children}
    </NativeView>
  );
}
