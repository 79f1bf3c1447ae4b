/*
 * Turns what customers do with the shopping list into tracking events. The functions send a named
 * event through trackUserEvent, apart from the page information at the end; adding and removing a
 * product also inform the recommendation tracking.
 */
import { EventTracker, trackUserEvent } from '@qv/core';
import { getRecoTracking, RNTrackingAPI, runQuietly, type TileEmbeddingProps } from '@qv/integration';
import { PAGESIZE } from '../service/items';
import type { ListedItem } from '../service/records';

/** What was pressed to tick an item. */
export type Trigger = 'tile' | 'checkbox';

const personal = { useForPersonalization: true };

/**
 * The number becomes text. Position and query stay undefined when the product brings no tracking
 * data.
 */
const describe = ({ wob, trackingProduct }: TileEmbeddingProps) => ({
  wob: String(wob),
  position: trackingProduct?.metadata?.productSearchPosition,
  query: trackingProduct?.metadata?.productSearchQuery,
});

export function trackAddItemToShoppingList(product: TileEmbeddingProps) {
  const { wob, gtin, trackingProduct } = product;
  trackUserEvent('shoppinglist_add_item', describe(product));
  // The spread comes first, so productId and sku set here win over those in trackingProduct.
  // Without a trackingProduct just these two are sent.
  RNTrackingAPI.trackAddToShoppingList({ ...trackingProduct, productId: String(gtin), sku: String(wob) });
  // getRecoTracking may yield nothing, in which case the call is skipped.
  runQuietly(() => getRecoTracking()?.addedToShoppingList(product));
}

export function trackRemoveItemFromShoppingList(product: TileEmbeddingProps, fromHeart: boolean) {
  // The same removal is reported under two names; whatever did not come from the heart counts as a
  // swipe.
  trackUserEvent(fromHeart ? 'shoppinglist_remove_item_heart' : 'shoppinglist_remove_item_swipe', describe(product));
  runQuietly(() => getRecoTracking()?.removedFromShoppingList(product));
}

export const trackStoreModeRemoval = () => trackUserEvent('shoppinglist_remove_item_storemode', undefined, personal);

/**
 * skip is positive when the amount falls: from 5 to 3 it is 2, from 2 to 5 it is -3.
 */
export const trackChangedAmount = ({ wob, amount }: ListedItem, nextAmount: number) =>
  trackUserEvent(
    'shoppinglist_change_amount',
    { wob, previousAmount: amount, nextAmount, skip: amount - nextAmount },
    personal,
  );

/** Takes the item as it was before the press. */
export const trackCheckedToggle = ({ wob, checked }: ListedItem, trigger: Trigger) =>
  trackUserEvent(checked ? 'shoppinglist_uncheck_item' : 'shoppinglist_check_item', { wob, trigger }, personal);

export const trackNextPagePressed = (page: number) =>
  trackUserEvent('shoppinglist_next_page', { page, pagesize: PAGESIZE });

export const trackOnlineState = () => trackUserEvent('shoppinglist_device_state_online', undefined, personal);

/**
 * Sends one comma-separated string: 101 and 102 become 101,102.
 */
export const trackShoppingListShare = (wobs: readonly string[]) =>
  trackUserEvent('shoppinglist_share_button_pressed', { wobs: wobs.join(',') });

export const trackShowDoneItems = () => trackUserEvent('shoppinglist_show_done_items', undefined, personal);

export const trackStoreMode = (active: boolean) => trackUserEvent('shoppinglist_storemode', { active }, personal);

export const trackShoppingListMetaInformation = (label: string) =>
  runQuietly(() => EventTracker.trackPageMetaInfo('shopping_list', '', undefined, label));
