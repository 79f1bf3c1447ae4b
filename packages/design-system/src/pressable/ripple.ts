import type { PressableProps } from 'react-native';

/** The answer to a touch on every platform but iOS; drawn over the content, so that it shows on white and on petrol. */
export const rippleConfig = { color: '#7DAAB252', foreground: true } satisfies PressableProps['android_ripple'];
