import { type RefObject, useLayoutEffect, useRef } from 'react';

/** The value of the newest drawing, for listeners that the phone's controls accept only once. */
export function useLatest<T>(value: T): RefObject<T> {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
