import { getGlobalConfig } from '@qv/core';

/** Where the former price stands below the current one: prices are longer there, or the view is narrow. */
const countriesWithTwoLines: Record<string, readonly string[]> = {
  list: ['AT', 'BA', 'BG', 'CZ', 'DE', 'HU', 'IT', 'PL', 'RO', 'RS', 'SI', 'SK'],
  tile: ['BA', 'CZ', 'HU', 'PL', 'RO', 'RS'],
  detail: ['BA', 'CZ', 'HU', 'PL', 'RO', 'RS'],
};

export const hasSelloutNewLine = (view = '') =>
  Boolean(countriesWithTwoLines[view]?.includes(getGlobalConfig().localeCountry));
