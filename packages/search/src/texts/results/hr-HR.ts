/*
 * Holds the Croatian wording around product results, for the visible texts as well as for the
 * labels that screen readers speak. Some controls therefore have two texts: the price fields show
 * just „Od“ and „Do“, while their accessible labels are full sentences asking for the lowest and
 * the highest price. The four kinds of delivery appear twice under the same keys, as names in the
 * layer's description and as phrases in the filter options, so a further kind needs an entry in
 * both. The options are split again by whether a store is selected, because only then are street
 * and city known.
 */
import type { ProductSearchTexts } from './de-DE';

/**
 * Croatian has three forms, chosen by the last digits and not by size: 1 and 21 pick _one, as in
 * „Prikaži 21 rezultat“, 2 to 4 and 22 to 24 pick _few, and 0, 5 or 11 to 14 pick _other. _few and
 * _other read alike here, „rezultata“, yet both stay, since each form is looked up by its own
 * suffix. In the delivery layer _zero takes over for 0 with „Nema rezultata“. Street and city
 * follow „na adresi“, so they can be filled in without being inflected. The quotation marks belong
 * to the text and stay outside the tag numbered 0.
 */
export const hrHR: ProductSearchTexts = {
  ruvo: {
    filter: {
      'filter-bar-state': {
        active: 'Filtri su odabrani, promijeni postavke filtara',
        'not-active': 'Filtriraj proizvode, trenutačno nema odabranih filtara',
      },
      layerTitle: 'Filtriraj',
      deleteAllFilters: 'Izbriši sve',
      sort: 'Sortiraj',
      applyFilters_one: 'Prikaži {{count}} rezultat',
      applyFilters_few: 'Prikaži {{count}} rezultata',
      applyFilters_other: 'Prikaži {{count}} rezultata',
      'close-layer-accessibility-label': 'Zatvori filtre',
      submit: 'Primijeni',
      value: 'Vrijednost filtra: {{ name }}',
      count: 'Broj rezultata: {{ count }}',
      selected: 'Odabrano',
      'select-slider-accessibility-label': 'Skupina filtara {{title}}',
      'open-select-slider-accessibility-label': 'Otvori skupinu filtara {{title}}',
      'close-select-slider-accessibility-label': 'Zatvori skupinu filtara {{title}}',
      'select-slider-value-accessibility-label_one': '{{count}} rezultat',
      'select-slider-value-accessibility-label_few': '{{count}} rezultata',
      'select-slider-value-accessibility-label_other': '{{count}} rezultata',
      label: { from: 'Od', to: 'Do' },
      'price-accessible-label': { from: 'Unesite najnižu cijenu.', to: 'Unesite najvišu cijenu.' },
    },
    brand: { filter: { form: { placeholder: 'Pronađi marku' } } },
    categories: { filter: { form: { placeholder: 'Pronađi kategoriju' } } },
  },
  'no-results-title': 'Nema rezultata',
  'no-results': 'Nažalost, nismo pronašli nijedan rezultat.',
  user: {
    hint: { 'no-results': 'Nažalost, nema rezultata za „<0>{{query}}</0>”.' },
    message: {
      removed: { word: 'Rezultati za „{{query}}<0>{{removed}}</0>”.' },
      'not-listed': 'Ovi bi Vas proizvodi mogli zanimati:',
      delisted: 'Ovi proizvodi više nisu dostupni. Moglo bi Vas zanimati sljedeće:',
    },
  },
  sustainability: {
    hint: 'Ovi proizvodi imaju ekološki certifikat ili oznaku održivosti. <0>Saznajte više</0>',
    popularFacetValue: 'Održiviji proizvodi',
  },
  'related-tags': {
    tag: 'Predloženi dodatni pojam: {{tag}}',
    'tag-selected': 'Odabrani dodatni pojam: {{tag}}, dodirnite za uklanjanje',
  },
  'delivery-options-filter': {
    title: 'Dostupnost',
    accessibility: {
      title: 'Provjerite dostupne načine dostave i preuzimanja',
      openLayer: 'Promijenite prodavaonicu ili način dostave i preuzimanja',
      switch: 'Uključite filtar za svoj odabir',
    },
    'change-options': '<0>Promijeni način dostave ili qv prodavaonicu</0>',
    'filter-options': {
      'pick-up': {
        'store-selected': 'za ekspresno preuzimanje na adresi {{street}}, {{city}}',
        'store-not-selected': 'provjerite u svojoj <0>qv prodavaonici</0>',
      },
      'in-store': {
        'store-selected': 'na adresi {{street}}, {{city}}',
        'store-not-selected': 'provjerite u svojoj <0>qv prodavaonici</0>',
      },
      'express-delivery': { 'store-selected': 'za ekspresnu dostavu', 'store-not-selected': 'za ekspresnu dostavu' },
      'parcel-delivery': { 'store-selected': 'za paketnu dostavu', 'store-not-selected': 'za paketnu dostavu' },
    },
    store: {
      selected: '{{street}}, {{city}}, <0>promijeni qv prodavaonicu</0>',
      'not-selected': 'Odaberite svoju <0>qv prodavaonicu</0>',
    },
    layer: {
      headline: 'Dostupnost',
      'sub-headline': 'Kako želite kupovati?',
      description: {
        'pick-up': 'Ekspresno preuzimanje',
        'in-store': 'qv prodavaonica',
        'express-delivery': 'Ekspresna dostava',
        'parcel-delivery': 'Paketna dostava',
      },
      applyFilters_zero: 'Nema rezultata',
      applyFilters_one: 'Prikaži {{count}} rezultat',
      applyFilters_few: 'Prikaži {{count}} rezultata',
      applyFilters_other: 'Prikaži {{count}} rezultata',
      unapplyFilters: 'Prikaži rezultate',
    },
    'not-available-status': {
      NO_RESULTS_OFFLINE: 'Ovi proizvodi nisu dostupni ni u jednoj qv prodavaonici.',
      NO_RESULTS_ONLINE: 'Ovi proizvodi trenutačno nisu dostupni online.',
      NO_RESULTS_EXPRESS_DELIVERY: 'Ekspresna dostava nije moguća za ove proizvode.',
      NO_RESULTS_FOR_GIVEN_STORE:
        'Ovi proizvodi nisu dostupni na adresi {{street}}, {{city}}, <0>promijeni qv prodavaonicu</0>',
    },
  },
};
