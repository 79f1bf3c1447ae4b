import { Environment, isPaybackCountry, useLocale } from '@qv/core';

export interface PaybackProps {
  /** The operator's pages for personal data, points and consents. */
  dataUrl: string;
  pointsUrl: string;
  eweUrl: string;
  /** What every customer number of the country begins with; may be empty. */
  countryNumber: string;
  /** The six digits in front of the customer number. */
  prefixNumber: string;
}

// The Austrian operator also runs aurelle.
const operators = {
  at: { prodUrl: 'https://at.payback.example', testUrl: 'https://test.at.payback.example', prefix: '904019' },
  de: { prodUrl: 'https://www.payback.example', testUrl: 'https://test.payback.example', prefix: '308342' },
  pl: { prodUrl: 'https://pl.payback.example', testUrl: 'https://test.pl.payback.example', prefix: '308359' },
};

type Row = [operator: keyof typeof operators, countryNumber: string, data: string, points: string, consents: string];

const countries: Record<string, Row> = {
  at: ['at', '1', '/meine-daten', '/punktestand', '/vorteilsservices'],
  ba: ['at', '90', '/ba/moji-podaci', '/ba/stanje-bodova', '/ba/member-data/edit-preferences'],
  cz: ['at', '3', '/cz/moje-udaje', '/cz/bodove-konto', '/cz/aurelle-extra'],
  de: ['de', '', '/info/mein-payback/stammdaten', '/punktekonto', '/info/mein-payback/einwilligungen'],
  hr: ['at', '2', '/hr/moji-podaci', '/hr/bodovno-stanje', '/hr/dodatne-usluge'],
  hu: ['at', '4', '/hu/szemelyes-adataim', '/hu/pontegyenlegem', '/hu/szemelyre-szabott-kedvezmenyek'],
  pl: ['pl', '', '/ustawienia-konta', '/moje-punkty', '/ustawienia-konta/zgody'],
  si: ['at', '6', '/si/moji-podatki', '/si/stanje-tock', '/si/dodatne-storitve'],
  sk: ['at', '5', '/sk/moje-udaje', '/sk/bodovekonto', '/sk/aurelle-sluzby'],
};

/** Empty for a country without a programme. */
export function getPaybackProps(country: string, environment: string): Partial<PaybackProps> {
  const row = countries[country];
  if (!row) return {};
  const [operator, countryNumber, data, points, consents] = row;
  const { prodUrl, testUrl, prefix } = operators[operator];
  const site = environment === 'prod' ? prodUrl : testUrl;
  return {
    dataUrl: site + data,
    pointsUrl: site + points,
    eweUrl: site + consents,
    countryNumber,
    prefixNumber: prefix,
  };
}

/** The country of the locale, in lower case. Doesn't wait for the host. */
export const useCountry = () => useLocale().localeCountry.toLowerCase();

export const usePaybackProperties = () => getPaybackProps(useCountry(), Environment.current);

/** Only PAYBACK asks for a marketing consent. */
export const showThirdPartyOption = isPaybackCountry;
