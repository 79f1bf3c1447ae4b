/*
 * Describes the requests of the cart service, each as one call of perform with its method and
 * address. Product data is the exception and comes from the integration package. Changes of lines
 * leave the result message at its default, while the other requests turn it off.
 */
import { AuthorizationMode, getGlobalConfig, UrlProvider } from '@qv/core';
import { getProductsByGtins } from '@qv/integration';
import { perform } from './perform';
import type { CartEntryRequest, CartModificationResult, ServerCart } from './records';

/**
 * The path is appended as it stands, so callers must encode their own values first.
 */
const address = (path: string) => `${UrlProvider.readUrl('cart')}${path}`;

export const getEventSourceUrl = (cartId: string) => address(`/cart/eventSource?cartId=${encodeURIComponent(cartId)}`);

export const getCarts = (isSilent = false) =>
  perform<ServerCart[]>({ requestMethod: 'get', url: address('/cart'), showResultMessage: false, isSilent });

/**
 * Without a cart id the header goes out empty. Header values are text, hence the conversion of the
 * flag: false is sent as "false".
 */
export const performAddToCart = (entries: readonly CartEntryRequest[], cartId = '', shouldRecalculate = false) =>
  perform<CartModificationResult>({
    requestMethod: 'post',
    url: address('/cart/entries'),
    additionalHeaders: { cartId, shouldRecalculate: String(shouldRecalculate) },
    body: JSON.stringify(entries),
  });

export const changeQuantity = (entries: readonly CartEntryRequest[], cartId = '') =>
  perform<CartModificationResult>({
    requestMethod: 'put',
    url: address('/cart/entries'),
    additionalHeaders: { cartId },
    body: JSON.stringify(entries),
  });

/**
 * Each id is encoded before the join, so a comma inside an id cannot pass for a separator: 111 and
 * "2&x=," become 111,2%26x%3D%2C.
 */
export const deleteEntry = (productIds: readonly (string | number)[], cartId = '') =>
  perform<CartModificationResult>({
    requestMethod: 'delete',
    url: address(`/cart/entries?productIds=${productIds.map(encodeURIComponent).join(',')}`),
    additionalHeaders: { cartId },
  });

export const setLoyaltyCard = (cardId: string) =>
  perform({
    requestMethod: 'put',
    url: address(`/cart/loyaltyCard?cardId=${encodeURIComponent(cardId)}`),
    showResultMessage: false,
  });

export const removeLoyaltyCard = () =>
  perform({ requestMethod: 'delete', url: address('/cart/loyaltyCard'), showResultMessage: false });

export const validateCart = () =>
  perform<ServerCart>({ requestMethod: 'get', url: address('/cart/validate'), showResultMessage: false });

export const getAllPaymentModesForCountry = () =>
  perform<string[]>({
    requestMethod: 'get',
    url: address(`/paymentmodes/${encodeURIComponent(getGlobalConfig().localeCountry)}`),
    showResultMessage: false,
    isSilent: true,
    authorizationMode: AuthorizationMode.conditional,
  });

export const getProductData = (gtins: readonly string[]) => getProductsByGtins(gtins, { view: 'cartEntry' });
