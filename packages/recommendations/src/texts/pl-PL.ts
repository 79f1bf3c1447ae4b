/*
 * Holds the Polish wording for the recommendation views, covering the cart, product detail page,
 * the customer's own products, predictive shopping and the start page. It is a single object of
 * nested strings, fixed when the module loads. The keys follow RecoTexts and so the German object,
 * while sentence structure is free to differ, as the summary texts show by placing the number at
 * the end.
 */
import type { RecoTexts } from './de-DE';

/**
 * Polish nouns change form between 2, 5 and fractions. The summary avoids this by putting the
 * number after a colon: 2 is few and 5 is many, yet both read correctly as "Polecane produkty: 2"
 * and "Polecane produkty: 5". Just the one entry has the number in front, "1 polecany produkt",
 * and in Polish that category covers 1 alone, not 21. Moving {{count}} before the noun elsewhere
 * would require distinct forms for few, many and other. Customers are addressed informally (Ci,
 * Twoich), with buttons as commands such as "Zaloguj się".
 */
export const plPL: RecoTexts = {
  recoApp: {
    category: { headline: 'Moje produkty' },
    cart: {
      cartRecosSlider: { headline: 'Czy mam wszystko?' },
      emptyCartRecosSlider: { headline: 'To może Ci się spodobać' },
    },
    productdetailpage: {
      compositePurchase: { title: 'Często kupowane razem' },
      alternatives: { title: 'Podobne produkty' },
    },
    myProducts: {
      alternatives: { title: 'Polecane alternatywy', empty: 'Nie znaleźliśmy alternatyw dla tego produktu.' },
      delete: { success: 'Produkt został usunięty.', error: 'Wystąpił błąd.' },
      search: {
        placeholder: 'Szukaj w swoich produktach',
        titleSearchFor: 'Wyszukiwanie: {{query}}',
        emptyResults: {
          title: 'Brak wyników dla „{{query}}”',
          message: 'Wśród Twoich produktów nie znaleźliśmy nic pasującego.',
          buttonTitle: 'Szukaj w całym asortymencie',
        },
      },
      hintView: {
        loginMyProducts: {
          benefit1: 'Szybko i wygodnie zamawiaj ponownie ulubione produkty',
          benefit2: 'Z kontem PAYBACK lub kontem qv zobaczysz też zakupy ze swojego sklepu qv',
          benefit3: 'Odkrywaj alternatywy dla ulubionych produktów',
          buttonTitle: 'Zaloguj się',
        },
        noProducts: {
          title: 'Chcesz mieć ulubione produkty w jednym miejscu?',
          benefit1: 'Zrób zakupy online lub w swoim sklepie qv',
          benefit2: 'Zeskanuj kartę PAYBACK lub kartę lojalnościową qv',
          benefit3: 'Kupione produkty znajdziesz tutaj',
          paybackButtonTitle: 'Połącz konto PAYBACK',
        },
        paybackNoMarketingEwe: {
          title: 'Nie widzisz produktów?',
          message: 'Wyraź zgodę marketingową, aby otrzymywać rekomendacje produktów dopasowane do Ciebie.',
          buttonTitle: 'Wyraź zgodę',
        },
      },
    },
    predictiveShopping: {
      notification: { allAdded2Cart: 'Dodano wszystkie produkty' },
      emptyView: {
        headline: 'Nie znaleźliśmy propozycji dla Ciebie',
        text: 'Niestety nie mamy więcej rekomendacji do Twoich zakupów.',
      },
      errorView: {
        headline: 'Wystąpił błąd',
        text: 'Niestety wystąpił błąd. Spróbuj ponownie później.',
        buttonText: 'Wczytaj ponownie',
      },
      inspireSlider: { title: 'Do tego pasuje' },
      summary: {
        products_one: '{{count}} polecany produkt',
        products_two: 'Polecane produkty: {{count}}',
        products_few: 'Polecane produkty: {{count}}',
        products_many: 'Polecane produkty: {{count}}',
        products_other: 'Polecane produkty: {{count}}',
      },
    },
    startpage: {
      neuheitenSlider: { personalized: 'Nowości dla Ciebie', unpersonalized: 'Nowości w asortymencie' },
      myProducts: {
        headline: 'Moje produkty',
        subtitle: 'Kup ponownie szybko i wygodnie',
        displayMoreOverlay: 'Pokaż więcej',
      },
      almostEmpty: { headline: 'Coś Ci się kończy?', subtitle: 'Twoje następne zakupy' },
    },
  },
};
