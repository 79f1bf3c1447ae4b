/*
 * Starts the recommendations and registers their two screens. Both register functions first run
 * the same start, which is wrapped in once, so they can be called in either order without setting
 * things up twice. That start registers the service addresses before it runs the initializers of
 * the sliders and teasers, and in between it lends the tracking callbacks to the integration
 * package.
 */
import {
  getLoyaltyAccountAddress,
  once,
  registerComponent,
  serviceAddresses,
  subscribeGlobalConfig,
  UrlProvider,
} from '@qv/core';
import { registerRecoTracking } from '@qv/integration';
import { MyProductsScreenView } from './my-products/my-products-screen-view';
import { myProductsInitializer } from './my-products/start';
import { neuheitenRecoSliderInitializer } from './new-products/start';
import { PredictiveShoppingScreenView } from './predictive-shopping/screen';
import { pdsRecoSliderInitializer } from './product-page/start';
import {
  trackRecommendationAddedToCart,
  trackRecommendationAddedToShoppingList,
  trackRecommendationRemovedFromShoppingList,
} from './recommendation/tracking';
import { myProductsTeaserInitializer, predictiveShoppingTeaserInitializer } from './teasers/start';
import { initializeRecoTexts } from './texts/translations';

/**
 * Each name serves both as the key in serviceAddresses and as the key given to UrlProvider, so the
 * spelling has to match on both sides.
 */
const URL_KEYS = [
  'cartRecosUrl',
  'payback-bindings',
  'my-products-api',
  'recos-as-a-service',
  'vesk-customer-infos',
  'product-based-recos',
  'predictive-shopping-service',
] as const;

/**
 * The country is part of the key: DE becomes account-payback-de, and another country adds its own
 * key beside it.
 */
const registerAccountPage = (country: string) =>
  UrlProvider.registerUrl(`account-payback-${country.toLowerCase()}`, getLoyaltyAccountAddress(country));

const initializeRecoTrackingApi = () =>
  registerRecoTracking({
    // The wrappers pass on the product alone, so further arguments from a caller don't reach the
    // tracking.
    addedToCart: product => trackRecommendationAddedToCart(product),
    addedToShoppingList: product => trackRecommendationAddedToShoppingList(product),
    removedFromShoppingList: product => trackRecommendationRemovedFromShoppingList(product),
  });

/** Addresses, texts, and what the recommendations lend to the start page, the product page and the shopping list. */
const startRecommendations = once(() => {
  for (const key of URL_KEYS) UrlProvider.registerUrl(key, serviceAddresses[key]);
  // Registered before the config is listened to, so the German key exists whichever country the
  // config names.
  registerAccountPage('DE');
  subscribeGlobalConfig(({ localeCountry }) => registerAccountPage(localeCountry));
  initializeRecoTexts();
  pdsRecoSliderInitializer();
  initializeRecoTrackingApi();
  neuheitenRecoSliderInitializer();
  myProductsTeaserInitializer();
  predictiveShoppingTeaserInitializer();
  myProductsInitializer();
});

/** "ProductRecommendations". */
export function registerProductRecommendations() {
  startRecommendations();
  registerComponent('ProductRecommendations', screen => <MyProductsScreenView {...screen} />);
}

/** "PredictiveShoppingScreen". */
export function registerPredictiveShopping() {
  startRecommendations();
  registerComponent('PredictiveShoppingScreen', props => <PredictiveShoppingScreenView {...props} />);
}
