/*
 * Supplies the Italian wording of the cart, the checkout hints and the content error as a single
 * object typed `CartTexts`. Sentences and groups of lines that serve several messages are
 * constants; the object uses them as they are, joins them into longer messages or spreads them
 * into its sections. Texts that depend on a number go through `counted`, which takes a base name
 * and the forms. The object is built once, when the module loads, so the constants must stand
 * above it.
 */
import { counted } from './counted';
import type { CartTexts } from './de-DE';

/**
 * Doubles as a property name: `{ error }` in sections such as `getcart` and `deleteproduct` takes
 * its key from this constant, so after a rename those places would need `error:` written out.
 * `cart.error.technicalError` uses this general sentence too, not the one below.
 */
const error = 'Si è verificato un errore.';
/**
 * Serves as a title in `cart.technicalError`, where a subtitle asks the customer to retry, and
 * alone in `cartHint.technicalError`, so it has to make sense without the subtitle.
 */
const technicalError = 'Si è verificato un errore tecnico.';
/**
 * Has to be a complete sentence with its full stop: three messages use it alone, and
 * `cartHint.unavailableForBusiness` adds a space and a second sentence that names the removed
 * product through `{{name}}`.
 */
const noMedicines = 'Per motivi di legge non possiamo vendere farmaci ai clienti business.';
/**
 * Carries no placeholder, so both `unknownProduct` messages can use it without a product name.
 * Messages about one known product, such as `cartHint.unavailable`, have their own wording with
 * `{{name}}`.
 */
const articlesRemoved = 'Purtroppo uno o più prodotti non sono più disponibili e sono stati rimossi dal tuo carrello.';
/**
 * Shared by `modifyproduct.partialSuccess` and `modify.multiple.error`, so a new wording must fit
 * a request of which only a part reached the cart.
 */
const notAllAdded = 'Non è stato possibile aggiungere tutti i prodotti al carrello.';
/**
 * Covers `lowStock`, `noStock` and `noStockProductDelisted` in `modifyproduct`. The `lowStock` and
 * `noStock` entries under `warning` have other texts and do not follow a change made here.
 */
const stockExceeded = 'Hai superato la quantità disponibile.';
/**
 * Serves `maxOrderQuantityExceeded` and also `warning.noStock`, so the key `noStock` speaks of the
 * orderable maximum under `warning` but of the available quantity under `modifyproduct`.
 */
const maximumExceeded = 'Hai superato la quantità massima ordinabile.';
/**
 * Read through two keys that differ in spelling, `modifyproduct.notAAnchorAmount` and
 * `warning.notAnAnchorAmount`. Renaming one of them here alone would break the match with
 * `CartTexts`.
 */
const adjustInCart = 'Puoi modificare la quantità nel carrello.';
/**
 * Opens seven `cartHint` messages; each template adds one space and a second sentence, so
 * `paymentMode` goes on with 'Controlla il metodo di pagamento.' The double quotes let the
 * apostrophe in `l'ordine` stand unescaped.
 */
const cartChanged = "Il tuo carrello è cambiato durante l'ordine.";
/**
 * Opens the three `cartHint` messages that concern the amount: `invoiceTotal`,
 * `minimumOrderValueViolation` and `zrtCouponsInvalid`. The templates add only the space, so the
 * full stop has to be here.
 */
const valueChanged = "Il valore del tuo carrello è cambiato durante l'ordine.";
/**
 * Never stands alone. `Contiene` has no subject of its own and leans on the sentence before it,
 * which mentions the cart in both `branchDelivery` hints; without that the reader could not tell
 * what contains the products.
 */
const noStoreDelivery = 'Contiene prodotti che non possiamo consegnare in un punto vendita qv.';
/**
 * Used for `nocart` and `activecart` alike. The length of 10 digits is stated again in
 * `customerid.toshort`, so the two sentences have to change together.
 */
const enterNumber = 'Inserisci qui il tuo numero cliente PAYBACK di 10 cifre per raccogliere punti.';
/**
 * Kept as bare forms and not as a finished `counted` result, because its two users need different
 * sets: `cart.products` takes these two, `modifyproduct.products` adds a `zero` form that copies
 * `one`. With a count of 3 the `other` form reads '3 prodotti aggiunti al carrello.'
 */
const added = {
  one: '{{count}} prodotto aggiunto al carrello.',
  other: '{{count}} prodotti aggiunti al carrello.',
};
/**
 * Used in one place only, but named so that `modifyproduct.products` can spread the forms and also
 * refer to `removed.one` for its `zero` form.
 */
const removed = {
  one: '{{count}} prodotto rimosso dal carrello.',
  other: '{{count}} prodotti rimossi dal carrello.',
};

/**
 * Notes on what the total covers, for private and business customers, each with and without a
 * deposit; the delivery cost counts as included. The four are spread into `total` and given whole
 * as `total.a`, while `total.b` writes its own. `<0>` and `</0>` enclose the stretch that gets its
 * own element: `MarkedText` passes a single one, at index 0, so a text shown through it can use no
 * other number.
 */
const totalLines = {
  description: 'incl. IVA e <0>spese di spedizione</0>',
  descriptionWithDeposit: 'incl. IVA, cauzione e <0>spese di spedizione</0>',
  descriptionB2b: 'IVA esclusa, incl. <0>spese di spedizione</0>',
  descriptionB2bWithDeposit: 'IVA esclusa, incl. cauzione e <0>spese di spedizione</0>',
};
/**
 * Has the same keys as `totalLines`, but the delivery cost, and the deposit where it is named,
 * count as excluded. Swapping the two groups would still compile and would tell customers that a
 * sum covers delivery when it does not. `subtotal.a` holds this very object, `subtotal` and
 * `subtotal.b` hold copies of its lines.
 */
const subtotalLines = {
  description: 'IVA inclusa, <0>spese di spedizione</0> escluse',
  descriptionWithDeposit: 'IVA inclusa, cauzione e <0>spese di spedizione</0> escluse',
  descriptionB2b: 'IVA e <0>spese di spedizione</0> escluse',
  descriptionB2bWithDeposit: 'IVA, cauzione e <0>spese di spedizione</0> escluse',
};
/**
 * The name is also the key: `total.b` and `subtotal.b` take it by shorthand, and the other
 * variants go without it. It is a fragment, hence the lower case and no full stop.
 */
const deliveryCostHint = 'più eventuale spedizione';

/**
 * The `basis` parts `extraOne`, `extraTwo` and `extraThree` read on as one sentence, so their
 * closing spaces and their forms must match. With 20 basic and 10 extra points the `plural` forms
 * give, apart from the unit, 'di cui 20 punti base e 10 punti extra'; in the `other` form
 * `extraTwo` is just a space and `extraThree` starts with 'compresi' instead. `reduced1` opens a
 * bracket that `reduced2` closes, with the amount between them. Figures such as 59€ and 2,95€ are
 * part of the wording, while `{{freeDeliveryLimit}}` is filled in from outside.
 */
export const itIT: CartTexts = {
  navigation: { widget: { cart: { label: { text: 'Carrello' } } } },
  cart: {
    headline: 'Carrello',
    pageTitle: 'Carrello | it.qv.example',
    noArticles: 'Non ci sono prodotti nel tuo carrello.',
    emptyCartMessage: 'Esplora il nostro assortimento e aggiungi i prodotti al carrello.',
    depositCost: 'Cauzione',
    quantity: 'Quantità',
    giftCardHint: "Puoi utilizzare le carte regalo qv nell'ultimo passaggio dell'ordine.",
    technicalError: { title: technicalError, subtitle: 'Riprova più tardi.', reload: 'Ricarica la pagina' },
    login: {
      title: 'Acquista in modo facile e veloce',
      message: "Scopri l'assortimento qv e goditi una nuova esperienza di acquisto.",
      buttonTitle: 'Accedi',
    },
    items: { articles: 'Prodotti', net: '(netto)', delete: 'Rimuovi', deleteProduct: 'Rimuovi il prodotto' },
    checkout: {
      button: 'Procedi',
      guestlink: 'Ordina come ospite',
      guestlink_hint: '(Se ordini come ospite, sono previste spese di spedizione.)',
    },
    deliveryCost: counted('costWithPackageCount', {
      one: 'per {{packageCount}} pacco',
      other: 'per {{packageCount}} pacchi',
    }),
    summary: {
      sum: 'Totale',
      tax: { rate: 'Aliquota IVA', gross: 'Lordo', net: 'Netto', amount: 'IVA' },
      storeDeliveryExpress: {
        teaserText: 'Crea un account la mia qv: la spedizione è gratuita per gli ordini a partire da 59€.',
        pricingHint:
          '<0>Ritiro express</0> gratuito per i clienti registrati, altrimenti 2,95€ <2><0>{{servicepauschale}}</0></2>.',
      },
      qvdiscount: { title: 'Sconti applicati' },
      manufacturerdiscount: { title: 'Sconti applicati' },
      percentageDiscount: { reduced1: '(in base al totale scontato dei prodotti di', reduced2: 'IVA inclusa)' },
    },
    invoice: { amount: 'Totale', subTotal: 'Totale prodotti', exchangeRate: 'Tasso di cambio fisso' },
    total: {
      price: 'Importo da pagare',
      ...totalLines,
      a: totalLines,
      b: {
        description: 'IVA inclusa, <0>spese di spedizione</0>',
        descriptionWithDeposit: 'IVA e cauzione incluse, <0>spese di spedizione</0>',
        descriptionB2b: 'IVA esclusa, <0>spese di spedizione</0>',
        descriptionB2bWithDeposit: 'IVA esclusa, cauzione inclusa, <0>spese di spedizione</0>',
        deliveryCostHint,
      },
    },
    subtotal: {
      ...counted('concatenated', { one: 'Totale ({{count}} prodotto):', other: 'Totale ({{count}} prodotti):' }),
      concatenatedB2b: 'Totale netto ({{count}} pz.):',
      ...subtotalLines,
      a: subtotalLines,
      b: { ...subtotalLines, deliveryCostHint },
    },
    shipping: {
      hint: 'La consegna richiede da {{lowerBound}} a {{upperBound}} giorni lavorativi.',
      express_hint: 'Ritiro express nel punto vendita qv entro 2 ore.',
      ...counted('parcel', {
        bare: 'Spese di spedizione per {{count}} pacco',
        one: 'Spese di spedizione per questo ordine',
        other: 'Spese di spedizione per {{count}} pacchi',
      }),
      ...counted('packageCount', { one: 'per {{count}} pacco', other: 'per {{count}} pacchi' }),
      freeDeliveryHint: 'Spedizione gratuita a partire da {{freeDeliveryLimit}} {{currency}} con un account qv.',
      freeDeliveryHintReached: 'Spedizione gratuita',
      freeDeliveryHintNotReached: 'Ti mancano <0>{{differenceFormatted}}</0> per la spedizione gratuita.',
      truck: { line1: 'Spedizione gratuita', line2: 'con un account qv' },
      cost: 'Spese di spedizione',
      eventualCost: 'eventuale spedizione',
      eventualCostExplanation: 'Da scegliere alla cassa',
      serviceCost: 'Costo del servizio',
      layerTitle: 'Spese di spedizione',
    },
    payback: {
      unitPoint: ' ',
      inputPlaceholderText: 'Inserisci il numero cliente PAYBACK',
      inputPlaceholderTextShort: 'Numero cliente PAYBACK',
      headline: 'Raccogli punti PAYBACK',
      enter: 'Salva il numero cliente PAYBACK',
      infotext: {
        nocart: enterNumber,
        activecart: enterNumber,
        validCard: 'Stai raccogliendo punti con questa carta PAYBACK:',
      },
      prefixNumber: ' ',
      cartid: { hint: { link: 'Qui trovi il tuo numero cliente' } },
      ...counted('missedpoints', {
        one: 'Con questo acquisto riceveresti <0>{{count}} punto PAYBACK</0> da qv Italia.',
        other: 'Con questo acquisto riceveresti <0>{{count}} punti PAYBACK</0> da qv Italia.',
      }),
      points: {
        preview: {
          ...counted('standard', {
            one: 'Con questo acquisto ricevi <0>{{count}} punto PAYBACK</0> da qv Italia.',
            other: 'Con questo acquisto ricevi <0>{{count}} punti PAYBACK</0> da qv Italia.',
          }),
          unit: ' ',
          basis: {
            ...counted('extraOne', {
              one: 'Con questo acquisto ricevi <0>{{points}} punto PAYBACK</0> da qv Italia, ',
              other: 'Con questo acquisto ricevi <0>{{points}} punti PAYBACK</0> da qv Italia, ',
            }),
            ...counted('extraTwo', {
              bare: 'di cui <0>{{basisPoints}} {{unit}}</0> punto base e ',
              plural: 'di cui <0>{{basisPoints}} {{unit}}</0> punti base e ',
              other: ' ',
            }),
            ...counted('extraThree', {
              bare: '<0>{{extraPoints}} {{unit}}</0> punto extra per i prodotti che danno diritto a punti, accreditato dopo la spedizione.',
              one: 'compreso <0>{{extraPoints}}</0> {{unit}} punto extra per i prodotti che danno diritto a punti, accreditato dopo la spedizione.',
              plural:
                '<0>{{extraPoints}} {{unit}}</0> punti extra per i prodotti che danno diritto a punti, accreditati dopo la spedizione.',
              other:
                'compresi <0>{{extraPoints}} {{unit}}</0> punti extra per i prodotti che danno diritto a punti, accreditati dopo la spedizione.',
            }),
          },
        },
      },
      discount: { title: 'Punti extra PAYBACK' },
      hint: { layer: { title: 'Dove trovo il mio numero cliente PAYBACK?' } },
      remove: 'Rimuovi',
      customerid: {
        wrong: 'Inserisci un numero cliente PAYBACK valido.',
        toshort: 'Il numero cliente PAYBACK deve avere 10 cifre.',
      },
    },
    modifyproduct: {
      addToCart: 'Aggiungi il prodotto al carrello',
      addToCartLoading: 'Aggiunta del prodotto al carrello in corso',
      addToCartDisabled: 'Il prodotto non può essere aggiunto al carrello',
      lowStock: stockExceeded,
      noStock: stockExceeded,
      maxOrderQuantityExceeded: maximumExceeded,
      unavailable: 'Prodotto non disponibile:',
      invalidQuantity: 'La quantità indicata non è valida.',
      notAAnchorAmount: adjustInCart,
      notAMultipleOfAnchorAmount: 'La quantità richiesta è stata adattata a una confezione disponibile.',
      lowStockProductDelisted: 'Il prodotto non è più disponibile.',
      noStockProductDelisted: stockExceeded,
      unavailableForBusiness: noMedicines,
      unknownProduct: articlesRemoved,
      products: {
        ...counted('added', { ...added, zero: added.one }),
        ...counted('removed', { ...removed, zero: removed.one }),
      },
      error,
      partialSuccess: notAllAdded,
      maxCartEntriesExceeded: 'Non puoi aggiungere altri prodotti diversi al carrello.',
    },
    getcart: {
      error,
      productData: {
        error: 'Non è stato possibile caricare i dati dei prodotti.',
        incomplete: 'Non è stato possibile caricare tutti i dati dei prodotti.',
        fixme: 'Elimina i prodotti non validi',
      },
    },
    getproposedmodifications: { error },
    deleteproduct: { error },
    removepaybackcustomerid: { error },
    setpaybackcustomerid: { error },
    gotocheckout: { error },
    button: {
      add: {
        multiple: 'Aggiungi tutto al carrello',
        one: 'Aggiungi al carrello',
        not: { purchasable: 'Al momento non disponibile online' },
      },
    },
    products: counted('added', added),
    modify: { error: 'La quantità del prodotto non è stata modificata.', multiple: { error: notAllAdded } },
    cartHint: {
      unavailableForBusiness: `${noMedicines} Il prodotto <0>{{name}}</0> è stato rimosso dal tuo carrello.`,
      unavailable: 'Purtroppo il prodotto <0>{{name}}</0> non è più disponibile ed è stato rimosso dal tuo carrello.',
      paymentAddress: `${cartChanged} Controlla l'indirizzo di fatturazione.`,
      deliveryAddress: `${cartChanged} Controlla l'indirizzo di consegna.`,
      paymentMode: `${cartChanged} Controlla il metodo di pagamento.`,
      product: `${cartChanged} Controlla i prodotti.`,
      noStock:
        'Purtroppo il prodotto <0>{{name}}</0> al momento non è disponibile ed è stato rimosso dal tuo carrello.',
      lowStock:
        'In base alle scorte attuali, la quantità ordinata del prodotto <0>{{name}}</0> è stata ridotta da {{prevStock}} a {{currentStock}}.',
      quantity: `${cartChanged} Controlla il numero dei prodotti.`,
      entries: `${cartChanged} Controlla il numero dei prodotti.`,
      invoiceTotal: `${valueChanged} Invia di nuovo l'ordine.`,
      minimumOrderValueViolation: `${valueChanged} Tieni presente l'importo minimo d'ordine.`,
      branchDeliveryImpossible: `${cartChanged} ${noStoreDelivery}`,
      branchDeliveryOnWeightOrVolumeImpossible: `Il peso o il volume del tuo carrello è cambiato durante l'ordine. ${noStoreDelivery}`,
      zrtCouponsInvalid: `${valueChanged} Invia di nuovo l'ordine.`,
      unknownProduct: articlesRemoved,
      cartTotalLessThanZero:
        "Il totale è negativo. Per concludere l'ordine deve essere di almeno 0 €. Aggiungi altri prodotti al carrello.",
      technicalError,
      containsMedicalProducts: noMedicines,
      checkoutDisabled:
        'Stiamo effettuando la manutenzione del nostro sistema, perciò gli acquisti online potrebbero subire limitazioni. A breve tutte le funzioni saranno di nuovo disponibili. Grazie per la comprensione.',
    },
    error: {
      general: 'Il tuo carrello è stato modificato. Controllalo di nuovo.',
      updateCart: error,
      pbs: "Purtroppo, a causa di problemi tecnici, al momento non puoi concludere l'acquisto.",
      technicalError: error,
    },
    warning: {
      gorseUnavailable: ' ',
      zrtUnavailable: "Errore durante l'elaborazione dei coupon.",
      maxOrderValueViolatedPrevented: "Impossibile aggiungere il prodotto: hai superato l'importo massimo d'ordine.",
      maxOrderEntriesViolatedPrevented:
        'Impossibile aggiungere il prodotto: hai superato il numero massimo di prodotti diversi.',
      maxOrderValueViolated: "Hai superato l'importo massimo d'ordine.",
      maxOrderEntriesViolated: 'Hai superato il numero massimo di prodotti diversi.',
      noStock: maximumExceeded,
      lowStock: 'Il prodotto non è stato aggiunto al carrello nella quantità richiesta.',
      notAnAnchorAmount: adjustInCart,
      containsChangedPrices: 'Il prezzo di uno o più prodotti è cambiato. Controlla di nuovo il carrello.',
      containsChangedQuantities: 'La disponibilità di uno o più prodotti è cambiata. Controlla di nuovo il carrello.',
      quantityCorrection: 'Il prodotto è stato rimosso dal tuo carrello a causa di problemi tecnici.',
      containsMedicalProducts: noMedicines,
      general: error,
    },
  },
  checkout: {
    editCartLink: 'Modifica il carrello',
    hint: {
      businessUserNotVerified:
        "Non puoi ancora concludere l'ordine perché i dati per l'attivazione del tuo account non sono stati verificati. Trovi le istruzioni nell'e-mail di attivazione, oppure puoi rivolgerti al nostro servizio clienti. Se il tuo account è già attivo, accedi di nuovo.",
      onlineDeliveryNotAvailable:
        'Uno o più prodotti nel tuo carrello non sono disponibili online. Modificali oppure verifica se è possibile il ritiro express.',
      checkoutButtonDisabled: 'Verifica la disponibilità dei prodotti nel tuo carrello.',
      maximumOrderValueReached: "L'importo massimo d'ordine è di {{valueForMaximumOrderValue}}.",
      paymentTypes: 'Accettiamo:',
    },
  },
  content: { error: 'Non è stato possibile caricare il contenuto.' },
};
