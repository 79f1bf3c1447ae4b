/*
 * Connects the product feature with the rest of the app: it hands components, navigation and the
 * service address to the registries of core and integration, and starts the feature's own parts.
 * The registrations run when initCategoryList is called, not on import.
 */
import { once, serviceAddresses, UrlProvider } from '@qv/core';
import {
  registerLinkProvider,
  registerNavigateToDetailPageWithScrollAnchor,
  registerPriceLegend,
  registerProductSlider,
} from '@qv/integration';
import { startCategories } from './categories/start';
import { registerProductFunctions } from './data/start';
import { initializeTileFeedback } from './feedback/tile-feedback';
import {
  navigateToDetailPage,
  navigateToProductDetailPage,
  PRODUCT_DETAILPAGE_LINK_PATTERN,
} from './navigation/product-detail-page';
import { registerPickedProducts } from './picked-products/picked-products-module';
import { PriceLegend } from './price-legend/price-legend';
import { startProductPage } from './product-page/start';
import { initializeTestSpace, registerTestPages } from './test-pages/test-space';
import { registerApiComponents } from './tiles/lending/register-api-components';
import { ProductSlider } from './tiles/sliders/product-slider';

/** Lends products, their prices and tiles to every other feature. */
export const initCategoryList = once(() => {
  registerTestPages();
  startCategories();
  UrlProvider.registerUrl('product', serviceAddresses.product);
  registerPriceLegend(() => <PriceLegend />);
  // The slider's description is spread into the props, so its fields have to match those of
  // ProductSlider.
  registerProductSlider(slider => <ProductSlider {...slider} />);
  registerProductFunctions();
  registerApiComponents();
  initializeTileFeedback();
  registerNavigateToDetailPageWithScrollAnchor(navigateToProductDetailPage);
  registerPickedProducts();
  registerLinkProvider({ pattern: PRODUCT_DETAILPAGE_LINK_PATTERN, followLink: navigateToDetailPage });
  startProductPage();
  // Does nothing in 'prod', whereas registerTestPages above registers the launcher in every
  // environment.
  initializeTestSpace();
});
