import useSWR from 'swr';
import { isConsentGivenFor } from '../tracking/consent';

/** YouTube in the host's consent platform. */
const YOUTUBE_TEMPLATE_ID = 'AQq1WcoQY';

/** Whether the customer allows videos of YouTube; nothing until the host has answered, which counts as no. */
export const useYouTubeConsent = (): boolean | undefined => useSWR(YOUTUBE_TEMPLATE_ID, isConsentGivenFor).data;
