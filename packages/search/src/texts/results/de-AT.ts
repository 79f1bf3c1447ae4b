/*
 * Holds the German wording for Austria around product results: filters, empty or altered searches,
 * sustainability, related tags and delivery. It is a complete set of its own and takes nothing
 * over from the texts whose type it imports, so a change there doesn't reach it and has to be made
 * here too if it is meant for both. The type only guards the shape: it notices a missing required
 * key, but not a wrong placeholder or a lost tag inside a string. Customers are addressed with
 * „Sie“ throughout, while buttons use the infinitive, as in „Alle löschen“.
 */
import type { ProductSearchTexts } from './de-DE';

/**
 * German has two forms: 1 gives „1 Ergebnis anzeigen“, any other whole number takes _other. In the
 * delivery layer 0 has its own text, „Keine Ergebnisse“, and unapplyFilters is the label without a
 * number. The title stands in the middle of „Filtergruppe Marke öffnen“, so such labels can't be
 * put together from a fixed beginning and a value. In the message about a removed word the tag
 * follows the query directly, so a space between the two has to come with the values. Of the four
 * texts for unavailable products only the one for a given store needs street and city and contains
 * a tag.
 */
export const deAT: ProductSearchTexts = {
  ruvo: {
    filter: {
      'filter-bar-state': {
        active: 'Filter sind ausgewählt, Filtereinstellungen ändern',
        'not-active': 'Produkte filtern, aktuell keine Filter ausgewählt',
      },
      layerTitle: 'Filtern',
      deleteAllFilters: 'Alle löschen',
      sort: 'Sortieren',
      applyFilters_one: '{{count}} Ergebnis anzeigen',
      applyFilters_other: '{{count}} Ergebnisse zeigen',
      'close-layer-accessibility-label': 'Filterdialog schließen',
      submit: 'Übernehmen',
      value: 'Filterwert: {{ name }}',
      count: 'Treffer: {{ count }}',
      selected: 'Ausgewählt',
      'select-slider-accessibility-label': 'Filtergruppe {{title}}',
      'open-select-slider-accessibility-label': 'Filtergruppe {{title}} öffnen',
      'close-select-slider-accessibility-label': 'Filtergruppe {{title}} schließen',
      'select-slider-value-accessibility-label_one': '{{count}} Ergebnis',
      'select-slider-value-accessibility-label_other': '{{count}} Ergebnisse',
      label: { from: 'Von', to: 'Bis' },
      'price-accessible-label': {
        from: 'Geben Sie einen Wert für den Mindestpreis ein.',
        to: 'Geben Sie einen Wert für den Maximalpreis ein.',
      },
    },
    brand: { filter: { form: { placeholder: 'Marken finden' } } },
    categories: { filter: { form: { placeholder: 'Kategorien finden' } } },
  },
  'no-results-title': 'Keine Ergebnisse gefunden',
  'no-results': 'Leider konnten keine Ergebnisse gefunden werden.',
  user: {
    hint: { 'no-results': 'Leider keine Treffer für „<0>{{query}}</0>“.' },
    message: {
      removed: { word: 'Treffer für „{{query}}<0>{{removed}}</0>“.' },
      'not-listed': 'Diese Produkte könnten Sie interessieren:',
      delisted: 'Diese Produkte sind nicht mehr verfügbar. Folgendes könnte Sie interessieren:',
    },
  },
  sustainability: {
    hint: 'Diese Produkte haben eine Umwelt- oder Nachhaltigkeitszertifizierung oder ein entsprechendes Siegel. <0>Mehr erfahren</0>',
    popularFacetValue: 'Nachhaltigere Produkte',
  },
  'related-tags': {
    tag: 'Vorgeschlagenes ergänzendes Suchwort: {{tag}}',
    'tag-selected': 'Ausgewähltes zusätzliches Suchwort: {{tag}}, zum Entfernen drücken',
  },
  'delivery-options-filter': {
    title: 'Verfügbarkeit',
    accessibility: {
      title: 'Prüfen Sie die verfügbaren Liefer- und Abholoptionen',
      openLayer: 'Ändern Sie Ihre Filiale oder die Liefer- und Abholoptionen',
      switch: 'Aktivieren Sie den Filter für Ihre Auswahl',
    },
    'change-options': '<0>Lieferart oder qv Filiale ändern</0>',
    'filter-options': {
      'pick-up': {
        'store-selected': 'für Express-Abholung in {{street}}, {{city}}',
        'store-not-selected': 'in Ihrer <0>qv Filiale</0> prüfen',
      },
      'in-store': {
        'store-selected': 'in {{street}}, {{city}}',
        'store-not-selected': 'in Ihrer <0>qv Filiale</0> prüfen',
      },
      'express-delivery': { 'store-selected': 'für Express-Lieferung', 'store-not-selected': 'für Express-Lieferung' },
      'parcel-delivery': { 'store-selected': 'für Paketversand', 'store-not-selected': 'für Paketversand' },
    },
    store: {
      selected: '{{street}}, {{city}}, <0>qv Filiale ändern</0>',
      'not-selected': 'Wählen Sie Ihre <0>qv Filiale</0>',
    },
    layer: {
      headline: 'Verfügbarkeit',
      'sub-headline': 'Wie möchten Sie einkaufen?',
      description: {
        'pick-up': 'Express-Abholung',
        'in-store': 'qv Filiale',
        'express-delivery': 'Express-Lieferung',
        'parcel-delivery': 'Paketversand',
      },
      applyFilters_zero: 'Keine Ergebnisse',
      applyFilters_one: '{{count}} Ergebnis anzeigen',
      applyFilters_other: '{{count}} Ergebnisse anzeigen',
      unapplyFilters: 'Ergebnisse anzeigen',
    },
    'not-available-status': {
      NO_RESULTS_OFFLINE: 'Diese Produkte sind in keiner qv Filiale verfügbar.',
      NO_RESULTS_ONLINE: 'Diese Produkte sind momentan online nicht verfügbar.',
      NO_RESULTS_EXPRESS_DELIVERY: 'Express-Lieferung ist für diese Produkte nicht möglich.',
      NO_RESULTS_FOR_GIVEN_STORE:
        'Diese Produkte sind nicht verfügbar in {{street}}, {{city}}, <0>qv Filiale ändern</0>',
    },
  },
};
