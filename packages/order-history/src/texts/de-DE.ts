/*
 * Holds the German wording of the order history and, through its shape, sets the keys that the
 * translations share. Nesting forms the key: the count label of the complaint summary is read as
 * order.complaint.summary.count. Many leaves are named after codes, and some keys are put together
 * at run time, such as order.parcelStatusHint followed by the hint, so a search for the full key
 * may find no use of a text that is needed. The Austrian bundle is built on this object, and
 * locales without a bundle of their own, such as mk-MK, read it as it stands.
 */
import type { Texts } from '@qv/core';
import { missingProducts } from './missing-products';
import { paymentBrands } from './payment-brands';

/**
 * Spread into today, tomorrow and other alike, so that a key made of day and kind of hint finds a
 * text in each of the three branches. The wording is the same whichever day was chosen: RETURNED
 * under today reads "Rückversand am {{date}}", just as under other. The date therefore has to be
 * supplied for these two even when the order falls on today or tomorrow, where ESTIMATED_PICKUP,
 * for example, does without one. A change here reaches all three branches, and the Austrian texts
 * as well, which inherit them.
 */
const pastHints = { FINISHED: 'Am {{date}}', RETURNED: 'Rückversand am {{date}}' };

/**
 * The sentence about unavailable products gets five keys from missingProducts, from
 * numberOfMissingProducts_one to _other; callers name the key without the ending and pass a count.
 * With only one and other given, two, few and many repeat other, so 3 reads "3 Produkte". The
 * singular can spell out "1" because German uses that form for 1 alone. In the complaint reasons,
 * JavaScript lists whole-number keys first and in ascending order: Object.keys yields '10', '30'
 * and so on up to '170', and no_reason last, although it is written first.
 */
export const deDE = {
  error: { barcode: 'Abholcode wird nicht angezeigt? Nutze bitte Deine Bestellnummer: {{orderId}}' },
  startPage: {
    heading: 'Meine Bestellungen',
    teaser: { heading: 'Alle meine Bestellungen auf einen Blick' },
    screenHeadline: 'Meine Einkäufe',
  },
  loggedOut: {
    title: 'Alle Online-Bestellungen im Überblick',
    benefit1: 'Online-Bestellungen einsehen und verwalten',
    benefit2: 'Sendung verfolgen',
    benefit3: 'Bestellte Produkte bequem wiederkaufen',
    login: 'Jetzt anmelden',
  },
  faqs: {
    header: 'Hast Du Fragen?',
    order: { title: 'Bestellung' },
    payment: { title: 'Zahlung' },
    shipping: { title: 'Lieferung & Versand' },
    return: { title: 'Rücksendung & Rückerstattung' },
  },
  order: {
    headline: 'Bestellung vom {{date}}',
    defaultDescription: 'Bestellt am {{date}}',
    orderId: 'Bestellnummer',
    totalAmount: 'Rechnungssumme',
    klarnaManagementLink: 'Zahlung verwalten über',
    giftCardLink: 'qv-Geschenkkarten-Wert abfragen',
    fixExchangeRate: 'Fester Wechselkurs:',
    invoiceAddress: 'Rechnungsadresse',
    deliveryAddress: 'Lieferadresse',
    scrollToDetails: 'Weitere Bestelldetails',
    state: {
      openForDelivery: 'Wird für Dich vorbereitet',
      sentToStore: 'Auf dem Weg in Deinen Markt',
      sentHome: 'Auf dem Weg zu Dir',
      readyForPickup: 'Für Dich zur Abholung bereit',
      pickedUp: 'Wurde von Dir abgeholt',
      delivered: 'Bei Dir angekommen',
      completelyReturned: 'Deine Bestellung wurde zurückgesendet',
      partiallyReturned: 'Deine Bestellung wurde teilweise zurückgesendet',
      returnedInStore: 'Von Dir im Markt zurückgegeben',
      canceledByQv: 'Deine Bestellung wurde storniert',
      userCancellationPending: 'Deine Stornierung wird geprüft',
      UNKNOWN: 'Unbekannt',
    },
    parcelStatusHint: {
      DELAYED: 'Kommt verzögert bei Dir an',
      DELAYED_PART: 'Auf dem Weg zu Dir',
      DESTROYED: 'Deine Bestellung ist beschädigt',
      DESTROYED_PART: 'Deine Bestellung ist teilweise beschädigt',
    },
    fulfillmentTimeHint: {
      today: {
        ESTIMATED_PICKUP: 'Voraussichtlich heute abholbar',
        ESTIMATED_EXPRESS_PICKUP: 'Heute ab {{date}} Uhr abholbar',
        PICKUP_UNTIL: 'Abholbar bis heute',
        ESTIMATED_DELIVERY: 'Voraussichtliche Lieferung heute',
        ESTIMATED_EXPRESS_DELIVERY: 'Lieferung heute {{date}}-{{untilDate}} Uhr',
        ...pastHints,
      },
      tomorrow: {
        ESTIMATED_PICKUP: 'Voraussichtlich morgen abholbar',
        ESTIMATED_EXPRESS_PICKUP: 'Morgen ab {{date}} Uhr abholbar',
        PICKUP_UNTIL: 'Abholbar bis morgen',
        ESTIMATED_DELIVERY: 'Voraussichtliche Lieferung morgen',
        ESTIMATED_EXPRESS_DELIVERY: 'Lieferung morgen {{date}}-{{untilDate}} Uhr',
        ...pastHints,
      },
      other: {
        ESTIMATED_PICKUP: 'Voraussichtlich abholbar am {{date}}',
        ESTIMATED_EXPRESS_PICKUP: 'Voraussichtlich abholbar am {{date}}',
        PICKUP_UNTIL: 'Abholbar bis {{date}}',
        ESTIMATED_DELIVERY: 'Voraussichtliche Lieferung am {{date}}',
        ESTIMATED_EXPRESS_DELIVERY: 'Voraussichtliche Lieferung am {{date}}',
        ...pastHints,
      },
    },
    packageInfo: {
      packagesSummaryCount: 'Deine Bestellung umfasst <0>1 Paket</0>',
      packagesSummaryMultiple: 'Deine Bestellung umfasst <0>mehrere Pakete</0>',
      furtherPackagesHint: 'Weitere Pakete sind in Bearbeitung.',
      packageHeadline: 'Paket {{number}}',
      trackingLink: 'Verfolge Dein Paket:',
      state: {
        SENT: 'Wurde versendet',
        IN_STORE: 'Im qv-Markt abholbar',
        SENT_STORE: 'Im qv-Markt abgeholt',
        IN_STORE_KUR: 'Bereit zur Auslieferung',
        SENT_STORE_KUR: 'Wird zugestellt',
        IN_DELIVERY: 'Bald bei Dir',
        DELIVERED: 'Zugestellt',
        DELAYED: 'Verzögert sich',
        RETURN_KEP: 'Beschädigt: Geht zurück',
        CLOSED: 'Wurde nicht abgeholt',
        UNKNOWN: 'Unbekannt',
      },
    },
    barcode: {
      header: 'Dein Abholcode:',
      info: {
        EMPTY:
          'Die Abholung ist während der <0>Öffnungszeiten Deines qv-Markts</0> möglich. Bitte wende Dich an einen Mitarbeitenden.',
        STANDARD: 'Die Abholung ist während der <0>Öffnungszeiten Deines qv-Markts</0> an der Abholstation möglich.',
        '24_7': 'Die Abholung ist rund um die Uhr an der Abholstation bei Deinem qv-Markt möglich.',
      },
    },
    products: { header: 'Bestellte Produkte' },
    notAvailableProducts: {
      header: 'Nicht verfügbar in Deiner Bestellung',
      missingProductsLink: 'Produkt(e) ansehen.',
      ...missingProducts({
        one: 'Leider war <0>1 Produkt</0> Deiner Bestellung <0>nicht verfügbar</0>.',
        other: 'Leider waren <0>{{count}} Produkte</0> Deiner Bestellung <0>nicht verfügbar</0>.',
      }),
    },
    paymentType: {
      ...paymentBrands,
      label: 'Zahlungsart',
      AKK: 'Kreditkarte',
      BAR: 'Barzahlung',
      BKM: 'Bankomat',
      DEB: 'Debit Card',
      GEK: 'qv-Geschenkkarte',
      HCO: 'Herstellercoupons',
      KAS: 'Zahlung in der Filiale',
      LAS: 'Lastschrift',
      MGS: 'Mitarbeitergutschein',
      NAC: 'Nachnahme',
      OBT: 'Online Bank Transfer',
      OFF: 'Rechnung',
      PMD: 'Sofortüberweisung',
      PYB: 'PAYBACK °Punkte',
      UNK: 'Unbekannt',
      VOK: 'Vorkasse',
    },
    openAmount: {
      label: 'Offener Betrag: {{amount}}',
      banner: {
        title: 'Zahlung steht noch aus.',
        description: 'Bitte überweise den offenen Betrag, damit Deine Bestellung bald bei Dir ankommt.',
      },
    },
    bankInfo: {
      recipient: 'Zahlungsempfänger',
      iban: 'IBAN',
      bic: 'BIC',
      usagePurpose: 'Verwendungszweck',
      copy: { success: '{{source}} wurde erfolgreich kopiert', error: '{{source}} konnte nicht kopiert werden' },
    },
    returnLabel: { header: 'Möchtest Du Produkte zurückgeben?' },
    button: {
      INVOICE: 'Rechnung als PDF',
      FISCALRECEIPT: 'Fiskalbon als PDF',
      RETURN: { link: 'Retourenetikett anfordern', label: 'Retourenschein als PDF' },
    },
    download: { INVOICE: 'Rechnung', FISCALRECEIPT: 'Fiskalbon', RETURN: 'Retourenschein' },
    cancellation: {
      link: 'Stornierung anfragen',
      layer: {
        header: 'Stornierung anfragen',
        content: {
          text1:
            'Wir bearbeiten Deine Bestellung schnellstmöglich. Deswegen können wir eine Stornierung nicht garantieren. Wir bitten um Dein Verständnis.',
          bullet1:
            'Wenn die <0>Stornierung</0> für Deine Bestellung <0>erfolgreich</0> ist, erhältst Du eine <0>Stornierungsbestätigung</0> per E-Mail.',
          bullet2:
            'Wenn die <0>Stornierung</0> für Deine Bestellung <0>nicht erfolgreich</0> ist, erhältst Du eine <0>Versandbestätigung</0> per E-Mail.',
          text2:
            'Bitte beachte, dass eingelöste Coupons nach der Stornierung einer Bestellung nicht wieder zur Verfügung stehen.',
        },
        footer: { nextStep: 'Weiter', button: 'Stornierung anfragen' },
      },
      reasonsHeader: 'Bitte wähle einen Stornierungsgrund.',
      reasons: {
        CXL001: 'Versandkosten zu hoch',
        CXL002: 'Falsche Lieferart ausgewählt',
        CXL003: 'Lieferung/Bereitstellung nicht rechtzeitig',
        CXL004: 'Ich möchte die Artikel lieber im qv-Markt kaufen',
        CXL005: 'Ich habe falsche Artikel ausgewählt',
        CXL006: 'Ich möchte weitere Artikel hinzufügen und neu bestellen',
        CXL007: 'Fehler in den persönlichen Daten (z.B. Lieferanschrift)',
        CXL008: 'Bestellung wurde versehentlich aufgegeben',
        CXL009: 'Falsche Zahlart gewählt',
        CXL010: 'Sonstiges',
      },
      notification: 'Die Stornierung Deiner Bestellung wird geprüft.',
      generalError: { mobile: 'Da ist etwas schief gelaufen. (Code {{code}})' },
    },
    complaint: {
      startComplaintPrompt: 'Ist etwas mit Deiner Bestellung nicht in Ordnung?',
      startComplaintLink: 'Produkte reklamieren',
      loadError: {
        headline: 'Entschuldigung...',
        text: 'Beim Laden der Seite ist ein Fehler aufgetreten. Bitte versuche es in einigen Minuten erneut.',
        button: 'Erneut laden',
      },
      notComplainable: {
        generalTitle: 'Deine Bestellung kannst Du hier aktuell nicht reklamieren.',
        generalHint: 'Wende Dich für weitere Hilfe an das ServiceCenter.',
      },
      contactSupportLink: 'Kontakt aufnehmen',
      selectComplaintType: {
        individualOrderProductsOption: 'Einzelne Produkte',
        entireOrderOption: 'Gesamte Bestellung',
      },
      entireOrder: {
        text: 'Bitte teile uns mit, warum Du Deine Bestellung reklamieren möchtest.',
        iconHint: 'Gesamte Bestellung reklamieren',
        reasons: {
          no_reason: 'Grund auswählen',
          '70': 'Sonstiges',
          '80': 'Kein Paket erhalten',
          '90': 'Falsches Paket erhalten',
          '96': 'Komplettes Paket beschädigt',
        },
      },
      individualProductsPrompt: 'Bitte teile uns mit, welche Produkte Du reklamieren möchtest.',
      reasons: {
        no_reason: 'Grund auswählen',
        '10': 'Beschädigt erhalten',
        '30': 'Falsches Produkt erhalten',
        '50': 'Fehlt',
        '60': 'Mindesthaltbarkeitsdatum abgelaufen',
        '70': 'Sonstiges',
        '140': 'Anders als abgebildet',
        '170': 'Qualität anders als erwartet',
      },
      missingReasonWarning: 'Bitte wähle den Grund für die Reklamation',
      continue: 'Weiter',
      summary: {
        headline: 'Passt alles?',
        text: 'Hier findest Du noch einmal alles zusammengefasst.',
        count: 'Menge: {{count}}',
        reason: 'Grund: {{reason}}',
        entireOrderComplaintReasonLabel: 'Grund:',
        backToSelection: 'Zurück zur Auswahl',
        reimbursementType: {
          prompt: 'Wie können wir Dir weiterhelfen?',
          refund: 'Rückerstattung vornehmen',
          replacementDelivery: 'Prüfung einer Ersatzlieferung',
          autoRefundHint: 'Nach Prüfung erstatten wir Dir den Betrag über Deine genutzte Zahlart zurück.',
          snowLabel: 'Kundenpräferenz:',
        },
        iban: { label: 'IBAN', error: 'Bitte gib eine gültige IBAN ein.' },
        personalId: {
          inputLabel: 'Bitte trage Deine PersonalID ein.',
          invalidInput:
            'Es dürfen nur Zahlen eingegeben werden. Bitte überprüfen Sie, ob Sie keinen Buchstaben oder Leerzeichen eingegeben haben.',
        },
        freetext: {
          freeTextHeadline: 'Wichtige Informationen ergänzen',
          explanationTextBanner:
            'Nutze das Feld, um uns z.B. im Schadensfall, bei Beeinträchtigung der Produktqualität oder bei unerwünschten Nebenwirkungen zusätzliche Informationen zukommen zu lassen.',
          placeholderTextField: 'Zusätzliche Informationen zur Reklamation',
        },
        freetextDescription: 'Möchtest Du uns noch etwas mitteilen?',
        error:
          'Beim Versenden der Reklamation ist ein Fehler aufgetreten. Bitte prüfe deine Internetverbindung und versuche es zu einem später Zeitpunkt nochmal.',
      },
      action: 'Ausgewählte Produkte reklamieren',
      finish: {
        headline: 'Vielen Dank!',
        text: 'Deine Angaben werden nun geprüft und wir melden uns schnellstmöglich per E-Mail bei Dir zurück.',
        button: 'Zurück zur Bestellung',
      },
    },
  },
};

/**
 * Derived from the object, so a key added, renamed or removed above changes the type at once and
 * there is no second list to keep in step. The object is deliberately not marked "as const" in
 * effect: its leaves have the type string rather than their exact German words, which is what
 * leaves room for the wording of another bundle. The Austrian bundle is declared with this type,
 * so the compiler compares its shape with the German one.
 */
export type OrderHistoryTexts = Texts<typeof deDE>;
