import { useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** A link leads away from what is shown: the second press of a double press must not open it again. */
export const LINK_PAUSE = 300;

/** Ignores further presses for so many milliseconds. */
export function useUnhurriedPress(onPress: ((event: GestureResponderEvent) => void) | null | undefined, pause: number) {
  const lastPress = useRef(-Infinity);
  if (!onPress) return undefined;
  return (event: GestureResponderEvent) => {
    // Not the time of day, which can be set back.
    const now = performance.now();
    if (now - lastPress.current < pause) return;
    lastPress.current = now;
    onPress(event);
  };
}
