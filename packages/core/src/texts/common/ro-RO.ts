/*
 * Gives the Romanian wording of the common texts under the keys laid down by the German bundle.
 */
import type { CommonTexts } from './de-DE';

/**
 * Used twice below, for the view without a connection and for the code '10-00', so that both give
 * the same advice.
 */
const checkConnection =
  'Aveți nevoie de o conexiune activă la internet. Vă rugăm să verificați setările pentru date mobile sau Wi-Fi.';

/**
 * As an object literal with a declared type, this bundle may neither lack a German key nor add one
 * of its own. A new text therefore starts in the German bundle.
 */
export const roRO: CommonTexts = {
  hintView: {
    noConnection: {
      title: 'Nu există conexiune la internet',
      message: checkConnection,
      buttonTitle: 'Încearcă din nou',
    },
    error: {
      title: 'A apărut o eroare.',
      buttonTitle: 'Încearcă din nou',
    },
  },
  error: {
    genericMessages: {
      fallback: 'Din păcate, a apărut o eroare. Vă rugăm să încercați din nou mai târziu.',
    },
    specificMessages: {
      '00-01': 'Adresa de e-mail sau parola nu corespunde datelor salvate.',
      '00-02': 'Există deja un cont de client cu această adresă de e-mail.',
      '10-00': checkConnection,
    },
    alert: {
      title: 'Eroare',
      buttonTitle: 'OK',
    },
  },
  alert: {
    submit: 'OK',
    cancel: 'Anulează',
  },
  productRatingsWebViewTitle: 'Recenzii',
  removeProduct: 'Elimină produsul',
};
