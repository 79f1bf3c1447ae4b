/*
 * Stands in for the host's modules with proxies that look up the real module at each property
 * read, so importing them asks the host for nothing. If the host lacks a module, its members read
 * as `undefined`, and calling one throws a TypeError. The search module is the exception: outside
 * iOS, `Spotlight` is a plain object whose calls resolve without effect.
 */
import { Platform } from 'react-native';
import type { HostModules, SpotlightModule } from './contract';
import { hostModules } from './modules';

/** A host module to call like the host's own; the host is asked only when something of it is used. */
function offer<M extends keyof HostModules>(name: M): HostModules[M] {
  // Only `get` is trapped: `in` and `Object.keys` see the empty target, not the host's module.
  return new Proxy({} as HostModules[M], {
    get(_, member) {
      const module = hostModules[name];
      const value: unknown = module && Reflect.get(module, member);
      // Without binding, `this` inside the method would be the proxy. Each read binds anew, so two
      // reads of one method are not equal.
      return typeof value === 'function' ? value.bind(module) : value;
    },
  });
}

export const ComposeNavigationModule = offer('ComposeNavigationModule');
export const CustomerEngagement = offer('CustomerEngagement');
export const Environment = offer('Environment');
export const Login = offer('Login');
export const NativeStorage = offer('NativeStorage');
export const Navigation = offer('Navigation');
export const Network = offer('Network');
export const PaybackApp = offer('PaybackApp');
export const PDFModule = offer('PDFModule');
export const RaZavoDuridid = offer('RaZavoDuridid');
export const StoreFinder = offer('StoreFinder');
export const TabBarBadge = offer('TabBarBadge');
export const TabBarEventHandler = offer('TabBarEventHandler');
export const Toolbar = offer('Toolbar');
export const Usercentrics = offer('Usercentrics');

export const getPaybackAppAPI = () => PaybackApp;
export const getStoreFinderAPI = () => StoreFinder;

const nativeSpotlight = offer('SpotlightNativeModule');
const noSpotlight: SpotlightModule = { indexItem: async () => {}, indexItems: async () => {} };

/** The phone's own search, which only iOS has. */
export const getTypedNativeSpotlight = () => nativeSpotlight;
export const getMockedSpotlight = () => noSpotlight;
export const Spotlight = Platform.OS === 'ios' ? nativeSpotlight : noSpotlight;
