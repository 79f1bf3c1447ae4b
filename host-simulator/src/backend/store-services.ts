/*
 * Answers whether a store offers express pickup, when an order would be ready there, and whether a
 * postal code gets express delivery. It keeps no state: the answers follow from the store or
 * postal code asked for, and the times from the clock at the moment of the request. The examples
 * above all differ by store, so that choosing a store or a postal code chooses the case.
 */
import { postalCodes, stores } from '../host/customers';
import { type Routes, refuse, type ServiceRequest } from './routes';

/** In the first store all is well. */
export const storeExamples = {
  closed: stores[1].storeId,
  withoutPickup: stores[2].storeId,
  /** Packs large orders only: its first tier has no time. */
  busy: stores[3].storeId,
};

/**
 * Inclusive: 10 articles are still delivered to the postal code for small orders, 11 are refused.
 */
const MOST_ARTICLES = 10;
const LARGE_ORDER = 5;

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** So many minutes from now, on a quarter of an hour; from 10 to 20 o'clock. */
function getPickupTime(minutes: number, locale: string) {
  const ready = new Date();
  // Minutes beyond 59 carry over into the hours: at 14:07 with 90 minutes, 97 is rounded up to
  // 105, which gives 15:45.
  ready.setMinutes(Math.ceil((ready.getMinutes() + minutes) / 15) * 15, 0, 0);
  // Hour 24 is midnight of the next day, which the following line moves on to 10:00, so the order
  // of the two matters. 20:45 becomes 10:00 tomorrow, while 01:00, already past midnight, becomes
  // 10:00 of the same day.
  if (ready.getHours() >= 20) ready.setHours(24);
  if (ready.getHours() < 10) ready.setHours(10, 0);
  return {
    timestamp: ready.toISOString(),
    date: ready.toLocaleDateString(locale, { day: '2-digit', month: '2-digit' }),
    time: `${twoDigits(ready.getHours())}:${twoDigits(ready.getMinutes())}`,
  };
}

const isOpen = (storeId?: string) =>
  storeId !== storeExamples.closed && stores.some(store => store.storeId === storeId);

const isPickupAllowed = ({ params: { storeId } }: ServiceRequest) =>
  isOpen(storeId) ? { expressPickupAllowed: storeId !== storeExamples.withoutPickup } : refuse(404);

/** Knows the one question that the app asks. */
function answerGraphQL({ body, locale }: ServiceRequest) {
  const { query = '' } = body as { query?: string };
  // Matches the beginning of the query to the letter, spaces included; a query worded otherwise
  // gets the error below.
  const storeId = /^query PickupTime \{ store\(storeId: "(\w+)"\)/.exec(query)?.[1];
  if (!storeId) return { errors: [{ message: 'Unknown query' }] };
  if (!isOpen(storeId)) return { data: { store: null } };
  const minutes = locale.endsWith('AT') ? 90 : 120;
  const expressPickup = [
    { level: 1, minCount: 1, pickupTime: storeId === storeExamples.busy ? null : getPickupTime(minutes, locale) },
    { level: 2, minCount: LARGE_ORDER, pickupTime: getPickupTime(minutes + 60, locale) },
  ];
  return { data: { store: { expressPickup } } };
}

function getTomorrow() {
  const day = new Date();
  day.setDate(day.getDate() + 1);
  // Put together from local parts, since `toISOString` would give the day in UTC, which can be
  // another one around midnight. `setDate` above carries over the end of a month.
  return `${day.getFullYear()}-${twoDigits(day.getMonth() + 1)}-${twoDigits(day.getDate())}`;
}

function getDeliveryStatus({ query }: ServiceRequest) {
  const postcode = query.get('postcode');
  const { storeId } = stores[postcode === postalCodes.delivered ? 0 : 2];
  const timeslot = { date: 'DATE_TOMORROW', dateParam: getTomorrow(), from: '17:00', to: '20:00' };
  if (postcode === postalCodes.bookedUp) return { storeId, status: 'ERROR', message: 'TOUR_CAPACITY_REACHED' };
  if (postcode === postalCodes.smallOrders && Number(query.get('articleCount')) > MOST_ARTICLES)
    return { storeId, status: 'ERROR', message: 'MAXIMUM_ARTICLE_COUNT_EXCEEDED', messageParam: String(MOST_ARTICLES) };
  // Comes after the two special cases, because it refuses the booked-up postal code too.
  if (postcode !== postalCodes.delivered && postcode !== postalCodes.smallOrders) return refuse(404);
  return { storeId, status: 'OK', message: 'DELIVERY_POSSIBLE', timeslot };
}

/** Express pickup and express delivery, with the same stores and postal codes in every country. */
export const storeServices = (): Routes => ({
  'GET /stores/orderservices/expresspickup/is-allowed/:storeId': isPickupAllowed,
  'POST /store-orders/graphql': answerGraphQL,
  'GET /store-order/delivery-status': getDeliveryStatus,
});
