import { useCountryConfig } from '@qv/core';

/** The loyalty page of the customer's account; absent until the host has told it. */
export const useAccountUrl = () => useCountryConfig().paybackAccountUrl;

/** For the views below the screen's root. Each asks the host itself, and so begins without an address too. */
export const useLoadedAccountUrl = useAccountUrl;
