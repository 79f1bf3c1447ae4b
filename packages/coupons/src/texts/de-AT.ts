/*
 * Holds the German texts for Austria as a complete table of its own. It takes only the type
 * `CouponTexts` from `de-DE`, not its values, so nothing is inherited: a wording changed there
 * stays as it is here until this table is edited as well. As the import is type-only, it is gone
 * at run time, and loading this table doesn't load the other. Values are either finished sentences
 * or templates whose names in double braces the caller supplies.
 */
import type { CouponTexts } from './de-DE';

/**
 * Several texts occur more than once under different paths: "Coupon aktivieren" is found in
 * `coupon.accessibility`, in `accessibility` and in both halves of `details-layer`. They are
 * independent, so a new wording has to be applied to each. Within `details-layer.payback`,
 * `activate` is the long form and `activate-coupon` the short "Aktivieren". `multiple-redeemable`
 * has to be a whole sentence, because it gets its own line below the offer. In `qrCodeScan`,
 * `messages` has `pleaseLogIn` and `subMessages` has `pleaseLogin`; the spelling differs, so one
 * name can't look up both. The hint to „Coupons“ there repeats `couponcenter.title`.
 */
export const deAT: CouponTexts = {
  coupon: {
    'valid-until': 'Gültig bis {{date}}',
    coupon: 'Coupon für Sie',
    'redemption-channel': { online: 'Nur online einlösbar', 'qv-store': 'Nur in der qv Filiale einlösbar' },
    newBadge: 'NEU',
    usage: {
      'redeemable-x-times': 'Noch {{remainingUsages}}x einlösbar',
      'redeemable-multiple-times': 'Mehrfach einlösbar',
    },
    accessibility: { 'navigate-to-details-page': 'Details des Coupons öffnen', 'activate-coupon': 'Coupon aktivieren' },
  },
  accessibility: {
    'your-coupon': 'Ihr Coupon: {{headline}}',
    activate: 'Aktivieren',
    close: 'Schließen',
    'coupon-badge': 'Coupon-Hinweis',
    'to-coupon-detail-page-info-text': 'Führt Sie zu den Details des Coupons',
    'already-activated': 'Bereits aktiviert',
    'activate-coupon': 'Coupon aktivieren',
    'your-new-coupon': 'Ihr neuer Coupon',
    'your-new-coupons': 'Ihre neuen Coupons',
    'activate-coupon-info-text':
      'Aktiviert den Coupon, sodass er beim nächsten Einkauf eingelöst werden kann, wenn Sie Ihren QR-Code scannen.',
    'already-activated-coupon-info-text': 'Sie haben diesen Coupon bereits aktiviert.',
    'to-payback-info-text': 'Führt Sie zu PAYBACK',
    'usable-coupon': 'Sie haben einen einlösbaren Coupon für dieses Produkt',
    'payback-coupon': 'PAYBACK Coupon: {{headline}}',
    'coupon-code': 'Der Couponcode lautet {{code}}',
  },
  'user-messages': {
    'activation-successful': 'Ihr Coupon wurde erfolgreich aktiviert',
    'activation-failed': 'Ihr Coupon konnte nicht aktiviert werden.',
    'no-connection': 'Keine Internetverbindung',
    'coupon-refresh-failed': 'Ihre Coupons konnten nicht aktualisiert werden. (Code {{errorCode}})',
  },
  'products-for-coupon': {
    'headline-prefix': 'Coupon für Sie: {{headline}}',
    'payback-points': 'Punkte',
    accessibility: {
      'coupon-count-slider-singular': 'Sie haben einen verfügbaren Coupon für dieses Produkt',
      'coupon-count-slider-plural': 'Sie haben {{count}} verfügbare Coupons für dieses Produkt',
      'coupon-detail-layer-info-text': 'Öffnet ein Fenster mit den Details des Coupons',
    },
  },
  couponcenter: {
    title: 'Coupons',
    fab: { title: 'Kundenkarte' },
    noConnection: {
      title: 'Keine Internetverbindung',
      subtitle:
        'Sie benötigen eine aktive Netzwerkverbindung. Bitte überprüfen Sie Ihre Mobilfunk- oder WLAN-Einstellungen.',
      tryAgain: 'Erneut versuchen',
    },
    notLoggedIn: {
      title: 'Persönliche Vorteile genießen',
      subtitle:
        'Hier finden Sie alle Coupons von qv und PAYBACK. Einfach aktivieren und in der qv Filiale oder online einlösen.',
      login: 'Jetzt anmelden',
    },
    tabs: {
      'not-activated': 'Nicht aktiviert',
      activated: 'Aktiviert',
      'no-nonactivated-coupons': 'Sie haben bereits alle Coupons aktiviert',
      'no-activated-coupons': 'Sie haben noch keine Coupons aktiviert',
      'no-coupons': 'Keine Coupons zu sehen?',
      'no-coupons-subtitle':
        'Im Moment liegen noch keine Coupons für Sie bereit. Bitte schauen Sie später wieder vorbei.',
      accessibility: {
        'not-activated-coupon-count-singular': 'Sie haben einen noch nicht aktivierten Coupon',
        'not-activated-coupon-count-plural': 'Sie haben {{count}} noch nicht aktivierte Coupons',
        'activated-coupon-count-singular': 'Sie haben einen aktivierten Coupon',
        'activated-coupon-count-plural': 'Sie haben {{count}} aktivierte Coupons',
        'show-not-activated-coupons': 'Noch nicht aktivierte Coupons anzeigen',
        'show-activated-coupons': 'Aktivierte Coupons anzeigen',
      },
    },
    sort: {
      title: 'Sortieren',
      default: 'Standard',
      latest: 'Neueste Coupons',
      expiring: 'In Kürze ablaufende Coupons',
    },
    banner: {
      payback: {
        title: 'PAYBACK',
        'token-expired':
          'Damit Sie weiterhin PAYBACK Coupons sehen und aktivieren können, bestätigen Sie bitte Ihr Konto.',
        'confirm-account': 'Jetzt Konto bestätigen',
      },
    },
  },
  'coupon-details': {
    'your-coupon': 'Ihr Coupon',
    activate: 'Aktivieren',
    'products-for-coupon': 'Produkte zum Coupon',
    accessibility: {
      'products-for-coupon-info-text': 'Führt Sie zu einer Seite mit allen Produkten, für die dieser Coupon gilt.',
    },
    'payback-banner': {
      title: 'Mit PAYBACK noch mehr punkten',
      'open-payback-app': 'Jetzt PAYBACK App öffnen',
      'open-payback-app-alert': { title: 'PAYBACK App öffnen', message: 'Sie werden zur PAYBACK App weitergeleitet.' },
    },
    'coupon-not-found': 'Der Coupon konnte nicht geladen werden. Bitte versuchen Sie es später erneut.',
  },
  'coupon-badge': { coupon: 'Coupon' },
  'product-details-page': {
    'slider-headline': 'Coupons zum Produkt',
    explanationLayer: {
      'new': 'NEU',
      'explanation-headline-1': 'Coupon-Hinweis am Produktbild',
      'explanation-description-1':
        'Ab sofort siehst Du direkt am Produkt, ob es einen passenden Coupon gibt. Tippe auf den Hinweis, um zur Aktivierung zu gelangen.',
      'explanation-headline-2': 'Coupon-Aktivierung am Produkt',
      'explanation-description-2':
        'Passende Coupons kannst Du jetzt direkt auf der Produktseite aktivieren und gleich weiter einkaufen.',
      'thanks-button': 'Danke für den Tipp',
      'no-interest-button': 'Danke, kein Interesse',
      accessibility: {
        'thanks-button-info-text': 'Teilt uns mit, dass Dir diese Tipps helfen, und schließt das Erklärungsfenster',
        'no-interest-button-info-text':
          'Teilt uns mit, dass Dich diese Tipps nicht interessieren, und schließt das Erklärungsfenster',
        'new-features': 'Neue Funktionen',
        'next-tip': 'Zum nächsten Tipp',
      },
    },
  },
  'start-page': {
    'slider-headline': 'Coupons für Sie',
    accessibility: {
      'coupon-count-slider-singular': 'Sie haben einen noch nicht aktivierten Coupon',
      'coupon-count-slider-plural': 'Sie haben {{count}} noch nicht aktivierte Coupons',
      'coupon-headline': 'Ihr Coupon: {{index}} von {{total}}',
    },
  },
  'details-layer': {
    qv: { activate: 'Coupon aktivieren', 'already-activated': 'Coupon aktiviert' },
    payback: {
      activate: 'Coupon aktivieren',
      'activate-coupon': 'Aktivieren',
      'already-activated': 'Coupon aktiviert',
      'to-payback': 'Zu PAYBACK',
      'to-aurelle': 'Zu aurelle',
      offer: 'Das Angebot',
      usefulInfo: 'Wissenswert',
      considerations: 'Bitte beachten',
      'coupon-redemption-condition': "So funktioniert's",
      'point-booking': 'Punktegutschrift',
      validity: 'Gültigkeit',
      combinations: 'Kombinierbarkeit',
      furtherHints: 'Sonstige Hinweise',
      'notes-on-redemption': 'Hinweis zur Einlösung',
      'multiple-redeemable': 'Dieser Coupon ist mehrfach einlösbar.',
    },
  },
  qrCodeScan: {
    messages: {
      success: 'Ihr Coupon ist unterwegs zu Ihnen',
      successPlural: 'Ihre Coupons sind unterwegs zu Ihnen',
      requestFailed: 'Es ist ein Fehler aufgetreten',
      alreadyCreated: 'Das hat leider nicht geklappt',
      journeyFailed: 'Schade, Ihr Coupon steht leider nicht zur Verfügung',
      pleaseLogIn: 'Bitte melden Sie sich an, um den Coupon zu erhalten',
    },
    subMessages: {
      success: 'Ihr Scan war erfolgreich. Der Coupon steht in Kürze unter „Coupons“ für Sie bereit.',
      successPlural: 'Ihr Scan war erfolgreich. Die Coupons stehen in Kürze unter „Coupons“ für Sie bereit.',
      requestFailed: 'Bitte scannen Sie den QR-Code zu einem späteren Zeitpunkt erneut.',
      alreadyCreated:
        'Im Moment können Sie mit diesem QR-Code keinen weiteren Coupon erhalten. Mehr Vorteile entdecken Sie unter „Coupons“.',
      journeyFailed:
        'Möglicherweise erfüllen Sie die Teilnahmebedingungen nicht oder der Gültigkeitszeitraum ist abgelaufen.',
      pleaseLogin: 'Bitte melden Sie sich mit Ihrem Mein qv Konto an und scannen Sie den QR-Code danach erneut.',
    },
    buttons: {
      toLogin: 'Jetzt anmelden',
      close: 'Schließen',
      toCouponCenter: 'Zu den Coupons',
      scanAgain: 'Erneut scannen',
      done: 'Fertig',
    },
  },
};
