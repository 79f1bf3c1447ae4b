/*
 * Asks the store order service for pickup times, express delivery times and the store that
 * delivers to a postal code. Each of the three exported functions puts a GraphQL query together as
 * text, sends it through `post` and takes one field out of `data` with `readField`. Values enter
 * the text through `quote`, a country only once `isName` has accepted it. A request without an id
 * or an acceptable country ends before anything is sent.
 */
import {
  AuthorizationMode,
  type HostResponse,
  type RequestOptions,
  safeFetch,
  UrlProvider,
  withoutNulls,
} from '@qv/core';
import type { PickupTime } from '../inputs/inputs';
import type { StoreReference } from './fetch-strategies';

// The questions to the store order service, which speaks GraphQL.

/** From `minCount` articles on, an order is packed by `pickupTime`. */
export interface ExpressPickupTier {
  minCount?: number;
  level?: number;
  pickupTime?: PickupTime;
}

export interface ExpressDeliveryServiceTime {
  minCount?: number;
  level?: number;
  cutOffTime?: PickupTime;
  earliestTime?: PickupTime;
  latestTime?: PickupTime;
}

export interface DeliveringStore {
  storeId?: string;
  storeNumber?: string;
  countryCode?: string;
}

/** Which fields of an answer are asked for. */
type QueryConfig<Answer> = { [Field in keyof Answer]?: boolean };
type StoreQuery<Answer> = StoreReference & { countryCode?: string; queryConfig?: QueryConfig<Answer> };

/** JSON's escapes are all GraphQL's too. */
const quote = (text: string | number = '') => JSON.stringify(String(text));
/** A country is written bare, so it must not be able to end its argument. */
const isName = (text = '') => /^[A-Za-z_]\w*$/.test(text);

/**
 * An id wins over a number and needs no country. `field` is the key to read in `data` afterwards:
 * country AT with number 7 selects `storeFor(countryCode: AT, storeNumber: "7")`, and the answer
 * is then found under `storeFor`.
 */
function selectStore({ storeId, countryCode, storeNumber }: StoreQuery<unknown>) {
  if (storeId !== undefined) return { field: 'store', selection: `store(storeId: ${quote(storeId)})` };
  if (!isName(countryCode)) return undefined;
  return { field: 'storeFor', selection: `storeFor(countryCode: ${countryCode}, storeNumber: ${quote(storeNumber)})` };
}

/**
 * A field drops out only when it is set to `false`, so without a config all are asked for. GraphQL
 * wants subfields for an object, hence the addition for names ending in `Time`: `level` stays as
 * it is, `pickupTime` becomes `pickupTime { timestamp date time }`.
 */
const selectTimes = (names: readonly string[], queryConfig: Record<string, boolean | undefined> = {}) =>
  names
    .filter(name => queryConfig[name] !== false)
    .map(name => (name.endsWith('Time') ? `${name} { timestamp date time }` : name))
    .join(' ');

const post = (query: string, { authorizationMode }: RequestOptions = {}) =>
  safeFetch(`${UrlProvider.readUrl('storeorder')}/graphql`, {
    method: 'post',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ query }),
    authorizationMode,
  });

/**
 * Its `undefined` takes the place of the response, which `readField` then accepts as a missing
 * one.
 */
const logFailure = (failure: unknown): undefined => void console.warn('error', failure);

async function readField<Answer>(field: string, response: HostResponse | undefined) {
  const body = withoutNulls(await response?.json()) as { data?: Record<string, Answer> } | undefined;
  return body?.data?.[field];
}

/** Nothing when the request fails, or its answer doesn't hold the store. */
export async function doCalculatePickupTime(request: StoreQuery<ExpressPickupTier>) {
  const store = selectStore(request);
  if (!store) return undefined;
  const fields = selectTimes(['minCount', 'level', 'pickupTime'], request.queryConfig);
  const query = `query PickupTime { ${store.selection} { expressPickup { ${fields} } } }`;
  // The only query sent with mode `none`; the other two leave the mode to `safeFetch`.
  const response = await post(query, { authorizationMode: AuthorizationMode.none }).catch(logFailure);
  return readField<{ expressPickup?: ExpressPickupTier[] }>(store.field, response);
}

export async function doCalculateExpressDeliveryTime(
  request: StoreQuery<ExpressDeliveryServiceTime> & { postCode: string },
) {
  const store = selectStore(request);
  if (!store) return undefined;
  const fields = selectTimes(['minCount', 'level', 'cutOffTime', 'earliestTime', 'latestTime'], request.queryConfig);
  const delivery = `expressDelivery(postCode: ${quote(request.postCode)}) { serviceTimes { ${fields} } }`;
  const response = await post(`query DeliveryTime { ${store.selection} { ${delivery} } }`).catch(logFailure);
  return readField<{ expressDelivery?: { serviceTimes?: ExpressDeliveryServiceTime[] } }>(store.field, response);
}

export async function getStoreNumberByPostCode({
  countryCode,
  postCode,
  queryConfig = { storeId: true },
}: {
  countryCode: string;
  postCode: string;
  queryConfig?: QueryConfig<DeliveringStore>;
}) {
  if (!isName(countryCode)) return undefined;
  const field = 'storeProvidingExpressDelivery';
  // Unlike in `selectTimes`, a field must be switched on here. At least one has to be, as GraphQL
  // knows no empty selection.
  const fields = (['storeId', 'storeNumber', 'countryCode'] as const).filter(name => queryConfig[name]).join(' ');
  const query = `query ${field} { ${field}(countryCode: ${countryCode}, postCode: ${quote(postCode)}) { ${fields} } }`;
  return readField<DeliveringStore>(field, await post(query).catch(() => undefined));
}
