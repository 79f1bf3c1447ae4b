/*
 * Puts the categories, the product service's address, the price legend and the way to a product
 * page into shared registries, from which other packages can use them without importing this one.
 */
import { once, serviceAddresses, UrlProvider } from '@qv/core';
import { registerNavigateToDetailPageWithScrollAnchor, registerPriceLegend } from '@qv/integration';
import { startCategories } from './categories/categories-screen';
import { navigateToProductDetailPage } from './navigation/product-detail-page';
import { PriceLegend } from './price-legend/price-legend';

/** Lends products, their prices and tiles to every other feature. */
export const initCategoryList = once(() => {
  startCategories();
  UrlProvider.registerUrl('product', serviceAddresses.product);
  registerPriceLegend(PriceLegend);
  registerNavigateToDetailPageWithScrollAnchor(navigateToProductDetailPage);
});
