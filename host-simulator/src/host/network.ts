/*
 * Answers the app's requests from route tables instead of a real network. Each request passes
 * through exchange, which records it, waits, checks connection and token, and then asks the tables
 * in order. The module's operations wrap that reply the way the app expects it: a JSON envelope on
 * completion, a rejection on refusal.
 */
import type { HostModules, HostRefusal, HostResponseEnvelope, RawHostRequest } from '@qv/core';
import { complete, findRoute, isReply, type Reply, type Routes, refuse } from '../backend/routes';
import type { Customer } from './customers';
import type { Surroundings } from './surroundings';

interface NetworkOptions {
  now: () => Surroundings;
  /** The first table that knows a route answers. */
  getRoutes: () => Routes[];
  record: (module: string, name: string, args: unknown[]) => void;
  delay: number;
}

/** The host's own code for a request that did not reach its service. */
export const NOT_REACHED = 904;

export const wait = (millis: number) =>
  new Promise<void>(resolve => {
    // Even 0 defers to a later turn, which callers use to answer asynchronously.
    setTimeout(resolve, millis);
  });
const parseBody = (body: string): unknown => {
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
};

/** A path without scheme and host is one of the shop's services. */
const toAddress = (url: string) => new URL(url, 'https://services.test.qv.example');

export const getAccessToken = (customer?: Customer) => (customer ? `token-of-${customer.id}` : '');

export function createNetwork({ now, getRoutes, record, delay }: NetworkOptions) {
  /** Asks the sample back end, in the name of whoever is logged in when the call sets out. */
  async function exchange(method: string, url: string, options: RawHostRequest): Promise<Reply> {
    const { headers = {}, body = '' } = options;
    const address = toAddress(url);
    for (const [key, value] of Object.entries(options.queryParams ?? {})) {
      // A list repeats its key and empty values are left out: { id: [1, 2], q: null } becomes
      // id=1&id=2.
      for (const item of Array.isArray(value) ? value : [value])
        if (item !== undefined && item !== null) address.searchParams.append(key, String(item));
    }
    // Comes before every check, so requests that end up refused or offline are on record too.
    record('Network', method, [address.href, options]);

    // Fixed before the wait: if Bela logs in during the delay, Anna's request is still answered as
    // hers.
    const [asked, tables] = [now(), getRoutes()];
    await wait(delay);
    // Read after the wait, unlike the customer, so a connection lost in the meantime fails the
    // request.
    if (!now().isOnline) return refuse(NOT_REACHED);
    if (options.authorizationMode === 'enforce' && !asked.customer) return refuse(401);
    const token = Object.entries(headers).find(([name]) => name.toLowerCase() === 'authorization')?.[1];
    if (token && token !== `Bearer ${getAccessToken(asked.customer)}`) return refuse(401);

    // In mode 'none' without a token, the service sees no customer even if somebody is logged in.
    const customer = token || options.authorizationMode !== 'none' ? asked.customer : undefined;
    const request = {
      method,
      path: address.pathname,
      query: address.searchParams,
      body: parseBody(body),
      headers: Object.fromEntries(Object.entries(headers).filter(([, value]) => value !== null)),
      locale: asked.locale,
      customer,
      customerId: customer?.id,
    };
    // Tries one table after another, with 404 when none is left. Through usually, a service can
    // fetch the answer of the tables behind its own and build on it.
    const ask = async ([table, ...others]: Routes[]): Promise<unknown> => {
      if (!table) return refuse(404);
      const match = findRoute(table, method, address.pathname);
      if (!match) return ask(others);
      return typeof match.service === 'function'
        ? match.service({ ...request, params: match.params, usually: () => ask(others) })
        : match.service;
    };
    const answer = await ask(tables);
    // A route may give plain data, which counts as a 200; only a reply brings its own status.
    const reply = isReply(answer) ? answer : complete(200, answer);
    if (reply.delay) await wait(reply.delay);
    return reply;
  }

  async function call(method: string, url: string, options: RawHostRequest): Promise<string> {
    const { status, data, refused } = await exchange(method, url, options);
    const code = String(status);
    // The refused mark decides, not the status: a completed 404 resolves with code '404' in its
    // envelope.
    if (refused) {
      const failure = new Error(`${method} ${toAddress(url).pathname} failed with ${code}`);
      throw Object.assign(failure, { code, data }) satisfies HostRefusal;
    }
    // Undefined data becomes null, since stringify would otherwise drop the key.
    return JSON.stringify({ success: 'true', code, data: data ?? null } satisfies HostResponseEnvelope);
  }

  const module: HostModules['Network'] = {
    get: (url, request) => call('GET', url, request),
    post: (url, request) => call('POST', url, request),
    put: (url, request) => call('PUT', url, request),
    delete: (url, request) => call('DELETE', url, request),
    isNetworkAvailable: callback => {
      void wait(0).then(() => callback(now().isOnline));
    },
  };

  return { module, exchange };
}
export type Network = ReturnType<typeof createNetwork>;
