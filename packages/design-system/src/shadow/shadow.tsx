import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { theme } from '../theme/theme';

export function Shadow({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  // Without a ground the phone would cast the shadow of every letter.
  return <View style={[theme.shadow, { backgroundColor: theme.palette.background.hex }, style]}>{children}</View>;
}
