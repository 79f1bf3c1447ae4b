/*
 * Asks the product data service and sorts its answers by status. A method of `pdsClient` encodes
 * its values into a path, `get` puts the base address before it and the query behind it, and
 * `readAnswer` turns the response into `data` or `error`. A rejected `fetch` passes straight
 * through. Callers therefore have two failures to handle: a rejected promise, and an answer whose
 * `error` is set.
 */
import { AuthorizationMode, fetch, type HostResponse, UrlProvider, withoutNulls } from '@qv/core';
import type { DetailPageProduct } from './detail-page-product';
import type { PurchaseHistoryTileData, TileProduct } from './tile-product';

/** `data` for a success, `error` for any other status. */
export interface ServiceAnswer<Data> {
  data?: Data;
  /**
   * The parsed body if it was JSON, otherwise its plain text.
   */
  error?: unknown;
  response: HostResponse;
}
interface TilesAnswer {
  products?: Record<string, TileProduct>;
}
interface PurchaseHistoryAnswer extends TilesAnswer {
  /** What is left of products that the shop no longer has. */
  partialProducts?: Record<string, NonNullable<PurchaseHistoryTileData['partialProduct']>>;
}

type Numbers = readonly (number | string)[];
type Query = Record<string, unknown>;

/**
 * Calls itself until only plain values are left. `{ filter: { inStock: true } }` becomes
 * `filter[inStock]=true`, and `fields: ['x', 'y']` becomes two pairs named `fields`. Null and
 * undefined give no pair, also inside a list, so an empty result is normal.
 */
function toQueryPairs(name: string, value: unknown): string[] {
  if (value === undefined || value === null) return [];
  if (Array.isArray(value)) return value.flatMap(item => toQueryPairs(name, item));
  if (typeof value === 'object')
    return Object.entries(value).flatMap(([key, item]) => toQueryPairs(`${name}[${key}]`, item));
  return [`${name}=${encodeURIComponent(String(value))}`];
}

/**
 * An error's body need not be JSON. Throwing here would reject the call and hide the status that
 * the caller needs.
 */
function parseError(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

async function readAnswer<Data>(response: HostResponse): Promise<ServiceAnswer<Data>> {
  // A 204 has no body, and parsing it would throw. The empty object counts as a success, so its
  // fields may be missing whatever `Data` promises.
  if (response.status === 204) return { data: {} as Data, response };
  // The cast is not checked at run time: `Data` is what the caller expects, not what was verified.
  // The body is read in just one of the two branches, as it can be read only once.
  return response.ok
    ? { data: withoutNulls(await response.json()) as Data, response }
    : { error: parseError(await response.text()), response };
}

/** Encodes each piece of a path, so that a number from a link or a barcode can't lead elsewhere. */
const path = (pieces: TemplateStringsArray, ...values: (string | number | Numbers)[]) =>
  String.raw({ raw: pieces }, ...values.map(value => encodeURIComponent(String(value))));

async function get<Data>(address: string, query: Query = {}) {
  const pairs = Object.entries(query).flatMap(([name, value]) => toQueryPairs(name, value));
  // The base address is read at each call, so it follows the host's current configuration. Without
  // pairs there is no question mark either.
  const url = `${UrlProvider.readUrl('product')}/product${address}${pairs.length > 0 ? `?${pairs.join('&')}` : ''}`;
  return readAnswer<Data>(await fetch(url, { authorizationMode: AuthorizationMode.none }));
}

/** The product data service, typed. It rejects when the host reports a failed call, and judges no answer. */
export const pdsClient = {
  getDetailPageByGtin: (country: string, gtin: number | string) =>
    get<DetailPageProduct>(path`/${country}/products/detail/gtin/${gtin}`),
  getDetailPageByWob: (country: string, wob: number | string) =>
    get<DetailPageProduct>(path`/${country}/products/detail/wob/${wob}`),
  getDetailPageByBarcode: (country: string, barcode: number | string) =>
    get<DetailPageProduct>(path`/${country}/products/detail/barcode/${barcode}`),
  // A list turns into text with commas before it is encoded: `[123, 456]` arrives as `123%2C456`,
  // one piece of the path.
  getTilesByWob: (country: string, wobs: Numbers) => get<TilesAnswer>(path`/${country}/products/tiles/wobs/${wobs}`),
  getPurchaseHistoryByWobs: (country: string, wobs: Numbers) =>
    get<PurchaseHistoryAnswer>(path`/${country}/products/purchasehistory/wobs/${wobs}`),

  // The service's older operations.
  getProductsByWOBs: (tenant: string, wobs: Numbers, query?: Query) =>
    get(path`/${tenant}/products/wobs/${wobs}`, query),
  // No type is given to `get`, so `data` is unknown and the caller has to narrow it.
  getProductsByGTINs: (tenant: string, gtins: Numbers, query?: Query) =>
    get(path`/${tenant}/products/gtins/${gtins}`, query),
  getProductsByBarcodes: (tenant: string, barcode: number | string, query?: Query) =>
    get(path`/${tenant}/products/barcodes/${barcode}`, query),
  getDepositWOBs: (tenant: string) => get(path`/${tenant}/depositwobs`),
  getPurchaseHistoryByWOBs: (country: string, wobs: Numbers) => get(path`/${country}/purchasehistory/wobs/${wobs}`),
};
