export { registerPredictiveShopping, registerProductRecommendations } from './start';
/** The slider below the cart. */
export function initializeCartRecosProvider() {}
/** The slider of the empty cart. */
export function initializeEmptyCartRecosProvider() {}
/** The customer's own products among the categories. */
export function initializeMyProductsCategory() {}
