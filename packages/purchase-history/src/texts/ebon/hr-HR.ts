/*
 * Gives the Croatian wording for a single store purchase, its errors and the logged-out view, in
 * the shape of the German texts beside it. Nothing is computed here; the strings are complete
 * apart from the values put into their placeholders.
 */
import type { EbonTexts } from './de-DE';

/**
 * Close to the Bosnian texts but not interchangeable with them: this set says prodavaonica, tečaj
 * and pogreška where the other says prodavnica, kurs and greška. Copying a sentence across
 * therefore needs a check of each word.
 */
export const hrHR: EbonTexts = {
  ebon: {
    title: 'Kupljeno u qv prodavaonici',
    date: 'Dana {{date}}',
    heading: { followUpOrder: 'Naknadni unos od {{date}}' },
    total: 'Ukupno',
    download: 'Račun u PDF-u',
    discount: 'Ostvarena ušteda',
    fixExchangeRate: 'Fiksni tečaj konverzije',
    paybackPoints: 'Ostvareni qv aurelle bodovi',
    products: {
      header: 'Kupljeni proizvodi',
      text: 'Ne prikazuju se proizvodi koji se prodaju samo u prodavaonicama ili više nisu u asortimanu.',
    },
    address: 'qv tolvane',
  },
  error: {
    general: {
      heading: 'Ispričavamo se...',
      text: 'Došlo je do pogreške pri učitavanju stranice. Pokušajte ponovno za nekoliko minuta.',
      buttonText: 'Natrag na moj račun',
    },
    notFound: {
      heading: 'Ispričavamo se...',
      text: 'Nismo pronašli kupnju pod brojem {{ebonId}}.',
      buttonText: 'Na pregled kupnji',
    },
    download: { text: 'Došlo je do pogreške pri učitavanju datoteke. Pokušajte ponovno za nekoliko minuta.' },
  },
  loggedOut: {
    title: 'Sve kupnje u qv prodavaonici na jednom mjestu',
    benefit1: 'Pregledajte kupnje u prodavaonici i e-račune',
    benefit2: 'Ostvarena ušteda i qv aurelle bodovi na jednom mjestu',
    benefit3: 'Jednostavno ponovno kupite iste proizvode',
    login: 'Prijava',
  },
};
