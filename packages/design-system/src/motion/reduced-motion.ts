import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const listeners = new Set<() => void>();
let setting: { remove(): void } | undefined;

function update(next: boolean) {
  if (next === isReduced) return;
  isReduced = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  if (!setting) {
    setting = AccessibilityInfo.addEventListener('reduceMotionChanged', update);
    // A phone that doesn't answer keeps the usual motion.
    AccessibilityInfo.isReduceMotionEnabled().then(update, () => {});
  }
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    setting?.remove();
    setting = undefined;
  };
}

/** Whether the customer asked the phone for less motion; follows the setting while the component is shown. */
export const useReducedMotion = () => useSyncExternalStore(subscribe, () => isReduced, () => isReduced);
