/*
 * Holds the Italian wording for the recommendation views: cart sliders, product detail page, the
 * customer's own products, predictive shopping and start page. The texts sit in one nested
 * constant object that does no work of its own. Its type, RecoTexts, starts from the German object
 * and adds the displayMoreOverlay key, so this object has to provide a text that has no
 * counterpart in deDE.
 */
import type { RecoTexts } from './de-DE';

/**
 * Customers are addressed informally (ti, tuoi), unlike in most of the sibling translations. Texts
 * containing an apostrophe, such as "Collega l'account PAYBACK", are in double quotes so that the
 * apostrophe does not end the string. The many entry in summary differs on purpose of grammar: by
 * the Italian plural rules an exact million is many and takes di, giving "1000000 di prodotti
 * consigliati", while 5 is other and gives "5 prodotti consigliati". One applies to 1, and two and
 * few are not Italian categories, so they repeat the ordinary plural.
 */
export const itIT: RecoTexts = {
  recoApp: {
    category: { headline: 'I miei prodotti' },
    cart: {
      cartRecosSlider: { headline: 'Ho preso tutto?' },
      emptyCartRecosSlider: { headline: 'Potrebbe piacerti' },
    },
    productdetailpage: {
      compositePurchase: { title: 'Spesso acquistati insieme' },
      alternatives: { title: 'Prodotti simili' },
    },
    myProducts: {
      alternatives: { title: 'Alternative consigliate', empty: 'Non abbiamo trovato alternative per questo prodotto.' },
      delete: { success: 'Il prodotto è stato rimosso.', error: 'Si è verificato un errore.' },
      search: {
        placeholder: 'Cerca tra i tuoi prodotti',
        titleSearchFor: 'Ricerca di {{query}}',
        emptyResults: {
          title: 'Nessun risultato per “{{query}}”',
          message: 'Tra i tuoi prodotti non abbiamo trovato corrispondenze.',
          buttonTitle: "Cerca in tutto l'assortimento",
        },
      },
      hintView: {
        loginMyProducts: {
          benefit1: 'Riordina i tuoi prodotti preferiti in modo facile e veloce',
          benefit2: "Con l'account qv vedi anche gli acquisti fatti nel tuo punto vendita qv",
          benefit3: 'Scopri le alternative ai tuoi prodotti preferiti',
          buttonTitle: 'Accedi',
        },
        noProducts: {
          title: "Vuoi avere sott'occhio i tuoi prodotti preferiti?",
          benefit1: 'Acquista online o nel tuo punto vendita qv',
          benefit2: 'Scansiona la tua carta fedeltà qv',
          benefit3: 'Ritrova qui i prodotti che hai già acquistato',
          paybackButtonTitle: "Collega l'account PAYBACK",
        },
        paybackNoMarketingEwe: {
          title: 'Non vedi nessun prodotto?',
          message: 'Dando il consenso al marketing puoi ricevere consigli personalizzati sui prodotti.',
          buttonTitle: 'Dai il consenso',
        },
      },
    },
    predictiveShopping: {
      notification: { allAdded2Cart: 'Tutti i prodotti sono stati aggiunti' },
      emptyView: {
        headline: 'Nessun suggerimento per te',
        text: 'Purtroppo non abbiamo altri consigli per la tua spesa.',
      },
      errorView: {
        headline: 'Si è verificato un errore',
        text: 'Purtroppo si è verificato un errore. Riprova più tardi.',
        buttonText: 'Ricarica',
      },
      inspireSlider: { title: 'Da abbinare' },
      summary: {
        products_one: '{{count}} prodotto consigliato',
        products_two: '{{count}} prodotti consigliati',
        products_few: '{{count}} prodotti consigliati',
        products_many: '{{count}} di prodotti consigliati',
        products_other: '{{count}} prodotti consigliati',
      },
    },
    startpage: {
      neuheitenSlider: { personalized: 'Novità per te', unpersonalized: 'Novità in assortimento' },
      myProducts: {
        headline: 'I miei prodotti',
        subtitle: 'Riacquistali in un attimo',
        displayMoreOverlay: 'Mostra altro',
      },
      almostEmpty: { headline: 'Sta per finire qualcosa?', subtitle: 'La tua prossima spesa' },
    },
  },
};
