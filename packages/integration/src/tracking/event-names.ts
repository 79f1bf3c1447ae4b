/**
 * Holds the fixed words for tracking events and cart stages. `Object.freeze` guards them at run
 * time, while `as const` keeps the literal values, so `AlgoliaEventType` follows from its object
 * and needs no second list.
 */
export const AlgoliaEventTypes = Object.freeze({ CLICK: 'click', CONVERSION: 'conversion', VIEW: 'view' } as const);
export type AlgoliaEventType = (typeof AlgoliaEventTypes)[keyof typeof AlgoliaEventTypes];

export const AlgoliaEventNames = Object.freeze({
  PRODUCT_ADD_TO_CART: 'Product Added to Cart',
  PRODUCT_PURCHASED: 'Product Purchased',
  PRODUCT_VIEW: 'Product Viewed',
  SEARCH_RESULT_CLICKED: 'Search Result Clicked',
  FILTER_CLICKED: 'Filter Clicked',
  PRODUCT_ADD_TO_SHOPPING_LIST: 'Product Added to Shopping List',
} as const);

/** Where a product was put into the cart, or what became of it. */
export const CartType = Object.freeze({ CARTVIEW: 'cartview', CHECKOUT: 'checkout', PURCHASE: 'purchase' } as const);
