/*
 * Gives the recommendation features their Slovenian wording, as one nested object of plain
 * strings. A text is reached by its path, such as `recoApp.predictiveShopping.summary.products`,
 * so callers depend on the nesting and the key names as much as on the wording. The annotation
 * with the type from the German texts lets the compiler hold the keys against that shape.
 * `{{query}}` and `{{count}}` are slots that are filled by name when a text is read, so they stay
 * untranslated.
 */
import type { RecoTexts } from './de-DE';

/**
 * The endings of `products_one` to `products_other` are plural categories: callers ask for
 * `products` with a `count`, and the language's rules choose the form. In Slovenian 1 and 101 are
 * `one`, 2 is `two`, 3 and 4 are `few`, 5 is `other`. The singular noun fits 1 and 101 alike. The
 * other forms put the number behind a colon, so the noun needn't change its ending between 2, 3
 * and 5.
 */
export const slSI: RecoTexts = {
  recoApp: {
    category: { headline: 'Moji izdelki' },
    cart: {
      cartRecosSlider: { headline: 'Imam vse?' },
      emptyCartRecosSlider: { headline: 'Morda vam bo všeč' },
    },
    productdetailpage: {
      compositePurchase: { title: 'Pogosto kupljeno skupaj' },
      alternatives: { title: 'Podobni izdelki' },
    },
    myProducts: {
      alternatives: { title: 'Priporočene alternative', empty: 'Za ta izdelek nismo našli alternativ.' },
      delete: { success: 'Izdelek je bil odstranjen.', error: 'Prišlo je do napake.' },
      search: {
        placeholder: 'Iščite med svojimi izdelki',
        titleSearchFor: 'Iskanje: {{query}}',
        emptyResults: {
          title: 'Ni zadetkov za »{{query}}«',
          message: 'Med vašimi izdelki nismo našli ničesar ustreznega.',
          buttonTitle: 'Išči po celotni ponudbi',
        },
      },
      hintView: {
        loginMyProducts: {
          benefit1: 'Hitro in preprosto znova naročite najljubše izdelke',
          benefit2: 'S profilom qv aurelle ali qv profilom vidite tudi nakupe iz svoje qv prodajalne',
          benefit3: 'Odkrijte alternative svojim najljubšim izdelkom',
          buttonTitle: 'Prijava',
        },
        noProducts: {
          title: 'Želite imeti pregled nad svojimi najljubšimi izdelki?',
          benefit1: 'Nakupujte na spletu ali v svoji qv prodajalni',
          benefit2: 'Skenirajte kartico qv aurelle ali kartico zvestobe qv',
          benefit3: 'Tukaj najdete izdelke, ki ste jih že kupili',
          paybackButtonTitle: 'Poveži profil qv aurelle',
        },
        paybackNoMarketingEwe: {
          title: 'Ne vidite izdelkov?',
          message: 'S soglasjem za trženje lahko prejemate priporočila izdelkov po svoji meri.',
          buttonTitle: 'Podaj soglasje',
        },
      },
    },
    predictiveShopping: {
      notification: { allAdded2Cart: 'Vsi izdelki so dodani' },
      emptyView: { headline: 'Za vas nismo našli predlogov', text: 'Za vaš nakup žal nimamo več priporočil.' },
      errorView: {
        headline: 'Prišlo je do napake',
        text: 'Žal je prišlo do napake. Poskusite znova pozneje.',
        buttonText: 'Naloži znova',
      },
      inspireSlider: { title: 'K temu se poda' },
      summary: {
        products_one: '{{count}} priporočilo',
        products_two: 'Število priporočil: {{count}}',
        products_few: 'Število priporočil: {{count}}',
        products_many: 'Število priporočil: {{count}}',
        products_other: 'Število priporočil: {{count}}',
      },
    },
    startpage: {
      neuheitenSlider: { personalized: 'Novosti za vas', unpersonalized: 'Novo v ponudbi' },
      myProducts: {
        headline: 'Moji izdelki',
        subtitle: 'Hitro in preprosto do ponovnega nakupa',
        displayMoreOverlay: 'Prikaži več',
      },
      almostEmpty: { headline: 'Vam česa zmanjkuje?', subtitle: 'Vaš naslednji nakup' },
    },
  },
};
