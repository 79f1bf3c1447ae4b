/*
 * Loads the shipping days from a JSON file, without authorization, and returns them only when both
 * bounds are numbers.
 */
import { AuthorizationMode, loadJson, UrlProvider } from '@qv/core';
import type { OnlineDeliveryTimeBounds } from './inputs';

export async function fetchOnlineDeliveryTimeBounds(): Promise<OnlineDeliveryTimeBounds | undefined> {
  const file = await loadJson(UrlProvider.readUrl('deliverytimes'), { authorizationMode: AuthorizationMode.none });
  const { lowerBound, upperBound } = file as Record<string, unknown>;
  // Half a range is dropped whole, while a bound of 0 still counts.
  return typeof lowerBound === 'number' && typeof upperBound === 'number' ? { lowerBound, upperBound } : undefined;
}
