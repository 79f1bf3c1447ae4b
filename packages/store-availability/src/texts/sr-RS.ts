/*
 * Holds the Serbian wording, in Latin script, for online stock, store pickup and express delivery.
 * Shared sentences come first, then groups of codes built with them, then the exported tree, which
 * takes both in by name or by spread when the module loads. Where one place needs a different
 * wording, the tree writes it out or overrides the group's entry after the spread. Counted texts
 * hand over two forms, one and other.
 */
import { counted } from './compose';
import type { AvailabilityTexts } from './de-DE';

/**
 * Shared by the ERROR banners for pickup, standard delivery and express delivery in the summary.
 * The ERROR hints beside an article have texts of their own.
 */
const tryLater = 'Nažalost, došlo je do greške. Molimo Vas pokušajte ponovo kasnije.';
/**
 * Only the temporary refusal is shared, by EMERGENCY_OFF and
 * EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED. The lasting one is written out twice in the tree,
 * because the buybox says 'prodavnici' and the summary banner 'drogeriji'.
 */
const pickupPaused = 'Ekspres preuzimanje u odabranoj qv prodavnici trenutno nije moguće';
/**
 * Covers articles sold only online, unlisted ones and those without express delivery, so it gives
 * no reason and no hope of a later date.
 */
const notForDelivery = 'Nije dostupno za ekspresnu dostavu';
/**
 * Adds 'Trenutno' (at the moment) to the sentence above, since STOCK_LEVEL_CHECK_FAILED can pass
 * once there is stock again.
 */
const soldOutForDelivery = 'Trenutno nije dostupno za ekspresnu dostavu';
/**
 * Speaks of the delivery as a whole, not of one article. It enters the tree through noTour, for
 * both DELIVERY_NOT_POSSIBLE and TEMP_DISABLED.
 */
const deliveryPaused = 'Ekspresna dostava u qv prodavnici trenutno nije moguća';
/**
 * Used under basic for both NO_EXPRESS_PICKUP and NO_EXPRESS_DELIVERY, so it must not name either
 * of the two services.
 */
const nothingToShow = 'Prikaz nije moguć';
/**
 * The sentence says 'na adresi' (at the address), so storeAddress has to be filled with an address
 * and not with a store's name. The <0> pair marks the offer to change the store and must survive a
 * new wording.
 */
const availableInStore = 'Dostupno na adresi {{storeAddress}}, <0>promeniti qv prodavnicu</0>';
/**
 * The buybox gives the same answer whether the stock check or the listing check failed.
 */
const notInChosenStore = 'Nije dostupno u odabranoj qv prodavnici';
/**
 * The tile's answer to the same two codes. It differs by the <0> pair around the store, which the
 * tile needs to turn those words into a link.
 */
const notInYourStore = 'Nije dostupno u <0>Vašoj qv prodavnici</0>';

/**
 * basic takes this object as it is. The buybox spreads it and then replaces NOT_PURCHASABLE with a
 * text that names the online store, so an edit to that key here does not reach the buybox. The
 * summary hints spread it and add QUANTITY_CHECK_FAILED.
 */
const online = {
  PURCHASABLE: 'Dostupno online',
  NOT_PURCHASABLE: 'Trenutno nije dostupno online',
  NO_LONGER_PURCHASABLE: 'Nije dostupno online',
};
/**
 * Spread twice: into noDelivery for the hints beside an article, and directly into the summary
 * banner. A code added here appears in both.
 */
const noTour = {
  DELIVERY_NOT_POSSIBLE: deliveryPaused,
  TEMP_DISABLED: deliveryPaused,
  TOUR_CAPACITY_REACHED: 'Ekspresna dostava u qv prodavnici je već rezervisana',
};
/**
 * buybox takes this group whole. basic spreads it too, then sets NO_EXPRESS_DELIVERY again below
 * the spread, and the later entry wins: the tile reads 'Prikaz nije moguć', the buybox 'Nije
 * dostupno za ekspresnu dostavu'. An override placed above the spread would have no effect.
 */
const noDelivery = {
  STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
  AVAILABILITY_CHECK_FAILED: notForDelivery,
  NO_EXPRESS_DELIVERY: notForDelivery,
  ONLINE_ONLY: notForDelivery,
  ERROR: 'Prikaz ekspresne dostave trenutno nije moguć',
  LISTING_CHECK_FAILED: notForDelivery,
  ...noTour,
};

/**
 * In Serbian, numbers ending in 1 take the singular, except those ending in 11: 21 reads 'Trenutno
 * dostupan (21 komad)', while 11 needs 'komada'. The noun is 'komada' after 3 as well as after 5,
 * so the wording of other fits both. The adjective changes along with the noun, 'dostupan' against
 * 'dostupno', so swapping the noun alone would not do. In PREDICTION_CHECK_FAILED 'dostupna'
 * agrees with 'količina' and stays the same in both forms.
 */
export const srRS: AvailabilityTexts = {
  store: {
    availability: {
      banner: { warning: 'Zbog velike potražnje dostupnost u Vašoj qv drogeriji može veoma brzo da se promeni.' },
    },
  },
  availabilitySummary: {
    description: {
      infoButtonTitle: 'Kako funkcioniše brzo preuzimanje u qv prodavnici',
      title: 'Brzo preuzimanje u qv drogerijama',
    },
  },
  buybox: {
    hints: {
      onlineAvailability: {
        subText: 'Standardna dostava u roku od {{lowerBound}} do {{upperBound}} radnih dana',
        codes: { ...online, NOT_PURCHASABLE: 'Trenutno nije dostupno u qv online prodavnici' },
      },
      storeAvailability: {
        changeStore: '(qv-filijalu promeniti)',
        subTextCodes: {
          IS_ALLOWED: 'spremno za preuzimanje u vašoj qv prodavnici u roku od 3 sata',
          EMERGENCY_OFF: pickupPaused,
          CONSTANTLY_NOT_ALLOWED: 'Ekspres preuzimanje u odabranoj qv prodavnici nažalost nije moguće',
        },
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: '{{ count }} komad u odabranoj qv prodavnici',
            other: '{{ count }} komada u odabranoj qv prodavnici',
          }),
          STOCK_LEVEL_CHECK_FAILED: notInChosenStore,
          NO_EXPRESS_PICKUP: 'Prikaz dostupnosti u qv-prodavnici nije moguć',
          ONLINE_ONLY: 'Nije dostupno u qv prodavnicama',
          NO_STORE_SELECTED: '<0>Proveriti dostupnost u qv prodavnici</0>',
          ERROR: 'Prikaz dostupnosti u qv prodavnici nije moguć',
          STORE_CLOSED_4EVER: 'Vaša qv-filijala je trajno zatvorena',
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
            one: 'Trenutno dostupan ({{ stockLevel }} komad) u <0>Vašoj qv drogeriji</0>',
            other: 'Trenutno dostupno ({{ stockLevel }} komada) u <0>Vašoj qv drogeriji</0>',
          }),
          STOCK_LEVEL_CHECK_FAILED: notInYourStore,
          ONLINE_ONLY: 'Dostupno samo online',
          NO_STORE_SELECTED: 'Proveriti dostupnost u <0>nekoj od qv prodavnica</0>',
          ERROR: 'Prikaz trenutno nije moguć',
          STORE_CLOSED_4EVER: '<0>Vaša qv prodavnica</0> je trajno zatvorena',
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
            CHECK_SUCCESSFUL: 'Ekspres preuzimanje od {{pickupDate}}, {{pickupTime}} časova',
            CHECK_FAILED: 'Ekspres preuzimanje nije moguće',
            EXPRESS_PICKUP_NOT_ALLOWED: 'Ekspres preuzimanje u odabranoj qv drogeriji nažalost nije moguće',
            EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED: pickupPaused,
            NO_STORE_SELECTED: 'Za ekspres preuzimanje molimo izaberite <0>qv drogeriju</0>',
            STORE_CLOSED_4EVER: 'Vaša qv prodavnica je trajno zatvorena',
            ERROR: tryLater,
          },
        },
      },
      onlineAvailability: {
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Isporuka u roku od {{lowerBound}} do {{upperBound}} radnih dana',
            CHECK_FAILED: 'Isporuka nije moguća',
            ERROR: tryLater,
          },
        },
      },
      expressDelivery: {
        descriptionLayer: { title: 'Ekspresna dostava', linkTitle: 'Više informacija o ekspresnoj dostavi' },
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Ekspresna dostava dana {{date}}, od {{from}} - {{to}} sati',
            CHECK_FAILED: 'Ekspresna dostava nije moguća',
            ERROR: tryLater,
            TITLE: 'Ekspresna dostava u qv prodavnici',
            ...noTour,
            MAXIMUM_ARTICLE_COUNT_EXCEEDED: 'Ekspresna dostava u qv prodavnici nije moguća',
            ...counted('MAXIMUM_ARTICLE_COUNT', {
              one: '(maks. {{ count }} komad)',
              other: '(maks. {{ count }} komada)',
            }),
            DATE_INFO: '{{ date }}, od {{ from }}h - {{ to }}h',
            DATE_TODAY: 'danas, od {{ from }} - {{ to }} časova',
            DATE_TOMORROW: 'sutra, od {{ from }} - {{ to }} časova',
            DATE_GIVEN: '{{ date }}, od {{ from }} - {{ to }} časova',
          },
        },
      },
    },
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Dostupan ({{ stockLevel }} komad) za brzo preuzimanje u qv prodavnici',
            other: 'Dostupno ({{ stockLevel }} komada) za brzo preuzimanje u qv prodavnici',
          }),
          STOCK_LEVEL_CHECK_FAILED: 'Nije dostupno za brzo preuzimanje u qv drogeriji',
          ONLINE_ONLY: 'Dostupno samo online',
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Dostupan samo {{ stockLevel }} komad za brzo preuzimanje u qv prodavnici',
            other: 'Dostupno samo {{ stockLevel }} komada za brzo preuzimanje u qv prodavnici',
          }),
          ...counted('PREDICTION_CHECK_FAILED', {
            one: 'Trenutno je dostupna mala količina ({{ stockLevel }} komad) za brzo preuzimanje u qv prodavnici',
            other: 'Trenutno je dostupna mala količina ({{ stockLevel }} komada) za brzo preuzimanje u qv prodavnici',
          }),
          NO_EXPRESS_PICKUP: 'Nije dostupno za ekspresno preuzimanje',
        },
      },
      onlineAvailability: {
        codes: {
          ...online,
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Dostupan samo {{ stockLevel }} komad online',
            other: 'Dostupno samo {{ stockLevel }} komada online',
          }),
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Dostupan ({{ stockLevel }} komad) za ekspresnu dostavu',
            other: 'Dostupno ({{ stockLevel }} komada) za ekspresnu dostavu',
          }),
          STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
          ONLINE_ONLY: notForDelivery,
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Dostupan samo {{ stockLevel }} komad za ekspresnu dostavu',
            other: 'Dostupno samo {{ stockLevel }} komada za ekspresnu dostavu',
          }),
          ...counted('PREDICTION_CHECK_FAILED', {
            one: 'Trenutno je dostupna mala količina ({{ stockLevel }} komad) za ekspresnu dostavu',
            other: 'Trenutno je dostupna mala količina ({{ stockLevel }} komada) za ekspresnu dostavu',
          }),
          NO_EXPRESS_DELIVERY: notForDelivery,
        },
      },
    },
  },
  mapsStoreAvailability: { changeStore: 'promeni qv prodavnicu' },
  'store-availability-filter': {
    selected: availableInStore,
    'not-selected': { store: { 'not-selected': 'Dostupno u mojoj <0>qv prodavnici</0>', selected: availableInStore } },
    'fallback-status': {
      NO_RESULTS_FOR_GIVEN_STORE:
        'Ovi proizvodi nisu dostupni na adresi {{storeAddress}}, <0>promeniti qv prodavnicu</0>',
      NO_RESULTS: 'Ovi proizvodi nisu dostupni ni u jednoj qv prodavnici',
    },
  },
};
