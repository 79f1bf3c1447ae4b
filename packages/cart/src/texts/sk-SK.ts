/*
 * Builds the Slovak wording of the cart and checkout as one constant object typed by CartTexts.
 * Recurring sentences are constants that are either assigned to several keys or joined with a
 * second sentence in template strings when the module loads. Wordings that depend on a number are
 * passed straight to counted, with no added zero form, and the result is spread among neighbouring
 * keys or used as a whole. Placeholders in double braces and numbered tags remain in the strings
 * and must survive any rewording.
 */
import { counted } from './counted';
import type { CartTexts } from './de-DE';

/**
 * Taken in shorthand as { error } by seven action groups, from modifyproduct to gotocheckout,
 * which ties the constant's name to their key. error.updateCart, error.technicalError and
 * warning.general show it as well, so it cannot mention a particular action.
 */
const error = 'Vyskytla sa chyba.';
/**
 * Title of the cart.technicalError object and, in shorthand, the string cartHint.technicalError.
 * cart.error.technicalError uses the general error text, not this one.
 */
const technicalError = 'Vyskytla sa technická chyba.';
/**
 * Used by modifyproduct.unavailableForBusiness and warning.containsMedicalProducts.
 * cartHint.containsMedicalProducts repeats the sentence as its own literal, with a no-break space
 * after "Z", so a change of wording has to be made there too. cartHint.unavailableForBusiness is a
 * separate text about business customers and does not follow this constant.
 */
const noMedicines = 'Z právnych dôvodov nemôžeme zákazníkom predávať lieky.';
/**
 * Appears both as modifyproduct.partialSuccess and as modify.multiple.error. It says that some
 * products could not be added, without a number, so no number forms are needed.
 */
const notAllAdded = 'Niektoré produkty sa nepodarilo pridať do košíka.';
/**
 * Gives lowStock, noStock and noStockProductDelisted in modifyproduct the same message.
 * lowStockProductDelisted next to them has its own, saying that the product is no longer
 * available.
 */
const stockExceeded = 'Dostupné množstvo bolo prekročené.';
/**
 * Shared by modifyproduct.maxOrderQuantityExceeded and warning.noStock; an edit shows up under
 * both keys.
 */
const maximumExceeded = 'Bolo prekročené maximálne množstvo, ktoré možno objednať.';
/**
 * Goes to modifyproduct.notAAnchorAmount and warning.notAnAnchorAmount. The two spellings are
 * different keys and both have to stay as they are.
 */
const adjustInCart = 'Množstvo môžete upraviť v košíku.';
/**
 * Opening sentence of seven cartHint messages. It ends with its full stop and the templates supply
 * the space, so paymentMode becomes "Váš nákupný košík sa počas objednávania zmenil. Skontrolujte,
 * prosím, spôsob platby." Without the full stop here the two sentences would run together in all
 * seven.
 */
const cartChanged = 'Váš nákupný košík sa počas objednávania zmenil.';
/**
 * Opening sentence for invoiceTotal, minimumOrderValueViolation and zrtCouponsInvalid, joined in
 * the same way as cartChanged. The first and third continue with the same request to resend the
 * order.
 */
const valueChanged = 'Hodnota Vášho košíka sa počas objednávania zmenila.';
/**
 * Second sentence of the two branchDelivery hints, after cartChanged in one and after a sentence
 * on weight or volume in the other. The escape after "V" is a no-break space: both uses lie in
 * cartHint, where one-letter words are kept together with the next word, and the templates pass it
 * on unchanged.
 */
const noStoreDelivery = 'V\u00a0košíku sú produkty, ktoré nemožno doručiť na pobočku.';
/**
 * Same prompt for infotext.nocart and infotext.activecart. It states 10 digits, as
 * customerid.toshort does in a separate literal, so a change of length concerns both.
 */
const enterNumber = 'Zadajte sem 10-miestne číslo svojej qv aurelle karty a zbierajte body.';
/**
 * Ends the bare and plural wordings of extraThree; one, few and other close with a full stop right
 * after the points and leave it out. It continues a sentence in lower case and then adds a second
 * one. For 10 extra points, plural reads "10 extra bodov za produkty s viacnásobnými bodmi. Body
 * Vám pripíšeme po odoslaní objednávky."
 */
const credited = 'za produkty s viacnásobnými bodmi. Body Vám pripíšeme po odoslaní objednávky.';
/**
 * Slovak uses one form for 1, another for 2 to 4, and a third from 5 on, which also serves 0: 1
 * produkt, 3 produkty, 5 produktov, 0 produktov. The verb changes along with the noun (bol, boli,
 * bolo), so whole sentences are given, not just nouns. The result is cart.products itself and is
 * also spread, next to the removed wordings, into modifyproduct.products.
 */
const added = counted('added', {
  one: '{{count}} produkt bol pridaný do košíka.',
  few: '{{count}} produkty boli pridané do košíka.',
  other: '{{count}} produktov bolo pridaných do košíka.',
});

/**
 * Lines under the total, for prices with VAT or B2B prices without it, each with or without a
 * deposit. cart.total spreads them and total.a holds the same object, so those two levels agree
 * word for word. total.b words all four separately and has to be edited on its own.
 */
const totalLines = {
  description: 'zahŕňa DPH a <0>náklady na doručenie</0>',
  descriptionWithDeposit: 'zahŕňa DPH, zálohu a <0>náklady na doručenie</0>',
  descriptionB2b: 'bez DPH, zahŕňa <0>náklady na doručenie</0>',
  descriptionB2bWithDeposit: 'bez DPH, zahŕňa zálohu a <0>náklady na doručenie</0>',
};
/**
 * Unlike totalLines, these name delivery costs and deposit as left out of the amount, which puts
 * the nouns in the genitive: "nákladov na doručenie" where the total has "náklady na doručenie".
 * Phrases can therefore not be copied between the two blocks as they are. subtotal, subtotal.a and
 * subtotal.b all use this set.
 */
const subtotalLines = {
  description: 's DPH, bez <0>nákladov na doručenie</0>',
  descriptionWithDeposit: 's DPH, bez zálohy a <0>nákladov na doručenie</0>',
  descriptionB2b: 'bez DPH a <0>nákladov na doručenie</0>',
  descriptionB2bWithDeposit: 'bez DPH, zálohy a <0>nákladov na doručenie</0>',
};
/**
 * Present only in the b variants of total and subtotal, through shorthand, so the constant's name
 * must match the key. It speaks of possible delivery, since no amount is given.
 */
const deliveryCostHint = 'plus prípadné doručenie';

/**
 * Later keys override spread ones, so the order inside each group matters if names ever coincide.
 * costWithPackageCount and packageCount have an other wording without a number, "za túto
 * objednávku" (for this order), which is right for any number of parcels; bare and plural do state
 * the number. The points preview is again one sentence in three parts, and the spaces ending
 * extraOne and extraTwo separate them. unknownProduct is written out separately in modifyproduct
 * and cartHint, the latter with no-break spaces, so a new wording has to be entered in both.
 */
export const skSK: CartTexts = {
  navigation: { widget: { cart: { label: { text: 'Košík' } } } },
  cart: {
    headline: 'Nákupný košík',
    pageTitle: 'Nákupný košík | sk.qv.example',
    noArticles: 'V nákupnom košíku nemáte žiadne produkty.',
    emptyCartMessage: 'Prezrite si náš sortiment a pridajte do košíka, čo sa Vám páči.',
    depositCost: 'Záloha',
    quantity: 'Množstvo',
    giftCardHint: 'Darčekové karty qv môžete uplatniť v poslednom kroku objednávky.',
    technicalError: { title: technicalError, subtitle: 'Skúste to, prosím, neskôr.', reload: 'Znova načítať stránku' },
    login: {
      title: 'Nakupujte rýchlo a jednoducho',
      message: 'Objavte sortiment qv a užite si nový zážitok z nakupovania.',
      buttonTitle: 'Prihlásiť sa',
    },
    items: { articles: 'Produkty', net: '(bez DPH)', delete: 'Odstrániť', deleteProduct: 'Odstrániť produkt' },
    checkout: {
      button: 'Prejsť k pokladni',
      guestlink: 'Objednať ako hosť',
      guestlink_hint: '(Pri objednávke bez registrácie účtujeme náklady na doručenie.)',
    },
    deliveryCost: counted('costWithPackageCount', {
      bare: 'za {{packageCount}} balík',
      plural: 'za {{packageCount}} balíky',
      other: 'za túto objednávku',
    }),
    summary: {
      sum: 'Spolu',
      tax: { rate: 'Sadzba DPH', gross: 'S DPH', net: 'Bez DPH', amount: 'DPH' },
      storeDeliveryExpress: {
        teaserText: 'Expresné vyzdvihnutie v qv predajni:',
        pricingHint: '<0>So zákazníckym účtom qv zadarmo,</0> inak 0,95 € <2><0>{{servicepauschale}}</0></2>.',
      },
      qvdiscount: { title: 'Zľavy' },
      manufacturerdiscount: { title: 'Zľavy od výrobcov' },
      percentageDiscount: { reduced1: '(zo zníženej hodnoty produktov vo výške', reduced2: 'vrátane DPH)' },
    },
    invoice: { amount: 'Fakturovaná suma', subTotal: 'Cena produktov', exchangeRate: 'Fixný výmenný kurz' },
    total: {
      price: 'Spolu na úhradu',
      ...totalLines,
      a: totalLines,
      b: {
        description: 's DPH, <0>náklady na doručenie</0>',
        descriptionWithDeposit: 's DPH a zálohou, <0>náklady na doručenie</0>',
        descriptionB2b: 'bez DPH, <0>náklady na doručenie</0>',
        descriptionB2bWithDeposit: 'bez DPH, so zálohou, <0>náklady na doručenie</0>',
        deliveryCostHint,
      },
    },
    subtotal: {
      ...counted('concatenated', {
        one: 'Spolu ({{count}} produkt):',
        few: 'Spolu ({{count}} produkty):',
        other: 'Spolu ({{count}} produktov):',
      }),
      concatenatedB2b: 'Spolu bez DPH ({{count}} ks):',
      ...subtotalLines,
      a: subtotalLines,
      b: { ...subtotalLines, deliveryCostHint },
    },
    shipping: {
      hint: 'Dodacia lehota v pracovných dňoch: {{lowerBound}}-{{upperBound}}.',
      express_hint: 'Expresné vyzdvihnutie v qv predajni do 90 minút.',
      ...counted('parcel', {
        one: 'Náklady na doručenie za {{count}} balík',
        few: 'Náklady na doručenie za {{count}} balíky',
        other: 'Náklady na doručenie za {{count}} balíkov',
      }),
      ...counted('packageCount', {
        bare: 'za {{count}} balík',
        plural: 'za {{count}} balíky',
        other: 'za túto objednávku',
      }),
      freeDeliveryHint:
        'Doručenie zadarmo od {{freeDeliveryLimit}} {{currency}} so zákazníckym účtom qv. Za prvú registráciu získate bonus 200 bodov.',
      freeDeliveryHintReached: 'Doručenie zadarmo',
      freeDeliveryHintNotReached: 'Do doručenia zadarmo chýba ešte <0>{{differenceFormatted}}</0>.',
      truck: { line1: 'Doručenie zadarmo', line2: 's qv účtom' },
      cost: 'Náklady na doručenie',
      eventualCost: 'prípadné doručenie',
      eventualCostExplanation: 'Výber pri pokladni',
      serviceCost: 'Servisný poplatok',
      layerTitle: 'Náklady na doručenie',
    },
    payback: {
      unitPoint: 'B',
      inputPlaceholderText: 'Zadajte číslo qv aurelle karty',
      inputPlaceholderTextShort: 'Číslo aurelle karty',
      headline: 'Zbierajte body',
      enter: 'Uložiť číslo aurelle karty',
      infotext: { nocart: enterNumber, activecart: enterNumber, validCard: 'Body zbierate s touto qv aurelle kartou:' },
      prefixNumber: '904019',
      cartid: { hint: { link: 'Tu nájdete číslo svojej zákazníckej karty' } },
      ...counted('missedpoints', {
        one: 'Za tento nákup by ste získali <0>{{count}} aurelle bod</0> od qv tolvane.',
        few: 'Za tento nákup by ste získali <0>{{count}} aurelle body</0> od qv tolvane.',
        other: 'Za tento nákup by ste získali <0>{{count}} aurelle bodov</0> od qv tolvane.',
      }),
      points: {
        preview: {
          ...counted('standard', {
            one: 'Za tento nákup získate <0>{{count}} aurelle bod</0> od qv tolvane.',
            few: 'Za tento nákup získate <0>{{count}} aurelle body</0> od qv tolvane.',
            other: 'Za tento nákup získate <0>{{count}} aurelle bodov</0> od qv tolvane.',
          }),
          unit: 'B',
          basis: {
            ...counted('extraOne', {
              plural: 'Za tento nákup získate <0>{{points}} aurelle bodov</0> od qv tolvane, ',
              one: 'Za tento nákup získate <0>{{points}} aurelle bod</0> od qv tolvane, ',
              few: 'Za tento nákup získate <0>{{points}} aurelle body</0> od qv, ',
              other: 'Za tento nákup získate <0>{{points}} aurelle bodov</0> od qv, ',
            }),
            ...counted('extraTwo', {
              one: 'z toho <0>{{basisPoints}}</0> štandardný bod a ',
              few: 'z toho <0>{{basisPoints}}</0> štandardné body a ',
              other: 'z toho <0>{{basisPoints}}</0> štandardných bodov a ',
            }),
            ...counted('extraThree', {
              bare: `<0>{{extraPoints}}</0> extra bod ${credited}`,
              plural: `<0>{{extraPoints}}</0> extra bodov ${credited}`,
              one: '<0>{{extraPoints}}</0> extra bod.',
              few: '<0>{{extraPoints}}</0> extra body.',
              other: '<0>{{extraPoints}}</0> extra bodov.',
            }),
          },
        },
      },
      discount: { title: 'Extra aurelle body' },
      hint: { layer: { title: 'Kde nájdem číslo svojej aurelle karty?' } },
      remove: 'Odstrániť',
      customerid: {
        wrong: 'Zadajte, prosím, platné číslo aurelle karty.',
        toshort: 'Číslo aurelle karty musí mať 10 číslic.',
      },
    },
    modifyproduct: {
      addToCart: 'Pridať produkt do košíka',
      addToCartLoading: 'Produkt sa pridáva do košíka',
      addToCartDisabled: 'Produkt nemožno pridať do košíka',
      lowStock: stockExceeded,
      noStock: stockExceeded,
      maxOrderQuantityExceeded: maximumExceeded,
      unavailable: 'Produkt nie je dostupný:',
      invalidQuantity: 'Zadané množstvo je neplatné.',
      notAAnchorAmount: adjustInCart,
      notAMultipleOfAnchorAmount: 'Požadované množstvo sme upravili podľa dostupného balenia.',
      lowStockProductDelisted: 'Produkt už nie je dostupný.',
      noStockProductDelisted: stockExceeded,
      unavailableForBusiness: noMedicines,
      unknownProduct: 'Jeden alebo viac produktov už, žiaľ, nemožno dodať, preto sme ich z Vášho košíka odstránili.',
      products: {
        ...added,
        ...counted('removed', {
          one: '{{count}} produkt bol odstránený z košíka.',
          few: '{{count}} produkty boli odstránené z košíka.',
          other: '{{count}} produktov bolo odstránených z košíka.',
        }),
      },
      error,
      partialSuccess: notAllAdded,
      maxCartEntriesExceeded: 'Do košíka už nemožno pridať ďalšie položky.',
    },
    getcart: {
      error,
      productData: {
        error: 'Údaje o produktoch sa nepodarilo načítať.',
        incomplete: 'Niektoré údaje o produktoch sa nepodarilo načítať.',
        fixme: 'Vymazať neplatné produkty',
      },
    },
    getproposedmodifications: { error },
    deleteproduct: { error },
    removepaybackcustomerid: { error },
    setpaybackcustomerid: { error },
    gotocheckout: { error },
    button: {
      add: {
        multiple: 'Pridať všetko do košíka',
        one: 'Pridať do košíka',
        not: { purchasable: 'Momentálne nedostupné online' },
      },
    },
    products: added,
    modify: { error: 'Množstvo produktu sa nezmenilo.', multiple: { error: notAllAdded } },
    // A no-break space keeps a one-letter word from ending a line.
    cartHint: {
      unavailableForBusiness:
        'Zákon nám nedovoľuje predávať lieky firemným zákazníkom. Položka bola z\u00a0Vášho košíka odstránená.',
      unavailable: 'Produkt <0>{{name}}</0> už, žiaľ, nie je dostupný a\u00a0bol z\u00a0Vášho košíka odstránený.',
      paymentAddress: `${cartChanged} Skontrolujte, prosím, fakturačnú adresu.`,
      deliveryAddress: `${cartChanged} Skontrolujte, prosím, adresu doručenia.`,
      paymentMode: `${cartChanged} Skontrolujte, prosím, spôsob platby.`,
      product: `${cartChanged} Skontrolujte, prosím, produkty v\u00a0košíku.`,
      noStock: 'Produkt <0>{{name}}</0> momentálne, žiaľ, nie je dostupný a\u00a0bol z\u00a0Vášho košíka odstránený.',
      lowStock:
        'Objednané množstvo produktu <0>{{name}}</0> sme pre aktuálny stav zásob znížili z\u00a0{{prevStock}} na {{currentStock}}.',
      quantity: `${cartChanged} Skontrolujte, prosím, počet produktov.`,
      entries: `${cartChanged} Skontrolujte, prosím, počet produktov.`,
      invoiceTotal: `${valueChanged} Odošlite, prosím, objednávku znova.`,
      minimumOrderValueViolation: `${valueChanged} Dodržte, prosím, minimálnu hodnotu objednávky.`,
      branchDeliveryImpossible: `${cartChanged} ${noStoreDelivery}`,
      branchDeliveryOnWeightOrVolumeImpossible: `Počas objednávania sa zmenila hmotnosť alebo objem Vášho nákupu. ${noStoreDelivery}`,
      zrtCouponsInvalid: `${valueChanged} Odošlite, prosím, objednávku znova.`,
      unknownProduct:
        'Jeden alebo viac produktov už, žiaľ, nemožno dodať, a\u00a0preto sme ich z\u00a0Vášho košíka odstránili.',
      cartTotalLessThanZero:
        'Fakturovaná suma je záporná. Aby ste mohli objednávku dokončiť, musí byť aspoň 0 €. Pridajte, prosím, ďalšie produkty.',
      technicalError,
      containsMedicalProducts: 'Z\u00a0právnych dôvodov nemôžeme zákazníkom predávať lieky.',
      checkoutDisabled:
        'V\u00a0našom online systéme práve prebieha údržba, a\u00a0preto môže byť nakupovanie obmedzené. Všetky funkcie budú čoskoro opäť dostupné. Ďakujeme za Vaše pochopenie.',
    },
    error: {
      general: 'Váš košík bol upravený. Skontrolujte ho, prosím, ešte raz.',
      updateCart: error,
      pbs: 'Pre technické problémy teraz, žiaľ, nemožno nákup dokončiť.',
      technicalError: error,
    },
    warning: {
      gorseUnavailable: 'Pri spracovaní aurelle kupónov sa vyskytla chyba. Body môžete zbierať aj naďalej.',
      zrtUnavailable: 'Pri spracovaní kupónov sa vyskytla chyba.',
      maxOrderValueViolatedPrevented: 'Produkt sa nepodarilo pridať: bola prekročená maximálna hodnota objednávky.',
      maxOrderEntriesViolatedPrevented: 'Produkt sa nepodarilo pridať: bol prekročený povolený počet položiek.',
      maxOrderValueViolated: 'Bola prekročená maximálna hodnota objednávky.',
      maxOrderEntriesViolated: 'Bol prekročený povolený počet položiek.',
      noStock: maximumExceeded,
      lowStock: 'Produkt nebol do košíka pridaný v požadovanom množstve.',
      notAnAnchorAmount: adjustInCart,
      containsChangedPrices: 'Cena jedného alebo viacerých produktov sa zmenila. Skontrolujte, prosím, košík ešte raz.',
      containsChangedQuantities:
        'Dostupnosť jedného alebo viacerých produktov sa zmenila. Skontrolujte, prosím, košík ešte raz.',
      quantityCorrection: 'Produkt bol pre technické problémy z Vášho košíka odstránený.',
      containsMedicalProducts: noMedicines,
      general: error,
    },
  },
  checkout: {
    editCartLink: 'Upraviť košík',
    hint: {
      businessUserNotVerified:
        'Objednávku zatiaľ nemožno dokončiť, pretože údaje na aktiváciu Vášho účtu ešte nie sú overené. Ďalší postup nájdete v aktivačnom e-maile, prípadne Vám rád pomôže náš zákaznícky servis. Ak je už Váš účet aktívny, prihláste sa, prosím, znova.',
      onlineDeliveryNotAvailable:
        'Jeden alebo viac produktov vo Vašom košíku nie je dostupných online. Upravte ich, prosím, alebo overte možnosť expresného vyzdvihnutia.',
      checkoutButtonDisabled: 'Skontrolujte, prosím, dostupnosť produktov vo svojom košíku.',
      maximumOrderValueReached: 'Maximálna hodnota objednávky je {{valueForMaximumOrderValue}}.',
      paymentTypes: 'Akceptujeme:',
    },
  },
  content: { error: 'Obsah sa nepodarilo načítať.' },
};
