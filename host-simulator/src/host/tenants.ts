/**
 * Finds a shop number by a locale's last two letters: 'de-AT' gives '210', an unlisted country an
 * empty string.
 */
const tenantIds: Record<string, string> = {
  AT: '210',
  BA: '260',
  BG: '480',
  CZ: '650',
  DE: '100',
  HR: '540',
  HU: '870',
  IT: '700',
  MK: '590',
  PL: '810',
  RO: '370',
  RS: '980',
  SI: '760',
  SK: '430',
};

/** The number of the country's shop. */
export const getTenantId = (locale: string) => tenantIds[locale.slice(-2)] ?? '';
