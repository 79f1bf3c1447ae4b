/*
 * Holds the Czech wording for the recommendation views, from the cart and product detail page to
 * the customer's own products, predictive shopping and the start page. The whole content is one
 * nested object of strings that is built once and computes nothing. Its key structure is checked
 * against RecoTexts, whose base is the German object, so the keys stay in step across languages
 * while the values differ.
 */
import type { RecoTexts } from './de-DE';

/**
 * Customers are addressed formally (Vám, Vašich), while button labels such as "Přihlásit se" and
 * "Načíst znovu" are infinitives; new texts should follow the same split. In "Hledání výrazu
 * {{query}}" the noun výrazu carries the grammatical case, so the search term can be inserted just
 * as it was typed. The five summary entries are identical because doporučení has the same form
 * after any number: 1, 3 and 5 give "1 doporučení", "3 doporučení" and "5 doporučení". A rewording
 * with another noun would need separate forms for one, few, many and other.
 */
export const csCZ: RecoTexts = {
  recoApp: {
    category: { headline: 'Moje produkty' },
    cart: {
      cartRecosSlider: { headline: 'Mám všechno?' },
      emptyCartRecosSlider: { headline: 'Mohlo by se Vám líbit' },
    },
    productdetailpage: {
      compositePurchase: { title: 'Často kupováno společně' },
      alternatives: { title: 'Podobné produkty' },
    },
    myProducts: {
      alternatives: { title: 'Doporučené alternativy', empty: 'K tomuto produktu jsme nenašli žádné alternativy.' },
      delete: { success: 'Produkt byl odebrán.', error: 'Došlo k chybě.' },
      search: {
        placeholder: 'Hledat ve Vašich produktech',
        titleSearchFor: 'Hledání výrazu {{query}}',
        emptyResults: {
          title: 'Žádné výsledky pro „{{query}}“',
          message: 'Mezi Vašimi produkty jsme nic takového nenašli.',
          buttonTitle: 'Hledat v celém sortimentu',
        },
      },
      hintView: {
        loginMyProducts: {
          benefit1: 'Objednávejte oblíbené produkty znovu, rychle a snadno',
          benefit2: 'Se zákaznickým účtem qv uvidíte i nákupy ze své prodejny qv',
          benefit3: 'Objevte alternativy ke svým oblíbeným produktům',
          buttonTitle: 'Přihlásit se',
        },
        noProducts: {
          title: 'Chcete mít přehled o svých oblíbených produktech?',
          benefit1: 'Nakupujte v e-shopu nebo ve své prodejně qv',
          benefit2: 'Naskenujte svou kartu qv aurelle',
          benefit3: 'Zde pak najdete produkty, které jste už koupili',
          paybackButtonTitle: 'Propojit účet qv aurelle',
        },
        paybackNoMarketingEwe: {
          title: 'Nevidíte žádné produkty?',
          message: 'Když nám udělíte marketingový souhlas, můžeme Vám doporučovat produkty na míru.',
          buttonTitle: 'Udělit souhlas',
        },
      },
    },
    predictiveShopping: {
      notification: { allAdded2Cart: 'Všechny produkty byly přidány' },
      emptyView: {
        headline: 'Nenašli jsme pro Vás žádné návrhy',
        text: 'K Vašemu nákupu bohužel nemáme žádná další doporučení.',
      },
      errorView: {
        headline: 'Došlo k chybě',
        text: 'Bohužel došlo k chybě. Zkuste to prosím později.',
        buttonText: 'Načíst znovu',
      },
      inspireSlider: { title: 'K tomu se hodí' },
      summary: {
        products_one: '{{count}} doporučení',
        products_two: '{{count}} doporučení',
        products_few: '{{count}} doporučení',
        products_many: '{{count}} doporučení',
        products_other: '{{count}} doporučení',
      },
    },
    startpage: {
      neuheitenSlider: { personalized: 'Novinky pro Vás', unpersonalized: 'Novinky v sortimentu' },
      myProducts: {
        headline: 'Moje produkty',
        subtitle: 'Nakupte znovu rychle a snadno',
        displayMoreOverlay: 'Zobrazit více',
      },
      almostEmpty: { headline: 'Něco Vám dochází?', subtitle: 'Váš příští nákup' },
    },
  },
};
