/*
 * Supplies the Bulgarian wording for availability in a store, online and by express delivery. The
 * constants hold sentences used in more than one place, and the small objects hold groups of codes
 * that recur, so such a wording is changed once. From these come two trees that share paths but no
 * final key, and `mergeTexts` joins them into the one exported value. Names in double braces and
 * the numbered tags are markers, not words: a new wording has to keep them as they are.
 */
import { counted, mergeTexts } from './compose';
import type { AvailabilityTexts, SpareTexts } from './de-DE';

/**
 * Asks the customer to try again later. It is the `ERROR` text of the three banners in the summary
 * and of the store codes in `spareTexts`; the hints in `buybox` and `basic` say instead what can't
 * be shown or delivered.
 */
const tryLater = 'За съжаление, възникна грешка. Моля, опитайте отново по-късно.';
/**
 * Promises pickup after 90 minutes at the latest. The figure is part of the sentence and not a
 * placeholder, so no value passed in can change it. It serves both as the `IS_ALLOWED` sub text
 * and as the plain `subText` in `spareTexts`.
 */
const pickupPromise = 'Получаване от избрания от Вас qv магазин най-късно след 90 минути';
/**
 * Covers the temporary and the lasting refusal alike in `buybox`, under `EMERGENCY_OFF` and
 * `CONSTANTLY_NOT_ALLOWED`. The summary banner uses it for the lasting one only and has a longer
 * sentence for the temporary one, which also mentions too many articles in an order.
 */
const pickupNotOffered = 'За съжаление, експресно получаване от избрания от Вас qv магазин не е възможно';
/**
 * Used for single articles in the summary hints, whether the stock is lacking or the store has no
 * express pickup. The banners speak about the order as a whole and have other sentences.
 */
const notForPickup = 'Не е налично за експресно получаване от qv магазин';
/**
 * Says "not available" without "at the moment", unlike `soldOutForDelivery`. It fits the codes
 * where waiting isn't offered as a way out, such as `ONLINE_ONLY` and `LISTING_CHECK_FAILED`.
 */
const notForDelivery = 'Не е налично за експресна доставка';
/**
 * Kept for `STOCK_LEVEL_CHECK_FAILED`: the opening words mean "at the moment", so the customer
 * learns that this can change.
 */
const soldOutForDelivery = 'В момента не е налично за експресна доставка';
/**
 * Is about the delivery service being paused, not about an article, and reaches the page through
 * `noTour` only.
 */
const deliveryPaused = 'В момента експресна доставка не е възможна';
/**
 * The same sentence without "at the moment". It stands for an error in the delivery hints, and in
 * the summary banner both for a failed check and for too many articles.
 */
const deliveryNotPossible = 'Експресна доставка не е възможна';
/**
 * Says that the stock can't be shown, which is not the same as no stock. That is why `buybox` uses
 * it for `ERROR` and `NO_EXPRESS_PICKUP`, but not for `STOCK_LEVEL_CHECK_FAILED`.
 */
const noStoreStock = 'Наличността в qv магазин не може да бъде показана';
/**
 * The counterpart of `noStoreStock` for `basic` and the map, without mention of a store. This lets
 * it serve for delivery too, where it replaces the text for `NO_EXPRESS_DELIVERY`.
 */
const nothingToShow = 'Няма информация за наличността';
/**
 * Adds "at the moment" to `nothingToShow` and is used for `ERROR` in `basic` and in both parts of
 * the map, where a later attempt may succeed.
 */
const nothingToShowNow = 'В момента няма информация за наличността';
/**
 * Used twice in the store filter: when the filter is selected, and when it isn't but a store is.
 * The numbered tag encloses the invitation to choose another store and has to stay around those
 * words.
 */
const availableInStore = 'Налично на адрес {{storeAddress}}, <0>избери друг qv магазин</0>';
/**
 * In `buybox` a store that has run out and a store that doesn't list the article read the same.
 * `basic` keeps the two cases apart with sentences of its own.
 */
const notInChosenStore = 'Не е налично в избрания qv магазин';

/**
 * `buybox` and `basic` point to this very object, so a change to it at run time would show in
 * both. The summary spreads it into a new one, because it adds the texts for a quantity that is
 * too high.
 */
const online = {
  PURCHASABLE: 'Налично онлайн',
  NOT_PURCHASABLE: 'В момента не е налично онлайн',
  NO_LONGER_PURCHASABLE: 'Не е налично онлайн',
};
/**
 * Reasons that lie with the delivery tours and not with the article, so they are needed in the
 * hints as well as in the summary banner. A full tour has its own sentence, saying that all
 * delivery slots are taken.
 */
const noTour = {
  DELIVERY_NOT_POSSIBLE: deliveryPaused,
  TEMP_DISABLED: deliveryPaused,
  TOUR_CAPACITY_REACHED: 'В момента всички часове за експресна доставка са заети',
};
/**
 * Spread into the delivery codes of `buybox` and `basic`. In `basic` the line for
 * `NO_EXPRESS_DELIVERY` has to follow the spread: the later key wins, so the other way round
 * `notForDelivery` would replace `nothingToShow`. The summary hints don't use this object and list
 * their codes one by one.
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
 * Bulgarian has two forms after a number, so `counted` gets `one` and `other`: 1 брой, but 3 броя.
 * The placeholder differs by place and can't be swapped: the `buybox` hints take `count`, while
 * those of `basic` and `summary` take `stockLevel`. In the delivery banner, `DATE_TODAY` and
 * `DATE_TOMORROW` put a word where `DATE_INFO` and `DATE_GIVEN` have the `date` placeholder, so
 * they need only `from` and `to`.
 */
const texts: AvailabilityTexts = {
  store: {
    availability: {
      banner: {
        warning: 'Поради голямото търсене в момента наличността във Вашия qv магазин може да се промени много бързо.',
      },
    },
  },
  availabilitySummary: {
    description: {
      infoButtonTitle: 'Как работи експресното получаване от qv магазин',
      title: 'Експресно получаване от qv магазин',
    },
  },
  buybox: {
    hints: {
      onlineAvailability: {
        subText: 'Стандартна доставка в срок от {{lowerBound}} до {{upperBound}} работни дни',
        codes: online,
      },
      storeAvailability: {
        changeStore: '(Избор на друг qv магазин)',
        subTextCodes: {
          IS_ALLOWED: pickupPromise,
          EMERGENCY_OFF: pickupNotOffered,
          CONSTANTLY_NOT_ALLOWED: pickupNotOffered,
        },
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: '{{ count }} брой в избрания qv магазин',
            other: '{{ count }} броя в избрания qv магазин',
          }),
          STOCK_LEVEL_CHECK_FAILED: notInChosenStore,
          NO_EXPRESS_PICKUP: noStoreStock,
          ONLINE_ONLY: 'Не се предлага в qv магазините',
          NO_STORE_SELECTED: '<0>Проверка на наличността в qv магазин</0>',
          ERROR: noStoreStock,
          STORE_CLOSED_4EVER: 'Вашият qv магазин е затворен',
          LISTING_CHECK_FAILED: notInChosenStore,
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Възможна е експресна доставка ({{ count }} брой)',
            other: 'Възможна е експресна доставка ({{ count }} броя)',
          }),
          ...noDelivery,
        },
      },
    },
  },
  basic: {
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'В момента е налично ({{ stockLevel }} брой) във <0>Вашия qv магазин</0>',
            other: 'В момента е налично ({{ stockLevel }} броя) във <0>Вашия qv магазин</0>',
          }),
          STOCK_LEVEL_CHECK_FAILED: 'Не е налично за поръчка с експресно получаване във <0>Вашия qv магазин</0>',
          ONLINE_ONLY: 'Предлага се само онлайн',
          NO_STORE_SELECTED: 'Проверка на наличността в <0>qv магазин</0>',
          ERROR: nothingToShowNow,
          STORE_CLOSED_4EVER: '<0>Вашият qv магазин</0> е затворен',
          LISTING_CHECK_FAILED: 'Няма наличност във <0>Вашия qv магазин</0>',
          NO_EXPRESS_PICKUP: nothingToShow,
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Възможна е експресна доставка ({{ stockLevel }} брой)',
            other: 'Възможна е експресна доставка ({{ stockLevel }} броя)',
          }),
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
            CHECK_SUCCESSFUL: 'Експресно получаване на {{pickupDate}}, след {{pickupTime}} часа',
            CHECK_FAILED: 'Експресно получаване не е възможно',
            EXPRESS_PICKUP_NOT_ALLOWED: pickupNotOffered,
            EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED:
              'В момента експресно получаване от избрания от Вас qv магазин не е възможно или е надвишен максималният брой артикули за една поръчка',
            NO_STORE_SELECTED: 'За експресно получаване, моля, изберете <0>qv магазин</0>',
            STORE_CLOSED_4EVER: 'Вашият qv магазин е затворен за постоянно',
            ERROR: tryLater,
          },
        },
      },
      onlineAvailability: {
        banner: {
          codes: {
            CHECK_SUCCESSFUL:
              'Доставка до адрес или до избран qv магазин в срок от {{lowerBound}} до {{upperBound}} работни дни',
            CHECK_FAILED: 'Доставка не е възможна',
            ERROR: tryLater,
          },
        },
      },
      expressDelivery: {
        descriptionLayer: { title: 'Експресна доставка', linkTitle: 'Повече информация за експресната доставка' },
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Експресна доставка на {{date}}, {{from}} - {{to}} часа',
            CHECK_FAILED: deliveryNotPossible,
            ERROR: tryLater,
            TITLE: 'Експресна доставка',
            ...noTour,
            MAXIMUM_ARTICLE_COUNT_EXCEEDED: deliveryNotPossible,
            ...counted('MAXIMUM_ARTICLE_COUNT', {
              one: '(макс. {{ count }} брой)',
              other: '(макс. {{ count }} броя)',
            }),
            DATE_INFO: '{{ date }}, {{ from }} - {{ to }} часа',
            DATE_TODAY: 'днес, {{ from }} - {{ to }} часа',
            DATE_TOMORROW: 'утре, {{ from }} - {{ to }} часа',
            DATE_GIVEN: '{{ date }}, {{ from }} - {{ to }} часа',
          },
        },
      },
    },
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Налично ({{ stockLevel }} брой) за експресно получаване от qv магазин',
            other: 'Налично ({{ stockLevel }} броя) за експресно получаване от qv магазин',
          }),
          STOCK_LEVEL_CHECK_FAILED: notForPickup,
          ONLINE_ONLY: 'Предлага се само онлайн',
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Само {{ stockLevel }} брой е наличен за експресно получаване от qv магазин',
            other: 'Само {{ stockLevel }} броя са налични за експресно получаване от qv магазин',
          }),
          ...counted('PREDICTION_CHECK_FAILED', {
            one: 'В момента има малка наличност ({{ stockLevel }} брой) за експресно получаване от qv магазин',
            other: 'В момента има малка наличност ({{ stockLevel }} броя) за експресно получаване от qv магазин',
          }),
          NO_EXPRESS_PICKUP: notForPickup,
        },
      },
      onlineAvailability: {
        codes: {
          ...online,
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Само {{ stockLevel }} брой е наличен онлайн',
            other: 'Само {{ stockLevel }} броя са налични онлайн',
          }),
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Налично ({{ stockLevel }} брой) за експресна доставка',
            other: 'Налично ({{ stockLevel }} броя) за експресна доставка',
          }),
          STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
          ONLINE_ONLY: 'Налично само онлайн',
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Само {{ stockLevel }} брой е наличен за експресна доставка',
            other: 'Само {{ stockLevel }} броя са налични за експресна доставка',
          }),
          ...counted('PREDICTION_CHECK_FAILED', {
            one: 'В момента има малка наличност ({{ stockLevel }} брой) за експресна доставка',
            other: 'В момента има малка наличност ({{ stockLevel }} броя) за експресна доставка',
          }),
          NO_EXPRESS_DELIVERY: notForDelivery,
        },
      },
    },
  },
  mapsStoreAvailability: { changeStore: 'Избор на друг qv магазин' },
  'store-availability-filter': {
    selected: availableInStore,
    'not-selected': { store: { 'not-selected': 'Налично в моя <0>qv магазин</0>', selected: availableInStore } },
    'fallback-status': {
      NO_RESULTS_FOR_GIVEN_STORE:
        'Тези продукти не са налични на адрес {{storeAddress}}, <0>избери друг qv магазин</0>',
      NO_RESULTS: 'Тези продукти не са налични в нито един qv магазин',
    },
  },
};

/**
 * Has its own type and repeats the paths of `texts` where needed:
 * `basic.hints.storeAvailability.codes` exists in both, here with `AVAILABILITY_CHECK_FAILED`
 * alone. As no final key is in both trees, no text depends on which of them would win; a key added
 * here should be looked up above first. The two entries for `CHECK_FAILED` take different
 * placeholders, `count` in the summary and `checkFailedCount` on the map.
 */
const spareTexts: SpareTexts = {
  store: {
    availability: {
      banner: {
        incident:
          'В момента не можем да дадем информация за наличността на продукта нито тук, нито в qv магазините, нито чрез центъра за обслужване на клиенти.',
      },
    },
  },
  buybox: {
    hints: {
      storeAvailability: { subText: pickupPromise, codes: { AVAILABILITY_CHECK_FAILED: noStoreStock } },
      expressDelivery: { subText: 'Поръчай до 18 часа и получи поръчката си още същия ден' },
    },
  },
  basic: { hints: { storeAvailability: { codes: { AVAILABILITY_CHECK_FAILED: nothingToShow } } } },
  summary: {
    aggregateCheck: {
      storeAvailability: {
        codes: {
          CHECK_SUCCESSFUL: 'Поръчайте сега и получете поръчката си на {{pickupDate}}, след {{pickupTime}} часа',
          ...counted('CHECK_FAILED', {
            one: 'Експресно получаване не е възможно. <0>Моля, коригирайте {{count}} продукт според указанието.</0>',
            other: 'Експресно получаване не е възможно. <0>Моля, коригирайте {{count}} продукта според указанията.</0>',
          }),
          EXPRESS_PICKUP_NOT_ALLOWED:
            'Избраният от Вас магазин не предлага експресно получаване. Моля, изберете <0>qv магазин</0>, който го предлага.',
          NO_STORE_SELECTED: 'Моля, изберете Вашия <0>qv магазин</0>',
          ERROR: tryLater,
        },
      },
    },
    hints: {
      furtherInformation: {
        removeProduct: 'Моля, премахнете продукта',
        adjustAmount: 'Моля, намалете количеството до най-много {{ stockLevel }} продукта',
        barelyAvailable: 'Продуктът може да се изчерпи, докато подготвим поръчката Ви.',
      },
      storeAvailability: { codes: { AVAILABILITY_CHECK_FAILED: notForPickup } },
      expressDelivery: { codes: { AVAILABILITY_CHECK_FAILED: notForDelivery } },
    },
  },
  mapsStoreAvailability: {
    selectStore: 'Избор на qv магазин',
    basic: {
      title: 'Проверка на наличността в qv магазин',
      hints: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'В момента е налично ({{stockLevel}} брой)',
            other: 'В момента е налично ({{stockLevel}} броя)',
          }),
          STOCK_LEVEL_CHECK_FAILED: 'В момента не е налично',
          ERROR: nothingToShowNow,
          LISTING_CHECK_FAILED: 'Не се предлага',
          STORE_CLOSED_4EVER: 'Магазинът е затворен за постоянно',
          AVAILABILITY_CHECK_FAILED: nothingToShow,
          NO_EXPRESS_PICKUP: nothingToShow,
          ONLINE_ONLY: 'Не се предлага в qv магазините',
        },
      },
    },
    summary: {
      title: 'Наличност на продуктите от количката Ви в qv магазин',
      hints: {
        codes: {
          ...counted('CHECK_FAILED', {
            one: '{{checkFailedCount}} продукт не е наличен в qv магазина',
            other: '{{checkFailedCount}} продукта не са налични в qv магазина',
          }),
          PREDICTION_CHECK_FAILED: 'Продуктите са налични в qv магазина в малки количества',
          CHECK_SUCCESSFUL: 'Всички продукти са налични в qv магазина',
          ERROR: nothingToShowNow,
          STORE_CLOSED_4EVER: 'Магазинът е затворен за постоянно',
        },
      },
    },
    'store-finder': { title: 'Избор или смяна на qv магазин' },
  },
};

/**
 * Joined once, when the module loads. The declared type is that of the main tree, so the type
 * checker sees the result as `AvailabilityTexts` and not as a mix of both.
 */
export const bgBG: AvailabilityTexts = mergeTexts(texts, spareTexts);
