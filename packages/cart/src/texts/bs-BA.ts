/*
 * Supplies the Bosnian cart texts in the nested shape that CartTexts prescribes. Repeated
 * sentences and whole groups of lines are constants, which the exported object inserts directly,
 * spreads or joins into longer hints; all of this happens once, when the module loads, so the
 * constants have to come first. Plural texts go through counted, which needs a wording for few
 * only where the noun or the verb changes. Values such as {{count}} and {{name}} are left as
 * placeholders, so their spelling has to match what the caller passes.
 */
import { counted } from './counted';
import type { CartTexts } from './de-DE';

/**
 * The fallback for failures that have no wording of their own. It stands under each of the
 * single-error groups, from getproposedmodifications to gotocheckout, and also under
 * modifyproduct, getcart, error and warning, so it can't mention a particular action.
 */
const error = 'Došlo je do greške.';
/**
 * Appears as the title above the subtitle and the reload label in cart.technicalError, and alone
 * in cartHint.technicalError. It has to work as a heading and as a message, which a short full
 * sentence does.
 */
const technicalError = 'Došlo je do tehničke greške.';
/**
 * Three leaves show this sentence unchanged. cartHint.unavailableForBusiness continues it with the
 * news that the product was removed; that addition has no {{name}} in Bosnian, so the whole hint
 * can be displayed without any value.
 */
const noMedicines = 'Iz zakonskih razloga ne smijemo prodavati lijekove poslovnim kupcima.';
/**
 * Stands for modifyproduct.unknownProduct and cartHint.unknownProduct. "Jedan ili više" leaves the
 * number open, which spares the text a count and a set of plural forms.
 */
const articlesRemoved =
  'Jedan ili više proizvoda nažalost više nije moguće isporučiti, pa smo ih uklonili iz Vaše korpe.';
/**
 * Reports a partial result, both as modifyproduct.partialSuccess and as the error of
 * modify.multiple. A wording that says nothing was added would be false for the first of them.
 */
const notAllAdded = 'Nije bilo moguće dodati sve proizvode u korpu.';
/**
 * Under modifyproduct this one sentence answers low stock, no stock and a delisted product without
 * stock. Giving one of these cases its own message means replacing the constant at that key, since
 * an edit here changes all three.
 */
const stockExceeded = 'Dostupna količina je prekoračena.';
/**
 * Refers to the largest quantity that can be ordered and is used for
 * modifyproduct.maxOrderQuantityExceeded and warning.noStock. Stock isn't mentioned, so it
 * shouldn't be merged with stockExceeded, although the two look alike.
 */
const maximumExceeded = 'Prekoračena je najveća količina koju je moguće naručiti.';
/**
 * Points the customer to the cart instead of stating a permitted quantity, so neither of its two
 * uses, under modifyproduct and warning, has a value to fill in.
 */
const adjustInCart = 'Količinu možete prilagoditi u korpi.';
/**
 * Seven cartHint leaves begin with it and supply the space after it themselves. The feminine
 * "korpa" also matters for noStoreDelivery, which follows it in branchDeliveryImpossible and
 * refers back to that noun.
 */
const cartChanged = 'Vaša korpa se promijenila tokom naručivanja.';
/**
 * Used where the amount rather than the contents has changed. invoiceTotal and zrtCouponsInvalid
 * both continue with the request to send the order again, so these two hints read the same.
 */
const valueChanged = 'Vrijednost Vaše korpe se promijenila tokom naručivanja.';
/**
 * "U njoj" needs a feminine noun before it. Both hints that use the sentence provide "korpa", one
 * through cartChanged and the other in its own opening about weight or volume; replacing that noun
 * by a masculine one would break the reference.
 */
const noStoreDelivery = 'U njoj su proizvodi koje ne možemo dostaviti u qv prodavnicu.';
/**
 * Speaks of the digital qv aurelle card although it is stored below the payback key. The keys are
 * common to the languages and the programme's name is part of the wording, so a new name changes
 * the text and not the path.
 */
const enterNumber = 'Ovdje unesite desetocifreni broj svoje digitalne qv aurelle kartice i sakupljajte bodove.';
/**
 * Bosnian needs three wordings, because the participle changes along with the number. By the CLDR
 * plural rules 1 and 21 take one, 2 to 4 and 22 to 24 take few, and 5 to 20 take other, so 21
 * reads "21 proizvod je dodan" and 3 reads "3 proizvoda su dodana". counted copies few to two, and
 * other to many, zero and plural. One must therefore keep its {{count}}: a fixed "1" would be
 * false for 21.
 */
const added = counted('added', {
  one: '{{count}} proizvod je dodan u korpu.',
  few: '{{count}} proizvoda su dodana u korpu.',
  other: '{{count}} proizvoda je dodano u korpu.',
});

/**
 * Describes amounts that already include the delivery costs. The tagged noun is in the nominative
 * here, "troškovi dostave". The set is inserted three times into cart.total, at the top level, as
 * a and, with one more key, as b.
 */
const totalLines = {
  description: 'uklj. PDV, <0>troškovi dostave</0>',
  descriptionWithDeposit: 'uklj. PDV, <0>troškovi dostave</0>',
  descriptionB2b: 'bez PDV-a, uključeni <0>troškovi dostave</0>',
  descriptionB2bWithDeposit: 'bez PDV-a, uključeni kaucija i <0>troškovi dostave</0>',
};
/**
 * Describes amounts before delivery costs. "Bez" takes the genitive, so the tagged words become
 * "troškova dostave" and can't be shared with totalLines. The business lines put the tax behind
 * the same "bez", while the other two state it as included.
 */
const subtotalLines = {
  description: 's PDV-om, bez <0>troškova dostave</0>',
  descriptionWithDeposit: 's PDV-om, bez kaucije i <0>troškova dostave</0>',
  descriptionB2b: 'bez PDV-a i <0>troškova dostave</0>',
  descriptionB2bWithDeposit: 'bez PDV-a, kaucije i <0>troškova dostave</0>',
};
/**
 * Added by shorthand, so the name of this constant is also the key in total.b and subtotal.b.
 * Renaming it would change the key unless both places then spell it out.
 */
const deliveryCostHint = 'plus troškovi dostave';

/**
 * Several plural texts leave out few on purpose of grammar: "proizvoda" and "paketa" are spelled
 * alike after 3 and after 5, so in concatenated, parcel and packageCount few can fall back to
 * other. "Bod" does differ, "boda" after 3 and "bodova" after 5, which is why standard and the
 * basis texts list all three. In costWithPackageCount the displayed number is {{packageCount}},
 * while the suffix of the key follows the count. The concatenatedB2b line uses the abbreviation
 * "kom.", which stays the same for any number and needs no forms.
 */
export const bsBA: CartTexts = {
  navigation: { widget: { cart: { label: { text: 'Korpa' } } } },
  cart: {
    headline: 'Korpa',
    pageTitle: 'Korpa | ba.qv.example',
    noArticles: 'U Vašoj korpi nema proizvoda.',
    emptyCartMessage: 'Pregledajte naš asortiman i dodajte proizvode u korpu.',
    depositCost: 'Kaucija',
    quantity: 'Količina',
    giftCardHint: 'qv poklon kartice možete iskoristiti u posljednjem koraku narudžbe.',
    technicalError: {
      title: technicalError,
      subtitle: 'Molimo pokušajte ponovo kasnije.',
      reload: 'Ponovo učitaj stranicu',
    },
    login: {
      title: 'Kupujte brzo i jednostavno',
      message: 'Otkrijte qv asortiman i uživajte u novom iskustvu kupovine.',
      buttonTitle: 'Prijava',
    },
    items: { articles: 'Proizvodi', net: '(neto)', delete: 'Ukloni', deleteProduct: 'Ukloni proizvod' },
    checkout: {
      button: 'Na kasu',
      guestlink: 'Naruči kao gost',
      guestlink_hint: '(Ako naručujete kao gost, plaćate troškove dostave.)',
    },
    deliveryCost: counted('costWithPackageCount', {
      one: 'za {{packageCount}} paket',
      other: 'za {{packageCount}} paketa',
    }),
    summary: {
      sum: 'Ukupno',
      tax: { rate: 'Stopa PDV-a', gross: 'Bruto', net: 'Neto', amount: 'PDV' },
      storeDeliveryExpress: {
        teaserText: 'Ekspresno preuzimanje u qv prodavnici:',
        pricingHint: '<0>Besplatno uz qv korisnički račun,</0> inače 1,95 KM <2><0>{{servicepauschale}}</0></2>.',
      },
      qvdiscount: { title: 'Popusti' },
      manufacturerdiscount: { title: 'Popusti proizvođača' },
      percentageDiscount: { reduced1: '(na osnovu umanjene vrijednosti proizvoda od', reduced2: 's PDV-om)' },
    },
    invoice: { amount: 'Iznos računa', subTotal: 'Vrijednost proizvoda', exchangeRate: 'Fiksni tečaj konverzije' },
    total: { price: 'Iznos za plaćanje', ...totalLines, a: totalLines, b: { ...totalLines, deliveryCostHint } },
    subtotal: {
      ...counted('concatenated', { one: 'Ukupno ({{count}} proizvod):', other: 'Ukupno ({{count}} proizvoda):' }),
      concatenatedB2b: 'Neto iznos ({{count}} kom.):',
      ...subtotalLines,
      a: subtotalLines,
      b: { ...subtotalLines, deliveryCostHint },
    },
    shipping: {
      hint: 'Rok dostave je od {{lowerBound}} do {{upperBound}} radnih dana.',
      express_hint: 'Ekspresno preuzimanje u qv prodavnici u roku od 3 sata.',
      ...counted('parcel', { one: 'Dostava za {{count}} paket', other: 'Dostava za {{count}} paketa' }),
      ...counted('packageCount', { one: 'za {{count}} paket', other: 'za {{count}} paketa' }),
      freeDeliveryHint: 'Besplatna dostava od {{freeDeliveryLimit}} {{currency}} uz qv korisnički račun.',
      freeDeliveryHintReached: 'Besplatna dostava',
      freeDeliveryHintNotReached: 'Još <0>{{differenceFormatted}}</0> do besplatne dostave.',
      truck: { line1: 'Besplatna dostava', line2: 'uz qv korisnički račun' },
      cost: 'Troškovi dostave',
      eventualCost: 'eventualna dostava',
      eventualCostExplanation: 'Izbor na kasi',
      serviceCost: 'Naknada za uslugu',
      layerTitle: 'Troškovi dostave',
    },
    payback: {
      unitPoint: 'B',
      inputPlaceholderText: 'Unesite broj qv aurelle kartice',
      inputPlaceholderTextShort: 'Broj qv aurelle kartice',
      headline: 'Sakupljajte qv aurelle bodove',
      enter: 'Sačuvaj broj qv aurelle kartice',
      infotext: {
        nocart: enterNumber,
        activecart: enterNumber,
        validCard: 'Bodove sakupljate ovom digitalnom qv aurelle karticom:',
      },
      prefixNumber: '904019',
      cartid: { hint: { link: 'Ovdje možete pronaći broj svoje kartice' } },
      ...counted('missedpoints', {
        one: 'Za ovu kupovinu dobili biste <0>{{count}} qv aurelle bod</0>.',
        other: 'Za ovu kupovinu dobili biste <0>{{count}} qv aurelle bodova</0>.',
      }),
      points: {
        preview: {
          ...counted('standard', {
            one: 'Za ovu kupovinu dobijate <0>{{count}} qv aurelle bod</0>.',
            few: 'Za ovu kupovinu dobijate <0>{{count}} qv aurelle boda</0>.',
            other: 'Za ovu kupovinu dobijate <0>{{count}} qv aurelle bodova</0>.',
          }),
          unit: 'B',
          basis: {
            ...counted('extraOne', {
              one: 'Za ovu kupovinu dobijate <0>{{points}} qv aurelle bod</0>, ',
              few: 'Za ovu kupovinu dobijate <0>{{points}} qv aurelle boda</0>, ',
              other: 'Za ovu kupovinu dobijate <0>{{points}} qv aurelle bodova</0>, ',
            }),
            ...counted('extraTwo', {
              one: 'od toga <0>{{basisPoints}} {{unit}}</0> (osnovni bod) i ',
              few: 'od toga <0>{{basisPoints}} {{unit}}</0> (osnovna boda) i ',
              other: 'od toga <0>{{basisPoints}} {{unit}}</0> (osnovnih bodova) i ',
            }),
            ...counted('extraThree', {
              one: '<0>{{extraPoints}} {{unit}}</0> (dodatni bod) za proizvode koji se boduju, a pripisujemo ga nakon slanja narudžbe.',
              few: '<0>{{extraPoints}} {{unit}}</0> (dodatna boda) za proizvode koji se boduju, a pripisujemo ih nakon slanja narudžbe.',
              other:
                '<0>{{extraPoints}} {{unit}}</0> (dodatnih bodova) za proizvode koji se boduju, a pripisujemo ih nakon slanja narudžbe.',
            }),
          },
        },
      },
      discount: { title: 'Dodatni qv aurelle bodovi' },
      hint: { layer: { title: 'Gdje se nalazi broj moje qv aurelle kartice?' } },
      remove: 'Ukloni',
      customerid: {
        wrong: 'Molimo unesite važeći broj qv aurelle kartice.',
        toshort: 'Broj qv aurelle kartice mora imati 10 cifara.',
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
      invalidQuantity: 'Unesena količina nije ispravna.',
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
        multiple: 'Dodaj sve u korpu',
        one: 'Dodaj u korpu',
        not: { purchasable: 'Trenutno nije dostupno online' },
      },
    },
    products: added,
    modify: { error: 'Količina proizvoda nije promijenjena.', multiple: { error: notAllAdded } },
    cartHint: {
      unavailableForBusiness: `${noMedicines} Proizvod je uklonjen iz Vaše korpe.`,
      unavailable: 'Proizvod <0>{{name}}</0> nažalost više nije dostupan i uklonjen je iz Vaše korpe.',
      paymentAddress: `${cartChanged} Molimo provjerite adresu za račun.`,
      deliveryAddress: `${cartChanged} Molimo provjerite adresu za dostavu.`,
      paymentMode: `${cartChanged} Molimo provjerite način plaćanja.`,
      product: `${cartChanged} Molimo provjerite proizvode.`,
      noStock: 'Proizvod <0>{{name}}</0> nažalost trenutno nije dostupan i uklonjen je iz Vaše korpe.',
      lowStock:
        'Zbog trenutnog stanja zaliha naručena količina proizvoda <0>{{name}}</0> smanjena je sa {{prevStock}} na {{currentStock}}.',
      quantity: `${cartChanged} Molimo provjerite broj proizvoda.`,
      entries: `${cartChanged} Molimo provjerite broj proizvoda.`,
      invoiceTotal: `${valueChanged} Molimo ponovo pošaljite narudžbu.`,
      minimumOrderValueViolation: `${valueChanged} Molimo obratite pažnju na minimalnu vrijednost narudžbe.`,
      branchDeliveryImpossible: `${cartChanged} ${noStoreDelivery}`,
      branchDeliveryOnWeightOrVolumeImpossible: `Težina ili zapremina Vaše korpe se promijenila tokom naručivanja. ${noStoreDelivery}`,
      zrtCouponsInvalid: `${valueChanged} Molimo ponovo pošaljite narudžbu.`,
      unknownProduct: articlesRemoved,
      cartTotalLessThanZero:
        'Iznos računa je negativan. Da biste završili narudžbu, mora biti najmanje 0 KM. Molimo dodajte još proizvoda.',
      technicalError,
      containsMedicalProducts: noMedicines,
      checkoutDisabled:
        'Trenutno radimo na održavanju svog online sistema, pa su moguća ograničenja pri kupovini. Sve funkcije će uskoro ponovo biti dostupne. Hvala Vam na razumijevanju.',
    },
    error: {
      general: 'Vaša korpa je izmijenjena. Molimo provjerite je još jednom.',
      updateCart: error,
      pbs: 'Zbog tehničkih poteškoća trenutno nažalost ne možete završiti kupovinu.',
      technicalError: error,
    },
    warning: {
      gorseUnavailable: 'Greška pri obradi qv aurelle kupona. Bodove i dalje možete sakupljati.',
      zrtUnavailable: 'Greška pri obradi kupona.',
      maxOrderValueViolatedPrevented:
        'Proizvod nije moguće dodati: prekoračena je najveća dozvoljena vrijednost narudžbe.',
      maxOrderEntriesViolatedPrevented: 'Proizvod nije moguće dodati: prekoračen je dozvoljeni broj stavki.',
      maxOrderValueViolated: 'Prekoračena je najveća dozvoljena vrijednost narudžbe.',
      maxOrderEntriesViolated: 'Prekoračen je dozvoljeni broj stavki.',
      noStock: maximumExceeded,
      lowStock: 'Proizvod nije dodan u korpu u željenoj količini.',
      notAnAnchorAmount: adjustInCart,
      containsChangedPrices: 'Promijenila se cijena jednog ili više proizvoda. Molimo još jednom provjerite korpu.',
      containsChangedQuantities:
        'Promijenila se dostupnost jednog ili više proizvoda. Molimo još jednom provjerite korpu.',
      quantityCorrection: 'Proizvod je zbog tehničkih poteškoća uklonjen iz Vaše korpe.',
      containsMedicalProducts: noMedicines,
      general: error,
    },
  },
  checkout: {
    editCartLink: 'Uredi korpu',
    hint: {
      businessUserNotVerified:
        'Narudžbu još ne možete završiti jer podaci za aktivaciju Vašeg korisničkog računa nisu provjereni. Uputstva se nalaze u e-mailu za aktivaciju, a rado će Vam pomoći i naša služba za korisnike. Ako je Vaš račun već aktiviran, molimo prijavite se ponovo.',
      onlineDeliveryNotAvailable:
        'Najmanje jedan proizvod iz Vaše korpe nije dostupan online. Molimo uredite korpu ili provjerite je li moguće ekspresno preuzimanje.',
      checkoutButtonDisabled: 'Molimo provjerite dostupnost proizvoda u svojoj korpi.',
      maximumOrderValueReached: 'Najveća vrijednost narudžbe iznosi {{valueForMaximumOrderValue}}.',
      paymentTypes: 'Prihvaćamo:',
    },
  },
  content: { error: 'Sadržaj nije bilo moguće učitati.' },
};
