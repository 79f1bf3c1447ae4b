/*
 * Defines the Slovenian texts of the coupon feature, from the coupon tile and coupon centre to
 * product pages and QR scan results, as one constant with nothing but strings at its leaves. It
 * keeps no state and runs no code beyond creating the object, so the order in which it is imported
 * does not matter. The same phrase is stored separately under each group that needs it instead of
 * being shared through a variable, which lets one place be reworded alone but means a wording
 * change meant for the whole feature has to be repeated. Formatting of dates, numbers and codes is
 * left to whoever fills the placeholders.
 */
import type { CouponTexts } from './de-DE';

/**
 * Slovenian has a dual as well as several plural forms (2 kupona, 3 kuponi, 5 kuponov), so count
 * texts keep the noun fixed and append the number: count 2 gives "Število aktiviranih kuponov: 2".
 * The suffix in the usage text attaches to the digit, so remainingUsages 3 reads "Unovčljiv še
 * 3-krat"; the value should be a bare number. "Aktiviraj kupon" occurs in four places: both
 * accessibility groups near the top and the qv and payback parts of details-layer. Index and total
 * in the start-page headline are separate values: 2 and 5 give "Vaš kupon: 2 od 5". Three scan
 * subMessages repeat couponcenter.title as »Kuponi«.
 */
export const slSI: CouponTexts = {
  coupon: {
    'valid-until': 'Velja do {{date}}',
    coupon: 'Kupon za vas',
    'redemption-channel': { online: 'Unovčljiv samo na spletu', 'qv-store': 'Unovčljiv samo v qv prodajalni' },
    newBadge: 'NOVO',
    usage: {
      'redeemable-x-times': 'Unovčljiv še {{remainingUsages}}-krat',
      'redeemable-multiple-times': 'Unovčljiv večkrat',
    },
    accessibility: { 'navigate-to-details-page': 'Odpri podrobnosti kupona', 'activate-coupon': 'Aktiviraj kupon' },
  },
  accessibility: {
    'your-coupon': 'Vaš kupon: {{headline}}',
    activate: 'Aktiviraj',
    close: 'Zapri',
    'coupon-badge': 'Oznaka kupona',
    'to-coupon-detail-page-info-text': 'Odpre podrobnosti kupona',
    'already-activated': 'Že aktivirano',
    'activate-coupon': 'Aktiviraj kupon',
    'your-new-coupon': 'Vaš novi kupon',
    'your-new-coupons': 'Vaši novi kuponi',
    'activate-coupon-info-text':
      'Aktivira kupon, da ga boste lahko unovčili ob naslednjem nakupu, ko skenirate svojo kodo QR.',
    'already-activated-coupon-info-text': 'Ta kupon ste že aktivirali.',
    'to-payback-info-text': 'Preusmeri vas na qv aurelle',
    'usable-coupon': 'Za ta izdelek lahko unovčite kupon',
    'payback-coupon': 'Kupon qv aurelle: {{headline}}',
    'coupon-code': 'Koda kupona je {{code}}',
  },
  'user-messages': {
    'activation-successful': 'Vaš kupon je uspešno aktiviran',
    'activation-failed': 'Vašega kupona ni bilo mogoče aktivirati.',
    'no-connection': 'Ni internetne povezave',
    'coupon-refresh-failed': 'Vaših kuponov ni bilo mogoče osvežiti. (Koda {{errorCode}})',
  },
  'products-for-coupon': {
    'headline-prefix': 'Kupon za vas: {{headline}}',
    'payback-points': 'točk',
    accessibility: {
      'coupon-count-slider-singular': 'Za ta izdelek imate na voljo en kupon',
      'coupon-count-slider-plural': 'Število vaših kuponov za ta izdelek: {{count}}',
      'coupon-detail-layer-info-text': 'Odpre okno s podrobnostmi kupona',
    },
  },
  couponcenter: {
    title: 'Kuponi',
    fab: { title: 'Kartica zvestobe' },
    noConnection: {
      title: 'Ni internetne povezave',
      subtitle: 'Potrebujete aktivno internetno povezavo. Preverite nastavitve mobilnih podatkov ali omrežja Wi-Fi.',
      tryAgain: 'Poskusite znova',
    },
    notLoggedIn: {
      title: 'Izkoristite ugodnosti po svoji meri',
      subtitle:
        'Tukaj najdete vse kupone qv in qv aurelle ter ugodnosti za nosečnice in starše. Preprosto jih aktivirajte in unovčite v qv prodajalni ali na spletu.',
      login: 'Prijava',
    },
    tabs: {
      'not-activated': 'Neaktivirani',
      activated: 'Aktivirani',
      'no-nonactivated-coupons': 'Aktivirali ste že vse kupone',
      'no-activated-coupons': 'Še niste aktivirali nobenega kupona',
      'no-coupons': 'Ne vidite kuponov?',
      'no-coupons-subtitle': 'Za zdaj za vas še nimamo kuponov. Preverite znova pozneje.',
      accessibility: {
        'not-activated-coupon-count-singular': 'Imate en neaktiviran kupon',
        'not-activated-coupon-count-plural': 'Število neaktiviranih kuponov: {{count}}',
        'activated-coupon-count-singular': 'Imate en aktiviran kupon',
        'activated-coupon-count-plural': 'Število aktiviranih kuponov: {{count}}',
        'show-not-activated-coupons': 'Prikaži neaktivirane kupone',
        'show-activated-coupons': 'Prikaži aktivirane kupone',
      },
    },
    sort: {
      title: 'Razvrsti',
      default: 'Privzeto',
      latest: 'Najnovejši kuponi',
      expiring: 'Kuponi, ki kmalu potečejo',
    },
    banner: {
      payback: {
        title: 'qv aurelle',
        'token-expired': 'Če želite še naprej videti in aktivirati kupone qv aurelle, potrdite svoj profil.',
        'confirm-account': 'Potrdi profil',
      },
    },
  },
  'coupon-details': {
    'your-coupon': 'Vaš kupon',
    activate: 'Aktiviraj',
    'products-for-coupon': 'Izdelki za ta kupon',
    accessibility: { 'products-for-coupon-info-text': 'Odpre stran z vsemi izdelki, za katere velja ta kupon.' },
    'payback-banner': {
      title: 'S qv aurelle do še več točk',
      'open-payback-app': 'Odpri aplikacijo qv aurelle',
      'open-payback-app-alert': {
        title: 'Odpri aplikacijo qv aurelle',
        message: 'Preusmerili vas bomo v aplikacijo qv aurelle.',
      },
    },
    'coupon-not-found': 'Kupona ni bilo mogoče naložiti. Poskusite znova pozneje.',
  },
  'coupon-badge': { coupon: 'Kupon' },
  'product-details-page': {
    'slider-headline': 'Kuponi za ta izdelek',
    explanationLayer: {
      'new': 'NOVO',
      'explanation-headline-1': 'Oznaka kupona na sliki izdelka',
      'explanation-description-1':
        'Odslej že pri izdelku vidite, ali imate zanj kupon. Dotik oznake vas pripelje do aktivacije.',
      'explanation-headline-2': 'Aktivacija kupona pri izdelku',
      'explanation-description-2':
        'Ustrezne kupone lahko zdaj aktivirate kar na strani izdelka in takoj nadaljujete z nakupovanjem.',
      'thanks-button': 'Hvala za nasvet',
      'no-interest-button': 'Hvala, ne zanima me',
      accessibility: {
        'thanks-button-info-text': 'Sporoči nam, da so vam ti nasveti v pomoč, in zapre okno s pojasnilom',
        'no-interest-button-info-text': 'Sporoči nam, da vas ti nasveti ne zanimajo, in zapre okno s pojasnilom',
        'new-features': 'Nove funkcije',
        'next-tip': 'Naslednji nasvet',
      },
    },
  },
  'start-page': {
    'slider-headline': 'Kuponi za vas',
    accessibility: {
      'coupon-count-slider-singular': 'Imate en neaktiviran kupon',
      'coupon-count-slider-plural': 'Število neaktiviranih kuponov: {{count}}',
      'coupon-headline': 'Vaš kupon: {{index}} od {{total}}',
    },
  },
  'details-layer': {
    qv: { activate: 'Aktiviraj kupon', 'already-activated': 'Kupon je aktiviran' },
    payback: {
      activate: 'Aktiviraj kupon',
      'activate-coupon': 'Aktiviraj',
      'already-activated': 'Kupon je aktiviran',
      'to-payback': 'Na PAYBACK',
      'to-aurelle': 'Na qv aurelle',
      offer: 'Ponudba',
      usefulInfo: 'Dobro je vedeti',
      considerations: 'Pomembno',
      'coupon-redemption-condition': 'Kako deluje',
      'point-booking': 'Pripis točk',
      validity: 'Veljavnost',
      combinations: 'Združevanje z drugimi ugodnostmi',
      furtherHints: 'Druge informacije',
      'notes-on-redemption': 'Informacije o unovčenju',
      'multiple-redeemable': 'Ta kupon lahko unovčite večkrat.',
    },
  },
  qrCodeScan: {
    messages: {
      success: 'Vaš kupon je že na poti',
      successPlural: 'Vaši kuponi so že na poti',
      requestFailed: 'Prišlo je do napake',
      alreadyCreated: 'Žal ni uspelo',
      journeyFailed: 'Vaš kupon žal ni na voljo',
      pleaseLogIn: 'Za prejem kupona se prijavite',
    },
    subMessages: {
      success: 'Skeniranje je uspelo. Kupon vas bo kmalu čakal v razdelku »Kuponi«.',
      successPlural: 'Skeniranje je uspelo. Kuponi vas bodo kmalu čakali v razdelku »Kuponi«.',
      requestFailed: 'Prosimo, da kodo QR znova skenirate pozneje.',
      alreadyCreated:
        'S to kodo QR trenutno ne morete prejeti dodatnega kupona. Več ugodnosti odkrijte v razdelku »Kuponi«.',
      journeyFailed: 'Morda ne izpolnjujete pogojev sodelovanja ali pa je veljavnost že potekla.',
      pleaseLogin: 'Po prijavi v svoj qv profil znova skenirajte kodo QR.',
    },
    buttons: {
      toLogin: 'Prijava',
      close: 'Zapri',
      toCouponCenter: 'Na kupone',
      scanAgain: 'Skeniraj znova',
      done: 'Končano',
    },
  },
};
