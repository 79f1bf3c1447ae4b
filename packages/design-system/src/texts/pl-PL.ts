/*
 * Gives the Polish wording for the design system's controls, bound to the German object by its
 * type alone.
 */
import type { DesignSystemTexts } from './de-DE';

/**
 * The number follows the noun as a cardinal, so position 3 gives "Przejdź do elementu 3". Keep the
 * double braces and the names within them when rewording: they are plain text to the compiler, and
 * i18next would not fill a name that the caller doesn't pass.
 */
export const plPL: DesignSystemTexts = {
  ds: {
    layer: { closeButton: 'Zamknij' },
    slider: {
      arrow: { prev: 'Poprzedni element', next: 'Następny element' },
      paging: 'Przejdź do elementu {{position}}',
    },
    switch: { title: 'Przełącz' },
    loading: { title: 'Poczekaj, trwa ładowanie treści' },
    searchForm: {
      suggestions: {
        ariaLabel: 'Podpowiedź wyszukiwania',
        tabAhead: 'Wstaw podpowiedź {{suggestion}} w pole wyszukiwania',
        mobileLayer: { closeButtonTitle: 'Zamknij wyszukiwanie' },
      },
      title: 'Pole wyszukiwania',
      placeholder: 'Czego szukasz?',
      clear: 'Wyczyść wyszukiwaną frazę',
      submit: 'Szukaj',
    },
    rangeSlider: { from: 'od', to: 'do' },
    emptyView: {
      defaultHeadline: 'Przepraszamy!',
      defaultText: 'Wystąpił problem.',
    },
    numberStepper: { plusButton: 'Zwiększ ilość', minusButton: 'Zmniejsz ilość', selectButton: 'Wybierz ilość' },
    dropdown: { done: 'Gotowe' },
    shareButton: { dialogTitle: 'Udostępnij "{{title}}"...' },
  },
};
