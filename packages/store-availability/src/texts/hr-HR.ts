/*
 * Supplies the Croatian availability messages as one nested object, keyed by display area,
 * delivery channel and status code. Phrases shared by several codes are constants; small
 * code-to-text maps are built from them and spread into the large object, so one edit reaches each
 * place that uses the phrase. Texts that depend on a number go through counted, whose result is
 * spread in beside the plain entries. Constants must come before the maps, and the maps before the
 * export, because a const read before its initialisation throws while the module loads. The de-DE
 * import is type-only and vanishes at runtime.
 */
import { counted } from './compose';
import type { AvailabilityTexts } from './de-DE';

/**
 * Answers ERROR in the three banners under summary.aggregateCheck. The ERROR codes in the buybox
 * and basic hints have shorter texts of their own, so a change here does not reach them.
 */
const tryLater = 'Nažalost, došlo je do pogreške. Molimo Vas da pokušate ponovno kasnije.';
/**
 * Stands for the lasting refusal: CONSTANTLY_NOT_ALLOWED in buybox and EXPRESS_PICKUP_NOT_ALLOWED
 * in the summary banner. EMERGENCY_OFF and EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED keep separate
 * texts because they say "trenutačno" (currently), which would be wrong for a permanent state.
 */
const pickupNotOffered = 'Ekspresno preuzimanje u odabranoj qv prodavaonici nažalost nije moguće';
const notForPickup = 'Nije dostupno za ekspresno preuzimanje';
const notForDelivery = 'Nije dostupno za ekspresnu dostavu';
/**
 * The added "Trenutačno" is the whole difference from notForDelivery: an empty stock may fill up
 * again, while an article outside the express range stays outside it. Keep the two apart when
 * rewording.
 */
const soldOutForDelivery = 'Trenutačno nije dostupno za ekspresnu dostavu';
const deliveryPaused = 'Ekspresna dostava trenutačno nije moguća';
/**
 * Has to fit three situations at once: ERROR in noDelivery, and both CHECK_FAILED and
 * MAXIMUM_ARTICLE_COUNT_EXCEEDED in the summary banner. A wording that names one cause would be
 * untrue for the others.
 */
const deliveryNotPossible = 'Ekspresna dostava nije moguća';
const noStoreStock = 'Prikaz dostupnosti u qv prodavaonici nije moguć';
/**
 * Used in the basic hints where the store offers no express service: for pickup it is set
 * directly, for delivery it replaces the text that noDelivery brings along.
 */
const nothingToShow = 'Prikaz nije moguć';
/**
 * Appears at two paths of the filter texts, selected and not-selected.store.selected, which must
 * read the same. The <0> pair has to stay closed around the words for changing the store.
 */
const availableInStore = 'Dostupno u {{storeAddress}} <0>promijeni qv prodavaonicu</0>';
const storeClosed = 'Vaša qv prodavaonica trajno je zatvorena';
/**
 * Plain text for the buybox, where a failed stock check and a failed listing check read alike. The
 * basic hints use notInYourStore instead, which carries a <0> pair, so the two are not
 * interchangeable.
 */
const notInChosenStore = 'Nije dostupno u odabranoj qv prodavaonici';
const notInYourStore = 'Nije dostupno u <0>Vašoj qv prodavaonici</0>';

/**
 * Shared by the basic and summary hints only; buybox spells out its own three texts, which name
 * the online shop. The basic hints hold this very object, while the summary hints spread it into a
 * new one to add QUANTITY_CHECK_FAILED.
 */
const online = {
  PURCHASABLE: 'Dostupno online',
  NOT_PURCHASABLE: 'Trenutačno nije dostupno online',
  NO_LONGER_PURCHASABLE: 'Nije dostupno online',
};
/**
 * Kept apart from noDelivery because the summary banner needs these three codes without the rest.
 * Spreading noDelivery there after ERROR would replace the banner's tryLater text with
 * deliveryNotPossible.
 */
const noTour = {
  DELIVERY_NOT_POSSIBLE: deliveryPaused,
  TEMP_DISABLED: deliveryPaused,
  TOUR_CAPACITY_REACHED: deliveryPaused,
};
/**
 * Failure texts for express delivery in the buybox and basic hints. noTour is spread last, so a
 * code added to both maps would take its text from noTour; at present they share no key.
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
 * Croatian needs up to three forms. By the usual plural rules 1 and 21 are "one", 3 and 22 are
 * "few", 5 and 11 are "other", so the "one" text must keep its placeholder and not hard-code 1.
 * The noun is "komada" for both 3 and 5, hence most counted texts give two forms;
 * QUANTITY_CHECK_FAILED adds "few" because the adjective changes: 3 komada dostupna, 5 komada
 * dostupno. In the basic delivery hints NO_EXPRESS_DELIVERY must follow the noDelivery spread,
 * since the later entry wins; placed before it, notForDelivery would show.
 */
export const hrHR: AvailabilityTexts = {
  store: {
    availability: {
      banner: { warning: 'Zbog velike potražnje dostupnost u Vašoj qv prodavaonici može se vrlo brzo promijeniti.' },
    },
  },
  availabilitySummary: {
    description: {
      infoButtonTitle: 'Kako funkcionira ekspresno preuzimanje u qv prodavaonici',
      title: 'Ekspresno preuzimanje u qv prodavaonici',
    },
  },
  buybox: {
    hints: {
      onlineAvailability: {
        subText: 'Standardna dostava za {{lowerBound}}-{{upperBound}} radna dana',
        codes: {
          PURCHASABLE: 'Dostupno u qv online shopu',
          NOT_PURCHASABLE: 'Trenutačno nije dostupno u qv online shopu',
          NO_LONGER_PURCHASABLE: 'Nije dostupno u qv online shopu',
        },
      },
      storeAvailability: {
        changeStore: '(Promijeni qv prodavaonicu)',
        subTextCodes: {
          IS_ALLOWED: 'spremno za preuzimanje u Vašoj qv prodavaonici unutar 90 minuta',
          EMERGENCY_OFF: 'Ekspresno preuzimanje u odabranoj qv prodavaonici trenutačno nije moguće',
          CONSTANTLY_NOT_ALLOWED: pickupNotOffered,
        },
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: '{{ count }} komad u odabranoj qv prodavaonici',
            other: '{{ count }} komada u odabranoj qv prodavaonici',
          }),
          STOCK_LEVEL_CHECK_FAILED: notInChosenStore,
          NO_EXPRESS_PICKUP: noStoreStock,
          ONLINE_ONLY: 'Nije dostupno u qv prodavaonicama',
          NO_STORE_SELECTED: '<0>Provjeri dostupnost u qv prodavaonici</0>',
          ERROR: noStoreStock,
          STORE_CLOSED_4EVER: storeClosed,
          LISTING_CHECK_FAILED: notInChosenStore,
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Ekspresna dostava je moguća ({{ count }} komad)',
            other: 'Ekspresna dostava je moguća ({{ count }} komada)',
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
            one: 'Trenutačno dostupno ({{ stockLevel }} komad) u <0>Vašoj qv prodavaonici</0>',
            other: 'Trenutačno dostupno ({{ stockLevel }} komada) u <0>Vašoj qv prodavaonici</0>',
          }),
          STOCK_LEVEL_CHECK_FAILED: notInYourStore,
          ONLINE_ONLY: 'Dostupno samo online',
          NO_STORE_SELECTED: 'Provjeri dostupnost u <0>qv prodavaonici</0>',
          ERROR: 'Prikaz trenutačno nije moguć',
          STORE_CLOSED_4EVER: '<0>Vaša qv prodavaonica</0> trajno je zatvorena',
          LISTING_CHECK_FAILED: notInYourStore,
          NO_EXPRESS_PICKUP: nothingToShow,
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Ekspresna dostava je moguća ({{ stockLevel }} komad)',
            other: 'Ekspresna dostava je moguća ({{ stockLevel }} komada)',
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
            CHECK_SUCCESSFUL: 'Ekspresno preuzimanje od {{pickupDate}}, {{pickupTime}} sati',
            CHECK_FAILED: 'Ekspresno preuzimanje nije moguće',
            EXPRESS_PICKUP_NOT_ALLOWED: pickupNotOffered,
            EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED:
              'Ekspresno preuzimanje u odabranoj qv prodavaonici trenutačno nije moguće ili je premašena najveća dopuštena količina',
            NO_STORE_SELECTED: 'Za ekspresno preuzimanje odaberite <0>qv prodavaonicu</0>',
            STORE_CLOSED_4EVER: storeClosed,
            ERROR: tryLater,
          },
        },
      },
      onlineAvailability: {
        banner: {
          codes: {
            CHECK_SUCCESSFUL:
              'Dostava za {{lowerBound}}-{{upperBound}} radna dana. Navedeni rok ne vrijedi za dostavu na otoke i u pojedina mjesta u Hrvatskoj. Više saznajte u rubrici „Način & troškovi dostave”.',
            CHECK_FAILED: 'Dostava nije moguća',
            ERROR: tryLater,
          },
        },
      },
      expressDelivery: {
        descriptionLayer: { title: 'Ekspresna dostava', linkTitle: 'Više informacija o ekspresnoj dostavi' },
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Ekspresna dostava: {{date}}, od {{from}} do {{to}} sati',
            CHECK_FAILED: deliveryNotPossible,
            ERROR: tryLater,
            TITLE: 'Ekspresna dostava',
            ...noTour,
            MAXIMUM_ARTICLE_COUNT_EXCEEDED: deliveryNotPossible,
            ...counted('MAXIMUM_ARTICLE_COUNT', {
              one: '(maks. {{ count }} komad)',
              other: '(maks. {{ count }} komada)',
            }),
            DATE_INFO: '{{ date }}, {{ from }} - {{ to }} sat',
            DATE_TODAY: 'danas, od {{from}} do {{to}} sati',
            DATE_TOMORROW: 'sutra, od {{from}} do {{to}} sati',
            DATE_GIVEN: '{{date}}, od {{from}} do {{to}} sati',
          },
        },
      },
    },
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Dostupno ({{ stockLevel }} komad) za ekspresno preuzimanje',
            other: 'Dostupno ({{ stockLevel }} komada) za ekspresno preuzimanje',
          }),
          STOCK_LEVEL_CHECK_FAILED: notForPickup,
          ONLINE_ONLY: 'Dostupno samo online',
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Samo {{ stockLevel }} komad dostupan za ekspresno preuzimanje',
            few: 'Samo {{ stockLevel }} komada dostupna za ekspresno preuzimanje',
            other: 'Samo {{ stockLevel }} komada dostupno za ekspresno preuzimanje',
          }),
          ...counted('PREDICTION_CHECK_FAILED', {
            one: 'Trenutačno je dostupna mala količina ({{ stockLevel }} komad) za ekspresno preuzimanje',
            other: 'Trenutačno je dostupna mala količina ({{ stockLevel }} komada) za ekspresno preuzimanje',
          }),
          NO_EXPRESS_PICKUP: notForPickup,
        },
      },
      onlineAvailability: {
        codes: {
          ...online,
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Samo {{ stockLevel }} komad dostupan online',
            few: 'Samo {{ stockLevel }} komada dostupna online',
            other: 'Samo {{ stockLevel }} komada dostupno online',
          }),
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Dostupno ({{ stockLevel }} komad) za ekspresnu dostavu',
            other: 'Dostupno ({{ stockLevel }} komada) za ekspresnu dostavu',
          }),
          STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
          ONLINE_ONLY: notForDelivery,
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Samo {{ stockLevel }} komad dostupan za ekspresnu dostavu',
            few: 'Samo {{ stockLevel }} komada dostupna za ekspresnu dostavu',
            other: 'Samo {{ stockLevel }} komada dostupno za ekspresnu dostavu',
          }),
          ...counted('PREDICTION_CHECK_FAILED', {
            one: 'Trenutačno je dostupna mala količina ({{ stockLevel }} komad) za ekspresnu dostavu',
            other: 'Trenutačno je dostupna mala količina ({{ stockLevel }} komada) za ekspresnu dostavu',
          }),
          NO_EXPRESS_DELIVERY: notForDelivery,
        },
      },
    },
  },
  mapsStoreAvailability: { changeStore: 'Promijeni qv prodavaonicu' },
  'store-availability-filter': {
    selected: availableInStore,
    'not-selected': { store: { 'not-selected': 'Dostupnost u <0>qv prodavaonici</0>', selected: availableInStore } },
    'fallback-status': {
      NO_RESULTS_FOR_GIVEN_STORE:
        'Ovi proizvodi nisu dostupni na adresi {{storeAddress}}, <0>promijeni qv prodavaonicu</0>',
      NO_RESULTS: 'Ovi proizvodi nisu dostupni ni u jednoj qv prodavaonici',
    },
  },
};
