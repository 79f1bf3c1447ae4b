import {
  AuthorizationMode,
  type fetch,
  type HostResponse,
  type QueryParameters,
  type RequestOptions,
  withQuery,
} from '@qv/core';

/** "?a=1&b=2", or the empty text. The service takes an empty value for a value, so it is left out. */
export const toURLSearchParams = (parameters: QueryParameters) =>
  withQuery('', Object.fromEntries(Object.entries(parameters).filter(([, value]) => value !== '')));

export const getFetchOptions = ({
  headers,
  authorizationMode = AuthorizationMode.none,
}: RequestOptions = {}): RequestOptions => ({ headers: { ...headers }, authorizationMode });

/** The process-wide fetch as it is now: the core's, once the app has started. */
export const fetchGlobally: typeof fetch = (url, options) =>
  (globalThis.fetch as unknown as typeof fetch)(url, options);

/** An answer before its fields have been checked. */
export type Answer<Field extends string> = Partial<Record<Field | 'error', unknown>>;

/** Never fails: whatever goes wrong is an answer with `error`. */
export async function readAnswer<Field extends string>(ask: () => Promise<HostResponse>): Promise<Answer<Field>> {
  const failed = { error: true } as Answer<Field>;
  try {
    const response = await ask();
    return (response.ok && ((await response.json()) as Answer<Field> | null)) || failed;
  } catch {
    return failed;
  }
}
