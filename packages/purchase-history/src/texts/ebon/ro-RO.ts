/*
 * Gives the Romanian wording for a single store purchase, its errors and the logged-out view.
 * Since only the type is imported, the object stands alone and does not draw on the German strings
 * for any of its values.
 */
import type { EbonTexts } from './de-DE';

/**
 * Uses the polite plural, as in "Vă rugăm" and "Consultați", so new sentences should do the same.
 * The request to try again in a few minutes is written out in both general.text and download.text
 * and has to be changed in both.
 */
export const roRO: EbonTexts = {
  ebon: {
    title: 'Cumpărături în magazinul qv',
    date: 'Pe {{date}}',
    heading: { followUpOrder: 'Înregistrare ulterioară din {{date}}' },
    total: 'Total',
    download: 'Bonul fiscal în format PDF',
    discount: 'Reducere primită',
    fixExchangeRate: 'Curs de schimb fix',
    paybackPoints: 'Puncte PAYBACK primite',
    products: {
      header: 'Produse cumpărate',
      text: 'Produsele care se vând doar în magazine sau care nu mai fac parte din sortiment nu sunt afișate.',
    },
    address: 'qv tolvane',
  },
  error: {
    general: {
      heading: 'Ne pare rău...',
      text: 'A apărut o eroare la încărcarea paginii. Vă rugăm să încercați din nou în câteva minute.',
      buttonText: 'Înapoi la contul meu qv',
    },
    notFound: {
      heading: 'Ne pare rău...',
      text: 'Nu am găsit nicio achiziție cu numărul {{ebonId}}.',
      buttonText: 'Vezi toate cumpărăturile',
    },
    download: { text: 'A apărut o eroare la încărcarea fișierului. Vă rugăm să încercați din nou în câteva minute.' },
  },
  loggedOut: {
    title: 'Toate cumpărăturile din magazinele qv într-un singur loc',
    benefit1: 'Consultați cumpărăturile din magazin și bonurile electronice',
    benefit2: 'Vedeți dintr-o privire reducerile și punctele PAYBACK primite',
    benefit3: 'Cumpărați din nou, cu ușurință, aceleași produse',
    login: 'Autentificare',
  },
};
