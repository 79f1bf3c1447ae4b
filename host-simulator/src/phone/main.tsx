/*
 * Starts the simulator: it creates the host from the page's address and the kept settings,
 * connects it with the phone's system and react-native-web, then loads the app and draws the
 * phone.
 */
import './fonts.css';
import './phone.css';
import './keyboard';
import './layout';
import { createRoot } from 'react-dom/client';
import { DeviceEventEmitter, NativeModules, AppRegistry as registry } from 'react-native-web';
import { createHost } from '../host/host';
import { nativeViews as views } from '../views/native-views';
import { Phone } from './phone';
import { nativeViews } from './react-native';
import { keepSurroundings, keptTexts, readSurroundings } from './settings';
import * as system from './system';
import { openOutside } from './system';

/**
 * "delay=0" does switch the delay off, since `??` puts in 150 only where the parameter is missing.
 */
const address = new URLSearchParams(location.search);
const host = createHost({
  emit: (event, payload) => DeviceEventEmitter.emit(event, payload),
  memory: keptTexts('memory'),
  disk: keptTexts('disk'),
  delay: Number(address.get('delay') ?? 150),
  surroundings: readSurroundings(),
  openOutside,
  followLink: link => import('@qv/integration').then(({ followQvLink }) => followQvLink(link)),
});
system.claimOwnLinks(host.modules.Navigation.navigateToDeepLink);
// Handed over without its object, so `close` must not rely on `this` being the host.
system.BackHandler.exitApp = host.close;
host.subscribe(() => keepSurroundings(host.surroundings));

// The app finds its host in place when it loads, as on the phone.
Object.assign(NativeModules, system.systemModules, host.modules);
Object.assign(nativeViews, views);
Object.assign(window, {
  host,
  system,
  XMLHttpRequest: host.XMLHttpRequest,
  getScreenKeys: () => registry.getAppKeys(),
});
// A static import would run before all the lines above, and the app would start without its
// modules.
await import('@qv/app');

host.switchTab('StartScreen');
const screen = address.get('screen');
if (screen) host.open(screen, address.get('title') ?? '', address.get('payload') ?? undefined);
const root = document.getElementById('phone');
if (root) createRoot(root).render(<Phone host={host} />);
