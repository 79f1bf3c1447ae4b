import { useLifecycle, useShared } from '@qv/core';
import { isConsentGivenFor } from '../tracking/consent';

/** YouTube in the host's consent platform. */
const YOUTUBE_TEMPLATE_ID = 'AQq1WcoQY';

/** Whether the customer allows videos of YouTube; nothing until the host has answered, which counts as no. */
export function useYouTubeConsent(): boolean | undefined {
  const { data, reload } = useShared(['consent', YOUTUBE_TEMPLATE_ID], () => isConsentGivenFor(YOUTUBE_TEMPLATE_ID), {
    sameForEveryCustomer: true,
  });
  // Asked at every return to the screen: the customer may have been to the consent settings.
  useLifecycle(() => {
    void reload();
  });
  return data;
}
