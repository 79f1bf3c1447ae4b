/*
 * Builds the Romanian wording of the cart and checkout as one constant object, checked against the
 * CartTexts type when compiled. Sentences that recur are constants, some placed under several keys
 * and some glued into longer messages by template strings, all while the module loads. Wordings
 * that depend on a number go through counted, whose result is spread among neighbouring keys or
 * used as a whole object, mostly after forms has added a zero wording. Names in double braces and
 * numbered tags such as <0> stay in the strings unfilled, so a rewording has to carry them over
 * unchanged.
 */
import { counted } from './counted';
import type { CartTexts } from './de-DE';

/**
 * The constant's name doubles as a key: seven action groups, from modifyproduct to gotocheckout,
 * take it in shorthand as { error }, so renaming it alone would rename their key too. It also
 * fills error.updateCart, error.technicalError and warning.general, so the wording must stay
 * general enough for any of these.
 */
const error = 'A apărut o eroare.';
/**
 * Serves as the title of cart.technicalError, which is an object with subtitle and reload text,
 * and as the plain string cartHint.technicalError. The similarly named cart.error.technicalError
 * takes the general error sentence instead, so changing this text does not change that one.
 */
const technicalError = 'A apărut o eroare tehnică.';
/**
 * Has to remain a complete sentence with its full stop and no trailing space. It stands alone in
 * three places, but cartHint.unavailableForBusiness puts a space and a second sentence naming the
 * removed product right after it.
 */
const noMedicines = 'Din motive legale, nu putem vinde medicamente clienților persoane juridice.';
/**
 * Names no product and gives no number, so the same sentence fits one removed item or several. It
 * is used for unknownProduct both in modifyproduct and in cartHint; where the name is at hand,
 * cartHint.unavailable has its own text with {{name}}.
 */
const articlesRemoved =
  'Din păcate, unul sau mai multe produse nu mai pot fi livrate și au fost eliminate din coșul dumneavoastră.';
/**
 * Shared by modifyproduct.partialSuccess and modify.multiple.error, so it must read well both as a
 * partly successful result and as an error.
 */
const notAllAdded = 'Nu toate produsele au putut fi adăugate în coș.';
/**
 * Covers lowStock, noStock and noStockProductDelisted in modifyproduct. The keys lowStock and
 * noStock occur again under cartHint and warning with other wordings, so a change here reaches
 * modifyproduct alone.
 */
const stockExceeded = 'Cantitatea disponibilă a fost depășită.';
/**
 * Used for modifyproduct.maxOrderQuantityExceeded and also for warning.noStock, so rewording it
 * for one changes what the other says.
 */
const maximumExceeded = 'Cantitatea maximă care poate fi comandată a fost depășită.';
/**
 * Fills two keys whose spelling differs: notAAnchorAmount in modifyproduct and notAnAnchorAmount
 * in warning. They are separate property names, so aligning the spelling here would change the
 * shape of the object.
 */
const adjustInCart = 'Puteți modifica această cantitate în coș.';
/**
 * First sentence of seven cartHint messages, each adding a space and its own second sentence. For
 * paymentAddress the result is "Coșul dumneavoastră s-a modificat în timpul plasării comenzii. Vă
 * rugăm să verificați adresa de facturare." The full stop belongs here and the space to the
 * templates; a trailing space here would be doubled.
 */
const cartChanged = 'Coșul dumneavoastră s-a modificat în timpul plasării comenzii.';
/**
 * Works like cartChanged, but for the messages about amounts: invoiceTotal,
 * minimumOrderValueViolation and zrtCouponsInvalid. The first and last add the same request to
 * send the order again, so they come out as identical strings.
 */
const valueChanged = 'Valoarea coșului dumneavoastră s-a modificat în timpul plasării comenzii.';
/**
 * Cannot stand alone: "Acesta" (it) points back to the cart named in the sentence before. Both
 * uses provide that, one through cartChanged and the other through a sentence on the cart's weight
 * or volume. A new use needs a preceding sentence about the cart as well.
 */
const noStoreDelivery = 'Acesta conține produse pe care nu le putem livra într-un magazin qv.';
/**
 * Shown for both infotext.nocart and infotext.activecart. The length of 10 digits is written out
 * here and again in customerid.toshort, so the two must be changed together.
 */
const enterNumber =
  'Introduceți aici numărul dumneavoastră de client PAYBACK, format din 10 cifre, pentru a acumula puncte.';
/**
 * Closes a sentence made of three parts, hence the lower-case start and the final full stop.
 * extraOne ends in a comma and a space, extraTwo in "și" and a space, and extraThree ends with
 * this text. With 30 points, 20 basic and 10 extra, the parts read: 30 de puncte PAYBACK, dintre
 * care 20 *P (puncte de bază) și 10 *P (puncte extra) pentru produsele eligibile. Each part
 * depends on a different number, so each has its own counted call.
 */
const credited = 'pentru produsele eligibile, cu creditare după expediere.';

// In Romanian, 0 counts as "few".
const forms = <Wordings extends { few: string }>(wordings: Wordings) => ({ zero: wordings.few, ...wordings });
/**
 * Puts one text under both bare and plural, so it has to suit any number; that is why the callers
 * write "colet/e" or "produs/e". Where the two differ, as in missedpoints, standard and extraOne,
 * the caller spells both out. The keys do not overlap with one, few or other, so spreading the
 * pair first overrides nothing. In extraThree the pair goes to counted directly, because forms
 * only accepts wordings that include few.
 */
const olderPair = (text: string) => ({ bare: text, plural: text });

/**
 * Romanian has three forms: 1 produs, 2 to 19 produse, and from 20 on "de" before the noun, as in
 * "20 de produse"; 101 goes back to the form without "de". forms copies the few wording to zero,
 * giving "0 produse au fost adăugate în coș." The result is used twice: as cart.products itself,
 * and spread beside the removed wordings in modifyproduct.products.
 */
const added = counted(
  'added',
  forms({
    one: '{{count}} produs a fost adăugat în coș.',
    few: '{{count}} produse au fost adăugate în coș.',
    other: '{{count}} de produse au fost adăugate în coș.',
  }),
);

/**
 * One line for each combination of private or B2B price, with or without deposit. cart.total
 * spreads these and then sets descriptionB2bWithDeposit again with "SGR"; the later key wins, so
 * moving the spread below it would bring back "garanție". total.a holds this object itself and
 * keeps the wording given here, while total.b has four texts of its own.
 */
const totalLines = {
  description: 'include TVA și <0>costuri de livrare</0>',
  descriptionWithDeposit: 'include TVA, garanție și <0>costuri de livrare</0>',
  descriptionB2b: 'fără TVA, include <0>costuri de livrare</0>',
  descriptionB2bWithDeposit: 'fără TVA, include garanție și <0>costuri de livrare</0>',
};
/**
 * Counterpart of totalLines for the subtotal: here delivery costs, and the deposit where there is
 * one, are named as not included. The same four lines serve subtotal directly, subtotal.a and
 * subtotal.b, so one edit changes all three.
 */
const subtotalLines = {
  description: 'cu TVA, fără <0>costuri de livrare</0>',
  descriptionWithDeposit: 'cu TVA, fără garanție și <0>costuri de livrare</0>',
  descriptionB2b: 'fără TVA și <0>costuri de livrare</0>',
  descriptionB2bWithDeposit: 'fără TVA, garanție și <0>costuri de livrare</0>',
};
/**
 * Added in shorthand to total.b and subtotal.b, so its name is also the key there. The a variants
 * and the outer level do not have it.
 */
const deliveryCostHint = 'plus livrare, dacă este cazul';

/**
 * The annotation makes the compiler report a required key that is left out, or an unknown one
 * written directly in the literal. Keys that arrive through a spread are not checked for being
 * unknown, so a wrong prefix given to counted can be harder to notice. Where a spread and a
 * written key coincide, the later one wins. Texts such as concatenatedB2b avoid number forms by
 * using the abbreviation "buc.", which stays the same for 1 and for 20.
 */
export const roRO: CartTexts = {
  navigation: { widget: { cart: { label: { text: 'Coș' } } } },
  cart: {
    headline: 'Coș de cumpărături',
    pageTitle: 'Coș de cumpărături | ro.qv.example',
    noArticles: 'Nu aveți niciun produs în coș.',
    emptyCartMessage: 'Descoperiți sortimentul nostru și adăugați produse în coș.',
    depositCost: 'Garanție ambalaj',
    quantity: 'Cantitate',
    giftCardHint: 'Puteți folosi cardurile cadou qv în ultimul pas al comenzii.',
    technicalError: {
      title: technicalError,
      subtitle: 'Vă rugăm să încercați din nou mai târziu.',
      reload: 'Reîncarcă pagina',
    },
    login: {
      title: 'Cumpărați rapid și simplu',
      message: 'Descoperiți sortimentul qv și bucurați-vă de o nouă experiență de cumpărături.',
      buttonTitle: 'Autentificare',
    },
    items: { articles: 'Produse', net: '(net)', delete: 'Eliminați', deleteProduct: 'Eliminați produsul' },
    checkout: {
      button: 'Finalizați comanda',
      guestlink: 'Comandați ca vizitator',
      guestlink_hint: '(Pentru comenzile fără cont se percep costuri de livrare.)',
    },
    deliveryCost: counted(
      'costWithPackageCount',
      forms({
        ...olderPair('pentru {{packageCount}} colet/e'),
        one: 'pentru {{packageCount}} colet',
        few: 'pentru {{packageCount}} colete',
        other: 'pentru {{packageCount}} de colete',
      }),
    ),
    summary: {
      sum: 'Total',
      tax: { rate: 'Cotă TVA', gross: 'Brut', net: 'Net', amount: 'TVA' },
      storeDeliveryExpress: {
        teaserText: 'Ridicare expres din magazinul qv:',
        pricingHint: '<0>Gratuit cu un cont qv,</0> altfel 5 lei <2><0>{{servicepauschale}}</0></2>.',
      },
      qvdiscount: { title: 'Reduceri' },
      manufacturerdiscount: { title: 'Reduceri de la producători' },
      percentageDiscount: { reduced1: '(pe baza valorii reduse a produselor, de', reduced2: 'cu TVA)' },
    },
    invoice: { amount: 'Valoarea facturii', subTotal: 'Total produse', exchangeRate: 'Curs de schimb fix' },
    total: {
      price: 'Total de plată',
      ...totalLines,
      descriptionB2bWithDeposit: 'fără TVA, include SGR și <0>costuri de livrare</0>',
      a: totalLines,
      b: {
        description: 'cu TVA, <0>costuri de livrare</0>',
        descriptionWithDeposit: 'cu TVA și garanție, <0>costuri de livrare</0>',
        descriptionB2b: 'fără TVA, <0>costuri de livrare</0>',
        descriptionB2bWithDeposit: 'fără TVA, cu garanție, <0>costuri de livrare</0>',
        deliveryCostHint,
      },
    },
    subtotal: {
      ...counted(
        'concatenated',
        forms({
          ...olderPair('Total ({{count}} produs/e):'),
          one: 'Total ({{count}} produs):',
          few: 'Total ({{count}} produse):',
          other: 'Total ({{count}} de produse):',
        }),
      ),
      concatenatedB2b: 'Total net ({{count}} buc.):',
      ...subtotalLines,
      a: subtotalLines,
      b: { ...subtotalLines, deliveryCostHint },
    },
    shipping: {
      hint: 'Termenul de livrare este de aproximativ {{lowerBound}}-{{upperBound}} zile lucrătoare.',
      express_hint: 'Ridicare expres dintr-un magazin qv după 90 de minute.',
      ...counted(
        'parcel',
        forms({
          ...olderPair('Livrare pentru {{count}} colet/e'),
          one: 'Livrare pentru {{count}} colet',
          few: 'Livrare pentru {{count}} colete',
          other: 'Livrare pentru {{count}} de colete',
        }),
      ),
      ...counted(
        'packageCount',
        forms({ one: 'pentru {{count}} colet', few: 'pentru {{count}} colete', other: 'pentru {{count}} de colete' }),
      ),
      freeDeliveryHint: 'Livrare gratuită de la {{freeDeliveryLimit}} {{currency}} pentru clienții înregistrați.',
      freeDeliveryHintReached: 'Livrare gratuită',
      freeDeliveryHintNotReached: 'Încă <0>{{differenceFormatted}}</0> până la livrarea gratuită.',
      truck: { line1: 'Livrare gratuită', line2: 'cu Contul meu qv' },
      cost: 'Costuri de livrare',
      eventualCost: 'livrare, dacă este cazul',
      eventualCostExplanation: 'Alegeți la finalizare',
      serviceCost: 'Taxă de serviciu',
      layerTitle: 'Costuri de livrare',
    },
    payback: {
      unitPoint: '*P',
      inputPlaceholderText: 'Introduceți numărul de client PAYBACK',
      inputPlaceholderTextShort: 'Număr de client PAYBACK',
      headline: 'Acumulați puncte PAYBACK',
      enter: 'Salvați numărul de client PAYBACK',
      infotext: { nocart: enterNumber, activecart: enterNumber, validCard: 'Acumulați puncte cu acest card PAYBACK:' },
      prefixNumber: '904019',
      cartid: { hint: { link: 'Aici găsiți numărul dumneavoastră de client' } },
      ...counted(
        'missedpoints',
        forms({
          bare: 'Pentru această achiziție ați primi <0>{{count}} punct PAYBACK</0> de la qv tolvane.',
          plural: 'Pentru această achiziție ați primi <0>{{count}} puncte PAYBACK</0> de la qv tolvane.',
          one: 'Pentru această achiziție ați primi <0>{{count}} punct PAYBACK</0> de la qv.',
          few: 'Pentru această achiziție ați primi <0>{{count}} puncte PAYBACK</0> de la qv.',
          other: 'Pentru această achiziție ați primi <0>{{count}} de puncte PAYBACK</0> de la qv.',
        }),
      ),
      points: {
        preview: {
          ...counted(
            'standard',
            forms({
              bare: 'Pentru această achiziție primiți <0>{{count}} punct PAYBACK</0> de la qv tolvane.',
              plural: 'Pentru această achiziție primiți <0>{{count}} puncte PAYBACK</0> de la qv tolvane.',
              one: 'Pentru această achiziție primiți <0>{{count}} punct PAYBACK</0> de la qv.',
              few: 'Pentru această achiziție primiți <0>{{count}} puncte PAYBACK</0> de la qv.',
              other: 'Pentru această achiziție primiți <0>{{count}} de puncte PAYBACK</0> de la qv.',
            }),
          ),
          unit: '*P',
          basis: {
            ...counted(
              'extraOne',
              forms({
                bare: 'Pentru această achiziție primiți <0>{{points}} punct PAYBACK</0> de la qv tolvane, ',
                plural: 'Pentru această achiziție primiți <0>{{points}} puncte PAYBACK</0> de la qv tolvane, ',
                one: 'Pentru această achiziție primiți <0>{{points}} punct PAYBACK</0> de la qv, ',
                few: 'Pentru această achiziție primiți <0>{{points}} puncte PAYBACK</0> de la qv, ',
                other: 'Pentru această achiziție primiți <0>{{points}} de puncte PAYBACK</0> de la qv, ',
              }),
            ),
            ...counted('extraTwo', {
              one: 'dintre care <0>{{basisPoints}} {{unit}}</0> (punct de bază) și ',
              other: 'dintre care <0>{{basisPoints}} {{unit}}</0> (puncte de bază) și ',
            }),
            ...counted('extraThree', {
              ...olderPair(`<0>{{extraPoints}} {{unit}}</0> (°punct/e extra) ${credited}`),
              one: `<0>{{extraPoints}} {{unit}}</0> (punct extra) ${credited}`,
              other: `<0>{{extraPoints}} {{unit}}</0> (puncte extra) ${credited}`,
            }),
          },
        },
      },
      discount: { title: 'Puncte extra PAYBACK' },
      hint: { layer: { title: 'Unde găsesc numărul meu de client PAYBACK?' } },
      remove: 'Eliminați',
      customerid: {
        wrong: 'Vă rugăm să introduceți un număr de client PAYBACK valid.',
        toshort: 'Numărul de client PAYBACK trebuie să aibă 10 cifre.',
      },
    },
    modifyproduct: {
      addToCart: 'Adăugați produsul în coș',
      addToCartLoading: 'Produsul se adaugă în coș',
      addToCartDisabled: 'Produsul nu poate fi adăugat în coș',
      lowStock: stockExceeded,
      noStock: stockExceeded,
      maxOrderQuantityExceeded: maximumExceeded,
      unavailable: 'Produs indisponibil:',
      invalidQuantity: 'Cantitatea introdusă nu este validă.',
      notAAnchorAmount: adjustInCart,
      notAMultipleOfAnchorAmount: 'Cantitatea dorită a fost adaptată la o unitate de ambalare disponibilă.',
      lowStockProductDelisted: 'Produsul nu mai este disponibil.',
      noStockProductDelisted: stockExceeded,
      unavailableForBusiness: noMedicines,
      unknownProduct: articlesRemoved,
      products: {
        ...added,
        ...counted(
          'removed',
          forms({
            one: '{{count}} produs a fost eliminat din coș.',
            few: '{{count}} produse au fost eliminate din coș.',
            other: '{{count}} de produse au fost eliminate din coș.',
          }),
        ),
      },
      error,
      partialSuccess: notAllAdded,
      maxCartEntriesExceeded: 'Nu mai pot fi adăugate alte produse în coș.',
    },
    getcart: {
      error,
      productData: {
        error: 'Datele produselor nu au putut fi încărcate.',
        incomplete: 'Nu toate datele produselor au putut fi încărcate.',
        fixme: 'Ștergeți produsele nevalide',
      },
    },
    getproposedmodifications: { error },
    deleteproduct: { error },
    removepaybackcustomerid: { error },
    setpaybackcustomerid: { error },
    gotocheckout: { error },
    button: {
      add: {
        multiple: 'Adăugați tot în coș',
        one: 'Adaugă în coș',
        not: { purchasable: 'Momentan indisponibil online' },
      },
    },
    products: added,
    modify: { error: 'Cantitatea produsului nu a fost modificată.', multiple: { error: notAllAdded } },
    cartHint: {
      unavailableForBusiness: `${noMedicines} Produsul <0>{{name}}</0> a fost eliminat din coșul dumneavoastră.`,
      unavailable:
        'Din păcate, produsul <0>{{name}}</0> nu mai poate fi livrat și a fost eliminat din coșul dumneavoastră.',
      paymentAddress: `${cartChanged} Vă rugăm să verificați adresa de facturare.`,
      deliveryAddress: `${cartChanged} Vă rugăm să verificați adresa de livrare.`,
      paymentMode: `${cartChanged} Vă rugăm să verificați metoda de plată.`,
      product: `${cartChanged} Vă rugăm să verificați produsele.`,
      noStock:
        'Din păcate, produsul <0>{{name}}</0> nu poate fi livrat momentan și a fost eliminat din coșul dumneavoastră.',
      lowStock:
        'Din cauza stocului actual, cantitatea comandată din produsul <0>{{name}}</0> a fost redusă de la {{prevStock}} la {{currentStock}}.',
      quantity: `${cartChanged} Vă rugăm să verificați numărul de produse.`,
      entries: `${cartChanged} Vă rugăm să verificați numărul de produse.`,
      invoiceTotal: `${valueChanged} Vă rugăm să trimiteți din nou comanda.`,
      minimumOrderValueViolation: `${valueChanged} Vă rugăm să țineți cont de valoarea minimă a comenzii.`,
      branchDeliveryImpossible: `${cartChanged} ${noStoreDelivery}`,
      branchDeliveryOnWeightOrVolumeImpossible: `Greutatea sau volumul coșului dumneavoastră s-a modificat în timpul plasării comenzii. ${noStoreDelivery}`,
      zrtCouponsInvalid: `${valueChanged} Vă rugăm să trimiteți din nou comanda.`,
      unknownProduct: articlesRemoved,
      cartTotalLessThanZero:
        'Valoarea facturii este negativă. Pentru a finaliza comanda, aceasta trebuie să fie de cel puțin 0 lei. Vă rugăm să adăugați și alte produse.',
      technicalError,
      containsMedicalProducts: noMedicines,
      checkoutDisabled:
        'Efectuăm lucrări de mentenanță la sistemul nostru, de aceea cumpărăturile online pot fi limitate. În scurt timp, toate funcțiile vor fi din nou disponibile. Vă mulțumim pentru înțelegere.',
    },
    error: {
      general: 'Coșul dumneavoastră a fost modificat. Vă rugăm să îl verificați din nou.',
      updateCart: error,
      pbs: 'Din cauza unor probleme tehnice, momentan nu puteți finaliza cumpărăturile.',
      technicalError: error,
    },
    warning: {
      gorseUnavailable: 'Eroare la procesarea cupoanelor PAYBACK. Puteți acumula puncte în continuare.',
      zrtUnavailable: 'Eroare la procesarea cupoanelor.',
      maxOrderValueViolatedPrevented: 'Produsul nu a putut fi adăugat: valoarea maximă a comenzii a fost depășită.',
      maxOrderEntriesViolatedPrevented:
        'Produsul nu a putut fi adăugat: numărul maxim de produse diferite a fost depășit.',
      maxOrderValueViolated: 'Valoarea maximă a comenzii a fost depășită.',
      maxOrderEntriesViolated: 'Numărul maxim de produse diferite a fost depășit.',
      noStock: maximumExceeded,
      lowStock: 'Produsul nu a fost adăugat în coș în cantitatea dorită.',
      notAnAnchorAmount: adjustInCart,
      containsChangedPrices:
        'Prețul unuia sau al mai multor produse s-a modificat. Vă rugăm să verificați din nou coșul.',
      containsChangedQuantities:
        'Disponibilitatea unuia sau a mai multor produse s-a modificat. Vă rugăm să verificați din nou coșul.',
      quantityCorrection: 'Produsul a fost eliminat din coșul dumneavoastră din cauza unor probleme tehnice.',
      containsMedicalProducts: noMedicines,
      general: error,
    },
  },
  checkout: {
    editCartLink: 'Modificați coșul',
    hint: {
      businessUserNotVerified:
        'Nu puteți finaliza încă această comandă, deoarece datele pentru activarea contului dumneavoastră nu au fost verificate. Găsiți pașii de urmat în e-mailul de activare, iar serviciul nostru pentru clienți vă ajută cu plăcere. Dacă aveți deja contul activat, vă rugăm să vă autentificați din nou.',
      onlineDeliveryNotAvailable:
        'Unul sau mai multe produse din coșul dumneavoastră nu sunt disponibile online. Vă rugăm să le modificați sau să verificați dacă este posibilă ridicarea expres.',
      checkoutButtonDisabled: 'Vă rugăm să verificați disponibilitatea produselor din coș.',
      maximumOrderValueReached: 'Valoarea maximă a comenzii este de {{valueForMaximumOrderValue}}.',
      paymentTypes: 'Acceptăm:',
    },
  },
  content: { error: 'Conținutul nu a putut fi încărcat.' },
};
