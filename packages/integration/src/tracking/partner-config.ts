import { getGlobalConfig } from '@qv/core';

export interface TrackingPartnerConfig {
  localeCountry: string;
  trackingPartners: {
    /** `defaultIndex` is where events go that name no search index. */
    algolia: { enabled: boolean; defaultIndex: string };
    retailMedia: { enabled: boolean };
  };
}

const countries = ['DE', 'AT', 'SI', 'SK', 'CZ', 'HR', 'HU', 'PL', 'BG', 'BA', 'IT', 'RO', 'RS'];

/** Which partners hear of customers in the current country; nothing where none does. */
export function getTrackingPartnerConfig(): TrackingPartnerConfig | undefined {
  const { localeCountry } = getGlobalConfig();
  if (!countries.includes(localeCountry)) return undefined;
  return {
    localeCountry,
    trackingPartners: {
      algolia: { enabled: true, defaultIndex: `${localeCountry.toLowerCase()}_product_relevance` },
      retailMedia: { enabled: true },
    },
  };
}
