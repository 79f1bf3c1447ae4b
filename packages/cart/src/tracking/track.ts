/*
 * Turns what happens in the cart into calls to the analytics trackers and the recommendation
 * service. Product events need a trackingProduct and are dropped silently without one, so callers
 * may pass undefined. Failures, updates and removals share one function that flattens the product
 * into strings, whereas a successful addition hands the product over whole. Button, loyalty card
 * and layer events carry nothing but a type.
 */
import { EventTracker, TrackingApi } from '@qv/core';
import { type FoundProduct, getRecoTracking, RNTrackingAPI, runQuietly } from '@qv/integration';

type Product = FoundProduct | undefined;

const [cartName, cartType] = ['shopping cart', 'cartview'];

const trackUserAction = (type: string) => runQuietly(() => TrackingApi.trackUserAction({ type }));
const tellRecommendations = (product: FoundProduct) => runQuietly(() => getRecoTracking()?.addedToCart(product));

/**
 * The tracker takes its values by position, so their order must stay as it is. Quantity and price
 * travel as strings.
 */
function trackCartEvent(action: string, product: Product, quantity: number, cartId: string) {
  if (!product?.trackingProduct) return;
  const { productId = '', name = '', unitPrice, brand = '', sku = '' } = product.trackingProduct;
  // A missing or NaN price becomes an empty string instead of "undefined" or "NaN", while a price
  // of 0 is still sent as "0".
  const price = Number.isFinite(unitPrice) ? String(unitPrice) : '';
  runQuietly(() =>
    EventTracker.trackCartEvent(
      action,
      productId,
      name,
      String(quantity),
      price,
      brand,
      sku,
      cartId,
      cartName,
      cartType,
    ),
  );
}

export function trackAddToCart(product: Product, cartId = '', quantity = 1) {
  if (!product?.trackingProduct) return;
  const { trackingProduct } = product;
  runQuietly(() => TrackingApi.trackAddToCart({ cartId, cartName, cartType, product: trackingProduct, quantity }));
  RNTrackingAPI.trackAddToCart(trackingProduct);
  tellRecommendations(product);
}

export const trackAddToCartFailed = (product: Product, cartId = '') => trackCartEvent('addFailed', product, 1, cartId);

/**
 * Passes no quantity, so the default applies and each product is reported with 1.
 */
export function trackAddMultipleToCart(products: readonly Product[], cartId = '') {
  for (const product of products) trackAddToCart(product, cartId);
}

export function trackAddMultipleToCartFailed(products: readonly Product[], cartId = '') {
  for (const product of products) trackAddToCartFailed(product, cartId);
}

/**
 * Expects the difference and not the new total: going from 5 to 3 is reported as "-2".
 */
export function trackUpdateQuantity(product: Product, quantityChange: number, cartId = '') {
  if (!product?.trackingProduct) return;
  trackCartEvent('update', product, quantityChange, cartId);
  tellRecommendations(product);
}

/**
 * Takes the removed amount as a positive number; the caller turns the sign of the cart's change.
 */
export const trackRemoveCartEntry = (product: Product, cartId = '', quantity = 1) =>
  trackCartEvent('remove', product, quantity, cartId);

// The analysts know a button without a position as "addMultiple-undefined".
export const trackMultipleToCartButton = (position?: string) => trackUserAction(`addMultiple-${position}`);
export const trackMultipleToCartButtonFailed = (position?: string) => trackUserAction(`addMultipleFailed-${position}`);

export const trackAddPaybackCard = () => trackUserAction('addPaybackCard');
export const trackRemovePaybackCard = () => trackUserAction('removePaybackCard');
export const trackGoToCheckout = () => trackUserAction('checkout');
export const trackGoToCheckoutDisabled = () => trackUserAction('goToCheckoutDisabled');
export const trackOpenPaybackLayer = () => trackUserAction('openPaybackLayer');
export const trackOpenDeliveryCostLayer = () => trackUserAction('openDeliveryCostLayer');
