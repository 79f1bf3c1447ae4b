/*
 * Supplies the Croatian wording for the key tree of the German table, without its actions group.
 * It is one constant with no logic, and a reader reaches a text by the same path as in German, for
 * example couponcenter, then tabs, then activated. The import is type-only and disappears when
 * compiled, so loading this table does not load the German one, and no German text can stand in
 * for a Croatian one from here. Sentences speak to the customer in the polite form with a capital,
 * as in "Vaš kupon", while labels such as "Aktiviraj" use the short imperative.
 */
import type { CouponTexts } from './de-DE';

/**
 * Croatian nouns and adjectives change form between 2 and 5 and again at 21, but the keys offer
 * just a singular and a plural. The plural texts therefore put the number after a fixed label: a
 * count of 3 gives "Broj neaktiviranih kupona: 3", and 21 fits the same words. The "×" in
 * redeemable-x-times likewise avoids a counted noun. Three subMessages quote „Kuponi”, the value
 * of couponcenter.title, so a new title has to be changed there too. Keys with payback in their
 * name show a different programme name here, so take the wording from the values, not from the
 * key.
 */
export const hrHR: CouponTexts = {
  coupon: {
    'valid-until': 'Vrijedi do {{date}}',
    coupon: 'Kupon za Vas',
    'redemption-channel': { online: 'Vrijedi samo online', 'qv-store': 'Vrijedi samo u qv prodavaonici' },
    newBadge: 'NOVO',
    usage: {
      'redeemable-x-times': 'Možete iskoristiti još {{remainingUsages}}×',
      'redeemable-multiple-times': 'Za višekratnu upotrebu',
    },
    accessibility: { 'navigate-to-details-page': 'Otvori detalje kupona', 'activate-coupon': 'Aktiviraj kupon' },
  },
  accessibility: {
    'your-coupon': 'Vaš kupon: {{headline}}',
    activate: 'Aktiviraj',
    close: 'Zatvori',
    'coupon-badge': 'Oznaka kupona',
    'to-coupon-detail-page-info-text': 'Otvara detalje kupona',
    'already-activated': 'Već aktivirano',
    'activate-coupon': 'Aktiviraj kupon',
    'your-new-coupon': 'Vaš novi kupon',
    'your-new-coupons': 'Vaši novi kuponi',
    'activate-coupon-info-text':
      'Aktivira kupon kako biste ga mogli iskoristiti pri sljedećoj kupnji kada skenirate svoj QR kod.',
    'already-activated-coupon-info-text': 'Ovaj ste kupon već aktivirali.',
    'to-payback-info-text': 'Vodi Vas na qv aurelle',
    'usable-coupon': 'Imate kupon koji možete iskoristiti za ovaj proizvod',
    'payback-coupon': 'qv aurelle kupon: {{headline}}',
    'coupon-code': 'Kod kupona je {{code}}',
  },
  'user-messages': {
    'activation-successful': 'Vaš je kupon uspješno aktiviran',
    'activation-failed': 'Vaš kupon nije bilo moguće aktivirati.',
    'no-connection': 'Nema internetske veze',
    'coupon-refresh-failed': 'Vaše kupone nije bilo moguće osvježiti. (Kod {{errorCode}})',
  },
  'products-for-coupon': {
    'headline-prefix': 'Kupon za Vas: {{headline}}',
    'payback-points': 'bodova',
    accessibility: {
      'coupon-count-slider-singular': 'Imate jedan kupon za ovaj proizvod',
      'coupon-count-slider-plural': 'Broj Vaših kupona za ovaj proizvod: {{count}}',
      'coupon-detail-layer-info-text': 'Otvara prozor s detaljima kupona',
    },
  },
  couponcenter: {
    title: 'Kuponi',
    fab: { title: 'Kartica vjernosti' },
    noConnection: {
      title: 'Nema internetske veze',
      subtitle: 'Potrebna Vam je aktivna internetska veza. Provjerite postavke mobilnih podataka ili Wi-Fi mreže.',
      tryAgain: 'Pokušajte ponovno',
    },
    notLoggedIn: {
      title: 'Uživajte u pogodnostima po svojoj mjeri',
      subtitle:
        'Ovdje su svi Vaši qv aurelle kuponi. Jednostavno ih aktivirajte i iskoristite u qv prodavaonici ili online.',
      login: 'Prijava',
    },
    tabs: {
      'not-activated': 'Neaktivirani',
      activated: 'Aktivirani',
      'no-nonactivated-coupons': 'Već ste aktivirali sve kupone',
      'no-activated-coupons': 'Još niste aktivirali nijedan kupon',
      'no-coupons': 'Ne vidite kupone?',
      'no-coupons-subtitle': 'Čini se da Vam još nije dodijeljen nijedan kupon. Navratite ponovno kasnije.',
      accessibility: {
        'not-activated-coupon-count-singular': 'Imate jedan neaktivirani kupon',
        'not-activated-coupon-count-plural': 'Broj neaktiviranih kupona: {{count}}',
        'activated-coupon-count-singular': 'Imate jedan aktivirani kupon',
        'activated-coupon-count-plural': 'Broj aktiviranih kupona: {{count}}',
        'show-not-activated-coupons': 'Prikaži neaktivirane kupone',
        'show-activated-coupons': 'Prikaži aktivirane kupone',
      },
    },
    sort: {
      title: 'Sortiraj',
      default: 'Zadano',
      latest: 'Najnoviji kuponi',
      expiring: 'Kuponi koji uskoro istječu',
    },
    banner: {
      payback: {
        title: 'qv aurelle',
        'token-expired': 'Kako biste i dalje mogli vidjeti i aktivirati qv aurelle kupone, potvrdite svoj račun.',
        'confirm-account': 'Potvrdi račun',
      },
    },
  },
  'coupon-details': {
    'your-coupon': 'Vaš kupon',
    activate: 'Aktiviraj',
    'products-for-coupon': 'Proizvodi uz kupon',
    accessibility: {
      'products-for-coupon-info-text': 'Otvara stranicu sa svim proizvodima za koje vrijedi ovaj kupon.',
    },
    'payback-banner': {
      title: 'Skupite još više bodova uz qv aurelle',
      'open-payback-app': 'Otvori aplikaciju qv aurelle',
      'open-payback-app-alert': {
        title: 'Otvori aplikaciju qv aurelle',
        message: 'Preusmjerit ćemo Vas u aplikaciju qv aurelle.',
      },
    },
    'coupon-not-found': 'Kupon nije bilo moguće učitati. Pokušajte ponovno kasnije.',
  },
  'coupon-badge': { coupon: 'Kupon' },
  'product-details-page': {
    'slider-headline': 'Kuponi za ovaj proizvod',
    explanationLayer: {
      'new': 'NOVO',
      'explanation-headline-1': 'Oznaka kupona na slici proizvoda',
      'explanation-description-1':
        'Od sada na samom proizvodu vidite imate li kupon za njega. Dodirnite oznaku i prijeđite na aktivaciju.',
      'explanation-headline-2': 'Aktivacija kupona uz proizvod',
      'explanation-description-2':
        'Odgovarajuće kupone sada možete aktivirati izravno na stranici proizvoda i odmah nastaviti s kupnjom.',
      'thanks-button': 'Hvala na savjetu',
      'no-interest-button': 'Hvala, ne zanima me',
      accessibility: {
        'thanks-button-info-text': 'Javlja nam da su Vam ovi savjeti korisni i zatvara prozor s objašnjenjem',
        'no-interest-button-info-text': 'Javlja nam da Vas ovi savjeti ne zanimaju i zatvara prozor s objašnjenjem',
        'new-features': 'Nove funkcije',
        'next-tip': 'Sljedeći savjet',
      },
    },
  },
  'start-page': {
    'slider-headline': 'Kuponi za Vas',
    accessibility: {
      'coupon-count-slider-singular': 'Imate jedan neaktivirani kupon',
      'coupon-count-slider-plural': 'Broj neaktiviranih kupona: {{count}}',
      'coupon-headline': 'Vaš kupon: {{index}} od {{total}}',
    },
  },
  'details-layer': {
    qv: { activate: 'Aktiviraj kupon', 'already-activated': 'Kupon je aktiviran' },
    payback: {
      activate: 'Aktiviraj kupon',
      'activate-coupon': 'Aktiviraj',
      'already-activated': 'Kupon je aktiviran',
      'to-payback': 'Idi na qv aurelle',
      'to-aurelle': 'Idi na aurelle',
      offer: 'Ponuda',
      usefulInfo: 'Dobro je znati',
      considerations: 'Važno',
      'coupon-redemption-condition': 'Kako funkcionira',
      'point-booking': 'Pripis bodova',
      validity: 'Valjanost',
      combinations: 'Kombiniranje s drugim pogodnostima',
      furtherHints: 'Ostale napomene',
      'notes-on-redemption': 'Napomena o korištenju',
      'multiple-redeemable': 'Ovaj kupon možete iskoristiti više puta.',
    },
  },
  qrCodeScan: {
    messages: {
      success: 'Vaš kupon stiže',
      successPlural: 'Vaši kuponi stižu',
      requestFailed: 'Došlo je do pogreške',
      alreadyCreated: 'Nažalost, nije uspjelo',
      journeyFailed: 'Vaš kupon nažalost nije dostupan',
      pleaseLogIn: 'Prijavite se kako biste dobili kupon',
    },
    subMessages: {
      success: 'Skeniranje je uspjelo. Kupon će Vas uskoro čekati u rubrici „Kuponi”.',
      successPlural: 'Skeniranje je uspjelo. Kuponi će Vas uskoro čekati u rubrici „Kuponi”.',
      requestFailed: 'Molimo, skenirajte QR kod ponovno kasnije.',
      alreadyCreated:
        'Ovim QR kodom trenutačno ne možete dobiti još jedan kupon. Više pogodnosti otkrijte u rubrici „Kuponi”.',
      journeyFailed: 'Možda ne ispunjavate uvjete sudjelovanja ili je rok valjanosti istekao.',
      pleaseLogin: 'Nakon prijave u svoj qv korisnički račun ponovno skenirajte QR kod.',
    },
    buttons: {
      toLogin: 'Prijava',
      close: 'Zatvori',
      toCouponCenter: 'Idi na kupone',
      scanAgain: 'Skeniraj ponovno',
      done: 'Gotovo',
    },
  },
};
