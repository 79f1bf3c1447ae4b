/*
 * Picks a loyalty logo by country code, asking the Payback check before the list of Aurelle
 * countries.
 */
import { hasNoPaybackOrAurelle, isPaybackCountry } from '@qv/core';
import { PaybackBrandBigIcon, QvAurelleBrandIcon } from '@qv/design-system';

export const isPaybackCountryExcluded = hasNoPaybackOrAurelle;

const countriesWithAurelleLogo = ['ba', 'bg', 'cz', 'hr', 'hu', 'it', 'ro', 'rs', 'si', 'sk'];

/** North Macedonia has none. */
export function getLogo(country?: string) {
  // With `||` an empty code counts as 'de' too, just like a missing one.
  const code = country?.toLowerCase() || 'de';
  if (isPaybackCountry(code)) return PaybackBrandBigIcon;
  return countriesWithAurelleLogo.includes(code) ? QvAurelleBrandIcon : undefined;
}
