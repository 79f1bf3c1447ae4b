/*
 * Gives the Romanian wording for the design system's controls, with its completeness checked by
 * the compiler against the German keys.
 */
import type { DesignSystemTexts } from './de-DE';

/**
 * Range labels may be several words long here, "de la" and "până la", where German has one short
 * word each; a layout has to leave room for that. The paging text takes a cardinal: position 3
 * gives "Mergi la elementul 3".
 */
export const roRO: DesignSystemTexts = {
  ds: {
    layer: { closeButton: 'Închide' },
    slider: {
      arrow: { prev: 'Elementul anterior', next: 'Elementul următor' },
      paging: 'Mergi la elementul {{position}}',
    },
    switch: { title: 'Comută' },
    loading: { title: 'Vă rugăm să așteptați, conținutul se încarcă' },
    searchForm: {
      suggestions: {
        ariaLabel: 'Sugestie de căutare',
        tabAhead: 'Preia sugestia {{suggestion}} în câmpul de căutare',
        mobileLayer: { closeButtonTitle: 'Închide căutarea' },
      },
      title: 'Câmp de căutare',
      placeholder: 'Ce căutați?',
      clear: 'Șterge termenul căutat',
      submit: 'Caută',
    },
    rangeSlider: { from: 'de la', to: 'până la' },
    emptyView: {
      defaultHeadline: 'Ne pare rău!',
      defaultText: 'A apărut o problemă.',
    },
    numberStepper: {
      plusButton: 'Mărește cantitatea',
      minusButton: 'Micșorează cantitatea',
      selectButton: 'Alege cantitatea',
    },
    dropdown: { done: 'Gata' },
    shareButton: { dialogTitle: 'Distribuie "{{title}}"...' },
  },
};
