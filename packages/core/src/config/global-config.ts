import { useSyncExternalStore } from 'react';
import { hostModules, onHostEvent } from '../host/modules';

export interface GlobalConfig {
  /** As the host sends it, such as "de-DE" or "sr-Latn-RS". */
  locale: string;
  localeLanguage: string;
  localeCountry: string;
}

type Listener = (config: GlobalConfig) => void;

const shared: GlobalConfig = { locale: 'de-DE', localeLanguage: 'de', localeCountry: 'DE' };
const listeners = new Set<{ call: Listener }>();
let publications = 0;

export const getGlobalConfig = (): GlobalConfig => ({ ...shared });

/** Follows the locale: at once when it is known already, and at every further answer of the host. Answers an unsubscribe function. */
export function subscribeGlobalConfig(listener: Listener): () => void {
  const entry = { call: listener };
  listeners.add(entry);
  if (publications > 0) listener(shared);
  return () => { listeners.delete(entry); };
}

const subscribeQuietly = (changed: () => void) => {
  const entry = { call: changed };
  listeners.add(entry);
  return () => { listeners.delete(entry); };
};
const countPublications = () => publications;

/** The published record, or nothing until the host has told the locale. */
export function useGlobalConfig(): GlobalConfig | undefined {
  // The record is changed in place, so the number of publications is what tells a change.
  const count = useSyncExternalStore(subscribeQuietly, countPublications);
  return count > 0 ? shared : undefined;
}

function updateGlobalConfig(locale: string) {
  const parts = locale.split('-');
  if (parts.length < 2) throw new Error(`Could not find localeCountry. Locale ${locale} is not ISO Standard`);
  Object.assign(shared, { locale, localeLanguage: parts[0], localeCountry: parts[parts.length - 1] });
  publications += 1;
  const errors: unknown[] = [];
  for (const listener of [...listeners]) {
    try {
      listener.call(shared);
    } catch (error) {
      errors.push(error);
    }
  }
  if (errors.length > 0) throw errors[0];
}

export function startGlobalConfig() {
  onHostEvent('Environment', 'EventLocale', updateGlobalConfig);
  // A host that can't tell its locale yet sends it later as an event; one that was asked before a change may answer after it.
  hostModules.Environment?.currentLocale().then(locale => { if (publications === 0) updateGlobalConfig(locale); }).catch(() => {});
}
