/*
 * Gives the Italian wording for the design system's controls, in the key structure that the German
 * object dictates.
 */
import type { DesignSystemTexts } from './de-DE';

/**
 * The paging text needs double quotes in the source because of the apostrophe in "all'elemento".
 * Its number is a cardinal without a dot, unlike the German one: position 3 gives "Vai
 * all'elemento 3". The compiler checks that each key exists, but not that a text still contains
 * its placeholder.
 */
export const itIT: DesignSystemTexts = {
  ds: {
    layer: { closeButton: 'Chiudi' },
    slider: {
      arrow: { prev: 'Elemento precedente', next: 'Elemento successivo' },
      paging: "Vai all'elemento {{position}}",
    },
    switch: { title: 'Attiva o disattiva' },
    loading: { title: 'Attendi, caricamento dei contenuti in corso' },
    searchForm: {
      suggestions: {
        ariaLabel: 'Suggerimento di ricerca',
        tabAhead: 'Inserisci il suggerimento {{suggestion}} nel campo di ricerca',
        mobileLayer: { closeButtonTitle: 'Chiudi la ricerca' },
      },
      title: 'Campo di ricerca',
      placeholder: 'Cosa cerchi?',
      clear: 'Cancella il testo cercato',
      submit: 'Avvia la ricerca',
    },
    rangeSlider: { from: 'da', to: 'a' },
    emptyView: {
      defaultHeadline: 'Ci dispiace!',
      defaultText: 'Si è verificato un problema.',
    },
    numberStepper: {
      plusButton: 'Aumenta la quantità',
      minusButton: 'Riduci la quantità',
      selectButton: 'Seleziona la quantità',
    },
    dropdown: { done: 'Fine' },
    shareButton: { dialogTitle: 'Condividi "{{title}}"...' },
  },
};
