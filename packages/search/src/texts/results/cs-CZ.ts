/*
 * Holds the Czech wording around product results, from the filter bar to the hints for products
 * that can't be had in the chosen way. Code finds a text by its nested keys, so those stay as they
 * are and only the values are translated. Sentences are whole, with braces where a value goes,
 * which leaves the word order to the language. Spaces inside the braces, as around name and count,
 * make no difference to the value that is filled in. Where a tag numbered 0 occurs, opening and
 * closing tag both have to survive a change of the wording.
 */
import type { ProductSearchTexts } from './de-DE';

/**
 * Czech needs three forms for whole numbers, hence the extra _few: 1 gives „Zobrazit 1 výsledek“,
 * 2 to 4 give „Zobrazit 3 výsledky“, and from 5 on _other gives „Zobrazit 5 výsledků“. This goes
 * for the three counted texts: the button of the filter layer, the values of a filter group and
 * the button of the delivery layer. A new counted text needs all three as well, or some numbers
 * have no matching form. For 0 only the delivery layer has its own text, „Žádné výsledky“.
 * Expressions like „na adrese“ before street and city let both stand uninflected, just as they are
 * filled in.
 */
export const csCZ: ProductSearchTexts = {
  ruvo: {
    filter: {
      'filter-bar-state': {
        active: 'Filtry jsou vybrány, změnit nastavení filtrů',
        'not-active': 'Filtrovat produkty, není vybrán žádný filtr',
      },
      layerTitle: 'Filtrovat',
      deleteAllFilters: 'Smazat vše',
      sort: 'Seřadit',
      applyFilters_one: 'Zobrazit {{count}} výsledek',
      applyFilters_few: 'Zobrazit {{count}} výsledky',
      applyFilters_other: 'Zobrazit {{count}} výsledků',
      'close-layer-accessibility-label': 'Zavřít filtry',
      submit: 'Použít',
      value: 'Hodnota filtru: {{ name }}',
      count: 'Počet výsledků: {{ count }}',
      selected: 'Vybráno',
      'select-slider-accessibility-label': 'Skupina filtrů {{title}}',
      'open-select-slider-accessibility-label': 'Otevřít skupinu filtrů {{title}}',
      'close-select-slider-accessibility-label': 'Zavřít skupinu filtrů {{title}}',
      'select-slider-value-accessibility-label_one': '{{count}} výsledek',
      'select-slider-value-accessibility-label_few': '{{count}} výsledky',
      'select-slider-value-accessibility-label_other': '{{count}} výsledků',
      label: { from: 'Od', to: 'Do' },
      'price-accessible-label': { from: 'Zadejte nejnižší cenu.', to: 'Zadejte nejvyšší cenu.' },
    },
    brand: { filter: { form: { placeholder: 'Najít značku' } } },
    categories: { filter: { form: { placeholder: 'Najít kategorii' } } },
  },
  'no-results-title': 'Žádné výsledky',
  'no-results': 'Bohužel jsme nenašli žádné výsledky.',
  user: {
    hint: { 'no-results': 'Pro „<0>{{query}}</0>“ jsme bohužel nic nenašli.' },
    message: {
      removed: { word: 'Výsledky pro „{{query}}<0>{{removed}}</0>“.' },
      'not-listed': 'Tyto produkty by Vás mohly zajímat:',
      delisted: 'Tyto produkty již nejsou dostupné. Mohlo by Vás zajímat:',
    },
  },
  sustainability: {
    hint: 'Tyto produkty mají ekologický certifikát nebo značku udržitelnosti. <0>Zjistit více</0>',
    popularFacetValue: 'Udržitelnější produkty',
  },
  'related-tags': {
    tag: 'Navrhovaný doplňující výraz: {{tag}}',
    'tag-selected': 'Vybraný doplňující výraz: {{tag}}, klepnutím jej odeberete',
  },
  'delivery-options-filter': {
    title: 'Dostupnost',
    accessibility: {
      title: 'Ověřte dostupné možnosti doručení a vyzvednutí',
      openLayer: 'Změňte prodejnu nebo způsob doručení a vyzvednutí',
      switch: 'Zapněte filtr pro svůj výběr',
    },
    'change-options': '<0>Změnit způsob doručení nebo prodejnu qv</0>',
    'filter-options': {
      'pick-up': {
        'store-selected': 'k expresnímu vyzvednutí na adrese {{street}}, {{city}}',
        'store-not-selected': 'ověřit ve Vaší <0>prodejně qv</0>',
      },
      'in-store': {
        'store-selected': 'v prodejně {{street}}, {{city}}',
        'store-not-selected': 'ověřit ve Vaší <0>prodejně qv</0>',
      },
      'express-delivery': { 'store-selected': 'pro expresní doručení', 'store-not-selected': 'pro expresní doručení' },
      'parcel-delivery': { 'store-selected': 'pro doručení balíkem', 'store-not-selected': 'pro doručení balíkem' },
    },
    store: {
      selected: '{{street}}, {{city}}, <0>změnit prodejnu qv</0>',
      'not-selected': 'Vyberte si svou <0>prodejnu qv</0>',
    },
    layer: {
      headline: 'Dostupnost',
      'sub-headline': 'Jak chcete nakupovat?',
      description: {
        'pick-up': 'Expresní vyzvednutí',
        'in-store': 'Prodejna qv',
        'express-delivery': 'Expresní doručení',
        'parcel-delivery': 'Doručení balíkem',
      },
      applyFilters_zero: 'Žádné výsledky',
      applyFilters_one: 'Zobrazit {{count}} výsledek',
      applyFilters_few: 'Zobrazit {{count}} výsledky',
      applyFilters_other: 'Zobrazit {{count}} výsledků',
      unapplyFilters: 'Zobrazit výsledky',
    },
    'not-available-status': {
      NO_RESULTS_OFFLINE: 'Tyto produkty nejsou dostupné v žádné prodejně qv.',
      NO_RESULTS_ONLINE: 'Tyto produkty momentálně nejsou dostupné online.',
      NO_RESULTS_EXPRESS_DELIVERY: 'U těchto produktů není expresní doručení možné.',
      NO_RESULTS_FOR_GIVEN_STORE:
        'Tyto produkty nejsou dostupné v prodejně {{street}}, {{city}}, <0>změnit prodejnu qv</0>',
    },
  },
};
