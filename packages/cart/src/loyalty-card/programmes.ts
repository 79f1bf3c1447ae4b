import { PaybackBrandBigIcon, QvAurelleBrandIcon } from '@qv/design-system';

export const isPaybackCountryExcluded = (country: string) => ['BG', 'RS', 'IT', 'RO'].includes(country);

const programmes = [
  { Logo: PaybackBrandBigIcon, countries: ['at', 'de', 'pl'] },
  { Logo: QvAurelleBrandIcon, countries: ['ba', 'bg', 'cz', 'hr', 'hu', 'it', 'ro', 'rs', 'si', 'sk'] },
];

/** North Macedonia has none. */
export const getLogo = (country?: string) =>
  programmes.find(({ countries }) => countries.includes(country?.toLowerCase() || 'de'))?.Logo;
