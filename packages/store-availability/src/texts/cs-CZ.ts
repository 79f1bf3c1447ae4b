/*
 * Builds the Czech availability texts as two literals, one checked against what AvailabilityTexts
 * demands and one holding the spare texts, and joins them into csCZ while the module loads.
 * Sentences that recur are constants, and code groups that recur are small objects, spread or
 * referenced where needed. Counted texts pass through withFewAsStandIn and then counted, so three
 * worded forms fill six keys. The German module gives only its types: no German wording is filled
 * in, so a forgotten required text stops compilation rather than appearing in German.
 */
import { counted, mergeTexts, withFewAsStandIn } from './compose';
import type { AvailabilityTexts, SpareTexts } from './de-DE';

/**
 * Stands under ERROR in the three aggregateCheck banners and in the spare aggregateCheck codes.
 * The ERROR texts among the hints have wordings of their own, such as noStoreStock in the buybox,
 * so a change here doesn't reach them.
 */
const tryLater = 'Něco se bohužel nepovedlo. Zkuste to prosím později.';
/**
 * Fills both the warning and the incident banner, so the two read alike in Czech while German
 * words them differently. To tell them apart, give incident its own text in spareTexts; editing
 * this string changes both.
 */
const stockChangesFast =
  'Vážení zákazníci, přesnou dostupnost produktů v prodejnách qv nyní nemůžeme uvést, protože se stav zásob rychle mění. Děkujeme za pochopení.';
/**
 * The 60 minutes are the Czech promise; Germany says 2 hours and Austria 90 minutes. The time is
 * plain text rather than a placeholder, so a new one has to be written here, and it then reaches
 * both subTextCodes.IS_ALLOWED and the spare subText.
 */
const pickupPromise = 'k vyzvednutí v prodejně qv za 60 minut';
/**
 * In the summary hints, missing stock, missing express pickup and the spare
 * AVAILABILITY_CHECK_FAILED all read like this, so the text alone doesn't tell the customer which
 * of them applies.
 */
const notForPickup = 'Není dostupné pro expresní vyzvednutí';
/**
 * Four codes of noDelivery share this wording, as do two codes of the summary hints. It leaves out
 * "momentálně" on purpose of meaning: unlike soldOutForDelivery, it doesn't suggest that the
 * product may be deliverable again soon.
 */
const notForDelivery = 'Není dostupné pro expresní doručení';
/**
 * Belongs to STOCK_LEVEL_CHECK_FAILED in the buybox and basic hints, through noDelivery, and in
 * the summary hints, where it is named directly. "Momentálně" marks the shortage as passing.
 */
const soldOutForDelivery = 'Momentálně není dostupné pro expresní doručení';
/**
 * Differs from deliveryNotPossible by the word "momentálně". Swapping the two would turn a pause
 * into a plain refusal, and the compiler wouldn't notice, since both are strings.
 */
const deliveryPaused = 'Expresní doručení momentálně není možné';
/**
 * Used where no passing reason is given: ERROR in noDelivery, and CHECK_FAILED and
 * MAXIMUM_ARTICLE_COUNT_EXCEEDED in the delivery banner of the summary.
 */
const deliveryNotPossible = 'Expresní doručení není možné';
/**
 * Names the store because the buybox shows it among the store hints. It says that the stock can't
 * be shown, not that there is none; an empty stock has its own text under
 * STOCK_LEVEL_CHECK_FAILED.
 */
const noStoreStock = 'Dostupnost v prodejně nelze zobrazit';
/**
 * Mentions neither store nor delivery, which lets the basic hints use it for NO_EXPRESS_PICKUP and
 * NO_EXPRESS_DELIVERY alike. The spare store hints take it over as well.
 */
const nothingToShow = 'Dostupnost nelze zobrazit';
/**
 * Kept for ERROR in the basic hints and in both groups of hints under mapsStoreAvailability. The
 * lasting counterpart without "momentálně" is nothingToShow.
 */
const nothingToShowNow = 'Dostupnost momentálně nelze zobrazit';
/**
 * Needed twice in the filter, as its own selected text and as selected inside the not-selected
 * group, and the constant keeps the two alike. A translation has to keep {{storeAddress}} and the
 * <0> pair around the words that change the store; the types see only a string and don't check
 * either.
 */
const availableInStore = 'Dostupné v prodejně {{storeAddress}}, <0>změnit prodejnu qv</0>';

/**
 * The buybox and basic hints hold this very object rather than copies, and mergeTexts leaves it
 * shared because spareTexts has nothing under onlineAvailability. Changing it at run time would
 * therefore show in both. The summary hints spread it instead, since they add the
 * QUANTITY_CHECK_FAILED forms.
 */
const online = {
  PURCHASABLE: 'Dostupné online',
  NOT_PURCHASABLE: 'Momentálně nedostupné online',
  NO_LONGER_PURCHASABLE: 'Nedostupné online',
};
/**
 * Kept apart from noDelivery because the delivery banner of the summary needs these three codes
 * without the rest. A new code added here appears in the banner and, by way of noDelivery, in the
 * buybox and basic hints.
 */
const noTour = {
  DELIVERY_NOT_POSSIBLE: deliveryPaused,
  TEMP_DISABLED: deliveryPaused,
  TOUR_CAPACITY_REACHED: 'Expresní doručení je momentálně nedostupné',
};
/**
 * Holds the delivery failures that the buybox and basic hints share; each adds its own counted
 * CHECK_SUCCESSFUL. The basic hints name NO_EXPRESS_DELIVERY again after spreading this, so
 * nothingToShow wins there while the buybox keeps notForDelivery. Moving that line above the
 * spread would undo the exception without a type error.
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
 * Three forms are enough for each counted text. With "dostupný" as one, "dostupné" as few and
 * "dostupných" as other, CHECK_SUCCESSFUL_two, _few and _many get "dostupné", while _zero isn't
 * named and gets "dostupných", which suits both 0 and 5 pieces. Verbs may have to change too, as
 * in "zbývá", "zbývají", "zbývá". Placeholder names are part of the wording and go unchecked: the
 * buybox codes use count, the basic ones stockLevel, so a text copied between them has to be
 * adapted.
 */
const texts: AvailabilityTexts = {
  store: { availability: { banner: { warning: stockChangesFast } } },
  availabilitySummary: {
    description: {
      infoButtonTitle: 'Jak funguje expresní vyzvednutí v prodejně qv',
      title: 'Expresní vyzvednutí v prodejně qv',
    },
  },
  buybox: {
    hints: {
      onlineAvailability: {
        subText: 'Standardní doručení během {{lowerBound}}-{{upperBound}} pracovních dnů',
        codes: online,
      },
      storeAvailability: {
        changeStore: '(změnit prodejnu qv)',
        subTextCodes: {
          IS_ALLOWED: pickupPromise,
          EMERGENCY_OFF: 'Expresní vyzvednutí ve vámi vybrané prodejně momentálně není možné',
          CONSTANTLY_NOT_ALLOWED: 'Expresní vyzvednutí ve vámi vybrané prodejně bohužel není možné',
        },
        codes: {
          ...counted(
            'CHECK_SUCCESSFUL',
            withFewAsStandIn({
              one: '{{ count }} ks dostupný ve vybrané prodejně',
              few: '{{ count }} ks dostupné ve vybrané prodejně',
              other: '{{ count }} ks dostupných ve vybrané prodejně',
            }),
          ),
          STOCK_LEVEL_CHECK_FAILED: 'Produkt není dostupný',
          NO_EXPRESS_PICKUP: noStoreStock,
          ONLINE_ONLY: 'Není k dostání v prodejnách qv',
          NO_STORE_SELECTED: '<0>Ověřit dostupnost v prodejně qv</0>',
          ERROR: noStoreStock,
          STORE_CLOSED_4EVER: 'Vaše qv prodejna je dlouhodobě uzavřena',
          LISTING_CHECK_FAILED: 'Není dostupné ve vybrané prodejně',
        },
      },
      expressDelivery: {
        codes: {
          ...counted(
            'CHECK_SUCCESSFUL',
            withFewAsStandIn({
              one: 'Expresní doručení je možné ({{ count }} kus)',
              few: 'Expresní doručení je možné ({{ count }} kusy)',
              other: 'Expresní doručení je možné ({{ count }} kusů)',
            }),
          ),
          ...noDelivery,
        },
      },
    },
  },
  basic: {
    hints: {
      storeAvailability: {
        codes: {
          ...counted(
            'CHECK_SUCCESSFUL',
            withFewAsStandIn({
              one: 'Momentálně dostupný {{ stockLevel }} ks v <0>prodejně qv</0>',
              few: 'Momentálně dostupné {{ stockLevel }} ks v <0>prodejně qv</0>',
              other: 'Momentálně dostupných {{ stockLevel }} ks v <0>prodejně qv</0>',
            }),
          ),
          STOCK_LEVEL_CHECK_FAILED: 'Není dostupné v <0>prodejně qv</0>',
          ONLINE_ONLY: 'K dostání pouze online',
          NO_STORE_SELECTED: 'Ověřit dostupnost v <0>prodejně qv</0>',
          ERROR: nothingToShowNow,
          STORE_CLOSED_4EVER: '<0>Prodejna qv</0> je trvale uzavřena',
          LISTING_CHECK_FAILED: 'Není dostupné ve <0>Vaší qv prodejně</0>',
          NO_EXPRESS_PICKUP: nothingToShow,
        },
      },
      expressDelivery: {
        codes: {
          ...counted(
            'CHECK_SUCCESSFUL',
            withFewAsStandIn({
              one: 'Expresní doručení je možné ({{ stockLevel }} kus)',
              few: 'Expresní doručení je možné ({{ stockLevel }} kusy)',
              other: 'Expresní doručení je možné ({{ stockLevel }} kusů)',
            }),
          ),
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
            CHECK_SUCCESSFUL: 'Expresní vyzvednutí od {{pickupDate}}, {{pickupTime}} hodin',
            CHECK_FAILED: 'Expresní vyzvednutí není možné',
            EXPRESS_PICKUP_NOT_ALLOWED: 'Expresní vyzvednutí ve vybrané prodejně bohužel není možné',
            EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED: 'Expresní vyzvednutí ve vybrané prodejně momentálně není možné',
            NO_STORE_SELECTED: 'Pro expresní vyzvednutí si prosím vyberte <0>prodejnu qv</0>',
            STORE_CLOSED_4EVER: 'Vaše prodejna qv je trvale uzavřena',
            ERROR: tryLater,
          },
        },
      },
      onlineAvailability: {
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Doručení během {{lowerBound}}-{{upperBound}} pracovních dnů',
            CHECK_FAILED: 'Doručení není možné',
            ERROR: tryLater,
          },
        },
      },
      expressDelivery: {
        descriptionLayer: { title: 'Expresní doručení', linkTitle: 'Více informací o expresním doručení' },
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Expresní doručení: {{date}}, {{from}}-{{to}} hod.',
            CHECK_FAILED: deliveryNotPossible,
            ERROR: tryLater,
            TITLE: 'Expresní doručení',
            ...noTour,
            MAXIMUM_ARTICLE_COUNT_EXCEEDED: deliveryNotPossible,
            ...counted(
              'MAXIMUM_ARTICLE_COUNT',
              withFewAsStandIn({
                one: '(max. {{ count }} kus)',
                few: '(max. {{ count }} kusy)',
                other: '(max. {{ count }} kusů)',
              }),
            ),
            DATE_INFO: '{{ date }}, {{ from }} - {{ to }} hodin',
            DATE_TODAY: 'dnes, {{ from }} - {{ to }} hodin',
            DATE_TOMORROW: 'zítra, {{ from }} - {{ to }} hodin',
            DATE_GIVEN: '{{ date }}, {{ from }} - {{ to }} hodin',
          },
        },
      },
    },
    hints: {
      storeAvailability: {
        codes: {
          ...counted(
            'CHECK_SUCCESSFUL',
            withFewAsStandIn({
              one: '{{ stockLevel }} ks dostupný pro expresní vyzvednutí',
              few: '{{ stockLevel }} ks dostupné pro expresní vyzvednutí',
              other: '{{ stockLevel }} ks dostupných pro expresní vyzvednutí',
            }),
          ),
          STOCK_LEVEL_CHECK_FAILED: notForPickup,
          ONLINE_ONLY: 'K dostání pouze online',
          ...counted(
            'QUANTITY_CHECK_FAILED',
            withFewAsStandIn({
              one: 'Pouze {{ stockLevel }} ks dostupný pro expresní vyzvednutí',
              few: 'Pouze {{ stockLevel }} ks dostupné pro expresní vyzvednutí',
              other: 'Pouze {{ stockLevel }} ks dostupných pro expresní vyzvednutí',
            }),
          ),
          ...counted(
            'PREDICTION_CHECK_FAILED',
            withFewAsStandIn({
              one: 'Pro expresní vyzvednutí momentálně zbývá poslední {{ stockLevel }} ks',
              few: 'Pro expresní vyzvednutí momentálně zbývají poslední {{ stockLevel }} ks',
              other: 'Pro expresní vyzvednutí momentálně zbývá posledních {{ stockLevel }} ks',
            }),
          ),
          NO_EXPRESS_PICKUP: notForPickup,
        },
      },
      onlineAvailability: {
        codes: {
          ...online,
          ...counted(
            'QUANTITY_CHECK_FAILED',
            withFewAsStandIn({
              one: 'Pouze {{ stockLevel }} kus dostupný online',
              few: 'Pouze {{ stockLevel }} kusy dostupné online',
              other: 'Pouze {{ stockLevel }} kusů dostupných online',
            }),
          ),
        },
      },
      expressDelivery: {
        codes: {
          ...counted(
            'CHECK_SUCCESSFUL',
            withFewAsStandIn({
              one: '{{ stockLevel }} ks dostupný pro expresní doručení',
              few: '{{ stockLevel }} ks dostupné pro expresní doručení',
              other: '{{ stockLevel }} ks dostupných pro expresní doručení',
            }),
          ),
          STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
          ONLINE_ONLY: 'Není k dostání v prodejnách',
          ...counted(
            'QUANTITY_CHECK_FAILED',
            withFewAsStandIn({
              one: 'Pouze {{ stockLevel }} ks dostupný pro expresní doručení',
              few: 'Pouze {{ stockLevel }} ks dostupné pro expresní doručení',
              other: 'Pouze {{ stockLevel }} ks dostupných pro expresní doručení',
            }),
          ),
          ...counted(
            'PREDICTION_CHECK_FAILED',
            withFewAsStandIn({
              one: 'Pro expresní doručení momentálně zbývá poslední {{ stockLevel }} ks',
              few: 'Pro expresní doručení momentálně zbývají poslední {{ stockLevel }} ks',
              other: 'Pro expresní doručení momentálně zbývá posledních {{ stockLevel }} ks',
            }),
          ),
          NO_EXPRESS_DELIVERY: notForDelivery,
        },
      },
    },
  },
  mapsStoreAvailability: { changeStore: 'Najít jinou prodejnu qv' },
  'store-availability-filter': {
    selected: availableInStore,
    'not-selected': { store: { 'not-selected': 'Dostupné v mé <0>prodejně qv</0>', selected: availableInStore } },
    'fallback-status': {
      NO_RESULTS_FOR_GIVEN_STORE:
        'Tyto produkty nejsou v prodejně {{storeAddress}} dostupné, <0>změnit prodejnu qv</0>',
      NO_RESULTS: 'Tyto produkty nejsou dostupné v žádné prodejně qv',
    },
  },
};

/**
 * The type is the full SpareTexts, so once Czech has this object, leaving out one of its texts is
 * an error, although AvailabilityTexts would allow it. Whether a code is counted depends on its
 * group: under mapsStoreAvailability, basic counts CHECK_SUCCESSFUL, whereas summary counts
 * CHECK_FAILED and has CHECK_SUCCESSFUL as one plain key. The Czech adjustAmount also names {{
 * stockLevel }}, a value that the German sentence does without.
 */
const spareTexts: SpareTexts = {
  store: { availability: { banner: { incident: stockChangesFast } } },
  buybox: {
    hints: {
      storeAvailability: { subText: pickupPromise, codes: { AVAILABILITY_CHECK_FAILED: noStoreStock } },
      expressDelivery: { subText: 'Objednejte do 18 hodin a objednávku doručíme ještě týž den' },
    },
  },
  basic: { hints: { storeAvailability: { codes: { AVAILABILITY_CHECK_FAILED: nothingToShow } } } },
  summary: {
    aggregateCheck: {
      storeAvailability: {
        codes: {
          CHECK_SUCCESSFUL: 'Objednejte nyní a objednávku si vyzvedněte od {{pickupDate}}, {{pickupTime}} hodin',
          ...counted(
            'CHECK_FAILED',
            withFewAsStandIn({
              one: 'Expresní vyzvednutí není možné. <0>Upravte prosím {{count}} produkt podle pokynu.</0>',
              few: 'Expresní vyzvednutí není možné. <0>Upravte prosím {{count}} produkty podle pokynů.</0>',
              other: 'Expresní vyzvednutí není možné. <0>Upravte prosím {{count}} produktů podle pokynů.</0>',
            }),
          ),
          EXPRESS_PICKUP_NOT_ALLOWED:
            'Vybraná prodejna expresní vyzvednutí nenabízí. Vyberte si prosím <0>prodejnu qv</0>, která ho nabízí.',
          NO_STORE_SELECTED: 'Vyberte si prosím svou <0>prodejnu qv</0>',
          ERROR: tryLater,
        },
      },
    },
    hints: {
      furtherInformation: {
        removeProduct: 'Odeberte prosím produkt',
        adjustAmount: 'Upravte prosím množství na nejvýše {{ stockLevel }} ks',
        barelyAvailable: 'Než objednávku připravíme, může být produkt vyprodán.',
      },
      storeAvailability: { codes: { AVAILABILITY_CHECK_FAILED: notForPickup } },
      expressDelivery: { codes: { AVAILABILITY_CHECK_FAILED: notForDelivery } },
    },
  },
  mapsStoreAvailability: {
    selectStore: 'Vybrat prodejnu qv',
    basic: {
      title: 'Ověřit dostupnost v prodejně qv',
      hints: {
        codes: {
          ...counted(
            'CHECK_SUCCESSFUL',
            withFewAsStandIn({
              one: 'Momentálně dostupný {{stockLevel}} ks',
              few: 'Momentálně dostupné {{stockLevel}} ks',
              other: 'Momentálně dostupných {{stockLevel}} ks',
            }),
          ),
          STOCK_LEVEL_CHECK_FAILED: 'Momentálně nedostupné',
          ERROR: nothingToShowNow,
          LISTING_CHECK_FAILED: 'Není v sortimentu',
          STORE_CLOSED_4EVER: 'Prodejna je trvale uzavřena',
          AVAILABILITY_CHECK_FAILED: nothingToShow,
          NO_EXPRESS_PICKUP: nothingToShow,
          ONLINE_ONLY: 'Není k dostání v prodejnách qv',
        },
      },
    },
    summary: {
      title: 'Dostupnost produktů z Vašeho košíku v prodejně qv',
      hints: {
        codes: {
          ...counted(
            'CHECK_FAILED',
            withFewAsStandIn({
              one: '{{checkFailedCount}} produkt není v prodejně dostupný',
              few: '{{checkFailedCount}} produkty nejsou v prodejně dostupné',
              other: '{{checkFailedCount}} produktů není v prodejně dostupných',
            }),
          ),
          PREDICTION_CHECK_FAILED: 'Produkty jsou v prodejně dostupné v malém množství',
          CHECK_SUCCESSFUL: 'Všechny produkty jsou v prodejně dostupné',
          ERROR: nothingToShowNow,
          STORE_CLOSED_4EVER: 'Prodejna je trvale uzavřena',
        },
      },
    },
    'store-finder': { title: 'Vybrat nebo změnit prodejnu qv' },
  },
};

/**
 * The merge has to go group by group, because both objects have branches such as store, buybox and
 * summary, and a plain spread would drop the required texts below them. Here banner with warning
 * and banner with incident become one banner with both. The two objects have no text in common, so
 * their order decides nothing so far; if one is ever added to both, the spare wording wins.
 * Neither object is changed by the merge.
 */
export const csCZ: AvailabilityTexts = mergeTexts(texts, spareTexts);
