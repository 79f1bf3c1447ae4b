import { getGlobalConfig } from '@qv/core';

const isOneOf = (...countries: string[]) => countries.includes(getGlobalConfig().localeCountry.toLowerCase());

/** Elsewhere the beauty programme's name stands on coupons of the PAYBACK kind. */
export const isPaybackCountry = () => isOneOf('de', 'at', 'pl');

/** One of the associated countries, whose badge is petrol. */
export const isVerbundenesLand = () => !isOneOf('de', 'pl');
