import type { Customer } from '../host/customers';

/** What a service is told about a call. */
export interface ServiceRequest {
  method: string;
  path: string;
  /** Values of the route's own placeholders, such as `:wob`. */
  params: Record<string, string>;
  query: URLSearchParams;
  /** Parsed when it is JSON. */
  body: unknown;
  headers: Record<string, string>;
  /** Who is logged in, if the call says so. */
  customer?: Customer;
  customerId?: string;
  locale: string;
  /** What the sample back end would answer, for routes that were told to answer differently. */
  usually: () => Promise<unknown>;
}

/** An answer that is more than data: an error, or one that comes late. */
export class Reply {
  // A mark, not a class check: the desk's answers come from another frame.
  readonly isReply = true;
  readonly status: number;
  readonly data: unknown;
  /** The host refuses the call, instead of completing it with the status. */
  readonly refused: boolean;
  readonly delay: number;
  constructor(status: number, data: unknown, refused: boolean, delay = 0) {
    this.status = status;
    this.data = data;
    this.refused = refused;
    this.delay = delay;
  }
}

export const isReply = (answer: unknown): answer is Reply =>
  typeof answer === 'object' && answer !== null && 'isReply' in answer;

/** The promise of the call fails with this code and body, as it does on the phone for every status from 400 on. */
export const refuse = (code: number | string, data?: unknown) => new Reply(Number(code), data, true);
/** The call completes and carries the status, also one of an error. */
export const complete = (status: number, data?: unknown) => new Reply(status, data, false);
export const slowly = (delay: number, answer?: unknown) =>
  isReply(answer) ? new Reply(answer.status, answer.data, answer.refused, delay) : new Reply(200, answer, false, delay);

export type Service = (request: ServiceRequest) => unknown;
/** Services by method and path, such as "GET /coupons/:id"; a last `*` stands for the rest of the path. */
export type Routes = Record<string, Service | object | string | number | boolean | null>;

function matchPath(pattern: string, path: string): Record<string, string> | undefined {
  const expected = pattern.split('/');
  const given = path.split('/');
  const open = expected.at(-1) === '*';
  if (open ? given.length < expected.length : given.length !== expected.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, part] of expected.entries()) {
    const value = given[index] ?? '';
    if (part === '*') params.rest = decodeURIComponent(given.slice(index).join('/'));
    else if (part.startsWith(':')) params[part.slice(1)] = decodeURIComponent(value);
    else if (part !== value) return undefined;
  }
  return params;
}

export interface Match {
  service: unknown;
  params: Record<string, string>;
}

/** Exact paths win over placeholders, whatever their order in the table. */
export function findRoute(routes: Routes, method: string, path: string): Match | undefined {
  const matches: Match[] = [];
  for (const [route, service] of Object.entries(routes)) {
    const [routeMethod = '', pattern = ''] = route.split(' ');
    const params = routeMethod === method ? matchPath(pattern, path) : undefined;
    if (params) matches.push({ service, params });
  }
  return matches.sort((a, b) => Object.keys(a.params).length - Object.keys(b.params).length)[0];
}
