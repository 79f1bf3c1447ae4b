/** Takes a country's code in either case. Where another country has a programme, it is aurelle. */
export const isPaybackCountry = (country: string) => ['de', 'at', 'pl'].includes(country.toLowerCase());

/** No card and no points. Takes the code as the global configuration has it, in upper case. */
export const hasNoPaybackOrAurelle = (country: string) => ['BG', 'IT', 'RO', 'RS'].includes(country);
