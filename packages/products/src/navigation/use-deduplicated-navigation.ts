import { useLifecycle } from '@qv/core';
import { useRef } from 'react';

/** Lets only the first press through until the customer comes back to the screen: pages open slowly enough to be tapped twice. */
export function useDeduplicatedNavigation(callback: () => void) {
  const isLeaving = useRef(false);
  useLifecycle(() => {
    isLeaving.current = false;
  });
  return () => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    callback();
  };
}
