export {
  getAvailability,
  notifyAvailability,
  type ProductAvailabilityState,
  resetLatestState,
  subscribeAvailability,
  useAvailability,
} from './availability/product-availability';
export {
  type AvailabilityFeatureFlags,
  type AvailabilitySummaryProps,
  type CartAvailabilityState,
  type CartItem,
  type CheckAvailabilityFeatureResult,
  type ExpressDeliveryStore,
  getExpressDeliveryStore,
  getFeatureFlags,
  getPurchasableCheck,
  getStoreAvailabilityFilter,
  getStoreAvailabilitySummaryProvider,
  registerExpressDeliveryStore,
  registerFeatureFlags,
  registerPurchasableCheck,
  registerStoreAvailabilityFilter,
  registerStoreAvailabilitySummaryProvider,
  removeStoreAvailabilitySummaryProvider,
  STORE_AVAILABILITY_FILTER_KEY,
  type StoreAvailabilityFilterChange,
  type StoreAvailabilityFilterProps,
  type StoreAvailabilitySummaryProvider,
} from './availability/slots';
export {
  notifyStoreAvailabilities,
  resetStoreAvailabilities,
  type StoreAvailabilitiesMap,
  subscribeStoreAvailabilities,
} from './availability/store-availabilities';
export { createCachingFetcher, defaultExtractCachingKey } from './composing/caching-fetcher';
export { ContentListRenderer } from './composing/content-list-renderer';
export { initComposingApi } from './composing/init-composing-api';
export { type FetchedRenderConfig, loadRenderConfigAndFetchData } from './composing/load-modules';
export { MissingPartContext } from './composing/missing-part';
export { useComposingAPIStore } from './composing/module-signals';
export {
  type ComposingModule,
  type ComposingModuleConfig,
  type ComposingModuleProps,
  type CustomerContext,
  getComposingModule,
  type ModuleFetcher,
  registerComposingModule,
  reloadComposingModule,
} from './composing/modules';
export { useRenderConfigWithFetchedData } from './composing/use-render-config';
export {
  createVisibilityChangeSubject,
  useVisibilityChangeSubject,
  VisibilityChangeSubjectContext,
} from './composing/visibility';
export { CONTENT_IDENTIFIERS } from './content/content-identifiers';
export { openContentPage } from './content/open-content-page';
export { useYouTubeConsent } from './content/youtube-consent';
export { FeedbackBanner } from './feedback/feedback-banner';
export { FeedbackBannerTile } from './feedback/feedback-banner-tile';
export type { FeedbackBannerConfig, FeedbackBannerTileConfig, FeedbackEmoji } from './feedback/feedback-config';
export { FeedbackEmojiTypes } from './feedback/feedback-emojis';
export { Footnotes } from './footnotes/footnotes';
export {
  type Footnote,
  FootnotesRegistryProvider,
  type NewFootnote,
  useFootnotes,
  useFootnotesRegistryContext,
  useRegisterFootnotes,
} from './footnotes/footnotes-registry';
export {
  GridType,
  getProductSearchGrid,
  getTileProviders,
  getTileProvidersFor,
  getTileViewByType,
  type MixedInTile,
  type PlacementRequest,
  type ProductSearchGridProps,
  registerProductSearchFilter,
  registerProductSearchGrid,
  registerTileProvider,
  resetProductSearchGrid,
  resetTileProviders,
  SearchType,
  type SeenTile,
  TILE_TYPE_PRODUCT,
  type TileMetadata,
  type TileProvider,
  type TilesRequest,
  type TileViewProps,
} from './grid-tiles/tile-providers';
export {
  deregisterLinkProvider,
  followQvLink,
  getLinkProviders,
  type LinkProvider,
  registerLinkProvider,
} from './links/link-providers';
export { registerMobileAppWebViewLinks } from './links/web-view-links';
export {
  type CategoriesListRegistry,
  type CategoriesProvider,
  type Category,
  handleShowLoading,
  registerCategoriesListRegistry,
  registerCategoriesProvider,
  removeCategoriesProvider,
  resetCategoriesProviders,
} from './product-layer/categories';
export {
  type DetailEmbedding,
  type DetailEmbeddingProps,
  type DetailPlacement,
  getDetailEmbedding,
  getListEmbedding,
  getScrollableDetailEmbedding,
  getTileEmbedding,
  registerDetailEmbedding,
  registerListEmbedding,
  registerScrollableDetailEmbedding,
  registerTileEmbedding,
  resetDetailEmbeddings,
  resetScrollableDetailEmbeddings,
  resetTileEmbeddings,
  type TileContext,
  type TileEmbeddingProps,
  type TilePlacement,
} from './product-layer/embeddings';
export {
  executeProductListActions,
  type FoundProduct,
  filterExistingWobs,
  getDetailpageCouponEyecatcher,
  getProducts,
  getProductsByGtins,
  getShoppingListShareableProducts,
  navigateToBrandSearch,
  navigateToDetailPageWithScrollAnchor,
  type ProductLookupOptions,
  registerDetailPageCouponEyecatcherLoader,
  registerFilterExistingWobs,
  registerGetProducts,
  registerGetProductsByGtins,
  registerGetShoppingListShareableProducts,
  registerNavigateToBrandSearch,
  registerNavigateToDetailPageWithScrollAnchor,
  registerProductDetailBrandImageAction,
  registerUseProductsByWobs,
  type ScrollAnchor,
  type ShareableProduct,
  useProductsByWobs,
} from './product-layer/product-functions';
export {
  getCartRecosSlider,
  getEmptyCartRecosSlider,
  getMyProducts,
  getRecoTracking,
  type MyProductsProps,
  type RecoTracking,
  registerCartRecosSlider,
  registerEmptyCartRecosSlider,
  registerMyProducts,
  registerRecoTracking,
} from './product-layer/recommendations';
export { AddToShoppingListContext } from './product-layer/shopping-list';
export {
  type AlternativesTileProps,
  type CartTileProps,
  getAlternativesTile,
  getCartTile,
  getImage,
  getMyProductsTile,
  getOrderComplaintTile,
  getPredictiveShoppingTile,
  getPriceLegend,
  getProductSlider,
  getPurchaseHistoryAlternativesTile,
  getPurchaseHistoryTile,
  getRecommendationTile,
  getRetailMediaTile,
  getSearchTile,
  getShoppingListCheckableTile,
  getShoppingListTile,
  type MyProductsTileProps,
  type OrderComplaintTileProps,
  type PredictiveShoppingTileProps,
  type ProductImageProps,
  type ProductSliderProps,
  type PurchaseHistoryAlternativesTileProps,
  type PurchaseHistoryTileProps,
  type RecommendationTileProps,
  type RetailMediaTileProps,
  registerAlternativesTile,
  registerCartTile,
  registerImage,
  registerMyProductsTile,
  registerOrderComplaintTile,
  registerPredictiveShoppingTile,
  registerPriceLegend,
  registerProductSlider,
  registerPurchaseHistoryAlternativesTile,
  registerPurchaseHistoryTile,
  registerRecommendationTile,
  registerRetailMediaTile,
  registerSearchTile,
  registerShoppingListCheckableTile,
  registerShoppingListTile,
  resetPriceLegend,
  resetProductSlider,
  type SearchTileProps,
  type ShoppingListCheckableTileProps,
  type ShoppingListTileProps,
} from './product-layer/tiles';
export { createTrackingProduct, type TrackableProduct, type TrackingProduct } from './product-layer/tracking-product';
export { createSlot } from './slot';
export { Algolia, type AlgoliaEvent } from './tracking/algolia';
export { getUserTokenAsync, getUserTokenSync } from './tracking/algolia-key';
export { trackSeen } from './tracking/event-buffer';
export { AlgoliaEventNames, AlgoliaEventTypes, CartType } from './tracking/event-names';
export { removePiiData } from './tracking/personal-data';
export { RetailMedia } from './tracking/retail-media';
export { runQuietly } from './tracking/run-quietly';
export { startTracking } from './tracking/start-tracking';
export { RNTrackingAPI } from './tracking/tracking-api';
export { TrackingPartner } from './tracking/tracking-partner';
export {
  clearToken,
  getPersonalizedToken,
  getRandomizedToken,
  inMemoryTokenCache,
  resetPersonalizedToken,
  resetRandomizedToken,
} from './tracking/user-tokens';
