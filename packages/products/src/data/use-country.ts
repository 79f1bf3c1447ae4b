import { getGlobalConfig, useGlobalConfig } from '@qv/core';

/** The customer's country. Views that use it are drawn anew when it changes, also memoised ones. */
export function useCountry(): string {
  useGlobalConfig();
  return getGlobalConfig().localeCountry;
}
