/*
 * Lays the Austrian cart texts over the German ones and exports the result as one object. Objects
 * are copied one level at a time: a group that repeats its German spread keeps the texts it does
 * not name, while a group written without one replaces the German group whole. German wording
 * reaches customers here unless a key below overrides it, so a changed text in deDE that speaks to
 * the reader as "Du" needs its own "Sie" version here. All of this happens once, when the module
 * loads, and needs deDE to be complete by then; an import of this module from de-DE would break
 * that order.
 */
import { counted } from './counted';
import { type CartTexts, deDE } from './de-DE';

// What addresses nobody and names no shop reads as in Germany.
const german = deDE.cart;

/**
 * The German module does not export this sentence by itself, so it is read back from the finished
 * object. In cartHint it serves alone as containsMedicalProducts and as the opening of
 * unavailableForBusiness, so new German wording changes both here as well.
 */
const noMedicines = german.warning.containsMedicalProducts;
/**
 * Stands under unknownProduct in both modifyproduct and cartHint. In modifyproduct it has to
 * follow the spread of the German group, which brings the same key with "Deinem Warenkorb".
 */
const articlesRemoved =
  'Ein oder mehrere Artikel sind leider nicht mehr lieferbar und wurden aus Ihrem Warenkorb entfernt.';
/**
 * Opens several cartHint texts, each of which adds what the customer should check. It ends with
 * its full stop and no blank, because the templates put the blank in: paymentMode becomes "…
 * geändert. Bitte überprüfen Sie Ihre Zahlungsart."
 */
const cartChanged = 'Ihr Warenkorb hat sich während der Bestellung geändert.';
/**
 * For hints about the amount rather than the contents: invoiceTotal, minimumOrderValueViolation
 * and zrtCouponsInvalid. As with cartChanged, the blank before the second sentence comes from the
 * template.
 */
const valueChanged = 'Der Wert Ihres Warenkorbs hat sich während der Bestellung geändert.';
/**
 * Cannot stand alone: "Er" points back to "Warenkorb" in the sentence before it. Both
 * branchDelivery hints put such a sentence first, and a new use must do the same.
 */
const noStoreDelivery = 'Er enthält Artikel, die wir nicht in eine qv Filiale liefern können.';
/**
 * Shown with or without a cart, as nocart and activecart share it. The 10 digits asked for here
 * must agree with the length that customerid.toshort names.
 */
const enterNumber = 'Bitte geben Sie die letzten 10 Ziffern Ihrer PAYBACK Kartennummer ein.';

/**
 * The amount these lines explain already contains shipping; the B2b pair differs in leaving VAT to
 * be added. Deposit is not mentioned, so each WithDeposit text equals its partner, yet both keys
 * must be there: without them the German lines with "Pfand" would show through from the spread in
 * total. The set is used for total itself, for a, and for b, where the German deliveryCostHint is
 * the one text that stays.
 */
const totalLines = {
  description: 'inkl. MwSt. & <0>Versandkosten</0>',
  descriptionWithDeposit: 'inkl. MwSt. & <0>Versandkosten</0>',
  descriptionB2b: 'zzgl. MwSt., inkl. <0>Versandkosten</0>',
  descriptionB2bWithDeposit: 'zzgl. MwSt., inkl. <0>Versandkosten</0>',
};
/**
 * Here shipping is still to be added, hence "zzgl." where totalLines has "inkl." or "&". The set
 * goes into subtotal, a and b; the item count texts and concatenatedB2b beside it stay German.
 */
const subtotalLines = {
  description: 'inkl. MwSt., zzgl. <0>Versandkosten</0>',
  descriptionWithDeposit: 'inkl. MwSt., zzgl. <0>Versandkosten</0>',
  descriptionB2b: 'zzgl. MwSt. & <0>Versandkosten</0>',
  descriptionB2bWithDeposit: 'zzgl. MwSt. & <0>Versandkosten</0>',
};

/**
 * Each spread stands before the keys that override it, since the later key wins; moved below them
 * it would bring the German text back. payback and cartHint are written out without a spread, so a
 * key added to them in deDE must be added here by hand. For payback this also keeps the German
 * prefixNumber out. For cartHint it keeps cartEntriesMissing out, which a spread would carry in
 * without a type error. The 0,95 € in pricingHint is plain text: unlike {{servicepauschale}}, it
 * changes only by editing the sentence.
 */
export const deAT: CartTexts = {
  ...deDE,
  cart: {
    ...german,
    pageTitle: 'Warenkorb | at.qv.example',
    noArticles: 'Sie haben keine Artikel im Warenkorb.',
    emptyCartMessage: 'Stöbern Sie in unserem Sortiment und legen Sie Produkte in Ihren Warenkorb.',
    giftCardHint: 'Geschenkkarten können im letzten Schritt des Bestellprozesses eingelöst werden.',
    technicalError: { ...german.technicalError, subtitle: 'Bitte versuchen Sie es später noch einmal.' },
    login: { ...german.login, message: 'Entdecken Sie das qv Sortiment und genießen Sie das neue Einkaufserlebnis.' },
    checkout: {
      button: 'Zur Kassa',
      guestlink: 'Als Gast (ohne Mein qv Konto) bestellen',
      guestlink_hint: '(Es fallen Versandkosten an. Vorteile können nicht eingelöst werden.)',
    },
    deliveryCost: counted('costWithPackageCount', {
      bare: 'für {{packageCount}} Paket',
      plural: 'für {{packageCount}} Pakete',
      other: 'für diese Bestellung',
    }),
    summary: {
      ...german.summary,
      storeDeliveryExpress: {
        teaserText: 'Die Versandkosten entfallen bei Express-Abholung:',
        pricingHint: '<0>Kostenlos mit Mein qv Konto,</0> sonst 0,95 € <2><0>{{servicepauschale}}</0></2>.',
      },
    },
    total: { ...german.total, ...totalLines, a: totalLines, b: { ...german.total.b, ...totalLines } },
    subtotal: { ...german.subtotal, ...subtotalLines, a: subtotalLines, b: { ...german.subtotal.b, ...subtotalLines } },
    shipping: {
      ...german.shipping,
      hint: 'Die Lieferzeit beträgt ca. {{lowerBound}} bis {{upperBound}} Werktage.',
      express_hint: 'Express-Abholung in der qv Filiale innerhalb von 90 Minuten.',
      ...counted('parcel', {
        bare: 'Lieferung und Versand für {{count}} Paket',
        plural: 'Lieferung und Versand für {{count}} Pakete',
        other: 'Versandkosten für diese Bestellung',
      }),
      ...counted('packageCount', {
        bare: 'für {{count}} Paket',
        plural: 'für {{count}} Pakete',
        other: 'für diese Bestellung',
      }),
      freeDeliveryHint: 'Kostenloser Versand ab {{freeDeliveryLimit}} {{currency}} mit Mein qv Konto.',
      truck: { line1: 'Kostenloser Versand', line2: 'mit Mein qv Konto' },
      serviceCost: 'Servicegebühr',
    },
    payback: {
      unitPoint: '°P',
      inputPlaceholderText: 'PAYBACK Kartennummer eingeben',
      inputPlaceholderTextShort: 'PAYBACK Kartennummer',
      headline: 'PAYBACK Punkte sammeln',
      enter: 'PAYBACK Kartennummer speichern',
      infotext: {
        nocart: enterNumber,
        activecart: enterNumber,
        validCard: 'Sie sammeln aktuell mit dieser PAYBACK Karte Punkte:',
      },
      prefixNumber: '904019',
      cartid: { hint: { link: 'Hier finden Sie Ihre Kartennummer' } },
      ...counted('missedpoints', {
        one: 'Für diesen Einkauf würden Sie <0>{{count}} PAYBACK °Punkt</0> von qv tolvane erhalten.',
        other: 'Für diesen Einkauf würden Sie <0>{{count}} PAYBACK °Punkte</0> von qv tolvane erhalten.',
      }),
      points: {
        preview: {
          ...counted('standard', {
            one: 'Für diesen Einkauf erhalten Sie <0>{{count}} PAYBACK °Punkt</0> von qv tolvane.',
            other: 'Für diesen Einkauf erhalten Sie <0>{{count}} PAYBACK °Punkte</0> von qv tolvane.',
          }),
          unit: '°P',
          basis: {
            ...counted('extraOne', {
              one: 'Für diesen Einkauf erhalten Sie <0>{{points}} PAYBACK °Punkt</0> von qv tolvane, ',
              other: 'Für diesen Einkauf erhalten Sie <0>{{points}} PAYBACK °Punkte</0> von qv tolvane, ',
            }),
            ...counted('extraTwo', {
              one: 'davon sind <0>{{basisPoints}} {{unit}}</0> Basis-Punkt und ',
              other: 'davon sind <0>{{basisPoints}} {{unit}}</0> Basis-Punkte und ',
            }),
            ...counted('extraThree', {
              one: '<0>{{extraPoints}} {{unit}}</0> Extra-Punkt auf Basis punktefähiger Artikel, die Ihnen nach dem Versand gutgeschrieben werden.',
              other:
                '<0>{{extraPoints}} {{unit}}</0> Extra-Punkte auf Basis punktefähiger Artikel, die Ihnen nach dem Versand gutgeschrieben werden.',
            }),
          },
        },
      },
      discount: { title: 'PAYBACK Extra-Punkte' },
      hint: { layer: { title: 'Wo finde ich meine PAYBACK Kartennummer?' } },
      remove: 'Entfernen',
      customerid: {
        wrong: 'Bitte geben Sie eine gültige PAYBACK Kartennummer ein.',
        toshort: 'Die PAYBACK Kartennummer muss 10 Ziffern haben.',
      },
    },
    modifyproduct: {
      ...german.modifyproduct,
      maxOrderQuantityExceeded: 'Die maximal bestellbare Menge wurde überschritten.',
      notAAnchorAmount: 'Die Menge kann im Warenkorb angepasst werden.',
      unknownProduct: articlesRemoved,
    },
    cartHint: {
      unavailableForBusiness: `${noMedicines} Der Artikel <0>{{name}}</0> wurde aus Ihrem Warenkorb entfernt.`,
      unavailable:
        'Der Artikel <0>{{name}}</0> ist leider nicht mehr lieferbar und wurde aus Ihrem Warenkorb entfernt.',
      paymentAddress: `${cartChanged} Bitte überprüfen Sie Ihre Rechnungsadresse.`,
      deliveryAddress: `${cartChanged} Bitte überprüfen Sie Ihre Lieferadresse.`,
      paymentMode: `${cartChanged} Bitte überprüfen Sie Ihre Zahlungsart.`,
      product: `${cartChanged} Bitte überprüfen Sie Ihre Artikel.`,
      noStock: 'Der Artikel <0>{{name}}</0> ist zurzeit leider nicht lieferbar und wurde aus Ihrem Warenkorb entfernt.',
      lowStock: german.cartHint.lowStock,
      quantity: `${cartChanged} Bitte überprüfen Sie die Anzahl Ihrer Artikel.`,
      entries: `${cartChanged} Bitte überprüfen Sie die Anzahl Ihrer Artikel.`,
      invoiceTotal: `${valueChanged} Bitte senden Sie Ihre Bestellung noch einmal ab.`,
      minimumOrderValueViolation: `${valueChanged} Bitte beachten Sie den Mindestbestellwert.`,
      branchDeliveryImpossible: `${cartChanged} ${noStoreDelivery}`,
      branchDeliveryOnWeightOrVolumeImpossible: `Gewicht oder Volumen Ihres Warenkorbs haben sich während der Bestellung geändert. ${noStoreDelivery}`,
      zrtCouponsInvalid: `${valueChanged} Bitte senden Sie Ihre Bestellung noch einmal ab.`,
      unknownProduct: articlesRemoved,
      cartTotalLessThanZero:
        'Der Rechnungsbetrag ist negativ. Damit Sie Ihre Bestellung abschließen können, muss er mindestens 0 € betragen. Bitte legen Sie weitere Artikel in den Warenkorb.',
      technicalError: german.cartHint.technicalError,
      containsMedicalProducts: noMedicines,
      checkoutDisabled:
        'Wir arbeiten gerade an unserem System, um Ihr Einkaufserlebnis noch besser zu machen. Der Einkaufsprozess wird in Kürze wieder zur Verfügung stehen. Wir bitten um etwas Geduld und bedanken uns für Ihr Verständnis!',
    },
    error: {
      ...german.error,
      general: 'Ihr Warenkorb wurde angepasst. Bitte überprüfen Sie ihn noch einmal.',
      pbs: 'Wegen technischer Schwierigkeiten können Sie Ihren Einkauf im Moment leider nicht abschließen.',
    },
    warning: {
      ...german.warning,
      gorseUnavailable: 'Fehler beim Verarbeiten von Payback-Coupons. Punkte können weiterhin gesammelt werden.',
      containsChangedPrices:
        'Der Preis eines oder mehrerer Artikel hat sich geändert. Bitte überprüfen Sie Ihren Warenkorb noch einmal.',
      containsChangedQuantities:
        'Die Verfügbarkeit eines oder mehrerer Artikel hat sich geändert. Bitte überprüfen Sie Ihren Warenkorb noch einmal.',
      quantityCorrection: 'Der Artikel wurde wegen technischer Schwierigkeiten aus Ihrem Warenkorb entfernt.',
    },
  },
  checkout: {
    ...deDE.checkout,
    hint: {
      ...deDE.checkout.hint,
      businessUserNotVerified:
        'Lieber Kunde, Sie können Ihre Bestellung noch nicht abschließen, weil die Daten zur Freischaltung Ihres Kontos noch nicht geprüft sind. Was zu tun ist, steht in Ihrer Aktivierungs-E-Mail; gern helfen wir Ihnen auch über das qv Kontaktformular. Ist Ihr Konto schon freigeschaltet, melden Sie sich bitte erneut an.',
      onlineDeliveryNotAvailable:
        'Ein oder mehrere Artikel in Ihrem Warenkorb sind online nicht verfügbar. Bitte bearbeiten Sie diese oder prüfen Sie, ob Ihr Warenkorb zur Express-Abholung verfügbar ist.',
      checkoutButtonDisabled: 'Bitte prüfen Sie die Verfügbarkeit Ihrer Produkte im Warenkorb',
    },
  },
};
