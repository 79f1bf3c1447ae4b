/*
 * Holds the Polish wording for store, online and express delivery availability as one nested
 * object. Sentences needed in several places are constants; they feed the small groups online,
 * noTour and noDelivery, which are set or spread into the final object. Codes whose sentence names
 * a number of pieces go through counted, with either one sentence or one for each plural form, and
 * the result is spread among the plain codes. The nesting itself forms the text keys, such as
 * buybox.hints.storeAvailability.codes.ERROR, which findShowableKey takes apart, so moving a group
 * changes its keys.
 */
import { counted } from './compose';
import type { AvailabilityTexts } from './de-DE';

/**
 * Answers ERROR in the three banners of summary.aggregateCheck. The hints that define ERROR use
 * other sentences.
 */
const tryLater = 'Niestety coś poszło nie tak. Spróbuj ponownie później.';
/**
 * Temporary and lasting refusals read the same here: EMERGENCY_OFF and CONSTANTLY_NOT_ALLOWED in
 * buybox, and both EXPRESS_PICKUP codes in the summary banner. A word such as "currently" would
 * therefore reach the lasting ones too.
 */
const pickupNotOffered = 'Odbiór ekspresowy z wybranego przez Ciebie sklepu qv nie jest niestety możliwy';
const notForPickup = 'Niedostępny do ekspresowego odbioru';
const notForDelivery = 'Niedostępny w opcji dostawy ekspresowej';
/**
 * "Obecnie" (currently) sets a stock shortage apart from notForDelivery, which serves codes such
 * as ONLINE_ONLY and LISTING_CHECK_FAILED.
 */
const soldOutForDelivery = 'Obecnie niedostępny w opcji dostawy ekspresowej';
const deliveryPaused = 'Dostawa ekspresowa nie jest obecnie możliwa';
/**
 * Also answers MAXIMUM_ARTICLE_COUNT_EXCEEDED, so it names no cause and leaves out the "currently"
 * of deliveryPaused.
 */
const deliveryNotPossible = 'Dostawa ekspresowa nie jest możliwa';
const noStoreStock = 'Nie można wyświetlić dostępności w sklepie qv';
/**
 * Names no store because basic uses it for pickup and delivery alike.
 */
const nothingToShow = 'Nie można wyświetlić dostępności';
/**
 * Needs storeAddress: canShowText turns down a text whose placeholder has no value or an empty
 * string.
 */
const availableInStore = 'Dostępne w sklepie {{storeAddress}}, <0>zmień sklep qv</0>';
const storeClosed = 'Twój sklep qv został zamknięty na stałe';
const notInChosenStore = 'Niedostępny w wybranym sklepie';
/**
 * Unlike notInChosenStore, this one wraps the store in <0> tags, so swapping the two changes which
 * words are marked.
 */
const notInYourStore = 'Niedostępny w <0>Twoim sklepie qv</0>';

const online = {
  PURCHASABLE: 'Dostępny online',
  NOT_PURCHASABLE: 'Obecnie niedostępny online',
  NO_LONGER_PURCHASABLE: 'Niedostępny online',
};
/**
 * Reaches the buybox and basic hints through noDelivery, and the summary delivery banner directly.
 */
const noTour = {
  DELIVERY_NOT_POSSIBLE: deliveryPaused,
  TEMP_DISABLED: deliveryPaused,
  TOUR_CAPACITY_REACHED: 'Wszystkie terminy dostawy ekspresowej są już zajęte',
};
/**
 * Later keys win when this is spread. basic spreads it first and then sets NO_EXPRESS_DELIVERY to
 * nothingToShow; in the opposite order notForDelivery would come back. TypeScript does not report
 * extra keys that arrive through a spread, so a misspelt code here can pass unnoticed.
 */
const noDelivery = {
  STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
  AVAILABILITY_CHECK_FAILED: notForDelivery,
  NO_EXPRESS_DELIVERY: notForDelivery,
  ONLINE_ONLY: notForDelivery,
  ERROR: deliveryNotPossible,
  LISTING_CHECK_FAILED: notForDelivery,
  ...noTour,
};

/**
 * Placeholder names must match the values given to canShowText. The buybox stock sentences read {{
 * count }}, while those in basic and the summary hints read {{ stockLevel }}, so values of {
 * stockLevel: 2 } alone cannot fill a buybox sentence. The store and delivery groups of
 * summary.hints have no CHECK_FAILED, ERROR or NOT_PURCHASABLE, so a failure code without its own
 * text finds no line there. The 3 hours in IS_ALLOWED are plain words and do not follow any value.
 */
export const plPL: AvailabilityTexts = {
  store: {
    availability: {
      banner: {
        warning: 'Ze względu na duże zainteresowanie dostępność w Twoim sklepie qv może się bardzo szybko zmieniać.',
      },
    },
  },
  availabilitySummary: {
    description: {
      infoButtonTitle: 'Jak działa odbiór ekspresowy w sklepie qv',
      title: 'Odbiór ekspresowy w sklepie qv',
    },
  },
  buybox: {
    hints: {
      onlineAvailability: {
        subText: 'Dostawa standardowa w ciągu {{lowerBound}}-{{upperBound}} dni roboczych',
        codes: online,
      },
      storeAvailability: {
        changeStore: 'Zmień sklep qv',
        subTextCodes: {
          IS_ALLOWED: 'odbierz spakowane zamówienie w swoim sklepie qv już za 3 godziny',
          EMERGENCY_OFF: pickupNotOffered,
          CONSTANTLY_NOT_ALLOWED: pickupNotOffered,
        },
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            zero: '{{ count }} sztuk w wybranym sklepie',
            one: '{{ count }} sztuka w wybranym sklepie',
            two: '{{ count }} sztuki w wybranym sklepie',
            other: '{{ count }} sztuki/sztuk w wybranym sklepie',
          }),
          STOCK_LEVEL_CHECK_FAILED: notInChosenStore,
          NO_EXPRESS_PICKUP: noStoreStock,
          ONLINE_ONLY: 'Produkt niedostępny w Twoim sklepie qv',
          NO_STORE_SELECTED: '<0>Sprawdź dostępność w sklepie qv</0>',
          ERROR: noStoreStock,
          STORE_CLOSED_4EVER: storeClosed,
          LISTING_CHECK_FAILED: notInChosenStore,
        },
      },
      expressDelivery: {
        codes: { ...counted('CHECK_SUCCESSFUL', 'Możliwa dostawa ekspresowa ({{ count }} szt.)'), ...noDelivery },
      },
    },
  },
  basic: {
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Obecnie dostępny ({{ stockLevel }} szt.) w <0>Twoim sklepie qv</0>'),
          STOCK_LEVEL_CHECK_FAILED: notInYourStore,
          ONLINE_ONLY: 'Dostępny tylko online',
          NO_STORE_SELECTED: 'Sprawdź dostępność w <0>sklepie qv</0>',
          ERROR: 'Obecnie nie można wyświetlić dostępności',
          STORE_CLOSED_4EVER: '<0>Twój sklep qv</0> został zamknięty na stałe',
          LISTING_CHECK_FAILED: notInYourStore,
          NO_EXPRESS_PICKUP: nothingToShow,
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Możliwa dostawa ekspresowa ({{ stockLevel }} szt.)'),
          ...noDelivery,
          NO_EXPRESS_DELIVERY: nothingToShow,
        },
      },
      onlineAvailability: { codes: online },
    },
  },
  summary: {
    aggregateCheck: {
      storeAvailability: {
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Odbiór ekspresowy możliwy już {{pickupDate}} o godzinie {{pickupTime}}',
            CHECK_FAILED: 'Odbiór ekspresowy nie jest możliwy',
            EXPRESS_PICKUP_NOT_ALLOWED: pickupNotOffered,
            EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED: pickupNotOffered,
            NO_STORE_SELECTED: 'Aby skorzystać z ekspresowego odbioru, proszę wybrać <0>sklep qv</0>',
            STORE_CLOSED_4EVER: storeClosed,
            ERROR: tryLater,
          },
        },
      },
      onlineAvailability: {
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Dostawa w ciągu {{lowerBound}}-{{upperBound}} dni roboczych',
            CHECK_FAILED: 'Dostawa nie jest możliwa',
            ERROR: tryLater,
          },
        },
      },
      expressDelivery: {
        descriptionLayer: { title: 'Dostawa ekspresowa', linkTitle: 'Więcej informacji na temat dostawy ekspresowej' },
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Dostawa ekspresowa: {{date}}, między {{from}} a {{to}}',
            CHECK_FAILED: deliveryNotPossible,
            ERROR: tryLater,
            TITLE: 'Dostawa ekspresowa',
            ...noTour,
            MAXIMUM_ARTICLE_COUNT_EXCEEDED: deliveryNotPossible,
            ...counted('MAXIMUM_ARTICLE_COUNT', '(maks. {{ count }} szt.)'),
            DATE_INFO: '{{ date }}, {{ from }} - {{ to }}',
            DATE_TODAY: 'dziś, {{ from }} - {{ to }} godz.',
            DATE_TOMORROW: 'jutro, {{ from }} - {{ to }} godz.',
            DATE_GIVEN: '{{ date }}, {{ from }} - {{ to }} godz.',
          },
        },
      },
    },
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Dostępny ({{ stockLevel }} szt.) do ekspresowego odbioru'),
          STOCK_LEVEL_CHECK_FAILED: notForPickup,
          ONLINE_ONLY: 'Dostępny tylko online',
          ...counted('QUANTITY_CHECK_FAILED', 'Tylko {{ stockLevel }} szt. do ekspresowego odbioru'),
          ...counted(
            'PREDICTION_CHECK_FAILED',
            'Obecnie mała ilość ({{ stockLevel }} szt.) dostępna do ekspresowego odbioru',
          ),
          NO_EXPRESS_PICKUP: notForPickup,
        },
      },
      onlineAvailability: {
        codes: { ...online, ...counted('QUANTITY_CHECK_FAILED', 'Dostępność online: tylko {{ stockLevel }} szt.') },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Dostępny ({{ stockLevel }} szt.) w opcji dostawy ekspresowej'),
          STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
          ONLINE_ONLY: notForDelivery,
          ...counted('QUANTITY_CHECK_FAILED', 'Tylko {{ stockLevel }} szt. w opcji dostawy ekspresowej'),
          ...counted(
            'PREDICTION_CHECK_FAILED',
            'Obecnie mała ilość ({{ stockLevel }} szt.) dostępna w opcji dostawy ekspresowej',
          ),
          NO_EXPRESS_DELIVERY: notForDelivery,
        },
      },
    },
  },
  mapsStoreAvailability: { changeStore: 'Zmień sklep qv' },
  'store-availability-filter': {
    selected: availableInStore,
    'not-selected': { store: { 'not-selected': 'Dostępne w moim <0>sklepie qv</0>', selected: availableInStore } },
    'fallback-status': {
      NO_RESULTS_FOR_GIVEN_STORE: 'Te produkty nie są dostępne w sklepie {{storeAddress}}, <0>zmień sklep qv</0>',
      NO_RESULTS: 'Te produkty nie są dostępne w żadnym sklepie qv',
    },
  },
};
