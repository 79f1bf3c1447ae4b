/*
 * Holds the Hungarian wording for the recommendation views in the cart, on product pages, in the
 * customer's own products, in predictive shopping and on the start page. One exported object
 * carries the texts as nested strings, and there is no logic around it. RecoTexts ties its keys to
 * those of the German object at compile time; the wording itself is not checked by anything here,
 * including the names inside the double braces.
 */
import type { RecoTexts } from './de-DE';

/**
 * Hungarian keeps the noun in the singular after a number, which is why the five summary entries
 * are the same: 1 gives "1 ajánlott termék" and 5 gives "5 ajánlott termék". They still exist as
 * separate keys to match the shared shape. In "Keresés erre: {{query}}" the word erre takes the
 * case ending, so the search term needs no suffix of its own, which would depend on its vowels.
 * Customers are addressed formally (Önnek), and buttons are mostly noun phrases such as
 * "Bejelentkezés" and "Újratöltés".
 */
export const huHU: RecoTexts = {
  recoApp: {
    category: { headline: 'Termékeim' },
    cart: {
      cartRecosSlider: { headline: 'Minden megvan?' },
      emptyCartRecosSlider: { headline: 'Ez is tetszhet Önnek' },
    },
    productdetailpage: {
      compositePurchase: { title: 'Gyakran együtt vásárolják' },
      alternatives: { title: 'Hasonló termékek' },
    },
    myProducts: {
      alternatives: { title: 'Ajánlott alternatívák', empty: 'Ehhez a termékhez nem találtunk alternatívát.' },
      delete: { success: 'A terméket eltávolítottuk.', error: 'Hiba történt.' },
      search: {
        placeholder: 'Keresés a termékei között',
        titleSearchFor: 'Keresés erre: {{query}}',
        emptyResults: {
          title: 'Nincs találat erre: „{{query}}”',
          message: 'A termékei között nem találtunk ilyet.',
          buttonTitle: 'Keresés a teljes kínálatban',
        },
      },
      hintView: {
        loginMyProducts: {
          benefit1: 'Rendelje újra kedvenc termékeit gyorsan és egyszerűen',
          benefit2: 'Vásárlói fiókjával a qv üzletben vásárolt termékeit is láthatja',
          benefit3: 'Fedezzen fel alternatívákat kedvenc termékeihez',
          buttonTitle: 'Bejelentkezés',
        },
        noProducts: {
          title: 'Szeretné egy helyen látni kedvenc termékeit?',
          benefit1: 'Vásároljon a webáruházban vagy qv üzletében',
          benefit2: 'Olvastassa be törzsvásárlói kártyáját',
          benefit3: 'Itt megtalálja korábban vásárolt termékeit',
          paybackButtonTitle: 'aurelle fiók összekapcsolása',
        },
        paybackNoMarketingEwe: {
          title: 'Nem lát termékeket?',
          message: 'Ha megadja marketing-hozzájárulását, személyre szabott termékajánlásokat kaphat.',
          buttonTitle: 'Hozzájárulás megadása',
        },
      },
    },
    predictiveShopping: {
      notification: { allAdded2Cart: 'Minden termék a kosárba került' },
      emptyView: {
        headline: 'Nem találtunk Önnek szóló javaslatot',
        text: 'Sajnos nincs további ajánlásunk a vásárlásához.',
      },
      errorView: {
        headline: 'Hiba történt',
        text: 'Sajnos hiba történt. Kérjük, próbálja újra később.',
        buttonText: 'Újratöltés',
      },
      inspireSlider: { title: 'Ezek is jól jöhetnek' },
      summary: {
        products_one: '{{count}} ajánlott termék',
        products_two: '{{count}} ajánlott termék',
        products_few: '{{count}} ajánlott termék',
        products_many: '{{count}} ajánlott termék',
        products_other: '{{count}} ajánlott termék',
      },
    },
    startpage: {
      neuheitenSlider: { personalized: 'Újdonságok Önnek', unpersonalized: 'Újdonságok a kínálatban' },
      myProducts: {
        headline: 'Termékeim',
        subtitle: 'Gyors és egyszerű újravásárlás',
        displayMoreOverlay: 'Továbbiak',
      },
      almostEmpty: { headline: 'Fogytán van valami?', subtitle: 'Következő vásárlása' },
    },
  },
};
