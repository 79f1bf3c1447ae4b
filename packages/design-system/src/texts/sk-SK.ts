/*
 * Gives the Slovak wording for the design system's controls, under the same nested keys as the
 * German object.
 */
import type { DesignSystemTexts } from './de-DE';

/**
 * The dot after `{{position}}` belongs to the ordinal and does not end the sentence: position 3
 * gives "Prejsť na 3. položku". Removing it would change the grammar. A new key in deDE must be
 * added here too before the package compiles.
 */
export const skSK: DesignSystemTexts = {
  ds: {
    layer: { closeButton: 'Zavrieť' },
    slider: {
      arrow: { prev: 'Predchádzajúca položka', next: 'Ďalšia položka' },
      paging: 'Prejsť na {{position}}. položku',
    },
    switch: { title: 'Prepnúť' },
    loading: { title: 'Čakajte, prosím, obsah sa načítava' },
    searchForm: {
      suggestions: {
        ariaLabel: 'Návrh vyhľadávania',
        tabAhead: 'Vložiť návrh {{suggestion}} do vyhľadávacieho poľa',
        mobileLayer: { closeButtonTitle: 'Zavrieť vyhľadávanie' },
      },
      title: 'Vyhľadávacie pole',
      placeholder: 'Čo hľadáte?',
      clear: 'Vymazať hľadaný výraz',
      submit: 'Hľadať',
    },
    rangeSlider: { from: 'od', to: 'do' },
    emptyView: {
      defaultHeadline: 'Ospravedlňujeme sa!',
      defaultText: 'Vyskytol sa problém.',
    },
    numberStepper: { plusButton: 'Zvýšiť množstvo', minusButton: 'Znížiť množstvo', selectButton: 'Vybrať množstvo' },
    dropdown: { done: 'Hotovo' },
    shareButton: { dialogTitle: 'Zdieľať "{{title}}"...' },
  },
};
