/*
 * Supplies the Italian wording for the same key tree, typed by the German table and again without
 * the actions group. It holds constant strings only, so plural choice and placeholder filling stay
 * with the reader, as in the other languages. The customer is addressed informally, as in "Il tuo
 * coupon" and "Hai già attivato questo coupon", and new sentences need the same tone to fit in.
 * Strings that contain an apostrophe, such as "Conferma l'account", stand in double quotes,
 * because in single quotes the apostrophe would end the string unless escaped.
 */
import type { CouponTexts } from './de-DE';

/**
 * The Italian word "coupon" has no separate plural, so number shows in the words around it: one
 * gives "Hai un coupon attivato", a count of 3 gives "Hai 3 coupon attivati". "Da attivare" does
 * not inflect, so those pairs differ by the number alone. The text for remaining uses puts the
 * number last, "Utilizzi rimasti: 1", and so needs no singular form of its own. Three subMessages
 * quote “Coupon”, the value of couponcenter.title, and have to follow it. The badge reads "NUOVO"
 * in coupon.newBadge but "NOVITÀ" in explanationLayer, so the two keys are not interchangeable.
 */
export const itIT: CouponTexts = {
  coupon: {
    'valid-until': 'Valido fino al {{date}}',
    coupon: 'Coupon per te',
    'redemption-channel': { online: 'Utilizzabile solo online', 'qv-store': 'Utilizzabile solo nei punti vendita qv' },
    newBadge: 'NUOVO',
    usage: {
      'redeemable-x-times': 'Utilizzi rimasti: {{remainingUsages}}',
      'redeemable-multiple-times': 'Utilizzabile più volte',
    },
    accessibility: { 'navigate-to-details-page': 'Vai ai dettagli del coupon', 'activate-coupon': 'Attiva il coupon' },
  },
  accessibility: {
    'your-coupon': 'Il tuo coupon: {{headline}}',
    activate: 'Attiva',
    close: 'Chiudi',
    'coupon-badge': 'Etichetta del coupon',
    'to-coupon-detail-page-info-text': 'Apre i dettagli del coupon',
    'already-activated': 'Già attivato',
    'activate-coupon': 'Attiva il coupon',
    'your-new-coupon': 'Il tuo nuovo coupon',
    'your-new-coupons': 'I tuoi nuovi coupon',
    'activate-coupon-info-text':
      'Attiva il coupon, così potrai utilizzarlo al prossimo acquisto scansionando il tuo codice QR.',
    'already-activated-coupon-info-text': 'Hai già attivato questo coupon.',
    'to-payback-info-text': 'Ti porta su PAYBACK',
    'usable-coupon': 'Hai un coupon utilizzabile per questo prodotto',
    'payback-coupon': 'Coupon PAYBACK: {{headline}}',
    'coupon-code': 'Il codice del coupon è {{code}}',
  },
  'user-messages': {
    'activation-successful': 'Il tuo coupon è stato attivato',
    'activation-failed': 'Non è stato possibile attivare il tuo coupon.',
    'no-connection': 'Nessuna connessione a Internet',
    'coupon-refresh-failed': 'Non è stato possibile aggiornare i tuoi coupon. (Codice {{errorCode}})',
  },
  'products-for-coupon': {
    'headline-prefix': 'Coupon per te: {{headline}}',
    'payback-points': 'punti',
    accessibility: {
      'coupon-count-slider-singular': 'Hai un coupon disponibile per questo prodotto',
      'coupon-count-slider-plural': 'Hai {{count}} coupon disponibili per questo prodotto',
      'coupon-detail-layer-info-text': 'Apre una finestra con i dettagli del coupon',
    },
  },
  couponcenter: {
    title: 'Coupon',
    fab: { title: 'Carta fedeltà' },
    noConnection: {
      title: 'Nessuna connessione a Internet',
      subtitle: 'Serve una connessione di rete attiva. Controlla le impostazioni dei dati mobili o del Wi-Fi.',
      tryAgain: 'Riprova',
    },
    notLoggedIn: {
      title: 'Approfitta di vantaggi su misura',
      subtitle:
        'Qui trovi tutti i coupon di qv, lumeno e PAYBACK. Attivali e utilizzali nei punti vendita qv oppure online.',
      login: 'Accedi',
    },
    tabs: {
      'not-activated': 'Da attivare',
      activated: 'Attivati',
      'no-nonactivated-coupons': 'Hai già attivato tutti i coupon',
      'no-activated-coupons': 'Non hai ancora attivato nessun coupon',
      'no-coupons': 'Non vedi nessun coupon?',
      'no-coupons-subtitle': 'Al momento non ci sono ancora coupon per te. Torna a trovarci più tardi.',
      accessibility: {
        'not-activated-coupon-count-singular': 'Hai un coupon da attivare',
        'not-activated-coupon-count-plural': 'Hai {{count}} coupon da attivare',
        'activated-coupon-count-singular': 'Hai un coupon attivato',
        'activated-coupon-count-plural': 'Hai {{count}} coupon attivati',
        'show-not-activated-coupons': 'Mostra i coupon da attivare',
        'show-activated-coupons': 'Mostra i coupon attivati',
      },
    },
    sort: {
      title: 'Ordina per',
      default: 'Predefinito',
      latest: 'Coupon più recenti',
      expiring: 'Coupon in scadenza',
    },
    banner: {
      payback: {
        title: 'PAYBACK',
        'token-expired': 'Per continuare a vedere e attivare i coupon PAYBACK, conferma il tuo account.',
        'confirm-account': "Conferma l'account",
      },
    },
  },
  'coupon-details': {
    'your-coupon': 'Il tuo coupon',
    activate: 'Attiva',
    'products-for-coupon': 'Prodotti del coupon',
    accessibility: {
      'products-for-coupon-info-text': 'Apre una pagina con tutti i prodotti per cui vale questo coupon.',
    },
    'payback-banner': {
      title: 'Ancora più punti con PAYBACK',
      'open-payback-app': "Apri l'app PAYBACK",
      'open-payback-app-alert': { title: "Apri l'app PAYBACK", message: "Stai per passare all'app PAYBACK." },
    },
    'coupon-not-found': 'Non è stato possibile caricare il coupon. Riprova più tardi.',
  },
  'coupon-badge': { coupon: 'Coupon' },
  'product-details-page': {
    'slider-headline': 'Coupon per questo prodotto',
    explanationLayer: {
      'new': 'NOVITÀ',
      'explanation-headline-1': 'Il coupon sulla foto del prodotto',
      'explanation-description-1':
        "Da oggi vedi subito se c'è un coupon per il prodotto. Tocca l'etichetta per passare all'attivazione.",
      'explanation-headline-2': 'Attiva il coupon dal prodotto',
      'explanation-description-2':
        'Ora puoi attivare i coupon direttamente nella pagina del prodotto e continuare subito i tuoi acquisti.',
      'thanks-button': 'Grazie del consiglio',
      'no-interest-button': 'No, grazie',
      accessibility: {
        'thanks-button-info-text': 'Ci fa sapere che trovi utili questi consigli e chiude la finestra di spiegazione',
        'no-interest-button-info-text':
          'Ci fa sapere che questi consigli non ti interessano e chiude la finestra di spiegazione',
        'new-features': 'Nuove funzioni',
        'next-tip': 'Vai al consiglio successivo',
      },
    },
  },
  'start-page': {
    'slider-headline': 'Coupon per te',
    accessibility: {
      'coupon-count-slider-singular': 'Hai un coupon da attivare',
      'coupon-count-slider-plural': 'Hai {{count}} coupon da attivare',
      'coupon-headline': 'Il tuo coupon: {{index}} di {{total}}',
    },
  },
  'details-layer': {
    qv: { activate: 'Attiva il coupon', 'already-activated': 'Coupon attivato' },
    payback: {
      activate: 'Attiva il coupon',
      'activate-coupon': 'Attiva',
      'already-activated': 'Coupon attivato',
      'to-payback': 'Vai a PAYBACK',
      'to-aurelle': 'Vai ad aurelle',
      offer: "L'offerta",
      usefulInfo: 'Buono a sapersi',
      considerations: 'Da ricordare',
      'coupon-redemption-condition': 'Come funziona',
      'point-booking': 'Accredito dei punti',
      validity: 'Validità',
      combinations: 'Cumulabilità',
      furtherHints: 'Altre informazioni',
      'notes-on-redemption': 'Modalità di utilizzo',
      'multiple-redeemable': 'Questo coupon è utilizzabile più volte.',
    },
  },
  qrCodeScan: {
    messages: {
      success: 'Il tuo coupon è in arrivo',
      successPlural: 'I tuoi coupon sono in arrivo',
      requestFailed: 'Si è verificato un errore',
      alreadyCreated: 'Purtroppo non ha funzionato',
      journeyFailed: 'Peccato, il tuo coupon non è disponibile',
      pleaseLogIn: 'Accedi per ricevere il coupon',
    },
    subMessages: {
      success: 'Scansione riuscita. A breve troverai il coupon nella sezione “Coupon”.',
      successPlural: 'Scansione riuscita. A breve troverai i coupon nella sezione “Coupon”.',
      requestFailed: 'Scansiona di nuovo il codice QR più tardi.',
      alreadyCreated:
        'Al momento non puoi ricevere altri coupon con questo codice QR. Scopri altri vantaggi nella sezione “Coupon”.',
      journeyFailed: 'Forse non soddisfi le condizioni di partecipazione oppure il periodo di validità è terminato.',
      pleaseLogin: 'Accedi al tuo account, poi scansiona di nuovo il codice QR.',
    },
    buttons: {
      toLogin: 'Accedi',
      close: 'Chiudi',
      toCouponCenter: 'Vai ai coupon',
      scanAgain: 'Scansiona di nuovo',
      done: 'Fatto',
    },
  },
};
