/*
 * Turns additions to the cart or the shopping list, and presses on search results, into Algolia
 * events. Each event is tied to a search by the `queryID` and `index` that the tracking store
 * holds at the moment of the call, so the store has to be up to date by then. An addition gives a
 * conversion and, where possible, a click; a pressed result gives a click or nothing.
 */
import {
  Algolia,
  type AlgoliaEvent,
  AlgoliaEventNames,
  AlgoliaEventTypes,
  RNTrackingAPI,
  type TrackingProduct,
} from '@qv/integration';
import { useProductSearchTrackingStore } from './tracking-store';

interface ProductEvent {
  eventName: string;
  trackingProduct: TrackingProduct;
  queryID?: string;
  index?: string;
}

/**
 * The product is identified by its `productId`, not by the `sku` under which the store keeps
 * tiles.
 */
const createConversionEvent = ({ eventName, trackingProduct, queryID, index }: ProductEvent): AlgoliaEvent => ({
  eventType: AlgoliaEventTypes.CONVERSION,
  eventName,
  objectIDs: [String(trackingProduct.productId)],
  queryID,
  index,
});

/** None without a place in a grid or without the id of a search: the service refuses such a click. */
function createClickEvent(event: ProductEvent): AlgoliaEvent | undefined {
  // A position of 0 counts as missing too, so places in a grid have to start at 1.
  const position = event.trackingProduct.metadata?.gridPosition;
  if (!position || !event.queryID) return undefined;
  // `eventType` has to follow the spread, or the click would go out as a conversion.
  return { ...createConversionEvent(event), eventType: AlgoliaEventTypes.CLICK, positions: [position] };
}

function inLastSearch(eventName: string, trackingProduct: TrackingProduct): ProductEvent {
  // After `clearMetadata` both fields are undefined: a conversion is still made from them, a click
  // isn't.
  const { metadata } = useProductSearchTrackingStore.getState();
  return { eventName, trackingProduct, queryID: metadata?.queryID, index: metadata?.index };
}

function createAdditionEvents(eventName: string, product: TrackingProduct) {
  const event = inLastSearch(eventName, product);
  return [createConversionEvent(event), createClickEvent(event)].filter(made => made !== undefined);
}

class AlgoliaTracking extends Algolia {
  override name = 'algolia product search tracking';

  override trackAddToCart(product: TrackingProduct) {
    return this.track(createAdditionEvents(AlgoliaEventNames.PRODUCT_ADD_TO_CART, product));
  }
  override trackAddToShoppingList(product: TrackingProduct) {
    return this.track(createAdditionEvents(AlgoliaEventNames.PRODUCT_ADD_TO_SHOPPING_LIST, product));
  }
  override trackSearchResultClicked(product: TrackingProduct) {
    const click = createClickEvent(inLastSearch(AlgoliaEventNames.SEARCH_RESULT_CLICKED, product));
    return click && this.track([click]);
  }
}

export const initAlgoliaTracking = () => RNTrackingAPI.addTrackingProvider(new AlgoliaTracking());
