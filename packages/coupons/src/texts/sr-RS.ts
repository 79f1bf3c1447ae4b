/*
 * Holds the Serbian texts of the coupon screens as one constant tree of strings, grouped by the
 * place where they appear. The import is erased when the code is compiled, so the German module
 * lends its shape here without being loaded. A text is looked up by its path of keys, joined by
 * dots, as in `couponcenter.title`. Names in double braces are gaps for values that the caller
 * hands over with the path: `start-page.accessibility.coupon-headline` with index 2 and total 5
 * reads "Vaš kupon: 2 od 5".
 */
import type { CouponTexts } from './de-DE';

/**
 * Keys and the names in braces are what callers refer to, so a translation changes the wording
 * around them and leaves them alone. A text may omit a gap: `activation-failed` shows no code even
 * when the caller passes one. The three `subMessages` that send the customer to the coupon center
 * quote its title, so a new `couponcenter.title` has to be repeated in them. The plural texts put
 * `{{count}}` behind a colon, where the noun need not agree with the number: "Broj aktiviranih
 * kupona: {{count}}" fits 2, 5 and 21 alike.
 */
export const srRS: CouponTexts = {
  coupon: {
    'valid-until': 'Važi do {{date}}',
    coupon: 'Kupon za Vas',
    'redemption-channel': { online: 'Važi samo online', 'qv-store': 'Važi samo u qv prodavnici' },
    newBadge: 'NOVO',
    usage: {
      'redeemable-x-times': 'Možete da iskoristite još {{remainingUsages}}×',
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
      'Aktivira kupon da biste mogli da ga iskoristite pri sledećoj kupovini kada skenirate svoj QR kod.',
    'already-activated-coupon-info-text': 'Već ste aktivirali ovaj kupon.',
    'to-payback-info-text': 'Vodi Vas na PAYBACK',
    'usable-coupon': 'Imate kupon koji možete da iskoristite za ovaj proizvod',
    'payback-coupon': 'PAYBACK kupon: {{headline}}',
    'coupon-code': 'Kod kupona je {{code}}',
  },
  'user-messages': {
    'activation-successful': 'Vaš kupon je uspešno aktiviran',
    'activation-failed': 'Aktiviranje Vašeg kupona nije uspelo.',
    'no-connection': 'Nema internet veze',
    'coupon-refresh-failed': 'Osvežavanje Vaših kupona nije uspelo. (Kod {{errorCode}})',
  },
  'products-for-coupon': {
    'headline-prefix': 'Kupon za Vas: {{headline}}',
    'payback-points': 'bodova',
    accessibility: {
      'coupon-count-slider-singular': 'Imate jedan kupon za ovaj proizvod',
      'coupon-count-slider-plural': 'Broj Vaših kupona za ovaj proizvod: {{count}}',
      'coupon-detail-layer-info-text': 'Otvara prozor sa detaljima kupona',
    },
  },
  couponcenter: {
    title: 'Kuponi',
    fab: { title: 'Kartica lojalnosti' },
    noConnection: {
      title: 'Nema internet veze',
      subtitle: 'Potrebna Vam je aktivna internet veza. Proverite podešavanja mobilnih podataka ili Wi-Fi mreže.',
      tryAgain: 'Pokušajte ponovo',
    },
    notLoggedIn: {
      title: 'Uživajte u pogodnostima po svojoj meri',
      subtitle:
        'Ovde su svi Vaši qv aurelle kuponi. Jednostavno ih aktivirajte i iskoristite u qv prodavnici ili online.',
      login: 'Prijava',
    },
    tabs: {
      'not-activated': 'Neaktivirani',
      activated: 'Aktivirani',
      'no-nonactivated-coupons': 'Već ste aktivirali sve kupone',
      'no-activated-coupons': 'Još niste aktivirali nijedan kupon',
      'no-coupons': 'Ne vidite kupone?',
      'no-coupons-subtitle': 'Izgleda da Vam još nije dodeljen nijedan kupon. Svratite ponovo kasnije.',
      accessibility: {
        'not-activated-coupon-count-singular': 'Imate jedan neaktiviran kupon',
        'not-activated-coupon-count-plural': 'Broj neaktiviranih kupona: {{count}}',
        'activated-coupon-count-singular': 'Imate jedan aktiviran kupon',
        'activated-coupon-count-plural': 'Broj aktiviranih kupona: {{count}}',
        'show-not-activated-coupons': 'Prikaži neaktivirane kupone',
        'show-activated-coupons': 'Prikaži aktivirane kupone',
      },
    },
    sort: {
      title: 'Sortiraj',
      default: 'Podrazumevano',
      latest: 'Najnoviji kuponi',
      expiring: 'Kuponi koji uskoro ističu',
    },
    banner: {
      payback: {
        title: 'PAYBACK',
        'token-expired':
          'Da biste i dalje mogli da vidite i aktivirate PAYBACK kupone, molimo Vas da potvrdite svoj nalog.',
        'confirm-account': 'Potvrdi qv aurelle nalog',
      },
    },
  },
  'coupon-details': {
    'your-coupon': 'Vaš kupon',
    activate: 'Aktiviraj',
    'products-for-coupon': 'Proizvodi uz kupon',
    accessibility: { 'products-for-coupon-info-text': 'Otvara stranicu sa svim proizvodima za koje važi ovaj kupon.' },
    'payback-banner': {
      title: 'Sakupite još više bodova uz PAYBACK',
      'open-payback-app': 'Otvori PAYBACK aplikaciju',
      'open-payback-app-alert': {
        title: 'Otvori PAYBACK aplikaciju',
        message: 'Preusmerićemo Vas u PAYBACK aplikaciju.',
      },
    },
    'coupon-not-found': 'Učitavanje kupona nije uspelo. Pokušajte ponovo kasnije.',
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
        'Odgovarajuće kupone sada možete da aktivirate direktno na stranici proizvoda i odmah nastavite kupovinu.',
      'thanks-button': 'Hvala na savetu',
      'no-interest-button': 'Hvala, ne zanima me',
      accessibility: {
        'thanks-button-info-text': 'Javlja nam da su Vam ovi saveti korisni i zatvara prozor sa objašnjenjem',
        'no-interest-button-info-text': 'Javlja nam da Vas ovi saveti ne zanimaju i zatvara prozor sa objašnjenjem',
        'new-features': 'Nove funkcije',
        'next-tip': 'Sledeći savet',
      },
    },
  },
  'start-page': {
    'slider-headline': 'Kuponi za Vas',
    accessibility: {
      'coupon-count-slider-singular': 'Imate jedan neaktiviran kupon',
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
      'point-booking': 'Dodela bodova',
      validity: 'Rok važenja',
      combinations: 'Kombinovanje sa drugim pogodnostima',
      furtherHints: 'Ostale napomene',
      'notes-on-redemption': 'Napomena o korišćenju',
      'multiple-redeemable': 'Ovaj kupon možete da iskoristite više puta.',
    },
  },
  qrCodeScan: {
    messages: {
      success: 'Vaš kupon stiže',
      successPlural: 'Vaši kuponi stižu',
      requestFailed: 'Došlo je do greške',
      alreadyCreated: 'Nažalost, nije uspelo',
      journeyFailed: 'Vaš kupon nažalost nije dostupan',
      pleaseLogIn: 'Prijavite se da biste dobili kupon',
    },
    subMessages: {
      success: 'Skeniranje je uspelo. Kupon će Vas uskoro čekati u odeljku „Kuponi“.',
      successPlural: 'Skeniranje je uspelo. Kuponi će Vas uskoro čekati u odeljku „Kuponi“.',
      requestFailed: 'Molimo Vas da kasnije ponovo skenirate QR kod.',
      alreadyCreated:
        'Ovim QR kodom trenutno ne možete da dobijete još jedan kupon. Više pogodnosti otkrijte u odeljku „Kuponi“.',
      journeyFailed: 'Možda ne ispunjavate uslove učešća ili je rok važenja istekao.',
      pleaseLogin: 'Nakon prijave na svoj qv nalog ponovo skenirajte QR kod.',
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
