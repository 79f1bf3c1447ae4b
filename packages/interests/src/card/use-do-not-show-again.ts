import { useEffect, useState } from 'react';
import { isDoNotShowAgainInStorage, setDoNotShowAgainInStorage } from './device-flags';

/** Whether this phone shows the card no more, and a way to say so. */
export function useDoNotShowAgain(): [isHidden: boolean, hide: () => void] {
  const [isHidden, setIsHidden] = useState(false);
  useEffect(() => {
    isDoNotShowAgainInStorage().then(
      isStored => {
        if (isStored) setIsHidden(true);
      },
      () => {},
    );
  }, []);
  const hide = () => {
    setDoNotShowAgainInStorage();
    setIsHidden(true);
  };
  return [isHidden, hide];
}
