/*
 * Keeps the list of partners and passes product events on to them, each call shielded so that one
 * failure stays with its partner. Most events go out at once; seen products first wait in the
 * event buffer and arrive as one list.
 */
import type { TrackingProduct } from '../product-layer/tracking-product';
import { pushToEventBuffer } from './event-buffer';
import { runQuietly } from './run-quietly';
import type { TrackingPartner } from './tracking-partner';

let partners: readonly TrackingPartner[] = [];

function tellPartners(report: (partner: TrackingPartner) => unknown) {
  for (const partner of partners) runQuietly(() => report(partner));
}

/**
 * The event name only groups entries in the buffer, so partners are not told it.
 */
const tellSeenProducts = (_eventName: string, products: readonly TrackingProduct[]) =>
  tellPartners(partner => partner.trackProductsSeen(products));

/** Where features report what customers do with products; they need not know who listens. */
export const RNTrackingAPI = {
  addTrackingProvider(partner: TrackingPartner) {
    // Whether a partner is enabled is asked only here, on joining. The list is replaced, not
    // changed, so a round already under way keeps the partners it began with.
    if (partner.isEnabled() && !RNTrackingAPI.hasListener(partner.name)) partners = [...partners, partner];
  },
  hasListener: (name: string) => partners.some(partner => partner.name === name),

  trackAddToCart(product?: TrackingProduct) {
    if (product) tellPartners(partner => partner.trackAddToCart(product));
  },
  trackAddToShoppingList(product?: TrackingProduct) {
    if (product) tellPartners(partner => partner.trackAddToShoppingList(product));
  },
  trackSearchResultClicked(product?: TrackingProduct) {
    if (product) tellPartners(partner => partner.trackSearchResultClicked(product));
  },
  trackProductSeen(product?: TrackingProduct) {
    if (product)
      pushToEventBuffer({ eventName: 'productSeenRNTrackingAPI', items: [product], callback: tellSeenProducts });
  },
  trackEvents(events: readonly unknown[]) {
    tellPartners(partner => partner.trackEvents(events));
  },
};
