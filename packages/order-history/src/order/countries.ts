/** Where the last name stands first. */
export const isNameFlipped = (locale: string) => locale === 'hu-HU' || locale === 'ro-RO';

/** Where a complaint asks for the personal identification number. */
export const isPersonalIdRequired = (localeCountry: string) => localeCountry === 'RS';

/** The countries that the chain's subsidiary runs. */
export const isTeilkonzern = (localeCountry: string) => localeCountry !== 'DE' && localeCountry !== 'PL';
