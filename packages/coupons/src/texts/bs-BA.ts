/*
 * Holds the Bosnian texts of the coupon features, grouped by the place where they appear, such as
 * the coupon tile, the coupon centre, the details layer or the messages after a QR scan. Keys are
 * shared with the other languages, and only the values are translated. The entries under
 * `details-layer.payback` double as captions: the payback details build their paths from a fixed
 * list of names, so a search for the full path doesn't find every use. Renaming such a key means
 * changing that list and the other languages too.
 */
import type { CouponTexts } from './de-DE';

/**
 * Where a count appears, it stands behind a colon, as in "Broj neaktiviranih kupona: 5". In a
 * running sentence the words would have to change with the number: 2 neaktivirana kupona, 5
 * neaktiviranih kupona, 21 neaktivirani kupon. One text with a placeholder can't do that, so a
 * rewording should keep the number at the end. The word `payback` in a key doesn't fix the
 * programme named in its value, which differs here from the Bulgarian and Austrian tables. A text
 * must therefore be looked up by its key and not be copied over from another language.
 */
export const bsBA: CouponTexts = {
  coupon: {
    'valid-until': 'Važi do {{date}}',
    coupon: 'Kupon za Vas',
    'redemption-channel': { online: 'Važi samo online', 'qv-store': 'Važi samo u qv prodavnici' },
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
      'Aktivira kupon kako biste ga mogli iskoristiti pri sljedećoj kupovini kada skenirate svoj QR kod.',
    'already-activated-coupon-info-text': 'Već ste aktivirali ovaj kupon.',
    'to-payback-info-text': 'Vodi Vas na qv aurelle',
    'usable-coupon': 'Imate kupon koji možete iskoristiti za ovaj proizvod',
    'payback-coupon': 'qv aurelle kupon: {{headline}}',
    'coupon-code': 'Kod kupona je {{code}}',
  },
  'user-messages': {
    'activation-successful': 'Vaš kupon je uspješno aktiviran',
    'activation-failed': 'Vaš kupon nije bilo moguće aktivirati.',
    'no-connection': 'Nema internetske veze',
    'coupon-refresh-failed': 'Vaše kupone nije bilo moguće osvježiti. (Kod {{errorCode}})',
  },
  'products-for-coupon': {
    'headline-prefix': 'Kupon za Tebe: {{headline}}',
    'payback-points': 'bodova',
    accessibility: {
      'coupon-count-slider-singular': 'Imate jedan kupon za ovaj proizvod',
      'coupon-count-slider-plural': 'Broj Vaših kupona za ovaj proizvod: {{count}}',
      'coupon-detail-layer-info-text': 'Otvara prozor s detaljima kupona',
    },
  },
  couponcenter: {
    title: 'Kuponi',
    fab: { title: 'aurelle kartica' },
    noConnection: {
      title: 'Nema internetske veze',
      subtitle: 'Potrebna Vam je aktivna internetska veza. Provjerite postavke mobilnih podataka ili Wi-Fi mreže.',
      tryAgain: 'Pokušajte ponovo',
    },
    notLoggedIn: {
      title: 'Uživajte u pogodnostima po svojoj mjeri',
      subtitle:
        'Ovdje su svi qv, lumeno i aurelle kuponi. Jednostavno ih aktivirajte i iskoristite u qv prodavnici ili online.',
      login: 'Prijava',
    },
    tabs: {
      'not-activated': 'Neaktivirani',
      activated: 'Aktivirani',
      'no-nonactivated-coupons': 'Već ste aktivirali sve kupone',
      'no-activated-coupons': 'Još niste aktivirali nijedan kupon',
      'no-coupons': 'Ne vidite kupone?',
      'no-coupons-subtitle': 'Izgleda da Vam još nije dodijeljen nijedan kupon. Navratite ponovo kasnije.',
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
      default: 'Standardno',
      latest: 'Najnoviji kuponi',
      expiring: 'Kuponi koji uskoro ističu',
    },
    banner: {
      payback: {
        title: 'qv aurelle',
        'token-expired': 'Da biste i dalje mogli vidjeti i aktivirati qv aurelle kupone, molimo potvrdite svoj račun.',
        'confirm-account': 'Potvrdi račun',
      },
    },
  },
  'coupon-details': {
    'your-coupon': 'Vaš kupon',
    activate: 'Aktiviraj',
    'products-for-coupon': 'Proizvodi uz kupon',
    accessibility: { 'products-for-coupon-info-text': 'Otvara stranicu sa svim proizvodima za koje važi ovaj kupon.' },
    'payback-banner': {
      title: 'Sakupite još više bodova uz qv aurelle',
      'open-payback-app': 'Otvori aplikaciju qv aurelle',
      'open-payback-app-alert': {
        title: 'Otvori aplikaciju qv aurelle',
        message: 'Preusmjerit ćemo Vas u aplikaciju qv aurelle.',
      },
    },
    'coupon-not-found': 'Kupon nije bilo moguće učitati. Molimo pokušajte ponovo kasnije.',
  },
  'coupon-badge': { coupon: 'Kupon' },
  'product-details-page': {
    'slider-headline': 'Kuponi za ovaj proizvod',
    explanationLayer: {
      'new': 'NOVO',
      'explanation-headline-1': 'Oznaka kupona na slici proizvoda',
      'explanation-description-1':
        'Od sada na samom proizvodu vidite da li imate kupon za njega. Dodirnite oznaku i pređite na aktivaciju.',
      'explanation-headline-2': 'Aktivacija kupona uz proizvod',
      'explanation-description-2':
        'Odgovarajuće kupone sada možete aktivirati direktno na stranici proizvoda i odmah nastaviti s kupovinom.',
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
      'to-payback': 'Idi na PAYBACK',
      'to-aurelle': 'Idi na qv aurelle',
      offer: 'Ponuda',
      usefulInfo: 'Dobro je znati',
      considerations: 'Važno',
      'coupon-redemption-condition': 'Kako funkcioniše',
      'point-booking': 'Pripis bodova',
      validity: 'Rok važenja',
      combinations: 'Kombinovanje s drugim pogodnostima',
      furtherHints: 'Ostale napomene',
      'notes-on-redemption': 'Napomena o korištenju',
      'multiple-redeemable': 'Ovaj kupon možete iskoristiti više puta.',
    },
  },
  qrCodeScan: {
    messages: {
      success: 'Vaš kupon stiže',
      successPlural: 'Vaši kuponi stižu',
      requestFailed: 'Došlo je do greške',
      alreadyCreated: 'Nažalost, nije uspjelo',
      journeyFailed: 'Vaš kupon nažalost nije dostupan',
      pleaseLogIn: 'Prijavite se da biste dobili kupon',
    },
    subMessages: {
      success: 'Skeniranje je uspjelo. Kupon će Vas uskoro čekati u rubrici „Kuponi“.',
      successPlural: 'Skeniranje je uspjelo. Kuponi će Vas uskoro čekati u rubrici „Kuponi“.',
      requestFailed: 'Molimo skenirajte QR kod ponovo kasnije.',
      alreadyCreated:
        'Ovim QR kodom trenutno ne možete dobiti još jedan kupon. Više pogodnosti otkrijte u rubrici „Kuponi“.',
      journeyFailed: 'Možda ne ispunjavate uslove učešća ili je rok važenja istekao.',
      pleaseLogin: 'Nakon prijave na svoj qv korisnički račun ponovo skenirajte QR kod.',
    },
    buttons: {
      toLogin: 'Prijava',
      close: 'Zatvori',
      toCouponCenter: 'Idi na kupone',
      scanAgain: 'Skeniraj ponovo',
      done: 'Gotovo',
    },
  },
};
