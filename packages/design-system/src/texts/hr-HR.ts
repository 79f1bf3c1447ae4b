/*
 * Gives the Croatian wording for the design system's controls, with the type import making the
 * compiler compare its keys with the German ones.
 */
import type { DesignSystemTexts } from './de-DE';

/**
 * A missing or an additional key fails to compile, but a misspelt placeholder does not. i18next
 * fills `{{position}}` by name, and the dot after it makes the number an ordinal: position 3 gives
 * "Idi na 3. element".
 */
export const hrHR: DesignSystemTexts = {
  ds: {
    layer: { closeButton: 'Zatvori' },
    slider: {
      arrow: { prev: 'Prethodni element', next: 'Sljedeći element' },
      paging: 'Idi na {{position}}. element',
    },
    switch: { title: 'Prebaci' },
    loading: { title: 'Pričekajte, sadržaj se učitava' },
    searchForm: {
      suggestions: {
        ariaLabel: 'Prijedlog za pretraživanje',
        tabAhead: 'Unesi prijedlog {{suggestion}} u polje za pretraživanje',
        mobileLayer: { closeButtonTitle: 'Zatvori pretraživanje' },
      },
      title: 'Polje za pretraživanje',
      placeholder: 'Što tražite?',
      clear: 'Izbriši traženi pojam',
      submit: 'Traži',
    },
    rangeSlider: { from: 'od', to: 'do' },
    emptyView: {
      defaultHeadline: 'Žao nam je!',
      defaultText: 'Došlo je do problema.',
    },
    numberStepper: { plusButton: 'Povećaj količinu', minusButton: 'Smanji količinu', selectButton: 'Odaberi količinu' },
    dropdown: { done: 'Gotovo' },
    shareButton: { dialogTitle: 'Podijeli "{{title}}"...' },
  },
};
