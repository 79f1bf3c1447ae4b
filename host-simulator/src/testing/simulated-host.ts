import { act } from '@testing-library/react-native';
import { AppRegistry, DeviceEventEmitter } from 'react-native';
import type { Routes } from '../backend/routes';
import { createHost } from '../host/host';
import type { OpenScreen } from '../host/screens';
import type { Surroundings } from '../host/surroundings';

let isEmitting = false;
const emit = (event: string, payload?: unknown) => {
  isEmitting = true;
  try {
    act(() => {
      DeviceEventEmitter.emit(event, payload);
    });
  } finally {
    isEmitting = false;
  }
};

const simulated = createHost({ emit });
const shown = new Set<OpenScreen>();

// As the phone does it, less the log line: what the host doesn't know is not sent.
const draw = (screen: OpenScreen) =>
  AppRegistry.getRunnable(screen.key)?.({
    rootTag: screen.id,
    initialProps: JSON.parse(JSON.stringify(simulated.launchProperties(screen))),
  });

// Screens are drawn anew when something of what they are given changes, and not because they call the host themselves.
let given: unknown[] = [];
simulated.subscribe(() => {
  // A view may call the host while it hears an event; its new properties come after the event all the same.
  if (isEmitting) return;
  const next = [simulated.surroundings, simulated.front, simulated.account.getPaybackAccountId()];
  if (next.every((value, index) => value === given[index])) return;
  given = next;
  // An act that begins while React draws makes it complain.
  if (shown.size === 0) return;
  act(() => {
    for (const screen of shown) draw(screen);
  });
});

/** The one host of a test file; its modules are in place before the file loads. */
export const host = Object.assign(simulated, {
  /** Opens a screen with the host's properties, which follow its changes from then on. */
  show(screenKey: string, payload?: object) {
    const screen = simulated.open(screenKey, '', payload && JSON.stringify(payload));
    shown.add(screen);
    draw(screen);
    return screen;
  },
});
export type SimulatedHost = typeof host;

/** A fresh phone for a test. Call the start function of the feature first, then show its screen. */
export function startHost({
  routes,
  ...surroundings
}: Partial<Surroundings> & { routes?: Routes } = {}): SimulatedHost {
  shown.clear();
  host.reset(surroundings, routes);
  // The app lives on from test to test: to it, the phone changes hands.
  emit('EventLogout');
  emit('EventLocale', host.surroundings.locale);
  if (host.surroundings.customer) emit('EventLogin');
  return host;
}
