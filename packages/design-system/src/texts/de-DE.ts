/**
 * Holds the German texts, which are both the fallback locale of the look-up and the model for the
 * other languages. Look-ups reach a text by its dotted path, such as `ds.layer.closeButton`, so
 * renaming a key here breaks callers that pass the old path.
 */
export const deDE = {
  ds: {
    layer: { closeButton: 'Schließen' },
    slider: {
      arrow: { prev: 'Vorheriges Element', next: 'Nächstes Element' },
      paging: 'Gehe zu {{position}}. Slider-Kachel',
    },
    switch: { title: 'Umschalten' },
    loading: { title: 'Bitte warten, es wird geladen' },
    searchForm: {
      suggestions: {
        ariaLabel: 'Suchvorschlag',
        tabAhead: 'Suchvorschlag {{suggestion}} in Sucheingabefeld übernehmen',
        mobileLayer: { closeButtonTitle: 'Suche schließen' },
      },
      title: 'Sucheingabefeld',
      placeholder: 'Suchen und finden',
      clear: 'Suchbegriff löschen',
      submit: 'Suche absenden',
    },
    rangeSlider: { from: 'von', to: 'bis' },
    emptyView: {
      defaultHeadline: 'Das tut uns leid!',
      defaultText: 'Es ist ein Problem aufgetreten.',
    },
    numberStepper: { plusButton: 'Menge erhöhen', minusButton: 'Menge verringern', selectButton: 'Menge auswählen' },
    dropdown: { done: 'Fertig' },
    shareButton: { dialogTitle: 'Teile "{{title}}"...' },
  },
};
/**
 * Derived from the object, so a key added to deDE becomes required in every object of this type.
 * Values widen to plain strings, which means placeholders are not checked.
 */
export type DesignSystemTexts = typeof deDE;
