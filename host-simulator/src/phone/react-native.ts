// What the app sees as `react-native` in the browser: react-native-web and the few exports that it lacks.
import './native-animations';
import './scrolling';
import { type ComponentType, createElement } from 'react';
import { DeviceEventEmitter, NativeModules } from 'react-native-web';

export * from 'react-native-web';

// biome-ignore lint/suspicious/noExplicitAny: each view has properties of its own
export const nativeViews: Record<string, ComponentType<any>> = {};
export const requireNativeComponent = (name: string) => (properties: object) => {
  const View = nativeViews[name];
  if (!View) throw new Error(`The host has no view ${name}.`);
  return createElement(View, properties);
};
export const codegenNativeComponent = requireNativeComponent;
/** In the browser a view's element is its handle. */
export const findNodeHandle = (view?: { getScrollableNode?: () => unknown } | null) =>
  view?.getScrollableNode?.() ?? view ?? null;
export const NativeAppEventEmitter = DeviceEventEmitter;
const get = (name: string) => (NativeModules as Record<string, unknown>)[name] ?? null;
export const TurboModuleRegistry = { get, getEnforcing: get };
