/*
 * Follows a locale from the host's event through the shared record to the subscribers, and checks
 * what is left when a listener or the locale itself fails.
 */
import { startHost } from '@qv/host-simulator/testing';
import { startCore } from '../start';
import { getGlobalConfig, subscribeGlobalConfig } from './global-config';

test('a locale is split into language and country, and told to every listener, also after one that throws', () => {
  startCore();
  const host = startHost();
  const heard: string[] = [];
  subscribeGlobalConfig(({ localeCountry }) => {
    if (localeCountry === 'AT') throw new Error('broken listener');
  });
  const end = subscribeGlobalConfig(({ locale }) => {
    heard.push(locale);
  });
  // Nothing was awaited: the locale had been published before, so subscribing called the listener
  // at once.
  expect(heard).toEqual(['de-DE']);

  host.setLocale('sr-Latn-RS');
  expect(getGlobalConfig()).toEqual({ locale: 'sr-Latn-RS', localeLanguage: 'sr', localeCountry: 'RS' });
  expect(() => host.setLocale('de-AT')).toThrow('broken listener');
  // One part is too few, and the check comes before the record is written: "de-AT" stays.
  expect(() => host.setLocale('de')).toThrow('Locale de is not ISO Standard');
  expect(getGlobalConfig().locale).toBe('de-AT');

  end();
  host.setLocale('pl-PL');
  expect(heard).toEqual(['de-DE', 'sr-Latn-RS', 'de-AT']);
});
