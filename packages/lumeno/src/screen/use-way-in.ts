import { Navigator, useOpenedScreen } from '@qv/core';
import { useEffect, useState } from 'react';

/**
 * Leads whoever has become a member on this screen into the programme, as soon as the screen is in front again. Answers
 * whether it does: a screen that the host opened for a member has nowhere to lead.
 */
export function useWayIn(isMember: boolean) {
  const { isVisible } = useOpenedScreen();
  const [wasMember] = useState(isMember);
  const [hasLed, setHasLed] = useState(false);
  const isNewMember = isMember && !wasMember;
  useEffect(() => {
    if (!isNewMember || !isVisible || hasLed) return;
    setHasLed(true);
    Navigator.navigateBack();
    Navigator.navigateToLumeno();
  }, [isNewMember, isVisible, hasLed]);
  return isNewMember;
}
