/*
 * Hands the product look-ups over to the integration package, through which other features reach
 * them. Nothing is fetched at registration: each wrapper passes its arguments on when it is
 * called.
 */
import {
  registerFilterExistingWobs,
  registerGetProducts,
  registerGetProductsByGtins,
  registerGetShoppingListShareableProducts,
  registerUseProductsByWobs,
} from '@qv/integration';
import {
  filterExistingWobs,
  getProducts,
  getProductsByGtins,
  getTitleAndBrandNameByWobs,
  useProductsByWobs,
} from './product-functions';

/**
 * This one is a hook, so whoever gets it must call it while drawing and by React's rules.
 */
const useProducts: typeof useProductsByWobs = wobs => useProductsByWobs(wobs);

/** Looks products up for the other features. */
export function registerProductFunctions() {
  registerGetProductsByGtins((gtins, options) => getProductsByGtins(gtins, options));
  registerUseProductsByWobs(useProducts);
  registerFilterExistingWobs((wobs, options) => filterExistingWobs(wobs, options));
  registerGetShoppingListShareableProducts(wobs => getTitleAndBrandNameByWobs(wobs));
  registerGetProducts(wobs => getProducts(wobs));
}
