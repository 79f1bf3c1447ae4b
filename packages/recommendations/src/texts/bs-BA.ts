/*
 * Holds the Bosnian wording for the recommendation views: cart sliders, product detail page, the
 * customer's own products, predictive shopping and start page. It is one constant object of nested
 * strings without logic or state, so a text is reached by its key path. The shape comes from
 * RecoTexts, which is derived from the German object in de-DE. That import is type-only and leaves
 * nothing behind at run time.
 */
import type { RecoTexts } from './de-DE';

/**
 * The annotation makes the compiler reject this object if startpage.myProducts.displayMoreOverlay
 * is missing, a key the German object does not have. {{query}} and {{count}} are slots for values
 * and must keep their exact names in translation. The summary suffixes are Unicode plural
 * categories: by the Bosnian rules 1 and 21 are one, 2 is few and 5 is other, so 21 gives "21
 * prijedlog" and 5 gives "5 prijedloga". Bosnian has no two or many category, and those entries
 * repeat the common form.
 */
export const bsBA: RecoTexts = {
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
      delete: { success: 'Proizvod je uklonjen.', error: 'Došlo je do greške.' },
      search: {
        placeholder: 'Pretražite svoje proizvode',
        titleSearchFor: 'Pretraga: {{query}}',
        emptyResults: {
          title: 'Nema rezultata za „{{query}}“',
          message: 'Među Vašim proizvodima nismo pronašli ništa odgovarajuće.',
          buttonTitle: 'Pretraži cijeli asortiman',
        },
      },
      hintView: {
        loginMyProducts: {
          benefit1: 'Brzo i jednostavno ponovo naručite omiljene proizvode',
          benefit2: 'Uz qv aurelle ili qv korisnički račun vidite i kupovine iz svoje qv prodavnice',
          benefit3: 'Otkrijte alternative za svoje omiljene proizvode',
          buttonTitle: 'Prijava',
        },
        noProducts: {
          title: 'Želite li imati pregled svojih omiljenih proizvoda?',
          benefit1: 'Kupujte u online shopu ili u svojoj qv prodavnici',
          benefit2: 'Skenirajte svoju qv aurelle karticu',
          benefit3: 'Ovdje pronađite proizvode koje ste već kupili',
          paybackButtonTitle: 'Poveži qv i qv aurelle račun',
        },
        paybackNoMarketingEwe: {
          title: 'Ne vidite proizvode?',
          message: 'Uz saglasnost za marketing možete dobijati personalizovane preporuke proizvoda.',
          buttonTitle: 'Daj saglasnost',
        },
      },
    },
    predictiveShopping: {
      notification: { allAdded2Cart: 'Svi proizvodi su dodani' },
      emptyView: {
        headline: 'Nismo pronašli prijedloge za Vas',
        text: 'Nažalost, nemamo više preporuka za Vašu kupovinu.',
      },
      errorView: {
        headline: 'Došlo je do greške',
        text: 'Nažalost, došlo je do greške. Molimo pokušajte ponovo kasnije.',
        buttonText: 'Učitaj ponovo',
      },
      inspireSlider: { title: 'Uz to dobro ide' },
      summary: {
        products_one: '{{count}} prijedlog',
        products_two: '{{count}} prijedloga',
        products_few: '{{count}} prijedloga',
        products_many: '{{count}} prijedloga',
        products_other: '{{count}} prijedloga',
      },
    },
    startpage: {
      neuheitenSlider: { personalized: 'Noviteti za Vas', unpersonalized: 'Novo u asortimanu' },
      myProducts: {
        headline: 'Moji proizvodi',
        subtitle: 'Kupite ponovo brzo i jednostavno',
        displayMoreOverlay: 'Prikaži više',
      },
      almostEmpty: { headline: 'Nešto Vam je pri kraju?', subtitle: 'Vaša sljedeća kupovina' },
    },
  },
};
