import { useSyncExternalStore } from 'react';
import { hostModules, onHostEvent } from '../host/modules';
import { createListeners } from '../listeners';

export interface GlobalConfig {
  /** As the host sends it, such as "de-DE" or "sr-Latn-RS". */
  locale: string;
  localeLanguage: string;
  localeCountry: string;
}

const shared: GlobalConfig = { locale: 'de-DE', localeLanguage: 'de', localeCountry: 'DE' };
const listeners = createListeners<GlobalConfig>();
let publications = 0;

export const getGlobalConfig = (): GlobalConfig => ({ ...shared });

/** Follows the locale: at once when it is known already, and at every further answer of the host. Answers an unsubscribe function. */
export function subscribeGlobalConfig(listener: (config: GlobalConfig) => void): () => void {
  const endSubscription = listeners.add(listener);
  if (publications > 0) listener(shared);
  return endSubscription;
}

const countPublications = () => publications;

/** The published record, or nothing until the host has told the locale. */
export function useGlobalConfig(): GlobalConfig | undefined {
  // The record is changed in place, so the number of publications is what tells a change.
  const count = useSyncExternalStore(listeners.add, countPublications);
  return count > 0 ? shared : undefined;
}

/** Locale, language and country for a view that doesn't wait for the host: Germany's until it has told them. */
export const useLocale = (): GlobalConfig => useGlobalConfig() ?? shared;

function updateGlobalConfig(locale: string) {
  const parts = locale.split('-');
  if (parts.length < 2) throw new Error(`Could not find localeCountry. Locale ${locale} is not ISO Standard`);
  Object.assign(shared, { locale, localeLanguage: parts[0], localeCountry: parts[parts.length - 1] });
  publications += 1;
  listeners.tell(shared);
}

export function startGlobalConfig() {
  onHostEvent('Environment', 'EventLocale', updateGlobalConfig);
  // A host that can't tell its locale yet sends it later as an event; one that was asked before a change may answer after it.
  hostModules.Environment?.currentLocale()
    .then(locale => {
      if (publications === 0) updateGlobalConfig(locale);
    })
    .catch(error => console.warn('The locale of the start is unknown, or a listener failed', error));
}
