/*
 * Holds the Romanian wording for the recommendation views in the cart, on product pages, in the
 * customer's own products, in predictive shopping and on the start page. The module is pure data:
 * one nested object of strings, exported as a constant. RecoTexts supplies the expected keys from
 * the German object, and because it is imported as a type, loading the Romanian texts does not
 * load the German ones.
 */
import type { RecoTexts } from './de-DE';

/**
 * The word de in the summary texts depends on the number. By the Romanian plural rules 0 and 2 to
 * 19 are few and go without it ("19 recomandări"), while 20 is other and needs it ("20 de
 * recomandări"); 101 is few again and gives "101 recomandări". Merging few and other would
 * therefore break one of the two ranges. Two and many are not Romanian categories and are present
 * for the shared shape. Sentences address the customer formally (dumneavoastră), but several
 * buttons use the short command form, such as "Caută" and "Reîncarcă".
 */
export const roRO: RecoTexts = {
  recoApp: {
    category: { headline: 'Produsele mele' },
    cart: {
      cartRecosSlider: { headline: 'Am luat tot?' },
      emptyCartRecosSlider: { headline: 'V-ar putea plăcea' },
    },
    productdetailpage: {
      compositePurchase: { title: 'Cumpărate frecvent împreună' },
      alternatives: { title: 'Produse similare' },
    },
    myProducts: {
      alternatives: { title: 'Alternative recomandate', empty: 'Nu am găsit alternative pentru acest produs.' },
      delete: { success: 'Produsul a fost eliminat.', error: 'A apărut o eroare.' },
      search: {
        placeholder: 'Căutați în produsele dumneavoastră',
        titleSearchFor: 'Căutare după {{query}}',
        emptyResults: {
          title: 'Niciun rezultat pentru „{{query}}”',
          message: 'Nu am găsit nimic potrivit printre produsele dumneavoastră.',
          buttonTitle: 'Caută în tot sortimentul',
        },
      },
      hintView: {
        loginMyProducts: {
          benefit1: 'Comandați din nou produsele preferate, rapid și ușor',
          benefit2: 'Cu un cont qv vedeți și cumpărăturile din magazinul dumneavoastră qv',
          benefit3: 'Descoperiți alternative la produsele preferate',
          buttonTitle: 'Autentificare',
        },
        noProducts: {
          title: 'Doriți să aveți produsele preferate într-un singur loc?',
          benefit1: 'Cumpărați online sau din magazinul dumneavoastră qv',
          benefit2: 'Scanați cardul de fidelitate',
          benefit3: 'Regăsiți aici produsele pe care le-ați cumpărat',
          paybackButtonTitle: 'Conectează contul qv',
        },
        paybackNoMarketingEwe: {
          title: 'Nu vedeți niciun produs?',
          message: 'Dacă vă dați acordul pentru marketing, beneficiați de recomandări personalizate de produse.',
          buttonTitle: 'Sunt de acord',
        },
      },
    },
    predictiveShopping: {
      notification: { allAdded2Cart: 'Toate produsele au fost adăugate' },
      emptyView: {
        headline: 'Nu am găsit sugestii pentru dumneavoastră',
        text: 'Din păcate, nu mai avem alte recomandări pentru cumpărăturile dumneavoastră.',
      },
      errorView: {
        headline: 'A apărut o eroare',
        text: 'Din păcate, a apărut o eroare. Vă rugăm să încercați din nou mai târziu.',
        buttonText: 'Reîncarcă',
      },
      inspireSlider: { title: 'Merg bine împreună' },
      summary: {
        products_one: '{{count}} recomandare',
        products_two: '{{count}} recomandări',
        products_few: '{{count}} recomandări',
        products_many: '{{count}} de recomandări',
        products_other: '{{count}} de recomandări',
      },
    },
    startpage: {
      neuheitenSlider: { personalized: 'Noutăți pentru dumneavoastră', unpersonalized: 'Noutăți în sortiment' },
      myProducts: {
        headline: 'Produsele mele',
        subtitle: 'Cumpărați din nou, rapid și ușor',
        displayMoreOverlay: 'Vezi mai multe',
      },
      almostEmpty: { headline: 'Vi se termină ceva?', subtitle: 'Următoarele cumpărături' },
    },
  },
};
