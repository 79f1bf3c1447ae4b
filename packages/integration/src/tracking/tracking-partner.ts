import type { TrackingProduct } from '../product-layer/tracking-product';
import { isConsentGivenFor } from './consent';

/** Forwards product events to one receiver. A partner overrides what its receiver wants to hear; nobody waits for it. */
export abstract class TrackingPartner {
  /** Only one partner of a name is kept. */
  abstract name: string;
  abstract isEnabled(): boolean;

  trackProductView(_product: TrackingProduct, _context?: unknown): unknown {
    return undefined;
  }
  trackAddToCart(_product: TrackingProduct): unknown {
    return undefined;
  }
  trackAddToShoppingList(_product: TrackingProduct): unknown {
    return undefined;
  }
  trackSearchResultClicked(_product: TrackingProduct): unknown {
    return undefined;
  }
  trackProductsSeen(_products: readonly TrackingProduct[]): unknown {
    return undefined;
  }
  trackEvents(_events: readonly unknown[]): unknown {
    return undefined;
  }
}

/** A partner outside the shop, which hears only of customers who agreed. */
export abstract class PartnerWithConsent extends TrackingPartner {
  /** Names the partner's service in the consent platform. */
  abstract ucTemplateId: string;
  abstract enabled: boolean;

  isEnabled() {
    return this.enabled;
  }
  isConsentGiven() {
    return isConsentGivenFor(this.ucTemplateId);
  }
  async shouldTrack() {
    return this.enabled && this.isConsentGiven();
  }
}
