/*
 * Builds the Austrian texts by laying differing wordings over the German ones: customers are
 * addressed as "Sie" instead of "Du", and the shop is a "Filiale" instead of a "Markt". Spreading
 * copies one level only, so each branch that differs in part is spread again at its own depth. The
 * spread comes first and the Austrian words after it, because the later key wins. A text added to
 * a spread German branch therefore appears here by itself, in the informal wording if it addresses
 * the customer, until it gets an override.
 */
import { deDE, type OrderHistoryTexts } from './de-DE';
import { missingProducts } from './missing-products';

// What addresses nobody and names no shop reads as in Germany.
const { order } = deDE;
/**
 * These names point at the German objects themselves, not at copies. They are only read and spread
 * below; assigning to a key of one of them would change the texts for Germany too. Without these
 * spreads a branch would shrink to its overrides: fulfillmentTimeHint, for example, changes only
 * PICKUP_UNTIL of tomorrow and takes today, other and the remaining hints for tomorrow from the
 * German bundle.
 */
const { fulfillmentTimeHint, packageInfo, cancellation, complaint } = order;
/**
 * Taken out separately because its own branches reimbursementType, iban, personalId and freetext
 * each need another spread. For iban only the error changes; the label "IBAN" comes from the
 * German branch and would be lost if the object were written without the spread.
 */
const { summary } = complaint;

/**
 * Some branches are written out whole, without a spread: error, parcelStatusHint, barcode,
 * returnLabel, the content of the cancellation layer and notComplainable. A key added to the
 * German side of these doesn't arrive here by itself. Placeholders such as {{orderId}} and the tag
 * <0> must keep their German names, since the same code fills them. A few texts differ in
 * substance, not just in tone: finish.text promises 15 % off the next purchase, valid for 90 days,
 * and notComplainable.generalHint says that complaints about the order have already come in.
 */
export const deAT: OrderHistoryTexts = {
  ...deDE,
  error: { barcode: 'Abholcode wird nicht angezeigt? Nutzen Sie bitte Ihre Bestellnummer: {{orderId}}' },
  faqs: { ...deDE.faqs, header: 'Haben Sie Fragen?' },
  order: {
    ...order,
    giftCardLink: 'Wert der qv Geschenkkarte abfragen',
    state: {
      ...order.state,
      openForDelivery: 'Wird für Sie vorbereitet',
      sentToStore: 'Auf dem Weg zu Ihrer Filiale',
      sentHome: 'Auf dem Weg zu Ihnen',
      readyForPickup: 'Für Sie zur Abholung bereit',
      pickedUp: 'Wurde von Ihnen abgeholt',
      delivered: 'Bei Ihnen angekommen',
      completelyReturned: 'Ihre Bestellung wurde zurückgesendet',
      partiallyReturned: 'Ihre Bestellung wurde teilweise zurückgesendet',
      returnedInStore: 'Von Ihnen in der Filiale zurückgegeben',
      canceledByQv: 'Ihre Bestellung wurde storniert',
      userCancellationPending: 'Ihre Stornierung wird geprüft',
    },
    parcelStatusHint: {
      DELAYED: 'Kommt verzögert bei Ihnen an',
      DELAYED_PART: 'Auf dem Weg zu Ihnen',
      DESTROYED: 'Ihre Bestellung ist beschädigt',
      DESTROYED_PART: 'Ihre Bestellung ist teilweise beschädigt',
    },
    fulfillmentTimeHint: {
      ...fulfillmentTimeHint,
      tomorrow: { ...fulfillmentTimeHint.tomorrow, PICKUP_UNTIL: 'Bis morgen abholbar' },
    },
    packageInfo: {
      ...packageInfo,
      packagesSummaryCount: 'Ihre Bestellung umfasst <0>1 Paket</0>',
      packagesSummaryMultiple: 'Ihre Bestellung umfasst <0>mehrere Pakete</0>',
      trackingLink: 'Verfolgen Sie Ihr Paket:',
      state: {
        ...packageInfo.state,
        IN_STORE: 'In der qv Filiale abholbar',
        SENT_STORE: 'In der qv Filiale abgeholt',
        IN_DELIVERY: 'Bald bei Ihnen',
      },
    },
    barcode: {
      header: 'Ihr Abholcode:',
      info: {
        EMPTY:
          'Die Abholung ist während der Öffnungszeiten <0>Ihrer qv Filiale</0> möglich. Bitte wenden Sie sich an einen Mitarbeitenden.',
        STANDARD: 'Die Abholung ist während der Öffnungszeiten <0>Ihrer qv Filiale</0> an der Abholstation möglich.',
        '24_7': 'Die Abholung ist rund um die Uhr an der Abholstation bei Ihrer qv Filiale möglich.',
      },
    },
    notAvailableProducts: {
      ...order.notAvailableProducts,
      header: 'Nicht verfügbar in Ihrer Bestellung',
      ...missingProducts({
        one: 'Leider war <0>1 Produkt</0> Ihrer Bestellung <0>nicht verfügbar</0>.',
        other: 'Leider waren <0>{{count}} Produkte</0> Ihrer Bestellung <0>nicht verfügbar</0>.',
      }),
    },
    paymentType: { ...order.paymentType, GEK: 'qv Geschenkkarte', PDR: 'Paydirekt', PYB: 'PAYBACK' },
    openAmount: {
      ...order.openAmount,
      banner: {
        ...order.openAmount.banner,
        description: 'Bitte überweisen Sie den offenen Betrag, damit Ihre Bestellung bald bei Ihnen ankommt.',
      },
    },
    returnLabel: { header: 'Möchten Sie Produkte zurückgeben?' },
    cancellation: {
      ...cancellation,
      layer: {
        ...cancellation.layer,
        content: {
          text1:
            'Da wir Ihre Bestellung so rasch wie möglich bearbeiten, können wir eine Stornierung nicht garantieren. Wir bitten um Ihr Verständnis.',
          bullet1:
            'Wenn die <0>Stornierung</0> Ihrer Bestellung <0>erfolgreich</0> ist, erhalten Sie eine <0>Stornierungsbestätigung</0> per E-Mail.',
          bullet2:
            'Wenn die <0>Stornierung</0> Ihrer Bestellung <0>nicht erfolgreich</0> ist, erhalten Sie eine <0>Versandbestätigung</0> per E-Mail.',
          text2:
            'Bitte beachten Sie, dass eingelöste Coupons nach einer Stornierung nicht noch einmal verwendet werden können.',
        },
      },
      reasonsHeader: 'Bitte wählen Sie einen Stornierungsgrund.',
      reasons: {
        ...cancellation.reasons,
        CXL003: 'Lieferung wird zu spät ankommen',
        CXL004: 'Ich möchte die Artikel lieber in einer qv Filiale kaufen',
      },
      notification: 'Die Stornierung Ihrer Bestellung wird geprüft.',
    },
    complaint: {
      ...complaint,
      startComplaintPrompt: 'Ist etwas mit Ihrer Bestellung nicht in Ordnung?',
      loadError: {
        ...complaint.loadError,
        text: 'Beim Laden der Seite ist ein Fehler aufgetreten. Bitte versuchen Sie es in einigen Minuten erneut.',
      },
      notComplainable: {
        generalTitle: 'Ihre Bestellung können Sie hier aktuell nicht reklamieren.',
        generalHint:
          'Zu dieser Bestellung sind bereits Reklamationen bei uns eingelangt. Für weitere Hilfe wenden Sie sich bitte an unser Kundenservice.',
      },
      entireOrder: {
        ...complaint.entireOrder,
        text: 'Bitte teilen Sie uns mit, warum Sie Ihre Bestellung reklamieren möchten.',
      },
      individualProductsPrompt: 'Bitte teilen Sie uns mit, welche Produkte Sie reklamieren möchten.',
      missingReasonWarning: 'Bitte wählen Sie den Grund für die Reklamation',
      summary: {
        ...summary,
        text: 'Hier finden Sie noch einmal alles zusammengefasst.',
        reimbursementType: {
          ...summary.reimbursementType,
          prompt: 'Wie können wir Ihnen weiterhelfen?',
          autoRefundHint: 'Nach Prüfung erstatten wir Ihnen den Betrag über Ihre genutzte Zahlart zurück.',
        },
        iban: { ...summary.iban, error: 'Bitte geben Sie eine gültige IBAN ein.' },
        personalId: { ...summary.personalId, inputLabel: 'Bitte tragen Sie Ihre PersonalID ein.' },
        freetext: {
          ...summary.freetext,
          explanationTextBanner:
            'Nutzen Sie das Feld, um uns z.B. im Schadensfall, bei Beeinträchtigung der Produktqualität oder bei unerwünschten Nebenwirkungen zusätzliche Informationen zukommen zu lassen.',
        },
        freetextDescription: 'Möchten Sie uns noch etwas mitteilen?',
        error:
          'Beim Versenden der Reklamation ist ein Fehler aufgetreten. Bitte prüfen Sie Ihre Internetverbindung und versuchen Sie es später noch einmal.',
      },
      finish: {
        ...complaint.finish,
        text: 'Ihre Angaben werden nun geprüft und wir melden uns schnellstmöglich per E-Mail bei Ihnen.\n\nWird Ihre Reklamation anerkannt, erhalten Sie 15 % Rabatt auf Ihren nächsten Einkauf. Er ist 90 Tage lang in Ihrem qv Konto hinterlegt.\n\nBei Ihrer nächsten Online-Bestellung wird er automatisch abgezogen. In der Filiale lösen Sie ihn mit dem QR-Code in der Mein qv-App ein.',
      },
    },
  },
};
