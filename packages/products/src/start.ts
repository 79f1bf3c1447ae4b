import { once, serviceAddresses, UrlProvider } from '@qv/core';
import { registerNavigateToDetailPageWithScrollAnchor, registerPriceLegend } from '@qv/integration';
import { navigateToProductDetailPage } from './navigation/product-detail-page';
import { PriceLegend } from './price-legend/price-legend';

/** Lends products, their prices and tiles to every other feature. */
export const initCategoryList = once(() => {
  UrlProvider.registerUrl('product', serviceAddresses.product);
  registerPriceLegend(PriceLegend);
  registerNavigateToDetailPageWithScrollAnchor(navigateToProductDetailPage);
});
