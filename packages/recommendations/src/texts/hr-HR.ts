/*
 * Holds the Croatian wording for the recommendation views: cart, product detail page, the
 * customer's own products, predictive shopping and start page. It consists of one nested object of
 * constant strings, with no functions and nothing that changes after loading. RecoTexts, derived
 * from the German object, sets the key structure, so a view can use the same key path whichever
 * language object it is given.
 */
import type { RecoTexts } from './de-DE';

/**
 * The summary forms follow the last digits of the number, not just one against several. By the
 * Croatian plural rules 1 and 21 are one ("21 preporuka"), 2 to 4 and 22 to 24 are few ("3
 * preporuke"), and 0, 5 and 11 are other ("5 preporuka"). The one and other texts look the same
 * but are different grammatical forms, so a new noun may need them to differ. Running text
 * addresses the customer formally (Vam, Vaša), while buttons use short commands such as
 * "Prijavi"-style verbs like "Pretraži" and "Poveži".
 */
export const hrHR: RecoTexts = {
  recoApp: {
    category: { headline: 'Moji proizvodi' },
    cart: {
      cartRecosSlider: { headline: 'Imam li sve?' },
      emptyCartRecosSlider: { headline: 'Moglo bi Vam se svidjeti' },
    },
    productdetailpage: {
      compositePurchase: { title: 'Često se kupuje zajedno' },
      alternatives: { title: 'Slični proizvodi' },
    },
    myProducts: {
      alternatives: { title: 'Preporučene alternative', empty: 'Nismo pronašli alternative za ovaj proizvod.' },
      delete: { success: 'Proizvod je uklonjen.', error: 'Došlo je do pogreške.' },
      search: {
        placeholder: 'Pretražite svoje proizvode',
        titleSearchFor: 'Pretraživanje: {{query}}',
        emptyResults: {
          title: 'Nema rezultata za „{{query}}”',
          message: 'Među Vašim proizvodima nismo pronašli ništa odgovarajuće.',
          buttonTitle: 'Pretraži cijeli asortiman',
        },
      },
      hintView: {
        loginMyProducts: {
          benefit1: 'Brzo i jednostavno ponovno naručite omiljene proizvode',
          benefit2: 'Uz qv aurelle račun vidite i kupnje iz svoje qv prodavaonice',
          benefit3: 'Otkrijte alternative svojim omiljenim proizvodima',
          buttonTitle: 'Prijava',
        },
        noProducts: {
          title: 'Želite li imati pregled svojih omiljenih proizvoda?',
          benefit1: 'Kupujte u online shopu ili u svojoj qv prodavaonici',
          benefit2: 'Skenirajte svoju qv aurelle karticu',
          benefit3: 'Ovdje pronađite proizvode koje ste već kupili',
          paybackButtonTitle: 'Poveži qv i qv aurelle račun',
        },
        paybackNoMarketingEwe: {
          title: 'Ne vidite proizvode?',
          message: 'Uz privolu za marketing možete dobivati personalizirane preporuke proizvoda.',
          buttonTitle: 'Daj privolu',
        },
      },
    },
    predictiveShopping: {
      notification: { allAdded2Cart: 'Svi su proizvodi dodani' },
      emptyView: {
        headline: 'Nismo pronašli prijedloge za Vas',
        text: 'Nažalost, nemamo više preporuka za Vašu kupnju.',
      },
      errorView: {
        headline: 'Došlo je do pogreške',
        text: 'Nažalost, došlo je do pogreške. Pokušajte ponovno kasnije.',
        buttonText: 'Učitaj ponovno',
      },
      inspireSlider: { title: 'Uz to dobro ide' },
      summary: {
        products_one: '{{count}} preporuka',
        products_two: '{{count}} preporuke',
        products_few: '{{count}} preporuke',
        products_many: '{{count}} preporuka',
        products_other: '{{count}} preporuka',
      },
    },
    startpage: {
      neuheitenSlider: { personalized: 'Noviteti za Vas', unpersonalized: 'Novo u asortimanu' },
      myProducts: {
        headline: 'Moji proizvodi',
        subtitle: 'Kupite ponovno brzo i jednostavno',
        displayMoreOverlay: 'Prikaži više',
      },
      almostEmpty: { headline: 'Nešto Vam je pri kraju?', subtitle: 'Vaša sljedeća kupnja' },
    },
  },
};
