/*
 * Carries the Italian texts product search shows around its results, including filter controls,
 * accessibility labels, messages for empty or delisted results, and delivery choices. Everything
 * sits in one object literal built when the module loads. Text flows out by nested key: the caller
 * names a path, supplies values such as count, query, city and street, and gets the finished
 * sentence. A renamed placeholder would no longer match the value passed in, so translate around
 * the braces and leave the names alone. The type comes from the German module through an import
 * that is erased at compile time.
 */
import type { ProductSearchTexts } from './de-DE';

/**
 * Count selects the plural key in the i18next manner: 1 takes _one and yields "Mostra 1
 * risultato", 12 takes _other and yields "Mostra 12 risultati". The layer block adds _zero, so 0
 * becomes "Nessun risultato" there, but the ruvo button has no such key and reads "Mostra 0
 * risultati". The 0 tags mark the part of a sentence the caller wraps in an element. In
 * store.selected the address stays outside the tags and just the invitation to change store is
 * inside. Express and parcel texts name no store, so their two variants match and should be edited
 * together.
 */
export const itIT: ProductSearchTexts = {
  ruvo: {
    filter: {
      'filter-bar-state': {
        active: 'Filtri selezionati, modifica i filtri',
        'not-active': 'Filtra i prodotti, nessun filtro selezionato',
      },
      layerTitle: 'Filtra',
      deleteAllFilters: 'Cancella tutto',
      sort: 'Ordina per',
      applyFilters_one: 'Mostra {{count}} risultato',
      applyFilters_other: 'Mostra {{count}} risultati',
      'close-layer-accessibility-label': 'Chiudi i filtri',
      submit: 'Applica',
      value: 'Valore del filtro: {{ name }}',
      count: 'Risultati: {{ count }}',
      selected: 'Selezionato',
      'select-slider-accessibility-label': 'Gruppo di filtri {{title}}',
      'open-select-slider-accessibility-label': 'Apri il gruppo di filtri {{title}}',
      'close-select-slider-accessibility-label': 'Chiudi il gruppo di filtri {{title}}',
      'select-slider-value-accessibility-label_one': '{{count}} risultato',
      'select-slider-value-accessibility-label_other': '{{count}} risultati',
      label: { from: 'Da', to: 'A' },
      'price-accessible-label': { from: 'Inserisci il prezzo minimo.', to: 'Inserisci il prezzo massimo.' },
    },
    brand: { filter: { form: { placeholder: 'Cerca una marca' } } },
    categories: { filter: { form: { placeholder: 'Cerca una categoria' } } },
  },
  'no-results-title': 'Nessun risultato',
  'no-results': 'Purtroppo non abbiamo trovato alcun risultato.',
  user: {
    hint: { 'no-results': 'Purtroppo non ci sono risultati per “<0>{{query}}</0>”.' },
    message: {
      removed: { word: 'Risultati per “{{query}}<0>{{removed}}</0>”.' },
      'not-listed': 'Questi prodotti potrebbero interessarti:',
      delisted: 'Questi prodotti non sono più disponibili. Ecco cosa potrebbe interessarti:',
    },
  },
  sustainability: {
    hint: 'Questi prodotti hanno una certificazione o un marchio ambientale o di sostenibilità. <0>Scopri di più</0>',
    popularFacetValue: 'Prodotti più sostenibili',
  },
  'related-tags': {
    tag: 'Termine aggiuntivo suggerito: {{tag}}',
    'tag-selected': 'Termine aggiuntivo selezionato: {{tag}}, tocca per rimuoverlo',
  },
  'delivery-options-filter': {
    title: 'Disponibilità',
    accessibility: {
      title: 'Verifica le opzioni di consegna e ritiro disponibili',
      openLayer: 'Cambia il punto vendita o le opzioni di consegna e ritiro',
      switch: 'Attiva il filtro per la tua scelta',
    },
    'change-options': '<0>Cambia tipo di consegna o punto vendita qv</0>',
    'filter-options': {
      'pick-up': {
        'store-selected': 'per il ritiro express in {{street}}, {{city}}',
        'store-not-selected': 'verifica nel tuo <0>punto vendita qv</0>',
      },
      'in-store': {
        'store-selected': 'in {{street}}, {{city}}',
        'store-not-selected': 'verifica nel tuo <0>punto vendita qv</0>',
      },
      'express-delivery': {
        'store-selected': 'per la consegna express',
        'store-not-selected': 'per la consegna express',
      },
      'parcel-delivery': {
        'store-selected': 'per la spedizione con corriere',
        'store-not-selected': 'per la spedizione con corriere',
      },
    },
    store: {
      selected: '{{street}}, {{city}}, <0>cambia punto vendita qv</0>',
      'not-selected': 'Scegli il tuo <0>punto vendita qv</0>',
    },
    layer: {
      headline: 'Disponibilità',
      'sub-headline': 'Come vuoi fare acquisti?',
      description: {
        'pick-up': 'Ritiro express',
        'in-store': 'Punto vendita qv',
        'express-delivery': 'Consegna express',
        'parcel-delivery': 'Spedizione con corriere',
      },
      applyFilters_zero: 'Nessun risultato',
      applyFilters_one: 'Mostra {{count}} risultato',
      applyFilters_other: 'Mostra {{count}} risultati',
      unapplyFilters: 'Mostra i risultati',
    },
    'not-available-status': {
      NO_RESULTS_OFFLINE: 'Questi prodotti non sono disponibili in nessun punto vendita qv.',
      NO_RESULTS_ONLINE: 'Questi prodotti al momento non sono disponibili online.',
      NO_RESULTS_EXPRESS_DELIVERY: 'Per questi prodotti la consegna express non è disponibile.',
      NO_RESULTS_FOR_GIVEN_STORE:
        'Questi prodotti non sono disponibili in {{street}}, {{city}}, <0>cambia punto vendita qv</0>',
    },
  },
};
