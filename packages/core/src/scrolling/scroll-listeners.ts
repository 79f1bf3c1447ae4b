import { createContext, useState } from 'react';
import { Throttle } from '../timing/throttle';

export interface ScrollListener {
  id: string;
  onScroll: () => void;
}

export interface ScrollListenerRegistry {
  registerScrollListener: (listener: ScrollListener) => void;
  deregisterScrollListener: (id: string) => void;
  /** To be called at every scroll event; the listeners hear of it once in a while. */
  notifyScrollListeners: () => void;
  /** How long the listeners hear nothing after a notice. */
  throttleMs?: number;
}

export const DEFAULT_THROTTLE_MS = 1000;

/** The registry of the screen around, for whatever has to know when it comes into view. */
export const ScrollListenerRegistryContext = createContext<ScrollListenerRegistry | undefined>(undefined);

function createScrollListenerRegistry(throttleMs: number): ScrollListenerRegistry {
  const throttle = new Throttle();
  let listeners: readonly ScrollListener[] = [];
  const notify = () => {
    for (const { onScroll } of listeners) onScroll();
  };
  return {
    registerScrollListener(listener) {
      listeners = [...listeners, listener];
    },
    deregisterScrollListener(id) {
      listeners = listeners.filter(listener => listener.id !== id);
    },
    notifyScrollListeners: () => throttle.exec(notify, throttleMs),
    throttleMs,
  };
}

/** The calling screen's own registry, the same for as long as the screen is open. */
export function useScrollListenerRegistry(throttleMs = DEFAULT_THROTTLE_MS): ScrollListenerRegistry {
  return useState(() => createScrollListenerRegistry(throttleMs))[0];
}
