/*
 * Defines what Romanian users read while filtering and browsing product search results, as one
 * tree of constant strings. The branches mirror the interface: ruvo holds the filter controls,
 * user the messages tied to a query, and delivery-options-filter the availability choices with
 * their layer and not-available messages. The consumer picks a branch, passes the values for the
 * placeholders and, where 0 tags occur, the element to wrap the enclosed words. Since the strings
 * are looked up by name, a key can be moved only together with its callers. The imported type
 * vanishes in compilation and serves purely as a shape check.
 */
import type { ProductSearchTexts } from './de-DE';

/**
 * Romanian uses three plural categories, and the last one inserts "de" before the noun. One is for
 * 1, few for 0 and for numbers whose last two digits are 01 to 19, other for the remaining whole
 * numbers: 1 gives "Afișează 1 rezultat", 19 gives "Afișează 19 rezultate", 20 gives "Afișează 20
 * de rezultate", and 119 is back to "rezultate". In the layer block 0 uses _zero and reads "Niciun
 * rezultat", while the ruvo button shows "Afișează 0 rezultate". In store-not-selected for pick-up
 * and in-store the tagged words sit mid-sentence, with "preferat" following the closing tag.
 */
export const roRO: ProductSearchTexts = {
  ruvo: {
    filter: {
      'filter-bar-state': {
        active: 'Filtre selectate, modifică filtrele',
        'not-active': 'Filtrează produsele, niciun filtru selectat',
      },
      layerTitle: 'Filtrează',
      deleteAllFilters: 'Șterge tot',
      sort: 'Sortează',
      applyFilters_one: 'Afișează {{count}} rezultat',
      applyFilters_few: 'Afișează {{count}} rezultate',
      applyFilters_other: 'Afișează {{count}} de rezultate',
      'close-layer-accessibility-label': 'Închide filtrele',
      submit: 'Aplică',
      value: 'Valoarea filtrului: {{ name }}',
      count: 'Rezultate: {{ count }}',
      selected: 'Selectat',
      'select-slider-accessibility-label': 'Grupul de filtre {{title}}',
      'open-select-slider-accessibility-label': 'Deschide grupul de filtre {{title}}',
      'close-select-slider-accessibility-label': 'Închide grupul de filtre {{title}}',
      'select-slider-value-accessibility-label_one': '{{count}} rezultat',
      'select-slider-value-accessibility-label_few': '{{count}} rezultate',
      'select-slider-value-accessibility-label_other': '{{count}} de rezultate',
      label: { from: 'De la', to: 'Până la' },
      'price-accessible-label': { from: 'Introduceți prețul minim.', to: 'Introduceți prețul maxim.' },
    },
    brand: { filter: { form: { placeholder: 'Caută o marcă' } } },
    categories: { filter: { form: { placeholder: 'Caută o categorie' } } },
  },
  'no-results-title': 'Niciun rezultat',
  'no-results': 'Din păcate, nu am găsit niciun rezultat.',
  user: {
    hint: { 'no-results': 'Din păcate, nu există rezultate pentru „<0>{{query}}</0>”.' },
    message: {
      removed: { word: 'Rezultate pentru „{{query}}<0>{{removed}}</0>”.' },
      'not-listed': 'Aceste produse v-ar putea interesa:',
      delisted: 'Aceste produse nu mai sunt disponibile. V-ar putea interesa următoarele:',
    },
  },
  sustainability: {
    hint: 'Aceste produse au o certificare sau o etichetă de mediu ori de sustenabilitate. <0>Aflați mai multe</0>',
    popularFacetValue: 'Produse mai sustenabile',
  },
  'related-tags': {
    tag: 'Termen suplimentar sugerat: {{tag}}',
    'tag-selected': 'Termen suplimentar selectat: {{tag}}, atingeți pentru a-l elimina',
  },
  'delivery-options-filter': {
    title: 'Disponibilitate',
    accessibility: {
      title: 'Verificați opțiunile de livrare și ridicare disponibile',
      openLayer: 'Schimbați magazinul sau opțiunile de livrare și ridicare',
      switch: 'Activați filtrul pentru opțiunea aleasă',
    },
    'change-options': '<0>Schimbă modul de livrare sau magazinul qv</0>',
    'filter-options': {
      'pick-up': {
        'store-selected': 'pentru ridicare expres din {{street}}, {{city}}',
        'store-not-selected': 'verificați în <0>magazinul qv</0> preferat',
      },
      'in-store': {
        'store-selected': 'în magazinul din {{street}}, {{city}}',
        'store-not-selected': 'verificați în <0>magazinul qv</0> preferat',
      },
      'express-delivery': { 'store-selected': 'pentru livrare expres', 'store-not-selected': 'pentru livrare expres' },
      'parcel-delivery': {
        'store-selected': 'pentru livrare prin curier',
        'store-not-selected': 'pentru livrare prin curier',
      },
    },
    store: {
      selected: '{{street}}, {{city}}, <0>schimbă magazinul qv</0>',
      'not-selected': 'Alegeți <0>magazinul qv</0> preferat',
    },
    layer: {
      headline: 'Disponibilitate',
      'sub-headline': 'Cum doriți să faceți cumpărăturile?',
      description: {
        'pick-up': 'Ridicare expres',
        'in-store': 'Magazin qv',
        'express-delivery': 'Livrare expres',
        'parcel-delivery': 'Livrare prin curier',
      },
      applyFilters_zero: 'Niciun rezultat',
      applyFilters_one: 'Afișează {{count}} rezultat',
      applyFilters_few: 'Afișează {{count}} rezultate',
      applyFilters_other: 'Afișează {{count}} de rezultate',
      unapplyFilters: 'Afișează rezultatele',
    },
    'not-available-status': {
      NO_RESULTS_OFFLINE: 'Aceste produse nu sunt disponibile în niciun magazin qv.',
      NO_RESULTS_ONLINE: 'Aceste produse nu sunt momentan disponibile online.',
      NO_RESULTS_EXPRESS_DELIVERY: 'Livrarea expres nu este posibilă pentru aceste produse.',
      NO_RESULTS_FOR_GIVEN_STORE:
        'Aceste produse nu sunt disponibile în magazinul din {{street}}, {{city}}, <0>schimbă magazinul qv</0>',
    },
  },
};
