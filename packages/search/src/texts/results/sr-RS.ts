/*
 * Offers the Serbian wording, in Latin script, for product search filters, result messages, tag
 * suggestions and delivery availability. All of it lives in one nested constant that holds strings
 * alone and does no formatting itself. Turning an entry into visible text is the caller's part: it
 * chooses the key, for example store-selected or store-not-selected, provides street and city
 * where the string names them, and supplies the element for the 0 tags. If a string with street
 * and city is chosen without those values, the address cannot be completed, so the
 * store-not-selected texts avoid them. The import is type-only.
 */
import type { ProductSearchTexts } from './de-DE';

/**
 * Here the last digit decides the plural: numbers ending in 1 except those ending in 11 take _one,
 * those ending in 2 to 4 except 12 to 14 take _few, other whole numbers take _other. So 21 reads
 * "Prikaži 21 rezultat", while 11 reads "Prikaži 11 rezultata". The _few and _other texts are the
 * same, yet both are needed, since 3 looks up _few and 5 looks up _other. Zero reads "Nema
 * rezultata" in the layer block through _zero and "Prikaži 0 rezultata" on the ruvo button.
 * Because _one also serves 21 or 101, its text must keep the count placeholder.
 */
export const srRS: ProductSearchTexts = {
  ruvo: {
    filter: {
      'filter-bar-state': {
        active: 'Filteri su izabrani, promeni podešavanja filtera',
        'not-active': 'Filtriraj proizvode, trenutno nema izabranih filtera',
      },
      layerTitle: 'Filtriraj',
      deleteAllFilters: 'Obriši sve',
      sort: 'Sortiraj',
      applyFilters_one: 'Prikaži {{count}} rezultat',
      applyFilters_few: 'Prikaži {{count}} rezultata',
      applyFilters_other: 'Prikaži {{count}} rezultata',
      'close-layer-accessibility-label': 'Zatvori filtere',
      submit: 'Primeni',
      value: 'Vrednost filtera: {{ name }}',
      count: 'Broj rezultata: {{ count }}',
      selected: 'Izabrano',
      'select-slider-accessibility-label': 'Grupa filtera {{title}}',
      'open-select-slider-accessibility-label': 'Otvori grupu filtera {{title}}',
      'close-select-slider-accessibility-label': 'Zatvori grupu filtera {{title}}',
      'select-slider-value-accessibility-label_one': '{{count}} rezultat',
      'select-slider-value-accessibility-label_few': '{{count}} rezultata',
      'select-slider-value-accessibility-label_other': '{{count}} rezultata',
      label: { from: 'Od', to: 'Do' },
      'price-accessible-label': { from: 'Unesite najnižu cenu.', to: 'Unesite najvišu cenu.' },
    },
    brand: { filter: { form: { placeholder: 'Pronađi brend' } } },
    categories: { filter: { form: { placeholder: 'Pronađi kategoriju' } } },
  },
  'no-results-title': 'Nema rezultata',
  'no-results': 'Nažalost, nismo pronašli nijedan rezultat.',
  user: {
    hint: { 'no-results': 'Nažalost, nema rezultata za „<0>{{query}}</0>“.' },
    message: {
      removed: { word: 'Rezultati za „{{query}}<0>{{removed}}</0>“.' },
      'not-listed': 'Ovi proizvodi bi mogli da Vas zanimaju:',
      delisted: 'Ovi proizvodi više nisu dostupni. Možda će Vas zanimati sledeće:',
    },
  },
  sustainability: {
    hint: 'Ovi proizvodi imaju ekološki sertifikat ili oznaku održivosti. <0>Saznajte više</0>',
    popularFacetValue: 'Održiviji proizvodi',
  },
  'related-tags': {
    tag: 'Predloženi dodatni pojam: {{tag}}',
    'tag-selected': 'Izabrani dodatni pojam: {{tag}}, dodirnite za uklanjanje',
  },
  'delivery-options-filter': {
    title: 'Dostupnost',
    accessibility: {
      title: 'Proverite dostupne načine dostave i preuzimanja',
      openLayer: 'Promenite prodavnicu ili način dostave i preuzimanja',
      switch: 'Uključite filter za svoj izbor',
    },
    'change-options': '<0>Promeni način dostave ili qv prodavnicu</0>',
    'filter-options': {
      'pick-up': {
        'store-selected': 'za ekspres preuzimanje na adresi {{street}}, {{city}}',
        'store-not-selected': 'proverite u svojoj <0>qv prodavnici</0>',
      },
      'in-store': {
        'store-selected': 'na adresi {{street}}, {{city}}',
        'store-not-selected': 'proverite u svojoj <0>qv prodavnici</0>',
      },
      'express-delivery': { 'store-selected': 'za ekspresnu dostavu', 'store-not-selected': 'za ekspresnu dostavu' },
      'parcel-delivery': { 'store-selected': 'za paketsku dostavu', 'store-not-selected': 'za paketsku dostavu' },
    },
    store: {
      selected: '{{street}}, {{city}}, <0>promeni qv prodavnicu</0>',
      'not-selected': 'Izaberite svoju <0>qv prodavnicu</0>',
    },
    layer: {
      headline: 'Dostupnost',
      'sub-headline': 'Kako želite da kupujete?',
      description: {
        'pick-up': 'Ekspres preuzimanje',
        'in-store': 'qv prodavnica',
        'express-delivery': 'Ekspresna dostava',
        'parcel-delivery': 'Paketska dostava',
      },
      applyFilters_zero: 'Nema rezultata',
      applyFilters_one: 'Prikaži {{count}} rezultat',
      applyFilters_few: 'Prikaži {{count}} rezultata',
      applyFilters_other: 'Prikaži {{count}} rezultata',
      unapplyFilters: 'Prikaži rezultate',
    },
    'not-available-status': {
      NO_RESULTS_OFFLINE: 'Ovi proizvodi nisu dostupni ni u jednoj qv prodavnici.',
      NO_RESULTS_ONLINE: 'Ovi proizvodi trenutno nisu dostupni online.',
      NO_RESULTS_EXPRESS_DELIVERY: 'Ekspresna dostava nije moguća za ove proizvode.',
      NO_RESULTS_FOR_GIVEN_STORE:
        'Ovi proizvodi nisu dostupni na adresi {{street}}, {{city}}, <0>promeni qv prodavnicu</0>',
    },
  },
};
