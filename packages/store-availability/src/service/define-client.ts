/*
 * Makes a typed client out of a table of operations. For each entry there are two functions, both
 * going through `send`, which checks the parameters, builds the address, calls the service and
 * turns an error status into an exception. The plain function goes on to read the body, while its
 * "Raw" twin leaves that to the caller.
 */
import {
  AuthorizationMode,
  type HostResponse,
  HttpError,
  type QueryParameters,
  safeFetch,
  UrlProvider,
  withQuery,
} from '@qv/core';
import { readRecord } from './read-record';

export class RequiredError extends Error {
  readonly name = 'RequiredError';
  readonly field: string;

  constructor(field: string, operation: string) {
    super(`Required parameter requestParameters.${field} was null or undefined when calling ${operation}.`);
    this.field = field;
  }
}

export interface JSONApiResponse<Result> {
  raw: HostResponse;
  /**
   * A function, so the body is read and converted when it is called and not before.
   */
  value: () => Promise<Result>;
}

export interface Operation<Request, Result> {
  /** A name in braces stands for the parameter of that name. */
  path: string;
  required: readonly (keyof Request & string)[];
  query: readonly (keyof Request & string)[];
  read: (json: unknown) => Result;
}

/** Each call by its name, and with "Raw" behind its name the twin that also gives the response. */
type Client<Calls extends Record<string, [request: unknown, result: unknown]>> = {
  [Name in keyof Calls]: (request: Calls[Name][0]) => Promise<Calls[Name][1]>;
} & {
  [Name in keyof Calls & string as `${Name}Raw`]: (request: Calls[Name][0]) => Promise<JSONApiResponse<Calls[Name][1]>>;
};

/**
 * Read at each call rather than when the module loads, so the address may be registered after the
 * import.
 */
export const getStoreAvailabilityConfig = () => ({
  productStoreAvailabilityServiceUrl: UrlProvider.readUrl('store-availability'),
});

async function send(name: string, operation: Operation<QueryParameters, unknown>, request: QueryParameters) {
  // Just undefined and null count as missing: 0, false and an empty string pass. With several
  // missing, the first in the declared order is named.
  const missing = operation.required.find(field => request[field] === undefined || request[field] === null);
  // As `send` is async, the caller sees a rejected promise, and no request has gone out.
  if (missing) throw new RequiredError(missing, name);

  const path = operation.path.replace(/\{(\w+)\}/g, (_, field: string) => encodeURIComponent(String(request[field])));
  const query = Object.fromEntries(operation.query.map(field => [field, request[field]]));
  const address = withQuery(getStoreAvailabilityConfig().productStoreAvailabilityServiceUrl + path, query);
  const raw = await safeFetch(address, { authorizationMode: AuthorizationMode.none });
  // Read as a record, the body of an error would tell that nothing can be bought.
  if (!raw.ok) throw new HttpError(raw.status);
  return { raw, value: async () => operation.read(await readRecord(raw)) };
}

export function defineClient<Calls extends Record<string, [request: unknown, result: unknown]>>(
  operations: { [Name in keyof Calls]: Operation<Calls[Name][0], Calls[Name][1]> },
) {
  // One operation gives two entries, such as `getX` and `getXRaw`, and `flatMap` joins these pairs
  // into one flat list.
  const calls = Object.entries<Operation<QueryParameters, unknown>>(operations).flatMap(([name, operation]) => [
    [name, async (request: QueryParameters) => (await send(name, operation, request)).value()],
    [`${name}Raw`, (request: QueryParameters) => send(name, operation, request)],
  ]);
  // Building from entries loses the names, so the cast restores the type that the table was
  // checked against.
  return Object.fromEntries(calls) as Client<Calls>;
}
