import { fetch } from '@qv/core';
import { getCountryUrl } from '../service/config';
import { getFetchOptions, toURLSearchParams } from '../service/requests';
import { TokenUtils } from '../service/tokens';

export const RetailMediaEventName = Object.freeze({ CLICKED: 'click', IMPRESSION: 'impression' } as const);
export type RetailMediaEventName = (typeof RetailMediaEventName)[keyof typeof RetailMediaEventName];

/** Guests send no events. */
export const shouldTrackEvents = async () => (await TokenUtils.getPersonalizedToken()) !== '';

/** Starts the request; nobody waits for its answer. */
export async function trackRetailMediaEvent({ eventName, adID }: { eventName: RetailMediaEventName; adID: string }) {
  // The ad belongs to the country in which it was seen.
  const url = `${getCountryUrl()}/events${toURLSearchParams({ type: eventName, id: adID })}`;
  if (await shouldTrackEvents()) fetch(url, getFetchOptions()).catch(() => {});
}
