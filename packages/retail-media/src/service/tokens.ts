import { RETAIL_MEDIA_ORIGIN_KEY } from '@qv/core';
import { getPersonalizedToken } from '@qv/integration';

export const HEADER_CUSTOMER_TOKEN = 'x-qv-rm-customer-token';
export const HEADER_KEY_SESSION_ID = 'x-qv-rm-session-id';
export const HEADER_KEY_RETAIL_MEDIA_TOKEN = 'x-qv-retail-media-token';

/** The app gives guests no random token: the service can't recognise them. */
export const TokenUtils = {
  getPersonalizedToken: () => getPersonalizedToken(),
  getRandomizedToken: (_token: { tokenId: string; createIfMissing?: boolean }): string | undefined => undefined,
  resetRandomizedToken(_tokenId: string) {},
};

export const determineSessionId = async (token: string) => token || null;

/** Whom the ads are for, and the proof that the app is asking. */
export async function getAdHeaders() {
  const token = await TokenUtils.getPersonalizedToken();
  return {
    [HEADER_CUSTOMER_TOKEN]: token,
    [HEADER_KEY_SESSION_ID]: await determineSessionId(token),
    [HEADER_KEY_RETAIL_MEDIA_TOKEN]: String(Date.now() + RETAIL_MEDIA_ORIGIN_KEY),
  };
}
