/*
 * Gives the Slovenian wording for the design system's controls, in an object that must match the
 * German one key by key.
 */
import type { DesignSystemTexts } from './de-DE';

/**
 * As in German, the slider's number is an ordinal with a dot, so position 3 gives "Pojdi na 3.
 * element". The suggestion is set in the middle of its sentence without quotes, and appears there
 * exactly as the caller passes it.
 */
export const slSI: DesignSystemTexts = {
  ds: {
    layer: { closeButton: 'Zapri' },
    slider: {
      arrow: { prev: 'Prejšnji element', next: 'Naslednji element' },
      paging: 'Pojdi na {{position}}. element',
    },
    switch: { title: 'Preklopi' },
    loading: { title: 'Počakajte, vsebina se nalaga' },
    searchForm: {
      suggestions: {
        ariaLabel: 'Predlog iskanja',
        tabAhead: 'Prenesi predlog {{suggestion}} v iskalno polje',
        mobileLayer: { closeButtonTitle: 'Zapri iskanje' },
      },
      title: 'Iskalno polje',
      placeholder: 'Kaj iščete?',
      clear: 'Izbriši iskani izraz',
      submit: 'Išči',
    },
    rangeSlider: { from: 'od', to: 'do' },
    emptyView: {
      defaultHeadline: 'Žal nam je!',
      defaultText: 'Prišlo je do težave.',
    },
    numberStepper: {
      plusButton: 'Povečaj količino',
      minusButton: 'Zmanjšaj količino',
      selectButton: 'Izberi količino',
    },
    dropdown: { done: 'Končano' },
    shareButton: { dialogTitle: 'Deli "{{title}}"...' },
  },
};
