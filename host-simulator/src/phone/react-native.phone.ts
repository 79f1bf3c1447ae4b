/*
 * Puts the phone's own views, system services and platform in front of what ./react-native
 * exports. A name exported here explicitly wins over the same name from the star export.
 */
import type { ComponentType } from 'react';
import { Platform as Web, Animated as WebAnimated } from 'react-native-web';
import { OS } from './device';
import { Image } from './image';
import { Text, TextInput } from './large-type';

export { Image, Text, TextInput };
export const Animated = {
  ...WebAnimated,
  Image: WebAnimated.createAnimatedComponent(Image as ComponentType),
  Text: WebAnimated.createAnimatedComponent(Text as ComponentType),
};

export { Pressable, Switch } from './controls';
export { Modal } from './modal';
export * from './react-native';
// The browser's own stand-ins for these do nothing.
export { AccessibilityInfo, Alert, AppState, BackHandler, Linking, Share } from './system';

export const Platform = {
  ...Web,
  OS,
  Version: OS === 'ios' ? '18.0' : 34,
  // With OS "ios", { native: 1, default: 2 } gives 1; a key that is present wins even if its value
  // is undefined.
  select: (options: Record<string, unknown>) =>
    OS in options ? options[OS] : 'native' in options ? options.native : options.default,
};
