import type { HostLaunchProperties } from '../host/contract';

/** Services and links write the same number as a number or as a text. */
type Id = number | string;
type Nothing = Record<string, never>;

/** Every screen of ours, and what whoever opens it sends along. */
export interface ScreenPayloads {
  StartScreen: Nothing;
  InterestsScreen: Nothing;
  StoreMode: Nothing;
  /** Names the page by one of the three. */
  ContentContainer: { contentID?: string; relativePath?: string; numericId?: Id };
  CategoriesScreen: { initialCategory?: string };

  ProductDetailLauncher: {
    product: { wob?: Id; gtin?: Id; barcode?: Id; id?: Id; scrollAnchor?: 'top' | 'coupon' | 'review' };
  };
  ReviewImageGallery: { wob: Id; sliderPosition?: number; [photoField: string]: unknown };
  ProductSearchLauncher: { lastDisplayedComponent?: string; inputType?: string };
  ProductSearchResultLauncher: {
    query?: string;
    /** The banners of the guided search. */
    modules?: readonly { type: string; query?: object; data?: object }[];
    /** Asks the results to load the banners themselves. */
    reloadModules?: boolean;
    tags?: readonly string[];
    categoryName?: string;
  };
  ProductOverviewLauncher: {
    queryParams?: Readonly<Record<string, unknown>>;
    searchType?: 'search' | 'editorial-search' | 'coupon-products';
    categoryName?: string;
  };

  CartScreen: Nothing;
  ShoppingList: Nothing;
  ProductRecommendations: Nothing;
  PredictiveShoppingScreen: Nothing;
  PurchaseScreen: Nothing;
  OrderHistoryDetails: { orderId: Id };
  EbonDetails: { ebonId: string };

  CouponCenterScreen: Nothing;
  /** The code counts where there is no id. */
  CouponDetailsScreen: { couponId?: Id; couponCode?: Id };
  CouponProductsLauncher: { coupon: object };
  ScannedCouponScreen: { scannerInput: string };
  VevoVadEdCouponCenterScreen: Nothing;
  VevoVadEdCouponDetailScreen: { couponId: number };
  PaybackScreen: Nothing;
  PaybackPointsHelpView: Nothing;
  PaybackCardHelpView: Nothing;
  LumenoScreen: Nothing;

  // For developers.
  Overview: Nothing;
  NetworkCalls: Nothing;
  DesignSystem: Nothing;
  ContentConfig: Nothing;
  WebviewConfig: Nothing;
  ProductStaticOverviewLauncher: { target: string; wobs?: unknown; options?: unknown };
}

export type ScreenKey = keyof ScreenPayloads;

/** What a screen is drawn with. The host and links open screens too, so every field of the payload may be missing. */
export type ScreenProps<Key extends ScreenKey> = HostLaunchProperties &
  (ScreenPayloads[Key] extends Nothing ? unknown : Partial<ScreenPayloads[Key]>);

export type UnlistedScreenKey = string & { readonly isUnlisted: true };

/** A key that the table can't know: a page of the host's own, one that a link names, a screen that a test makes up. */
export const unlistedScreen = (key: string) => key as UnlistedScreenKey;
