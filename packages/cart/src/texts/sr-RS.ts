/*
 * Supplies the Serbian wording, in Latin script, for the cart and checkout screens as one nested
 * object. Repeated sentences are held in constants that are read while the exported object is
 * being built, so they have to be declared before it. Some are used whole, others are joined with
 * a second sentence in a template literal. Texts that vary with a number are passed to counted
 * with up to three forms, and the {{...}} placeholders remain in the strings until values are
 * filled in.
 */
import { counted } from './counted';
import type { CartTexts } from './de-DE';

/**
 * Fallback text for the cart operations from modifyproduct to gotocheckout, and for
 * warning.general, error.updateCart and error.technicalError. Because it fits so many situations,
 * it should stay free of detail about what failed.
 */
const error = 'Došlo je do greške.';
/**
 * Title of the cart.technicalError block and also the text of cartHint.technicalError. The
 * similarly named key under cart.error uses the shorter generic sentence instead, so editing this
 * one leaves that key unchanged.
 */
const technicalError = 'Došlo je do tehničke greške.';
/**
 * Complete sentence for sales refused to business customers. Three keys use it unchanged, and
 * cartHint.unavailableForBusiness continues it with the name of the removed product, so it needs
 * its closing full stop.
 */
const noMedicines = 'Iz zakonskih razloga ne smemo da prodajemo lekove pravnim licima.';
/**
 * Names no product and gives no count, which lets both unknownProduct keys, under modifyproduct
 * and cartHint, share it unchanged.
 */
const articlesRemoved =
  'Jedan ili više proizvoda nažalost više nije moguće isporučiti, pa smo ih uklonili iz Vaše korpe.';
/**
 * Text for a request in which some products could not be added, read from
 * modifyproduct.partialSuccess and modify.multiple.error.
 */
const notAllAdded = 'Nije bilo moguće dodati sve proizvode u korpu.';
/**
 * Three modifyproduct keys share this: lowStock, noStock and noStockProductDelisted. The warning
 * branch has keys called lowStock and noStock too, but their texts are different and are not
 * changed from here.
 */
const stockExceeded = 'Dostupna količina je prekoračena.';
/**
 * Speaks of the largest quantity that can be ordered, not of stock. It is nevertheless also the
 * text of warning.noStock, so rewording it for maxOrderQuantityExceeded alters that warning as
 * well.
 */
const maximumExceeded = 'Prekoračena je najveća količina koja može da se poruči.';
/**
 * Tells the customer where to correct a quantity. It sits under notAAnchorAmount in modifyproduct
 * and notAnAnchorAmount in warning; the differing spellings are separate keys.
 */
const adjustInCart = 'Količinu možete da prilagodite u korpi.';
/**
 * First half of seven cartHint texts. The templates supply the space and the second sentence, for
 * example "Vaša korpa se promenila tokom poručivanja. Molimo Vas da proverite proizvode." for the
 * product key.
 */
const cartChanged = 'Vaša korpa se promenila tokom poručivanja.';
/**
 * Used in place of cartChanged where the amount matters: invoiceTotal, minimumOrderValueViolation
 * and zrtCouponsInvalid. The first and last currently end with the same request to submit the
 * order again, but each writes it out, so they are edited separately.
 */
const valueChanged = 'Vrednost Vaše korpe se promenila tokom poručivanja.';
/**
 * "U njoj" refers back to the cart, so this can only follow a sentence that mentions it. Both
 * branchDelivery hints meet this, one through cartChanged and the other through its sentence on
 * weight or volume.
 */
const noStoreDelivery = 'U njoj su proizvodi koje ne možemo da dostavimo u qv drogeriju.';
/**
 * Used for nocart and activecart alike. "Desetocifreni" states the length of 10 digits in words,
 * while customerid.toshort writes it as a number; a change of length has to be made in both.
 */
const enterNumber = 'Ovde unesite svoj desetocifreni PAYBACK korisnički broj i sakupljajte bodove.';
/**
 * Completes every extraThree form, so it continues in lower case after the bracket. For 1 extra
 * point the result is "1 B (dodatni bod) za proizvode koji se boduju.", followed by the sentence
 * saying when points are credited.
 */
const credited = 'za proizvode koji se boduju. Bodove Vam pripisujemo nakon slanja porudžbine.';
/**
 * Serbian needs three forms, chosen by the final digits and not by size: 1 and 21 take one, 2 to 4
 * and 22 take few, while 5, 11 and 12 to 14 take other. The noun is "proizvoda" in both few and
 * other, but the verb differs ("su dodata", "je dodato"), so the two cannot be merged. Both
 * modifyproduct.products and cart.products use the result.
 */
const added = counted('added', {
  one: '{{count}} proizvod je dodat u korpu.',
  few: '{{count}} proizvoda su dodata u korpu.',
  other: '{{count}} proizvoda je dodato u korpu.',
});

/**
 * Wording for the final amount, with delivery counted in. In total.a the deposit line is
 * overridden with the plain description, so consumer totals there read the same with or without a
 * deposit; descriptionB2bWithDeposit keeps its mention of "kaucija". Keep that override after the
 * spread, since the later key wins.
 */
const totalLines = {
  description: 'uključeni PDV i <0>troškovi dostave</0>',
  descriptionWithDeposit: 'uključeni PDV, kaucija i <0>troškovi dostave</0>',
  descriptionB2b: 'bez PDV-a, uključeni <0>troškovi dostave</0>',
  descriptionB2bWithDeposit: 'bez PDV-a, uključeni kaucija i <0>troškovi dostave</0>',
};
/**
 * Wording for the amount before delivery and deposit. The subtotal and its b variant receive
 * copies of these keys, and a is the object itself, so changing a property at run time would show
 * in a but not in the copies. "Bez" requires the genitive, hence "troškova" here against
 * "troškovi" in totalLines.
 */
const subtotalLines = {
  description: 'sa PDV-om, bez <0>troškova dostave</0>',
  descriptionWithDeposit: 'sa PDV-om, bez kaucije i <0>troškova dostave</0>',
  descriptionB2b: 'bez PDV-a i <0>troškova dostave</0>',
  descriptionB2bWithDeposit: 'bez PDV-a, kaucije i <0>troškova dostave</0>',
};
/**
 * Extra line present only in the b variants of total and subtotal. It announces possible delivery
 * costs on top of the amount, so it has to agree with the wording of both variants.
 */
const deliveryCostHint = 'plus eventualni troškovi dostave';

/**
 * Several counted calls here give only one and other (deliveryCost, concatenated, parcel,
 * packageCount), because the noun alone changes and is the same for 3 and 5: "3 paketa", "5
 * paketa". The point texts do need few, as in "3 boda" against "5 bodova". deliveryCost holds the
 * counted result as its value, while the other calls are spread beside their sibling keys. Prices
 * such as 300 RSD and 0 RSD and the 3 hour pickup time are fixed text, so they must be edited here
 * if they change.
 */
export const srRS: CartTexts = {
  navigation: { widget: { cart: { label: { text: 'Korpa' } } } },
  cart: {
    headline: 'Korpa',
    pageTitle: 'Korpa | rs.qv.example',
    noArticles: 'U Vašoj korpi nema proizvoda.',
    emptyCartMessage: 'Pogledajte naš asortiman i dodajte u korpu ono što vam se dopada.',
    depositCost: 'Kaucija',
    quantity: 'Količina',
    giftCardHint: 'qv poklon kartice možete da iskoristite u poslednjem koraku porudžbine.',
    technicalError: {
      title: technicalError,
      subtitle: 'Molimo Vas da pokušate ponovo kasnije.',
      reload: 'Ponovo učitaj stranicu',
    },
    login: {
      title: 'Kupujte brzo i jednostavno',
      message: 'Otkrijte asortiman qv-a i uživajte u novom iskustvu kupovine.',
      buttonTitle: 'Prijava',
    },
    items: { articles: 'Proizvodi', net: '(neto)', delete: 'Ukloni', deleteProduct: 'Ukloni proizvod' },
    checkout: {
      button: 'Na kasu',
      guestlink: 'Poruči kao gost',
      guestlink_hint: '(Ako poručujete kao gost, plaćate troškove dostave.)',
    },
    deliveryCost: counted('costWithPackageCount', {
      one: 'za {{packageCount}} paket',
      other: 'za {{packageCount}} paketa',
    }),
    summary: {
      sum: 'Ukupno',
      tax: { rate: 'Stopa PDV-a', gross: 'Bruto', net: 'Neto', amount: 'PDV' },
      storeDeliveryExpress: {
        teaserText: 'Ekspres preuzimanje u qv drogeriji:',
        pricingHint: '<0>Besplatno uz Moj qv nalog,</0> inače 300 RSD <2><0>{{servicepauschale}}</0></2>.',
      },
      qvdiscount: { title: 'Popusti' },
      manufacturerdiscount: { title: 'Popusti proizvođača' },
      percentageDiscount: { reduced1: '(na osnovu umanjene vrednosti proizvoda od', reduced2: 'sa PDV-om)' },
    },
    invoice: { amount: 'Iznos računa', subTotal: 'Vrednost proizvoda', exchangeRate: 'Fiksni kurs' },
    total: {
      price: 'Iznos za plaćanje',
      ...totalLines,
      a: { ...totalLines, descriptionWithDeposit: totalLines.description },
      b: {
        description: 'sa PDV-om, <0>troškovi dostave</0>',
        descriptionWithDeposit: 'sa PDV-om, <0>troškovi dostave</0>',
        descriptionB2b: 'bez PDV-a, <0>troškovi dostave</0>',
        descriptionB2bWithDeposit: 'bez PDV-a, sa kaucijom, <0>troškovi dostave</0>',
        deliveryCostHint,
      },
    },
    subtotal: {
      ...counted('concatenated', { one: 'Ukupno ({{count}} proizvod):', other: 'Ukupno ({{count}} proizvoda):' }),
      concatenatedB2b: 'Neto iznos ({{count}} kom.):',
      ...subtotalLines,
      a: subtotalLines,
      b: { ...subtotalLines, deliveryCostHint },
    },
    shipping: {
      hint: 'Rok dostave je {{lowerBound}} do {{upperBound}} radnih dana.',
      express_hint: 'Ekspres preuzimanje u qv drogeriji u roku od 3 sata.',
      ...counted('parcel', { one: 'Dostava za {{count}} paket', other: 'Dostava za {{count}} paketa' }),
      ...counted('packageCount', { one: 'za {{count}} paket', other: 'za {{count}} paketa' }),
      freeDeliveryHint: 'Besplatna dostava od {{freeDeliveryLimit}} {{currency}} uz Moj qv nalog.',
      freeDeliveryHintReached: 'Besplatna dostava',
      freeDeliveryHintNotReached: 'Još <0>{{differenceFormatted}}</0> do besplatne dostave.',
      truck: { line1: 'Besplatna dostava', line2: 'uz Moj qv nalog' },
      cost: 'Troškovi dostave',
      eventualCost: 'eventualna dostava',
      eventualCostExplanation: 'Izbor na kasi',
      serviceCost: 'Naknada za uslugu',
      layerTitle: 'Troškovi dostave',
    },
    payback: {
      unitPoint: 'B',
      inputPlaceholderText: 'Unesite PAYBACK korisnički broj',
      inputPlaceholderTextShort: 'PAYBACK korisnički broj',
      headline: 'Sakupljajte PAYBACK bodove',
      enter: 'Sačuvaj PAYBACK korisnički broj',
      infotext: { nocart: enterNumber, activecart: enterNumber, validCard: 'Bodove sakupljate ovom PAYBACK karticom:' },
      prefixNumber: '308342',
      cartid: { hint: { link: 'Ovde se nalazi vaš korisnički broj' } },
      ...counted('missedpoints', {
        one: 'Za ovu kupovinu dobili biste <0>{{count}} PAYBACK bod</0> od qv-a.',
        few: 'Za ovu kupovinu dobili biste <0>{{count}} PAYBACK boda</0> od qv-a.',
        other: 'Za ovu kupovinu dobili biste <0>{{count}} PAYBACK bodova</0> od qv-a.',
      }),
      points: {
        preview: {
          ...counted('standard', {
            one: 'Za ovu kupovinu dobijate <0>{{count}} PAYBACK bod</0> od qv-a.',
            few: 'Za ovu kupovinu dobijate <0>{{count}} PAYBACK boda</0> od qv-a.',
            other: 'Za ovu kupovinu dobijate <0>{{count}} PAYBACK bodova</0> od qv-a.',
          }),
          unit: 'B',
          basis: {
            ...counted('extraOne', {
              one: 'Za ovu kupovinu dobijate <0>{{points}} PAYBACK bod</0> od qv-a, ',
              few: 'Za ovu kupovinu dobijate <0>{{points}} PAYBACK boda</0> od qv-a, ',
              other: 'Za ovu kupovinu dobijate <0>{{points}} PAYBACK bodova</0> od qv-a, ',
            }),
            ...counted('extraTwo', {
              one: 'od toga <0>{{basisPoints}} {{unit}}</0> (osnovni bod) i ',
              few: 'od toga <0>{{basisPoints}} {{unit}}</0> (osnovna boda) i ',
              other: 'od toga <0>{{basisPoints}} {{unit}}</0> (osnovnih bodova) i ',
            }),
            ...counted('extraThree', {
              one: `<0>{{extraPoints}} {{unit}}</0> (dodatni bod) ${credited}`,
              few: `<0>{{extraPoints}} {{unit}}</0> (dodatna boda) ${credited}`,
              other: `<0>{{extraPoints}} {{unit}}</0> (dodatnih bodova) ${credited}`,
            }),
          },
        },
      },
      discount: { title: 'Dodatni PAYBACK bodovi' },
      hint: { layer: { title: 'Gde se nalazi moj PAYBACK korisnički broj?' } },
      remove: 'Ukloni',
      customerid: {
        wrong: 'Molimo Vas da unesete važeći PAYBACK korisnički broj.',
        toshort: 'PAYBACK korisnički broj mora da ima 10 cifara.',
      },
    },
    modifyproduct: {
      addToCart: 'Dodaj proizvod u korpu',
      addToCartLoading: 'Proizvod se dodaje u korpu',
      addToCartDisabled: 'Proizvod nije moguće dodati u korpu',
      lowStock: stockExceeded,
      noStock: stockExceeded,
      maxOrderQuantityExceeded: maximumExceeded,
      unavailable: 'Proizvod nije dostupan:',
      invalidQuantity: 'Uneta količina nije ispravna.',
      notAAnchorAmount: adjustInCart,
      notAMultipleOfAnchorAmount: 'Željena količina je prilagođena dostupnom pakovanju.',
      lowStockProductDelisted: 'Proizvod više nije dostupan.',
      noStockProductDelisted: stockExceeded,
      unavailableForBusiness: noMedicines,
      unknownProduct: articlesRemoved,
      products: {
        ...added,
        ...counted('removed', {
          one: '{{count}} proizvod je uklonjen iz korpe.',
          few: '{{count}} proizvoda su uklonjena iz korpe.',
          other: '{{count}} proizvoda je uklonjeno iz korpe.',
        }),
      },
      error,
      partialSuccess: notAllAdded,
      maxCartEntriesExceeded: 'U korpu nije moguće dodati nove stavke.',
    },
    getcart: {
      error,
      productData: {
        error: 'Podatke o proizvodima nije bilo moguće učitati.',
        incomplete: 'Nije bilo moguće učitati sve podatke o proizvodima.',
        fixme: 'Obriši nevažeće proizvode',
      },
    },
    getproposedmodifications: { error },
    deleteproduct: { error },
    removepaybackcustomerid: { error },
    setpaybackcustomerid: { error },
    gotocheckout: { error },
    button: {
      add: {
        multiple: 'Dodaj sve u korpu',
        one: 'Dodaj u korpu',
        not: { purchasable: 'Trenutno nije dostupno online' },
      },
    },
    products: added,
    modify: { error: 'Količina proizvoda nije promenjena.', multiple: { error: notAllAdded } },
    cartHint: {
      unavailableForBusiness: `${noMedicines} Proizvod <0>{{name}}</0> je uklonjen iz Vaše korpe.`,
      unavailable: 'Proizvod <0>{{name}}</0> nažalost više nije dostupan i uklonjen je iz Vaše korpe.',
      paymentAddress: `${cartChanged} Molimo Vas da proverite adresu za račun.`,
      deliveryAddress: `${cartChanged} Molimo Vas da proverite adresu za dostavu.`,
      paymentMode: `${cartChanged} Molimo Vas da proverite način plaćanja.`,
      product: `${cartChanged} Molimo Vas da proverite proizvode.`,
      noStock: 'Proizvod <0>{{name}}</0> nažalost trenutno nije dostupan i uklonjen je iz Vaše korpe.',
      lowStock:
        'Zbog trenutnog stanja zaliha poručena količina proizvoda <0>{{name}}</0> smanjena je sa {{prevStock}} kom. na {{currentStock}} kom.',
      quantity: `${cartChanged} Molimo Vas da proverite broj proizvoda.`,
      entries: `${cartChanged} Molimo Vas da proverite broj proizvoda.`,
      invoiceTotal: `${valueChanged} Molimo Vas da ponovo pošaljete porudžbinu.`,
      minimumOrderValueViolation: `${valueChanged} Molimo Vas da obratite pažnju na minimalnu vrednost porudžbine.`,
      branchDeliveryImpossible: `${cartChanged} ${noStoreDelivery}`,
      branchDeliveryOnWeightOrVolumeImpossible: `Težina ili zapremina Vaše korpe se promenila tokom poručivanja. ${noStoreDelivery}`,
      zrtCouponsInvalid: `${valueChanged} Molimo Vas da ponovo pošaljete porudžbinu.`,
      unknownProduct: articlesRemoved,
      cartTotalLessThanZero:
        'Iznos računa je negativan. Da biste završili porudžbinu, mora da bude najmanje 0 RSD. Molimo Vas da dodate još proizvoda.',
      technicalError,
      containsMedicalProducts: noMedicines,
      checkoutDisabled:
        'Trenutno radimo na održavanju svog online sistema, pa su moguća ograničenja pri kupovini. Sve funkcije će uskoro ponovo biti dostupne. Hvala Vam na razumevanju.',
    },
    error: {
      general: 'Vaša korpa je izmenjena. Molimo Vas da je još jednom proverite.',
      updateCart: error,
      pbs: 'Zbog tehničkih poteškoća trenutno nažalost ne možete da završite kupovinu.',
      technicalError: error,
    },
    warning: {
      gorseUnavailable: 'Greška pri obradi aurelle kupona. Bodove i dalje možete da sakupljate.',
      zrtUnavailable: 'Greška pri obradi kupona.',
      maxOrderValueViolatedPrevented:
        'Proizvod nije moguće dodati: prekoračena je najveća dozvoljena vrednost porudžbine.',
      maxOrderEntriesViolatedPrevented: 'Proizvod nije moguće dodati: prekoračen je dozvoljeni broj stavki.',
      maxOrderValueViolated: 'Prekoračena je najveća dozvoljena vrednost porudžbine.',
      maxOrderEntriesViolated: 'Prekoračen je dozvoljeni broj stavki.',
      noStock: maximumExceeded,
      lowStock: 'Proizvod nije dodat u korpu u željenoj količini.',
      notAnAnchorAmount: adjustInCart,
      containsChangedPrices: 'Promenila se cena jednog ili više proizvoda. Molimo Vas da još jednom proverite korpu.',
      containsChangedQuantities:
        'Promenila se dostupnost jednog ili više proizvoda. Molimo Vas da još jednom proverite korpu.',
      quantityCorrection: 'Proizvod je zbog tehničkih poteškoća uklonjen iz Vaše korpe.',
      containsMedicalProducts: noMedicines,
      general: error,
    },
  },
  checkout: {
    editCartLink: 'Izmeni korpu',
    hint: {
      businessUserNotVerified:
        'Porudžbinu još ne možete da završite jer podaci za aktivaciju Vašeg naloga nisu provereni. Uputstvo se nalazi u imejlu za aktivaciju, a rado će Vam pomoći i naš korisnički servis. Ako je Vaš nalog već aktiviran, molimo Vas da se ponovo prijavite.',
      onlineDeliveryNotAvailable:
        'Najmanje jedan proizvod iz Vaše korpe nije dostupan online. Molimo Vas da izmenite korpu ili proverite da li je moguće ekspres preuzimanje.',
      checkoutButtonDisabled: 'Molimo Vas da proverite dostupnost proizvoda u svojoj korpi.',
      maximumOrderValueReached: 'Najveća vrednost porudžbine iznosi {{valueForMaximumOrderValue}}.',
      paymentTypes: 'Prihvatamo:',
    },
  },
  content: { error: 'Sadržaj nije bilo moguće učitati.' },
};
