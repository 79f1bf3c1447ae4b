/*
 * Holds the design system's Czech texts as plain data; the shared type ties its keys to those that
 * components look up.
 */
import type { DesignSystemTexts } from './de-DE';

/**
 * Wording around a placeholder is free, its name is not: the share title goes without quotation
 * marks here, and `{{position}}` is followed by the full stop of an ordinal, as in "Přejít na 3.
 * položku".
 */
export const csCZ: DesignSystemTexts = {
  ds: {
    layer: { closeButton: 'Zavřít' },
    slider: {
      arrow: { prev: 'Předchozí položka', next: 'Další položka' },
      paging: 'Přejít na {{position}}. položku',
    },
    switch: { title: 'Přepnout' },
    loading: { title: 'Čekejte prosím, obsah se načítá' },
    searchForm: {
      suggestions: {
        ariaLabel: 'Návrh hledání',
        tabAhead: 'Vložit návrh {{suggestion}} do vyhledávacího pole',
        mobileLayer: { closeButtonTitle: 'Zavřít hledání' },
      },
      title: 'Vyhledávací pole',
      placeholder: 'Co hledáte?',
      clear: 'Smazat hledaný výraz',
      submit: 'Hledat',
    },
    rangeSlider: { from: 'od', to: 'do' },
    emptyView: {
      defaultHeadline: 'Omlouváme se!',
      defaultText: 'Došlo k potížím.',
    },
    numberStepper: { plusButton: 'Zvýšit množství', minusButton: 'Snížit množství', selectButton: 'Vybrat množství' },
    dropdown: { done: 'Hotovo' },
    shareButton: { dialogTitle: 'Sdílet {{title}}' },
  },
};
