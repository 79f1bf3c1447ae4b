import useSWR from 'swr';
import { Usercentrics } from '@qv/core';

/** YouTube in the host's consent platform. */
const YOUTUBE_TEMPLATE_ID = 'AQq1WcoQY';

const loadConsentById = async (templateId: string) => (await Usercentrics.getDpsStatus())?.[templateId] === true;

/** Whether the customer allows videos of YouTube; nothing until the host has answered, which counts as no. */
export const useYouTubeConsent = (): boolean | undefined => useSWR(YOUTUBE_TEMPLATE_ID, loadConsentById).data;
