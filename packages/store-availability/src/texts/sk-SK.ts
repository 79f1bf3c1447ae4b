/*
 * Provides the Slovak availability texts as one typed tree, assembled from shared sentences and
 * three reusable groups of codes. Stock sentences go through counted; those for
 * QUANTITY_CHECK_FAILED are first handed to withFewAsStandIn, since they are the ones written with
 * a separate few form. Everything is built once when the module loads, and the spreads copy keys
 * in written order, so a later key replaces an earlier one of the same name. The key paths and
 * placeholder names have to stay in step with what showable-key.ts looks up.
 */
import { counted, withFewAsStandIn } from './compose';
import type { AvailabilityTexts } from './de-DE';

/**
 * The common ERROR sentence of the three summary banners. findShowableKey reaches it only after
 * CHECK_FAILED, which these banners also define, unless ERROR itself was requested.
 */
const tryLater = 'Žiaľ, niečo sa nepodarilo. Prosím, skúste to znova neskôr.';
/**
 * Stands for two buybox codes and two summary banner codes, some temporary and some lasting, so it
 * makes no promise about later.
 */
const pickupNotOffered = 'Expresné vyzdvihnutie vo Vami vybranej qv predajni nie je možné';
/**
 * For the summary hints only; buybox and basic speak of the store instead of pickup.
 */
const notForPickup = 'Nedostupné pre expresné vyzdvihnutie';
/**
 * Fills four codes of noDelivery and two in the summary delivery hints. Only the stock failure
 * departs from it, through soldOutForDelivery.
 */
const notForDelivery = 'Nedostupné pre expresné doručenie';
const soldOutForDelivery = 'Momentálne nedostupné pre expresné doručenie';
/**
 * The "momentálne" (currently) fits TEMP_DISABLED and DELIVERY_NOT_POSSIBLE in noTour, while a
 * full tour has its own sentence about taken time slots.
 */
const deliveryPaused = 'Expresné doručenie momentálne nie je možné';
/**
 * Used only in the summary delivery banner, for CHECK_FAILED and MAXIMUM_ARTICLE_COUNT_EXCEEDED.
 * The ERROR in noDelivery is worded separately.
 */
const deliveryNotPossible = 'Expresné doručenie nie je možné';
const noStoreStock = 'Dostupnosť v qv predajni nie je možné zobraziť';
/**
 * The address comes from outside, and an empty string counts as missing in canShowText.
 */
const availableInStore = 'Dostupné v predajni {{storeAddress}}, <0>zmeniť qv predajňu</0>';
/**
 * Carries no <0> tags, unlike the closed-store sentence in basic.
 */
const storeClosed = 'Vaša qv predajňa je trvalo zatvorená';
/**
 * In basic, an empty shelf and an unlisted article read the same. buybox keeps two different
 * sentences for them.
 */
const notInYourStore = 'Nedostupné vo <0>Vašej qv predajni</0>';

/**
 * summary spreads this group before adding QUANTITY_CHECK_FAILED, which leaves the object itself
 * unchanged for buybox and basic, where it is used directly.
 */
const online = {
  PURCHASABLE: 'Dostupné online',
  NOT_PURCHASABLE: 'Momentálne nedostupné online',
  NO_LONGER_PURCHASABLE: 'Nedostupné online',
};
/**
 * Kept apart from noDelivery because the summary banner needs these three codes without the hint
 * codes around them.
 */
const noTour = {
  DELIVERY_NOT_POSSIBLE: deliveryPaused,
  TEMP_DISABLED: deliveryPaused,
  TOUR_CAPACITY_REACHED: 'Všetky termíny na expresné doručenie sú už obsadené',
};
/**
 * ERROR names express delivery at the start, as it says only that availability cannot be shown.
 * Both buybox and basic take this group whole, so NO_EXPRESS_DELIVERY reads the same in the two
 * places. Any key added here shows up in both, and replaces a key of the same name that stands
 * before the spread.
 */
const noDelivery = {
  STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
  AVAILABILITY_CHECK_FAILED: notForDelivery,
  NO_EXPRESS_DELIVERY: notForDelivery,
  ONLINE_ONLY: notForDelivery,
  ERROR: 'Expresné doručenie: dostupnosť momentálne nie je možné zobraziť',
  LISTING_CHECK_FAILED: notForDelivery,
  ...noTour,
};

/**
 * Zero forms drop "Iba" (only): a stock of 0 is a valid value for canShowText, and "only 0" would
 * read oddly. In the QUANTITY_CHECK_FAILED sentences the adjective follows the number: by Slovak
 * plural rules 1 is one ("dostupný"), 3 is few ("dostupné") and 5 is other ("dostupných"). The
 * delivery set gives no zero form, unlike the pickup and online sets. Each form needs the same {{
 * stockLevel }} placeholder, or one quantity would show and another be turned down. The 60 minutes
 * in IS_ALLOWED are written out, so a changed pickup time means editing the sentence.
 */
export const skSK: AvailabilityTexts = {
  store: {
    availability: { banner: { warning: 'Pre vysoký dopyt sa dostupnosť v predajniach qv môže veľmi rýchlo meniť.' } },
  },
  availabilitySummary: {
    description: {
      infoButtonTitle: 'Ako funguje expresné vyzdvihnutie v qv tolvane',
      title: 'Expresné vyzdvihnutie v qv predajni',
    },
  },
  buybox: {
    hints: {
      onlineAvailability: { subText: 'Štandardné dodanie {{lowerBound}}-{{upperBound}} pracovné dni', codes: online },
      storeAvailability: {
        changeStore: '(Zmeniť qv predajňu)',
        subTextCodes: {
          IS_ALLOWED: 'o 60 minút pripravené na vyzdvihnutie v qv predajni',
          EMERGENCY_OFF: pickupNotOffered,
          CONSTANTLY_NOT_ALLOWED: pickupNotOffered,
        },
        codes: {
          ...counted('CHECK_SUCCESSFUL', '{{ count }} ks vo vybranej predajni'),
          STOCK_LEVEL_CHECK_FAILED: 'Nedostupné vo Vami vybranej qv predajni',
          NO_EXPRESS_PICKUP: noStoreStock,
          ONLINE_ONLY: 'Nie je dostupné v qv predajniach',
          NO_STORE_SELECTED: '<0>Skontrolovať dostupnosť v qv predajni</0>',
          ERROR: noStoreStock,
          STORE_CLOSED_4EVER: storeClosed,
          LISTING_CHECK_FAILED: 'Nie je uvedené vo vybranej predajni',
        },
      },
      expressDelivery: {
        codes: { ...counted('CHECK_SUCCESSFUL', 'Expresné doručenie: {{ count }} ks'), ...noDelivery },
      },
    },
  },
  basic: {
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            zero: 'Momentálne dostupných {{ stockLevel }} ks vo <0>vašej qv predajni</0>',
            other: 'Momentálne dostupné ({{ stockLevel }} ks) vo <0>vašej qv predajni</0>',
          }),
          STOCK_LEVEL_CHECK_FAILED: notInYourStore,
          ONLINE_ONLY: 'Dostupné iba online',
          NO_STORE_SELECTED: 'Zistiť dostupnosť v <0>qv predajni</0>',
          ERROR: 'Dostupnosť momentálne nie je možné zobraziť',
          STORE_CLOSED_4EVER: '<0>Vaša qv predajňa</0> je trvalo zatvorená',
          LISTING_CHECK_FAILED: notInYourStore,
          NO_EXPRESS_PICKUP: 'Dostupnosť nie je možné zobraziť',
        },
      },
      expressDelivery: {
        codes: { ...counted('CHECK_SUCCESSFUL', 'Expresné doručenie je možné ({{ stockLevel }} ks)'), ...noDelivery },
      },
      onlineAvailability: { codes: online },
    },
  },
  summary: {
    aggregateCheck: {
      storeAvailability: {
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Expresné vyzdvihnutie od {{pickupDate}}, {{pickupTime}} hod.',
            CHECK_FAILED: 'Expresné vyzdvihnutie nie je možné',
            EXPRESS_PICKUP_NOT_ALLOWED: pickupNotOffered,
            EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED: pickupNotOffered,
            NO_STORE_SELECTED: 'Prosím, vyberte si <0>qv predajňu</0> pre expresné vyzdvihnutie',
            STORE_CLOSED_4EVER: storeClosed,
            ERROR: tryLater,
          },
        },
      },
      onlineAvailability: {
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Dodanie do {{lowerBound}}-{{upperBound}} pracovných dní',
            CHECK_FAILED: 'Dodanie nie je možné',
            ERROR: tryLater,
          },
        },
      },
      expressDelivery: {
        descriptionLayer: { title: 'Expresné doručenie', linkTitle: 'Viac informácií o expresnom doručení' },
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Expresné doručenie: {{date}}, {{from}} - {{to}} hod.',
            CHECK_FAILED: deliveryNotPossible,
            ERROR: tryLater,
            TITLE: 'Expresné doručenie',
            ...noTour,
            MAXIMUM_ARTICLE_COUNT_EXCEEDED: deliveryNotPossible,
            ...counted('MAXIMUM_ARTICLE_COUNT', '(max. {{ count }} ks)'),
            DATE_INFO: '{{ date }}, {{ from }} - {{ to }} hod.',
            DATE_TODAY: 'dnes, {{ from }} - {{ to }} hod.',
            DATE_TOMORROW: 'zajtra, {{ from }} - {{ to }} hod.',
            DATE_GIVEN: '{{ date }}, {{ from }} - {{ to }} hod.',
          },
        },
      },
    },
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            zero: 'Dostupných {{ stockLevel }} ks pre expresné vyzdvihnutie',
            other: 'Dostupné ({{ stockLevel }} ks) pre expresné vyzdvihnutie',
          }),
          STOCK_LEVEL_CHECK_FAILED: notForPickup,
          ONLINE_ONLY: 'Dostupné iba online',
          ...counted(
            'QUANTITY_CHECK_FAILED',
            withFewAsStandIn({
              zero: '{{ stockLevel }} ks dostupných pre expresné vyzdvihnutie',
              one: 'Iba {{ stockLevel }} ks dostupný pre expresné vyzdvihnutie',
              few: 'Iba {{ stockLevel }} ks dostupné pre expresné vyzdvihnutie',
              other: 'Iba {{ stockLevel }} ks dostupných pre expresné vyzdvihnutie',
            }),
          ),
          ...counted('PREDICTION_CHECK_FAILED', {
            zero: 'Momentálne je {{ stockLevel }} ks dostupných pre expresné vyzdvihnutie',
            other: 'Momentálne málo ({{ stockLevel }} ks) dostupných pre expresné vyzdvihnutie',
          }),
          NO_EXPRESS_PICKUP: notForPickup,
        },
      },
      onlineAvailability: {
        codes: {
          ...online,
          ...counted(
            'QUANTITY_CHECK_FAILED',
            withFewAsStandIn({
              zero: '{{ stockLevel }} ks dostupných online',
              one: 'Iba {{ stockLevel }} ks dostupný online',
              few: 'Iba {{ stockLevel }} ks dostupné online',
              other: 'Iba {{ stockLevel }} ks dostupných online',
            }),
          ),
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Dostupné ({{ stockLevel }} ks) pre expresné doručenie'),
          STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
          ONLINE_ONLY: notForDelivery,
          ...counted(
            'QUANTITY_CHECK_FAILED',
            withFewAsStandIn({
              one: 'Iba {{ stockLevel }} ks dostupný pre expresné doručenie',
              few: 'Iba {{ stockLevel }} ks dostupné pre expresné doručenie',
              other: 'Iba {{ stockLevel }} ks dostupných pre expresné doručenie',
            }),
          ),
          ...counted('PREDICTION_CHECK_FAILED', {
            zero: 'Momentálne je {{ stockLevel }} ks dostupných pre expresné doručenie',
            other: 'Momentálne málo ({{ stockLevel }} ks) dostupných pre expresné doručenie',
          }),
          NO_EXPRESS_DELIVERY: notForDelivery,
        },
      },
    },
  },
  mapsStoreAvailability: { changeStore: 'Zmeniť qv predajňu' },
  'store-availability-filter': {
    selected: availableInStore,
    'not-selected': {
      store: { 'not-selected': 'Skontrolovať dostupnosť v <0>qv predajni</0>', selected: availableInStore },
    },
    'fallback-status': {
      NO_RESULTS_FOR_GIVEN_STORE:
        'Tieto produkty nie sú dostupné v predajni {{storeAddress}}, <0>zmeniť qv predajňu</0>',
      NO_RESULTS: 'Tieto produkty nie sú dostupné v žiadnej qv predajni',
    },
  },
};
