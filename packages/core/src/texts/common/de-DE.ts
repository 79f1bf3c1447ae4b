/*
 * Holds the German wording of the common texts and sets the shape of the other locales:
 * `CommonTexts` is derived from this object, so a key added or renamed here is a type error in
 * each bundle of that type until it follows.
 */
import type { Texts } from '../translations';

/**
 * One wording for two places: the view for a missing connection and the error code '10-00'.
 */
const checkConnection =
  'Du benötigst eine aktive Netzwerkverbindung. Bitte überprüfe Deine Mobilfunk- oder WLAN-Einstellungen.';

export const deDE = {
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
      fallback: 'Leider ist ein Fehler aufgetreten. Bitte versuche es später noch einmal.',
    },
    specificMessages: {
      '00-01': 'Deine E-Mail-Adresse oder Dein Passwort stimmt nicht mit den gespeicherten Daten überein.',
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
  removeProduct: 'Produkt\nentfernen',
};
/**
 * Asks for the same nested keys with free wording. No key here ends in a plural form such as
 * `_one`, so none becomes optional.
 */
export type CommonTexts = Texts<typeof deDE>;
