import type { HostLaunchProperties, HostModules, SelectedStore } from '@qv/core';
import { sampleServices } from '../backend';
import type { Routes } from '../backend/routes';
import { type Backend, createBackend, type SampleService } from '../backend/services';
import { createAccount } from './account';
import type { Customer } from './customers';
import { createModules, type Message, type TextStore } from './modules';
import { createNetwork } from './network';
import { createScreens, type OpenScreen } from './screens';
import { initialSurroundings, type Surroundings } from './surroundings';
import { getTenantId } from './tenants';
import { createWebRequests } from './web-requests';

/** A call of the app that somebody may want to look at. */
export interface Received {
  module: string;
  name: string;
  args: unknown[];
}

export interface HostOptions {
  /** Sends a host event to the app. */
  emit: (event: string, payload?: unknown) => void;
  services?: readonly SampleService[];
  memory?: TextStore;
  disk?: TextStore;
  /** How long a usual answer of a service takes. */
  delay?: number;
  surroundings?: Partial<Surroundings>;
  /** Opens an address outside the app. */
  openOutside?: (url: string) => void;
  /** Hands the app a deep link that the host doesn't know itself. */
  followLink?: (link: string) => void;
}

export function createHost({
  emit,
  services = sampleServices,
  memory,
  disk,
  delay = 0,
  surroundings = {},
  openOutside = () => {},
  followLink = openOutside,
}: HostOptions) {
  let now: Surroundings = { ...initialSurroundings, ...surroundings };
  let messages: Message[] = [];
  let received: Received[] = [];
  let replies: Routes = {};
  let backend = createBackend(services);
  const listeners = new Set<() => void>();
  const changed = () => {
    for (const listener of [...listeners]) listener();
  };

  const record = (module: string, name: string, args: unknown[]) => {
    received = [...received, { module, name, args }];
    changed();
  };

  const say = (message: Message) => {
    messages = [...messages, message];
    changed();
  };

  const texts = new Map<string, string | undefined>();
  const createTextStore = (area: string): TextStore => ({
    read: key => texts.get(`${area}/${key}`),
    write: (key, text) => void texts.set(`${area}/${key}`, text),
  });

  const screens = createScreens(emit, changed);
  const network = createNetwork({ now: () => now, getRoutes: () => [replies, backend.routes], record, delay });
  const requests = createWebRequests(network, delay);
  const modules = createModules({
    now: () => now,
    screens,
    network: network.module,
    memory: memory ?? createTextStore('memory'),
    disk: disk ?? createTextStore('disk'),
    record,
    say,
    changed,
    openOutside,
    followLink,
  });

  const set = (change: Partial<Surroundings>) => {
    now = { ...now, ...change };
  };

  const use: Backend['use'] = make => backend.use(make);
  const account = createAccount({ use, now: () => now, changed });

  /** Changes the account of whoever is logged in, until the logout. */
  function changeCustomer(change: Partial<Customer>) {
    if (!now.customer) throw new Error('Nobody is logged in.');
    set({ customer: { ...now.customer, ...change } });
    changed();
  }

  return {
    modules,
    /** Takes the place of the platform's own, so that nothing leaves the machine. */
    XMLHttpRequest: requests.XMLHttpRequest,
    get surroundings() {
      return now;
    },
    get screens() {
      return screens.all();
    },
    get tab() {
      return screens.tab();
    },
    get front() {
      return screens.front();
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

    /** The state of a sample service, for the host's own pages and for tests. */
    use,
    /** Calls a service as the host's own pages do, in the name of whoever is logged in. */
    post: (path: string, body: object = {}) =>
      network.module.post(`https://www.qv.example${path}`, {
        authorizationMode: 'enforce',
        headers: {},
        body: JSON.stringify(body),
      }),

    open: screens.open,
    close: screens.close,
    switchTab: screens.switchTab,
    showTab: screens.showTab,
    /** What the host hands to an open screen, anew whenever something of it changes. */
    launchProperties: (screen: OpenScreen, isVisible = screens.front() === screen): HostLaunchProperties => ({
      isLoggedIn: Boolean(now.customer),
      customerId: now.customer?.id,
      customerName: screen.key === 'StoreMode' ? now.customer?.name.split(' ')[0] : undefined,
      tenantId: getTenantId(now.locale),
      paybackAccountId: account.getPaybackAccountId(),
      hasLumeno: now.customer?.hasLumeno ?? false,
      features: now.features,
      selectedStore: now.selectedStore ?? null,
      activatedCoupons: false,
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
    changeCustomer,
    account,
    setLocale(locale: string) {
      set({ locale });
      emit('EventLocale', locale);
      changed();
    },
    setOnline(isOnline: boolean) {
      set({ isOnline });
      if (!isOnline) requests.failAll();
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
    /** A new phone: nothing open, nobody logged in, nothing stored, nothing heard of the app. */
    reset(next: Partial<Surroundings> = {}, answers: Routes = {}) {
      now = { ...initialSurroundings, ...next };
      [messages, received, replies, backend] = [[], [], answers, createBackend(services)];
      requests.dropAll();
      screens.reset();
      texts.clear();
    },
  };
}
export type Host = ReturnType<typeof createHost>;
