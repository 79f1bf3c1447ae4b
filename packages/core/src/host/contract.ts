// Everything that the host app offers: its modules, their events and its native views.
// The core's wrappers and the simulated host are both checked against these types.

export type Callback<T> = (value: T) => void;
export type Json = string;
export type AuthorizationModeValue = 'none' | 'conditional' | 'enforce';

export interface HostRequest {
  /** What becomes of a header that is null is up to the host. */
  headers: Record<string, string | null>;
  body: string;
  authorizationMode: AuthorizationModeValue;
  queryParams?: Record<string, QueryValue | undefined>;
}
/** The least that the host takes; the core's `fetch` always sends headers and a body. */
export type RawHostRequest = Pick<HostRequest, 'authorizationMode'> & Partial<HostRequest>;
export type QueryValue = string | number | boolean | readonly (string | number)[];

export interface HostResponseEnvelope {
  /** Only the text "false" marks a failed call. */
  success: unknown;
  /** The HTTP status as decimal text. */
  code: string;
  /** What the service answered, as a JSON value and not as its text. */
  data?: unknown;
  errorMessage?: string;
}

/** What a promise of the host fails with. */
export interface HostRefusal {
  code: string;
  message: string;
  /** The body of the service's reply, if it had one. */
  data?: unknown;
}

export interface LoginModule {
  isLoggedIn(callback: Callback<boolean>): void;
  startLogin(): void;
  accessToken(): Promise<string>;
}

export interface NetworkModule {
  get(url: string, request: RawHostRequest): Promise<Json>;
  post(url: string, request: RawHostRequest): Promise<Json>;
  put(url: string, request: RawHostRequest): Promise<Json>;
  delete(url: string, request: RawHostRequest): Promise<Json>;
  isNetworkAvailable(callback: Callback<boolean>): void;
}

export interface CountryConfig {
  endpoints: {
    qv: { base: string };
    payback?: { default: string; appLink: string };
    lumeno?: { registration: string };
  };
}

/** What isn't a function here is a constant of the module. */
export interface EnvironmentModule {
  /** "prod" in production. */
  current: string;
  /** The version of the host app. */
  appVersion?: string;
  hasCamera: boolean;
  currentLocale(): Promise<string>;
  currentCountryConfig(): Promise<CountryConfig>;
  getReviewSlug(): Promise<string | null>;
  setReviewSlug(slug: string): Promise<void>;
}

export interface NativeStorageModule {
  store(key: string, text: string): void;
  read(key: string): Promise<string | null | undefined>;
  clear(key: string): void;
  storeValueOnDisk(key: string, text: string): Promise<void>;
  /** Refuses when nothing is stored under the key. */
  readValueFromDisk(key: string): Promise<string>;
  clearFromDisk(key: string): Promise<void>;
  readCsrfToken(): Promise<string | null>;
  storeCsrfToken(token: string): void;
}

export interface NavigationModule {
  start(screenKey: string, title: string, payload?: Json): void;
  navigateBack(): void;
  navigateToDeepLink(link: string): void;
  navigateToLiveShopping(showId: string): void;
  navigateToLumeno(): void;
  navigateToPayback(): void;
  navigateToQRCode(): void;
  navigateToScanner(): void;
  navigateToVevoVadEd(): void;
  navigateToScanGoCouponDetails(couponId: number): void;
  showStoreMode(): void;
}

export interface ComposeNavigationModuleType {
  navigate(screenName: string, payload: Json): void;
  navigateBack(): void;
}

export interface ErrorMessageModule {
  display(moduleName: string, title: string | null, message: string, actionTitle: string, type: string): void;
  displayTemporary(moduleName: string, message: string, style: string): void;
  displayOfflineMessage(moduleName: string): void;
}

export interface LoggerModule {
  info(message: string, subsystem: string, attributes: Record<string, unknown>): void;
  warn(message: string, subsystem: string, attributes: Record<string, unknown>): void;
  error(message: string, subsystem: string, attributes: Record<string, unknown>): void;
  startpageFullyDrawn(millis: number): void;
}

export interface RaZavoDurididModule {
  openUnauthenticated(url: string, title: string): void;
  openAuthenticated(url: string, title: string, onClose?: () => void): void;
  openAuthenticatedContentLink(url: string, title: string, onClose?: () => void): void;
  openCheckout(cartId: string, tenantId: string, onClose?: () => void): void;
  /** Takes an address or a path of the shop, such as "/cart". */
  openExternally(url: string): void;
  openMobileAppWebView(url: string, authenticated: boolean): void;
}

export interface ToolbarModule {
  setTitle(title: string): void;
}

export interface TabBarBadgeModule {
  setCartBadge(count: number): void;
  clearCartBadge(): void;
}

export interface SelectedStore {
  storeId?: string;
  storeNumber?: string;
  address?: { street?: string; streetAdditional?: string; city?: string; [field: string]: unknown };
  [field: string]: unknown;
}
export interface StoreAnswer {
  data?: SelectedStore | null;
  error?: unknown;
}

/** The app reads no answer of the two maps. */
export interface StoreFinderModule {
  openStoreFinder(callback?: Callback<StoreAnswer>): void;
  getSelectedStore(callback: Callback<StoreAnswer>): void;
  openStoreAvailability(wob: string, callback?: Callback<unknown>): void;
  /** `items` holds article numbers and quantities as "123:2,456:1". */
  openSummaryMap(items: string, callback?: Callback<unknown>): void;
}

export interface UsercentricsModule {
  controllerId(): Promise<string>;
  /** Consent flags by template id. */
  getDpsStatus(): Promise<Record<string, boolean>>;
}

export interface CustomerEngagementModule {
  getAbTestGroup(testId: string): Promise<string | null | undefined>;
}

export interface EventTrackerModule {
  trackAlertView(group: string, cause: string): void;
  /** Quantity and price come as text; the price is "" where it isn't known. */
  trackCartEvent(
    action: string,
    productId: string,
    productName: string,
    productQuantity: unknown,
    productPrice: unknown,
    productManufacturer: string,
    sku: string,
    cartId: string,
    cartName: string,
    cartType: string,
  ): void;
  /** The last one, if any, is a text: how a scan went, or which shopping list is shown. */
  trackPageMetaInfo(type: string, gtin: string, third: string | null, fourth?: unknown): void;
  trackUserAction(
    type: string,
    optionEnabled: string | null,
    gtin?: string | null,
    keyword?: string | null,
    useForPersonalization?: boolean,
  ): void;
  trackAbTest(key: string, value: string): void;
  trackSystemAction(type: string, gtin?: string | null, keyword?: string | null, useForPersonalization?: boolean): void;
  trackSeenEvent(type: string, gtins: readonly string[], keyword?: string | null): void;
  trackContentEvent(type: string, fields: Record<string, string>): void;
  trackCouponSeenEvent(type: string, couponCode: string): void;
}

/** A product is a `TrackingProduct` of the package `integration`. */
export interface TrackingApiModule {
  productView(product: unknown): void;
  /** `{ cartId, cartName, cartType, product, quantity }` */
  addToCart(event: unknown): void;
  /** Only the screens for developers call this and the next one. */
  cartView(event: unknown): void;
  trackFilterSelect(filters: unknown): void;
  trackAddToList(listName: string, productId: string): void;
  trackSearch(query: string, term: string): void;
  trackAbTestParticipation(testId: string, group: string): void;
  trackAbTestAssignment(testId: string, group: string): void;
  trackAbTestExclusion(testId: string): void;
  trackAbTestClick(testId: string): void;
}

export interface PDFModuleType {
  showPDF(url: string, fileName: string): Promise<void>;
}

export interface PaybackAppModule {
  /** Only a screen for developers calls this, with nulls. */
  open(target: string, first: unknown, second: unknown): void;
  isInstalled(version: string): Promise<boolean>;
}

/** Nothing is indexed yet. */
export interface SpotlightModule {
  indexItem(item: unknown): Promise<void>;
  indexItems(items: readonly unknown[]): Promise<void>;
}

export interface CrashReportingConfiguration {
  enabled?: boolean;
  dsn?: string;
  environment?: string;
  userId?: string | null;
  uuid?: string;
  tenant?: string;
}
export interface CrashReportingModule {
  configuration(): Promise<CrashReportingConfiguration>;
}

/** Modules that only send events. */
export type EventModule = Record<never, never>;

export interface HostModules {
  Login: LoginModule;
  Network: NetworkModule;
  Environment: EnvironmentModule;
  NativeStorage: NativeStorageModule;
  Navigation: NavigationModule;
  /** Android only. */
  ComposeNavigationModule: ComposeNavigationModuleType;
  ErrorMessage: ErrorMessageModule;
  Logger: LoggerModule;
  RaZavoDuridid: RaZavoDurididModule;
  Toolbar: ToolbarModule;
  TabBarBadge: TabBarBadgeModule;
  TabBarEventHandler: EventModule;
  StoreFinder: StoreFinderModule;
  Usercentrics: UsercentricsModule;
  CustomerEngagement: CustomerEngagementModule;
  AbTest: EventModule;
  EventTracker: EventTrackerModule;
  TrackingApi: TrackingApiModule;
  PDFModule: PDFModuleType;
  PaybackApp: PaybackAppModule;
  /** iOS only. */
  SpotlightNativeModule: SpotlightModule;
  NativeCrashReportingConfiguration: CrashReportingModule;
}

/** The events of each module with what they carry. */
export interface HostEvents {
  Login: { EventLogin: undefined; EventLogout: undefined };
  Network: { EventNetworkAvailable: boolean };
  Environment: { EventLocale: string };
  StoreFinder: { EventSelectedStoreChanged: StoreAnswer };
  TabBarEventHandler: { collapseCategories: undefined };
  CustomerEngagement: { AbTestGroupsChanged: Record<string, string> };
  /** Nobody listens to it yet. */
  AbTest: { EventRemoteConfigChanged: unknown };
}

/** What the host hands to every screen that it opens. */
export interface HostLaunchProperties {
  isLoggedIn?: boolean;
  /** Never left out while somebody is logged in: it tells whose data the device holds. */
  customerId?: string;
  /** Only the store mode gets it. */
  customerName?: string;
  tenantId?: string;
  paybackAccountId?: string;
  hasLumeno?: boolean;
  features?: { hasCustomerCard?: boolean; hasStoreMode?: boolean; [feature: string]: unknown };
  selectedStore?: SelectedStore | null;
  /** The coupon center opens on the coupons that are activated. */
  activatedCoupons?: boolean;
  /** False while another screen or tab covers this one. */
  isVisible?: boolean;
  /** The payload of the opening `start`, as it was sent. */
  launchParameters?: Json;
}
