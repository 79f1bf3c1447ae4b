import { fetchIfOnline, withTimeout as limitTime, NetworkError, withoutNulls } from '@qv/core';

interface RequestOptions {
  method: 'get' | 'post' | 'put' | 'delete';
  queryParams?: Record<string, string>;
  body?: object;
}

/** Fails with `NoNetworkAvailableError`, `NetworkError` or `HttpError`. An answer without a body has an empty record as `data`. */
export async function fetch(url: string, { body, ...options }: RequestOptions): Promise<{ data: unknown }> {
  const response = await fetchIfOnline(url, { ...options, body: body && JSON.stringify(body) });
  return { data: withoutNulls(await response.json().catch(() => ({}))) };
}

/** For a customer who stands in a store and waits. The action goes on: the service may still accept it. */
export const withTimeout = <Result>(action: () => Promise<Result>, ms = 3000) =>
  limitTime(action(), ms, () => new NetworkError());
