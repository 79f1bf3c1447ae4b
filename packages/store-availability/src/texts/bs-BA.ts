/*
 * Supplies the Bosnian wording for availability in a store, online and by express delivery. It is
 * built like the Bulgarian texts: shared sentences and groups of codes first, then a main and a
 * spare tree made from them, then the merge of the two into the exported value. The differences
 * lie in the language, with a third plural form where the grammar needs it, and in which codes
 * share a sentence. Double braces and numbered tags are markers that a change of wording must
 * leave intact.
 */
import { counted, mergeTexts } from './compose';
import type { AvailabilityTexts, SpareTexts } from './de-DE';

/**
 * An apology with the request to try again later. All three summary banners and the spare store
 * codes show it for `ERROR`, so it names neither pickup nor delivery.
 */
const tryLater = 'Nažalost, došlo je do greške. Molimo Vas da pokušate ponovo kasnije.';
/**
 * Stands in the summary hints for lacking stock and for a store without express pickup, and in
 * `spareTexts` for a failed availability check. It names no store, so it fits whichever one is
 * chosen.
 */
const notForPickup = 'Nije dostupno za ekspresno preuzimanje';
/**
 * The lasting form, without "trenutno" (at the moment). Through `noDelivery` it answers four
 * codes, among them `ONLINE_ONLY`, and the summary hints use it directly for
 * `NO_EXPRESS_DELIVERY`.
 */
const notForDelivery = 'Nije dostupno za ekspresnu dostavu';
/**
 * The passing form, for stock that has run out. Both `noDelivery` and the summary hints use it for
 * `STOCK_LEVEL_CHECK_FAILED`, so the code reads the same before and in the summary.
 */
const soldOutForDelivery = 'Trenutno nije dostupno za ekspresnu dostavu';
/**
 * Speaks of the delivery as such and not of an article. It is general enough to be the answer to
 * all codes in `noTour`, a full tour included.
 */
const deliveryPaused = 'Ekspresna dostava trenutno nije moguća';
/**
 * Differs from `deliveryPaused` by the missing "trenutno". The summary banner uses both: this one
 * for a failed check and too many articles, the other through `noTour`.
 */
const deliveryNotPossible = 'Ekspresna dostava nije moguća';
/**
 * Says that availability can't be displayed and leaves open whether there is stock. In `buybox` it
 * therefore covers an error and a store without express pickup, while lacking stock has a text of
 * its own.
 */
const noStoreStock = 'Prikaz dostupnosti u qv prodavnici nije moguć';
/**
 * Says only that a display isn't possible, naming neither store nor delivery. So it can serve the
 * store codes of `basic` and of the map, and also `NO_EXPRESS_DELIVERY` in `basic`.
 */
const nothingToShow = 'Prikaz nije moguć';
/**
 * The same with "trenutno", for `ERROR` in the store hints of `basic` and in both hint lists of
 * the map.
 */
const nothingToShowNow = 'Prikaz trenutno nije moguć';
/**
 * Appears in the filter in two states, with the filter selected and with only a store selected.
 * `storeAddress` has to be supplied in both, and the numbered tag has to enclose the words for
 * changing the store.
 */
const availableInStore = 'Dostupno na adresi {{storeAddress}}, <0>promijeni qv prodavnicu</0>';
/**
 * Shared by `buybox` and the summary banner, which show it as plain text. `basic` needs the
 * numbered tag around the store and so has its own version, and the map leaves out "your", as it
 * may speak of any store.
 */
const storeClosed = 'Vaša qv prodavnica je trajno zatvorena';
/**
 * Contains a numbered tag, so it belongs only where the tag is expected, as in the store hints of
 * `basic`. There it covers both lacking stock and an article that isn't listed; `buybox` has
 * untagged texts for these two.
 */
const notInYourStore = 'Nije dostupno u <0>Vašoj qv prodavnici</0>';

/**
 * One object for `buybox` and `basic`, which refer to it directly. The summary copies its entries
 * by a spread and adds the counted texts for `QUANTITY_CHECK_FAILED`, which thus stay out of the
 * other two.
 */
const online = {
  PURCHASABLE: 'Dostupno online',
  NOT_PURCHASABLE: 'Trenutno nije dostupno online',
  NO_LONGER_PURCHASABLE: 'Nije dostupno online',
};
/**
 * All three codes give the same sentence here, whereas the Bulgarian texts set a full tour apart.
 * The keys are still listed singly, because each is looked up by its own code and may get its own
 * wording without a change elsewhere.
 */
const noTour = {
  DELIVERY_NOT_POSSIBLE: deliveryPaused,
  TEMP_DISABLED: deliveryPaused,
  TOUR_CAPACITY_REACHED: deliveryPaused,
};
/**
 * No key of `noTour` occurs among the entries above it, so the place of that spread makes no
 * difference. It does where `basic` spreads this object: `NO_EXPRESS_DELIVERY` comes after it
 * there, and so `nothingToShow` replaces `notForDelivery`.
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
 * Bosnian plural rules know `one`, `few` and `other`. Most entries have no `few`, since the noun
 * is "komada" after 3 as after 5. It is given where the adjective changes too: 3 komada dostupna,
 * 5 komada dostupno. `one` isn't just the number 1, as 21 takes "komad" as well, so the number
 * must stay a placeholder in that form. The store hint in `basic` is alone in having a `zero`
 * form, and its `other` reads "komad/a" to fit either ending.
 */
const texts: AvailabilityTexts = {
  store: {
    availability: {
      banner: {
        warning: 'Zbog trenutno velike potražnje dostupnost u Vašoj qv prodavnici može se vrlo brzo promijeniti.',
      },
    },
  },
  availabilitySummary: {
    description: {
      infoButtonTitle: 'Kako funkcioniše ekspresno preuzimanje u qv prodavnici',
      title: 'Ekspresno preuzimanje u qv prodavnici',
    },
  },
  buybox: {
    hints: {
      onlineAvailability: {
        subText: 'Standardna dostava u roku od {{lowerBound}}-{{upperBound}} radnih dana',
        codes: online,
      },
      storeAvailability: {
        changeStore: '(Promijeniti qv prodavnicu)',
        subTextCodes: {
          IS_ALLOWED: 'spremno za preuzimanje u Vašoj qv prodavnici u roku od 90 minuta',
          EMERGENCY_OFF: 'Ekspres preuzimanje u odabranoj qv prodavnici trenutno nije moguće',
          CONSTANTLY_NOT_ALLOWED: 'Ekspres preuzimanje u odabranoj qv prodavnici nažalost nije moguće',
        },
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: '{{ count }} komad u odabranoj qv prodavnici',
            other: '{{ count }} komada u odabranoj qv prodavnici',
          }),
          STOCK_LEVEL_CHECK_FAILED: 'Nije dostupno',
          NO_EXPRESS_PICKUP: noStoreStock,
          ONLINE_ONLY: 'Nije dostupno u qv prodavnicama',
          NO_STORE_SELECTED: '<0>Provjeriti dostupnost u qv prodavnici</0>',
          ERROR: noStoreStock,
          STORE_CLOSED_4EVER: storeClosed,
          LISTING_CHECK_FAILED: 'Nije dostupno u odabranoj qv prodavnici',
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
            zero: 'Trenutno dostupno ({{ stockLevel }} komada) u <0>Vašoj qv prodavnici</0>',
            one: 'Trenutno dostupno ({{ stockLevel }} komad) u <0>Vašoj qv prodavnici</0>',
            other: 'Trenutno dostupno ({{ stockLevel }} komad/a) u <0>Vašoj qv prodavnici</0>',
          }),
          STOCK_LEVEL_CHECK_FAILED: notInYourStore,
          ONLINE_ONLY: 'Dostupno samo online',
          NO_STORE_SELECTED: 'Provjeriti dostupnost u <0>jednoj od qv prodavnica</0>',
          ERROR: nothingToShowNow,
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
            CHECK_SUCCESSFUL: 'Ekspresno preuzimanje od {{pickupDate}}, {{pickupTime}} sati',
            CHECK_FAILED: 'Ekspresno preuzimanje nije moguće',
            EXPRESS_PICKUP_NOT_ALLOWED: 'Ekspresno preuzimanje u odabranoj qv poslovnici nažalost nije moguće',
            EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED:
              'Ekspresno preuzimanje u odabranoj qv prodavnici trenutno nije moguće',
            NO_STORE_SELECTED: 'Za ekspresno preuzimanje molimo Vas da odaberete <0>qv poslovnicu</0>',
            STORE_CLOSED_4EVER: storeClosed,
            ERROR: tryLater,
          },
        },
      },
      onlineAvailability: {
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Dostava u roku od {{lowerBound}}-{{upperBound}} radnih dana',
            CHECK_FAILED: 'Dostava nije moguća',
            ERROR: tryLater,
          },
        },
      },
      expressDelivery: {
        descriptionLayer: { title: 'Brza dostava', linkTitle: 'Više informacija o ekspresnoj dostavi' },
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Ekspresna dostava: {{date}}, {{from}} - {{to}} sati',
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
            DATE_TODAY: 'danas, {{ from }} - {{ to }} sat',
            DATE_TOMORROW: 'sutra, {{ from }} - {{ to }} sat',
            DATE_GIVEN: '{{ date }}, {{ from }} - {{ to }} sat',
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
            one: 'Trenutno je dostupna mala količina ({{ stockLevel }} komad) za ekspresno preuzimanje',
            other: 'Trenutno je dostupna mala količina ({{ stockLevel }} komada) za ekspresno preuzimanje',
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
          ONLINE_ONLY: 'Proizvod je dostupan samo online',
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Samo {{ stockLevel }} komad dostupan za ekspresnu dostavu',
            few: 'Samo {{ stockLevel }} komada dostupna za ekspresnu dostavu',
            other: 'Samo {{ stockLevel }} komada dostupno za ekspresnu dostavu',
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
  mapsStoreAvailability: { changeStore: 'Promijeni qv poslovnicu' },
  'store-availability-filter': {
    selected: availableInStore,
    'not-selected': { store: { 'not-selected': 'Dostupno u mojoj <0>qv prodavnici</0>', selected: availableInStore } },
    'fallback-status': {
      NO_RESULTS_FOR_GIVEN_STORE:
        'Ovi proizvodi nisu dostupni na adresi {{storeAddress}}, <0>promijeni qv prodavnicu</0>',
      NO_RESULTS: 'Ovi proizvodi nisu dostupni ni u jednoj qv prodavnici',
    },
  },
};

/**
 * Adds keys beside those of `texts` and repeats none of its final ones, so neither tree overrides
 * the other. The store sub text is a single space: a string that counts as true in a condition but
 * shows no words, where the Bulgarian texts repeat the pickup promise. For `CHECK_FAILED` on the
 * map, verb and adjective both follow the number, hence a `few` form: 3 proizvoda nisu dostupna, 5
 * proizvoda nije dostupno. The summary sentence changes only the noun and does without.
 */
const spareTexts: SpareTexts = {
  store: { availability: { banner: { incident: 'Dostupnost proizvoda trenutno nije moguće prikazati.' } } },
  buybox: {
    hints: {
      storeAvailability: { subText: ' ', codes: { AVAILABILITY_CHECK_FAILED: noStoreStock } },
      expressDelivery: { subText: 'Naručite do 18 sati i preuzmite narudžbu istog dana' },
    },
  },
  basic: { hints: { storeAvailability: { codes: { AVAILABILITY_CHECK_FAILED: nothingToShow } } } },
  summary: {
    aggregateCheck: {
      storeAvailability: {
        codes: {
          CHECK_SUCCESSFUL: 'Naručite sada i preuzmite narudžbu od {{pickupDate}}, {{pickupTime}} sati',
          ...counted('CHECK_FAILED', {
            one: 'Ekspresno preuzimanje nije moguće. <0>Molimo Vas da prilagodite {{count}} proizvod prema napomeni.</0>',
            other:
              'Ekspresno preuzimanje nije moguće. <0>Molimo Vas da prilagodite {{count}} proizvoda prema napomenama.</0>',
          }),
          EXPRESS_PICKUP_NOT_ALLOWED:
            'Odabrana qv prodavnica ne nudi ekspresno preuzimanje. Molimo Vas da odaberete <0>qv prodavnicu</0> koja ga nudi.',
          NO_STORE_SELECTED: 'Molimo Vas da odaberete svoju <0>qv prodavnicu</0>',
          ERROR: tryLater,
        },
      },
    },
    hints: {
      furtherInformation: {
        removeProduct: 'Molimo Vas da uklonite proizvod',
        adjustAmount: 'Molimo Vas da prilagodite količinu',
        barelyAvailable: 'Proizvod bi mogao biti rasprodan dok pripremimo Vašu narudžbu.',
      },
      storeAvailability: { codes: { AVAILABILITY_CHECK_FAILED: notForPickup } },
      expressDelivery: { codes: { AVAILABILITY_CHECK_FAILED: notForDelivery } },
    },
  },
  mapsStoreAvailability: {
    selectStore: 'Odaberi qv prodavnicu',
    basic: {
      title: 'Provjera dostupnosti u qv prodavnici',
      hints: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Trenutno dostupno ({{stockLevel}} komad)',
            other: 'Trenutno dostupno ({{stockLevel}} komada)',
          }),
          STOCK_LEVEL_CHECK_FAILED: 'Trenutno nije dostupno',
          ERROR: nothingToShowNow,
          LISTING_CHECK_FAILED: 'Nije u asortimanu',
          STORE_CLOSED_4EVER: 'qv prodavnica je trajno zatvorena',
          AVAILABILITY_CHECK_FAILED: nothingToShow,
          NO_EXPRESS_PICKUP: nothingToShow,
          ONLINE_ONLY: 'Nije dostupno u qv prodavnicama',
        },
      },
    },
    summary: {
      title: 'Dostupnost proizvoda iz Vaše korpe u qv prodavnici',
      hints: {
        codes: {
          ...counted('CHECK_FAILED', {
            one: '{{checkFailedCount}} proizvod nije dostupan u qv prodavnici',
            few: '{{checkFailedCount}} proizvoda nisu dostupna u qv prodavnici',
            other: '{{checkFailedCount}} proizvoda nije dostupno u qv prodavnici',
          }),
          PREDICTION_CHECK_FAILED: 'Proizvodi su u qv prodavnici dostupni u malim količinama',
          CHECK_SUCCESSFUL: 'Svi proizvodi su dostupni u qv prodavnici',
          ERROR: nothingToShowNow,
          STORE_CLOSED_4EVER: 'qv prodavnica je trajno zatvorena',
        },
      },
    },
    'store-finder': { title: 'Odabir ili promjena qv prodavnice' },
  },
};

/**
 * Runs at load, after both trees exist. Being constants, they have to be declared above this line;
 * used earlier, they would throw.
 */
export const bsBA: AvailabilityTexts = mergeTexts(texts, spareTexts);
