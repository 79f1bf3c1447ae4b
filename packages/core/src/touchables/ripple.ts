import type { PressableProps } from 'react-native';

/** The answer to a touch on every platform other than iOS. */
export const createRippleConfig = (
  color?: string,
  borderless = false,
  foreground = false,
  radius = 20,
): PressableProps['android_ripple'] => ({ color, borderless, foreground, radius });
