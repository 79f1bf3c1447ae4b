import { useSyncExternalStore } from 'react';
import { type AccessibilityChangeEventName, AccessibilityInfo } from 'react-native';

/** Follows a setting of the phone while something that depends on it is shown; all of them share one listener. */
function createSetting(changed: AccessibilityChangeEventName, ask: () => Promise<boolean>) {
  let isOn = false;
  const listeners = new Set<() => void>();
  let setting: { remove(): void } | undefined;

  const update = (next: boolean) => {
    if (next === isOn) return;
    isOn = next;
    for (const listener of listeners) listener();
  };
  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    if (!setting) {
      setting = AccessibilityInfo.addEventListener(changed, update);
      // A phone that doesn't answer counts as one without the setting.
      ask().then(update, () => {});
    }
    return () => {
      listeners.delete(listener);
      if (listeners.size > 0) return;
      setting?.remove();
      setting = undefined;
    };
  };
  const read = () => isOn;
  return () => useSyncExternalStore(subscribe, read, read);
}

/** Whether the customer asked the phone for less motion. */
export const useReducedMotion = createSetting('reduceMotionChanged', () => AccessibilityInfo.isReduceMotionEnabled());
export const useScreenReaderEnabled = createSetting('screenReaderChanged', () =>
  AccessibilityInfo.isScreenReaderEnabled(),
);
