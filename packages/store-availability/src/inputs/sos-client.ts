/*
 * Asks the store order service whether an order of so many articles can be delivered to a postal
 * code.
 */
import { AuthorizationMode, loadJson, UrlProvider, withQuery } from '@qv/core';
import type { ExpressDeliveryStatus } from './inputs';

// "SOS" is the store order service.

export const getSOSConfig = () => ({ serviceUrl: UrlProvider.readUrl('store-order-service') });

export const SOSClient = {
  /** Never fails, and sends no token. */
  async getDeliveryStatus(query: {
    country: string;
    postcode: string;
    articleCount: number;
  }): Promise<{ data?: Partial<ExpressDeliveryStatus>; error?: unknown }> {
    try {
      // Stands within the try, so a failure to read the service's address ends up in `error` like
      // a failed request.
      const address = withQuery(`${getSOSConfig().serviceUrl}/delivery-status`, query);
      const answer = await loadJson(address, { authorizationMode: AuthorizationMode.none });
      return { data: answer as Partial<ExpressDeliveryStatus> | undefined };
    } catch (error) {
      return { error };
    }
  },
};
