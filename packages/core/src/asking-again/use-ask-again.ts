import { useLatest } from '@qv/design-system';
import { useEffect, useRef } from 'react';
import { getFailureCode, isRefusalForGood } from '../http/failures';
import { useOpenedScreen } from '../screens/screen-context';
import { isGuest } from '../session/device-owner';
import { awaitAnswer } from './questions';

/**
 * While something is missing, asks for it: when the screen, the app or the network comes back, else after 5, 10, 20 … s.
 *
 *     useAskAgain(mayHeal(error), loadHearts, 'hearts');
 *
 * Views that name the same question share its timer, and one of them asks for all. `ask` answers a promise that ends with
 * the request; it shows no spinner, says nothing and tracks nothing.
 */
export function useAskAgain(isMissing: boolean, ask: () => unknown, question: string | object) {
  const { isVisible } = useOpenedScreen();
  const latest = useLatest(ask);
  const wasCovered = useRef(false);
  useEffect(() => {
    const isBack = wasCovered.current && isVisible;
    wasCovered.current = !isVisible;
    if (isMissing && isVisible) return awaitAnswer(question, () => latest.current(), isBack);
  }, [isMissing, isVisible, question, latest]);
}

/** Whether asking again can help: not after a refusal for good, nor for a guest whom a service doesn't know. */
export function mayHeal(failure: unknown): boolean {
  if (failure === undefined) return false;
  const code = getFailureCode(failure);
  return !isRefusalForGood(code) && !(code === '401' && isGuest());
}

/** Whether a repeated load has failed as before: then a view has nothing new to say. */
export const isSameFailure = (first: unknown, second: unknown) =>
  getFailureCode(first) === getFailureCode(second) && String(first) === String(second);
