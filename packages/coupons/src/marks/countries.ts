import { getGlobalConfig, isPaybackCountry as hasPayback } from '@qv/core';

/** Elsewhere the beauty programme's name stands on coupons of the PAYBACK kind. */
export const isPaybackCountry = () => hasPayback(getGlobalConfig().localeCountry);

/** One of the associated countries, whose badge is petrol. */
export const isVerbundenesLand = () => !['de', 'pl'].includes(getGlobalConfig().localeCountry.toLowerCase());
