/*
 * Holds the Hungarian wording for product search results, from the filter bar and its layer
 * through empty-result messages and related search terms to the delivery options filter. It is one
 * constant of nested strings without logic or state, so nothing has to run before it is read. A
 * lookup follows the key path to a string, fills the double-brace placeholders and puts an element
 * in place of the numbered 0 tags. Keys, placeholder names and tags are therefore the contract
 * with the calling code, while the words around them may change. The import is type-only and
 * disappears at compile time.
 */
import type { ProductSearchTexts } from './de-DE';

/**
 * Plural suffixes follow the i18next convention, where count picks the key ending. Hungarian keeps
 * the noun singular after a number, so the _one and _other texts are identical: 1 gives "1 találat
 * mutatása" and 5 gives "5 találat mutatása". Both keys must stay, because the lookup goes by
 * category and not by text. Only the layer block has a _zero text, so a count of 0 reads "Nincs
 * találat" there, while applyFilters under ruvo falls to _other and shows "0 találat mutatása".
 * Addresses put city before street, as is usual in Hungarian.
 */
export const huHU: ProductSearchTexts = {
  ruvo: {
    filter: {
      'filter-bar-state': {
        active: 'Szűrők kiválasztva, a szűrők módosítása',
        'not-active': 'Termékek szűrése, jelenleg nincs kiválasztott szűrő',
      },
      layerTitle: 'Szűrés',
      deleteAllFilters: 'Összes törlése',
      sort: 'Rendezés',
      applyFilters_one: '{{count}} találat mutatása',
      applyFilters_other: '{{count}} találat mutatása',
      'close-layer-accessibility-label': 'Szűrők bezárása',
      submit: 'Alkalmazás',
      value: 'Szűrőérték: {{ name }}',
      count: 'Találatok: {{ count }}',
      selected: 'Kiválasztva',
      'select-slider-accessibility-label': '{{title}} szűrőcsoport',
      'open-select-slider-accessibility-label': '{{title}} szűrőcsoport megnyitása',
      'close-select-slider-accessibility-label': '{{title}} szűrőcsoport bezárása',
      'select-slider-value-accessibility-label_one': '{{count}} találat',
      'select-slider-value-accessibility-label_other': '{{count}} találat',
      label: { from: 'Minimum', to: 'Maximum' },
      'price-accessible-label': { from: 'Adja meg a legalacsonyabb árat.', to: 'Adja meg a legmagasabb árat.' },
    },
    brand: { filter: { form: { placeholder: 'Márka keresése' } } },
    categories: { filter: { form: { placeholder: 'Kategória keresése' } } },
  },
  'no-results-title': 'Nincs találat',
  'no-results': 'Sajnos a keresés nem hozott eredményt.',
  user: {
    hint: { 'no-results': 'Sajnos nincs találat erre: „<0>{{query}}</0>”.' },
    message: {
      removed: { word: 'Találatok erre: „{{query}}<0>{{removed}}</0>”.' },
      'not-listed': 'Ezek a termékek érdekelhetik Önt:',
      delisted: 'Ezek a termékek már nem kaphatók. A következők érdekelhetik Önt:',
    },
  },
  sustainability: {
    hint: 'Ezek a termékek környezetvédelmi vagy fenntarthatósági tanúsítvánnyal, illetve védjeggyel rendelkeznek. <0>További információ</0>',
    popularFacetValue: 'Fenntarthatóbb termékek',
  },
  'related-tags': {
    tag: 'Javasolt további keresőszó: {{tag}}',
    'tag-selected': 'Kiválasztott további keresőszó: {{tag}}, az eltávolításhoz koppintson rá',
  },
  'delivery-options-filter': {
    title: 'Elérhetőség',
    accessibility: {
      title: 'Ellenőrizze az elérhető szállítási és átvételi módokat',
      openLayer: 'Módosítsa az üzletet vagy a szállítási és átvételi módot',
      switch: 'Kapcsolja be a kiválasztott szűrőt',
    },
    'change-options': '<0>Szállítási mód vagy qv üzlet módosítása</0>',
    'filter-options': {
      'pick-up': {
        'store-selected': 'Expressz átvétellel itt: {{city}}, {{street}}',
        'store-not-selected': 'ellenőrzés az Ön <0>qv üzletében</0>',
      },
      'in-store': {
        'store-selected': 'ebben az üzletben: {{city}}, {{street}}',
        'store-not-selected': 'ellenőrzés az Ön <0>qv üzletében</0>',
      },
      'express-delivery': {
        'store-selected': 'Expressz házhozszállítással',
        'store-not-selected': 'Expressz házhozszállítással',
      },
      'parcel-delivery': { 'store-selected': 'csomagküldéssel', 'store-not-selected': 'csomagküldéssel' },
    },
    store: {
      selected: '{{city}}, {{street}}, <0>másik qv üzlet választása</0>',
      'not-selected': 'Válassza ki <0>qv üzletét</0>',
    },
    layer: {
      headline: 'Elérhetőség',
      'sub-headline': 'Hogyan szeretne vásárolni?',
      description: {
        'pick-up': 'Expressz átvétel',
        'in-store': 'qv üzlet',
        'express-delivery': 'Expressz házhozszállítás',
        'parcel-delivery': 'Csomagküldés',
      },
      applyFilters_zero: 'Nincs találat',
      applyFilters_one: '{{count}} találat mutatása',
      applyFilters_other: '{{count}} találat mutatása',
      unapplyFilters: 'Találatok mutatása',
    },
    'not-available-status': {
      NO_RESULTS_OFFLINE: 'Ezek a termékek egyik qv üzletben sem kaphatók.',
      NO_RESULTS_ONLINE: 'Ezek a termékek jelenleg nem érhetők el online.',
      NO_RESULTS_EXPRESS_DELIVERY: 'Ezekre a termékekre nem kérhető Expressz házhozszállítás.',
      NO_RESULTS_FOR_GIVEN_STORE:
        'Ezek a termékek nem kaphatók itt: {{city}}, {{street}}, <0>másik qv üzlet választása</0>',
    },
  },
};
