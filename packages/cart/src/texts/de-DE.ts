/*
 * Holds the German cart texts as one plain object and derives from it the type that other locales
 * are written against. Sentences used under several keys are constants at the top, so one edit
 * changes them everywhere, and longer hints are put together from them in templates. Texts that
 * depend on a number go through counted, whose result is either spread into a group beside other
 * keys or is the whole group. Since the Austrian texts spread this object, a key added, renamed or
 * reworded here can change what that locale shows, too.
 */
import type { Texts } from '@qv/core';
import { counted } from './counted';

/**
 * The general message for failed calls, also used for error.technicalError, warning.general and
 * cartHint.cartEntriesMissing. Several groups take it by shorthand, as in { error }, so the
 * constant's name is also their key: renaming it means writing those out as error: newName.
 */
const error = 'Es ist ein Fehler aufgetreten.';
/**
 * Used as the title of the technicalError group and, by shorthand, as cartHint.technicalError.
 * That second key is one the cart service sends, so it must keep its name even if this constant
 * gets another. error.technicalError carries the shorter sentence above instead.
 */
const technicalError = 'Es ist ein technischer Fehler aufgetreten.';
/**
 * Has to be a full sentence, because it stands alone in modifyproduct, in warning and as
 * cartHint.containsMedicalProducts, but is followed by the name of the removed article in
 * cartHint.unavailableForBusiness. The Austrian texts take it over through
 * warning.containsMedicalProducts, so the wording must not address the reader.
 */
const noMedicines = 'Aus rechtlichen Gründen dürfen wir keine Arzneimittel an Geschäftskunden verkaufen.';
/**
 * Serves unknownProduct in both modifyproduct and cartHint. It names no article, so it fits one as
 * well as several; cartHint.unavailable is the counterpart that fills in {{name}}.
 */
const articlesRemoved =
  'Ein oder mehrere Artikel sind leider nicht mehr lieferbar und wurden aus Deinem Warenkorb entfernt.';
/**
 * For adding several products at once when some were refused: modifyproduct.partialSuccess and
 * modify.multiple.error show the same words. Austria inherits both, so the sentence should go on
 * addressing nobody.
 */
const notAllAdded = 'Es konnten nicht alle Produkte in den Warenkorb gelegt werden.';
/**
 * First half of the cartHint texts that tell the customer what to check again. No blank at the
 * end: the templates write it, so product reads "… geändert. Bitte überprüfe Deine Artikel." A
 * blank added here would be doubled.
 */
const cartChanged = 'Dein Warenkorb hat sich während der Bestellung geändert.';
/**
 * The counterpart of cartChanged for hints about the amount. invoiceTotal and zrtCouponsInvalid
 * follow it with the same request to send the order again, minimumOrderValueViolation with a
 * reminder of the minimum.
 */
const valueChanged = 'Der Wert Deines Warenkorbs hat sich während der Bestellung geändert.';
/**
 * "Er" means the cart, so this needs a sentence before it that mentions "Warenkorb". In
 * branchDeliveryImpossible that is cartChanged; in branchDeliveryOnWeightOrVolumeImpossible it is
 * the one on weight or volume, where "Warenkorb" is the only masculine noun the pronoun can refer
 * to.
 */
const noStoreDelivery = 'Er enthält Artikel, die wir nicht in einen qv-Markt liefern können.';
/**
 * The same request whether or not there is a cart, hence one constant for nocart and activecart;
 * validCard replaces the request with a statement that points are being collected. The length
 * given here is repeated in customerid.toshort, so the two have to change together.
 */
const enterNumber = 'Gib hier Deine 10-stellige PAYBACK Kundennummer ein, um °Punkte zu sammeln.';
/**
 * One form is enough because "Artikel" is the same in singular and plural: "1 Artikel", "4
 * Artikel". The object is used as it is for cart.products and spread into modifyproduct.products,
 * where the removed texts join the copy and so stay out of cart.products.
 */
const added = counted('added', { other: '{{count}} Artikel zum Warenkorb hinzugefügt.' });

// What <0> encloses gives way to the link, which reads `shipping.cost` or `total.b.deliveryCostHint`.
const totalLines = {
  description: 'inkl. MwSt. & <0>Versandkosten</0>',
  descriptionWithDeposit: 'inkl. MwSt., Pfand & <0>Versandkosten</0>',
  descriptionB2b: 'zzgl. MwSt., inkl. <0>Versandkosten</0>',
  descriptionB2bWithDeposit: 'zzgl. MwSt., inkl. Pfand & <0>Versandkosten</0>',
};
/**
 * In a subtotal, shipping is not yet in the amount, so it follows "zzgl." in all four lines. Read
 * the lists by their last preposition: "inkl. MwSt., zzgl. Pfand & Versandkosten" means that VAT
 * is in and both others are still to come, while in the B2b lines all that is named comes on top.
 * The object itself serves as a; b copies it, so that its deliveryCostHint does not turn up in a.
 */
const subtotalLines = {
  description: 'inkl. MwSt., zzgl. <0>Versandkosten</0>',
  descriptionWithDeposit: 'inkl. MwSt., zzgl. Pfand & <0>Versandkosten</0>',
  descriptionB2b: 'zzgl. MwSt. & <0>Versandkosten</0>',
  descriptionB2bWithDeposit: 'zzgl. MwSt., Pfand & <0>Versandkosten</0>',
};

export const deDE = {
  navigation: { widget: { cart: { label: { text: 'Warenkorb' } } } },
  cart: {
    headline: 'Warenkorb',
    pageTitle: 'Warenkorb | de.qv.example',
    noArticles: 'Du hast keine Artikel im Warenkorb.',
    emptyCartMessage: 'Stöbere in unserem Sortiment und lege Produkte in Deinen Warenkorb.',
    depositCost: 'Pfand',
    quantity: 'Menge',
    giftCardHint: 'qv-Geschenkkarten können im letzten Schritt des Bestellprozesses eingelöst werden.',
    technicalError: {
      title: technicalError,
      subtitle: 'Bitte versuche es später noch einmal.',
      reload: 'Seite neu laden',
    },
    login: {
      title: 'Schnell und einfach einkaufen',
      message: 'Entdecke das qv-Sortiment und genieße ein neues Einkaufserlebnis.',
      buttonTitle: 'Jetzt anmelden',
    },
    items: { articles: 'Artikel', net: '(netto)', delete: 'Entfernen', deleteProduct: 'Produkt entfernen' },
    checkout: {
      button: 'Zur Kasse',
      guestlink: 'Als Gast bestellen',
      guestlink_hint: '(Bei einer Bestellung als Gast fallen Versandkosten an.)',
    },
    deliveryCost: counted('costWithPackageCount', {
      one: 'für {{packageCount}} Paket',
      other: 'für {{packageCount}} Pakete',
    }),
    summary: {
      sum: 'Summe',
      tax: { rate: 'MwSt.-Satz', gross: 'Brutto', net: 'Netto', amount: 'MwSt.' },
      storeDeliveryExpress: {
        teaserText: 'Express-Abholung im qv-Markt:',
        pricingHint: '<0>Versandkostenfrei mit qv-Konto,</0> sonst 2,95 € <2><0>{{servicepauschale}}</0></2>.',
      },
      qvdiscount: { title: 'Rabatte' },
      manufacturerdiscount: { title: 'Herstellerrabatte' },
      percentageDiscount: { reduced1: '(auf Basis der reduzierten Artikelsumme von', reduced2: 'inkl. MwSt.)' },
    },
    invoice: { amount: 'Rechnungsbetrag', subTotal: 'Summe Artikel', exchangeRate: 'Fester Wechselkurs' },
    total: {
      price: 'Zu zahlender Betrag',
      ...totalLines,
      a: totalLines,
      b: {
        description: 'inkl. MwSt., <0>Versandkosten</0>',
        descriptionWithDeposit: 'inkl. MwSt., Pfand & <0>Versandkosten</0>',
        descriptionB2b: 'zzgl. MwSt., <0>Versandkosten</0>',
        descriptionB2bWithDeposit: 'zzgl. MwSt., inkl. Pfand, <0>Versandkosten</0>',
        deliveryCostHint: 'ggf. zzgl. Versand',
      },
    },
    subtotal: {
      ...counted('concatenated', { other: 'Summe ({{count}} Artikel):' }),
      concatenatedB2b: 'Nettosumme ({{count}} Artikel):',
      ...subtotalLines,
      a: subtotalLines,
      b: { ...subtotalLines, deliveryCostHint: 'ggf. zzgl. Versand' },
    },
    shipping: {
      hint: 'Die Lieferzeit beträgt {{lowerBound}} bis {{upperBound}} Werktage.',
      express_hint: 'Express-Abholung im qv-Markt innerhalb von 3 Stunden.',
      ...counted('parcel', {
        one: 'Lieferung und Versand für {{count}} Paket',
        other: 'Lieferung und Versand für {{count}} Pakete',
      }),
      ...counted('packageCount', { one: 'für {{count}} Paket', other: 'für {{count}} Pakete' }),
      freeDeliveryHint: 'Kostenloser Versand ab {{freeDeliveryLimit}}\u202f{{currency}} mit qv-Konto.',
      freeDeliveryHintReached: 'Kostenloser Versand',
      freeDeliveryHintNotReached: 'Noch <0>{{differenceFormatted}}</0> bis zum kostenlosen Versand.',
      truck: { line1: 'Kostenloser Versand', line2: 'mit qv-Konto' },
      cost: 'Versandkosten',
      eventualCost: 'ggf. Versand',
      eventualCostExplanation: 'Auswahl an der Kasse',
      serviceCost: 'Servicepauschale',
      layerTitle: 'Versandkosten',
    },
    payback: {
      unitPoint: '°P',
      inputPlaceholderText: 'PAYBACK Kundennummer eingeben',
      inputPlaceholderTextShort: 'PAYBACK Kundennummer',
      headline: 'PAYBACK °Punkte sammeln',
      enter: 'PAYBACK Kundennummer speichern',
      infotext: {
        nocart: enterNumber,
        activecart: enterNumber,
        validCard: 'Du sammelst aktuell mit dieser PAYBACK Karte °Punkte:',
      },
      prefixNumber: '308342',
      cartid: { hint: { link: 'Hier findest Du Deine Kundennummer' } },
      ...counted('missedpoints', {
        one: 'Für diesen Einkauf würdest Du <0>{{count}} PAYBACK °Punkt</0> von qv-tolvane erhalten.',
        other: 'Für diesen Einkauf würdest Du <0>{{count}} PAYBACK °Punkte</0> von qv-tolvane erhalten.',
      }),
      points: {
        preview: {
          ...counted('standard', {
            one: 'Für diesen Einkauf erhältst Du <0>{{count}} PAYBACK °Punkt</0> von qv-tolvane.',
            other: 'Für diesen Einkauf erhältst Du <0>{{count}} PAYBACK °Punkte</0> von qv-tolvane.',
          }),
          unit: '°P',
          // Three pieces of one sentence: each ends with what parts it from the next.
          basis: {
            ...counted('extraOne', {
              one: 'Für diesen Einkauf erhältst Du <0>{{points}} PAYBACK °Punkt</0> von qv-tolvane, ',
              other: 'Für diesen Einkauf erhältst Du <0>{{points}} PAYBACK °Punkte</0> von qv-tolvane, ',
            }),
            ...counted('extraTwo', {
              one: 'davon sind <0>{{basisPoints}} {{unit}}</0> Basis°Punkt und ',
              other: 'davon sind <0>{{basisPoints}} {{unit}}</0> Basis°Punkte und ',
            }),
            ...counted('extraThree', {
              one: '<0>{{extraPoints}} {{unit}}</0> Extra°Punkt auf Basis °punktefähiger Artikel, die Dir nach dem Versand gutgeschrieben werden.',
              other:
                '<0>{{extraPoints}} {{unit}}</0> Extra°Punkte auf Basis °punktefähiger Artikel, die Dir nach dem Versand gutgeschrieben werden.',
            }),
          },
        },
      },
      discount: { title: 'PAYBACK Extra°Punkte' },
      hint: { layer: { title: 'Wo finde ich meine PAYBACK Kundennummer?' } },
      remove: 'Entfernen',
      customerid: {
        wrong: 'Bitte gib eine gültige PAYBACK Kundennummer ein.',
        toshort: 'Die PAYBACK Kundennummer muss 10 Ziffern haben.',
      },
    },
    modifyproduct: {
      addToCart: 'Produkt zum Warenkorb hinzufügen',
      addToCartLoading: 'Produkt wird zum Warenkorb hinzugefügt',
      addToCartDisabled: 'Produkt kann nicht zum Warenkorb hinzugefügt werden',
      lowStock: 'Die verfügbare Menge wurde überschritten. ',
      noStock: 'Die verfügbare Menge wurde überschritten.',
      maxOrderQuantityExceeded: 'Die maximal bestellbare Menge wurde überschritten. ',
      unavailable: 'Produkt nicht verfügbar:',
      invalidQuantity: 'Die angegebene Menge ist ungültig.',
      notAAnchorAmount: 'Die Menge kann im Warenkorb angepasst werden. ',
      notAMultipleOfAnchorAmount: 'Die gewünschte Menge wurde an eine verfügbare Verpackungseinheit angepasst.',
      lowStockProductDelisted: 'Der Artikel ist nicht mehr verfügbar.',
      noStockProductDelisted: 'Die verfügbare Menge wurde überschritten.',
      unavailableForBusiness: noMedicines,
      unknownProduct: articlesRemoved,
      products: { ...added, ...counted('removed', { other: '{{count}} Artikel aus dem Warenkorb entfernt.' }) },
      error,
      partialSuccess: notAllAdded,
      maxCartEntriesExceeded: 'Dem Warenkorb können keine weiteren Positionen hinzugefügt werden.',
    },
    getcart: {
      error,
      productData: {
        error: 'Die Produktdaten konnten nicht geladen werden.',
        incomplete: 'Es konnten nicht alle Produktdaten geladen werden.',
        fixme: 'Ungültige Produkte löschen',
      },
    },
    getproposedmodifications: { error },
    deleteproduct: { error },
    removepaybackcustomerid: { error },
    setpaybackcustomerid: { error },
    gotocheckout: { error },
    button: {
      add: {
        multiple: 'Alles in den Warenkorb',
        one: 'In den Warenkorb',
        not: { purchasable: 'Online zurzeit nicht lieferbar' },
      },
    },
    products: added,
    modify: { error: 'Die Artikelmenge wurde nicht geändert.', multiple: { error: notAllAdded } },
    // The cart service names the keys of the next three groups in its answers.
    cartHint: {
      unavailableForBusiness: `${noMedicines} Der Artikel <0>{{name}}</0> wurde aus Deinem Warenkorb entfernt.`,
      unavailable:
        'Der Artikel <0>{{name}}</0> ist leider nicht mehr lieferbar und wurde aus Deinem Warenkorb entfernt.',
      paymentAddress: `${cartChanged} Bitte überprüfe Deine Rechnungsadresse.`,
      deliveryAddress: `${cartChanged} Bitte überprüfe Deine Lieferadresse.`,
      paymentMode: `${cartChanged} Bitte überprüfe Deine Zahlungsart.`,
      product: `${cartChanged} Bitte überprüfe Deine Artikel.`,
      noStock:
        'Der Artikel  <0>{{name}}</0> ist zurzeit leider nicht lieferbar und wurde aus Deinem Warenkorb entfernt.',
      lowStock:
        'Die Bestellmenge des Artikels <0>{{name}}</0> wurde auf Grund des aktuellen Lagerbestandes von {{prevStock}} auf {{currentStock}} reduziert.',
      quantity: `${cartChanged} Bitte überprüfe die Anzahl Deiner Artikel.`,
      entries: `${cartChanged} Bitte überprüfe die Anzahl Deiner Artikel.`,
      invoiceTotal: `${valueChanged} Bitte sende Deine Bestellung noch einmal ab.`,
      minimumOrderValueViolation: `${valueChanged} Bitte beachte den Mindestbestellwert.`,
      branchDeliveryImpossible: `${cartChanged} ${noStoreDelivery}`,
      branchDeliveryOnWeightOrVolumeImpossible: `Gewicht oder Volumen Deines Warenkorbs haben sich während der Bestellung geändert. ${noStoreDelivery}`,
      zrtCouponsInvalid: `${valueChanged} Bitte sende Deine Bestellung noch einmal ab.`,
      unknownProduct: articlesRemoved,
      cartTotalLessThanZero:
        'Der Rechnungsbetrag ist negativ. Damit Du Deine Bestellung abschließen kannst, muss er mindestens 0 € betragen. Bitte lege weitere Artikel in den Warenkorb.',
      technicalError,
      containsMedicalProducts: noMedicines,
      checkoutDisabled:
        'Da wir gerade unser Online-System pflegen, kann es für Dich beim Onlineeinkauf zu Einschränkungen kommen. In Kürze stehen alle Funktionen wieder voll zur Verfügung. Danke für Dein Verständnis.',
      cartEntriesMissing: error,
    },
    error: {
      general: 'Dein Warenkorb wurde angepasst. Bitte überprüfe ihn noch einmal.',
      updateCart: error,
      pbs: 'Wegen technischer Schwierigkeiten kannst Du Deinen Einkauf im Moment leider nicht abschließen.',
      technicalError: error,
    },
    warning: {
      gorseUnavailable: 'Fehler beim Verarbeiten von PAYBACK Coupons. °Punkte können weiterhin gesammelt werden.',
      zrtUnavailable: 'Fehler beim Verarbeiten von Coupons.',
      maxOrderValueViolatedPrevented:
        'Das Produkt konnte nicht hinzugefügt werden: Der maximale Bestellwert wurde überschritten.',
      maxOrderEntriesViolatedPrevented:
        'Das Produkt konnte nicht hinzugefügt werden: Die zulässige Anzahl an Positionen wurde überschritten.',
      maxOrderValueViolated: 'Der maximale Bestellwert wurde überschritten.',
      maxOrderEntriesViolated: 'Die zulässige Anzahl an Positionen wurde überschritten.',
      noStock: 'Die maximal bestellbare Menge wurde überschritten.',
      lowStock: 'Der Artikel wurde nicht in der gewünschten Menge in den Warenkorb gelegt.',
      notAnAnchorAmount: 'Die Menge kann im Warenkorb angepasst werden.',
      containsChangedPrices:
        'Der Preis eines oder mehrerer Artikel hat sich geändert. Bitte überprüfe Deinen Warenkorb noch einmal.',
      containsChangedQuantities:
        'Die Verfügbarkeit eines oder mehrerer Artikel hat sich geändert. Bitte überprüfe Deinen Warenkorb noch einmal.',
      quantityCorrection: 'Der Artikel wurde wegen technischer Schwierigkeiten aus Deinem Warenkorb entfernt.',
      containsMedicalProducts: noMedicines,
      general: error,
    },
  },
  checkout: {
    editCartLink: 'Warenkorb bearbeiten',
    hint: {
      businessUserNotVerified:
        'Du kannst Deine Bestellung noch nicht abschließen, weil die Daten zur Freischaltung Deines Kontos noch nicht geprüft sind. Was zu tun ist, steht in Deiner Aktivierungs-E-Mail; auch unser ServiceCenter hilft Dir gern. Ist Dein Konto schon freigeschaltet, melde Dich bitte erneut an.',
      onlineDeliveryNotAvailable:
        'Ein oder mehrere Artikel in Deinem Warenkorb sind online nicht verfügbar. Bitte bearbeite sie oder prüfe, ob Dein Warenkorb zur Express-Abholung verfügbar ist.',
      checkoutButtonDisabled: 'Bitte prüfe die Verfügbarkeit der Produkte in Deinem Warenkorb.',
      maximumOrderValueReached: 'Der maximale Bestellwert liegt bei {{valueForMaximumOrderValue}}.',
      paymentTypes: 'Wir akzeptieren:',
    },
  },
  content: { error: 'Der Inhalt konnte nicht geladen werden.' },
};

/**
 * Taken from the value, so the object above is the one place where keys are declared: a key added
 * there becomes part of this type without further work. It stays private to the module; locales
 * use CartTexts, which differs from it by one key.
 */
type German = Texts<typeof deDE>;

/** Only German words `cartEntriesMissing`; the other locales show that text too. */
export type CartTexts = Omit<German, 'cart'> & {
  /**
   * Omit reaches only the top level of a type, so cart is taken out and put back, and inside it
   * cartHint likewise. Intersecting with a looser cart without first omitting the old one would
   * not help, since an intersection keeps the demands of both sides and cartEntriesMissing would
   * still be required. Omit also accepts names that do not exist: if the key is renamed in deDE
   * but not here, nothing is left out any more and the error appears in the other locales, not on
   * this line.
   */
  cart: Omit<German['cart'], 'cartHint'> & { cartHint: Omit<German['cart']['cartHint'], 'cartEntriesMissing'> };
};
