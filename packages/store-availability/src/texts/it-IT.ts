/*
 * Supplies the Italian availability messages as one object typed by AvailabilityTexts, so that a
 * required key left out is reported at compile time. Phrases used for several codes are constants,
 * grouped where possible into maps that the export spreads or references. Quantity texts go
 * through counted, mostly with a singular and a plural form, and land among the plain codes of the
 * same object. Where a spread and a written entry share a key, the later one wins, so the order
 * inside a codes block is part of its meaning.
 */
import { counted } from './compose';
import type { AvailabilityTexts } from './de-DE';

const tryLater = 'Purtroppo qualcosa è andato storto. Riprova più tardi.';
/**
 * Says "al momento" (at the moment), so it suits EMERGENCY_OFF and the temporary summary code;
 * CONSTANTLY_NOT_ALLOWED in buybox uses it as well. EXPRESS_PICKUP_NOT_ALLOWED in the summary
 * banner has its own sentence without that limit, so a change here does not reach it.
 */
const pickupNotOffered = 'Il ritiro express non è al momento disponibile nel punto vendita qv selezionato';
const notForPickup = 'Non disponibile per il ritiro express';
/**
 * Fills four codes of noDelivery and two of the summary hints. In the basic hints the
 * NO_EXPRESS_DELIVERY entry is replaced afterwards by nothingToShow, so a change here is not seen
 * for that code there.
 */
const notForDelivery = 'Non disponibile per la consegna express';
/**
 * Tied to STOCK_LEVEL_CHECK_FAILED, in noDelivery and in the summary hints. "Al momento" leaves
 * open that stock returns, which notForDelivery does not.
 */
const soldOutForDelivery = 'Al momento non disponibile per la consegna express';
/**
 * Reaches the customer only through noTour, and so shows up in buybox, basic and the summary
 * banner for two codes: DELIVERY_NOT_POSSIBLE and TEMP_DISABLED.
 */
const deliveryPaused = 'Consegna express al momento non possibile';
/**
 * Used only in the summary banner, for CHECK_FAILED and MAXIMUM_ARTICLE_COUNT_EXCEEDED. ERROR in
 * noDelivery has a similar but separate sentence, so the two must be edited one by one.
 */
const deliveryNotPossible = 'Consegna express non possibile';
/**
 * Buybox shows this both for a store without express pickup and for a failed lookup. It speaks
 * only of the display, so it makes no claim about the stock itself.
 */
const noStoreStock = 'Impossibile mostrare la disponibilità nel punto vendita qv';
const nothingToShow = 'Nessuna informazione disponibile';
/**
 * Two sentences, with the full stop after the address belonging to the text.
 * NO_RESULTS_FOR_GIVEN_STORE repeats the second sentence word for word in its own literal, so
 * rewording the link means editing both.
 */
const availableInStore = 'Disponibile in {{storeAddress}}. In alternativa, <0>modifica il tuo punto vendita qv</0>.';
const storeClosed = 'Il tuo punto vendita qv ha chiuso definitivamente';
/**
 * Meant for the basic hints, where stock and listing failures share it. Buybox has plain sentences
 * without the <0> pair, so using this constant there would bring in a tag which its other failure
 * texts of this kind do not have.
 */
const notInYourStore = 'Non disponibile nel <0>tuo punto vendita qv</0>';

/**
 * Serves buybox, basic and the summary hints. The first two hold the same object and not copies,
 * so treat it as read-only; the summary hints spread it before adding QUANTITY_CHECK_FAILED.
 */
const online = {
  PURCHASABLE: 'Disponibile online',
  NOT_PURCHASABLE: 'Al momento non disponibile online',
  NO_LONGER_PURCHASABLE: 'Non disponibile online',
};
/**
 * Must be declared before noDelivery, which spreads it at load time. A full tour has a text of its
 * own here, "già al completo" (already fully booked), so the customer can tell it from a pause in
 * buybox, basic and the summary banner alike.
 */
const noTour = {
  DELIVERY_NOT_POSSIBLE: deliveryPaused,
  TEMP_DISABLED: deliveryPaused,
  TOUR_CAPACITY_REACHED: 'Consegna express già al completo',
};
/**
 * Left without a type annotation, so a misspelt code here is not caught as an excess key:
 * TypeScript makes that check for keys written directly in the typed export, not for those that
 * arrive by spread.
 */
const noDelivery = {
  STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
  AVAILABILITY_CHECK_FAILED: notForDelivery,
  NO_EXPRESS_DELIVERY: notForDelivery,
  ONLINE_ONLY: notForDelivery,
  ERROR: 'Consegna express non disponibile',
  LISTING_CHECK_FAILED: notForDelivery,
  ...noTour,
};

/**
 * Singular and plural differ in the noun and often in the adjective: 1 gives "Disponibile (1
 * pezzo)", 4 gives "Disponibili (4 pezzi)", and 0 takes the plural form too. Change both forms
 * together. MAXIMUM_ARTICLE_COUNT passes one string because the abbreviation "pz." fits any
 * number. In the basic delivery hints NO_EXPRESS_DELIVERY stands after the noDelivery spread and
 * so shows nothingToShow; buybox has no such entry and keeps notForDelivery. The summary banner
 * spreads only noTour, which leaves its own ERROR text, tryLater, in force.
 */
export const itIT: AvailabilityTexts = {
  store: {
    availability: {
      banner: {
        warning:
          "A causa dell'elevata richiesta, la disponibilità nel tuo punto vendita qv può cambiare molto rapidamente.",
      },
    },
  },
  availabilitySummary: {
    description: {
      infoButtonTitle: 'Come funziona il ritiro express nel punto vendita qv',
      title: 'Ritiro express nel punto vendita qv',
    },
  },
  buybox: {
    hints: {
      onlineAvailability: {
        subText: 'Spedizione standard in {{lowerBound}}-{{upperBound}} giorni lavorativi',
        codes: online,
      },
      storeAvailability: {
        changeStore: '(modifica punto vendita qv)',
        subTextCodes: {
          IS_ALLOWED: 'Ritira già dopo 2 ore in un punto vendita qv',
          EMERGENCY_OFF: pickupNotOffered,
          CONSTANTLY_NOT_ALLOWED: pickupNotOffered,
        },
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: '{{ count }} pezzo nel punto vendita qv selezionato',
            other: '{{ count }} pezzi nel punto vendita qv selezionato',
          }),
          STOCK_LEVEL_CHECK_FAILED: 'Non disponibile nel punto vendita qv selezionato',
          NO_EXPRESS_PICKUP: noStoreStock,
          ONLINE_ONLY: 'Non disponibile nei punti vendita qv',
          NO_STORE_SELECTED: '<0>Verifica la disponibilità in un punto vendita qv</0>',
          ERROR: noStoreStock,
          STORE_CLOSED_4EVER: storeClosed,
          LISTING_CHECK_FAILED: 'Non disponibile nel tuo punto vendita qv',
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Consegna express possibile ({{ count }} pezzo)',
            other: 'Consegna express possibile ({{ count }} pezzi)',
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
            one: 'Al momento disponibile ({{ stockLevel }} pezzo) nel <0>tuo punto vendita qv</0>',
            other: 'Al momento disponibili ({{ stockLevel }} pezzi) nel <0>tuo punto vendita qv</0>',
          }),
          STOCK_LEVEL_CHECK_FAILED: notInYourStore,
          ONLINE_ONLY: 'Disponibile solo online',
          NO_STORE_SELECTED: 'Verifica la disponibilità in un <0>punto vendita qv</0>',
          ERROR: 'Al momento nessuna informazione disponibile',
          STORE_CLOSED_4EVER: '<0>Il tuo punto vendita qv</0> ha chiuso definitivamente',
          LISTING_CHECK_FAILED: notInYourStore,
          NO_EXPRESS_PICKUP: nothingToShow,
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Consegna express possibile ({{ stockLevel }} pezzo)',
            other: 'Consegna express possibile ({{ stockLevel }} pezzi)',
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
            CHECK_SUCCESSFUL: 'Ritiro express disponibile a partire dalle ore {{pickupTime}} del giorno {{pickupDate}}',
            CHECK_FAILED: 'Ritiro express non possibile',
            EXPRESS_PICKUP_NOT_ALLOWED: 'Purtroppo il ritiro express non è possibile nel punto vendita qv selezionato',
            EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED: pickupNotOffered,
            NO_STORE_SELECTED: 'Scegli un <0>punto vendita qv</0> per il ritiro express',
            STORE_CLOSED_4EVER: storeClosed,
            ERROR: tryLater,
          },
        },
      },
      onlineAvailability: {
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Consegna in {{lowerBound}}-{{upperBound}} giorni lavorativi',
            CHECK_FAILED: 'Consegna non possibile',
            ERROR: tryLater,
          },
        },
      },
      expressDelivery: {
        descriptionLayer: { title: 'Consegna express', linkTitle: 'Maggiori informazioni sulla consegna express' },
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Consegna express {{date}}, dalle {{from}} alle {{to}}',
            CHECK_FAILED: deliveryNotPossible,
            ERROR: tryLater,
            TITLE: 'Consegna express',
            ...noTour,
            MAXIMUM_ARTICLE_COUNT_EXCEEDED: deliveryNotPossible,
            ...counted('MAXIMUM_ARTICLE_COUNT', '(max. {{ count }} pz.)'),
            DATE_INFO: '{{date}}, dalle {{from}} alle {{to}}',
            DATE_TODAY: 'oggi, dalle {{from}} alle {{to}}',
            DATE_TOMORROW: 'domani, dalle {{from}} alle {{to}}',
            DATE_GIVEN: '{{date}}, dalle {{from}} alle {{to}}',
          },
        },
      },
    },
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Disponibile ({{ stockLevel }} pezzo) per il ritiro express',
            other: 'Disponibili ({{ stockLevel }} pezzi) per il ritiro express',
          }),
          STOCK_LEVEL_CHECK_FAILED: notForPickup,
          ONLINE_ONLY: 'Disponibile solo online',
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Solo {{ stockLevel }} pezzo disponibile per il ritiro express',
            other: 'Solo {{ stockLevel }} pezzi disponibili per il ritiro express',
          }),
          ...counted('PREDICTION_CHECK_FAILED', {
            one: 'Al momento solo {{ stockLevel }} pezzo disponibile per il ritiro express',
            other: 'Al momento solo pochi ({{ stockLevel }}) pezzi disponibili per il ritiro express',
          }),
          NO_EXPRESS_PICKUP: notForPickup,
        },
      },
      onlineAvailability: {
        codes: {
          ...online,
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Solo {{ stockLevel }} pezzo disponibile online',
            other: 'Solo {{ stockLevel }} pezzi disponibili online',
          }),
        },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', {
            one: 'Disponibile ({{ stockLevel }} pezzo) per la consegna express',
            other: 'Disponibili ({{ stockLevel }} pezzi) per la consegna express',
          }),
          STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
          ONLINE_ONLY: notForDelivery,
          ...counted('QUANTITY_CHECK_FAILED', {
            one: 'Solo {{ stockLevel }} pezzo disponibile per la consegna express',
            other: 'Solo {{ stockLevel }} pezzi disponibili per la consegna express',
          }),
          ...counted('PREDICTION_CHECK_FAILED', {
            one: 'Al momento solo {{ stockLevel }} pezzo disponibile per la consegna express',
            other: 'Al momento solo pochi ({{ stockLevel }}) pezzi disponibili per la consegna express',
          }),
          NO_EXPRESS_DELIVERY: notForDelivery,
        },
      },
    },
  },
  mapsStoreAvailability: { changeStore: 'Cambia punto vendita qv' },
  'store-availability-filter': {
    selected: availableInStore,
    'not-selected': {
      store: { 'not-selected': 'Disponibilità in un <0>punto vendita qv</0>', selected: availableInStore },
    },
    'fallback-status': {
      NO_RESULTS_FOR_GIVEN_STORE:
        'Questi prodotti non sono disponibili in {{storeAddress}}. In alternativa, <0>modifica il tuo punto vendita qv</0>.',
      NO_RESULTS: 'Questi prodotti non sono disponibili in nessun punto vendita qv',
    },
  },
};
