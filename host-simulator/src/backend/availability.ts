/*
 * Answers which articles can be had online or in a store, and how many of each may be picked. A
 * cart or tile request names its articles in repeated query parameters and a detail request names
 * one in the path; both become items that run through checkItems. The query decides which of the
 * online, pickup and delivery checks take place. Each check yields outcomes by article number and
 * a summary counted from them, while the detail answer picks its single article out again.
 * Shipping days are a separate lookup that doesn't touch the stock.
 */
import type { Routes, ServiceRequest } from './routes';
import { getOnlineStock, getStoreStock, isStockExample } from './stock';
import { storeExamples } from './store-services';

interface Item {
  wob: number;
  /** Only a cart names one. */
  quantity?: number;
}
type Status = { code: string; details: string[] };

const status = (code: string, detail: string): Status => ({ code, details: [detail] });
const failed = (detail: string) => status('ERROR', detail);

/**
 * The order of the tests picks the reason: a store-only article is reported as such even when its
 * online stock is 0. A missing quantity counts as 1. Asking for exactly the stock is fine: 3 of 3
 * is OK, 4 of 3 fails.
 */
function checkOnline({ wob, quantity = 1 }: Item) {
  const availability = getOnlineStock(wob);
  const outcome = (found: Status) => ({ wob, status: found, availability });
  if (isStockExample('storeOnly', wob)) return outcome(failed('NO_LONGER_PURCHASABLE'));
  if (availability === 0) return outcome(failed('NOT_PURCHASABLE'));
  return outcome(quantity > availability ? failed('QUANTITY_CHECK_FAILED') : status('OK', 'PURCHASABLE'));
}

/**
 * The quantity gets no default here, unlike online, because its absence marks a request that isn't
 * for a cart and changes the last answer.
 */
function checkStore({ wob, quantity }: Item, storeId: string) {
  const stockLevel = getStoreStock(wob, storeId);
  const outcome = (found: Status) => ({ storeId, wob, status: found, stockLevel });
  // The closed store wins over every rule about the article, and this is the one outcome without a
  // stockLevel.
  if (storeId === storeExamples.closed) return { storeId, wob, status: failed('STORE_CLOSED_4EVER') };
  if (isStockExample('onlineOnly', wob)) return outcome(failed('ONLINE_ONLY'));
  if (stockLevel === 0) return outcome(failed('STOCK_LEVEL_CHECK_FAILED'));
  // Without a quantity only an empty shelf counts as too little, which the line above has dealt
  // with.
  if (quantity && quantity > stockLevel) return outcome(failed('QUANTITY_CHECK_FAILED'));
  if (!isStockExample('lowStock', wob)) return outcome(status('OK', 'CHECK_SUCCESSFUL'));
  // Whether the stock will last until the order is packed is only predicted for a cart.
  return outcome(status('WARN', quantity ? 'PREDICTION_CHECK_FAILED' : 'CHECK_SUCCESSFUL'));
}

/**
 * Unmentioned articles get no key at all, so a reader must expect undefined. An article listed
 * twice keeps the value of its last item.
 */
const byWob = <Value>(items: readonly Item[], make: (item: Item) => Value) =>
  Object.fromEntries(
    items.filter(({ wob }) => !isStockExample('unmentioned', wob)).map(item => [item.wob, make(item)]),
  );

function checkAll<Outcome extends { status: Status }>(items: readonly Item[], check: (item: Item) => Outcome) {
  const outcomes = byWob(items, check);
  // Counting goes over the items and not the outcomes, so an article that byWob left out counts as
  // an error. WARN doesn't count: one OK, one WARN and one unmentioned article give an errorCount
  // of 1, and the summary is CHECK_FAILED.
  const errorCount = items.filter(({ wob }) => (outcomes[wob]?.status.code ?? 'ERROR') === 'ERROR').length;
  const summary = { status: errorCount ? failed('CHECK_FAILED') : status('OK', 'CHECK_SUCCESSFUL'), errorCount };
  return { outcomes, summary };
}

/** The list of the article that is low reaches beyond its stock, so that one can ask for too many. */
const getQuantities = ({ wob }: Item) =>
  Array.from({ length: isStockExample('lowStock', wob) ? 5 : 10 }, (_, index) => index + 1);

function checkItems(items: readonly Item[], query: URLSearchParams) {
  // No store in the query means no check, and both of its fields in the answer stay undefined.
  const checkIn = (storeId: string | null) =>
    storeId ? checkAll(items, item => checkStore(item, storeId)) : undefined;
  const online = query.get('withOvz') === 'true' ? checkAll(items, checkOnline) : undefined;
  const pickup = checkIn(query.get('pickupStoreId'));
  const delivery = checkIn(query.get('deliveryStoreId'));
  return {
    ovzAvailabilitiesByWob: online?.outcomes,
    ovzCheckSummary: online?.summary,
    pickupStoreAvailabilitiesByWob: pickup?.outcomes,
    pickupCheckSummary: pickup?.summary,
    deliveryStoreAvailabilitiesByWob: delivery?.outcomes,
    deliveryCheckSummary: delivery?.summary,
    quantitySelectionsByWob: byWob(items, getQuantities),
    showWarningBanner: Boolean(pickup) && items.some(({ wob }) => isStockExample('lastPiece', wob)),
  };
}

/** "123:2" in a cart, else "123". */
function readItem(text: string): Item {
  // "123:2" becomes wob 123 with quantity 2. "123" and "123:" both leave the quantity undefined,
  // which the checks read as "not a cart".
  const [wob, quantity] = text.split(':');
  return { wob: Number(wob), quantity: quantity ? Number(quantity) : undefined };
}

/**
 * Takes the name of the query parameter first and gives back the route's handler. If the parameter
 * is missing, the checks run over an empty list and report OK with an errorCount of 0.
 */
const checkList =
  (name: string) =>
  ({ query }: ServiceRequest) =>
    checkItems(query.getAll(name).map(readItem), query);

function checkArticle({ params: { wob = '' }, query }: ServiceRequest) {
  // The number read from the path becomes an object key again, so the lookups below can use the
  // path's own text: "123" is read as 123 and stored under "123".
  const answer = checkItems([readItem(wob)], query);
  return {
    ovzAvailability: answer.ovzAvailabilitiesByWob?.[wob],
    pickupStoreAvailability: answer.pickupStoreAvailabilitiesByWob?.[wob],
    deliveryStoreAvailability: answer.deliveryStoreAvailabilitiesByWob?.[wob],
    quantitySelection: answer.quantitySelectionsByWob[wob],
    showWarningBanner: answer.showWarningBanner,
  };
}

const shippingDays: Record<string, [number, number]> = { de: [2, 3], at: [1, 3], ba: [3, 5], mk: [3, 5], rs: [3, 5] };

function getShippingDays({ params: { shop = '' } }: ServiceRequest) {
  // The last two letters of the shop choose the range, in lower case: a shop that ends in "at"
  // gets 1 to 3 days, and one that isn't listed gets 2 to 4.
  const [lowerBound, upperBound] = shippingDays[shop.slice(-2)] ?? [2, 4];
  return { lowerBound, upperBound };
}

/** Every country offers every way to get an article; `stock.ts` says what is there. */
export const availabilityService = (): Routes => ({
  'GET /store-availability/:country/availability/features': {
    expressPickupActive: true,
    expressDeliveryActive: true,
    storeAvailabilityFeaturesDisabled: false,
  },
  'GET /store-availability/:country/availabilities/cart': checkList('items'),
  'GET /store-availability/:country/availabilities/tiles': checkList('wobs'),
  'GET /store-availability/:country/availabilities/detail/wobs/:wob': checkArticle,
  'GET /deliverytimes/:shop/:stage/timeBounds.json': getShippingDays,
});
