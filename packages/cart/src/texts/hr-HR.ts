/*
 * Builds the Croatian wording for the cart and checkout as one nested object, typed with the shape
 * that the German texts define. Sentences and fragments needed under several keys are constants,
 * evaluated once when the module loads, so each has to be declared before the code that reads it.
 * Wording that changes with a number goes through counted, whose result is either spread between
 * neighbouring keys or used as a whole branch. Names in double braces and numbered tags stay in
 * the strings as plain text; JavaScript fills in only the dollar-brace parts of the template
 * literals.
 */
import { counted } from './counted';
import type { CartTexts } from './de-DE';

/**
 * Shared by ten keys, from cart.modifyproduct.error to cart.warning.general, so a new wording
 * reaches loading, removing and checkout failures alike. Several branches use the shorthand
 * property, which takes its key from the constant's name: renaming the constant would rename those
 * keys too unless they are written out. Note that cart.error.technicalError also takes this
 * general sentence, not the technical one below.
 */
const error = 'Došlo je do pogreške.';
/**
 * Appears as the title in cart.technicalError, where a subtitle and a reload label accompany it,
 * and alone as cartHint.technicalError. It therefore has to make sense without the subtitle that
 * asks the customer to try again later.
 */
const technicalError = 'Došlo je do tehničke pogreške.';
/**
 * Stands alone under three keys and opens cartHint.unavailableForBusiness, where a second sentence
 * says that the product was removed. Keep it a complete sentence with its own full stop, because
 * the template adds just a space after it.
 */
const noMedicines = 'Iz zakonskih razloga ne smijemo prodavati lijekove poslovnim kupcima.';
/**
 * Says that the removal has already happened, so it suits only cases in which the items are gone
 * from the cart. "Jedan ili više" covers one item as well as several, which is why no number and
 * no plural forms are needed here.
 */
const articlesRemoved =
  'Jedan ili više proizvoda nažalost više nije moguće isporučiti pa smo ih uklonili iz Vaše košarice.';
/**
 * Serves both modifyproduct.partialSuccess and modify.multiple.error, so it has to stay true when
 * some products did reach the cart.
 */
const notAllAdded = 'Nije bilo moguće dodati sve proizvode u košaricu.';
/**
 * Used for lowStock, noStock and noStockProductDelisted in modifyproduct, whereas
 * lowStockProductDelisted has a sentence of its own. Because it covers low and empty stock alike,
 * it names no remaining quantity.
 */
const stockExceeded = 'Dostupna količina je premašena.';
/**
 * Read by modifyproduct.maxOrderQuantityExceeded and by warning.noStock. The key noStock thus
 * shows different sentences in the two branches: this one under warning, stockExceeded under
 * modifyproduct.
 */
const maximumExceeded = 'Premašena je najveća količina koju je moguće naručiti.';
/**
 * The two keys that use this are spelled differently, notAAnchorAmount in modifyproduct and
 * notAnAnchorAmount in warning. Searching for one spelling finds only half of the uses.
 */
const adjustInCart = 'Količinu možete prilagoditi u košarici.';
/**
 * Opens seven cartHint messages, each of which adds what to check next, such as the billing
 * address or the payment method. The full stop belongs to this constant and the space to the
 * templates, so dropping either one would run two sentences together.
 */
const cartChanged = 'Vaša se košarica promijenila tijekom naručivanja.';
/**
 * Counterpart of cartChanged for cases where the cart's value, not its contents, is the point:
 * invoiceTotal, minimumOrderValueViolation and zrtCouponsInvalid.
 */
const valueChanged = 'Vrijednost Vaše košarice promijenila se tijekom naručivanja.';
/**
 * Cannot stand alone: "U njoj" (in it) refers back to "košarica" in the sentence before. Both
 * templates that append it mention the cart first, and any new one must do the same with a
 * feminine singular noun, or the pronoun loses its match.
 */
const noStoreDelivery = 'U njoj su proizvodi koje ne možemo dostaviti u qv prodavaonicu.';
/**
 * The numbers fit together: 16 digits on the card less the 6 digits of 904 019 leaves the 10 to be
 * typed. The same prefix is stored without a space as payback.prefixNumber, and customerid.toshort
 * repeats the 10, so a change to the card format touches all three. Customers with and without an
 * active card get the same text, through nocart and activecart.
 */
const enterNumber =
  'Broj Vaše qv aurelle kartice ima 16 znamenki. Unesite samo 10 znamenki koje slijede nakon 904 019.';
/**
 * Closes all forms of extraThree, the last of three pieces that read as one message. extraOne ends
 * in a comma and a space, extraTwo in " i ", so trimming those strings would glue the words
 * together. With 3 points, 2 basic and 1 extra, the grammar calls for "3 qv aurelle boda", then "2
 * B (osnovna boda) i", then "1 B (dodatni bod)": each piece has its own number and hence its own
 * set of forms.
 */
const credited = 'Bodove pripisujemo na Vaš qv aurelle račun nakon dostave.';
/**
 * Croatian changes both noun and verb with the number: 1 "proizvod dodan je", 2 "proizvoda dodana
 * su", 5 "proizvoda dodano je". The few and other forms share the noun but not the verb, so they
 * can't be merged. The result is used twice, spread next to the removed forms in
 * modifyproduct.products and whole as cart.products, so both places show the same wording.
 */
const added = counted('added', {
  one: '{{count}} proizvod dodan je u košaricu.',
  few: '{{count}} proizvoda dodana su u košaricu.',
  other: '{{count}} proizvoda dodano je u košaricu.',
});

/**
 * Four lines for two independent choices, consumer or business prices and with or without a
 * deposit. Consumer lines say VAT is included, B2b lines say it is not, and all four include
 * delivery. They are spread directly into cart.total and also referenced as total.a, while total.b
 * has its own four lines, which name the delivery costs without saying they are included.
 */
const totalLines = {
  description: 'uključeni PDV i <0>troškovi dostave</0>',
  descriptionWithDeposit: 'uključeni PDV, povratna naknada i <0>troškovi dostave</0>',
  descriptionB2b: 'bez PDV-a, uključeni <0>troškovi dostave</0>',
  descriptionB2bWithDeposit: 'bez PDV-a, uključeni povratna naknada i <0>troškovi dostave</0>',
};
/**
 * The same four cases for the subtotal, but here delivery and deposit are excluded. "Bez" requires
 * the genitive, so the tagged words read "troškova dostave" instead of "troškovi dostave"; the tag
 * contents therefore can't be shared with totalLines. This set serves cart.subtotal itself,
 * subtotal.a and, by spreading, subtotal.b.
 */
const subtotalLines = {
  description: 's PDV-om, bez <0>troškova dostave</0>',
  descriptionWithDeposit: 's PDV-om, bez povratne naknade i <0>troškova dostave</0>',
  descriptionB2b: 'bez PDV-a i <0>troškova dostave</0>',
  descriptionB2bWithDeposit: 'bez PDV-a, povratne naknade i <0>troškova dostave</0>',
};
/**
 * Belongs only to the b variants of total and subtotal. It is added there next to the four lines,
 * since putting it into the shared objects would make it show up in the a variants as well.
 */
const deliveryCostHint = 'plus eventualni troškovi dostave';

/**
 * In costWithPackageCount, parcel and packageCount the other form is not a plural but a wording
 * without any number: for 2 packages the plural form reads "za 2 paketa", while other reads "za
 * ovu narudžbu". Some figures are fixed in the text, such as 0,95 € for guests, 90 minutes for
 * express pickup and the 0 € minimum, and change only by editing here; the free delivery limit and
 * its currency are placeholders. The line breaks in shipping.hint are real newline characters and
 * separate its three sentences.
 */
export const hrHR: CartTexts = {
  navigation: { widget: { cart: { label: { text: 'Košarica' } } } },
  cart: {
    headline: 'Košarica',
    pageTitle: 'Košarica | hr.qv.example',
    noArticles: 'U Vašoj košarici nema proizvoda.',
    emptyCartMessage: 'Pregledajte naš asortiman i dodajte proizvode u košaricu.',
    depositCost: 'Povratna naknada',
    quantity: 'Količina',
    giftCardHint: 'qv poklon kartice možete iskoristiti u posljednjem koraku narudžbe.',
    technicalError: {
      title: technicalError,
      subtitle: 'Molimo pokušajte ponovno kasnije.',
      reload: 'Ponovno učitaj stranicu',
    },
    login: {
      title: 'Kupujte brzo i jednostavno',
      message: 'Otkrijte qv asortiman i uživajte u novom iskustvu kupnje.',
      buttonTitle: 'Prijava',
    },
    items: { articles: 'Proizvodi', net: '(neto)', delete: 'Ukloni', deleteProduct: 'Ukloni proizvod' },
    checkout: {
      button: 'Na blagajnu',
      guestlink: 'Naruči kao gost (bez Moj qv računa)',
      guestlink_hint: '(Naplaćuju se troškovi dostave. Pogodnosti nije moguće iskoristiti.)',
    },
    deliveryCost: counted('costWithPackageCount', {
      bare: 'za {{packageCount}} paket',
      plural: 'za {{packageCount}} paketa',
      other: 'za ovu narudžbu',
    }),
    summary: {
      sum: 'Ukupno',
      tax: { rate: 'Stopa PDV-a', gross: 'Bruto', net: 'Neto', amount: 'PDV' },
      storeDeliveryExpress: {
        teaserText: 'Ekspresno preuzimanje u qv prodavaonici:',
        pricingHint:
          '<0>Besplatno za registrirane kupce s Moj qv računom,</0> za goste 0,95 € <2><0>{{servicepauschale}}</0></2>.',
      },
      qvdiscount: { title: 'Popusti' },
      manufacturerdiscount: { title: 'Popusti proizvođača' },
      percentageDiscount: { reduced1: '(na temelju umanjene vrijednosti proizvoda od', reduced2: 's PDV-om)' },
    },
    invoice: { amount: 'Iznos računa', subTotal: 'Vrijednost proizvoda', exchangeRate: 'Fiksni tečaj konverzije' },
    total: {
      price: 'Iznos za plaćanje',
      ...totalLines,
      a: totalLines,
      b: {
        description: 's PDV-om, <0>troškovi dostave</0>',
        descriptionWithDeposit: 's PDV-om i povratnom naknadom, <0>troškovi dostave</0>',
        descriptionB2b: 'bez PDV-a, <0>troškovi dostave</0>',
        descriptionB2bWithDeposit: 'bez PDV-a, s povratnom naknadom, <0>troškovi dostave</0>',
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
      hint: 'Rok dostave je od {{lowerBound}} do {{upperBound}} radnih dana.\nRok ne vrijedi za dostavu na otoke i u pojedina mjesta u Hrvatskoj.\nViše saznajte u rubrici „Načini i troškovi dostave”.',
      express_hint: 'Ekspresno preuzimanje u qv prodavaonici u roku od 90 minuta.',
      ...counted('parcel', {
        bare: 'Dostava za {{count}} paket',
        plural: 'Dostava za {{count}} paketa',
        other: 'Troškovi dostave',
      }),
      ...counted('packageCount', {
        bare: 'za {{count}} paket',
        plural: 'za {{count}} paketa',
        other: 'za ovu narudžbu',
      }),
      freeDeliveryHint: 'Besplatna dostava od {{freeDeliveryLimit}} {{currency}} uz Moj qv račun.',
      freeDeliveryHintReached: 'Besplatna dostava',
      freeDeliveryHintNotReached: 'Još <0>{{differenceFormatted}}</0> do besplatne dostave.',
      truck: { line1: 'Besplatna dostava', line2: 'uz Moj qv račun' },
      cost: 'Troškovi dostave',
      eventualCost: 'eventualna dostava',
      eventualCostExplanation: 'Odabir na blagajni',
      serviceCost: 'Naknada za uslugu',
      layerTitle: 'Troškovi dostave',
    },
    payback: {
      unitPoint: 'B',
      inputPlaceholderText: 'Unesite broj qv aurelle kartice',
      inputPlaceholderTextShort: 'Broj qv aurelle kartice',
      headline: 'Skupljajte qv aurelle bodove',
      enter: 'Spremi broj qv aurelle kartice',
      infotext: {
        nocart: enterNumber,
        activecart: enterNumber,
        validCard: 'Bodove skupljate ovom qv aurelle karticom:',
      },
      prefixNumber: '904019',
      cartid: { hint: { link: 'Ovdje možete pronaći broj svoje kartice' } },
      ...counted('missedpoints', {
        bare: 'Za ovu kupnju dobili biste <0>{{count}} PAYBACK bod</0> od tvrtke qv tolvane.',
        plural: 'Za ovu kupnju dobili biste <0>{{count}} PAYBACK bodova</0> od tvrtke qv tolvane.',
        one: 'Za ovu kupnju dobili biste <0>{{count}} qv aurelle bod</0>.',
        few: 'Za ovu kupnju dobili biste <0>{{count}} qv aurelle boda</0>.',
        other: 'Za ovu kupnju dobili biste <0>{{count}} qv aurelle bodova</0>.',
      }),
      points: {
        preview: {
          ...counted('standard', {
            bare: 'Za ovu kupnju dobivate <0>{{count}} qv aurelle bod</0> od tvrtke qv tolvane.',
            plural: 'Za ovu kupnju dobivate <0>{{count}} qv aurelle bodova</0> od tvrtke qv tolvane.',
            one: 'Za ovu kupnju dobivate <0>{{count}} qv aurelle bod</0>.',
            few: 'Za ovu kupnju dobivate <0>{{count}} qv aurelle boda</0>.',
            other: 'Za ovu kupnju dobivate <0>{{count}} qv aurelle bodova</0>.',
          }),
          unit: 'B',
          basis: {
            ...counted('extraOne', {
              bare: 'Za ovu kupnju dobivate <0>{{points}} qv aurelle bod</0> od tvrtke qv tolvane, ',
              plural: 'Za ovu kupnju dobivate <0>{{points}} qv aurelle bodova</0> od tvrtke qv tolvane, ',
              one: 'Za ovu kupnju dobivate <0>{{points}} qv aurelle bod</0>, ',
              few: 'Za ovu kupnju dobivate <0>{{points}} qv aurelle boda</0>, ',
              other: 'Za ovu kupnju dobivate <0>{{points}} qv aurelle bodova</0>, ',
            }),
            ...counted('extraTwo', {
              one: 'od toga <0>{{basisPoints}} {{unit}}</0> (osnovni bod) i ',
              few: 'od toga <0>{{basisPoints}} {{unit}}</0> (osnovna boda) i ',
              other: 'od toga <0>{{basisPoints}} {{unit}}</0> (osnovnih bodova) i ',
            }),
            ...counted('extraThree', {
              one: `<0>{{extraPoints}} {{unit}}</0> (dodatni bod) za proizvode koji se boduju. ${credited}`,
              few: `<0>{{extraPoints}} {{unit}}</0> (dodatna boda) za proizvode koji se boduju. ${credited}`,
              other: `<0>{{extraPoints}} {{unit}}</0> (dodatnih bodova) za proizvode koji se boduju. ${credited}`,
            }),
          },
        },
      },
      discount: { title: 'dodatni qv aurelle bodovi' },
      hint: { layer: { title: 'Gdje se nalazi broj moje qv aurelle kartice?' } },
      remove: 'Ukloni',
      customerid: {
        wrong: 'Molimo unesite važeći broj qv aurelle kartice.',
        toshort: 'Broj qv aurelle kartice mora imati najmanje 10 znamenki.',
      },
    },
    modifyproduct: {
      addToCart: 'Dodaj proizvod u košaricu',
      addToCartLoading: 'Proizvod se dodaje u košaricu',
      addToCartDisabled: 'Proizvod nije moguće dodati u košaricu',
      lowStock: stockExceeded,
      noStock: stockExceeded,
      maxOrderQuantityExceeded: maximumExceeded,
      unavailable: 'Proizvod nije dostupan:',
      invalidQuantity: 'Unesena količina nije ispravna.',
      notAAnchorAmount: adjustInCart,
      notAMultipleOfAnchorAmount: 'Željena količina prilagođena je dostupnom pakiranju.',
      lowStockProductDelisted: 'Proizvod više nije dostupan.',
      noStockProductDelisted: stockExceeded,
      unavailableForBusiness: noMedicines,
      unknownProduct: articlesRemoved,
      products: {
        ...added,
        ...counted('removed', {
          one: '{{count}} proizvod uklonjen je iz košarice.',
          few: '{{count}} proizvoda uklonjena su iz košarice.',
          other: '{{count}} proizvoda uklonjeno je iz košarice.',
        }),
      },
      error,
      partialSuccess: notAllAdded,
      maxCartEntriesExceeded: 'U košaricu nije moguće dodati nove stavke.',
    },
    getcart: {
      error,
      productData: {
        error: 'Podatke o proizvodima nije bilo moguće učitati.',
        incomplete: 'Nije bilo moguće učitati sve podatke o proizvodima.',
        fixme: 'Izbriši nevažeće proizvode',
      },
    },
    getproposedmodifications: { error },
    deleteproduct: { error },
    removepaybackcustomerid: { error },
    setpaybackcustomerid: { error },
    gotocheckout: { error },
    button: {
      add: {
        multiple: 'Dodaj sve u košaricu',
        one: 'Dodaj u košaricu',
        not: { purchasable: 'Trenutačno nije dostupno online' },
      },
    },
    products: added,
    modify: { error: 'Količina proizvoda nije promijenjena.', multiple: { error: notAllAdded } },
    cartHint: {
      unavailableForBusiness: `${noMedicines} Proizvod je uklonjen iz Vaše košarice.`,
      unavailable: 'Proizvod <0>{{name}}</0> nažalost više nije dostupan i uklonjen je iz Vaše košarice.',
      paymentAddress: `${cartChanged} Molimo provjerite adresu za račun.`,
      deliveryAddress: `${cartChanged} Molimo provjerite adresu za dostavu.`,
      paymentMode: `${cartChanged} Molimo provjerite način plaćanja.`,
      product: `${cartChanged} Molimo provjerite proizvode.`,
      noStock: 'Proizvod <0>{{name}}</0> nažalost trenutačno nije dostupan i uklonjen je iz Vaše košarice.',
      lowStock:
        'Zbog trenutačnog stanja zaliha naručena količina proizvoda <0>{{name}}</0> smanjena je s {{prevStock}} na {{currentStock}}.',
      quantity: `${cartChanged} Molimo provjerite broj proizvoda.`,
      entries: `${cartChanged} Molimo provjerite broj proizvoda.`,
      invoiceTotal: `${valueChanged} Molimo ponovno pošaljite narudžbu.`,
      minimumOrderValueViolation: `${valueChanged} Molimo pripazite na minimalnu vrijednost narudžbe.`,
      branchDeliveryImpossible: `${cartChanged} ${noStoreDelivery}`,
      branchDeliveryOnWeightOrVolumeImpossible: `Tijekom naručivanja promijenila se težina ili obujam Vaše košarice. ${noStoreDelivery}`,
      zrtCouponsInvalid: `${valueChanged} Molimo ponovno pošaljite narudžbu.`,
      unknownProduct: articlesRemoved,
      cartTotalLessThanZero:
        'Iznos računa je negativan. Kako biste dovršili narudžbu, mora biti najmanje 0 €. Molimo dodajte još proizvoda.',
      technicalError,
      containsMedicalProducts: noMedicines,
      checkoutDisabled:
        'Trenutačno radimo na održavanju svojeg online sustava pa su moguća ograničenja pri kupnji. Sve će funkcije uskoro ponovno biti dostupne. Hvala Vam na razumijevanju.',
    },
    error: {
      general: 'Vaša je košarica izmijenjena. Molimo provjerite je još jednom.',
      updateCart: error,
      pbs: 'Zbog tehničkih poteškoća trenutačno nažalost ne možete dovršiti kupnju.',
      technicalError: error,
    },
    warning: {
      gorseUnavailable: 'Greška pri obradi aurelle kupona. Bodovi se i dalje mogu skupljati.',
      zrtUnavailable: 'Greška pri obradi kupona.',
      maxOrderValueViolatedPrevented:
        'Proizvod nije moguće dodati: premašena je najveća dopuštena vrijednost narudžbe.',
      maxOrderEntriesViolatedPrevented: 'Proizvod nije moguće dodati: premašen je dopušteni broj stavki.',
      maxOrderValueViolated: 'Premašena je najveća dopuštena vrijednost narudžbe.',
      maxOrderEntriesViolated: 'Premašen je dopušteni broj stavki.',
      noStock: maximumExceeded,
      lowStock: 'Proizvod nije dodan u košaricu u željenoj količini.',
      notAnAnchorAmount: adjustInCart,
      containsChangedPrices: 'Promijenila se cijena jednog ili više proizvoda. Molimo još jednom provjerite košaricu.',
      containsChangedQuantities:
        'Promijenila se dostupnost jednog ili više proizvoda. Molimo još jednom provjerite košaricu.',
      quantityCorrection: 'Proizvod je zbog tehničkih poteškoća uklonjen iz Vaše košarice.',
      containsMedicalProducts: noMedicines,
      general: error,
    },
  },
  checkout: {
    editCartLink: 'Uredi košaricu',
    hint: {
      businessUserNotVerified:
        'Narudžbu još ne možete dovršiti jer podaci za aktivaciju Vašeg korisničkog računa nisu provjereni. Upute se nalaze u e-poruci za aktivaciju, a rado će Vam pomoći i naša služba za korisnike. Ako je Vaš račun već aktiviran, molimo prijavite se ponovno.',
      onlineDeliveryNotAvailable:
        'Najmanje jedan proizvod iz Vaše košarice nije dostupan online. Molimo uredite košaricu ili provjerite je li moguće ekspresno preuzimanje.',
      checkoutButtonDisabled: 'Molimo provjerite dostupnost proizvoda u svojoj košarici.',
      maximumOrderValueReached: 'Najveća vrijednost narudžbe iznosi {{valueForMaximumOrderValue}}.',
      paymentTypes: 'Prihvaćamo:',
    },
  },
  content: { error: 'Sadržaj nije bilo moguće učitati.' },
};
