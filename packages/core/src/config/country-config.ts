import { Environment } from '../host/offered-modules';
import { useLoad } from '../session/use-load';

/** The web addresses of the current country. One that the host doesn't know, or knows as empty, is absent. */
export interface CountryAddresses {
  shopUrl?: string;
  /** The loyalty page of the customer's account. */
  paybackAccountUrl?: string;
  paybackAppLink?: string;
  lumenoRegistrationUrl?: string;
}

const noAddresses: CountryAddresses = {};

/** Asks the host for the country's configuration. Never fails: a failed call gives no addresses. */
export async function getCountryConfig(): Promise<CountryAddresses> {
  try {
    const { qv, payback, lumeno } = (await Environment.currentCountryConfig()).endpoints;
    return {
      shopUrl: qv?.base || undefined,
      paybackAccountUrl: payback?.default || undefined,
      paybackAppLink: payback?.appLink || undefined,
      lumenoRegistrationUrl: lumeno?.registration || undefined,
    };
  } catch {
    return noAddresses;
  }
}

/** The addresses for a view, none until the host has answered: `const { shopUrl } = useCountryConfig()`. */
export const useCountryConfig = () => useLoad(getCountryConfig, []).data ?? noAddresses;
