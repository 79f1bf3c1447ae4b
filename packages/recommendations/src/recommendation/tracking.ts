/*
 * Reports to the event tracker what customers do with recommendations. The exported functions pair
 * an item with an event type and end in `trackRecoEvent`, which does nothing for an item without a
 * record. Products from the cart or shopping list first pass through `extractRecoData`, which
 * finds the record that the tile put into its context. Adding to the cart may also inform the
 * predictive-shopping service.
 */
import { fetch, TrackingApi, withQuery } from '@qv/core';
import { runQuietly, type TileContext } from '@qv/integration';
import { getPredictiveShoppingUrl, recoRequestOptions } from '../service/requests';
import { RecoBusinessTypes, type RecoData, type Wob } from './recommendation';

export const RecoTrackingEvents = {
  RECOMMENDATION_SEEN: 'recommendation.seen',
  RECOMMENDATION_CLICKED: 'recommendation.clicked',
  RECOMMENDATION_ADDED2CART: 'recommendation.addedToCart',
  RECOMMENDATION_IGNORED: 'recommendation.ignored',
  RECOMMENDATION_UNDID_IGNORE: 'recommendation.undidIgnore',
  RECOMMENDATION_ADDED2SHOPPINGLIST: 'recommendation.addedToShoppingList',
  RECOMMENDATION_REMOVEDFROMSHOPPINGLIST: 'recommendation.removedFromShoppingList',
} as const;
type RecoTrackingEvent = (typeof RecoTrackingEvents)[keyof typeof RecoTrackingEvents];

interface Item {
  wob: Wob;
  recoData?: RecoData;
}
/** What comes back from the cart or the shopping list has the record in the context of its tile. */
interface Product extends Item {
  context?: TileContext;
}

/** A tile hands this to its cart and shopping-list buttons. */
export const toTileContext = ({ recoData }: Item): TileContext => ({ productRecommendationsTrackingContext: recoData });

/** A tile keeps the context that it was first drawn with, so another record needs another tile. */
export const getTileKey = ({ recoData }: Item) => JSON.stringify(recoData);

/**
 * A record on the product itself wins over the one in its context. Without either the result is
 * `undefined`, which is how a product that nobody recommended stays out of the tracking.
 */
export function extractRecoData(product: Product | undefined): Required<Item> | undefined {
  const recoData =
    product?.recoData ?? (product?.context?.productRecommendationsTrackingContext as RecoData | undefined);
  return product && recoData ? { wob: product.wob, recoData } : undefined;
}

/**
 * For events that carry no recommendation: the keyword goes out as given, without the mark for
 * personalisation.
 */
export const trackUserAction = (type: string, keyword?: string) =>
  runQuietly(() => TrackingApi.trackUserAction({ type, keyword }));

function trackRecoEvent(type: RecoTrackingEvent, item: Item | undefined) {
  if (!item?.recoData) return;
  const { recommendation, context } = item.recoData;
  runQuietly(() => {
    // Picking the fields by name fixes their order in the JSON and keeps out whatever else the
    // record may hold. An undefined `technicalType` is left out by `JSON.stringify`.
    const { wob, rank, technicalType } = recommendation;
    const keyword = JSON.stringify({ recommendation: { wob, rank, technicalType }, context });
    TrackingApi.trackUserAction({ type, keyword, useForPersonalization: true });
  });
}

export const trackRecommendationSeen = (item: Item) => trackRecoEvent(RecoTrackingEvents.RECOMMENDATION_SEEN, item);
export const trackRecommendationPressed = (item: Item) =>
  trackRecoEvent(RecoTrackingEvents.RECOMMENDATION_CLICKED, item);
export const trackRecommendationIgnored = (item: Item) =>
  trackRecoEvent(RecoTrackingEvents.RECOMMENDATION_IGNORED, item);
export const trackRecommendationAddedToShoppingList = (product: Product) =>
  trackRecoEvent(RecoTrackingEvents.RECOMMENDATION_ADDED2SHOPPINGLIST, extractRecoData(product));
export const trackRecommendationRemovedFromShoppingList = (product: Product) =>
  trackRecoEvent(RecoTrackingEvents.RECOMMENDATION_REMOVEDFROMSHOPPINGLIST, extractRecoData(product));

/**
 * Both conditions count: an 'almost-empty' article from the cart's own list is reported as an
 * event but does not reach the service.
 */
const isDueForRefill = ({ context, recommendation }: RecoData) =>
  context.businessType === RecoBusinessTypes.PREDICTIVE_SHOPPING && recommendation.technicalType === 'almost-empty';

async function postAddToCartInteraction(wob: Wob) {
  const url = withQuery(getPredictiveShoppingUrl('/interaction/add-to-cart'), { wobs: wob });
  await fetch(url, { ...recoRequestOptions, method: 'POST' });
}

export function trackRecommendationAddedToCart(product: Product) {
  const item = extractRecoData(product);
  // Not awaited, so the event below does not wait for the service. The empty `catch` keeps a
  // failed request from becoming an unhandled rejection.
  if (item && isDueForRefill(item.recoData)) postAddToCartInteraction(item.wob).catch(() => {});
  trackRecoEvent(RecoTrackingEvents.RECOMMENDATION_ADDED2CART, item);
}
