/*
 * Holds the German wording of the coupon screens and derives from it the type that the Croatian,
 * Hungarian and Italian tables are declared with. The table is plain data: nothing here picks a
 * text or fills a {{placeholder}}, so its reader has to supply values under the names used in the
 * braces. The object carries no type annotation, so its own keys and nesting reach the exported
 * type through typeof. A QR scan outcome has a short line in messages and a longer one in
 * subMessages under the same key, except for login, which is pleaseLogIn in the first and
 * pleaseLogin in the second.
 */
import type { Texts } from '@qv/core';

// A text that depends on a number is a pair of keys, and its reader chooses. "°" is the sign of loyalty points.
export const deDE = {
  coupon: {
    'valid-until': 'Gültig bis {{date}}',
    coupon: 'Coupon für Dich',
    'redemption-channel': { online: 'Nur online einlösbar', 'qv-store': 'Nur im qv-Markt einlösbar' },
    newBadge: 'NEU',
    usage: {
      'redeemable-x-times': 'Noch {{remainingUsages}}x einlösbar',
      'redeemable-multiple-times': 'Mehrfach einlösbar',
    },
    accessibility: {
      'navigate-to-details-page': 'Navigieren auf die Coupondetailseite',
      'activate-coupon': 'Aktivieren des Coupons',
    },
  },
  accessibility: {
    'your-coupon': 'Dein Coupon: {{headline}}',
    activate: 'Aktivieren',
    close: 'Schließen',
    'coupon-badge': 'Coupon-Hinweis',
    'to-coupon-detail-page-info-text': 'Navigiert Dich zu den Details des Coupons',
    'already-activated': 'Bereits aktiviert',
    'activate-coupon': 'Coupon Aktivieren',
    'your-new-coupon': 'Dein neuer Coupon',
    'your-new-coupons': 'Deine neuen Coupons',
    'activate-coupon-info-text':
      'Aktiviert den Coupon, sodass dieser beim nächsten Einkauf eingelöst werden kann, wenn sie Ihren QR-Code scannen.',
    'already-activated-coupon-info-text': 'Du hast diesen Coupon bereits aktiviert.',
    'to-payback-info-text': 'Navigiert Dich zu PAYBACK',
    'usable-coupon': 'Du hast einen verwendbaren Coupon für dieses Produkt',
    'payback-coupon': 'Payback-Coupon: {{headline}}',
    'coupon-code': 'Der CouponCode lautet {{code}}',
  },
  'user-messages': {
    'activation-successful': 'Dein Coupon wurde erfolgreich aktiviert',
    'activation-failed': 'Dein Coupon konnte nicht aktiviert werden. (Code {{errorCode}})',
    'no-connection': 'Keine Internetverbindung',
    'coupon-refresh-failed': 'Deine Coupons konnten nicht aktualisiert werden. (Code {{errorCode}})',
  },
  'products-for-coupon': {
    'headline-prefix': 'Coupon für Dich: {{headline}}',
    'payback-points': 'Punkte',
    accessibility: {
      'coupon-count-slider-singular': 'Du hast einen verfügbaren Coupon für dieses Produkt',
      'coupon-count-slider-plural': 'Du hast {{count}} verfügbare Coupons für dieses Produkt',
      'coupon-detail-layer-info-text': 'Öffnet ein Fenster mit den Details des Coupons',
    },
  },
  couponcenter: {
    title: 'Coupons',
    fab: { title: 'Kundenkarte' },
    noConnection: {
      title: 'Keine Internetverbindung',
      subtitle:
        'Du benötigst eine aktive Netzwerkverbindung. Bitte überprüfe Deine Mobilfunk- oder WLAN-Einstellungen.',
      tryAgain: 'Erneut versuchen',
    },
    notLoggedIn: {
      title: 'Personalisierte Vorteile genießen',
      subtitle:
        'Hier findest Du alle Coupons von qv, lumeno und PAYBACK. Einfach aktivieren und im qv-Markt oder online einlösen.',
      login: 'Jetzt anmelden',
    },
    tabs: {
      'not-activated': 'Nicht aktiviert',
      activated: 'Aktiviert',
      'no-nonactivated-coupons': 'Du hast bereits alle Coupons aktiviert',
      'no-activated-coupons': 'Du hast noch keine Coupons aktiviert',
      'no-coupons': 'Keine Coupons zu sehen?',
      'no-coupons-subtitle':
        'Wie es aussieht wurden Dir noch keine Coupons zugewiesen. Bitte schau später nochmal vorbei.',
      accessibility: {
        'not-activated-coupon-count-singular': 'Du hast einen noch nicht aktivierten Coupon',
        'not-activated-coupon-count-plural': 'Du hast {{count}} noch nicht aktivierte Coupons',
        'activated-coupon-count-singular': 'Du hast einen aktivierten Coupon',
        'activated-coupon-count-plural': 'Du hast {{count}} aktivierte Coupons',
        'show-not-activated-coupons': 'Anzeigen der noch nicht aktivierten Coupons',
        'show-activated-coupons': 'Anzeigen der aktivierten Coupons',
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
        'token-expired': 'Damit Du weiterhin PAYBACK-Coupons sehen und aktivieren kannst, bestätige bitte Dein Konto.',
        'confirm-account': 'Jetzt Konto bestätigen',
      },
    },
  },
  'coupon-details': {
    'your-coupon': 'Dein Coupon',
    activate: 'Aktivieren',
    'products-for-coupon': 'Produkte zum Coupon',
    accessibility: {
      'products-for-coupon-info-text':
        'Navigiert Dich zu einer Seite, auf der Du alle Produkte findest, die mit diesem Coupon verknüpft sind.',
    },
    'payback-banner': {
      title: 'Mit PAYBACK noch mehr °punkten',
      'open-payback-app': 'Jetzt PAYBACK-App öffnen',
      'open-payback-app-alert': {
        title: 'PAYBACK-App öffnen',
        message: 'Du wirst zur PAYBACK-App weitergeleitet.',
      },
    },
    'coupon-not-found': 'Der Coupon konnte nicht geladen werden. Bitte versuche es später erneut.',
  },
  'coupon-badge': { coupon: 'Coupon' },
  'product-details-page': {
    'slider-headline': 'Coupons zum Produkt',
    explanationLayer: {
      new: 'NEU',
      'explanation-headline-1': 'Coupon-Hinweis am Produktbild',
      'explanation-description-1':
        'Ab sofort siehst Du direkt am Produkt, ob es einen passenden Coupon gibt. Tippe auf den Hinweis, um zur Aktivierung zu gelangen.',
      'explanation-headline-2': 'Coupon-Aktivierung am Produkt',
      'explanation-description-2':
        'Passende Coupons kannst Du jetzt direkt auf der Produktseite aktivieren und gleich weiter einkaufen.',
      'thanks-button': 'Danke für den Tipp',
      'no-interest-button': 'Danke, kein Interesse',
      accessibility: {
        'thanks-button-info-text':
          'Gibt uns das Feedback, dass dich diese Tipps hilfreich sind und schließt das Erklärungsfenster',
        'no-interest-button-info-text':
          'Gibt uns das Feedback, dass dich diese Tipps nicht interessieren und schließt das Erklärungsfenster',
        'new-features': 'Neue Funktionen',
        'next-tip': 'Zum nächsten Tipp',
      },
    },
  },
  'start-page': {
    'slider-headline': 'Coupons für Dich',
    accessibility: {
      'coupon-count-slider-singular': 'Du hast einen noch nicht aktivierten Coupon',
      'coupon-count-slider-plural': 'Du hast {{count}} noch nicht aktivierte Coupons',
      'coupon-headline': 'Dein Coupon: {{index}} von {{total}}',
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
      success: 'Dein Coupon ist unterwegs zu Dir',
      successPlural: 'Deine Coupons sind unterwegs zu Dir',
      requestFailed: 'Es ist ein Fehler aufgetreten',
      alreadyCreated: 'Das hat leider nicht geklappt',
      journeyFailed: 'Schade, Dein Coupon steht leider nicht zur Verfügung',
      pleaseLogIn: 'Bitte melde Dich an, um den Coupon zu erhalten',
    },
    subMessages: {
      success: 'Dein Scan war erfolgreich. Der Coupon steht in Kürze unter "Coupons" für Dich bereit.',
      successPlural: 'Dein Scan war erfolgreich. Die Coupons stehen in Kürze unter "Coupons" für Dich bereit.',
      requestFailed: 'Bitte scanne den QR-Code zu einem späteren Zeitpunkt erneut.',
      alreadyCreated:
        'Im Moment kannst Du mit diesem QR-Code keinen weiteren Coupon erhalten. Mehr Vorteile entdeckst Du unter "Coupons".',
      journeyFailed:
        'Möglicherweise erfüllst du nicht die Teilnahmebedingungen oder der Gültigkeitszeitraum wurde überschritten.',
      pleaseLogin: 'Nach der Anmeldung mit einem Mein qv-Kundenkonto, scanne den QR-Code bitte erneut.',
    },
    buttons: {
      toLogin: 'Jetzt anmelden',
      close: 'Schließen',
      toCouponCenter: 'Zu den Coupons',
      scanAgain: 'Erneut scannen',
      done: 'Fertig',
    },
  },
  actions: { ok: 'OK', cancel: 'Abbrechen' },
};

/**
 * Computed from the table instead of written out, so a key is added or renamed in the German
 * object first and the other languages follow. The object has no "as const", so typeof sees its
 * leaves as plain string: the compiler knows the paths but not the words, and cannot notice a
 * translation that misspells {{date}}. Omit drops just the top-level actions group, so a
 * translation is not asked for ok and cancel. Omit accepts any key name, so renaming actions in
 * the table alone raises no error in the Omit and lets the renamed group into this type.
 */
export type CouponTexts = Omit<Texts<typeof deDE>, 'actions'>;
