/*
 * Gives the Polish wording for a single store purchase, its errors and the logged-out view, in the
 * shape derived from the German texts of this folder.
 */
import type { EbonTexts } from './de-DE';

/**
 * followUpOrder puts the date after a colon, so the value fits without changing the sentence
 * around it. The ° before "punkty" is part of the wording and appears in both paybackPoints and
 * benefit2; keep the two alike.
 */
export const plPL: EbonTexts = {
  ebon: {
    title: 'Zakupy w sklepie qv',
    date: 'Dnia {{date}}',
    heading: { followUpOrder: 'Zarejestrowano później: {{date}}' },
    total: 'Suma',
    download: 'Paragon w PDF',
    discount: 'Otrzymany rabat',
    fixExchangeRate: 'Stały kurs wymiany',
    paybackPoints: 'Otrzymane °punkty PAYBACK',
    products: {
      header: 'Kupione produkty',
      text: 'Nie wyświetlamy produktów sprzedawanych wyłącznie w sklepach stacjonarnych ani wycofanych z asortymentu.',
    },
    address: 'qv tolvane',
  },
  error: {
    general: {
      heading: 'Przepraszamy...',
      text: 'Podczas wczytywania strony wystąpił błąd. Spróbuj ponownie za kilka minut.',
      buttonText: 'Wróć do konta qv',
    },
    notFound: {
      heading: 'Przepraszamy...',
      text: 'Nie znaleźliśmy zakupu o numerze {{ebonId}}.',
      buttonText: 'Przejdź do historii zakupów',
    },
    download: { text: 'Podczas wczytywania pliku wystąpił błąd. Spróbuj ponownie za kilka minut.' },
  },
  loggedOut: {
    title: 'Wszystkie zakupy ze sklepów qv w jednym miejscu',
    benefit1: 'Przeglądaj zakupy ze sklepu i e-paragony',
    benefit2: 'Sprawdzaj otrzymane rabaty i °punkty PAYBACK',
    benefit3: 'Wygodnie kupuj ponownie te same produkty',
    login: 'Zaloguj się',
  },
};
