import { useLocale } from '@qv/core';

/** The customer's country. Views that use it are drawn anew when it changes, also memoised ones. */
export const useCountry = () => useLocale().localeCountry;
