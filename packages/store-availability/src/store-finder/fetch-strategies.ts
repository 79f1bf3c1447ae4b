import { getGlobalConfig, type RequestOptions } from '@qv/core';

/** A store by its id, or by its number in the current country. */
export interface StoreReference {
  storeId?: string;
  storeNumber?: string | number;
}
export type StoreDataQuery = StoreReference & { type: string };

/** Where the store data service answers one type of query, and what counts of its answer. */
export interface FetchStrategy {
  buildUrl(request: {
    queryConfig: StoreDataQuery;
  }): ({ path: string } & Pick<RequestOptions, 'queryParams'>) | undefined;
  getResponseData(body: unknown): { expressPickupAllowed?: boolean };
}

const strategies = new Map<string, FetchStrategy>();

export function registerStrategy({ type, strategy }: { type: string; strategy: FetchStrategy }) {
  strategies.set(type, strategy);
}
export const findStrategy = (type: string) => strategies.get(type);

export const EXPRESS_PICKUP_ALLOWED_QUERY = 'express-pickup-allowed-query';

const toPath = (...store: (string | number)[]) => ({
  path: `/orderservices/expresspickup/is-allowed/${store.map(encodeURIComponent).join('/')}`,
});

export const ExpressPickupAllowedFetchStrategy: FetchStrategy = {
  buildUrl({ queryConfig: { storeId, storeNumber } }) {
    if (storeId) return toPath(storeId);
    return storeNumber ? toPath(getGlobalConfig().localeCountry, storeNumber) : undefined;
  },
  getResponseData: body => ({
    expressPickupAllowed: (body as { expressPickupAllowed?: boolean }).expressPickupAllowed,
  }),
};
