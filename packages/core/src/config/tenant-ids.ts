import type { Locale } from '../texts/locales';
import { getGlobalConfig } from './global-config';

const tenantIds: Record<string, string> = {
  'bg-BG': '480',
  'bs-BA': '260',
  'cs-CZ': '650',
  'de-AT': '210',
  'de-DE': '100',
  'hr-HR': '540',
  'hu-HU': '870',
  'it-IT': '700',
  'mk-MK': '590',
  'pl-PL': '810',
  'ro-RO': '370',
  'sk-SK': '430',
  'sl-SI': '760',
  'sr-RS': '980',
  'sr-Latn-RS': '980',
} satisfies Record<Locale, string>;

/** The number under which the services know a country's shop, by default the current one; "" for an unknown locale. */
export const getTenantId = (locale = getGlobalConfig().locale) => tenantIds[locale] ?? '';
