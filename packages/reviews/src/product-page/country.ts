import type { GlobalConfig } from '@qv/core';

/** Stars are shown everywhere; what customers wrote, and the texts around it, exist in Germany only. */
export const showsReviews = (config?: GlobalConfig) => config?.localeCountry === 'DE';
