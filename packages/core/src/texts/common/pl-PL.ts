/*
 * Gives the Polish wording of the common texts, with the German bundle as the measure of
 * completeness.
 */
import type { CommonTexts } from './de-DE';

/**
 * Feeds the connection hint and the message for '10-00'; a separate wording for one of them needs
 * a string of its own.
 */
const checkConnection = 'Potrzebujesz aktywnego połączenia z siecią. Sprawdź ustawienia danych komórkowych lub Wi-Fi.';

/**
 * `error.alert` and the top-level `alert` are two groups: the first has a title and one button,
 * the second a pair of labels to submit or cancel.
 */
export const plPL: CommonTexts = {
  hintView: {
    noConnection: {
      title: 'Brak połączenia z internetem',
      message: checkConnection,
      buttonTitle: 'Spróbuj ponownie',
    },
    error: {
      title: 'Wystąpił błąd.',
      buttonTitle: 'Spróbuj ponownie',
    },
  },
  error: {
    genericMessages: {
      fallback: 'Niestety, wystąpił błąd. Spróbuj ponownie później.',
    },
    specificMessages: {
      '00-01': 'Twój adres e-mail lub hasło nie zgadza się z zapisanymi danymi.',
      '00-02': 'Konto klienta z tym adresem e-mail już istnieje.',
      '10-00': checkConnection,
    },
    alert: {
      title: 'Błąd',
      buttonTitle: 'OK',
    },
  },
  alert: {
    submit: 'OK',
    cancel: 'Anuluj',
  },
  productRatingsWebViewTitle: 'Recenzje',
  removeProduct: 'Usuń produkt',
};
