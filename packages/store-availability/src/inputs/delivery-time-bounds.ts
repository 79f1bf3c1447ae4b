import { AuthorizationMode, loadJson, UrlProvider } from '@qv/core';
import type { OnlineDeliveryTimeBounds } from './inputs';

/** Nothing on any failure, and until the cart has registered the file of the country. */
export async function fetchOnlineDeliveryTimeBounds(): Promise<OnlineDeliveryTimeBounds | undefined> {
  try {
    const file = await loadJson(UrlProvider.readUrl('deliverytimes'), { authorizationMode: AuthorizationMode.none });
    const { lowerBound, upperBound } = file as Record<string, unknown>;
    return typeof lowerBound === 'number' && typeof upperBound === 'number' ? { lowerBound, upperBound } : undefined;
  } catch {
    return undefined;
  }
}
