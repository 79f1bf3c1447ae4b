import { createListeners } from '@qv/core';
import { useEffect, useState } from 'react';
import { isDoNotShowAgainInStorage, setDoNotShowAgainInStorage } from './device-flags';

const hidings = createListeners();

/** Takes the card off the start page for good. */
export function hideCard() {
  setDoNotShowAgainInStorage();
  hidings.tell();
}

/** Whether this phone shows the card no more. */
export function useDoNotShowAgain(): boolean {
  const [isHidden, setIsHidden] = useState(false);
  useEffect(() => {
    isDoNotShowAgainInStorage().then(
      isStored => {
        if (isStored) setIsHidden(true);
      },
      () => {},
    );
    return hidings.add(() => setIsHidden(true));
  }, []);
  return isHidden;
}
