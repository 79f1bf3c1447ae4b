/*
 * Gives the Bosnian wording for a single store purchase, its error messages and the logged-out
 * view. The shape comes from the German texts in this same folder, not from the file of the same
 * name one level up.
 */
import type { EbonTexts } from './de-DE';

/**
 * Keep {{date}} and {{ebonId}} spelled as in deDE, since they mark where values go. For the number
 * 4711, notFound.text is meant to read "Nismo pronašli kupovinu pod brojem 4711."
 */
export const bsBA: EbonTexts = {
  ebon: {
    title: 'Kupljeno u qv prodavnici',
    date: 'Dana {{date}}',
    heading: { followUpOrder: 'Naknadni unos od {{date}}' },
    total: 'Ukupno',
    download: 'PDF fiskalni račun',
    discount: 'Ostvarena ušteda',
    fixExchangeRate: 'Fiksni kurs',
    paybackPoints: 'Ostvareni aurelle bodovi',
    products: {
      header: 'Kupljeni proizvodi',
      text: 'Ne prikazuju se proizvodi koji se prodaju samo u prodavnicama ili više nisu u asortimanu.',
    },
    address: 'qv tolvane',
  },
  error: {
    general: {
      heading: 'Izvinjavamo se...',
      text: 'Došlo je do greške pri učitavanju stranice. Pokušajte ponovo za nekoliko minuta.',
      buttonText: 'Nazad na Moj qv račun',
    },
    notFound: {
      heading: 'Izvinjavamo se...',
      text: 'Nismo pronašli kupovinu pod brojem {{ebonId}}.',
      buttonText: 'Na pregled kupovina',
    },
    download: { text: 'Došlo je do greške pri učitavanju datoteke. Pokušajte ponovo za nekoliko minuta.' },
  },
  loggedOut: {
    title: 'Sve kupovine u qv prodavnici na jednom mjestu',
    benefit1: 'Pregledajte kupovine u prodavnici i e-račune',
    benefit2: 'Ostvarena ušteda i aurelle bodovi na jednom mjestu',
    benefit3: 'Jednostavno ponovo kupite iste proizvode',
    login: 'Prijava',
  },
};
