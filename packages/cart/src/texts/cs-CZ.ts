/*
 * Holds the Czech cart texts, checked against the type that comes from the German file. The
 * constants at the top are of three kinds: complete sentences, openings that cartHint completes
 * with a request, and groups of price lines that are spread into total and subtotal. The exported
 * object combines them as soon as the module is loaded, so an order with the object first would
 * fail on an uninitialised constant. counted produces the plural leaves, for which Czech mostly
 * needs separate wordings for one, few and other.
 */
import { counted } from './counted';
import type { CartTexts } from './de-DE';

/**
 * Inserted by shorthand in most places, so there the constant's name is the key at the same time.
 * In error.updateCart, error.technicalError and warning.general it is assigned to other keys,
 * which a search for the key error would miss.
 */
const error = 'Došlo k chybě.';
/**
 * Names the kind of failure but no cause or remedy. In cart.technicalError the subtitle adds the
 * advice to try later, whereas cartHint.technicalError has nothing beside it, so the sentence must
 * be understandable without that advice.
 */
const technicalError = 'Došlo k technické chybě.';
/**
 * Gives the legal reason and leaves the consequence open. This lets modifyproduct and warning use
 * it as it is, while cartHint.unavailableForBusiness adds that the product <0>{{name}}</0> was
 * removed; the constant is joined at load time and the name is filled in later.
 */
const noMedicines = 'Z právních důvodů nesmíme prodávat léky firemním zákazníkům.';
/**
 * Reports both that products can't be delivered and that they were removed. It is therefore suited
 * to cases where the removal has already taken place, and a new use for a mere availability
 * warning would tell the customer something false.
 */
const articlesRemoved = 'Jeden nebo více produktů už bohužel nelze dodat, proto jsme je z Vašeho košíku odstranili.';
/**
 * "Některé" covers any number of missing products, so the text needs no count. It serves a mixed
 * result in modifyproduct.partialSuccess as well as modify.multiple.error.
 */
const notAllAdded = 'Některé produkty se nepodařilo přidat do košíku.';
/**
 * Says that the requested quantity is above the available one and gives no figure. The
 * cartHint.lowStock text is the one that states figures, with {{prevStock}} and {{currentStock}},
 * for a quantity that was lowered in the cart.
 */
const stockExceeded = 'Dostupné množství bylo překročeno.';
/**
 * Also the text of warning.noStock, so under warning that key reports an order limit. The same key
 * in modifyproduct uses stockExceeded and in cartHint a text with the product's name, which makes
 * three different messages for one key name.
 */
const maximumExceeded = 'Bylo překročeno maximální množství, které lze objednat.';
/**
 * Only tells where the quantity can be changed. The related leaf notAMultipleOfAnchorAmount has
 * its own text, since it reports a quantity that was already adjusted to the pack size.
 */
const adjustInCart = 'Množství můžete upravit v košíku.';
/**
 * Each of its seven uses joins it to a second sentence through a template literal with a space
 * between them. A trailing space here would double that gap, and a missing full stop would run the
 * two sentences together.
 */
const cartChanged = 'Váš košík se během objednávání změnil.';
/**
 * Opens three hints about the cart's value. cartTotalLessThanZero doesn't use it, since that text
 * explains a negative amount and names the lowest value allowed, 0 Kč, directly in the wording.
 */
const valueChanged = 'Hodnota Vašeho košíku se během objednávání změnila.';
/**
 * Names the cart itself instead of using a pronoun. In branchDeliveryOnWeightOrVolumeImpossible
 * the sentence before it speaks of "nákupu" and not of the cart, so a pronoun would have no
 * matching noun there.
 */
const noStoreDelivery = 'Košík obsahuje produkty, které nelze doručit do prodejny qv.';
/**
 * Displayed whether or not there is an active cart, as nocart and activecart hold the same text.
 * The length appears in words here and as "10 číslic" in customerid.toshort, so a search for the
 * digits alone finds just the second place.
 */
const enterNumber = 'Zadejte zde desetimístné číslo své karty qv aurelle a sbírejte body.';
/**
 * Verb and noun both change, so each form is a whole sentence: 1 reads "produkt byl přidán", 3
 * "produkty byly přidány" and 5 "produktů bylo přidáno". In Czech one applies to 1 alone, so 21
 * takes other. two repeats few, and many repeats other; the CLDR rules reserve many for fractions,
 * which a number of products doesn't reach. zero follows many, so an empty result reads like 5.
 */
const added = counted('added', {
  one: '{{count}} produkt byl přidán do nákupního košíku.',
  few: '{{count}} produkty byly přidány do nákupního košíku.',
  other: '{{count}} produktů bylo přidáno do nákupního košíku.',
});

/**
 * "Zahrnuje" governs the whole list, so tax, deposit and postage stand in the accusative and can
 * be separated by commas. The four keys differ by business customer and deposit. The top level of
 * total, its a and its b all take their lines from here, so they can't drift apart.
 */
const totalLines = {
  description: 'zahrnuje DPH, <0>poštovné a balné</0>',
  descriptionWithDeposit: 'zahrnuje DPH, <0>poštovné a balné</0>',
  descriptionB2b: 'bez DPH, zahrnuje <0>poštovné a balné</0>',
  descriptionB2bWithDeposit: 'bez DPH, zahrnuje zálohu, <0>poštovné a balné</0>',
};
/**
 * After "bez" the same costs need the genitive, "poštovného a balného", hence a second set instead
 * of an exchanged first word. In the business lines one "bez" covers everything after it, so
 * moving an item ahead of it would turn an exclusion into an inclusion.
 */
const subtotalLines = {
  description: 's DPH, bez <0>poštovného a balného</0>',
  descriptionWithDeposit: 's DPH, bez zálohy, <0>poštovného a balného</0>',
  descriptionB2b: 'bez DPH, <0>poštovného a balného</0>',
  descriptionB2bWithDeposit: 'bez DPH, zálohy, <0>poštovného a balného</0>',
};
/**
 * "Případné" keeps it open whether postage is charged at all. The hint sits beside the description
 * lines in total.b and subtotal.b and adds a key to the copies made there, which leaves totalLines
 * and subtotalLines themselves unchanged.
 */
const deliveryCostHint = 'plus případné poštovné';

export const csCZ: CartTexts = {
  navigation: { widget: { cart: { label: { text: 'Košík' } } } },
  cart: {
    headline: 'Nákupní košík',
    pageTitle: 'Nákupní košík | cz.qv.example',
    noArticles: 'V košíku nemáte žádné produkty.',
    emptyCartMessage: 'Prohlédněte si náš sortiment a přidejte produkty do košíku.',
    depositCost: 'Záloha',
    quantity: 'Množství',
    giftCardHint: 'Dárkové karty qv můžete uplatnit v posledním kroku objednávky.',
    technicalError: { title: technicalError, subtitle: 'Zkuste to prosím později.', reload: 'Znovu načíst stránku' },
    login: {
      title: 'Nakupujte rychle a snadno',
      message: 'Objevte sortiment qv a užijte si nový zážitek z nakupování.',
      buttonTitle: 'Přihlásit se',
    },
    items: { articles: 'Produkty', net: '(bez DPH)', delete: 'Odstranit', deleteProduct: 'Odstranit produkt' },
    checkout: {
      button: 'Přejít k placení',
      guestlink: 'Objednat jako host',
      guestlink_hint: '(Při objednávce bez registrace účtujeme poštovné a balné.)',
    },
    deliveryCost: counted('costWithPackageCount', {
      one: 'za {{packageCount}} balík',
      few: 'za {{packageCount}} balíky',
      other: 'za {{packageCount}} balíků',
    }),
    summary: {
      sum: 'Celkem',
      tax: { rate: 'Sazba DPH', gross: 'S DPH', net: 'Bez DPH', amount: 'DPH' },
      storeDeliveryExpress: {
        teaserText: 'Expresní vyzvednutí v prodejně qv:',
        pricingHint: '<0>Se zákaznickým účtem qv zdarma,</0> jinak 25 Kč <2><0>{{servicepauschale}}</0></2>.',
      },
      qvdiscount: { title: 'Slevy' },
      manufacturerdiscount: { title: 'Slevy od výrobců' },
      percentageDiscount: { reduced1: '(ze snížené hodnoty produktů ve výši', reduced2: 'včetně DPH)' },
    },
    invoice: { amount: 'Fakturovaná částka', subTotal: 'Cena produktů', exchangeRate: 'Fixní směnný kurz' },
    total: { price: 'Celkem k úhradě', ...totalLines, a: totalLines, b: { ...totalLines, deliveryCostHint } },
    subtotal: {
      ...counted('concatenated', {
        one: 'Celkem ({{count}} produkt):',
        few: 'Celkem ({{count}} produkty):',
        other: 'Celkem ({{count}} produktů):',
      }),
      concatenatedB2b: 'Celkem bez DPH ({{count}} ks):',
      ...subtotalLines,
      a: subtotalLines,
      b: { ...subtotalLines, deliveryCostHint },
    },
    shipping: {
      hint: 'Dodací lhůta v pracovních dnech: {{lowerBound}} až {{upperBound}}.',
      express_hint: 'Expresní vyzvednutí v prodejně qv do 3 hodin.',
      ...counted('parcel', {
        one: 'Poštovné a balné za {{count}} balík',
        few: 'Poštovné a balné za {{count}} balíky',
        other: 'Poštovné a balné za {{count}} balíků',
      }),
      ...counted('packageCount', {
        one: 'za {{count}} balík',
        few: 'za {{count}} balíky',
        other: 'za {{count}} balíků',
      }),
      freeDeliveryHint: 'Doprava zdarma od {{freeDeliveryLimit}} {{currency}} se zákaznickým účtem qv.',
      freeDeliveryHintReached: 'Doprava zdarma',
      freeDeliveryHintNotReached: 'Do dopravy zdarma zbývá ještě <0>{{differenceFormatted}}</0>.',
      truck: { line1: 'Doprava zdarma', line2: 'se zákaznickým účtem qv' },
      cost: 'Poštovné a balné',
      eventualCost: 'případné poštovné',
      eventualCostExplanation: 'Výběr u placení',
      serviceCost: 'Servisní poplatek',
      layerTitle: 'Poštovné a balné',
    },
    payback: {
      unitPoint: 'B',
      inputPlaceholderText: 'Zadejte číslo karty qv aurelle',
      inputPlaceholderTextShort: 'Číslo karty qv aurelle',
      headline: 'Sbírejte body qv\u00a0aurelle',
      enter: 'Uložit číslo karty qv aurelle',
      infotext: { nocart: enterNumber, activecart: enterNumber, validCard: 'Body sbíráte s touto kartou qv aurelle:' },
      prefixNumber: '904019',
      cartid: { hint: { link: 'Zde najdete číslo své karty' } },
      ...counted('missedpoints', {
        one: 'Za tento nákup byste obdrželi <0>{{count}} qv aurelle bod</0> od qv tolvane.',
        few: 'Za tento nákup byste obdrželi <0>{{count}} qv aurelle body</0> od qv tolvane.',
        other: 'Za tento nákup byste obdrželi <0>{{count}} qv aurelle bodů</0> od qv tolvane.',
      }),
      points: {
        preview: {
          ...counted('standard', {
            one: 'Za tento nákup obdržíte <0>{{count}} qv aurelle bod</0> od qv tolvane.',
            few: 'Za tento nákup obdržíte <0>{{count}} qv aurelle body</0> od qv tolvane.',
            other: 'Za tento nákup obdržíte <0>{{count}} qv aurelle bodů</0> od qv tolvane.',
          }),
          unit: 'B',
          basis: {
            ...counted('extraOne', {
              one: 'Za tento nákup obdržíte <0>{{points}} qv aurelle bod</0> od qv tolvane, ',
              few: 'Za tento nákup obdržíte <0>{{points}} qv aurelle body</0> od qv tolvane, ',
              other: 'Za tento nákup obdržíte <0>{{points}} qv aurelle bodů</0> od qv tolvane, ',
            }),
            ...counted('extraTwo', {
              one: 'z toho <0>{{basisPoints}} {{unit}}</0> (základní bod) a ',
              few: 'z toho <0>{{basisPoints}} {{unit}}</0> (základní body) a ',
              other: 'z toho <0>{{basisPoints}} {{unit}}</0> (základních bodů) a ',
            }),
            ...counted('extraThree', {
              one: '<0>{{extraPoints}} {{unit}}</0> (extra bod) za bodované produkty. Připíšeme Vám ho po odeslání objednávky.',
              few: '<0>{{extraPoints}} {{unit}}</0> (extra body) za bodované produkty. Připíšeme Vám je po odeslání objednávky.',
              other:
                '<0>{{extraPoints}} {{unit}}</0> (extra bodů) za bodované produkty. Připíšeme Vám je po odeslání objednávky.',
            }),
          },
        },
      },
      discount: { title: 'Extra body qv aurelle' },
      hint: { layer: { title: 'Kde najdu číslo své karty qv aurelle?' } },
      remove: 'Odstranit',
      customerid: {
        wrong: 'Zadejte prosím platné číslo karty qv aurelle.',
        toshort: 'Číslo karty qv aurelle musí mít 10 číslic.',
      },
    },
    modifyproduct: {
      addToCart: 'Přidat produkt do košíku',
      addToCartLoading: 'Produkt se přidává do košíku',
      addToCartDisabled: 'Produkt nelze přidat do košíku',
      lowStock: stockExceeded,
      noStock: stockExceeded,
      maxOrderQuantityExceeded: maximumExceeded,
      unavailable: 'Produkt není dostupný:',
      invalidQuantity: 'Zadané množství je neplatné.',
      notAAnchorAmount: adjustInCart,
      notAMultipleOfAnchorAmount: 'Požadované množství jsme upravili podle dostupného balení.',
      lowStockProductDelisted: 'Produkt už není dostupný.',
      noStockProductDelisted: stockExceeded,
      unavailableForBusiness: noMedicines,
      unknownProduct: articlesRemoved,
      products: {
        ...added,
        ...counted('removed', {
          one: '{{count}} produkt byl odstraněn z nákupního košíku.',
          few: '{{count}} produkty byly odstraněny z nákupního košíku.',
          other: '{{count}} produktů bylo odstraněno z nákupního košíku.',
        }),
      },
      error,
      partialSuccess: notAllAdded,
      maxCartEntriesExceeded: 'Do košíku už nelze přidat další položky.',
    },
    getcart: {
      error,
      productData: {
        error: 'Údaje o produktech se nepodařilo načíst.',
        incomplete: 'Některé údaje o produktech se nepodařilo načíst.',
        fixme: 'Smazat neplatné produkty',
      },
    },
    getproposedmodifications: { error },
    deleteproduct: { error },
    removepaybackcustomerid: { error },
    setpaybackcustomerid: { error },
    gotocheckout: { error },
    button: {
      add: {
        multiple: 'Přidat vše do košíku',
        one: 'Přidat do košíku',
        not: { purchasable: 'Momentálně nedostupné online' },
      },
    },
    products: added,
    modify: { error: 'Množství produktu se nezměnilo.', multiple: { error: notAllAdded } },
    cartHint: {
      unavailableForBusiness: `${noMedicines} Produkt <0>{{name}}</0> byl z Vašeho košíku odstraněn.`,
      unavailable: 'Produkt <0>{{name}}</0> už bohužel nelze dodat, proto byl z Vašeho košíku odstraněn.',
      paymentAddress: `${cartChanged} Zkontrolujte prosím fakturační adresu.`,
      deliveryAddress: `${cartChanged} Zkontrolujte prosím doručovací adresu.`,
      paymentMode: `${cartChanged} Zkontrolujte prosím způsob platby.`,
      product: `${cartChanged} Zkontrolujte prosím produkty.`,
      noStock: 'Produkt <0>{{name}}</0> bohužel momentálně nelze dodat, proto byl z Vašeho košíku odstraněn.',
      lowStock:
        'Objednané množství produktu <0>{{name}}</0> jsme kvůli aktuálnímu stavu zásob snížili z {{prevStock}} na {{currentStock}}.',
      quantity: `${cartChanged} Zkontrolujte prosím počet produktů.`,
      entries: `${cartChanged} Zkontrolujte prosím počet produktů.`,
      invoiceTotal: `${valueChanged} Odešlete prosím objednávku znovu.`,
      minimumOrderValueViolation: `${valueChanged} Dodržte prosím minimální hodnotu objednávky.`,
      branchDeliveryImpossible: `${cartChanged} ${noStoreDelivery}`,
      branchDeliveryOnWeightOrVolumeImpossible: `Během objednávání se změnila hmotnost nebo objem Vašeho nákupu. ${noStoreDelivery}`,
      zrtCouponsInvalid: `${valueChanged} Odešlete prosím objednávku znovu.`,
      unknownProduct: articlesRemoved,
      cartTotalLessThanZero:
        'Fakturovaná částka je záporná. Abyste mohli objednávku dokončit, musí činit alespoň 0 Kč. Přidejte prosím další produkty.',
      technicalError,
      containsMedicalProducts: noMedicines,
      checkoutDisabled:
        'Právě provádíme údržbu našeho online systému, proto může být nakupování omezené. Všechny funkce budou brzy opět k dispozici. Děkujeme za pochopení.',
    },
    error: {
      general: 'Váš košík byl upraven. Zkontrolujte ho prosím ještě jednou.',
      updateCart: error,
      pbs: 'Kvůli technickým potížím teď bohužel nelze nákup dokončit.',
      technicalError: error,
    },
    warning: {
      gorseUnavailable: 'Při zpracování kuponů qv aurelle došlo k chybě. Body můžete sbírat i nadále.',
      zrtUnavailable: 'Při zpracování kuponů došlo k chybě.',
      maxOrderValueViolatedPrevented: 'Produkt se nepodařilo přidat: byla překročena maximální hodnota objednávky.',
      maxOrderEntriesViolatedPrevented: 'Produkt se nepodařilo přidat: byl překročen povolený počet položek.',
      maxOrderValueViolated: 'Byla překročena maximální hodnota objednávky.',
      maxOrderEntriesViolated: 'Byl překročen povolený počet položek.',
      noStock: maximumExceeded,
      lowStock: 'Produkt nebyl do košíku přidán v požadovaném množství.',
      notAnAnchorAmount: adjustInCart,
      containsChangedPrices: 'Cena jednoho nebo více produktů se změnila. Zkontrolujte prosím košík ještě jednou.',
      containsChangedQuantities:
        'Dostupnost jednoho nebo více produktů se změnila. Zkontrolujte prosím košík ještě jednou.',
      quantityCorrection: 'Produkt byl kvůli technickým potížím z Vašeho košíku odstraněn.',
      containsMedicalProducts: noMedicines,
      general: error,
    },
  },
  checkout: {
    editCartLink: 'Upravit košík',
    hint: {
      businessUserNotVerified:
        'Objednávku zatím nelze dokončit, protože údaje pro aktivaci Vašeho účtu ještě nejsou ověřené. Další postup najdete v aktivačním e-mailu, případně Vám rád pomůže náš zákaznický servis. Pokud už je Váš účet aktivní, přihlaste se prosím znovu.',
      onlineDeliveryNotAvailable:
        'Jeden nebo více produktů ve Vašem košíku není dostupných online. Upravte je prosím, nebo ověřte možnost expresního vyzvednutí.',
      checkoutButtonDisabled: 'Zkontrolujte prosím dostupnost produktů ve svém košíku.',
      maximumOrderValueReached: 'Maximální hodnota objednávky je {{valueForMaximumOrderValue}}.',
      paymentTypes: 'Akceptujeme:',
    },
  },
  content: { error: 'Obsah se nepodařilo načíst.' },
};
