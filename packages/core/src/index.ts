export { CUSTOMER_ENGAGEMENT_TESTS_CHANGED, getAbTestGroup } from './ab-tests/ab-test-group';
export { createAbTestTable } from './ab-tests/ab-test-table';
export { type AbTestState, useAbTest } from './ab-tests/use-ab-test';
export { mayHeal, useAskAgain } from './asking-again/use-ask-again';
export { useCountryConfig } from './config/country-config';
export {
  type GlobalConfig,
  getGlobalConfig,
  subscribeGlobalConfig,
  useGlobalConfig,
  useLocale,
} from './config/global-config';
export { hasNoPaybackOrAurelle, isPaybackCountry } from './config/loyalty-countries';
export { getTenantId } from './config/tenant-ids';
export { AppStateListener, useAppState } from './connectivity/app-state';
export { ConnectionChecker, ConnectionCover, useHasNetworkConnection } from './connectivity/connection';
export { isOnline, onNetworkAvailable, untilOnline } from './connectivity/is-online';
export { useNetworkReturn } from './connectivity/use-network-return';
export { getCrashReportingConfiguration } from './crash-reports/configuration';
export { initCrashReporting } from './crash-reports/init';
export { deepEqual } from './deep-equal';
export { type AlertOptions, alert } from './errors/alert';
export { AppError as Error, ErrorMessagesRegistry } from './errors/error';
export { ErrorCause, statusCodeToErrorCause } from './errors/error-cause';
export type { ErrorGroup } from './errors/error-group';
export { ErrorMessage, TemporaryOverlayStyle } from './errors/error-message';
export { FAB } from './floating-button/fab';
export { formatDate, formatShortDate, formatWeekdayAndDate, type TimeZone } from './formats/dates';
export { formatMoney, formatNumber, type NumberFormatOptions } from './formats/numbers';
export { truncate } from './formats/truncate';
export { createErrorHintView, createNoConnectionHintView, LoginHintView } from './hints/hint-views';
export { FilterBarButton, HintScreenImage, HintScreenView, QvImageView } from './hints/native-views';
export { Screen } from './hints/screen';
export type * from './host/contract';
export { onHostEvent } from './host/modules';
export {
  ComposeNavigationModule,
  CustomerEngagement,
  Environment,
  getMockedSpotlight,
  getPaybackAppAPI,
  getStoreFinderAPI,
  getTypedNativeSpotlight,
  Login,
  Network,
  PaybackApp,
  RaZavoDuridid,
  Spotlight,
  StoreFinder,
  TabBarBadge,
  TabBarEventHandler,
  Toolbar,
  Usercentrics,
} from './host/offered-modules';
export {
  getFailureCode,
  HttpError,
  isAnswerLost,
  isConnectionFailure,
  isRefusalForGood,
  NetworkError,
  NoNetworkAvailableError,
} from './http/failures';
export {
  AuthorizationMode,
  fetch,
  type HostResponse,
  initFetchPolyfill,
  loadJson,
  type RequestOptions,
  safeFetch,
  transformResponse,
} from './http/fetch';
export { fetchIfOnline } from './http/fetch-if-online';
export { withoutNulls } from './http/without-nulls';
export { createListeners } from './listeners';
export { ErrorBoundary, type ErrorContext } from './logging/error-boundary';
export { createLogger, type Logger } from './logging/logger';
export { SafePart } from './logging/safe-part';
export { getLoginState, useLogin } from './login/login-state';
export { startLogin } from './login/start-login';
export { LauncherParams, Navigator } from './navigation/navigator';
export { getPDFModuleAPI, PDFModule } from './navigation/pdf-module';
export { once } from './once';
export { AECPerformanceTracker, DEFAULT_DEBOUNCE_TIME, PerformanceTracker } from './performance/performance-tracker';
export { startpageFullyDrawn } from './performance/startpage-fully-drawn';
export {
  BRAND_IMAGE_DERIVATIVE,
  CATEGORIES_IMAGE_DERIVATIVE_M,
  CATEGORIES_IMAGE_DERIVATIVE_S,
  type ImageDerivative,
  LABEL_IMAGE_DERIVATIVE,
  PRODUCT_IMAGE_DERIVATIVE_L,
  PRODUCT_IMAGE_DERIVATIVE_M,
  PRODUCT_IMAGE_DERIVATIVE_S,
  PRODUCT_IMAGE_DERIVATIVE_XL,
  PRODUCT_IMAGE_DERIVATIVE_XS,
  PRODUCT_IMAGE_THUMBNAIL_DERIVATIVE,
  SEAL_IMAGE_DERIVATIVE,
  SEAL_TOOLTIP_IMAGE_DERIVATIVE,
} from './pictures/derivatives';
export { applyCloudinaryTransformations, parsePublicId } from './pictures/picture-urls';
export { getProductRatingsAPI, ProductRatings } from './product-ratings/product-ratings';
export { connect } from './reducer-store/connect';
export { combineReducers, getReducers, type Reducer, registerReducer } from './reducer-store/reducers';
export {
  createStore,
  getStore,
  initStore,
  type ReducerStore,
  StoreContext,
  StoreProvider,
} from './reducer-store/store';
export { readLaunchPayload } from './screens/launch-payload';
export { registerComponent, registerRoot, setWrapperComponentProvider } from './screens/register';
export { useIsInFront, useLifecycle, useOpenedScreen } from './screens/screen-context';
export { type ScreenKey, type ScreenPayloads, type ScreenProps, unlistedScreen } from './screens/screen-keys';
export { useReloadOnReturn } from './screens/use-reload-on-return';
export {
  type ScrollListener,
  ScrollListenerRegistryContext,
  useScrollListenerRegistry,
} from './scrolling/scroll-listeners';
export { useSeen, useVisible } from './scrolling/visibility';
export { SelectBox } from './select-box/select-box';
export { subscribeDeviceOwner, untilOwnerIsKnown } from './session/device-owner';
export { createLoader, type Loader } from './session/loader';
export {
  getCustomerSession,
  getSessionKey,
  rememberCustomer,
  rememberSession,
  type SessionChange,
  subscribeSession,
} from './session/session';
export { useLoad } from './session/use-load';
export { useSessionKey } from './session/use-session-key';
export {
  clearSharedCache,
  dropShared,
  preloadShared,
  readShared,
  type SharedKey,
  writeShared,
} from './shared-cache/entries';
export { type SharedOptions, useShared } from './shared-cache/use-shared';
export { useSharedPages } from './shared-cache/use-shared-pages';
export { isEmpty } from './sorting/is-empty';
export { byDecimalValues, sort } from './sorting/sort';
export { startCore } from './start';
export { createDeviceCopy, type DeviceCopy } from './storage/device-copy';
export { getTypedNativeStorage, Storage } from './storage/storage';
export { createWriteQueue, type WriteQueue } from './storage/write-queue';
export { getSelectedStore, subscribeSelectedStore } from './stores/selected-store';
export {
  type AvailabilityItem,
  getStoreAvailabilityAPI,
  StoreAvailability,
  stringifyItems,
} from './stores/store-availability';
export { DeleteActionButton } from './swipe/delete-action-button';
export { SwipeToDelete } from './swipe/swipe-to-delete';
export { SwipeableItem } from './swipe/swipeable-item';
export { TabControl } from './tabs/tab-control';
export { translationModuleKey } from './texts/common';
export { LOCALES } from './texts/locales';
export { createPackageTexts } from './texts/package-texts';
export { initIntlPolyfill } from './texts/plural-rules';
export { i18n } from './texts/runtime';
export {
  addResourceBundle,
  addTexts,
  getTranslation,
  hasTranslation,
  registerTranslations,
  type TextKey,
  type TextOptions,
  type TextSources,
  type Texts,
  TransComponent,
  translator,
} from './texts/translations';
export { Debounce, debounce } from './timing/debounce';
export { isStillAwaited, isYoungerThan } from './timing/is-younger-than';
export { createRepeatCheck } from './timing/repeat-check';
export { Throttle, throttle } from './timing/throttle';
export { withTimeout } from './timing/with-timeout';
export { TouchableFlexWithFeedback, TouchableWithFeedback } from './touchables/touchables';
export { EventTracker } from './tracking/event-tracker';
export { type TrackEventOptions, trackSystemEvent, trackUserEvent } from './tracking/track-event';
export { TrackingApi } from './tracking/tracking-api';
export { type QueryParameters, withQuery } from './urls/query';
export {
  COMPOSER_ENVIRONMENTS_URL,
  getDeliveryTimesAddress,
  getLoyaltyAccountAddress,
  KLARNA_TO_DO_URL,
  RETAIL_MEDIA_ORIGIN_KEY,
  serviceAddresses,
} from './urls/service-addresses';
export { type UrlMapping, UrlProvider } from './urls/url-provider';
export { isWebAddress } from './urls/web-address';
export { useToggleState } from './use-toggle-state';
