/*
 * Supplies the Romanian availability texts as a single object typed as AvailabilityTexts. Shared
 * sentences come first, then three groups of codes built from them, then the full tree that places
 * both under buybox, basic, summary and the store filter. Sentences about a number of pieces are
 * passed through counted and spread beside the fixed codes, so each codes object mixes both kinds.
 * Because the groups are reused, editing one constant can change a page hint, a tile and a banner
 * together; a wording meant for one place belongs directly in the tree.
 */
import { counted } from './compose';
import type { AvailabilityTexts } from './de-DE';

/**
 * Used for ERROR in the store, online and delivery banners alike, so it must not mention pickup or
 * delivery.
 */
const tryLater = 'Din păcate, ceva nu a funcționat. Vă rugăm să încercați din nou mai târziu.';
/**
 * Says "momentan" (currently). In the summary banner it therefore stands only for
 * EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED, and EXPRESS_PICKUP_NOT_ALLOWED has a sentence of its own
 * without that word.
 */
const pickupNotOffered = 'Ridicarea expres din magazinul selectat nu este disponibilă momentan';
/**
 * Covers both STOCK_LEVEL_CHECK_FAILED and NO_EXPRESS_PICKUP in the summary hints, so it gives no
 * reason.
 */
const notForPickup = 'Indisponibil pentru ridicare expres';
const notForDelivery = 'Indisponibil pentru livrare expres';
/**
 * Reserved for STOCK_LEVEL_CHECK_FAILED, where "momentan" tells the customer that the state may
 * pass.
 */
const soldOutForDelivery = 'Momentan indisponibil pentru livrare expres';
/**
 * Appears only through noTour, for a delivery that is off for now; deliveryNotPossible is the
 * sentence without a time limit.
 */
const deliveryPaused = 'Livrarea expres nu este posibilă momentan';
const deliveryNotPossible = 'Livrarea expres nu este posibilă';
/**
 * In buybox a failed check and a store without express pickup both end here, so the two cannot be
 * told apart by the text.
 */
const noStoreStock = 'Disponibilitatea în magazinul qv nu poate fi afișată';
/**
 * Kept general, as one use concerns pickup and the other delivery.
 */
const nothingToShow = 'Disponibilitatea nu poate fi afișată';
/**
 * Serves both selected entries of the store filter. Without a storeAddress, canShowText returns
 * false for it.
 */
const availableInStore = 'Disponibil în magazinul din {{storeAddress}}, <0>schimbă magazinul qv</0>';
/**
 * basic has its own version with <0> tags around the store; this one carries no tags.
 */
const storeClosed = 'Magazinul dumneavoastră qv s-a închis definitiv';

/**
 * Has no CHECK_SUCCESSFUL, so good news asked for under that name falls through to PURCHASABLE in
 * findShowableKey: basic.hints.onlineAvailability.codes.CHECK_SUCCESSFUL leads to "Disponibil
 * online". Renaming PURCHASABLE would break that step.
 */
const online = {
  PURCHASABLE: 'Disponibil online',
  NOT_PURCHASABLE: 'Momentan indisponibil online',
  NO_LONGER_PURCHASABLE: 'Indisponibil online',
};
/**
 * Shares no key with the objects it is spread into, so its position there makes no difference. A
 * key added here that also exists before the spread would replace the earlier text.
 */
const noTour = {
  DELIVERY_NOT_POSSIBLE: deliveryPaused,
  TEMP_DISABLED: deliveryPaused,
  TOUR_CAPACITY_REACHED: 'Toate intervalele pentru livrare expres sunt deja ocupate',
};
/**
 * Holds only failures; the success sentence is added by each user through counted, because buybox
 * reads {{ count }} and basic reads {{ stockLevel }}. In basic the NO_EXPRESS_DELIVERY line has to
 * stay below the spread, or this group's notForDelivery would overwrite it.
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
 * LISTING_CHECK_FAILED has its own store sentences here, saying the article is not in the store's
 * range, so it does not share the text of STOCK_LEVEL_CHECK_FAILED. The basic stock sentence is
 * spelled out for five plural forms, and only other differs, with "disponibile" in place of
 * "disponibil": under Romanian plural rules 5 is few and 20 is other. A new form must keep {{
 * stockLevel }}. DATE_TODAY and DATE_TOMORROW name the day in words and need just from and to,
 * while DATE_INFO and DATE_GIVEN also need date. The 90 minutes in IS_ALLOWED are fixed text.
 */
export const roRO: AvailabilityTexts = {
  store: {
    availability: {
      banner: {
        warning:
          'Din cauza cererii crescute, stocul real din magazinele qv poate fi diferit. Vă mulțumim pentru înțelegere!',
      },
    },
  },
  availabilitySummary: {
    description: {
      infoButtonTitle: 'Cum funcționează ridicarea expres din magazinul qv',
      title: 'Ridicare expres din magazinul qv',
    },
  },
  buybox: {
    hints: {
      onlineAvailability: {
        subText: 'Livrare standard în {{lowerBound}}-{{upperBound}} zile lucrătoare',
        codes: online,
      },
      storeAvailability: {
        changeStore: '(înlocuiește magazin qv)',
        subTextCodes: {
          IS_ALLOWED: 'ridicați comanda gata ambalată din magazinul qv în 90 de minute',
          EMERGENCY_OFF: pickupNotOffered,
          CONSTANTLY_NOT_ALLOWED: pickupNotOffered,
        },
        codes: {
          ...counted('CHECK_SUCCESSFUL', '{{ count }} bucăți în magazinul selectat'),
          STOCK_LEVEL_CHECK_FAILED: 'Indisponibil în magazinul selectat',
          NO_EXPRESS_PICKUP: noStoreStock,
          ONLINE_ONLY: 'Nu este disponibil în magazinele qv',
          NO_STORE_SELECTED: '<0>Verificați disponibilitatea într-un magazin qv</0>',
          ERROR: noStoreStock,
          STORE_CLOSED_4EVER: storeClosed,
          LISTING_CHECK_FAILED: 'Nu face parte din sortimentul magazinului selectat',
        },
      },
      expressDelivery: {
        codes: { ...counted('CHECK_SUCCESSFUL', 'Livrare expres posibilă ({{ count }} bucăți)'), ...noDelivery },
      },
    },
  },
  basic: {
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            zero: 'Momentan disponibil ({{ stockLevel }} bucăți) în <0>magazinul dumneavoastră qv</0>',
            one: 'Momentan disponibil ({{ stockLevel }} bucăți) în <0>magazinul dumneavoastră qv</0>',
            two: 'Momentan disponibil ({{ stockLevel }} bucăți) în <0>magazinul dumneavoastră qv</0>',
            few: 'Momentan disponibil ({{ stockLevel }} bucăți) în <0>magazinul dumneavoastră qv</0>',
            other: 'Momentan disponibile ({{ stockLevel }} bucăți) în <0>magazinul dumneavoastră qv</0>',
          }),
          STOCK_LEVEL_CHECK_FAILED: 'Indisponibil în <0>magazinul dumneavoastră qv</0>',
          ONLINE_ONLY: 'Disponibil doar online',
          NO_STORE_SELECTED: 'Verificați disponibilitatea într-un <0>magazin qv</0>',
          ERROR: 'Momentan disponibilitatea nu poate fi afișată',
          STORE_CLOSED_4EVER: '<0>Magazinul dumneavoastră qv</0> s-a închis definitiv',
          LISTING_CHECK_FAILED: 'Nu face parte din sortimentul <0>magazinului dumneavoastră qv</0>',
          NO_EXPRESS_PICKUP: nothingToShow,
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Livrare expres (max. {{ stockLevel }} bucăți)'),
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
            CHECK_SUCCESSFUL: 'Ridicare expres din {{pickupDate}}, de la ora {{pickupTime}}',
            CHECK_FAILED: 'Ridicarea expres nu este posibilă',
            EXPRESS_PICKUP_NOT_ALLOWED: 'Din păcate, ridicarea expres din magazinul selectat nu este posibilă',
            EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED: pickupNotOffered,
            NO_STORE_SELECTED: 'Pentru ridicare expres, vă rugăm să alegeți un <0>magazin qv</0>',
            STORE_CLOSED_4EVER: storeClosed,
            ERROR: tryLater,
          },
        },
      },
      onlineAvailability: {
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Livrare în {{lowerBound}}-{{upperBound}} zile lucrătoare',
            CHECK_FAILED: 'Livrarea nu este posibilă',
            ERROR: tryLater,
          },
        },
      },
      expressDelivery: {
        descriptionLayer: { title: 'Livrare-Expres', linkTitle: 'Mai multe informații despre livrarea expres' },
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Livrare expres {{date}}, în intervalul {{from}} - {{to}}',
            CHECK_FAILED: deliveryNotPossible,
            ERROR: tryLater,
            TITLE: 'Livrare Expres',
            ...noTour,
            MAXIMUM_ARTICLE_COUNT_EXCEEDED: deliveryNotPossible,
            ...counted('MAXIMUM_ARTICLE_COUNT', '(max. {{ count }} bucată/ bucăți)'),
            DATE_INFO: '{{ date }}, {{ from }} - {{ to }} ora',
            DATE_TODAY: 'astăzi, {{ from }} - {{ to }} p. m',
            DATE_TOMORROW: 'mâine, {{ from }} - {{ to }} p. m',
            DATE_GIVEN: '{{ date }}, {{ from }} - {{ to }}',
          },
        },
      },
    },
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Disponibil ({{ stockLevel }} bucăți) pentru ridicare expres'),
          STOCK_LEVEL_CHECK_FAILED: notForPickup,
          ONLINE_ONLY: 'Disponibil doar online',
          ...counted('QUANTITY_CHECK_FAILED', 'Doar {{ stockLevel }} bucăți disponibile pentru ridicare expres'),
          ...counted(
            'PREDICTION_CHECK_FAILED',
            'Momentan avem disponibil un stoc redus ({{ stockLevel }} bucăți) pentru ridicare expres',
          ),
          NO_EXPRESS_PICKUP: notForPickup,
        },
      },
      onlineAvailability: {
        codes: { ...online, ...counted('QUANTITY_CHECK_FAILED', 'Doar {{ stockLevel }} bucăți disponibile online') },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Disponibil ({{ stockLevel }} bucăți) pentru livrare expres'),
          STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
          ONLINE_ONLY: notForDelivery,
          ...counted('QUANTITY_CHECK_FAILED', 'Doar {{ stockLevel }} bucăți disponibile pentru livrare expres'),
          ...counted(
            'PREDICTION_CHECK_FAILED',
            'Momentan avem disponibil un stoc redus ({{ stockLevel }} bucăți) pentru livrare expres',
          ),
          NO_EXPRESS_DELIVERY: notForDelivery,
        },
      },
    },
  },
  mapsStoreAvailability: { changeStore: 'modificarea magazinului qv' },
  'store-availability-filter': {
    selected: availableInStore,
    'not-selected': {
      store: { 'not-selected': 'Verificați disponibilitatea într-un <0>magazin qv</0>', selected: availableInStore },
    },
    'fallback-status': {
      NO_RESULTS_FOR_GIVEN_STORE:
        'Aceste produse nu sunt disponibile în magazinul din {{storeAddress}}, <0>schimbă magazinul qv</0>',
      NO_RESULTS: 'Aceste produse nu sunt disponibile în niciun magazin qv',
    },
  },
};
