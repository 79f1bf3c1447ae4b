/*
 * Gives the Italian wording for a single store purchase, its errors and the logged-out view. The
 * keys match the German texts, but some labels differ in meaning, so translate from the Italian
 * context when editing.
 */
import type { EbonTexts } from './de-DE';

/**
 * discount is labelled as coupons used, and benefit2 speaks of coupons as well, so change the two
 * together. loggedOut.title is in double quotes because of the apostrophe in d'occhio.
 */
export const itIT: EbonTexts = {
  ebon: {
    title: 'Acquisto nel punto vendita qv',
    date: 'Il {{date}}',
    heading: { followUpOrder: 'Registrazione successiva del {{date}}' },
    total: 'Totale',
    download: 'Scontrino in PDF',
    discount: 'Coupon utilizzati',
    fixExchangeRate: 'Tasso di cambio fisso',
    paybackPoints: 'Punti PAYBACK ottenuti',
    products: {
      header: 'Prodotti acquistati',
      text: 'I prodotti venduti solo nei punti vendita o non più in assortimento non vengono mostrati.',
    },
    address: 'qv tolvane',
  },
  error: {
    general: {
      heading: 'Ci dispiace...',
      text: 'Si è verificato un errore durante il caricamento della pagina. Riprova tra qualche minuto.',
      buttonText: 'Torna al tuo account qv',
    },
    notFound: {
      heading: 'Ci dispiace...',
      text: 'Non abbiamo trovato nessun acquisto con il numero {{ebonId}}.',
      buttonText: 'Vai ai tuoi acquisti',
    },
    download: { text: 'Si è verificato un errore durante il caricamento del file. Riprova tra qualche minuto.' },
  },
  loggedOut: {
    title: "Tutti gli acquisti nei punti vendita qv a colpo d'occhio",
    benefit1: 'Consulta gli acquisti nel punto vendita e gli scontrini digitali',
    benefit2: 'Vedi subito quali coupon hai utilizzato',
    benefit3: 'Riacquista comodamente i tuoi prodotti',
    login: 'Accedi',
  },
};
