/*
 * Joins RNTrackingAPI as a provider and turns what happens to products into events for the
 * retail-media service. Product events all pass through track, which lets through only those with
 * an ad id, in test group A and with consent. Purchases go another way: they need the consent but
 * no test group, and end with a reset of the session token.
 */
import { RetailMedia, RNTrackingAPI, runQuietly, type TrackingProduct } from '@qv/integration';
import { abTestKelt_5871_6151, isTestGroupA } from '../ab-test';
import { TokenUtils } from '../service/tokens';
import { RetailMediaEventName, trackRetailMediaEvent } from './events';
import { createOrder, type PurchaseConversion, SESSION_TOKEN_TYPE, trackRetailMediaOrder } from './orders';

/** A consent that can't be looked up is none. */
const mayTrack = (partner: RetailMedia) => partner.shouldTrack().catch(() => false);

/** Tells the retail-media service what becomes of its ads. */
export class RetailMediaProductSearchTracking extends RetailMedia {
  override name = 'retail media product search tracking';

  /**
   * The service knows only clicks and impressions, so putting an ad's product in the cart counts
   * as a click, as noting it on the shopping list does.
   */
  override trackAddToCart(trackingProduct: TrackingProduct) {
    return this.track({ eventName: RetailMediaEventName.CLICKED, trackingProduct });
  }
  override trackAddToShoppingList(trackingProduct: TrackingProduct) {
    return this.track({ eventName: RetailMediaEventName.CLICKED, trackingProduct });
  }
  override trackSearchResultClicked(trackingProduct: TrackingProduct) {
    return this.track({ eventName: RetailMediaEventName.CLICKED, trackingProduct });
  }
  /**
   * Each product is tracked on its own, and the method returns without waiting for any of them.
   */
  override trackProductsSeen(products: readonly TrackingProduct[]) {
    for (const trackingProduct of products)
      runQuietly(() => this.track({ eventName: RetailMediaEventName.IMPRESSION, trackingProduct }));
  }

  /**
   * Ordinary products carry no ad id and drop out at the first condition, before the test group or
   * the consent is asked for.
   */
  async track({ eventName, trackingProduct }: { eventName: RetailMediaEventName; trackingProduct?: TrackingProduct }) {
    const adID = trackingProduct?.metadata?.adID;
    // The consent comes last: it is a call to the host, and every product that scrolls by passes here.
    if (adID && isTestGroupA(abTestKelt_5871_6151) && (await mayTrack(this)))
      await trackRetailMediaEvent({ eventName, adID });
  }

  /**
   * Leaves the test group out, so orders from groups that see no ads are reported too.
   */
  async trackPurchaseConversion(conversion: PurchaseConversion) {
    if (await mayTrack(this)) await this.doTrackPurchaseConversion(conversion);
  }

  async doTrackPurchaseConversion(conversion: PurchaseConversion) {
    // The order must be created before the reset, since it reads the session token. A failed
    // request is swallowed in trackRetailMediaOrder, so the reset follows it as well.
    await trackRetailMediaOrder({ order: await createOrder(conversion), type: conversion.checkoutUserType });
    TokenUtils.resetRandomizedToken(SESSION_TOKEN_TYPE);
  }
}

/**
 * Each call adds another provider, which would double the events; initRetailMedia runs it once.
 */
export const initRetailMediaTracking = () => RNTrackingAPI.addTrackingProvider(new RetailMediaProductSearchTracking());
