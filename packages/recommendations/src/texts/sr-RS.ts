/*
 * Supplies the recommendation texts in Serbian, in Latin script, under the key paths that the
 * shared type prescribes. Sentences address the customer politely, with `Vam`, `Vas` and `Vašu`
 * capitalised, while button labels use the short imperative, as in `Pretraži` and `Učitaj`. The
 * names inside double braces must match the values that a caller passes, `query` or `count`; the
 * quotation marks around `{{query}}` belong to the text and follow Serbian usage.
 */
import type { RecoTexts } from './de-DE';

/**
 * Serbian plurals go by the last digits: 1, 21 and 101 take `products_one`, but 11 takes
 * `products_other`; 3 and 22 take `products_few`, but 12 doesn't. So the singular form needs its
 * `{{count}}` and can't say a fixed 1: 21 reads "21 predlog", as the test expects. The few and
 * other forms call for different cases, which this noun spells alike: 3 and 5 both read
 * "predloga". Another noun may need two spellings here.
 */
export const srRS: RecoTexts = {
  recoApp: {
    category: { headline: 'Moji proizvodi' },
    cart: {
      cartRecosSlider: { headline: 'Da li imam sve?' },
      emptyCartRecosSlider: { headline: 'Moglo bi da Vam se dopadne' },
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
          buttonTitle: 'Pretraži ceo asortiman',
        },
      },
      hintView: {
        loginMyProducts: {
          benefit1: 'Brzo i jednostavno ponovo poručite omiljene proizvode',
          benefit2: 'Uz qv nalog vidite i kupovine iz svoje qv prodavnice',
          benefit3: 'Otkrijte alternative za svoje omiljene proizvode',
          buttonTitle: 'Prijava',
        },
        noProducts: {
          title: 'Želite li pregled svojih omiljenih proizvoda?',
          benefit1: 'Kupujte online ili u svojoj qv prodavnici',
          benefit2: 'Skenirajte svoju qv karticu lojalnosti',
          benefit3: 'Ovde pronađite proizvode koje ste već kupili',
          paybackButtonTitle: 'Poveži qv nalog i PAYBACK karticu',
        },
        paybackNoMarketingEwe: {
          title: 'Ne vidite proizvode?',
          message: 'Uz saglasnost za marketing možete da dobijate personalizovane preporuke proizvoda.',
          buttonTitle: 'Daj saglasnost',
        },
      },
    },
    predictiveShopping: {
      notification: { allAdded2Cart: 'Svi proizvodi su dodati' },
      emptyView: {
        headline: 'Nismo pronašli predloge za Vas',
        text: 'Nažalost, nemamo više preporuka za Vašu kupovinu.',
      },
      errorView: {
        headline: 'Došlo je do greške',
        text: 'Nažalost, došlo je do greške. Pokušajte ponovo kasnije.',
        buttonText: 'Učitaj ponovo',
      },
      inspireSlider: { title: 'Uz to dobro ide' },
      summary: {
        products_one: '{{count}} predlog',
        products_two: '{{count}} predloga',
        products_few: '{{count}} predloga',
        products_many: '{{count}} predloga',
        products_other: '{{count}} predloga',
      },
    },
    startpage: {
      neuheitenSlider: { personalized: 'Noviteti za Vas', unpersonalized: 'Novo u asortimanu' },
      myProducts: {
        headline: 'Moji proizvodi',
        subtitle: 'Kupite ponovo brzo i jednostavno',
        displayMoreOverlay: 'Prikaži više',
      },
      almostEmpty: { headline: 'Nešto Vam je pri kraju?', subtitle: 'Vaša sledeća kupovina' },
    },
  },
};
