import { RNTrackingAPI, TrackingPartner, type TrackingProduct } from '@qv/integration';
import { trackUserAction } from './events';
import { useProductSearchTrackingStore } from './tracking-store';

function track(tileType: string | undefined, action: string, { metadata: tile, ...product }: TrackingProduct) {
  const { metadata } = useProductSearchTrackingStore.getState();
  if (!tileType || !(metadata?.queryID || metadata?.searchQueryID)) return;
  trackUserAction({
    trackingID: `${tileType}.${action}`,
    payload: { ...product, ...metadata, position: tile?.gridPosition ?? null },
  });
}

/** On its own page a product no longer knows the tile that led there. */
const findTileType = ({ metadata, sku }: TrackingProduct) =>
  metadata?.type || useProductSearchTrackingStore.getState().products?.get(String(sku))?.type;

/** Tells the host's analytics which tiles of a search were opened and bought. It needs no consent of its own. */
class ProductSearchSASTracking extends TrackingPartner {
  name = 'product search sas tracking';

  isEnabled() {
    return true;
  }
  override trackAddToCart(product: TrackingProduct) {
    track(findTileType(product), 'addedToCart', product);
  }
  override trackAddToShoppingList(product: TrackingProduct) {
    track(findTileType(product), 'addedToShoppingList', product);
  }
  override trackSearchResultClicked(product: TrackingProduct) {
    track(product.metadata?.type, 'tileClicked', product);
  }
}

export const initProductSearchTracking = () => RNTrackingAPI.addTrackingProvider(new ProductSearchSASTracking());
