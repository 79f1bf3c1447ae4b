/*
 * Holds the Slovak wording for the recommendation views: cart, product detail page, the customer's
 * own products, predictive shopping and start page. One constant object contains the texts, nested
 * by view, and nothing in it is computed. RecoTexts, based on the German object, fixes the keys,
 * so translating means changing values while leaving key names and the placeholders in double
 * braces as they are.
 */
import type { RecoTexts } from './de-DE';

/**
 * Slovak needs three different noun forms in summary: 1 is one ("1 odporúčanie"), 2 to 4 are few
 * ("3 odporúčania"), and 0 or 5 and above are other ("5 odporúčaní"). Many is the category for
 * decimal fractions, not for large numbers, which is why its text matches few and not other. In
 * "Hľadanie výrazu {{query}}" the noun výrazu carries the case, so the search term stays as typed.
 * The headline "Moje produkty" occurs under both category and startpage.myProducts; the two are
 * independent strings and must be changed together to stay alike.
 */
export const skSK: RecoTexts = {
  recoApp: {
    category: { headline: 'Moje produkty' },
    cart: {
      cartRecosSlider: { headline: 'Mám všetko?' },
      emptyCartRecosSlider: { headline: 'Mohlo by sa Vám páčiť' },
    },
    productdetailpage: {
      compositePurchase: { title: 'Často kupované spolu' },
      alternatives: { title: 'Podobné produkty' },
    },
    myProducts: {
      alternatives: { title: 'Odporúčané alternatívy', empty: 'K tomuto produktu sme nenašli žiadne alternatívy.' },
      delete: { success: 'Produkt bol odstránený.', error: 'Vyskytla sa chyba.' },
      search: {
        placeholder: 'Hľadať vo Vašich produktoch',
        titleSearchFor: 'Hľadanie výrazu {{query}}',
        emptyResults: {
          title: 'Žiadne výsledky pre „{{query}}“',
          message: 'Medzi Vašimi produktmi sme nič také nenašli.',
          buttonTitle: 'Hľadať v celom sortimente',
        },
      },
      hintView: {
        loginMyProducts: {
          benefit1: 'Objednávajte obľúbené produkty znova, rýchlo a jednoducho',
          benefit2: 'S aurelle účtom uvidíte aj nákupy zo svojej qv predajne',
          benefit3: 'Objavte alternatívy k svojim obľúbeným produktom',
          buttonTitle: 'Prihlásiť sa',
        },
        noProducts: {
          title: 'Chcete mať prehľad o svojich obľúbených produktoch?',
          benefit1: 'Nakupujte v e-shope alebo vo svojej qv predajni',
          benefit2: 'Naskenujte svoju aurelle kartu alebo zákaznícku kartu qv',
          benefit3: 'Tu potom nájdete produkty, ktoré ste si už kúpili',
          paybackButtonTitle: 'Prepojiť aurelle účet',
        },
        paybackNoMarketingEwe: {
          title: 'Nevidíte žiadne produkty?',
          message: 'Ak nám udelíte marketingový súhlas, môžeme Vám odporúčať produkty na mieru.',
          buttonTitle: 'Udeliť súhlas',
        },
      },
    },
    predictiveShopping: {
      notification: { allAdded2Cart: 'Všetky produkty boli pridané' },
      emptyView: {
        headline: 'Nenašli sme pre Vás žiadne návrhy',
        text: 'K Vášmu nákupu, žiaľ, nemáme žiadne ďalšie odporúčania.',
      },
      errorView: {
        headline: 'Vyskytla sa chyba',
        text: 'Žiaľ, vyskytla sa chyba. Skúste to, prosím, neskôr.',
        buttonText: 'Načítať znova',
      },
      inspireSlider: { title: 'K tomu sa hodí' },
      summary: {
        products_one: '{{count}} odporúčanie',
        products_two: '{{count}} odporúčania',
        products_few: '{{count}} odporúčania',
        products_many: '{{count}} odporúčania',
        products_other: '{{count}} odporúčaní',
      },
    },
    startpage: {
      neuheitenSlider: { personalized: 'Novinky pre Vás', unpersonalized: 'Novinky v sortimente' },
      myProducts: {
        headline: 'Moje produkty',
        subtitle: 'Nakúpte znova rýchlo a jednoducho',
        displayMoreOverlay: 'Zobraziť viac',
      },
      almostEmpty: { headline: 'Niečo sa Vám míňa?', subtitle: 'Váš ďalší nákup' },
    },
  },
};
