import { Storage, useLifecycle } from '@qv/core';
import { useEffect, useRef, useState } from 'react';
import { getGroup, trackParticipationOnce, VELM_7869_ERKLAERFUNKTION } from '../tracking/ab-tests';
import { trackUserAction } from '../tracking/track';
import { ALREADY_SHOWN_KEY } from './device-key';

/** Whether the explanation is due, which it is once on a device. */
function useIsDue() {
  const [isDue, setIsDue] = useState(false);
  const hasAsked = useRef(false);
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  // Not before the page is in front: the layer would open over whatever covers it.
  useLifecycle(() => {
    if (hasAsked.current) return;
    hasAsked.current = true;
    if (getGroup(VELM_7869_ERKLAERFUNKTION) !== 'B') return;
    // A failure is how the host says that nothing is stored.
    Storage.readValueFromDisk(ALREADY_SHOWN_KEY).catch(() => {
      if (isGone.current) return;
      setIsDue(true);
      Storage.storeValueOnDisk(ALREADY_SHOWN_KEY, JSON.stringify({ alreadyShown: true })).catch(() => {});
    });
  });
  return isDue;
}

export function useExplanation() {
  const shown = useIsDue();
  const [open, setOpen] = useState(true);
  const [page, setPage] = useState(0);
  const [openedAt] = useState(Date.now);
  const hasTurnedPage = useRef(false);
  // At every drawing: the group may become known late.
  useEffect(() => trackParticipationOnce(VELM_7869_ERKLAERFUNKTION));

  const getTimeOpen = () => Date.now() - openedAt;
  const track = (event: string, more?: { page: number }) =>
    trackUserAction(`couponStoererExplanationLayer_${event}`, { timeOpen: getTimeOpen(), ...more }, null);
  const closeWith = (event: string, more?: { page: number }) => () => {
    setOpen(false);
    track(event, more);
  };

  return {
    shown,
    open,
    page,
    showSecondPage: () => setPage(1),
    onPageChange(index: number) {
      setPage(index);
      if (!hasTurnedPage.current) track('secondPageShown');
      hasTurnedPage.current = true;
    },
    thank: closeWith('helpful'),
    decline: closeWith('noInterest', { page }),
    dismiss: closeWith('dismissed', { page }),
  };
}
