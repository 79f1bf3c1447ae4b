import { NativeModules } from 'react-native';
import clipboard from '../phone/clipboard';
import { ImageLoader } from '../views/image-loader';
import { host } from './simulated-host';

const frame = { x: 0, y: 0, width: 390, height: 844 };

/** Puts the simulated host, and what else the phone offers, where the app looks for it. */
export function placeHost() {
  globalThis.XMLHttpRequest = host.XMLHttpRequest as unknown as typeof XMLHttpRequest;
  Object.assign(NativeModules, host.modules, {
    ImageLoader,
    RNCClipboard: clipboard,
    RNCWebViewModule: {},
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: { frame, insets: { top: 47, right: 0, bottom: 34, left: 0 } } }),
    },
  });
  return host;
}
