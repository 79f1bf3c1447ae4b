import { Platform as Web } from 'react-native-web';

export { Pressable, Switch } from './controls';
export * from './react-native';
// The browser's own stand-ins for these do nothing.
export { AccessibilityInfo, Alert, AppState, BackHandler, Linking, Share } from './system';

const OS = new URLSearchParams(location.search).get('os') ?? 'android';
export const Platform = {
  ...Web,
  OS,
  Version: OS === 'ios' ? '18.0' : 34,
  select: (options: Record<string, unknown>) =>
    OS in options ? options[OS] : 'native' in options ? options.native : options.default,
};
