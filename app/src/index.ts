/*
 * Importing this module starts the whole app: the calls run once, one after another, and nothing
 * is exported. The core and the features with a start function come first, then the polyfills and
 * the store, and around it the screens, lists and start page modules are registered. Crash
 * reporting and the category providers hang on the global config instead. No call is awaited, so
 * whatever a step leaves running goes on while later ones register.
 */
import { provideCartStore, registerCartScreen } from '@qv/cart';
import { initContent } from '@qv/content';
import {
  initCrashReporting,
  initFetchPolyfill,
  initIntlPolyfill,
  initStore,
  registerComponent,
  startCore,
  subscribeGlobalConfig,
} from '@qv/core';
import { initCouponModule, startCoupons } from '@qv/coupons';
import { Testspace } from '@qv/design-system';
import { initComposing, registerNetworkCalls, registerOverview } from '@qv/devtools';
import {
  initComposingApi,
  registerMobileAppWebViewLinks,
  resetCategoriesProviders,
  startTracking,
} from '@qv/integration';
import { initializeInterestsModule, startInterests } from '@qv/interests';
import { initPaybackModule } from '@qv/loyalty';
import { registerLumenoComponent } from '@qv/lumeno';
import { initializeStartPageMessageModule } from '@qv/messages';
import { initCategoryList, initializeCategoriesModuleList } from '@qv/products';
import { registerPurchaseHistoryComponents, startPurchaseHistory } from '@qv/purchase-history';
import {
  initializeCartRecosProvider,
  initializeEmptyCartRecosProvider,
  initializeMyProductsCategory,
  registerPredictiveShopping,
  registerProductRecommendations,
} from '@qv/recommendations';
import { initRetailMedia } from '@qv/retail-media';
import { startReviews } from '@qv/reviews';
import { initializeSearchProductCategories, initProductSearch, initSearch } from '@qv/search';
import {
  initPDSwithAddToShoppingListCTA,
  initProductEntryWithAddToShoppingListCTA,
  registerShoppingListComponent,
} from '@qv/shopping-list';
import { registerStartScreen } from '@qv/startpage';
import { initializeNavigateToStorefinder, startCustomerAccount, startStoreAvailability } from '@qv/store-availability';

// The order carries dependencies: texts before features, reducers before the store, slots before what reads them.
// A step that fails ends the start, so that the host sees at once what is broken.
startCore();
startTracking();
startInterests();
startStoreAvailability();
startReviews();
startPurchaseHistory();
startCustomerAccount();
startCoupons();

// `void` lets the promise go: the start doesn't wait for crash reporting, and a rejection doesn't
// end it as a throwing step would.
subscribeGlobalConfig(() => {
  void initCrashReporting();
});
initIntlPolyfill();
initFetchPolyfill();
registerCartScreen();
provideCartStore();
initComposing();
initComposingApi();
registerMobileAppWebViewLinks();
registerPurchaseHistoryComponents();
// The store that the reducers have to precede: a new feature that brings one is started above this
// line.
initStore();
registerProductRecommendations();
registerPredictiveShopping();
registerShoppingListComponent();
registerOverview();
registerNetworkCalls();
registerStartScreen();
// A screen key registered here or in a feature also needs its entry in the key table and its row
// in the host's screens.json, as start.test.ts compares all three.
registerComponent('DesignSystem', Testspace);
initCategoryList();
initializeCartRecosProvider();
initializeEmptyCartRecosProvider();
initSearch();
initProductSearch();
// Each country has its own categories, with names in its language.
subscribeGlobalConfig(function initCategoriesProviders() {
  // The reset comes first, so that another run for a new country replaces the providers instead of
  // adding to the earlier ones.
  resetCategoriesProviders();
  initializeMyProductsCategory();
  initializeSearchProductCategories();
  initializeCategoriesModuleList();
});
initializeNavigateToStorefinder();
initPDSwithAddToShoppingListCTA();
initProductEntryWithAddToShoppingListCTA();
initializeStartPageMessageModule();
initPaybackModule();
registerLumenoComponent();
initContent();
initCouponModule();
initRetailMedia();
initializeInterestsModule();
