import { useLatest } from '@qv/design-system';
import { createContext, type DependencyList, type RefObject, useContext, useEffect, useRef } from 'react';
import { AppState } from 'react-native';

export interface OpenedScreen {
  /** Unlike any other opened screen's, also among screens of the same key. */
  tag: string;
  /** False while another screen or tab covers this one. */
  isVisible: boolean;
}

export const ScreenContext = createContext<OpenedScreen>({ tag: '', isVisible: true });
export const useOpenedScreen = () => useContext(ScreenContext);

/** For work that ends later: whether the customer still has this part of the screen before them. */
export function useIsInFront(): RefObject<boolean> {
  const { isVisible } = useOpenedScreen();
  const isInFront = useRef(isVisible);
  useEffect(() => {
    isInFront.current = isVisible;
    return () => {
      isInFront.current = false;
    };
  }, [isVisible]);
  return isInFront;
}

/**
 * Runs the callback when the screen is first shown, when the dependencies change, and whenever the screen comes back to
 * the front: from behind another screen, or with the app from the background. Without a callback it listens to nothing.
 */
export function useLifecycle(callback: (() => void) | undefined, dependencies: DependencyList = []) {
  const { isVisible } = useOpenedScreen();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the callback depends on
  useEffect(() => {
    if (isVisible) callback?.();
  }, [isVisible, ...dependencies]);

  const latest = useLatest(callback);
  const isListening = isVisible && callback !== undefined;
  useEffect(() => {
    if (!isListening) return;
    // "inactive" alone is a system dialog or the control centre: the screen has stayed in sight.
    let wasAway = false;
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'background') wasAway = true;
      if (state !== 'active' || !wasAway) return;
      wasAway = false;
      latest.current?.();
    });
    return () => subscription.remove();
  }, [isListening, latest]);
}
