/*
 * Builds the Hungarian wording for the cart and checkout as one nested object whose type comes
 * from the German texts; that import is type-only and vanishes at runtime. Repeated sentences are
 * constants, and the loyalty point messages are assembled from smaller fragments whose punctuation
 * has to match at the joints. Number-dependent wording passes through counted, often with a single
 * form, because Hungarian nouns stay singular after a numeral. Everything is evaluated at module
 * load, so fragments must come before the object that combines them.
 */
import { counted } from './counted';
import type { CartTexts } from './de-DE';

/**
 * General fallback for ten keys, including the failures of getcart, deleteproduct and
 * gotocheckout. Branches with a more precise sentence, such as getcart.productData or modify,
 * don't use it. Where it is inserted by shorthand, the constant's name is also the key, so a
 * rename must spell the key out.
 */
const error = 'Hiba történt.';
/**
 * Feeds the title of cart.technicalError and the cartHint entry of the same name. The third key
 * called technicalError, inside cart.error, is filled with the general sentence above, so editing
 * this one leaves it unchanged.
 */
const technicalError = 'Technikai hiba történt.';
/**
 * Gives the legal reason only, without saying what happened to the product. That lets it stand
 * alone under modifyproduct and in both containsMedicalProducts entries, while
 * cartHint.unavailableForBusiness adds that the product was removed.
 */
const noMedicines = 'Jogszabályi okokból üzleti vásárlóknak nem értékesíthetünk gyógyszert.';
/**
 * Reports a removal that is already done and asks nothing of the customer. It is read by
 * unknownProduct in modifyproduct and in cartHint, so both report the loss in the same words.
 */
const articlesRemoved = 'Egy vagy több termék sajnos már nem rendelhető, ezért eltávolítottuk a kosarából.';
/**
 * Covers a request for several products that succeeded only in part; partialSuccess and
 * modify.multiple.error both point here.
 */
const notAllAdded = 'Nem sikerült minden terméket a kosárba tenni.';
/**
 * Speaks of the requested quantity exceeding the available stock, which holds for some stock left
 * and for none. That is why lowStock, noStock and noStockProductDelisted in modifyproduct can
 * share it.
 */
const stockExceeded = 'A kért mennyiség meghaladja az elérhető készletet.';
/**
 * Concerns the largest quantity that may be ordered, as opposed to the stock limit above. Besides
 * maxOrderQuantityExceeded it also fills warning.noStock, so a change of wording has to suit both
 * keys.
 */
const maximumExceeded = 'Túllépte a legnagyobb rendelhető mennyiséget.';
/**
 * Tells the customer where to change the quantity, not what was wrong with it. Both anchor amount
 * keys use it, one in modifyproduct and one in warning.
 */
const adjustInCart = 'A mennyiséget a kosárban módosíthatja.';
/**
 * First half of seven cartHint messages; the second half names what to check. As a finished
 * sentence it needs nothing but the space that each template puts after it.
 */
const cartChanged = 'Kosara a megrendelés közben megváltozott.';
/**
 * Used instead of cartChanged when the amount matters: before the request to send the order again,
 * in invoiceTotal and zrtCouponsInvalid, and before the reminder about the minimum order value.
 */
const valueChanged = 'Kosarának értéke a megrendelés közben megváltozott.';
/**
 * Has no subject of its own, since "tartalmaz" (contains) takes the cart from the preceding
 * sentence. It therefore has to follow a sentence about the cart, as it does in both
 * branchDelivery hints; shown alone it would not say what contains the products.
 */
const noStoreDelivery = 'Olyan termékeket tartalmaz, amelyeket nem tudunk qv üzletbe szállítani.';
/**
 * Asks for 10 digits, the same length that customerid.toshort demands, so the two numbers have to
 * change together. The text doesn't mention the prefix, which is kept separately in
 * payback.prefixNumber.
 */
const enterNumber = 'A pontgyűjtéshez adja meg itt 10 jegyű aurelle kártyaszámát.';
/**
 * One form is enough, since the noun and verb are the same for 1 and 5: "1 termék a kosárba
 * került", "5 termék a kosárba került". The removed, missedpoints and concatenated texts rely on
 * the same rule. The result is spread into modifyproduct.products and reused whole as
 * cart.products.
 */
const added = counted('added', { other: '{{count}} termék a kosárba került.' });

/**
 * Complete sentence with its full stop, used in all four forms of standard and followed there by
 * legalNote. The forms differ only in the gap between the two: other has a line break, the rest a
 * space.
 */
const earned = 'Ezért a vásárlásért <0>{{count}} aurelle pontot</0> kap a qv-től.';
/**
 * Deliberately ends without punctuation, because the forms of extraOne finish it differently. Bare
 * and plural add a comma, so extraTwo continues in lower case with "ebből"; the remaining forms
 * add a full stop and the legal note, so extraTwo's other form starts a new sentence with "Ebből".
 * Changing the ending of one piece means changing the capital letter of the next. It also reads
 * the points placeholder, whereas earned reads count.
 */
const earnedInAll = 'Ezért a vásárlásért <0>{{points}} aurelle pontot</0> kap a qv-től';
/**
 * Tells the customer that collected points stay locked for 30 days after delivery is confirmed and
 * are credited afterwards. It brings its own brackets and full stop but no surrounding space, so
 * each template sets the space or line break before it and, in extraOne, the space that separates
 * it from extraTwo.
 */
const legalNote =
  '(Felhívjuk figyelmét, hogy a vásárlás során gyűjtött pontok a kiszállítás visszaigazolását követő 30 napig zárolásra kerülnek, jóváírásuk a zárolási idő leteltét követően történik meg.)';
/**
 * Starts in lower case because it continues after "és " at the end of extraTwo. With 10 basic and
 * 5 extra points the joint reads "10 P alappont, és a pontgyűjtésben résztvevő termékek után járó
 * 5 P extra pontot". The name in double braces inside the string is a placeholder and not this
 * constant, which happens to share its name. The other form of extraThree doesn't use the
 * constant, as it puts the number first.
 */
const extraPoints =
  'a pontgyűjtésben résztvevő termékek után járó <0>{{extraPoints}} {{unit}}</0> extra pontot a kiszállítás után írjuk jóvá egyenlegén.';

/**
 * Totals state what is included, for consumer and business prices, each with and without deposit.
 * "Díj" and "díjjal" differ by the ending that means "with", and that ending sits inside the
 * numbered tag, so moving the tag would split the word. The object is both spread into cart.total
 * and referenced as total.a; total.b has separate lines.
 */
const totalLines = {
  description: 'tartalmazza: áfa és <0>szállítási díj</0>',
  descriptionWithDeposit: 'tartalmazza: áfa, visszaváltási díj és <0>szállítási díj</0>',
  descriptionB2b: 'áfa nélkül, <0>szállítási díjjal</0>',
  descriptionB2bWithDeposit: 'áfa nélkül, visszaváltási és <0>szállítási díjjal</0>',
};
/**
 * Here "nélkül" (without) comes after the nouns it excludes, so words placed before it change the
 * meaning: in the consumer lines "áfával" stays outside the exclusion, while in the B2b lines
 * "áfa" is part of it. Subtotal uses these lines directly, in a and in b.
 */
const subtotalLines = {
  description: 'áfával, <0>szállítási díj</0> nélkül',
  descriptionWithDeposit: 'áfával, visszaváltási és <0>szállítási díj</0> nélkül',
  descriptionB2b: 'áfa és <0>szállítási díj</0> nélkül',
  descriptionB2bWithDeposit: 'áfa, visszaváltási és <0>szállítási díj</0> nélkül',
};
/**
 * Inserted by shorthand into total.b and subtotal.b, so its name doubles as the key there. The a
 * variants and the top-level lines don't receive it.
 */
const deliveryCostHint = 'esetenként szállítási díj nélkül';

/**
 * Values unknown in advance are placed where they need no Hungarian suffix: product names follow
 * or precede a colon, and in cartHint.lowStock the endings sit on "darab", giving "5 darabról 3
 * darabra". Attaching an ending to a placeholder would fail, as its form depends on the sound of
 * the inserted word or number. In the package texts the other form contains no count, unlike bare
 * and plural. The guest fee of 399 Ft, the 1,5 hours for express pickup and the 0 Ft minimum are
 * fixed text and must be edited here when they change.
 */
export const huHU: CartTexts = {
  navigation: { widget: { cart: { label: { text: 'Kosár' } } } },
  cart: {
    headline: 'Kosár',
    pageTitle: 'Kosár | hu.qv.example',
    noArticles: 'Nincs termék a kosarában.',
    emptyCartMessage: 'Böngésszen kínálatunkban, és tegyen termékeket a kosarába.',
    depositCost: 'Visszaváltási díj',
    quantity: 'Mennyiség',
    giftCardHint: 'A qv ajándékkártyákat a megrendelés utolsó lépésében válthatja be.',
    technicalError: { title: technicalError, subtitle: 'Kérjük, próbálja újra később.', reload: 'Oldal újratöltése' },
    login: {
      title: 'Vásároljon gyorsan és egyszerűen',
      message: 'Fedezze fel a qv kínálatát, és élvezze az új vásárlási élményt.',
      buttonTitle: 'Bejelentkezés',
    },
    items: { articles: 'Termék', net: '(nettó)', delete: 'Eltávolítás', deleteProduct: 'Termék eltávolítása' },
    checkout: {
      button: 'Tovább a fizetéshez',
      guestlink: 'Megrendelés vendégként',
      guestlink_hint: '(Vendégként leadott megrendelésnél az Expressz átvételért szállítási díjat számítunk fel.)',
    },
    deliveryCost: counted('costWithPackageCount', {
      bare: '{{packageCount}} rendelésenként',
      plural: '{{packageCount}} rendelésenként',
      other: 'rendelésenként',
    }),
    summary: {
      sum: 'Összesen',
      tax: { rate: 'Áfakulcs', gross: 'Bruttó', net: 'Nettó', amount: 'Áfa' },
      storeDeliveryExpress: {
        teaserText: 'Expressz átvétel a qv üzletben:',
        pricingHint: '<0>qv fiókkal ingyenes,</0> vendégként 399 Ft <2><0>{{servicepauschale}}</0></2>.',
      },
      qvdiscount: { title: 'Kedvezmények' },
      manufacturerdiscount: { title: 'Gyártói kedvezmények' },
      percentageDiscount: { reduced1: '(alapja a termékek csökkentett összege:', reduced2: 'áfával)' },
    },
    invoice: { amount: 'Számla végösszege', subTotal: 'Termékek összesen', exchangeRate: 'Rögzített árfolyam' },
    total: {
      price: 'Fizetendő összeg',
      ...totalLines,
      a: totalLines,
      b: {
        description: 'áfával, <0>szállítási díj</0>',
        descriptionWithDeposit: 'áfával és visszaváltási díjjal, <0>szállítási díj</0>',
        descriptionB2b: 'áfa nélkül, <0>szállítási díj</0>',
        descriptionB2bWithDeposit: 'áfa nélkül, visszaváltási díjjal, <0>szállítási díj</0>',
        deliveryCostHint,
      },
    },
    subtotal: {
      ...counted('concatenated', { other: 'Összesen ({{count}} termék):' }),
      concatenatedB2b: 'Nettó összeg ({{count}} termék):',
      ...subtotalLines,
      a: subtotalLines,
      b: { ...subtotalLines, deliveryCostHint },
    },
    shipping: {
      hint: 'A szállítási idő a megrendelés visszaigazolásától számított {{lowerBound}}–{{upperBound}} munkanap.',
      express_hint: 'Expressz átvétel a qv üzletben 1,5 órán belül.',
      ...counted('parcel', {
        bare: 'Szállítási díj {{count}} rendelésenként',
        plural: 'Szállítási díj {{count}} rendelésenként',
        other: 'Szállítási díj',
      }),
      ...counted('packageCount', {
        bare: '{{count}} rendelésenként',
        plural: '{{count}} rendelésenként',
        other: 'rendelésenként',
      }),
      freeDeliveryHint: 'Ingyenes kiszállítás {{freeDeliveryLimit}} {{currency}} értéktől.',
      freeDeliveryHintReached: 'Ingyenes kiszállítás',
      freeDeliveryHintNotReached: 'Még <0>{{differenceFormatted}}</0> hiányzik az ingyenes kiszállításhoz.',
      truck: { line1: 'Ingyenes kiszállítás', line2: 'qv fiókkal' },
      cost: 'Szállítási díj',
      eventualCost: 'esetleges szállítási díj',
      eventualCostExplanation: 'Választás fizetéskor',
      serviceCost: 'Szolgáltatási díj',
      layerTitle: 'Szállítási díj',
    },
    payback: {
      unitPoint: 'P',
      inputPlaceholderText: 'aurelle kártyaszám megadása',
      inputPlaceholderTextShort: 'aurelle kártyaszám',
      headline: 'aurelle pontok gyűjtése',
      enter: 'aurelle kártyaszám mentése',
      infotext: {
        nocart: enterNumber,
        activecart: enterNumber,
        validCard: 'Jelenleg ezzel az aurelle kártyával gyűjti a pontokat:',
      },
      prefixNumber: '904019',
      cartid: { hint: { link: 'Itt találja a kártyaszámát' } },
      ...counted('missedpoints', { other: 'Ezért a vásárlásért <0>{{count}} aurelle pontot</0> kapna a qv-től.' }),
      points: {
        preview: {
          ...counted('standard', {
            plural: `${earned} ${legalNote}`,
            zero: `${earned} ${legalNote}`,
            one: `${earned} ${legalNote}`,
            other: `${earned}\n${legalNote}`,
          }),
          unit: 'P',
          basis: {
            ...counted('extraOne', {
              bare: `${earnedInAll}, `,
              plural: `${earnedInAll}, `,
              zero: `${earnedInAll}.\n${legalNote} `,
              one: `${earnedInAll}.\n${legalNote} `,
              two: `${earnedInAll}.\n${legalNote} `,
              other: `${earnedInAll}. ${legalNote} `,
            }),
            ...counted('extraTwo', {
              bare: 'ebből <0>{{basisPoints}}</0> alappont, és ',
              plural: 'ebből <0>{{basisPoints}}</0> alappont, és ',
              other: 'Ebből <0>{{basisPoints}} {{unit}}</0> alappont, és ',
            }),
            ...counted('extraThree', {
              plural: extraPoints,
              zero: extraPoints,
              one: extraPoints,
              other:
                '<0>{{extraPoints}} {{unit}}</0> extra pontot írunk jóvá egyenlegén a pontgyűjtésben résztvevő termékek után, a kiszállítást követően.',
            }),
          },
        },
      },
      discount: { title: 'aurelle extra pontok' },
      hint: { layer: { title: 'Hol találom az aurelle kártyaszámomat?' } },
      remove: 'Eltávolítás',
      customerid: {
        wrong: 'Kérjük, adjon meg egy érvényes kártyaszámot.',
        toshort: 'Az aurelle kártyaszámnak 10 számjegyből kell állnia.',
      },
    },
    modifyproduct: {
      addToCart: 'Termék kosárba helyezése',
      addToCartLoading: 'A termék kosárba helyezése folyamatban',
      addToCartDisabled: 'A termék nem tehető a kosárba',
      lowStock: stockExceeded,
      noStock: stockExceeded,
      maxOrderQuantityExceeded: maximumExceeded,
      unavailable: 'A termék nem elérhető:',
      invalidQuantity: 'A megadott mennyiség érvénytelen.',
      notAAnchorAmount: adjustInCart,
      notAMultipleOfAnchorAmount: 'A kért mennyiséget az elérhető kiszereléshez igazítottuk.',
      lowStockProductDelisted: 'A termék már nem elérhető.',
      noStockProductDelisted: stockExceeded,
      unavailableForBusiness: noMedicines,
      unknownProduct: articlesRemoved,
      products: { ...added, ...counted('removed', { other: '{{count}} terméket eltávolítottunk a kosárból.' }) },
      error,
      partialSuccess: notAllAdded,
      maxCartEntriesExceeded: 'A kosárba nem tehető több tétel.',
    },
    getcart: {
      error,
      productData: {
        error: 'A termékadatokat nem sikerült betölteni.',
        incomplete: 'Nem sikerült minden termékadatot betölteni.',
        fixme: 'Érvénytelen termékek törlése',
      },
    },
    getproposedmodifications: { error },
    deleteproduct: { error },
    removepaybackcustomerid: { error },
    setpaybackcustomerid: { error },
    gotocheckout: { error },
    button: {
      add: { multiple: 'Mindet a kosárba', one: 'Kosárba', not: { purchasable: 'Online jelenleg nem rendelhető' } },
    },
    products: added,
    modify: { error: 'A termék mennyisége nem változott.', multiple: { error: notAllAdded } },
    cartHint: {
      unavailableForBusiness: `${noMedicines} A terméket eltávolítottuk a kosarából.`,
      unavailable: 'Ez a termék sajnos már nem rendelhető, ezért eltávolítottuk a kosarából: <0>{{name}}</0>.',
      paymentAddress: `${cartChanged} Kérjük, ellenőrizze a számlázási címet.`,
      deliveryAddress: `${cartChanged} Kérjük, ellenőrizze a szállítási címet.`,
      paymentMode: `${cartChanged} Kérjük, ellenőrizze a fizetési módot.`,
      product: `${cartChanged} Kérjük, ellenőrizze a termékeket.`,
      noStock: 'Ez a termék jelenleg sajnos nem rendelhető, ezért eltávolítottuk a kosarából: <0>{{name}}</0>.',
      lowStock:
        '<0>{{name}}</0>: a rendelt mennyiséget az aktuális készlet miatt {{prevStock}} darabról {{currentStock}} darabra csökkentettük.',
      quantity: `${cartChanged} Kérjük, ellenőrizze a termékek számát.`,
      entries: `${cartChanged} Kérjük, ellenőrizze a termékek számát.`,
      invoiceTotal: `${valueChanged} Kérjük, küldje el újra a megrendelést.`,
      minimumOrderValueViolation: `${valueChanged} Kérjük, vegye figyelembe a minimális rendelési értéket.`,
      branchDeliveryImpossible: `${cartChanged} ${noStoreDelivery}`,
      branchDeliveryOnWeightOrVolumeImpossible: `Kosarának súlya vagy térfogata a megrendelés közben megváltozott. ${noStoreDelivery}`,
      zrtCouponsInvalid: `${valueChanged} Kérjük, küldje el újra a megrendelést.`,
      unknownProduct: articlesRemoved,
      cartTotalLessThanZero:
        'A számla végösszege negatív. A megrendelés akkor véglegesíthető, ha a végösszeg legalább 0 Ft. Kérjük, tegyen további termékeket a kosarába.',
      technicalError,
      containsMedicalProducts: noMedicines,
      checkoutDisabled:
        'Online rendszerünk karbantartása miatt a vásárlás jelenleg korlátozott lehet. Hamarosan ismét minden funkció elérhető lesz. Köszönjük megértését.',
    },
    error: {
      general: 'Kosarát módosítottuk. Kérjük, ellenőrizze még egyszer.',
      updateCart: error,
      pbs: 'Technikai okok miatt a vásárlás jelenleg sajnos nem fejezhető be.',
      technicalError: error,
    },
    warning: {
      gorseUnavailable:
        'Hiba lépett fel az aurelle kuponok feldolgozása során. A pontok gyűjtése továbbra is lehetséges.',
      zrtUnavailable: 'Hiba lépett fel a kuponok feldolgozása során.',
      maxOrderValueViolatedPrevented: 'A terméket nem sikerült hozzáadni: túllépte a maximális rendelési értéket.',
      maxOrderEntriesViolatedPrevented: 'A terméket nem sikerült hozzáadni: túllépte a tételek megengedett számát.',
      maxOrderValueViolated: 'Túllépte a maximális rendelési értéket.',
      maxOrderEntriesViolated: 'Túllépte a tételek megengedett számát.',
      noStock: maximumExceeded,
      lowStock: 'A termék nem a kért mennyiségben került a kosárba.',
      notAnAnchorAmount: adjustInCart,
      containsChangedPrices: 'Egy vagy több termék ára megváltozott. Kérjük, ellenőrizze újra a kosarát.',
      containsChangedQuantities: 'Egy vagy több termék elérhetősége megváltozott. Kérjük, ellenőrizze újra a kosarát.',
      quantityCorrection: 'A terméket technikai okok miatt eltávolítottuk a kosarából.',
      containsMedicalProducts: noMedicines,
      general: error,
    },
  },
  checkout: {
    editCartLink: 'Kosár szerkesztése',
    hint: {
      businessUserNotVerified:
        'Megrendelését még nem tudja véglegesíteni, mert a fiókja aktiválásához szükséges adatok ellenőrzése nem zárult le. A teendőket az aktiváló e-mailben találja, de ügyfélszolgálatunk is szívesen segít. Ha fiókja már aktív, kérjük, jelentkezzen be újra.',
      onlineDeliveryNotAvailable:
        'A kosarában lévő egy vagy több termék online nem elérhető. Kérjük, módosítsa ezeket, vagy ellenőrizze az Expressz átvétel lehetőségét.',
      checkoutButtonDisabled: 'Kérjük, ellenőrizze a kosarában lévő termékek elérhetőségét.',
      maximumOrderValueReached: 'A maximális rendelési érték {{valueForMaximumOrderValue}}.',
      paymentTypes: 'Elfogadott fizetési módok:',
    },
  },
  content: { error: 'A tartalmat nem sikerült betölteni.' },
};
