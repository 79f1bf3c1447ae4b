import { getSessionKey } from '@qv/core';
import type { CustomerContext, ModuleFetcher } from './modules';

export function defaultExtractCachingKey(query: unknown, customerContext: CustomerContext): string {
  const { tenantId, customerId, isLoggedIn, hasLumeno, paybackAccountId } = customerContext;
  return JSON.stringify({ customerContext: { tenantId, customerId, isLoggedIn, hasLumeno, paybackAccountId }, query });
}

/** Calls with the same key share one request, and its result for as long after it as told. */
export function createCachingFetcher<Result>(
  fetcher: ModuleFetcher<Result>,
  ttlMs = 0,
  extractCachingKey: (query: unknown, customerContext: CustomerContext) => string = defaultExtractCachingKey,
): ModuleFetcher<Result> {
  const shared = new Map<string, Promise<Result>>();
  return (query, customerContext) => {
    // A load that a login or a change of country restarts may still carry the former customer's context.
    const key = `${getSessionKey()} ${extractCachingKey(query, customerContext)}`;
    const running = shared.get(key);
    if (running) return running;
    const request = new Promise<Result>(resolve => {
      resolve(fetcher(query, customerContext));
    });
    shared.set(key, request);
    const forgetLater = () => {
      setTimeout(() => shared.delete(key), ttlMs);
    };
    request.then(forgetLater, forgetLater);
    return request;
  };
}
