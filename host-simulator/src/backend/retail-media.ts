/*
 * Plays the service for sponsored products: fixed places, fixed ads for one search word and one
 * category, and empty answers for events and orders. Both ad routes pass through the same token
 * check before their ads are put together.
 */
import { customers } from '../host/customers';
import { assortment } from '../pictures';
import { type Routes, refuse, type ServiceRequest } from './routes';

const PLACES = [3, 8, 30];
const SHAMPOO = ['shampoo', 'šampon', 'sampon', 'șampon', 'szampon', 'шампоан', 'шампон'];
const HAIR = '010000';

const toAds = (campaign: string, wobs: readonly number[]) =>
  wobs.map((wob, index) => ({
    id: `${campaign}-${wob}`,
    gtin: String(assortment.find(article => article.wob === wob)?.gtin),
    position: index + 1,
    wob,
  }));

/** Care and styling, none of it among the results. */
function getSearchAds({ query, headers }: ServiceRequest) {
  // The whole query must equal one of the words, in lower case; "Shampoo" or "shampoo hafer" gets
  // an empty list, not an error.
  if (!SHAMPOO.includes(query.get('query') ?? '')) return [];
  const isBela = headers['x-qv-rm-customer-token'] === `customer-${customers.bela.id}`;
  return toAds('care', isBela ? [662475, 878122, 316705] : [922067, 847646, 800069]);
}

/** More ads than places: the second is a result from further down, the third names no article. */
function getCategoryAds({ query }: ServiceRequest) {
  if (!query.getAll('allCategories.id').includes(HAIR)) return [];
  const ads = toAds('hair', [854479, 572918, 1211140, 301670]);
  // Position 3 loses only its `wob` and keeps `id`, `gtin` and `position`, so whoever reads the
  // ads must cope with one that has no article number.
  return ads.map(({ wob, ...ad }) => (ad.position === 3 ? ad : { ...ad, wob }));
}

/**
 * A missing token counts like a malformed one: without digits alone in the header, the answer is
 * 403 and `getAds` is not called.
 */
const withProofOfOrigin = (getAds: (request: ServiceRequest) => object[]) => (request: ServiceRequest) =>
  /^\d+$/.test(request.headers['x-qv-retail-media-token'] ?? '') ? { ads: getAds(request) } : refuse(403);

/** Sponsored products for "shampoo" and for the category "Haare". */
export const retailMediaService = (): Routes => ({
  'GET /retail-media/:country/position-config': { search: PLACES, category: PLACES },
  'GET /retail-media/:country/search': withProofOfOrigin(getSearchAds),
  'GET /retail-media/:country/category': withProofOfOrigin(getCategoryAds),
  'GET /retail-media/:country/events': {},
  'POST /retail-media/:country/orders': {},
  'POST /retail-media/:country/guest-orders': {},
});
