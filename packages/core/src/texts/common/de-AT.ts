/*
 * Holds the core's texts for Austria as a whole tree of its own, not as differences from the
 * German file.
 */
import type { CommonTexts } from './de-DE';

/**
 * Serves both the hint without a connection and error '10-00', so the two can't drift apart.
 */
const checkConnection =
  'Sie benötigen eine aktive Netzwerkverbindung. Bitte überprüfen Sie Ihre Mobilfunk- oder WLAN-Einstellungen.';

/**
 * A wording changed in the German file doesn't arrive here by itself, since only the type is taken
 * from there.
 */
export const deAT: CommonTexts = {
  hintView: {
    noConnection: {
      title: 'Keine Internetverbindung',
      message: checkConnection,
      buttonTitle: 'Erneut versuchen',
    },
    error: {
      title: 'Ein Fehler ist aufgetreten.',
      buttonTitle: 'Erneut versuchen',
    },
  },
  error: {
    genericMessages: {
      fallback: 'Leider ist ein Fehler aufgetreten. Bitte versuchen Sie es später noch einmal.',
    },
    specificMessages: {
      '00-01': 'Ihre E-Mail-Adresse oder Ihr Passwort stimmt nicht mit den gespeicherten Daten überein.',
      '00-02': 'Mit dieser E-Mail-Adresse ist bereits ein Kundenkonto registriert.',
      '10-00': checkConnection,
    },
    alert: {
      title: 'Fehler',
      buttonTitle: 'OK',
    },
  },
  alert: {
    submit: 'OK',
    cancel: 'Abbrechen',
  },
  productRatingsWebViewTitle: 'Bewertungen',
  removeProduct: 'Produkt entfernen',
};
