/*
 * Supplies the Slovenian wording for the cart and checkout screens as one nested object of
 * strings. Sentences needed in several places are constants declared first, then placed in the
 * tree directly or through template literals, so they must stay above the export that reads them
 * while the module loads. Two kinds of insertion meet here: ${...} is resolved once at load, while
 * {{...}} stays in the text as a placeholder to be filled in later. Wording that depends on a
 * number goes through counted, whose result is either spread among neighbouring keys or used as a
 * value of its own.
 */
import { counted } from './counted';
import type { CartTexts } from './de-DE';

/**
 * Generic failure text behind the cart operations, the general warning and two entries under
 * cart.error. Most uses are the shorthand { error }, so renaming the constant means writing the
 * key out there, or the key would change with it. Note that cart.error.technicalError takes this
 * text and not the technicalError constant.
 */
const error = 'Prišlo je do napake.';
/**
 * Serves as the title of the cart.technicalError block and, through shorthand, as
 * cartHint.technicalError. The block adds its own subtitle and reload label, so this sentence has
 * to work both as a heading and alone.
 */
const technicalError = 'Prišlo je do tehnične napake.';
/**
 * Stands alone in three places and opens cartHint.unavailableForBusiness, where a sentence naming
 * the removed product follows. It must therefore stay a complete sentence with its full stop and
 * must not refer to one particular product.
 */
const noMedicines = 'Zaradi zakonskih omejitev zdravil ne smemo prodajati poslovnim kupcem.';
/**
 * Used for unknownProduct both when a product is modified and in the cart hints. It says "one or
 * more" and has no placeholder, so it fits without a product name or a number.
 */
const articlesRemoved = 'Enega ali več izdelkov žal ni več mogoče dobaviti, zato smo jih odstranili iz vaše košarice.';
/**
 * Shared by modifyproduct.partialSuccess and modify.multiple.error, so a partly successful
 * addition reads the same in both places.
 */
const notAllAdded = 'Vseh izdelkov ni bilo mogoče dodati v košarico.';
/**
 * Covers lowStock, noStock and noStockProductDelisted under modifyproduct. The fourth sibling,
 * lowStockProductDelisted, has its own sentence saying the product is no longer available, so a
 * change here does not reach it.
 */
const stockExceeded = 'Razpoložljiva količina je presežena.';
/**
 * Used for modifyproduct.maxOrderQuantityExceeded and also for warning.noStock. The noStock key
 * therefore has different wording in the two branches: available stock exceeded under
 * modifyproduct, orderable maximum exceeded under warning.
 */
const maximumExceeded = 'Presežena je največja količina, ki jo je mogoče naročiti.';
/**
 * Reused under two keys with different spellings, modifyproduct.notAAnchorAmount and
 * warning.notAnAnchorAmount. Both spellings are lookup keys, so aligning one of them changes the
 * path at which the text is found.
 */
const adjustInCart = 'Količino lahko prilagodite v košarici.';
/**
 * Opening sentence of seven cart hints, each of which appends a space and then what the customer
 * should check, or the store delivery notice. Keep the full stop here and the space in the
 * templates, otherwise the two sentences run together.
 */
const cartChanged = 'Vaša košarica se je med naročanjem spremenila.';
/**
 * Counterpart of cartChanged for hints about the amount: invoiceTotal, minimumOrderValueViolation
 * and zrtCouponsInvalid. Each one adds its own request after it, so this part only states what
 * changed.
 */
const valueChanged = 'Vrednost vaše košarice se je med naročanjem spremenila.';
/**
 * Begins with "V njej" (in it), a feminine pronoun that needs the cart named in the sentence
 * before it. Both uses provide that: one follows cartChanged, the other a sentence about the
 * cart's weight or volume. Used alone, the text would refer to nothing.
 */
const noStoreDelivery = 'V njej so izdelki, ki jih ne moremo dostaviti v qv prodajalno.';
/**
 * Shown for both infotext.nocart and infotext.activecart, while validCard has separate wording.
 * The length of 10 digits is repeated in customerid.toshort, so the two texts have to change
 * together.
 */
const enterNumber = 'Tukaj vnesite 10-mestno številko svoje kartice qv aurelle in zbirajte točke.';
/**
 * Ending shared by all forms of extraThree, which is why it starts in lower case and closes the
 * sentence before adding a second one. The three basis parts read as one sentence when joined:
 * with 12 points, 10 basic and 2 extra, "... prejmete 12 točk, " + "od tega 10 T (osnovnih točk)
 * in " + "2 T (dodatni točki) za izdelke ...". The trailing spaces in the first two parts keep the
 * words apart.
 */
const credited = 'za izdelke, ki prinašajo točke. Točke vam pripišemo po odpremi.';
/**
 * Slovenian has four plural categories, and the verb changes along with the noun. They follow the
 * last two digits: 1 and 101 take one, 2 and 102 take two, 3 and 4 take few, 5 and 11 take other.
 * The result is used twice, spread beside the removed texts in modifyproduct.products and directly
 * as cart.products, so an edit shows in both.
 */
const added = counted('added', {
  one: '{{count}} izdelek je bil dodan v košarico.',
  two: '{{count}} izdelka sta bila dodana v košarico.',
  few: '{{count}} izdelki so bili dodani v košarico.',
  other: '{{count}} izdelkov je bilo dodanih v košarico.',
});

/**
 * Lines for the grand total, which count delivery as included. They are spread into cart.total and
 * again into total.a, where descriptionWithDeposit is then replaced by the plain description, so
 * that variant does not mention the deposit. The replacement works only because it comes after the
 * spread; placed before it, the spread would overwrite it. The b variant writes out its own four
 * lines and is not affected by edits here.
 */
const totalLines = {
  description: 'vključeni DDV in <0>stroški dostave</0>',
  descriptionWithDeposit: 'vključeni DDV, kavcija in <0>stroški dostave</0>',
  descriptionB2b: 'brez DDV, vključeni <0>stroški dostave</0>',
  descriptionB2bWithDeposit: 'brez DDV, vključeni kavcija in <0>stroški dostave</0>',
};
/**
 * Lines for the subtotal, which leave out delivery and deposit. After "brez" the nouns are in the
 * genitive ("stroškov dostave"), so the phrases cannot be swapped with those in totalLines. The
 * keys are copied into cart.subtotal and into its b variant, while a refers to this very object.
 * The <0> pair encloses the delivery cost words in each line and should stay around them when the
 * text is reworded.
 */
const subtotalLines = {
  description: 'z DDV, brez <0>stroškov dostave</0>',
  descriptionWithDeposit: 'z DDV, brez kavcije in <0>stroškov dostave</0>',
  descriptionB2b: 'brez DDV in <0>stroškov dostave</0>',
  descriptionB2bWithDeposit: 'brez DDV, kavcije in <0>stroškov dostave</0>',
};
/**
 * Added through shorthand to the b variants of both total and subtotal, and to no other variant.
 * The constant's name is therefore also the key.
 */
const deliveryCostHint = 'brez morebitnih stroškov dostave';

/**
 * The CartTexts annotation makes the compiler compare this tree with the shared shape; since that
 * import is type-only, no German text is loaded through it. Placeholder names belong to each text
 * and must survive translation: cartHint.lowStock with prevStock 8 and currentStock 3 ends "z 8 na
 * 3". Some amounts are plain text instead, such as 1,5 € in pricingHint and 0 € in
 * cartTotalLessThanZero, and change only by editing them here, whereas freeDeliveryHint receives
 * both limit and currency. The unit T appears in unitPoint and preview.unit, so change both
 * together.
 */
export const slSI: CartTexts = {
  navigation: { widget: { cart: { label: { text: 'Košarica' } } } },
  cart: {
    headline: 'Nakupovalna košarica',
    pageTitle: 'Košarica | si.qv.example',
    noArticles: 'V vaši košarici ni izdelkov.',
    emptyCartMessage: 'Pobrskajte po naši ponudbi in dodajte izdelke v nakupovalno košarico.',
    depositCost: 'Kavcija',
    quantity: 'Količina',
    giftCardHint: 'Darilne kartice qv lahko unovčite v zadnjem koraku naročila.',
    technicalError: {
      title: technicalError,
      subtitle: 'Prosimo, poskusite znova pozneje.',
      reload: 'Znova naloži stran',
    },
    login: {
      title: 'Nakupujte hitro in preprosto',
      message: 'Odkrijte ponudbo qv in uživajte v novi nakupovalni izkušnji.',
      buttonTitle: 'Prijava',
    },
    items: { articles: 'Izdelki', net: '(neto)', delete: 'Odstrani', deleteProduct: 'Odstrani izdelek' },
    checkout: {
      button: 'Na blagajno',
      guestlink: 'Naroči kot gost',
      guestlink_hint: '(Če naročite kot gost, zaračunamo stroške dostave.)',
    },
    deliveryCost: counted('costWithPackageCount', {
      bare: 'za {{packageCount}} paket',
      plural: 'za {{packageCount}} paketov',
      zero: '{{packageCount}} za naročilo',
      one: '{{packageCount}} za naročilo',
      other: 'za naročilo',
    }),
    summary: {
      sum: 'Skupaj',
      tax: { rate: 'Stopnja DDV', gross: 'Bruto', net: 'Neto', amount: 'DDV' },
      storeDeliveryExpress: {
        teaserText: 'Hitri prevzem v qv prodajalni:',
        pricingHint: '<0>Brezplačno z uporabniškim profilom qv,</0> sicer 1,5 € <2><0>{{servicepauschale}}</0></2>.',
      },
      qvdiscount: { title: 'Popusti' },
      manufacturerdiscount: { title: 'Popusti proizvajalcev' },
      percentageDiscount: { reduced1: '(na podlagi znižane vrednosti izdelkov v višini', reduced2: 'z DDV)' },
    },
    invoice: { amount: 'Znesek računa', subTotal: 'Vrednost izdelkov', exchangeRate: 'Fiksni menjalni tečaj' },
    total: {
      price: 'Znesek za plačilo',
      ...totalLines,
      a: { ...totalLines, descriptionWithDeposit: totalLines.description },
      b: {
        description: 'z DDV, <0>stroški dostave</0>',
        descriptionWithDeposit: 'z DDV, <0>stroški dostave</0>',
        descriptionB2b: 'brez DDV, <0>stroški dostave</0>',
        descriptionB2bWithDeposit: 'brez DDV, s kavcijo, <0>stroški dostave</0>',
        deliveryCostHint,
      },
    },
    subtotal: {
      ...counted('concatenated', {
        one: 'Skupaj ({{count}} izdelek):',
        two: 'Skupaj ({{count}} izdelka):',
        few: 'Skupaj ({{count}} izdelki):',
        other: 'Skupaj ({{count}} izdelkov):',
      }),
      concatenatedB2b: 'Neto znesek (št. izdelkov: {{count}}):',
      ...subtotalLines,
      a: subtotalLines,
      b: { ...subtotalLines, deliveryCostHint },
    },
    shipping: {
      hint: 'Rok dostave je {{lowerBound}}-{{upperBound}} delovnih dni.',
      express_hint: 'Hitri prevzem v qv prodajalni v 90 minutah.',
      ...counted('parcel', {
        zero: 'Dostava za {{count}} paket/a/e/ov',
        one: 'Dostava za {{count}} paket',
        two: 'Dostava za {{count}} paketa',
        few: 'Dostava za {{count}} pakete',
        other: 'Dostava za {{count}} paketov',
      }),
      ...counted('packageCount', {
        bare: 'za {{count}} paket',
        plural: 'za {{count}} paketov',
        one: 'za {{count}} naročilo',
        two: 'za {{count}} naročili',
        few: 'za {{count}} naročila',
        other: 'za {{count}} naročil',
      }),
      freeDeliveryHint: 'Brezplačna dostava od {{freeDeliveryLimit}} {{currency}} s qv profilom.',
      freeDeliveryHintReached: 'Brezplačna dostava',
      freeDeliveryHintNotReached: 'Še <0>{{differenceFormatted}}</0> do brezplačne dostave.',
      truck: { line1: 'Brezplačna dostava', line2: 's qv profilom' },
      cost: 'Stroški dostave',
      eventualCost: 'morebitna dostava',
      eventualCostExplanation: 'Izbira na blagajni',
      serviceCost: 'Strošek storitve',
      layerTitle: 'Stroški dostave',
    },
    payback: {
      unitPoint: 'T',
      inputPlaceholderText: 'Vnesite številko kartice qv aurelle',
      inputPlaceholderTextShort: 'Številka kartice aurelle',
      headline: 'Zbirajte točke',
      enter: 'Shrani številko kartice qv aurelle',
      infotext: { nocart: enterNumber, activecart: enterNumber, validCard: 'Točke zbirate s to kartico qv aurelle:' },
      prefixNumber: '904019',
      cartid: { hint: { link: 'Tukaj najdete številko svoje kartice' } },
      ...counted('missedpoints', {
        bare: 'Za ta nakup bi od qv tolvaneja prejeli <0>{{count}} točko</0>.',
        plural: 'Za ta nakup bi od qv tolvaneja prejeli <0>{{count}} točk</0>.',
        one: 'Za ta nakup bi na svojo kartico qv aurelle prejeli <0>{{count}}</0> točko.',
        two: 'Za ta nakup bi na svojo kartico qv aurelle prejeli <0>{{count}}</0> točki.',
        few: 'Za ta nakup bi na svojo kartico qv aurelle prejeli <0>{{count}}</0> točke.',
        other: 'Za ta nakup bi na svojo kartico qv aurelle prejeli <0>{{count}}</0> točk.',
      }),
      points: {
        preview: {
          ...counted('standard', {
            bare: 'Za ta nakup od qv tolvaneja prejmete <0>{{count}} točko</0>.',
            plural: 'Za ta nakup od qv tolvaneja prejmete <0>{{count}} točk</0>.',
            one: 'Za ta nakup na svojo kartico qv aurelle prejmete <0>{{count}}</0> točko.',
            two: 'Za ta nakup na svojo kartico qv aurelle prejmete <0>{{count}}</0> točki.',
            few: 'Za ta nakup na svojo kartico qv aurelle prejmete <0>{{count}}</0> točke.',
            other: 'Za ta nakup na svojo kartico qv aurelle prejmete <0>{{count}}</0> točk.',
          }),
          unit: 'T',
          basis: {
            ...counted('extraOne', {
              bare: 'Za ta nakup prejmete <0>{{points}} točko</0>, ',
              plural: 'Za ta nakup prejmete <0>{{points}} točk</0>, ',
              one: 'Za ta nakup na svojo kartico qv aurelle prejmete <0>{{points}}</0> točko, ',
              two: 'Za ta nakup na svojo kartico qv aurelle prejmete <0>{{points}}</0> točki, ',
              few: 'Za ta nakup na svojo kartico qv aurelle prejmete <0>{{points}}</0> točke, ',
              other: 'Za ta nakup na svojo kartico qv aurelle prejmete <0>{{points}}</0> točk, ',
            }),
            ...counted('extraTwo', {
              one: 'od tega <0>{{basisPoints}} {{unit}}</0> (osnovno točko) in ',
              two: 'od tega <0>{{basisPoints}} {{unit}}</0> (osnovni točki) in ',
              few: 'od tega <0>{{basisPoints}} {{unit}}</0> (osnovne točke) in ',
              other: 'od tega <0>{{basisPoints}} {{unit}}</0> (osnovnih točk) in ',
            }),
            ...counted('extraThree', {
              one: `<0>{{extraPoints}} {{unit}}</0> (dodatno točko) ${credited}`,
              two: `<0>{{extraPoints}} {{unit}}</0> (dodatni točki) ${credited}`,
              few: `<0>{{extraPoints}} {{unit}}</0> (dodatne točke) ${credited}`,
              other: `<0>{{extraPoints}} {{unit}}</0> (dodatnih točk) ${credited}`,
            }),
          },
        },
      },
      discount: { title: 'Dodatne točke qv aurelle' },
      hint: { layer: { title: 'Kje najdem številko svoje kartice qv aurelle?' } },
      remove: 'Odstrani',
      customerid: {
        wrong: 'Prosimo, vnesite veljavno številko kartice qv aurelle.',
        toshort: 'Številka kartice qv aurelle mora imeti 10 števk.',
      },
    },
    modifyproduct: {
      addToCart: 'Dodaj izdelek v košarico',
      addToCartLoading: 'Izdelek se dodaja v košarico',
      addToCartDisabled: 'Izdelka ni mogoče dodati v košarico',
      lowStock: stockExceeded,
      noStock: stockExceeded,
      maxOrderQuantityExceeded: maximumExceeded,
      unavailable: 'Izdelek ni na voljo:',
      invalidQuantity: 'Vnesena količina ni veljavna.',
      notAAnchorAmount: adjustInCart,
      notAMultipleOfAnchorAmount: 'Želeno količino smo prilagodili razpoložljivemu pakiranju.',
      lowStockProductDelisted: 'Izdelek ni več na voljo.',
      noStockProductDelisted: stockExceeded,
      unavailableForBusiness: noMedicines,
      unknownProduct: articlesRemoved,
      products: {
        ...added,
        ...counted('removed', {
          one: '{{count}} izdelek je bil odstranjen iz košarice.',
          two: '{{count}} izdelka sta bila odstranjena iz košarice.',
          few: '{{count}} izdelki so bili odstranjeni iz košarice.',
          other: '{{count}} izdelkov je bilo odstranjenih iz košarice.',
        }),
      },
      error,
      partialSuccess: notAllAdded,
      maxCartEntriesExceeded: 'V košarico ni mogoče dodati novih postavk.',
    },
    getcart: {
      error,
      productData: {
        error: 'Podatkov o izdelkih ni bilo mogoče naložiti.',
        incomplete: 'Vseh podatkov o izdelkih ni bilo mogoče naložiti.',
        fixme: 'Izbriši neveljavne izdelke',
      },
    },
    getproposedmodifications: { error },
    deleteproduct: { error },
    removepaybackcustomerid: { error },
    setpaybackcustomerid: { error },
    gotocheckout: { error },
    button: {
      add: {
        multiple: 'Dodaj vse v košarico',
        one: 'Dodaj v košarico',
        not: { purchasable: 'Trenutno ni na voljo na spletu' },
      },
    },
    products: added,
    modify: { error: 'Količina izdelka ni bila spremenjena.', multiple: { error: notAllAdded } },
    cartHint: {
      unavailableForBusiness: `${noMedicines} Izdelek <0>{{name}}</0> smo odstranili iz vaše košarice.`,
      unavailable: 'Izdelek <0>{{name}}</0> žal ni več na voljo, zato smo ga odstranili iz vaše košarice.',
      paymentAddress: `${cartChanged} Prosimo, preverite naslov za račun.`,
      deliveryAddress: `${cartChanged} Prosimo, preverite naslov za dostavo.`,
      paymentMode: `${cartChanged} Prosimo, preverite način plačila.`,
      product: `${cartChanged} Prosimo, preverite izdelke.`,
      noStock: 'Izdelek <0>{{name}}</0> trenutno žal ni na voljo, zato smo ga odstranili iz vaše košarice.',
      lowStock:
        'Zaradi trenutne zaloge smo naročeno količino izdelka <0>{{name}}</0> zmanjšali z {{prevStock}} na {{currentStock}}.',
      quantity: `${cartChanged} Prosimo, preverite število izdelkov.`,
      entries: `${cartChanged} Prosimo, preverite število izdelkov.`,
      invoiceTotal: `${valueChanged} Prosimo, znova oddajte naročilo.`,
      minimumOrderValueViolation: `${valueChanged} Prosimo, upoštevajte najnižjo vrednost naročila.`,
      branchDeliveryImpossible: `${cartChanged} ${noStoreDelivery}`,
      branchDeliveryOnWeightOrVolumeImpossible: `Teža ali prostornina vaše košarice se je med naročanjem spremenila. ${noStoreDelivery}`,
      zrtCouponsInvalid: `${valueChanged} Prosimo, znova oddajte naročilo.`,
      unknownProduct: articlesRemoved,
      cartTotalLessThanZero:
        'Znesek računa je negativen. Za zaključek naročila mora znašati vsaj 0 €. Prosimo, dodajte še kakšen izdelek.',
      technicalError,
      containsMedicalProducts: noMedicines,
      checkoutDisabled:
        'Zaradi vzdrževanja našega spletnega sistema je nakupovanje trenutno lahko omejeno. Vse funkcije bodo kmalu spet na voljo. Hvala za vaše razumevanje.',
    },
    error: {
      general: 'Vaša košarica je bila spremenjena. Prosimo, še enkrat jo preverite.',
      updateCart: error,
      pbs: 'Zaradi tehničnih težav nakupa trenutno žal ni mogoče zaključiti.',
      technicalError: error,
    },
    warning: {
      gorseUnavailable: 'Napaka pri obdelavi kuponov qv aurelle. Točke lahko še naprej zbirate.',
      zrtUnavailable: 'Napaka pri obdelavi kuponov.',
      maxOrderValueViolatedPrevented:
        'Izdelka ni bilo mogoče dodati: presežena je najvišja dovoljena vrednost naročila.',
      maxOrderEntriesViolatedPrevented: 'Izdelka ni bilo mogoče dodati: preseženo je dovoljeno število postavk.',
      maxOrderValueViolated: 'Presežena je najvišja dovoljena vrednost naročila.',
      maxOrderEntriesViolated: 'Preseženo je dovoljeno število postavk.',
      noStock: maximumExceeded,
      lowStock: 'Izdelek ni bil dodan v košarico v želeni količini.',
      notAnAnchorAmount: adjustInCart,
      containsChangedPrices: 'Cena enega ali več izdelkov se je spremenila. Prosimo, še enkrat preverite košarico.',
      containsChangedQuantities:
        'Razpoložljivost enega ali več izdelkov se je spremenila. Prosimo, še enkrat preverite košarico.',
      quantityCorrection: 'Izdelek smo zaradi tehničnih težav odstranili iz vaše košarice.',
      containsMedicalProducts: noMedicines,
      general: error,
    },
  },
  checkout: {
    editCartLink: 'Uredi košarico',
    hint: {
      businessUserNotVerified:
        'Naročila še ne morete zaključiti, ker podatki za aktivacijo vašega profila še niso preverjeni. Navodila najdete v aktivacijskem e-sporočilu, z veseljem pa vam pomaga tudi naša podpora kupcem. Če je vaš profil že aktiviran, se, prosimo, znova prijavite.',
      onlineDeliveryNotAvailable:
        'Eden ali več izdelkov v vaši košarici ni na voljo na spletu. Prosimo, uredite košarico ali preverite, ali je mogoč Hitri prevzem.',
      checkoutButtonDisabled: 'Prosimo, preverite razpoložljivost izdelkov v svoji košarici.',
      maximumOrderValueReached: 'Najvišja vrednost naročila znaša {{valueForMaximumOrderValue}}.',
      paymentTypes: 'Sprejemamo:',
    },
  },
  content: { error: 'Vsebine ni bilo mogoče naložiti.' },
};
