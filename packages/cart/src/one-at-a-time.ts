import { useRef, useState } from 'react';

/** Lets an action run once at a time, however often it is pressed, and tells while it runs. */
export function useOneAtATime<Arguments extends unknown[]>(action: (...given: Arguments) => Promise<unknown>) {
  const [isRunning, setIsRunning] = useState(false);
  // A second press can come before the button has been drawn disabled.
  const isBusy = useRef(false);

  async function run(...given: Arguments) {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRunning(true);
    try {
      await action(...given);
    } finally {
      isBusy.current = false;
      setIsRunning(false);
    }
  }
  return [run, isRunning] as const;
}
