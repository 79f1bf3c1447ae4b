/*
 * Holds the design system's Bosnian texts as one nested object, typed by `DesignSystemTexts` so
 * that its keys match the paths components ask for.
 */
import type { DesignSystemTexts } from './de-DE';

/**
 * The full stop after `{{position}}` makes the number an ordinal and belongs to the text: position
 * 3 reads "Idi na 3. element". The placeholder itself has to keep its spelling.
 */
export const bsBA: DesignSystemTexts = {
  ds: {
    layer: { closeButton: 'Zatvori' },
    slider: {
      arrow: { prev: 'Prethodni element', next: 'Sljedeći element' },
      paging: 'Idi na {{position}}. element',
    },
    switch: { title: 'Prebaci' },
    loading: { title: 'Sačekajte, sadržaj se učitava' },
    searchForm: {
      suggestions: {
        ariaLabel: 'Prijedlog za pretragu',
        tabAhead: 'Unesi prijedlog {{suggestion}} u polje za pretragu',
        mobileLayer: { closeButtonTitle: 'Zatvori pretragu' },
      },
      title: 'Polje za pretragu',
      placeholder: 'Šta tražite?',
      clear: 'Izbriši traženi pojam',
      submit: 'Pretraži',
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
