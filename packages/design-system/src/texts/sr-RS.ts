/*
 * Gives the Serbian wording for the design system's controls, written in Latin script and typed by
 * the German object.
 */
import type { DesignSystemTexts } from './de-DE';

/**
 * Several texts differ from the Croatian ones by a word or a few letters, "Sledeći" against
 * "Sljedeći" for one, so the two objects can't be swapped. Position 3 gives "Idi na 3. element",
 * with the dot marking the ordinal.
 */
export const srRS: DesignSystemTexts = {
  ds: {
    layer: { closeButton: 'Zatvori' },
    slider: {
      arrow: { prev: 'Prethodni element', next: 'Sledeći element' },
      paging: 'Idi na {{position}}. element',
    },
    switch: { title: 'Prebaci' },
    loading: { title: 'Sačekajte, sadržaj se učitava' },
    searchForm: {
      suggestions: {
        ariaLabel: 'Predlog za pretragu',
        tabAhead: 'Unesi predlog {{suggestion}} u polje za pretragu',
        mobileLayer: { closeButtonTitle: 'Zatvori pretragu' },
      },
      title: 'Polje za pretragu',
      placeholder: 'Šta tražite?',
      clear: 'Obriši traženi pojam',
      submit: 'Pretraži',
    },
    rangeSlider: { from: 'od', to: 'do' },
    emptyView: {
      defaultHeadline: 'Žao nam je!',
      defaultText: 'Došlo je do problema.',
    },
    numberStepper: { plusButton: 'Povećaj količinu', minusButton: 'Smanji količinu', selectButton: 'Izaberi količinu' },
    dropdown: { done: 'Gotovo' },
    shareButton: { dialogTitle: 'Podeli "{{title}}"...' },
  },
};
