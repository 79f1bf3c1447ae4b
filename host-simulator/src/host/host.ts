import type { HostLaunchProperties, HostModules, HostRequest, HostResponseEnvelope, SelectedStore } from '@qv/core';
import { findRoute, isReply, Reply, type Routes, refuse } from '../backend/routes';
import type { Customer } from './customers';

/** Everything about the phone, its customer and its surroundings that somebody who tries the app can change. */
export interface Surroundings {
  customer?: Customer;
  locale: string;
  isOnline: boolean;
  environment: string;
  selectedStore?: SelectedStore;
  abTestGroups: Record<string, string>;
  /** Consent by the template id of the service that asks for it. */
  consents: Record<string, boolean>;
  features: Record<string, boolean>;
}

export const initialSurroundings: Surroundings = {
  locale: 'de-DE',
  isOnline: true,
  environment: 'test',
  abTestGroups: {},
  consents: {},
  features: { hasCustomerCard: true },
};

/** A call of the app that somebody may want to look at. */
export interface Received {
  module: string;
  name: string;
  args: unknown[];
}

export interface OpenScreen {
  id: number;
  /** The tab whose stack holds it, named after the tab's first screen. */
  tab: string;
  key: string;
  title: string;
  launchParameters?: string;
  onClose?: () => void;
}

/** The tabs of the host app: the screen that each begins with, and its name. */
export const tabs = {
  StartScreen: 'Start',
  CategoriesScreen: 'Sortiment',
  CouponCenterScreen: 'Coupons',
  ShoppingList: 'Einkaufsliste',
  CartScreen: 'Warenkorb',
} as const;
export type Tab = keyof typeof tabs;

export interface Message {
  kind: 'temporary' | 'dialog' | 'offline';
  feature: string;
  text: string;
  style?: string;
}

export interface TextStore {
  read: (key: string) => string | undefined;
  write: (key: string, text: string | undefined) => void;
}
export function createTextStore(texts = new Map<string, string>()): TextStore {
  return {
    read: key => texts.get(key),
    write: (key, text) => {
      if (text === undefined) texts.delete(key);
      else texts.set(key, text);
    },
  };
}

export interface HostOptions {
  /** Sends a host event to the app. */
  emit: (event: string, payload?: unknown) => void;
  routes: Routes;
  memory?: TextStore;
  disk?: TextStore;
  /** How long a usual answer of a service takes. */
  delay?: number;
  surroundings?: Partial<Surroundings>;
  /** Opens an address outside the app. */
  openOutside?: (url: string) => void;
}

const tenantIds: Record<string, string> = { 'de-DE': '2000', 'de-AT': '2100' };
const wait = (millis: number) =>
  new Promise<void>(resolve => {
    setTimeout(resolve, millis);
  });
const parseBody = (body: string): unknown => {
  try {
    return JSON.parse(body);
  } catch {
    return body;
  }
};

export function createHost({
  emit,
  routes,
  memory = createTextStore(),
  disk = createTextStore(),
  delay = 0,
  surroundings = {},
  openOutside = () => {},
}: HostOptions) {
  let now: Surroundings = { ...initialSurroundings, ...surroundings };
  let screens: OpenScreen[] = [];
  let messages: Message[] = [];
  let received: Received[] = [];
  let replies: Routes = {};
  let nextScreen = 1;
  let tab: Tab = 'StartScreen';
  const listeners = new Set<() => void>();
  const changed = () => {
    for (const listener of [...listeners]) listener();
  };

  const record = (module: string, name: string, args: unknown[]) => {
    received = [...received, { module, name, args }];
    changed();
  };

  /** A module whose operations are only written down. */
  const recorder = <M extends keyof HostModules>(module: M, names: readonly (keyof HostModules[M] & string)[]) =>
    Object.fromEntries(
      names.map(name => [name, (...args: unknown[]) => record(module, name, args)]),
    ) as unknown as HostModules[M];

  const open = (key: string, title = '', launchParameters?: string, onClose?: () => void) => {
    const screen: OpenScreen = {
      id: nextScreen,
      tab,
      key,
      title,
      ...(launchParameters && { launchParameters }),
      ...(onClose && { onClose }),
    };
    nextScreen += 1;
    screens = [...screens, screen];
    changed();
    return screen;
  };

  const front = () => screens.findLast(screen => screen.tab === tab);

  const close = () => {
    const closed = front();
    screens = screens.filter(screen => screen !== closed);
    changed();
    closed?.onClose?.();
  };

  const switchTab = (next: Tab) => {
    if (next === tab && screens.filter(screen => screen.tab === tab).length > 1)
      screens = screens.filter(screen => screen.tab !== tab || screen.key === tab);
    else if (next === tab && tab === 'CategoriesScreen') emit('collapseCategories');
    tab = next;
    if (front()) changed();
    else open(next, tabs[next]);
  };

  const say = (message: Message) => {
    messages = [...messages, message];
    changed();
  };

  async function call(method: string, url: string, options: HostRequest): Promise<string> {
    const address = new URL(url);
    for (const [key, value] of Object.entries(options.queryParams ?? {})) {
      for (const item of Array.isArray(value) ? value : [value])
        if (item !== undefined && item !== null) address.searchParams.append(key, String(item));
    }
    record('Network', method, [address.href, options]);
    const fail = (code: string | number, message: string) => Object.assign(new Error(message), { code: String(code) });

    const asked = now;
    await wait(delay);
    if (!now.isOnline) throw fail(904, 'The request did not reach the service.');
    if (options.authorizationMode === 'enforce' && !asked.customer) throw fail(401, 'Nobody is logged in.');

    const request = {
      method,
      path: address.pathname,
      query: address.searchParams,
      body: parseBody(options.body),
      headers: options.headers,
      locale: asked.locale,
      customerId: options.authorizationMode === 'none' ? undefined : asked.customer?.id,
    };
    const ask = async ([table, ...others]: Routes[]): Promise<unknown> => {
      if (!table) return refuse(404);
      const match = findRoute(table, method, address.pathname);
      if (!match) return ask(others);
      return typeof match.service === 'function'
        ? match.service({ ...request, params: match.params, usually: () => ask(others) })
        : match.service;
    };
    const answer = await ask([replies, routes]);
    const reply = isReply(answer) ? answer : new Reply(200, answer, false);
    if (reply.delay) await wait(reply.delay);
    if (reply.refused) throw fail(reply.status, `${method} ${address.pathname} answered ${reply.status}`);
    const envelope: HostResponseEnvelope = { success: 'true', code: String(reply.status), data: reply.data ?? null };
    return JSON.stringify(envelope);
  }

  const openPage = (url: string, title: string, onClose?: () => void) => {
    open('WebPage', title, JSON.stringify({ url }), onClose);
  };

  const modules: HostModules = {
    Login: {
      isLoggedIn: callback => {
        void wait(0).then(() => callback(Boolean(now.customer)));
      },
      startLogin: () => {
        record('Login', 'startLogin', []);
        open('Login', 'Anmelden');
      },
      accessToken: async () => (now.customer ? `token-of-${now.customer.id}` : ''),
    },
    Network: {
      get: (url, request) => call('GET', url, request),
      post: (url, request) => call('POST', url, request),
      put: (url, request) => call('PUT', url, request),
      delete: (url, request) => call('DELETE', url, request),
      isNetworkAvailable: callback => {
        void wait(0).then(() => callback(now.isOnline));
      },
    },
    Environment: {
      get current() {
        return now.environment;
      },
      hasCamera: true,
      appVersion: '1.0.0',
      currentLocale: async () => now.locale,
      currentCountryConfig: async () => ({
        endpoints: {
          qv: { base: 'https://www.qv.example' },
          payback: { default: 'https://loyalty.qv.example', appLink: 'https://loyalty.qv.example/app' },
          lumeno: { registration: 'https://www.qv.example/lumeno' },
        },
      }),
      getReviewSlug: async () => disk.read('review-slug') ?? null,
      setReviewSlug: async slug => disk.write('review-slug', slug),
    },
    NativeStorage: {
      store: (key, text) => memory.write(key, text),
      read: async key => memory.read(key) ?? null,
      clear: key => memory.write(key, undefined),
      storeValueOnDisk: async (key, text) => disk.write(key, text),
      readValueFromDisk: async key => {
        const text = disk.read(key);
        if (text === undefined) throw new Error(`Nothing is stored under ${key}.`);
        return text;
      },
      clearFromDisk: async key => disk.write(key, undefined),
      readCsrfToken: async () => memory.read('csrf-token') ?? null,
      storeCsrfToken: token => memory.write('csrf-token', token),
    },
    Navigation: {
      showStoreMode: () => {
        record('Navigation', 'showStoreMode', []);
        open('StoreMode', 'Marktmodus');
      },
      start: (screenKey, title, payload) => {
        record('Navigation', 'start', [screenKey, title, payload]);
        open(screenKey, title, payload);
      },
      navigateBack: () => {
        record('Navigation', 'navigateBack', []);
        close();
      },
      ...(Object.fromEntries(
        (
          [
            ['navigateToDeepLink', 'Link'],
            ['navigateToLiveShopping', 'Live-Shopping'],
            ['navigateToLumeno', 'lumeno'],
            ['navigateToPayback', 'PAYBACK'],
            ['navigateToQRCode', 'Kundenkarte'],
            ['navigateToScanner', 'Scanner'],
            ['navigateToVevoVadEd', 'Scan & Go'],
            ['navigateToScanGoCouponDetails', 'Coupon'],
          ] as const
        ).map(([name, title]) => [
          name,
          (...args: unknown[]) => {
            record('Navigation', name, args);
            open(name, title, args.length > 0 ? JSON.stringify(args) : undefined);
          },
        ]),
      ) as unknown as Omit<HostModules['Navigation'], 'start' | 'navigateBack' | 'showStoreMode'>),
    },
    ComposeNavigationModule: {
      navigate: (screenName, payload) => {
        record('ComposeNavigationModule', 'navigate', [screenName, payload]);
        open(screenName, '', payload);
      },
      navigateBack: () => {
        record('ComposeNavigationModule', 'navigateBack', []);
        close();
      },
    },
    ErrorMessage: {
      display: (feature, title, text, actionTitle, type) => {
        record('ErrorMessage', 'display', [feature, title, text, actionTitle, type]);
        say({ kind: 'dialog', feature, text: [title, text].filter(Boolean).join(': '), style: type });
      },
      displayTemporary: (feature, text, style) => {
        record('ErrorMessage', 'displayTemporary', [feature, text, style]);
        say({ kind: 'temporary', feature, text, style });
      },
      displayOfflineMessage: feature => {
        record('ErrorMessage', 'displayOfflineMessage', [feature]);
        say({ kind: 'offline', feature, text: 'Du bist offline.' });
      },
    },
    Logger: recorder('Logger', ['info', 'warn', 'error', 'startpageFullyDrawn']),
    RaZavoDuridid: {
      openUnauthenticated: (url, title) => {
        record('RaZavoDuridid', 'openUnauthenticated', [url, title]);
        openPage(url, title);
      },
      openAuthenticated: (url, title, onClose) => {
        record('RaZavoDuridid', 'openAuthenticated', [url, title]);
        openPage(url, title, onClose);
      },
      openAuthenticatedContentLink: (url, title, onClose) => {
        record('RaZavoDuridid', 'openAuthenticatedContentLink', [url, title]);
        openPage(url, title, onClose);
      },
      openCheckout: (cartId, tenantId, onClose) => {
        record('RaZavoDuridid', 'openCheckout', [cartId, tenantId]);
        openPage(
          `https://www.qv.example/checkout?cart=${encodeURIComponent(cartId)}&tenant=${encodeURIComponent(tenantId)}`,
          'Kasse',
          onClose,
        );
      },
      openExternally: url => {
        record('RaZavoDuridid', 'openExternally', [url]);
        openOutside(url.startsWith('/') ? `https://www.qv.example${url}` : url);
      },
      openMobileAppWebView: (url, authenticated) => {
        record('RaZavoDuridid', 'openMobileAppWebView', [url, authenticated]);
        openPage(url, '');
      },
    },
    Toolbar: {
      setTitle: title => {
        record('Toolbar', 'setTitle', [title]);
        const titled = front();
        if (titled) Object.assign(titled, { title });
        changed();
      },
    },
    TabBarBadge: recorder('TabBarBadge', ['setCartBadge', 'clearCartBadge']),
    TabBarEventHandler: {},
    StoreFinder: {
      openStoreFinder: callback => {
        record('StoreFinder', 'openStoreFinder', []);
        open('StoreFinder', 'Marktfinder', undefined, () => callback?.({ data: now.selectedStore ?? null }));
      },
      getSelectedStore: callback => {
        void wait(0).then(() => callback({ data: now.selectedStore ?? null }));
      },
      openStoreAvailability: (wob, callback) => {
        record('StoreFinder', 'openStoreAvailability', [wob]);
        open('StoreAvailability', 'Verfügbarkeit', JSON.stringify({ wob }), () =>
          callback?.({ data: now.selectedStore ?? null }),
        );
      },
      openSummaryMap: (items, callback) => {
        record('StoreFinder', 'openSummaryMap', [items]);
        open('StoreSummary', 'Verfügbarkeit', JSON.stringify({ items }), () =>
          callback?.({ data: now.selectedStore ?? null }),
        );
      },
    },
    Usercentrics: { controllerId: async () => 'c0ffee00', getDpsStatus: async () => ({ ...now.consents }) },
    CustomerEngagement: { getAbTestGroup: async testId => now.abTestGroups[testId] ?? null },
    AbTest: {},
    EventTracker: recorder('EventTracker', [
      'trackAlertView',
      'trackCartEvent',
      'trackPageMetaInfo',
      'trackUserAction',
      'trackAbTest',
      'trackSystemAction',
      'trackSeenEvent',
      'trackContentEvent',
      'trackCouponSeenEvent',
    ]),
    TrackingApi: recorder('TrackingApi', [
      'productView',
      'addToCart',
      'cartView',
      'trackFilterSelect',
      'trackAddToList',
      'trackSearch',
      'trackAbTestParticipation',
      'trackAbTestAssignment',
      'trackAbTestExclusion',
      'trackAbTestClick',
    ]),
    PDFModule: {
      showPDF: async (url, fileName) => {
        record('PDFModule', 'showPDF', [url, fileName]);
        open('PDF', fileName, JSON.stringify({ url }));
      },
    },
    PaybackApp: { open: (...args) => record('PaybackApp', 'open', args), isInstalled: async () => false },
    SpotlightNativeModule: { indexItem: async () => {}, indexItems: async () => {} },
    NativeCrashReportingConfiguration: {
      configuration: async () => ({
        enabled: false,
        environment: now.environment,
        userId: now.customer?.id ?? null,
        uuid: 'simulated-phone',
        tenant: now.locale.split('-').at(-1),
      }),
    },
  };

  // What the phone's event emitter expects of a module that sends events.
  for (const module of Object.values(modules)) Object.assign(module, { addListener() {}, removeListeners() {} });

  const set = (change: Partial<Surroundings>) => {
    now = { ...now, ...change };
  };

  return {
    modules,
    get surroundings() {
      return now;
    },
    get screens() {
      return screens;
    },
    get tab() {
      return tab;
    },
    get front() {
      return front();
    },
    get messages() {
      return messages;
    },
    get received() {
      return received;
    },
    /** The arguments of every call of one operation. */
    calls: (module: keyof HostModules, name: string) =>
      received.filter(call => call.module === module && call.name === name).map(call => call.args),
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },

    open,
    close,
    switchTab,
    /** What the host hands to an open screen, anew whenever something of it changes. */
    launchProperties: (screen: OpenScreen, isVisible = front() === screen): HostLaunchProperties => ({
      isLoggedIn: Boolean(now.customer),
      customerId: now.customer?.id,
      tenantId: tenantIds[now.locale] ?? now.locale.split('-').at(-1),
      paybackAccountId: now.customer?.paybackAccountId,
      hasLumeno: now.customer?.hasLumeno ?? false,
      features: now.features,
      selectedStore: now.selectedStore ?? null,
      activatedCoupons: [],
      isVisible,
      launchParameters: screen.launchParameters,
    }),

    // The events come first: screens must bear properties that change after them.
    logIn(customer: Customer) {
      set({ customer });
      emit('EventLogin');
      changed();
    },
    logOut() {
      set({ customer: undefined });
      emit('EventLogout');
      changed();
    },
    setLocale(locale: string) {
      set({ locale });
      emit('EventLocale', locale);
      changed();
    },
    setOnline(isOnline: boolean) {
      set({ isOnline });
      emit('EventNetworkAvailable', isOnline);
      changed();
    },
    selectStore(selectedStore: SelectedStore | undefined) {
      set({ selectedStore });
      emit('EventSelectedStoreChanged', { data: selectedStore ?? null });
      changed();
    },
    setAbTestGroups(abTestGroups: Record<string, string>) {
      set({ abTestGroups });
      emit('AbTestGroupsChanged', abTestGroups);
      changed();
    },
    setConsents(consents: Record<string, boolean>) {
      set({ consents });
      changed();
    },
    /** Makes routes answer differently until told otherwise. */
    answer(changes: Routes) {
      replies = { ...replies, ...changes };
      changed();
    },
    answerAsUsual() {
      replies = {};
      changed();
    },
    dismissMessages() {
      messages = [];
      changed();
    },
    forget() {
      received = [];
      changed();
    },
    /** A new phone: nothing open, nobody logged in, nothing heard of the app. */
    reset(next: Partial<Surroundings> = {}, answers: Routes = {}) {
      now = { ...initialSurroundings, ...next };
      [screens, messages, received, replies, tab] = [[], [], [], answers, 'StartScreen'];
    },
  };
}
export type Host = ReturnType<typeof createHost>;
