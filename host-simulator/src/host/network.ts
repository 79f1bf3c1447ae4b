import type { HostModules, HostRequest, HostResponseEnvelope } from '@qv/core';
import { findRoute, isReply, Reply, type Routes, refuse } from '../backend/routes';
import type { Surroundings } from './surroundings';

interface NetworkOptions {
  now: () => Surroundings;
  /** The first table that knows a route answers. */
  getRoutes: () => Routes[];
  record: (module: string, name: string, args: unknown[]) => void;
  delay: number;
}

export const wait = (millis: number) =>
  new Promise<void>(resolve => {
    setTimeout(resolve, millis);
  });
const parseBody = (body: string): unknown => {
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
};

export function createNetwork({ now, getRoutes, record, delay }: NetworkOptions) {
  async function call(method: string, url: string, options: HostRequest): Promise<string> {
    const address = new URL(url);
    for (const [key, value] of Object.entries(options.queryParams ?? {})) {
      for (const item of Array.isArray(value) ? value : [value])
        if (item !== undefined && item !== null) address.searchParams.append(key, String(item));
    }
    record('Network', method, [address.href, options]);
    const fail = (code: string | number, message: string) => Object.assign(new Error(message), { code: String(code) });

    const [asked, tables] = [now(), getRoutes()];
    await wait(delay);
    if (!now().isOnline) throw fail(904, 'The request did not reach the service.');
    if (options.authorizationMode === 'enforce' && !asked.customer) throw fail(401, 'Nobody is logged in.');

    const request = {
      method,
      path: address.pathname,
      query: address.searchParams,
      body: parseBody(options.body),
      headers: options.headers,
      locale: asked.locale,
      customerId: options.authorizationMode === 'none' ? undefined : asked.customer?.id,
    };
    const ask = async ([table, ...others]: Routes[]): Promise<unknown> => {
      if (!table) return refuse(404);
      const match = findRoute(table, method, address.pathname);
      if (!match) return ask(others);
      return typeof match.service === 'function'
        ? match.service({ ...request, params: match.params, usually: () => ask(others) })
        : match.service;
    };
    const answer = await ask(tables);
    const reply = isReply(answer) ? answer : new Reply(200, answer, false);
    if (reply.delay) await wait(reply.delay);
    if (reply.refused) throw fail(reply.status, `${method} ${address.pathname} answered ${reply.status}`);
    const envelope: HostResponseEnvelope = { success: 'true', code: String(reply.status), data: reply.data ?? null };
    return JSON.stringify(envelope);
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

  return { module };
}
