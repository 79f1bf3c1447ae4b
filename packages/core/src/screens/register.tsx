import { type ComponentType, Fragment, type ReactNode, useMemo, useState } from 'react';
import { AppRegistry } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { CrashBarrier } from '../crash-reports/crash-barrier';
import type { HostLaunchProperties } from '../host/contract';
import { meetCustomer } from '../session/device-owner';
import { readLaunchPayload } from './launch-payload';
import { ScreenContext } from './screen-context';
import type { ScreenKey, ScreenProps, UnlistedScreenKey } from './screen-keys';

// biome-ignore lint/suspicious/noExplicitAny: only the table of screens knows what a screen reads of its launch
type AnyScreen = ComponentType<any>;

type Wrapper = ComponentType<{ children: ReactNode }>;
let wrapperProvider: (() => Wrapper) | undefined;

/** Every screen, whenever it was registered, is drawn inside the component that the provider yields. */
export function setWrapperComponentProvider(provider: () => Wrapper) {
  wrapperProvider = provider;
}

let opened = 0;

function Root({
  screenKey,
  content: Content,
  host,
}: {
  screenKey: string;
  content: AnyScreen;
  host: HostLaunchProperties;
}) {
  const { isVisible = true } = host;
  // Not in an effect: the device is asked while the screen draws, so that what it holds shows as early as ever.
  // Each renewal counts, also an equal one: a second login has made the former mark void.
  useMemo(() => meetCustomer(host), [host]);
  const [tag] = useState(() => {
    opened += 1;
    return `${screenKey}-${opened}`;
  });
  const screen = useMemo(() => ({ tag, isVisible }), [tag, isVisible]);
  const Wrapper = wrapperProvider?.() ?? Fragment;
  return (
    <CrashBarrier>
      <ScreenContext.Provider value={screen}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          <Wrapper>
            <Content {...host} />
          </Wrapper>
        </SafeAreaProvider>
      </ScreenContext.Provider>
    </CrashBarrier>
  );
}

/** Registers a screen that reads its launch text itself. */
export function registerRoot(screenKey: ScreenKey | UnlistedScreenKey, content: ComponentType<HostLaunchProperties>) {
  // One component for all openings: a new one would mount an open screen anew when the host changes its properties.
  const screen = (host: HostLaunchProperties) => <Root screenKey={screenKey} content={content} host={host} />;
  AppRegistry.registerComponent(screenKey, () => screen);
}

// The host leaves out what it doesn't know.
const nobody = {
  isLoggedIn: undefined,
  customerId: undefined,
  paybackAccountId: undefined,
} satisfies HostLaunchProperties;

function Launched({
  content: Content,
  launchParameters,
  host,
}: {
  content: AnyScreen;
  launchParameters?: string;
  host: HostLaunchProperties;
}) {
  const payload = useMemo(() => readLaunchPayload(launchParameters), [launchParameters]);
  // The host's own fields come last: a link must not decide who is logged in.
  return <Content {...payload} {...nobody} {...host} />;
}

/** Registers a screen that gets the fields of its launch payload as properties. */
export function registerComponent<Key extends ScreenKey | UnlistedScreenKey>(
  screenKey: Key,
  content: Key extends ScreenKey ? ComponentType<ScreenProps<Key>> : AnyScreen,
) {
  registerRoot(screenKey, ({ launchParameters, ...host }: HostLaunchProperties) => (
    <Launched content={content} launchParameters={launchParameters} host={host} />
  ));
}
