/*
 * Provides the Polish strings for searching and filtering products, grouped by the part of the
 * interface they belong to: filter controls, result messages, sustainability, related tags and
 * delivery options. There are no functions; the caller resolves a key path and interpolates its
 * own values into the string it finds. Polish needs more plural keys than a simple singular and
 * plural pair, so a noun that follows a number comes as a family of keys sharing a stem, and
 * adding or dropping one means handling the whole family. The ProductSearchTexts annotation makes
 * the compiler reject a literal that lacks a required key.
 */
import type { ProductSearchTexts } from './de-DE';

/**
 * The suffix is the plural category of count: 1 gives "Pokaż 1 wynik", 3 gives "Pokaż 3 wyniki", 5
 * gives "Pokaż 5 wyników". Few covers numbers ending in 2 to 4 except 12 to 14, so 22 reads
 * "wyniki" but 12 reads "wyników". Whole numbers never reach _other in Polish; it serves
 * fractions, hence the genitive singular "wyniku". A count of 0 falls under many, except in the
 * layer block, where _zero replaces the sentence with "Brak wyników". The text ruvo.filter.count
 * avoids all this by putting the number after a colon, so one string fits every value.
 */
export const plPL: ProductSearchTexts = {
  ruvo: {
    filter: {
      'filter-bar-state': {
        active: 'Wybrano filtry, zmień ustawienia filtrów',
        'not-active': 'Filtruj produkty, nie wybrano żadnych filtrów',
      },
      layerTitle: 'Filtruj',
      deleteAllFilters: 'Wyczyść wszystko',
      sort: 'Sortuj',
      applyFilters_one: 'Pokaż {{count}} wynik',
      applyFilters_few: 'Pokaż {{count}} wyniki',
      applyFilters_many: 'Pokaż {{count}} wyników',
      applyFilters_other: 'Pokaż {{count}} wyniku',
      'close-layer-accessibility-label': 'Zamknij filtry',
      submit: 'Zastosuj',
      value: 'Wartość filtra: {{ name }}',
      count: 'Liczba wyników: {{ count }}',
      selected: 'Wybrano',
      'select-slider-accessibility-label': 'Grupa filtrów {{title}}',
      'open-select-slider-accessibility-label': 'Otwórz grupę filtrów {{title}}',
      'close-select-slider-accessibility-label': 'Zamknij grupę filtrów {{title}}',
      'select-slider-value-accessibility-label_one': '{{count}} wynik',
      'select-slider-value-accessibility-label_few': '{{count}} wyniki',
      'select-slider-value-accessibility-label_many': '{{count}} wyników',
      'select-slider-value-accessibility-label_other': '{{count}} wyniku',
      label: { from: 'Od', to: 'Do' },
      'price-accessible-label': { from: 'Wpisz cenę minimalną.', to: 'Wpisz cenę maksymalną.' },
    },
    brand: { filter: { form: { placeholder: 'Znajdź markę' } } },
    categories: { filter: { form: { placeholder: 'Znajdź kategorię' } } },
  },
  'no-results-title': 'Brak wyników',
  'no-results': 'Niestety nie znaleźliśmy żadnych wyników.',
  user: {
    hint: { 'no-results': 'Niestety brak wyników dla „<0>{{query}}</0>”.' },
    message: {
      removed: { word: 'Wyniki dla „{{query}}<0>{{removed}}</0>”.' },
      'not-listed': 'Te produkty mogą Cię zainteresować:',
      delisted: 'Te produkty nie są już dostępne. Może zainteresują Cię inne:',
    },
  },
  sustainability: {
    hint: 'Te produkty mają certyfikat lub oznaczenie z zakresu ekologii albo zrównoważonego rozwoju. <0>Dowiedz się więcej</0>',
    popularFacetValue: 'Bardziej zrównoważone produkty',
  },
  'related-tags': {
    tag: 'Proponowane dodatkowe hasło: {{tag}}',
    'tag-selected': 'Wybrane dodatkowe hasło: {{tag}}, dotknij, aby usunąć',
  },
  'delivery-options-filter': {
    title: 'Dostępność',
    accessibility: {
      title: 'Sprawdź dostępne opcje dostawy i odbioru',
      openLayer: 'Zmień sklep albo sposób dostawy i odbioru',
      switch: 'Włącz filtr dla wybranej opcji',
    },
    'change-options': '<0>Zmień sposób dostawy lub sklep qv</0>',
    'filter-options': {
      'pick-up': {
        'store-selected': 'z odbiorem ekspresowym w sklepie {{street}}, {{city}}',
        'store-not-selected': 'sprawdź w swoim <0>sklepie qv</0>',
      },
      'in-store': {
        'store-selected': 'w sklepie {{street}}, {{city}}',
        'store-not-selected': 'sprawdź w swoim <0>sklepie qv</0>',
      },
      'express-delivery': { 'store-selected': 'z dostawą ekspresową', 'store-not-selected': 'z dostawą ekspresową' },
      'parcel-delivery': { 'store-selected': 'z dostawą kurierem', 'store-not-selected': 'z dostawą kurierem' },
    },
    store: { selected: '{{street}}, {{city}}, <0>zmień sklep qv</0>', 'not-selected': 'Wybierz swój <0>sklep qv</0>' },
    layer: {
      headline: 'Dostępność',
      'sub-headline': 'Jak chcesz zrobić zakupy?',
      description: {
        'pick-up': 'Odbiór ekspresowy',
        'in-store': 'Sklep qv',
        'express-delivery': 'Dostawa ekspresowa',
        'parcel-delivery': 'Dostawa kurierem',
      },
      applyFilters_zero: 'Brak wyników',
      applyFilters_one: 'Pokaż {{count}} wynik',
      applyFilters_few: 'Pokaż {{count}} wyniki',
      applyFilters_many: 'Pokaż {{count}} wyników',
      applyFilters_other: 'Pokaż {{count}} wyniku',
      unapplyFilters: 'Pokaż wyniki',
    },
    'not-available-status': {
      NO_RESULTS_OFFLINE: 'Te produkty nie są dostępne w żadnym sklepie qv.',
      NO_RESULTS_ONLINE: 'Te produkty są chwilowo niedostępne online.',
      NO_RESULTS_EXPRESS_DELIVERY: 'Dostawa ekspresowa tych produktów nie jest możliwa.',
      NO_RESULTS_FOR_GIVEN_STORE: 'Te produkty nie są dostępne w sklepie {{street}}, {{city}}, <0>zmień sklep qv</0>',
    },
  },
};
