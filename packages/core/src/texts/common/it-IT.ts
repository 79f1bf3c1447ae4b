/*
 * Gives the Italian wording of the common texts; its type demands the keys of the German bundle.
 */
import type { CommonTexts } from './de-DE';

/**
 * Kept apart because two entries use it: the hint about a missing connection and the error code
 * '10-00'.
 */
const checkConnection = 'Serve una connessione di rete attiva. Controlla le impostazioni dei dati mobili o del Wi-Fi.';

/**
 * The retry label stands in both views of `hintView` as a string of its own, so a new wording has
 * to be entered twice. `removeProduct` is a single line here.
 */
export const itIT: CommonTexts = {
  hintView: {
    noConnection: {
      title: 'Nessuna connessione a Internet',
      message: checkConnection,
      buttonTitle: 'Riprova',
    },
    error: {
      title: 'Si è verificato un errore.',
      buttonTitle: 'Riprova',
    },
  },
  error: {
    genericMessages: {
      fallback: 'Si è verificato un errore. Riprova più tardi.',
    },
    specificMessages: {
      '00-01': 'Il tuo indirizzo e-mail o la tua password non corrisponde ai dati salvati.',
      '00-02': 'Esiste già un account cliente con questo indirizzo e-mail.',
      '10-00': checkConnection,
    },
    alert: {
      title: 'Errore',
      buttonTitle: 'OK',
    },
  },
  alert: {
    submit: 'OK',
    cancel: 'Annulla',
  },
  productRatingsWebViewTitle: 'Recensioni',
  removeProduct: 'Rimuovi prodotto',
};
