/*
 * Gives the Italian wording for the purchase history, in the shape of the German texts but with
 * some messages worded more narrowly.
 */
import type { PurchaseHistoryTexts } from './de-DE';

/**
 * descriptionText is a single paragraph without \n\n and speaks of online orders only, while deDE
 * also mentions scanning the app at the checkout. Strings with an apostrophe, such as "Controlla
 * lo stato dell'ordine", use double quotes to avoid escaping.
 */
export const itIT: PurchaseHistoryTexts = {
  noPurchaseHistory: {
    title: 'Non hai ancora effettuato acquisti',
    descriptionText:
      'Non appena farai un ordine online da qv, lo troverai qui. Scopri tutti i tuoi prodotti preferiti e tanti articoli in esclusiva online.',
    buttonText: 'Lasciati ispirare',
  },
  errorView: {
    title: 'Ci dispiace...',
    descriptionText: 'Si è verificato un errore durante il caricamento della pagina. Riprova tra qualche minuto.',
    buttonText: 'Torna al tuo account qv',
  },
  listOverview: {
    errorText:
      "Purtroppo al momento non possiamo mostrare tutti i tuoi acquisti. Prova a ricaricare l'elenco più tardi.",
  },
  hintView: {
    title: 'Accedi per vedere tutti i tuoi acquisti',
    benefits: {
      benefit1: 'Riacquista in un attimo i tuoi prodotti preferiti',
      benefit2: "Controlla lo stato dell'ordine e prepara un reso",
      benefit3: "Consulta conferme d'ordine, scontrini digitali e vantaggi ottenuti",
    },
    buttonText: 'Accedi',
  },
  surveyLink: { text: 'Valuta il tuo acquisto. Vinci un buono.' },
  surveyLinkScreen: {
    heading: 'Valuta il tuo acquisto da qv',
    text: 'Quale acquisto vuoi valutare?',
    inStore: 'Acquisto nel punto vendita',
    online: 'Ordine online',
  },
};
