/*
 * Holds the Romanian wording of the coupon feature: a single exported constant whose leaves are
 * all string literals, grouped by the place or situation in which they are shown. Annotating the
 * constant with the shared type makes the compiler compare its shape with what the type requires,
 * so a structural mismatch surfaces at build time, whereas a wrong translation or a mistyped
 * placeholder inside a string does not. Texts with double braces are templates and stay unfilled
 * here, so whoever reads them must supply the values before display. Nothing has to be called or
 * initialised first; importing the constant is enough.
 */
import type { CouponTexts } from './de-DE';

/**
 * Counts are written as a label followed by the number, because Romanian inserts "de" from 20
 * upwards (2 cupoane, but 20 de cupoane). "Cupoane neactivate: 20" avoids that, and "Utilizări
 * rămase: 3" does the same for remainingUsages. The tabs separate three empty situations:
 * everything is already activated, nothing is activated yet, or there are no coupons at all, the
 * last with its own subtitle; swapping them would tell the user something untrue. The scan texts
 * come in pairs: for alreadyCreated the messages entry says only that it did not work, and the
 * subMessages entry gives the reason, so edit both together.
 */
export const roRO: CouponTexts = {
  coupon: {
    'valid-until': 'Valabil până la {{date}}',
    coupon: 'Cupon pentru dumneavoastră',
    'redemption-channel': {
      online: 'Se poate folosi doar online',
      'qv-store': 'Se poate folosi doar în magazinele qv',
    },
    newBadge: 'NOU',
    usage: {
      'redeemable-x-times': 'Utilizări rămase: {{remainingUsages}}',
      'redeemable-multiple-times': 'Se poate folosi de mai multe ori',
    },
    accessibility: {
      'navigate-to-details-page': 'Deschide detaliile cuponului',
      'activate-coupon': 'Activează cuponul',
    },
  },
  accessibility: {
    'your-coupon': 'Cuponul tău: {{headline}}',
    activate: 'Activează',
    close: 'Închide',
    'coupon-badge': 'Eticheta cuponului',
    'to-coupon-detail-page-info-text': 'Te duce la detaliile cuponului',
    'already-activated': 'Deja activat',
    'activate-coupon': 'Activează cuponul',
    'your-new-coupon': 'Noul dumneavoastră cupon',
    'your-new-coupons': 'Noile dumneavoastră cupoane',
    'activate-coupon-info-text':
      'După activare, puteți folosi cuponul la următoarele cumpărături, când vă scanați codul QR.',
    'already-activated-coupon-info-text': 'Ați activat deja acest cupon.',
    'to-payback-info-text': 'Vă redirecționează către PAYBACK',
    'usable-coupon': 'Aveți un cupon pe care îl puteți folosi pentru acest produs',
    'payback-coupon': 'Cupon PAYBACK: {{headline}}',
    'coupon-code': 'Codul cuponului este {{code}}',
  },
  'user-messages': {
    'activation-successful': 'Cuponul a fost activat cu succes',
    'activation-failed': 'Cuponul nu a putut fi activat.',
    'no-connection': 'Nu există conexiune la internet',
    'coupon-refresh-failed': 'Cupoanele nu au putut fi actualizate. (Cod {{errorCode}})',
  },
  'products-for-coupon': {
    'headline-prefix': 'Cupon pentru dumneavoastră: {{headline}}',
    'payback-points': 'puncte',
    accessibility: {
      'coupon-count-slider-singular': 'Aveți un cupon disponibil pentru acest produs',
      'coupon-count-slider-plural': 'Cupoane disponibile pentru acest produs: {{count}}',
      'coupon-detail-layer-info-text': 'Deschide o fereastră cu detaliile cuponului',
    },
  },
  couponcenter: {
    title: 'Cupoane',
    fab: { title: 'Card de fidelitate' },
    noConnection: {
      title: 'Nu există conexiune la internet',
      subtitle:
        'Aveți nevoie de o conexiune activă la internet. Vă rugăm să verificați setările pentru date mobile sau Wi-Fi.',
      tryAgain: 'Încearcă din nou',
    },
    notLoggedIn: {
      title: 'Bucurați-vă de avantaje personalizate',
      subtitle: 'Aici găsiți toate cupoanele qv. Activați-le și folosiți-le în magazinele qv sau online.',
      login: 'Autentificare',
    },
    tabs: {
      'not-activated': 'Neactivate',
      activated: 'Activate',
      'no-nonactivated-coupons': 'Ați activat deja toate cupoanele',
      'no-activated-coupons': 'Nu ați activat încă niciun cupon',
      'no-coupons': 'Nu vedeți niciun cupon?',
      'no-coupons-subtitle': 'Deocamdată nu avem cupoane pentru dumneavoastră. Vă rugăm să reveniți mai târziu.',
      accessibility: {
        'not-activated-coupon-count-singular': 'Aveți un cupon neactivat',
        'not-activated-coupon-count-plural': 'Cupoane neactivate: {{count}}',
        'activated-coupon-count-singular': 'Aveți un cupon activat',
        'activated-coupon-count-plural': 'Cupoane activate: {{count}}',
        'show-not-activated-coupons': 'Afișează cupoanele neactivate',
        'show-activated-coupons': 'Afișează cupoanele activate',
      },
    },
    sort: {
      title: 'Sortează',
      default: 'Ordine implicită',
      latest: 'Cele mai noi cupoane',
      expiring: 'Cupoane care expiră curând',
    },
    banner: {
      payback: {
        title: 'PAYBACK',
        'token-expired':
          'Pentru a vedea și a activa în continuare cupoanele PAYBACK, vă rugăm să vă confirmați contul.',
        'confirm-account': 'Confirmă contul',
      },
    },
  },
  'coupon-details': {
    'your-coupon': 'Cuponul dumneavoastră',
    activate: 'Activează',
    'products-for-coupon': 'Produse pentru acest cupon',
    accessibility: {
      'products-for-coupon-info-text': 'Deschide o pagină cu toate produsele pentru care este valabil acest cupon.',
    },
    'payback-banner': {
      title: 'Și mai multe puncte cu PAYBACK',
      'open-payback-app': 'Deschide aplicația PAYBACK',
      'open-payback-app-alert': {
        title: 'Deschide aplicația PAYBACK',
        message: 'Vă redirecționăm către aplicația PAYBACK.',
      },
    },
    'coupon-not-found': 'Cuponul nu a putut fi încărcat. Vă rugăm să încercați din nou mai târziu.',
  },
  'coupon-badge': { coupon: 'Cupon' },
  'product-details-page': {
    'slider-headline': 'Cupoane pentru acest produs',
    explanationLayer: {
      'new': 'NOU',
      'explanation-headline-1': 'Cuponul, pe imaginea produsului',
      'explanation-description-1':
        'De acum vedeți direct la produs dacă aveți un cupon potrivit. Atingeți eticheta pentru a ajunge la activare.',
      'explanation-headline-2': 'Activare direct de la produs',
      'explanation-description-2':
        'Acum puteți activa cupoanele potrivite chiar în pagina produsului, apoi vă continuați cumpărăturile.',
      'thanks-button': 'Mulțumesc pentru sfat',
      'no-interest-button': 'Nu, mulțumesc',
      accessibility: {
        'thanks-button-info-text': 'Ne transmite că aceste sfaturi vă sunt utile și închide fereastra cu explicații',
        'no-interest-button-info-text':
          'Ne transmite că aceste sfaturi nu vă interesează și închide fereastra cu explicații',
        'new-features': 'Funcții noi',
        'next-tip': 'Sfatul următor',
      },
    },
  },
  'start-page': {
    'slider-headline': 'Cupoane pentru dumneavoastră',
    accessibility: {
      'coupon-count-slider-singular': 'Aveți un cupon neactivat',
      'coupon-count-slider-plural': 'Cupoane neactivate: {{count}}',
      'coupon-headline': 'Cuponul dumneavoastră: {{index}} din {{total}}',
    },
  },
  'details-layer': {
    qv: { activate: 'Activează cuponul', 'already-activated': 'Cupon activat' },
    payback: {
      activate: 'Activează cuponul',
      'activate-coupon': 'Activează',
      'already-activated': 'Cupon activat',
      'to-payback': 'Mergi la PAYBACK',
      'to-aurelle': 'Mergi la aurelle',
      offer: 'Oferta',
      usefulInfo: 'Bine de știut',
      considerations: 'De reținut',
      'coupon-redemption-condition': 'Cum funcționează',
      'point-booking': 'Acordarea punctelor',
      validity: 'Valabilitate',
      combinations: 'Cumulare cu alte oferte',
      furtherHints: 'Alte informații',
      'notes-on-redemption': 'Informații despre folosire',
      'multiple-redeemable': 'Acest cupon poate fi folosit de mai multe ori.',
    },
  },
  qrCodeScan: {
    messages: {
      success: 'Cuponul dumneavoastră este pe drum',
      successPlural: 'Cupoanele dumneavoastră sunt pe drum',
      requestFailed: 'A apărut o eroare',
      alreadyCreated: 'Din păcate, nu a funcționat',
      journeyFailed: 'Ne pare rău, cuponul nu este disponibil',
      pleaseLogIn: 'Vă rugăm să vă autentificați pentru a primi cuponul',
    },
    subMessages: {
      success: 'Scanarea a reușit. Veți găsi cuponul în curând în secțiunea „Cupoane”.',
      successPlural: 'Scanarea a reușit. Veți găsi cupoanele în curând în secțiunea „Cupoane”.',
      requestFailed: 'Vă rugăm să scanați din nou codul QR mai târziu.',
      alreadyCreated:
        'Momentan nu mai puteți primi alt cupon cu acest cod QR. Descoperiți mai multe avantaje în secțiunea „Cupoane”.',
      journeyFailed:
        'Este posibil să nu îndepliniți condițiile de participare sau ca perioada de valabilitate să fi expirat.',
      pleaseLogin: 'După autentificarea în contul qv, vă rugăm să scanați din nou codul QR.',
    },
    buttons: {
      toLogin: 'Autentificare',
      close: 'Închide',
      toCouponCenter: 'Mergi la cupoane',
      scanAgain: 'Scanează din nou',
      done: 'Gata',
    },
  },
};
