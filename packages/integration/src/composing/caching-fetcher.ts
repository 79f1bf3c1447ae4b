// Beside the core's shared cache, because a composed page asks before any view of the module exists, and wants the failure too.
import { getSessionKey } from '@qv/core';
import type { CustomerContext, ModuleFetcher } from './modules';

export function defaultExtractCachingKey(query: unknown, customerContext: CustomerContext): string {
  const { tenantId, customerId, isLoggedIn, hasLumeno, paybackAccountId } = customerContext;
  return JSON.stringify({ customerContext: { tenantId, customerId, isLoggedIn, hasLumeno, paybackAccountId }, query });
}

/** Nobody joins a request that has gone without an answer for so long. */
const LONGEST_WAIT = 60_000;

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
    const forget = () => {
      if (shared.get(key) === request) shared.delete(key);
    };
    const expiry = setTimeout(forget, LONGEST_WAIT);
    const forgetLater = () => {
      clearTimeout(expiry);
      setTimeout(forget, ttlMs);
    };
    request.then(forgetLater, forgetLater);
    return request;
  };
}
