import { isAnswerLost, Storage } from '@qv/core';
import { useEffect, useRef, useState } from 'react';

/**
 * Something that can be done once for a review on this phone. It shows as done at once, is remembered when the service
 * has taken it, or may have, and is taken back when that refuses it. `choice` is what was chosen here and now, not on an
 * earlier visit.
 */
export function useOncePerReview<Choice extends string>(storageKey: string, send: (choice: Choice) => Promise<void>) {
  const [wasDone, setWasDone] = useState(false);
  const [choice, setChoice] = useState<Choice>();
  // A second press can come before the next drawing.
  const isChosen = useRef(false);

  useEffect(() => {
    Storage.read(storageKey).then(
      stored => setWasDone(Boolean(stored)),
      () => setWasDone(false),
    );
  }, [storageKey]);

  async function choose(chosen: Choice) {
    if (wasDone || isChosen.current) return;
    isChosen.current = true;
    setChoice(chosen);
    try {
      await send(chosen);
    } catch (failure) {
      if (!isAnswerLost(failure)) {
        isChosen.current = false;
        setChoice(undefined);
        return;
      }
    }
    Storage.store(storageKey, true);
  }

  return { isDone: wasDone || choice !== undefined, choice, choose };
}
