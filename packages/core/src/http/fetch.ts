import type { AuthorizationModeValue, HostRequest, HostResponseEnvelope, QueryValue } from '../host/contract';
import { hostModules } from '../host/modules';
import { HttpError } from './failures';
import { withoutNulls } from './without-nulls';

/** Whether the host sends the customer's access token: never, when somebody is logged in, or always. */
export const AuthorizationMode = Object.freeze({
  none: 'none',
  conditional: 'conditional',
  enforce: 'enforce',
} as const);

export interface RequestOptions {
  method?: string;
  headers?: Record<string, string | null>;
  body?: string;
  authorizationMode?: AuthorizationModeValue;
  queryParams?: Record<string, QueryValue | undefined>;
}

/** An answer of a service, in the usual shape; it may carry an error status. */
export class HostResponse {
  readonly status: number;
  readonly headers = { get: (name: string) => (name.toLowerCase() === 'content-type' ? 'application/json' : null) };
  readonly #body: string;

  constructor(status: number, body: string) {
    this.status = status;
    this.#body = body;
  }

  get ok() {
    return this.status >= 200 && this.status <= 299;
  }
  async text() {
    return this.#body;
  }
  async json(): Promise<unknown> {
    return JSON.parse(this.#body);
  }
  clone() {
    return new HostResponse(this.status, this.#body);
  }
}

const operations = { get: 'get', post: 'post', put: 'put', delete: 'delete' } as const;

export function transformResponse({ success, code, data, errorMessage }: HostResponseEnvelope): HostResponse {
  if (success === 'false') throw errorMessage;
  return new HostResponse(Number.parseInt(code, 10), data ? JSON.stringify(data) : '');
}

/** Asks a service through the host, which adds the customer's access token. */
export async function fetch(url: string, options: RequestOptions = {}): Promise<HostResponse> {
  const operation = operations[(options.method ?? 'get').toLowerCase() as keyof typeof operations] ?? 'post';
  const request: HostRequest = {
    headers: options.headers ?? {},
    body: options.body || '',
    authorizationMode: options.authorizationMode || AuthorizationMode.enforce,
    ...(options.queryParams && { queryParams: options.queryParams }),
  };
  const network = hostModules.Network;
  if (!network) throw new Error("The host's network module is not available.");
  return transformResponse(JSON.parse(await network[operation](url, request)));
}

/** The same call under the name that features use where they handle the failure themselves. */
export const safeFetch = (url: string, options?: RequestOptions) => fetch(url, options);

export const toHttpError = async (response: HostResponse) =>
  new HttpError(response.status, await response.json().catch(() => undefined));

/** What a service answers, less its nulls. An error status fails like a call that the host refuses: with the status as `code`. */
export async function loadJson(url: string, options?: RequestOptions): Promise<unknown> {
  const response = await fetch(url, options);
  if (!response.ok) throw await toHttpError(response);
  return withoutNulls(await response.json());
}

/** From here on, code that calls the process-wide fetch goes through the host as well. */
export function initFetchPolyfill() {
  globalThis.fetch = fetch as unknown as typeof globalThis.fetch;
}
