// The phone's operating system, as far as the app talks to it: dialogs, sharing, links, the back button, assistive technology, the foreground.
import type { AlertButton, AlertOptions, AppStateStatus, ShareContent } from 'react-native';

interface Dialog {
  title: string;
  message?: string;
  buttons: AlertButton[];
  options: AlertOptions;
}

/**
 * The one state behind the exports below. Changes go through setSystem, which alters this object
 * in place and then tells the watchers; its identity stays the same, so a watcher has to compare
 * fields.
 */
export const system = {
  dialog: undefined as Dialog | undefined,
  shared: undefined as { content: ShareContent; done: (action: string) => void } | undefined,
  /** Addresses that were opened outside the app. */
  opened: [] as string[],
  clipboard: '',
  screenReader: false,
  reducedMotion: false,
  /** Whether the app may send notifications. */
  notifications: false,
  appState: 'active' as AppStateStatus,
};

const watchers = new Set<() => void>();
export const watchSystem = (watcher: () => void) => {
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
  };
};
export function setSystem(change: Partial<typeof system>) {
  Object.assign(system, change);
  // Walks a copy, because a Set also visits entries that are added during the walk. A watcher that
  // subscribes anew while it is called waits for the next change.
  for (const watcher of [...watchers]) watcher();
}

/**
 * A list of listeners without a memory: one that is added late doesn't hear of earlier values.
 */
function createEvent<T>() {
  const listeners = new Set<(value: T) => void>();
  return {
    send: (value: T) => {
      for (const listener of [...listeners]) listener(value);
    },
    add: (listener: (value: T) => void) => {
      listeners.add(listener);
      return {
        remove: () => {
          listeners.delete(listener);
        },
      };
    },
  };
}

export const Alert = {
  // Without buttons the dialog gets a single one. The button's own fields are spread last, so "OK"
  // labels just those that bring no text.
  alert: (title: string, message?: string, buttons: AlertButton[] = [{}], options: AlertOptions = {}) =>
    setSystem({ dialog: { title, message, buttons: buttons.map(button => ({ text: 'OK', ...button })), options } }),
};
/**
 * A call without a button counts as dismissing the dialog and runs onDismiss instead of a button's
 * onPress.
 */
export function answerDialog(button?: AlertButton) {
  const { dialog } = system;
  // Cleared before the handler runs: a handler may open the next dialog, which clearing afterwards
  // would wipe out.
  setSystem({ dialog: undefined });
  if (button) button.onPress?.();
  else dialog?.options.onDismiss?.();
}

export const Share = {
  sharedAction: 'sharedAction',
  dismissedAction: 'dismissedAction',
  // The promise stays open until somebody calls done with one of the two actions above; done takes
  // the sheet away first and then answers the app.
  share: (content: ShareContent) =>
    new Promise<{ action: string }>(resolve => {
      setSystem({
        shared: {
          content,
          done: action => {
            setSystem({ shared: undefined });
            resolve({ action });
          },
        },
      });
    }),
};

/**
 * Makes a new array, so that a comparison by reference notices the added address.
 */
export const openOutside = (url: string) => setSystem({ opened: [...system.opened, url] });
/**
 * Until claimOwnLinks sets another function, the host app's links are recorded like all others.
 */
let openInHost = openOutside;
/** A phone hands a link with the host app's own scheme back to the host app. */
export const claimOwnLinks = (open: (link: string) => void) => {
  openInHost = open;
};
export const Linking = {
  openURL: async (url: string) => {
    if (url.startsWith('qv://')) openInHost(url);
    else openOutside(url);
    return true;
  },
  canOpenURL: async () => true,
  openSettings: async () => openOutside('settings'),
  getInitialURL: async () => null,
  addEventListener: () => ({ remove: () => {} }),
};

const backHandlers: (() => boolean | null | undefined)[] = [];
export const BackHandler = {
  /** Despite its name, what the host does with a press that the app doesn't take. */
  exitApp: () => {},
  addEventListener(_event: string, handler: () => boolean | null | undefined) {
    backHandlers.push(handler);
    return {
      remove: () => {
        // A handler may be registered twice; the latest registration goes first. Without the check
        // for -1, a second remove would splice off the last handler, which belongs to somebody
        // else.
        const index = backHandlers.lastIndexOf(handler);
        if (index >= 0) backHandlers.splice(index, 1);
      },
    };
  },
};
/** Answers whether the app took the press; an open layer takes it first. */
export function pressBack(): boolean {
  // The layer gets the press as an Escape key, and the app's handlers aren't asked.
  if (document.querySelector('[aria-modal="true"]')) {
    document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape', bubbles: true }));
    return true;
  }
  // The newest handler is asked first, and the first that returns true ends the search. With A
  // added before B, A hears of the press only if B declines. The copy matters because reverse
  // works in place.
  return [...backHandlers].reverse().some(handler => handler());
}

const accessibility = { screenReaderChanged: createEvent<boolean>(), reduceMotionChanged: createEvent<boolean>() };
export const AccessibilityInfo = {
  isScreenReaderEnabled: async () => system.screenReader,
  isReduceMotionEnabled: async () => system.reducedMotion,
  announceForAccessibility: () => {},
  setAccessibilityFocus: () => {},
  sendAccessibilityEvent: () => {},
  // An event without a list here still gets a subscription, whose remove does nothing.
  addEventListener: (event: string, listener: (value: boolean) => void) =>
    accessibility[event as keyof typeof accessibility]?.add(listener) ?? { remove: () => {} },
};
/**
 * The state changes before the event goes out, so a listener that asks isScreenReaderEnabled gets
 * the new answer.
 */
export function setScreenReader(screenReader: boolean) {
  setSystem({ screenReader });
  accessibility.screenReaderChanged.send(screenReader);
}
export function setReducedMotion(reducedMotion: boolean) {
  setSystem({ reducedMotion });
  accessibility.reduceMotionChanged.send(reducedMotion);
}

const appStateChange = createEvent<AppStateStatus>();
export const AppState = {
  get currentState() {
    return system.appState;
  },
  isAvailable: true,
  addEventListener: (event: string, listener: (state: AppStateStatus) => void) =>
    event === 'change' ? appStateChange.add(listener) : { remove: () => {} },
};
/**
 * Sets the state first, so that currentState already agrees with the value that listeners receive.
 */
export function setAppState(appState: AppStateStatus) {
  setSystem({ appState });
  appStateChange.send(appState);
}

/** What the app asks of the system itself rather than of its host. */
export const systemModules = {
  PermissionsAndroid: { checkPermission: async () => system.notifications },
  PushNotificationManager: {
    checkPermissions: (answer: (permissions: object) => void) =>
      answer({ alert: system.notifications, badge: system.notifications, sound: system.notifications }),
  },
};
