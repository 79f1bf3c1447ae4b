/*
 * Builds the object that stands in for the phone's native modules. Calls from the app end in the
 * screens, the two text stores, the messages or the network, and many are also written down
 * through record. The surroundings are read through now at the time of use, so modules built once
 * follow later logins, locales and stores. Operations without an answer can be wrapped by recorder
 * or recorded; those that return something are written out by hand.
 */
import type { HostModules, SelectedStore } from '@qv/core';
import { createNavigation } from './navigation';
import { getAccessToken, wait } from './network';
import type { Screens } from './screens';
import type { Surroundings } from './surroundings';

export interface Message {
  /**
   * The ErrorMessage operation that was called decides the kind: displayTemporary, display or
   * displayOfflineMessage.
   */
  kind: 'temporary' | 'dialog' | 'offline';
  feature: string;
  text: string;
  style?: string;
  /** What a dialog's button says. */
  actionTitle?: string;
}

export interface TextStore {
  /**
   * Undefined means that nothing is stored, and writing undefined removes a text. The modules turn
   * it into null or, for values on disk, into a rejection.
   */
  read: (key: string) => string | undefined;
  write: (key: string, text: string | undefined) => void;
}

interface ModuleOptions {
  /**
   * A function, because the host replaces its surroundings object with each change and a captured
   * one would go stale.
   */
  now: () => Surroundings;
  screens: Screens;
  network: HostModules['Network'];
  memory: TextStore;
  disk: TextStore;
  record: (module: string, name: string, args: unknown[]) => void;
  say: (message: Message) => void;
  changed: () => void;
  openOutside: (url: string) => void;
  followLink: (link: string) => void;
}

/** What the app finds among the phone's native modules. */
export function createModules({
  now,
  screens,
  network,
  memory,
  disk,
  record,
  say,
  changed,
  openOutside,
  followLink,
}: ModuleOptions) {
  const { open, close, front } = screens;

  /** A module whose operations are only written down. */
  const recorder = <M extends keyof HostModules>(module: M, names: readonly (keyof HostModules[M] & string)[]) =>
    Object.fromEntries(
      names.map(name => [name, (...args: unknown[]) => record(module, name, args)]),
    ) as unknown as HostModules[M];

  /** A module whose operations are written down, less their callbacks, and then done. */
  const recorded = <Module extends object>(module: keyof HostModules, operations: Module) =>
    Object.fromEntries(
      Object.entries(operations).map(([name, operate]) => [
        name,
        (...args: unknown[]) => {
          // Written down before the operation runs, so the call is on record even if the operation
          // throws. A call with ('c1', 'DE', onClose) is kept as ['c1', 'DE'].
          record(
            module,
            name,
            args.filter(value => typeof value !== 'function'),
          );
          // The result is dropped, so an operation whose caller awaits an answer can't be wrapped
          // here.
          operate(...args);
        },
      ]),
    ) as Module;

  // The address travels as JSON in the launch parameters, and onClose runs when the screen is
  // closed through close.
  const openPage = (url: string, title: string, onClose?: () => void) => {
    open('WebPage', title, JSON.stringify({ url }), onClose);
  };

  // The callback answers when the map closes, not when it opens, and reads the store at that
  // moment. A store chosen in between is therefore the one reported, and null if there is none.
  // Without a payload, stringify gives undefined and the screen gets no launch parameters.
  const openMap = (
    key: string,
    title: string,
    payload?: object,
    callback?: (answer: { data: SelectedStore | null }) => void,
  ) => open(key, title, JSON.stringify(payload), () => callback?.({ data: now().selectedStore ?? null }));

  const modules: HostModules = {
    Login: {
      isLoggedIn: callback => {
        // Calls back in a later turn, never within the call itself, and reads the customer only
        // then.
        void wait(0).then(() => callback(Boolean(now().customer)));
      },
      startLogin: () => {
        record('Login', 'startLogin', []);
        open('Login', 'Anmelden');
      },
      accessToken: async () => getAccessToken(now().customer),
    },
    Network: network,
    Environment: {
      // A getter, so that each access sees the present environment; a plain property would keep
      // the one from creation.
      get current() {
        return now().environment;
      },
      hasCamera: true,
      appVersion: '1.0.0',
      currentLocale: async () => now().locale,
      currentCountryConfig: async () => ({
        endpoints: {
          qv: { base: 'https://www.qv.example' },
          payback: { default: 'https://loyalty.qv.example', appLink: 'https://loyalty.qv.example/app' },
          lumeno: { registration: 'https://www.qv.example/lumeno' },
        },
      }),
      getReviewSlug: async () => disk.read('review-slug') ?? null,
      setReviewSlug: async slug => {
        record('Environment', 'setReviewSlug', [slug]);
        // Shares the disk store with storeValueOnDisk, so a value the app stores under this same
        // key would replace the slug.
        disk.write('review-slug', slug);
      },
    },
    NativeStorage: {
      ...recorded<Pick<HostModules['NativeStorage'], 'store' | 'clear'>>('NativeStorage', {
        store: (key, text) => memory.write(key, text),
        clear: key => memory.write(key, undefined),
      }),
      read: async key => memory.read(key) ?? null,
      storeValueOnDisk: async (key, text) => disk.write(key, text),
      readValueFromDisk: async key => {
        const text = disk.read(key);
        // A missing key rejects here, whereas read answers null. Only undefined counts as missing,
        // so a stored empty text is returned.
        if (text === undefined) throw new Error(`Nothing is stored under ${key}.`);
        return text;
      },
      clearFromDisk: async key => disk.write(key, undefined),
      readCsrfToken: async () => memory.read('csrf-token') ?? null,
      storeCsrfToken: token => {
        // Without the token: the desk shows what is written down.
        record('NativeStorage', 'storeCsrfToken', []);
        memory.write('csrf-token', token);
      },
    },
    Navigation: recorded('Navigation', createNavigation(screens, followLink, now)),
    ComposeNavigationModule: recorded('ComposeNavigationModule', {
      navigate: (screenName, payload) => open(screenName, '', payload),
      navigateBack: close,
    }),
    ErrorMessage: recorded('ErrorMessage', {
      // Joins what is there: 'Oops' and 'Try again' become 'Oops: Try again', while a missing
      // title leaves the text alone without a colon.
      display: (feature, title, text, actionTitle, style) =>
        say({ kind: 'dialog', feature, text: [title, text].filter(Boolean).join(': '), style, actionTitle }),
      displayTemporary: (feature, text, style) => say({ kind: 'temporary', feature, text, style }),
      displayOfflineMessage: feature => say({ kind: 'offline', feature, text: 'Du bist offline.' }),
    }),
    Logger: recorder('Logger', ['info', 'warn', 'error', 'startpageFullyDrawn']),
    RaZavoDuridid: recorded('RaZavoDuridid', {
      openUnauthenticated: openPage,
      openAuthenticated: openPage,
      openAuthenticatedContentLink: openPage,
      // Both ids are encoded, so that a cart id like 'a&b' stays one parameter as 'a%26b'.
      openCheckout: (cartId, tenantId, onClose) =>
        openPage(
          `https://www.qv.example/checkout?cart=${encodeURIComponent(cartId)}&tenant=${encodeURIComponent(tenantId)}`,
          'Kasse',
          onClose,
        ),
      // A path such as '/help' gets the shop's address in front; anything else is passed on
      // unchanged.
      openExternally: url => openOutside(url.startsWith('/') ? `https://www.qv.example${url}` : url),
      openMobileAppWebView: url => openPage(url, ''),
    }),
    Toolbar: {
      setTitle: title => {
        record('Toolbar', 'setTitle', [title]);
        const titled = front();
        // Changes the open screen in place instead of replacing it, because close and
        // launchProperties compare screens by identity. Nobody is told by the assignment itself,
        // hence the call of changed.
        if (titled) Object.assign(titled, { title });
        changed();
      },
    },
    TabBarBadge: recorder('TabBarBadge', ['setCartBadge', 'clearCartBadge']),
    TabBarEventHandler: {},
    StoreFinder: {
      // Stands outside recorded, so asking for the store leaves no entry, while opening one of the
      // maps does.
      getSelectedStore: callback => {
        void wait(0).then(() => callback({ data: now().selectedStore ?? null }));
      },
      ...recorded<Omit<HostModules['StoreFinder'], 'getSelectedStore'>>('StoreFinder', {
        openStoreFinder: callback => openMap('StoreFinder', 'Marktfinder', undefined, callback),
        openStoreAvailability: (wob, callback) => openMap('StoreAvailability', 'Verfügbarkeit', { wob }, callback),
        openSummaryMap: (items, callback) => openMap('StoreSummary', 'Verfügbarkeit', { items }, callback),
      }),
    },
    Usercentrics: { controllerId: async () => 'c0ffee00', getDpsStatus: async () => ({ ...now().consents }) },
    CustomerEngagement: { getAbTestGroup: async testId => now().abTestGroups[testId] ?? null },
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
        // Recorded by hand because the caller gets a promise. It resolves once the screen is open,
        // without waiting for it to close.
        record('PDFModule', 'showPDF', [url, fileName]);
        open('PDF', fileName, JSON.stringify({ url }));
      },
    },
    PaybackApp: { open: (...args) => record('PaybackApp', 'open', args), isInstalled: async () => false },
    SpotlightNativeModule: { indexItem: async () => {}, indexItems: async () => {} },
    NativeCrashReportingConfiguration: {
      // Read anew at each call. The tenant is the last part of the locale, so de-AT gives AT.
      configuration: async () => ({
        enabled: false,
        environment: now().environment,
        userId: now().customer?.id ?? null,
        uuid: 'simulated-phone',
        tenant: now().locale.split('-').at(-1),
      }),
    },
  };

  // What the phone's event emitter expects of a module that sends events.
  for (const module of Object.values(modules)) Object.assign(module, { addListener() {}, removeListeners() {} });

  return modules;
}
