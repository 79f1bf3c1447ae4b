/*
 * Holds the German texts and, through them, the structure that the other locales are checked
 * against. The texts are split into those a locale must have and those it may leave out; deDE
 * joins both, and the types at the end are derived from the two objects rather than written by
 * hand. A key added to the required texts therefore breaks the Czech locale until it is
 * translated, while Austria inherits the German wording. German nouns after a number often stay
 * the same, as in "1 Stück" and "5 Stück", so many counted texts need just one string.
 */
import { counted, mergeTexts } from './compose';

/**
 * Informal, like the other German texts that address the customer. Austria replaces it wherever it
 * is used, so rewording it affects Germany alone.
 */
const tryLater = 'Leider ist etwas schief gegangen. Bitte versuche es zu einem späteren Zeitpunkt noch einmal.';
/**
 * Stands under IS_ALLOWED in the required texts and under subText in the spare ones, so the
 * promised time is kept in one place for both.
 */
const pickupPromise = 'in 2 Std. abholbereit verpackt in Deinem qv-Markt';
/**
 * For a store that doesn't offer express pickup at all. The temporary case is written out where it
 * is used, because the buybox and the summary banner word it differently.
 */
const pickupNotOffered = 'Express-Abholung im gewählten Markt leider nicht möglich';
/**
 * Three store codes of the summary hints share this. Austria rewords only
 * STOCK_LEVEL_CHECK_FAILED, so a change here still reaches it through NO_EXPRESS_PICKUP and
 * AVAILABILITY_CHECK_FAILED.
 */
const notForPickup = 'Nicht verfügbar für Express-Abholung';
/**
 * The general refusal for delivery, also used for ONLINE_ONLY. It names no reason and no time,
 * which is why a mere lack of stock gets soldOutForDelivery instead.
 */
const notForDelivery = 'Nicht verfügbar für Express-Lieferung';
/**
 * Reserved for STOCK_LEVEL_CHECK_FAILED; "Momentan" tells the customer that the product may come
 * back.
 */
const soldOutForDelivery = 'Momentan nicht verfügbar für Express-Lieferung';
/**
 * Says "Markt", so Austria replaces it under all three buybox codes that use it.
 */
const noStoreStock = 'Verfügbarkeit im Markt nicht abrufbar';
/**
 * "Vor Ort" avoids the word for the store, which differs between Germany and Austria, so Austria
 * can take this over unchanged. Writing "Markt" here would carry the German word into the Austrian
 * texts.
 */
const nothingToShow = 'Verfügbarkeit vor Ort nicht abrufbar';
/**
 * Goes with ERROR, where trying again may help, and is likewise neutral enough for Austria to
 * inherit.
 */
const nothingToShowNow = 'Verfügbarkeit vor Ort momentan nicht abrufbar';
/**
 * Used for ONLINE_ONLY in the buybox and in the spare store search hints. The basic and summary
 * hints say "Nur online erhältlich" for the same code, so they don't follow a change made here.
 */
const notInStores = 'Nicht in qv-Märkten erhältlich';
/**
 * The filter shows it in two branches. {{storeAddress}} and the <0> pair have to survive any
 * rewording, as the types treat the whole as an ordinary string.
 */
const availableInStore = 'Verfügbar in {{storeAddress}}, <0>qv-Markt ändern</0>';

/**
 * Referenced as it is by the buybox and basic hints and spread into the summary hints. Austria has
 * no wording of its own for these codes and ends up holding the same object, so it has to be
 * treated as read-only.
 */
const online = {
  PURCHASABLE: 'Online verfügbar',
  NOT_PURCHASABLE: 'Momentan online nicht verfügbar',
  NO_LONGER_PURCHASABLE: 'Online nicht verfügbar',
};
/**
 * Shared by the delivery banner of the summary and by noDelivery. Only TOUR_CAPACITY_REACHED has a
 * sentence of its own; the other two codes read alike to the customer but remain separate keys, so
 * a locale can tell them apart.
 */
const noTour = {
  DELIVERY_NOT_POSSIBLE: 'Express-Lieferung momentan nicht möglich',
  TEMP_DISABLED: 'Express-Lieferung momentan nicht möglich',
  TOUR_CAPACITY_REACHED: 'Express-Lieferung bereits ausgebucht',
};
/**
 * Spread into the buybox and basic hints next to their CHECK_SUCCESSFUL forms, which differ in the
 * placeholder: count in the first, stockLevel in the second. No key occurs twice here; if one of
 * the noTour codes were also listed above, the spread at the end would win.
 */
const noDelivery = {
  STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
  AVAILABILITY_CHECK_FAILED: notForDelivery,
  NO_EXPRESS_DELIVERY: notForDelivery,
  ONLINE_ONLY: notForDelivery,
  ERROR: 'Express-Lieferung: Verfügbarkeit momentan nicht abrufbar',
  LISTING_CHECK_FAILED: notForDelivery,
  ...noTour,
};

/** What every locale must have. "buybox" is the product page, "basic" the tile, "summary" the cart. */
export const requiredTexts = {
  store: {
    availability: {
      banner: {
        warning: 'Wegen der aktuell hohen Nachfrage kann sich die Verfügbarkeit in Ihrem qv-Markt sehr schnell ändern.',
      },
    },
  },
  availabilitySummary: {
    description: {
      infoButtonTitle: 'So funktioniert die Express-Abholung im qv-Markt',
      title: 'Express-Abholung im qv-Markt',
    },
  },
  buybox: {
    hints: {
      onlineAvailability: { subText: 'Standardversand in {{lowerBound}}-{{upperBound}} Werktagen', codes: online },
      storeAvailability: {
        changeStore: 'qv-Markt ändern',
        subTextCodes: {
          IS_ALLOWED: pickupPromise,
          EMERGENCY_OFF: 'Express-Abholung im gewählten Markt momentan nicht möglich',
          CONSTANTLY_NOT_ALLOWED: pickupNotOffered,
        },
        codes: {
          ...counted('CHECK_SUCCESSFUL', '{{ count }} Stück im gewählten Markt'),
          STOCK_LEVEL_CHECK_FAILED: 'Im gewählten Markt nicht verfügbar',
          NO_EXPRESS_PICKUP: noStoreStock,
          ONLINE_ONLY: notInStores,
          NO_STORE_SELECTED: '<0>Verfügbarkeit in einem qv-Markt prüfen</0>',
          ERROR: noStoreStock,
          STORE_CLOSED_4EVER: 'Dein qv-Markt ist dauerhaft geschlossen',
          LISTING_CHECK_FAILED: 'Im gewählten Markt nicht im Sortiment',
        },
      },
      expressDelivery: {
        codes: { ...counted('CHECK_SUCCESSFUL', 'Express-Lieferung möglich ({{ count }} Stück)'), ...noDelivery },
      },
    },
  },
  basic: {
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Momentan verfügbar ({{ stockLevel }} Stück) in <0>Deinem qv-Markt</0>'),
          STOCK_LEVEL_CHECK_FAILED: 'Nicht verfügbar in <0>Deinem qv-Markt</0>',
          ONLINE_ONLY: 'Nur online erhältlich',
          NO_STORE_SELECTED: '<0>Verfügbarkeit in einem qv-Markt prüfen</0>',
          ERROR: nothingToShowNow,
          STORE_CLOSED_4EVER: '<0>Dein qv-Markt</0> ist dauerhaft geschlossen',
          LISTING_CHECK_FAILED: 'In <0>Deinem qv-Markt</0> nicht im Sortiment',
          NO_EXPRESS_PICKUP: nothingToShow,
        },
      },
      expressDelivery: {
        codes: { ...counted('CHECK_SUCCESSFUL', 'Express-Lieferung möglich ({{ stockLevel }} Stück)'), ...noDelivery },
      },
      onlineAvailability: { codes: online },
    },
  },
  summary: {
    aggregateCheck: {
      storeAvailability: {
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Express-Abholung ab {{pickupDate}}, {{pickupTime}} Uhr',
            CHECK_FAILED: 'Express-Abholung nicht möglich',
            EXPRESS_PICKUP_NOT_ALLOWED: pickupNotOffered,
            EXPRESS_PICKUP_TEMPORARILY_NOT_ALLOWED:
              'Express-Abholung im gewählten Markt momentan nicht möglich oder maximale Stückzahl überschritten',
            NO_STORE_SELECTED: 'Bitte wähle für die Express-Abholung <0>einen qv-Markt</0>',
            STORE_CLOSED_4EVER: 'Dein qv-Markt ist dauerhaft geschlossen',
            ERROR: tryLater,
          },
        },
      },
      onlineAvailability: {
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Lieferung in {{lowerBound}}-{{upperBound}} Werktagen',
            CHECK_FAILED: 'Lieferung nicht möglich',
            ERROR: tryLater,
          },
        },
      },
      expressDelivery: {
        descriptionLayer: { title: 'Express-Lieferung', linkTitle: 'Mehr Informationen zur Express-Lieferung' },
        banner: {
          codes: {
            CHECK_SUCCESSFUL: 'Express-Lieferung am {{date}}, {{from}} - {{to}} Uhr',
            CHECK_FAILED: 'Express-Lieferung nicht möglich',
            ERROR: tryLater,
            TITLE: 'Express-Lieferung',
            ...noTour,
            MAXIMUM_ARTICLE_COUNT_EXCEEDED: 'Express-Lieferung nicht möglich',
            ...counted('MAXIMUM_ARTICLE_COUNT', '(max. {{ count }} Stück)'),
            DATE_INFO: '{{ date }}, {{ from }} - {{ to }} Uhr',
            DATE_TODAY: 'heute, {{ from }} - {{ to }} Uhr',
            DATE_TOMORROW: 'morgen, {{ from }} - {{ to }} Uhr',
            DATE_GIVEN: '{{ date }}, {{ from }} - {{ to }} Uhr',
          },
        },
      },
    },
    hints: {
      storeAvailability: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Verfügbar ({{ stockLevel }} Stück) für Express-Abholung'),
          STOCK_LEVEL_CHECK_FAILED: notForPickup,
          ONLINE_ONLY: 'Nur online erhältlich',
          ...counted('QUANTITY_CHECK_FAILED', 'Nur {{ stockLevel }} Stück verfügbar für Express-Abholung'),
          ...counted(
            'PREDICTION_CHECK_FAILED',
            'Momentan nur wenige ({{ stockLevel }} Stück) verfügbar für Express-Abholung',
          ),
          NO_EXPRESS_PICKUP: notForPickup,
        },
      },
      onlineAvailability: {
        codes: { ...online, ...counted('QUANTITY_CHECK_FAILED', 'Nur {{ stockLevel }} Stück online verfügbar') },
      },
      expressDelivery: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Verfügbar ({{ stockLevel }} Stück) für Express-Lieferung'),
          STOCK_LEVEL_CHECK_FAILED: soldOutForDelivery,
          ONLINE_ONLY: notForDelivery,
          ...counted('QUANTITY_CHECK_FAILED', 'Nur {{ stockLevel }} Stück verfügbar für Express-Lieferung'),
          ...counted(
            'PREDICTION_CHECK_FAILED',
            'Momentan nur wenige ({{ stockLevel }} Stück) verfügbar für Express-Lieferung',
          ),
          NO_EXPRESS_DELIVERY: notForDelivery,
        },
      },
    },
  },
  mapsStoreAvailability: { changeStore: 'qv-Markt ändern' },
  'store-availability-filter': {
    selected: availableInStore,
    'not-selected': {
      store: { 'not-selected': 'Verfügbarkeit in einem <0>qv-Markt</0> prüfen', selected: availableInStore },
    },
    'fallback-status': {
      NO_RESULTS_FOR_GIVEN_STORE: 'Diese Produkte sind in {{storeAddress}} nicht verfügbar, <0>qv-Markt ändern</0>',
      NO_RESULTS: 'Diese Produkte sind in keinem qv-Markt verfügbar',
    },
  },
};

/** Texts that no view shows yet; a locale may leave them out. */
const spareTexts = {
  store: {
    availability: {
      banner: {
        incident:
          'Zur Verfügbarkeit des Produkts können wir momentan weder hier noch in den qv-Märkten oder im qv-ServiceCenter Auskunft geben.',
      },
    },
  },
  buybox: {
    hints: {
      storeAvailability: { subText: pickupPromise, codes: { AVAILABILITY_CHECK_FAILED: noStoreStock } },
      expressDelivery: { subText: 'Bis 18 Uhr bestellen und noch am selben Tag erhalten' },
    },
  },
  basic: { hints: { storeAvailability: { codes: { AVAILABILITY_CHECK_FAILED: nothingToShow } } } },
  summary: {
    aggregateCheck: {
      storeAvailability: {
        codes: {
          CHECK_SUCCESSFUL: 'Jetzt bestellen und ab {{pickupDate}}, {{pickupTime}} Uhr abholen',
          ...counted('CHECK_FAILED', {
            one: 'Express-Abholung nicht möglich. <0>Bitte passe {{count}} Produkt gemäß dem Hinweis an.</0>',
            other: 'Express-Abholung nicht möglich. <0>Bitte passe {{count}} Produkte gemäß den Hinweisen an.</0>',
          }),
          EXPRESS_PICKUP_NOT_ALLOWED:
            'Der gewählte Markt bietet keine Express-Abholung an. Bitte wähle einen teilnehmenden <0>qv-Markt</0>.',
          NO_STORE_SELECTED: 'Bitte wähle Deinen <0>qv-Markt</0>',
          ERROR: tryLater,
        },
      },
    },
    hints: {
      furtherInformation: {
        removeProduct: 'Bitte Produkt entfernen',
        adjustAmount: 'Bitte Menge anpassen',
        barelyAvailable: 'Das Produkt könnte vergriffen sein, bis die Bestellung zusammengestellt wird.',
      },
      storeAvailability: { codes: { AVAILABILITY_CHECK_FAILED: notForPickup } },
      expressDelivery: { codes: { AVAILABILITY_CHECK_FAILED: notForDelivery } },
    },
  },
  mapsStoreAvailability: {
    selectStore: 'qv-Markt wählen',
    basic: {
      title: 'Verfügbarkeit in einem qv-Markt prüfen',
      hints: {
        codes: {
          ...counted('CHECK_SUCCESSFUL', 'Momentan verfügbar ({{stockLevel}} Stück)'),
          STOCK_LEVEL_CHECK_FAILED: 'Momentan nicht verfügbar',
          ERROR: nothingToShowNow,
          LISTING_CHECK_FAILED: 'Nicht im Sortiment',
          STORE_CLOSED_4EVER: 'qv-Markt dauerhaft geschlossen',
          AVAILABILITY_CHECK_FAILED: nothingToShow,
          NO_EXPRESS_PICKUP: nothingToShow,
          ONLINE_ONLY: notInStores,
        },
      },
    },
    summary: {
      title: 'Verfügbarkeit Deines Warenkorbs im qv-Markt',
      hints: {
        codes: {
          ...counted('CHECK_FAILED', {
            one: '{{checkFailedCount}} Produkt ist im qv-Markt nicht verfügbar',
            other: '{{checkFailedCount}} Produkte sind im qv-Markt nicht verfügbar',
          }),
          PREDICTION_CHECK_FAILED: 'Die Produkte sind im qv-Markt in geringer Stückzahl verfügbar',
          CHECK_SUCCESSFUL: 'Alle Produkte sind im qv-Markt verfügbar',
          ERROR: nothingToShowNow,
          STORE_CLOSED_4EVER: 'qv-Markt dauerhaft geschlossen',
        },
      },
    },
    'store-finder': { title: 'qv-Markt wählen oder ändern' },
  },
};

/**
 * Left without a type annotation so that the spare texts stay known as present: reading one from
 * deDE needs no check for undefined, unlike reading it through AvailabilityTexts. TextChanges is
 * taken from this constant, which lets a locale reword required and spare texts in one object.
 */
export const deDE = mergeTexts(requiredTexts, spareTexts);

/**
 * Makes the keys optional at every depth, since Partial would loosen only the outermost level. A
 * locale can then name store.availability.banner.incident and nothing else. Texts become plain
 * string, so any wording fits, but a group can't be replaced by a string or the reverse.
 * mergeTexts depends on that: where the base has a group, it goes on into the new value as a group
 * too.
 */
type Some<Group> = { [Key in keyof Group]?: Group[Key] extends string ? string : Some<Group[Key]> };
/**
 * Not wrapped in Some, so a locale that declares its spare texts with this type has to give all of
 * them. A text added to the German object then shows up as a type error there.
 */
export type SpareTexts = typeof spareTexts;
/**
 * The intersection keeps the strict side: banner.warning must be there and banner.incident may be
 * missing, though both sit in the same group. Code that reads a spare text through this type has
 * to allow for undefined, and for groups that are entirely spare, such as furtherInformation,
 * already at the group. To make a spare text compulsory, move it into requiredTexts; the type
 * follows by itself.
 */
export type AvailabilityTexts = typeof requiredTexts & Some<SpareTexts>;
/** What a locale words otherwise than Germany. */
export type TextChanges = Some<typeof deDE>;
