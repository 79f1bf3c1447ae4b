import { fetchIfOnline, HttpError, NetworkError, type RequestOptions, withoutNulls } from '@qv/core';

/** What was asked for doesn't exist. Callers make it of a failure for which `isNotFoundError` holds. */
export class NotFoundError extends Error {
  readonly name: string = 'NotFoundError';
  readonly id: string;

  constructor(id: string) {
    super();
    this.id = id;
  }
}

/** The host reports a 404 in both of its ways: it completes the call, or refuses it. */
export const isNotFoundError = (error: unknown) =>
  (error instanceof HttpError || error instanceof NetworkError) && error.code === '404';

/** A successful answer with its body, less the nulls. Fails as `fetchIfOnline` does, or because the body is no JSON. */
export async function fetch(url: string, options?: RequestOptions) {
  const response = await fetchIfOnline(url, options);
  const { status, ok, headers } = response;
  return { status, ok, headers, data: withoutNulls(await response.json()) };
}
