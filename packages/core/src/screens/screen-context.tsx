import { createContext, type DependencyList, useContext, useEffect } from 'react';

export interface OpenedScreen {
  /** Unlike any other opened screen's, also among screens of the same key. */
  tag: string;
  /** False while another screen or tab covers this one. */
  isVisible: boolean;
}

export const ScreenContext = createContext<OpenedScreen>({ tag: '', isVisible: true });
export const useOpenedScreen = () => useContext(ScreenContext);

/** Runs the callback when the screen is first shown, whenever it comes back to the front, and when the dependencies change. */
export function useLifecycle(callback: () => void, dependencies: DependencyList = []) {
  const { isVisible } = useOpenedScreen();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the callback depends on
  useEffect(() => {
    if (isVisible) callback();
  }, [isVisible, ...dependencies]);
}
