/*
 * Contains the Slovak translations for the product search results area as one exported constant.
 * The delivery section names the same four options twice: filter-options has lower-case fragments
 * such as "na expresné doručenie", and the layer has standalone labels such as "Expresné
 * doručenie". A new option therefore needs an entry in both places. Values reach the strings by
 * placeholder name and elements by the number 0 in the tags, so neither depends on the Slovak word
 * order. Nothing runs here beyond creating the object, and the import is for type checking alone.
 */
import type { ProductSearchTexts } from './de-DE';

/**
 * Slovak nouns change with the count: 1 gives "Zobraziť 1 výsledok", 2 to 4 give "výsledky", and 0
 * or 5 and up give "výsledkov". Unlike languages that look at the last digit, the range stops at
 * 4, so 22 takes _other and reads "Zobraziť 22 výsledkov". The layer block handles 0 separately
 * through _zero with "Žiadne výsledky"; the ruvo button has no _zero and shows "Zobraziť 0
 * výsledkov". In removed.word the query and the removed words touch without a space in the
 * template, so a separating space has to come from the values themselves.
 */
export const skSK: ProductSearchTexts = {
  ruvo: {
    filter: {
      'filter-bar-state': {
        active: 'Filtre sú vybrané, zmeniť nastavenie filtrov',
        'not-active': 'Filtrovať produkty, nie je vybraný žiadny filter',
      },
      layerTitle: 'Filtrovať',
      deleteAllFilters: 'Vymazať všetko',
      sort: 'Zoradiť',
      applyFilters_one: 'Zobraziť {{count}} výsledok',
      applyFilters_few: 'Zobraziť {{count}} výsledky',
      applyFilters_other: 'Zobraziť {{count}} výsledkov',
      'close-layer-accessibility-label': 'Zavrieť filtre',
      submit: 'Použiť',
      value: 'Hodnota filtra: {{ name }}',
      count: 'Počet výsledkov: {{ count }}',
      selected: 'Vybrané',
      'select-slider-accessibility-label': 'Skupina filtrov {{title}}',
      'open-select-slider-accessibility-label': 'Otvoriť skupinu filtrov {{title}}',
      'close-select-slider-accessibility-label': 'Zavrieť skupinu filtrov {{title}}',
      'select-slider-value-accessibility-label_one': '{{count}} výsledok',
      'select-slider-value-accessibility-label_few': '{{count}} výsledky',
      'select-slider-value-accessibility-label_other': '{{count}} výsledkov',
      label: { from: 'Od', to: 'Do' },
      'price-accessible-label': { from: 'Zadajte najnižšiu cenu.', to: 'Zadajte najvyššiu cenu.' },
    },
    brand: { filter: { form: { placeholder: 'Nájsť značku' } } },
    categories: { filter: { form: { placeholder: 'Nájsť kategóriu' } } },
  },
  'no-results-title': 'Žiadne výsledky',
  'no-results': 'Žiaľ, nenašli sme žiadne výsledky.',
  user: {
    hint: { 'no-results': 'Pre „<0>{{query}}</0>“ sme, žiaľ, nič nenašli.' },
    message: {
      removed: { word: 'Výsledky pre „{{query}}<0>{{removed}}</0>“.' },
      'not-listed': 'Tieto produkty by Vás mohli zaujímať:',
      delisted: 'Tieto produkty už nie sú dostupné. Mohlo by Vás zaujímať:',
    },
  },
  sustainability: {
    hint: 'Tieto produkty majú ekologický certifikát alebo značku udržateľnosti. <0>Zistiť viac</0>',
    popularFacetValue: 'Udržateľnejšie produkty',
  },
  'related-tags': {
    tag: 'Navrhovaný doplňujúci výraz: {{tag}}',
    'tag-selected': 'Vybraný doplňujúci výraz: {{tag}}, ťuknutím ho odstránite',
  },
  'delivery-options-filter': {
    title: 'Dostupnosť',
    accessibility: {
      title: 'Overte si dostupné možnosti doručenia a vyzdvihnutia',
      openLayer: 'Zmeňte predajňu alebo spôsob doručenia a vyzdvihnutia',
      switch: 'Zapnite filter pre svoj výber',
    },
    'change-options': '<0>Zmeniť spôsob doručenia alebo qv predajňu</0>',
    'filter-options': {
      'pick-up': {
        'store-selected': 'na expresné vyzdvihnutie v predajni {{street}}, {{city}}',
        'store-not-selected': 'overiť vo Vašej <0>qv predajni</0>',
      },
      'in-store': {
        'store-selected': 'v predajni {{street}}, {{city}}',
        'store-not-selected': 'overiť vo Vašej <0>qv predajni</0>',
      },
      'express-delivery': { 'store-selected': 'na expresné doručenie', 'store-not-selected': 'na expresné doručenie' },
      'parcel-delivery': { 'store-selected': 'na doručenie balíkom', 'store-not-selected': 'na doručenie balíkom' },
    },
    store: {
      selected: '{{street}}, {{city}}, <0>zmeniť qv predajňu</0>',
      'not-selected': 'Vyberte si svoju <0>qv predajňu</0>',
    },
    layer: {
      headline: 'Dostupnosť',
      'sub-headline': 'Ako chcete nakupovať?',
      description: {
        'pick-up': 'Expresné vyzdvihnutie',
        'in-store': 'qv predajňa',
        'express-delivery': 'Expresné doručenie',
        'parcel-delivery': 'Doručenie balíkom',
      },
      applyFilters_zero: 'Žiadne výsledky',
      applyFilters_one: 'Zobraziť {{count}} výsledok',
      applyFilters_few: 'Zobraziť {{count}} výsledky',
      applyFilters_other: 'Zobraziť {{count}} výsledkov',
      unapplyFilters: 'Zobraziť výsledky',
    },
    'not-available-status': {
      NO_RESULTS_OFFLINE: 'Tieto produkty nie sú dostupné v žiadnej qv predajni.',
      NO_RESULTS_ONLINE: 'Tieto produkty momentálne nie sú dostupné online.',
      NO_RESULTS_EXPRESS_DELIVERY: 'Pri týchto produktoch nie je expresné doručenie možné.',
      NO_RESULTS_FOR_GIVEN_STORE:
        'Tieto produkty nie sú dostupné v predajni {{street}}, {{city}}, <0>zmeniť qv predajňu</0>',
    },
  },
};
