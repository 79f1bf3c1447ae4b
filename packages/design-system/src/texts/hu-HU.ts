/*
 * Gives the Hungarian wording for the design system's controls; only a type is imported, so no
 * German text is loaded through this import.
 */
import type { DesignSystemTexts } from './de-DE';

/**
 * Placeholders stand where Hungarian grammar wants them, not where German has them: the suggestion
 * follows a colon, and the title opens the share dialog's line. With the title "Tej" that line
 * reads "Tej" in quotes, then "megosztása...". The names inside the braces must stay as in deDE.
 */
export const huHU: DesignSystemTexts = {
  ds: {
    layer: { closeButton: 'Bezárás' },
    slider: {
      arrow: { prev: 'Előző elem', next: 'Következő elem' },
      paging: 'Ugrás ide: elem{{position}}',
    },
    switch: { title: 'Átkapcsolás' },
    loading: { title: 'Kérjük, várjon, a tartalom betöltése folyamatban van' },
    searchForm: {
      suggestions: {
        ariaLabel: 'Keresési javaslat',
        tabAhead: 'Javaslat átvétele a keresőmezőbe: {{suggestion}}',
        mobileLayer: { closeButtonTitle: 'Keresés bezárása' },
      },
      title: 'Keresőmező',
      placeholder: 'Mit keres?',
      clear: 'Keresett kifejezés törlése',
      submit: 'Keresés indítása',
    },
    rangeSlider: { from: 'ettől', to: 'eddig' },
    emptyView: {
      defaultHeadline: 'Sajnáljuk!',
      defaultText: 'Probléma merült fel.',
    },
    numberStepper: {
      plusButton: 'Mennyiség növelése',
      minusButton: 'Mennyiség csökkentése',
      selectButton: 'Mennyiség kiválasztása',
    },
    dropdown: { done: 'Kész' },
    shareButton: { dialogTitle: '"{{title}}" megosztása...' },
  },
};
