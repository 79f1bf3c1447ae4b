/*
 * Lays the Austrian wordings over the complete German texts and exports the result as deAT. The
 * changes object follows the German structure but names only what differs, and mergeTexts takes
 * the rest, spare texts included, from deDE as the module loads. A new German text thus appears in
 * Austria at once and without a type error, so its form of address and its word for the store need
 * a look here.
 */
import { counted, mergeTexts } from './compose';
import { type AvailabilityTexts, deDE, type TextChanges } from './de-DE';

/**
 * Replaces the German sentence, which says "versuche", in each of the four places where it stands:
 * the three aggregateCheck banners and the store codes beside them. A further use in the German
 * texts would need an entry in changes as well.
 */
const tryLater = 'Leider ist etwas schief gegangen. Bitte versuchen Sie es zu einem späteren Zeitpunkt noch einmal.';
/**
 * Has to be set under both subText and IS_ALLOWED, because Germany uses its 2-hour promise in
 * both. Leaving one out would show Austrian customers two different pickup times.
 */
const pickupPromise = 'in 90 min. abholbereit verpackt in Ihrer qv Filiale';
/**
 * Used for EMERGENCY_OFF in the buybox and for the temporary refusal in the summary banner. The
 * German banner also mentions an exceeded maximum quantity there; the Austrian one gives only the
 * pause.
 */
const pickupPaused = 'Express-Abholung in der gewählten Filiale momentan nicht möglich';
/**
 * The lasting refusal, with "leider" in place of "momentan". The aggregateCheck codes have a
 * longer sentence for EXPRESS_PICKUP_NOT_ALLOWED that also asks the customer to choose another
 * store.
 */
const pickupNotOffered = 'Express-Abholung in der gewählten Filiale leider nicht möglich';
/**
 * Both selected texts of the filter take this, since replacing only one would leave "qv-Markt" in
 * the other.
 */
const availableInStore = 'Verfügbar in {{storeAddress}} <0>qv Filiale ändern</0>';

/** Austria says "Sie" and "Filiale" and has its own times; everything else reads as in Germany. */
const changes: TextChanges = {
  store: {
    availability: {
      banner: {
        incident:
          'Zur Verfügbarkeit des Produkts können wir momentan weder hier noch in den qv Filialen oder im Kundenservice Auskunft geben.',
        warning:
          'Wegen der aktuell hohen Nachfrage kann sich die Verfügbarkeit in Ihrer qv Filiale sehr schnell ändern.',
      },
    },
  },
  availabilitySummary: {
    description: {
      infoButtonTitle: 'So funktioniert die Express-Abholung in der qv Filiale',
      title: 'Express-Abholung in der qv Filiale',
    },
  },
  buybox: {
    hints: {
      storeAvailability: {
        changeStore: '(qv Filiale ändern)',
        subText: pickupPromise,
        subTextCodes: {
          IS_ALLOWED: pickupPromise,
          EMERGENCY_OFF: pickupPaused,
          CONSTANTLY_NOT_ALLOWED: pickupNotOffered,
        },
        codes: {
          ...counted('CHECK_SUCCESSFUL', '{{ count }} Stück in der gewählten Filiale'),
          STOCK_LEVEL_CHECK_FAILED: 'Nicht verfügbar',
          AVAILABILITY_CHECK_FAILED: 'Verfügbarkeit nicht abrufbar',
          NO_EXPRESS_PICKUP: 'Verfügbarkeit in der Filiale nicht abrufbar',
          ONLINE_ONLY: 'Nur online erhältlich',
          NO_STORE_SELECTED: '<0>Verfügbarkeit in einer qv Filiale prüfen</0>',
          ERROR: 'Verfügbarkeit in der Filiale momentan nicht abrufbar',
          STORE_CLOSED_4EVER: 'Ihre qv Filiale ist dauerhaft geschlossen',
          LISTING_CHECK_FAILED: 'In der gewählten Filiale nicht im Sortiment',
        },
      },
      expressDelivery: { subText: 'Bis 17 Uhr bestellen und noch am selben Tag erhalten' },
    },
  },
  basic: {
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Momentan verfügbar ({{ stockLevel }} Stück) in <0>Ihrer qv Filiale</0>'),
          STOCK_LEVEL_CHECK_FAILED: 'Nicht verfügbar in <0>Ihrer qv Filiale</0>',
          NO_STORE_SELECTED: 'Verfügbarkeit in <0>einer qv Filiale</0> prüfen',
          STORE_CLOSED_4EVER: '<0>Ihre qv Filiale</0> ist dauerhaft geschlossen',
          LISTING_CHECK_FAILED: 'In <0>Ihrer qv Filiale</0> nicht im Sortiment',
        },
      },
      expressDelivery: { codes: { NO_EXPRESS_DELIVERY: 'Express-Lieferung: Verfügbarkeit nicht abrufbar' } },
    },
  },
  summary: {
    aggregateCheck: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_FAILED', {
            one: 'Express-Abholung nicht möglich. <0>Bitte passen Sie {{count}} Produkt gemäß dem Hinweis an.</0>',
            other: 'Express-Abholung nicht möglich. <0>Bitte passen Sie {{count}} Produkte gemäß den Hinweisen an.</0>',
          }),
          EXPRESS_PICKUP_NOT_ALLOWED:
            'Die gewählte Filiale bietet keine Express-Abholung an. Bitte wählen Sie eine teilnehmende <0>qv Filiale</0>.',
          NO_STORE_SELECTED: 'Bitte wählen Sie Ihre <0>qv Filiale</0>',
          ERROR: tryLater,
        },
        banner: {
          codes: {
            EXPRESS_PICKUP_NOT_ALLOWED: pickupNotOffered,
            EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED: pickupPaused,
            NO_STORE_SELECTED: 'Bitte wählen Sie für die Express-Abholung <0>eine qv Filiale</0>',
            STORE_CLOSED_4EVER: 'Ihre qv Filiale ist dauerhaft geschlossen',
            ERROR: tryLater,
          },
        },
      },
      onlineAvailability: { banner: { codes: { ERROR: tryLater } } },
      expressDelivery: { banner: { codes: { ERROR: tryLater } } },
    },
    hints: {
      storeAvailability: {
        codes: { STOCK_LEVEL_CHECK_FAILED: 'Nicht verfügbar für Express-Abholung in Ihrer qv Filiale' },
      },
    },
  },
  mapsStoreAvailability: {
    changeStore: 'qv Filiale ändern',
    selectStore: 'qv Filiale wählen',
    basic: {
      title: 'Verfügbarkeit in Ihrer qv Filiale',
      hints: {
        codes: {
          STORE_CLOSED_4EVER: 'qv Filiale dauerhaft geschlossen',
          ONLINE_ONLY: 'Nicht in qv Filialen erhältlich',
        },
      },
    },
    summary: {
      title: 'Verfügbarkeit Ihres Warenkorbs in der qv Filiale',
      hints: {
        codes: {
          ...counted('CHECK_FAILED', {
            one: '{{checkFailedCount}} Produkt ist in der qv Filiale nicht verfügbar',
            other: '{{checkFailedCount}} Produkte sind in der qv Filiale nicht verfügbar',
          }),
          PREDICTION_CHECK_FAILED: 'Die Produkte sind in der qv Filiale in geringer Stückzahl verfügbar',
          CHECK_SUCCESSFUL: 'Alle Produkte sind in der qv Filiale verfügbar',
          STORE_CLOSED_4EVER: 'qv Filiale dauerhaft geschlossen',
        },
      },
    },
    'store-finder': { title: 'qv Filiale wählen oder ändern' },
  },
  'store-availability-filter': {
    selected: availableInStore,
    'not-selected': { store: { 'not-selected': 'Verfügbar in meiner <0>qv Filiale</0>', selected: availableInStore } },
    'fallback-status': {
      NO_RESULTS_FOR_GIVEN_STORE: 'Diese Produkte sind in {{storeAddress}} nicht verfügbar, <0>qv Filiale ändern</0>',
      NO_RESULTS: 'Diese Produkte sind in keiner qv Filiale verfügbar',
    },
  },
};

/**
 * The second argument wins, so changes has to come second. In the buybox, expressDelivery names
 * only subText: Austria gets "Bis 17 Uhr" there and keeps the German codes. Counted texts are
 * replaced whole, because counted writes all six keys even from one and other; naming just
 * CHECK_FAILED_other would leave the German wording in the remaining five. Groups on the way to a
 * change are copied, so deDE stays as it was, but untouched groups are the same objects in both
 * locales and mustn't be altered at run time.
 */
export const deAT: AvailabilityTexts = mergeTexts(deDE, changes);
