import { useCallback, useState } from 'react';

/** A flag with an operation that sets it and one that clears it. */
export function useToggleState(initial = false): [isOn: boolean, setOn: () => void, setOff: () => void] {
  const [isOn, setIsOn] = useState(initial);
  return [isOn, useCallback(() => setIsOn(true), []), useCallback(() => setIsOn(false), [])];
}
