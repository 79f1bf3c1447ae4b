/*
 * Supplies the Hungarian availability messages under the structure that AvailabilityTexts
 * prescribes, so a lookup by area, channel and code works as for the other languages. Shared
 * phrases feed three small maps, and these are spread or assigned into the exported object. Number
 * texts pass through counted as a single string instead of a set of plural forms. Nothing here
 * fills the double-brace placeholders; they stay literal text until a consumer replaces them, so
 * their names must survive any rewording.
 */
import { counted } from './compose';
import type { AvailabilityTexts } from './de-DE';

const tryLater = 'Sajnos hiba történt. Kérjük próbálja meg később újra.';
/**
 * One sentence serves temporary and permanent refusals alike: EMERGENCY_OFF and
 * CONSTANTLY_NOT_ALLOWED in buybox, and both EXPRESS_PICKUP codes in the summary banner. It
 * therefore must not say that pickup is only paused; a wording for one case needs its own
 * constant.
 */
const pickupNotOffered = 'A kiválasztott qv üzletben az Expressz átvétel sajnos nem lehetséges';
/**
 * Given in the summary hints both when stock is short and when the store has no express pickup, so
 * it states the result without a cause.
 */
const notForPickup = 'Expressz átvétellel nem rendelhető';
// The soft hyphen says where the long word may break in a tile.
const notForDelivery = 'Expressz házhoz\u00adszállítással nem rendelhető';
const soldOutForDelivery = 'Expressz házhoz\u00adszállítással jelenleg nem rendelhető';
/**
 * Covers the temporary tour codes and also ERROR in noDelivery, so a technical failure in the
 * buybox and basic hints reads as a passing state.
 */
const deliveryPaused = 'Az Expressz házhoz\u00adszállítás jelenleg nem lehetséges';
/**
 * Reaches the summary banner by two routes: directly for CHECK_FAILED and
 * MAXIMUM_ARTICLE_COUNT_EXCEEDED, and through noTour for TOUR_CAPACITY_REACHED. All three
 * therefore look the same to the customer.
 */
const deliveryNotPossible = 'Az Expressz házhoz\u00adszállítás nem lehetséges';
const availableInStore = 'Elérhető itt: {{storeAddress}}, <0>qv üzlet változtatása</0>';
/**
 * Used by buybox and the summary banner. The basic hints have their own sentence because there the
 * store name sits inside a <0> pair.
 */
const storeClosed = 'Az Ön qv üzlete véglegesen bezárt';

/**
 * Buybox and basic both point at this one object, so changing a code through either path at
 * runtime would change the other too. The summary hints spread it into a copy and add
 * QUANTITY_CHECK_FAILED, which keeps that extra code out of the other two areas.
 */
const online = {
  PURCHASABLE: 'Online elérhető',
  NOT_PURCHASABLE: 'Online jelenleg nem elérhető',
  NO_LONGER_PURCHASABLE: 'Online nem elérhető',
};
/**
 * Spread into noDelivery and directly into the summary banner, so an edit shows in buybox, basic
 * and the banner together. A full tour gets the text without "jelenleg" (currently), unlike the
 * other two codes.
 */
const noTour = {
  DELIVERY_NOT_POSSIBLE: deliveryPaused,
  TEMP_DISABLED: deliveryPaused,
  TOUR_CAPACITY_REACHED: deliveryNotPossible,
};
/**
 * Used unchanged by both the buybox and basic delivery hints: no entry follows the spread, so
 * NO_EXPRESS_DELIVERY reads as notForDelivery in either place. An exception for one area must be
 * written after its spread to take effect.
 */
const noDelivery = {
  STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
  AVAILABILITY_CHECK_FAILED: notForDelivery,
  NO_EXPRESS_DELIVERY: notForDelivery,
  ONLINE_ONLY: notForDelivery,
  ERROR: deliveryPaused,
  LISTING_CHECK_FAILED: notForDelivery,
  ...noTour,
};

/**
 * Hungarian keeps the noun in the singular after a number, as in 1 darab and 5 darab, so counted
 * gets one string here where other languages pass several forms. The placeholder name depends on
 * the area: count in buybox and in MAXIMUM_ARTICLE_COUNT, stockLevel in the basic and summary
 * hints. A text copied across that border needs its placeholder renamed. CHECK_SUCCESSFUL in the
 * summary banners skips counted, since it reports dates, hours or a range of days and no quantity.
 */
export const huHU: AvailabilityTexts = {
  store: {
    availability: {
      banner: {
        warning:
          'A megnövekedett kereslet miatt az üzletek tényleges készlete eltérhet a feltüntetettől. Megértését köszönjük!',
      },
    },
  },
  availabilitySummary: {
    description: {
      infoButtonTitle: 'Így működik az Expressz átvétel a qv üzletben',
      title: 'Expressz átvétel a qv üzletben',
    },
  },
  buybox: {
    hints: {
      onlineAvailability: {
        subText:
          'Normál kiszállítás a feladás visszaigazolásától számított {{lowerBound}}-{{upperBound}} munkanap alatt',
        codes: online,
      },
      storeAvailability: {
        changeStore: '(Másik qv üzlet kiválasztása)',
        subTextCodes: {
          IS_ALLOWED: 'Vegye át összekészített megrendelését 1,5 órán belül a kiválasztott qv üzletben',
          EMERGENCY_OFF: pickupNotOffered,
          CONSTANTLY_NOT_ALLOWED: pickupNotOffered,
        },
        codes: {
          ...counted('CHECK_SUCCESSFUL', '{{ count }} darab a kiválasztott üzletben'),
          STOCK_LEVEL_CHECK_FAILED: 'A kiválasztott üzletben nem elérhető',
          NO_EXPRESS_PICKUP: 'Az üzletbe szállítás jelenleg nem elérhető',
          ONLINE_ONLY: 'A qv üzletekben nem kapható',
          NO_STORE_SELECTED: '<0>Elérhetőség ellenőrzése egy qv üzletben</0>',
          ERROR: 'Az üzlet készlete nem jeleníthető meg',
          STORE_CLOSED_4EVER: storeClosed,
          LISTING_CHECK_FAILED: 'A kiválasztott üzlet kínálatában nem szerepel',
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Expressz házhoz\u00adszállítás lehetséges ({{ count }} db)'),
          ...noDelivery,
        },
      },
    },
  },
  basic: {
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Jelenleg elérhető ({{ stockLevel }} db) <0>az Ön qv üzletében</0>'),
          STOCK_LEVEL_CHECK_FAILED: 'Nem elérhető <0>az Ön qv üzletében</0>',
          ONLINE_ONLY: 'Csak online kapható',
          NO_STORE_SELECTED: 'Elérhetőség ellenőrzése egy <0>qv üzletben</0>',
          ERROR: 'Jelenleg nincs ilyen termék',
          STORE_CLOSED_4EVER: '<0>A qv üzlet</0> zárva van',
          LISTING_CHECK_FAILED: 'Nem elérhető a <0>qv üzletben</0>',
          NO_EXPRESS_PICKUP: 'A készlet nem jeleníthető meg',
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Expressz házhoz\u00adszállítás lehetséges ({{ stockLevel }} db)'),
          ...noDelivery,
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
            CHECK_SUCCESSFUL: 'Expressz átvétel: {{pickupDate}}, {{pickupTime}} órától',
            CHECK_FAILED: 'Az Expressz átvétel nem lehetséges',
            EXPRESS_PICKUP_NOT_ALLOWED: pickupNotOffered,
            EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED: pickupNotOffered,
            NO_STORE_SELECTED: 'Kérjük, válasszon egy <0>qv üzletet</0> az Expressz átvételhez',
            STORE_CLOSED_4EVER: storeClosed,
            ERROR: tryLater,
          },
        },
      },
      onlineAvailability: {
        banner: {
          codes: {
            CHECK_SUCCESSFUL:
              'Kiszállítás a feladás visszaigazolásától számított {{lowerBound}}-{{upperBound}} munkanap alatt',
            CHECK_FAILED: 'A kiszállítás nem lehetséges',
            ERROR: tryLater,
          },
        },
      },
      expressDelivery: {
        descriptionLayer: {
          title: 'Expressz házhozszállítás',
          linkTitle: 'További információ az Expressz házhozszállításról',
        },
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Expressz házhozszállítás: {{date}}, {{from}}-{{to}} óra között',
            CHECK_FAILED: deliveryNotPossible,
            ERROR: tryLater,
            TITLE: 'Expressz házhozszállítás',
            ...noTour,
            MAXIMUM_ARTICLE_COUNT_EXCEEDED: deliveryNotPossible,
            ...counted('MAXIMUM_ARTICLE_COUNT', '(legfeljebb {{ count }} db)'),
            DATE_INFO: '{{date}}, {{from}}-{{to}} óra között',
            DATE_TODAY: 'ma, {{from}}-{{to}} óra között',
            DATE_TOMORROW: 'holnap, {{from}}-{{to}} óra között',
            DATE_GIVEN: '{{date}}, {{from}}-{{to}} óra között',
          },
        },
      },
    },
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Expressz átvétellel rendelhető ({{ stockLevel }} db)'),
          STOCK_LEVEL_CHECK_FAILED: notForPickup,
          ONLINE_ONLY: 'Csak online kapható. Kérjük, távolítsa el a terméket a kosárból.',
          ...counted('QUANTITY_CHECK_FAILED', 'Expressz átvétellel csak {{ stockLevel }} darab rendelhető'),
          ...counted(
            'PREDICTION_CHECK_FAILED',
            'Expressz átvétellel jelenleg kevesebb mint {{ stockLevel }} darab rendelhető',
          ),
          NO_EXPRESS_PICKUP: notForPickup,
        },
      },
      onlineAvailability: {
        codes: { ...online, ...counted('QUANTITY_CHECK_FAILED', 'Online csak {{ stockLevel }} darab elérhető') },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Expressz házhoz\u00adszállítással rendelhető ({{ stockLevel }} db)'),
          STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
          ONLINE_ONLY: notForDelivery,
          ...counted(
            'QUANTITY_CHECK_FAILED',
            'Expressz házhoz\u00adszállítással csak {{ stockLevel }} darab rendelhető',
          ),
          ...counted(
            'PREDICTION_CHECK_FAILED',
            'Expressz házhoz\u00adszállítással jelenleg kevesebb mint {{ stockLevel }} darab rendelhető',
          ),
          NO_EXPRESS_DELIVERY: notForDelivery,
        },
      },
    },
  },
  mapsStoreAvailability: { changeStore: 'qv üzlet változtatása' },
  'store-availability-filter': {
    selected: availableInStore,
    'not-selected': { store: { 'not-selected': 'Elérhetőség egy <0>qv üzletben</0>', selected: availableInStore } },
    'fallback-status': {
      NO_RESULTS_FOR_GIVEN_STORE: 'Ezek a termékek nem érhetők el itt: {{storeAddress}}, <0>qv üzlet változtatása</0>',
      NO_RESULTS: 'Ezek a termékek egyik qv üzletben sem érhetők el',
    },
  },
};
