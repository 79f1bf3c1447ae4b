/*
 * Holds the Bulgarian wording around product results: filter bar and filter layer, empty or
 * altered searches, related tags and the choice of delivery, along with labels for screen readers.
 * It is plain data without logic; the import serves only the type check, is gone at run time and
 * loads no other texts. Names in double braces are filled in when a text is shown and must keep
 * their spelling, since a translated name would find no value. The tag numbered 0 marks the part
 * of a sentence that is rendered in its own way, like „Научете повече“ at the end of the
 * sustainability hint.
 */
import type { ProductSearchTexts } from './de-DE';

/**
 * The annotation lets the compiler reject a missing required key as well as an unknown one.
 * Bulgarian counts with two forms: 1 picks _one and gives „Покажи 1 резултат“, while 2 or 21 pick
 * _other, as in „Покажи 21 резултата“. The delivery layer also has _zero, so a count of 0 reads
 * „Няма резултати“ there, without a number. Texts with a colon, such as „Резултати: 5“, get by
 * without plural forms. Express and parcel delivery read alike with and without a store, as they
 * name no address; the two options tied to a store name street and city only once one is selected.
 */
export const bgBG: ProductSearchTexts = {
  ruvo: {
    filter: {
      'filter-bar-state': {
        active: 'Има избрани филтри, промени филтрите',
        'not-active': 'Филтрирай продуктите, в момента няма избрани филтри',
      },
      layerTitle: 'Филтри',
      deleteAllFilters: 'Изчисти всички',
      sort: 'Сортирай',
      applyFilters_one: 'Покажи {{count}} резултат',
      applyFilters_other: 'Покажи {{count}} резултата',
      'close-layer-accessibility-label': 'Затвори филтрите',
      submit: 'Приложи',
      value: 'Стойност на филтъра: {{ name }}',
      count: 'Резултати: {{ count }}',
      selected: 'Избрано',
      'select-slider-accessibility-label': 'Група филтри {{title}}',
      'open-select-slider-accessibility-label': 'Отвори групата филтри {{title}}',
      'close-select-slider-accessibility-label': 'Затвори групата филтри {{title}}',
      'select-slider-value-accessibility-label_one': '{{count}} резултат',
      'select-slider-value-accessibility-label_other': '{{count}} резултата',
      label: { from: 'От', to: 'До' },
      'price-accessible-label': { from: 'Въведете минимална цена.', to: 'Въведете максимална цена.' },
    },
    brand: { filter: { form: { placeholder: 'Намери марка' } } },
    categories: { filter: { form: { placeholder: 'Намери категория' } } },
  },
  'no-results-title': 'Няма намерени резултати',
  'no-results': 'За съжаление не открихме резултати.',
  user: {
    hint: { 'no-results': 'За съжаление няма резултати за „<0>{{query}}</0>“.' },
    message: {
      removed: { word: 'Резултати за „{{query}}<0>{{removed}}</0>“.' },
      'not-listed': 'Тези продукти може да Ви заинтересуват:',
      delisted: 'Тези продукти вече не се предлагат. Може да Ви заинтересуват следните:',
    },
  },
  sustainability: {
    hint: 'Тези продукти имат сертификат или знак за екологичност или устойчивост. <0>Научете повече</0>',
    popularFacetValue: 'По-устойчиви продукти',
  },
  'related-tags': {
    tag: 'Предложена допълнителна дума за търсене: {{tag}}',
    'tag-selected': 'Избрана допълнителна дума за търсене: {{tag}}, натиснете, за да я премахнете',
  },
  'delivery-options-filter': {
    title: 'Наличност',
    accessibility: {
      title: 'Проверете възможностите за доставка и получаване',
      openLayer: 'Променете магазина или начина на доставка и получаване',
      switch: 'Включете филтъра за Вашия избор',
    },
    'change-options': '<0>Промени начина на доставка или qv магазина</0>',
    'filter-options': {
      'pick-up': {
        'store-selected': 'за експресно получаване от {{street}}, {{city}}',
        'store-not-selected': 'проверете във Вашия <0>qv магазин</0>',
      },
      'in-store': {
        'store-selected': 'на адрес {{street}}, {{city}}',
        'store-not-selected': 'проверете във Вашия <0>qv магазин</0>',
      },
      'express-delivery': { 'store-selected': 'за експресна доставка', 'store-not-selected': 'за експресна доставка' },
      'parcel-delivery': { 'store-selected': 'за доставка с куриер', 'store-not-selected': 'за доставка с куриер' },
    },
    store: {
      selected: '{{street}}, {{city}}, <0>смени qv магазина</0>',
      'not-selected': 'Изберете своя <0>qv магазин</0>',
    },
    layer: {
      headline: 'Наличност',
      'sub-headline': 'Как искате да пазарувате?',
      description: {
        'pick-up': 'Експресно получаване',
        'in-store': 'qv магазин',
        'express-delivery': 'Експресна доставка',
        'parcel-delivery': 'Доставка с куриер',
      },
      applyFilters_zero: 'Няма резултати',
      applyFilters_one: 'Покажи {{count}} резултат',
      applyFilters_other: 'Покажи {{count}} резултата',
      unapplyFilters: 'Покажи резултатите',
    },
    'not-available-status': {
      NO_RESULTS_OFFLINE: 'Тези продукти не са налични в нито един qv магазин.',
      NO_RESULTS_ONLINE: 'Тези продукти в момента не са налични онлайн.',
      NO_RESULTS_EXPRESS_DELIVERY: 'За тези продукти не е възможна експресна доставка.',
      NO_RESULTS_FOR_GIVEN_STORE: 'Тези продукти не са налични на адрес {{street}}, {{city}}, <0>смени qv магазина</0>',
    },
  },
};
