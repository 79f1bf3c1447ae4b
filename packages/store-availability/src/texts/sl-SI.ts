/*
 * Holds the Slovenian wording for online stock, store pickup and express delivery as one tree,
 * whose leaves are read by a dotted path such as buybox.hints.storeAvailability.codes.ERROR.
 * Sentences that serve several codes stand in constants, and codes that recur in several places
 * stand in small groups. Both are put into the exported tree when the module loads, so each must
 * be declared above its first use. Texts with a number go through counted, which takes a base key
 * and one wording for each plural form.
 */
import { counted } from './compose';
import type { AvailabilityTexts } from './de-DE';

/**
 * The three ERROR banners of summary.aggregateCheck share this sentence. ERROR under buybox and
 * basic says instead that nothing can be displayed.
 */
const tryLater = 'Žal je prišlo do napake. Prosimo poskusite znova kasneje.';
/**
 * Names no time, so it suits the lasting refusals: CONSTANTLY_NOT_ALLOWED in the buybox and
 * EXPRESS_PICKUP_NOT_ALLOWED in the summary banner.
 */
const pickupNotOffered = 'Hitri prevzem v izbrani qv prodajalni žal ni mogoč';
/**
 * The word 'trenutno' (at the moment) is what tells this from the lasting refusal above.
 * EMERGENCY_OFF and EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED both rely on it.
 */
const pickupPaused = 'Hitri prevzem v izbrani qv prodajalni trenutno ni mogoč';
/**
 * Serves four codes in noDelivery and two in the summary hints, so a new wording must fit an
 * article sold only online as well as one that failed the listing check.
 */
const notForDelivery = 'Ni na voljo za hitro dostavo';
/**
 * Kept for STOCK_LEVEL_CHECK_FAILED: stock can come back, hence 'trenutno', which notForDelivery
 * leaves out.
 */
const soldOutForDelivery = 'Trenutno ni na voljo za hitro dostavo';
const deliveryPaused = 'Hitra dostava trenutno ni mogoča';
/**
 * Has no 'trenutno', because waiting does not help a cart with too many articles. The general
 * CHECK_FAILED of the summary banner reads the same.
 */
const deliveryNotPossible = 'Hitra dostava ni mogoča';
/**
 * In the buybox, NO_EXPRESS_PICKUP and ERROR both say that the store's stock cannot be displayed,
 * which is not the same as saying there is none.
 */
const noStoreStock = 'Prikaz razpoložljivosti v qv prodajalni ni mogoč';
/**
 * Short form for the tiles, which read the basic group. There it also takes the place of the
 * longer NO_EXPRESS_DELIVERY text from noDelivery.
 */
const nothingToShow = 'Prikaz ni mogoč';
/**
 * A new wording has to keep the variable name storeAddress and the <0> pair, which marks the words
 * that offer the change of store. The filter reads this sentence under two paths: selected, and
 * not-selected.store.selected.
 */
const availableInStore = 'Na voljo v prodajalni {{storeAddress}}, <0>spremeni qv prodajalno</0>';
/**
 * Plain text for the buybox and the summary banner. The tile spells out its own version, because
 * there the store's words carry a <0> pair.
 */
const storeClosed = 'Vaša qv prodajalna je zaprta in ne obratuje več';
const notInChosenStore = 'Ni na voljo v izbrani prodajalni';
/**
 * Tile counterpart of notInChosenStore, for the same two codes. The tile test presses the store's
 * words as a link, so the <0> pair has to enclose the store and not the whole sentence.
 */
const notInYourStore = 'Ni na voljo v <0>vaši qv prodajalni</0>';

/**
 * buybox and basic hold this very object, while the summary hints spread a copy and add
 * QUANTITY_CHECK_FAILED. An edit here therefore shows in three places.
 */
const online = {
  PURCHASABLE: 'Na voljo na spletu',
  NOT_PURCHASABLE: 'Trenutno ni na voljo na spletu',
  NO_LONGER_PURCHASABLE: 'Ni na voljo na spletu',
};
/**
 * Reasons that lie with the delivery and not with an article. That is why the summary banner can
 * spread them without taking over article codes such as ONLINE_ONLY.
 */
const noTour = {
  DELIVERY_NOT_POSSIBLE: deliveryPaused,
  TEMP_DISABLED: deliveryPaused,
  TOUR_CAPACITY_REACHED: 'Vsi termini hitre dostave so že zasedeni',
};
/**
 * The order around this spread matters, since the later entry wins in an object literal. basic
 * names NO_EXPRESS_DELIVERY after the spread and so reads 'Prikaz ni mogoč', while buybox keeps
 * 'Ni na voljo za hitro dostavo'. Moved above the spread, the entry in basic would be overwritten.
 * The summary hints do not use this group and list their codes themselves.
 */
const noDelivery = {
  STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
  AVAILABILITY_CHECK_FAILED: notForDelivery,
  NO_EXPRESS_DELIVERY: notForDelivery,
  ONLINE_ONLY: notForDelivery,
  ERROR: 'Hitra dostava: prikaz trenutno ni mogoč',
  LISTING_CHECK_FAILED: notForDelivery,
  ...noTour,
};

/**
 * Slovenian has a dual, hence four forms. The last two digits decide: 1 and 101 take one, 2 and
 * 102 take two, 3 and 4 take few, 0, 5 and 11 take other. So 102 reads 'Trenutno sta na voljo (102
 * kosa)'. Where the verb agrees with the pieces (je, sta, so), it changes too, so each form is a
 * whole sentence. In PREDICTION_CHECK_FAILED it agrees with 'količina' and stays. Some texts print
 * count and others stockLevel, so a lookup has to supply the name its text uses.
 */
export const slSI: AvailabilityTexts = {
  store: {
    availability: {
      banner: {
        warning: 'Zaradi velikega povpraševanja se lahko razpoložljivost v vaši qv prodajalni zelo hitro spremeni.',
      },
    },
  },
  availabilitySummary: {
    description: {
      infoButtonTitle: 'Kako deluje Hitri prevzem v qv prodajalni',
      title: 'Hitri prevzem v qv prodajalni',
    },
  },
  buybox: {
    hints: {
      onlineAvailability: { subText: 'Standardna dostava {{lowerBound}}-{{upperBound}} delovne dni', codes: online },
      storeAvailability: {
        changeStore: '(Zamenjaj qv prodajalno)',
        subTextCodes: {
          IS_ALLOWED: 'paket lahko v roku 90 minut prevzamete v qv prodajalni',
          EMERGENCY_OFF: pickupPaused,
          CONSTANTLY_NOT_ALLOWED: pickupNotOffered,
        },
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: '{{ count }} kos v izbrani prodajalni',
            two: '{{ count }} kosa v izbrani prodajalni',
            few: '{{ count }} kosi v izbrani prodajalni',
            other: '{{ count }} kosov v izbrani prodajalni',
          }),
          STOCK_LEVEL_CHECK_FAILED: notInChosenStore,
          NO_EXPRESS_PICKUP: noStoreStock,
          ONLINE_ONLY: 'Ni na voljo v qv prodajalnah',
          NO_STORE_SELECTED: '<0>Preverite razpoložljivost v qv prodajalni</0>',
          ERROR: noStoreStock,
          STORE_CLOSED_4EVER: storeClosed,
          LISTING_CHECK_FAILED: notInChosenStore,
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Hitra dostava je mogoča ({{ count }} izdelek)',
            two: 'Hitra dostava je mogoča ({{ count }} izdelka)',
            few: 'Hitra dostava je mogoča ({{ count }} izdelki)',
            other: 'Hitra dostava je mogoča ({{ count }} izdelkov)',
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
            one: 'Trenutno je na voljo ({{ stockLevel }} kos) v <0>vaši qv prodajalni</0>',
            two: 'Trenutno sta na voljo ({{ stockLevel }} kosa) v <0>vaši qv prodajalni</0>',
            few: 'Trenutno so na voljo ({{ stockLevel }} kosi) v <0>vaši qv prodajalni</0>',
            other: 'Trenutno je na voljo ({{ stockLevel }} kosov) v <0>vaši qv prodajalni</0>',
          }),
          STOCK_LEVEL_CHECK_FAILED: notInYourStore,
          ONLINE_ONLY: 'Na voljo samo na spletu',
          NO_STORE_SELECTED: 'Preverite razpoložljivost v eni od <0>qv prodajaln</0>',
          ERROR: 'Prikaz trenutno ni mogoč',
          STORE_CLOSED_4EVER: '<0>Vaša qv prodajalna</0> je zaprta in ne obratuje več',
          LISTING_CHECK_FAILED: notInYourStore,
          NO_EXPRESS_PICKUP: nothingToShow,
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Hitra dostava je mogoča ({{ stockLevel }} izdelek)',
            two: 'Hitra dostava je mogoča ({{ stockLevel }} izdelka)',
            few: 'Hitra dostava je mogoča ({{ stockLevel }} izdelki)',
            other: 'Hitra dostava je mogoča ({{ stockLevel }} izdelkov)',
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
            CHECK_SUCCESSFUL: 'Hitri prevzem dne {{pickupDate}}, od {{pickupTime}} ure dalje',
            CHECK_FAILED: 'Hitri prevzem ni mogoč',
            EXPRESS_PICKUP_NOT_ALLOWED: pickupNotOffered,
            EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED: pickupPaused,
            NO_STORE_SELECTED: 'Za Hitri prevzem prosimo izberite <0>qv prodajalno</0>',
            STORE_CLOSED_4EVER: storeClosed,
            ERROR: tryLater,
          },
        },
      },
      onlineAvailability: {
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Dostava v {{lowerBound}}-{{upperBound}} delovnih dneh',
            CHECK_FAILED: 'Dostava ni mogoča',
            ERROR: tryLater,
          },
        },
      },
      expressDelivery: {
        descriptionLayer: { title: 'Hitra dostava', linkTitle: 'Več informacij o hitri dostavi' },
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Hitra dostava: {{date}}, {{from}} - {{to}} ure',
            CHECK_FAILED: deliveryNotPossible,
            ERROR: tryLater,
            TITLE: 'Hitra dostava',
            ...noTour,
            MAXIMUM_ARTICLE_COUNT_EXCEEDED: deliveryNotPossible,
            ...counted('MAXIMUM_ARTICLE_COUNT', {
              one: '(največ {{ count }} kos)',
              two: '(največ {{ count }} kosa)',
              few: '(največ {{ count }} kosi)',
              other: '(največ {{ count }} kosov)',
            }),
            DATE_INFO: '{{ date }}, {{ from }} - {{ to }} ure',
            DATE_TODAY: 'danes, {{ from }} - {{ to }} ure',
            DATE_TOMORROW: 'jutri, {{ from }} - {{ to }} ure',
            DATE_GIVEN: '{{ date }}, {{ from }} - {{ to }} ure',
          },
        },
      },
    },
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Na voljo ({{ stockLevel }} kos) za Hitri prevzem',
            two: 'Na voljo ({{ stockLevel }} kosa) za Hitri prevzem',
            few: 'Na voljo ({{ stockLevel }} kosi) za Hitri prevzem',
            other: 'Na voljo ({{ stockLevel }} kosov) za Hitri prevzem',
          }),
          STOCK_LEVEL_CHECK_FAILED: 'Hitri prevzem v qv prodajalni ni na voljo. Prosimo, odstranite izdelek.',
          ONLINE_ONLY: 'Na voljo samo na spletu',
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Za Hitri prevzem je na voljo samo {{ stockLevel }} kos',
            two: 'Za Hitri prevzem sta na voljo samo {{ stockLevel }} kosa',
            few: 'Za Hitri prevzem so na voljo samo {{ stockLevel }} kosi',
            other: 'Za Hitri prevzem je na voljo samo {{ stockLevel }} kosov',
          }),
          ...counted('PREDICTION_CHECK_FAILED', {
            one: 'Trenutno je za Hitri prevzem na voljo le majhna količina ({{ stockLevel }} kos)',
            two: 'Trenutno je za Hitri prevzem na voljo le majhna količina ({{ stockLevel }} kosa)',
            few: 'Trenutno je za Hitri prevzem na voljo le majhna količina ({{ stockLevel }} kosi)',
            other: 'Trenutno je za Hitri prevzem na voljo le majhna količina ({{ stockLevel }} kosov)',
          }),
          NO_EXPRESS_PICKUP: 'Ni na voljo za Hitri prevzem',
        },
      },
      onlineAvailability: {
        codes: {
          ...online,
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Na spletu je na voljo samo {{ stockLevel }} kos',
            two: 'Na spletu sta na voljo samo {{ stockLevel }} kosa',
            few: 'Na spletu so na voljo samo {{ stockLevel }} kosi',
            other: 'Na spletu je na voljo samo {{ stockLevel }} kosov',
          }),
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Na voljo ({{ stockLevel }} kos) za hitro dostavo',
            two: 'Na voljo ({{ stockLevel }} kosa) za hitro dostavo',
            few: 'Na voljo ({{ stockLevel }} kosi) za hitro dostavo',
            other: 'Na voljo ({{ stockLevel }} kosov) za hitro dostavo',
          }),
          STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
          ONLINE_ONLY: notForDelivery,
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Za hitro dostavo je na voljo samo {{ stockLevel }} kos',
            two: 'Za hitro dostavo sta na voljo samo {{ stockLevel }} kosa',
            few: 'Za hitro dostavo so na voljo samo {{ stockLevel }} kosi',
            other: 'Za hitro dostavo je na voljo samo {{ stockLevel }} kosov',
          }),
          ...counted('PREDICTION_CHECK_FAILED', {
            one: 'Trenutno je za hitro dostavo na voljo le majhna količina ({{ stockLevel }} kos)',
            two: 'Trenutno je za hitro dostavo na voljo le majhna količina ({{ stockLevel }} kosa)',
            few: 'Trenutno je za hitro dostavo na voljo le majhna količina ({{ stockLevel }} kosi)',
            other: 'Trenutno je za hitro dostavo na voljo le majhna količina ({{ stockLevel }} kosov)',
          }),
          NO_EXPRESS_DELIVERY: notForDelivery,
        },
      },
    },
  },
  mapsStoreAvailability: { changeStore: 'Zamenjaj qv prodajalno' },
  'store-availability-filter': {
    selected: availableInStore,
    'not-selected': { store: { 'not-selected': 'Na voljo v moji <0>qv prodajalni</0>', selected: availableInStore } },
    'fallback-status': {
      NO_RESULTS_FOR_GIVEN_STORE:
        'Ti izdelki niso na voljo v prodajalni {{storeAddress}}, <0>zamenjaj qv prodajalno</0>',
      NO_RESULTS: 'Ti izdelki niso na voljo v nobeni qv prodajalni',
    },
  },
};
