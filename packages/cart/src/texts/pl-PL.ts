/*
 * Provides the Polish texts of the cart and checkout as a `CartTexts` object. Polish nouns change
 * with the number, so `declined` takes a sentence once and fills in the noun for each form, and
 * `counted` receives the resulting forms under a base name. Where the wording can avoid that
 * change, a single `other` form is passed instead. Filling in happens in two rounds: `${noun}` is
 * replaced while the module loads, `{{count}}` and its like remain until a text is displayed.
 * `declined` and the constants are read while the object is built and so precede it.
 */
import { counted } from './counted';
import type { CartTexts } from './de-DE';

/**
 * Its name serves as the key wherever the object has `{ error }` or a lone `error`, so a rename
 * touches those places too. `modify.error` and `getcart.productData.error` have more exact
 * sentences and do not use it.
 */
const error = 'Wystąpił błąd.';
/**
 * A title in `cart.technicalError` but the full message in `cartHint`, hence a whole sentence with
 * a full stop and not a mere heading.
 */
const technicalError = 'Wystąpił błąd techniczny.';
/**
 * `cartHint.unavailableForBusiness` joins it with the news that the product was removed; the space
 * comes from the template, so none belongs at the end here. The other messages use it unchanged.
 */
const noMedicines = 'Ze względów prawnych nie możemy sprzedawać leków klientom biznesowym.';
/**
 * The verbs are singular because they agree with `co najmniej jeden produkt`, at least one
 * product. The sentence thus holds for one removed product or several and needs no forms from
 * `counted`.
 */
const articlesRemoved = 'Co najmniej jeden produkt nie jest już niestety dostępny i został usunięty z Twojego koszyka.';
/**
 * Leaves open that some products did reach the cart, which `partialSuccess` relies on;
 * `modify.multiple.error` shares it.
 */
const notAllAdded = 'Nie udało się dodać do koszyka wszystkich produktów.';
/**
 * Impersonal and without a number, which lets `lowStock`, `noStock` and `noStockProductDelisted`
 * in `modifyproduct` share it. `lowStockProductDelisted` says instead that the product is no
 * longer available.
 */
const stockExceeded = 'Przekroczono dostępną ilość.';
/**
 * About the ordering limit, not the stock. Besides `maxOrderQuantityExceeded` it feeds
 * `warning.noStock`; the limits on order value and on the number of items have their own sentences
 * under `warning`.
 */
const maximumExceeded = 'Przekroczono maksymalną ilość, jaką można zamówić.';
/**
 * Gives the remedy for both anchor amount messages that leave the quantity to the customer. In
 * `notAMultipleOfAnchorAmount` the quantity has already been adapted, so this sentence would not
 * fit there.
 */
const adjustInCart = 'Ilość możesz zmienić w koszyku.';
/**
 * Starts seven hints in `cartHint`; for `deliveryAddress` the template goes on with ' Sprawdź
 * adres dostawy.' The verb `zmienił` agrees with the masculine `koszyk` and would have to change
 * along with the noun.
 */
const cartChanged = 'Twój koszyk zmienił się podczas składania zamówienia.';
/**
 * Here the verb is feminine to agree with `wartość`, so this sentence and `cartChanged` cannot be
 * made from one pattern by swapping the noun. It opens `invoiceTotal`,
 * `minimumOrderValueViolation` and `zrtCouponsInvalid`.
 */
const valueChanged = 'Wartość Twojego koszyka zmieniła się podczas składania zamówienia.';
/**
 * `w nim` refers back to `koszyk`, so this may only follow a sentence that mentions the cart, as
 * it does in both `branchDelivery` hints.
 */
const noStoreDelivery = 'Są w nim produkty, których nie możemy dostarczyć do sklepu qv.';
/**
 * One sentence for `nocart` and `activecart`. The sign in `°punkty` is part of the spelling of the
 * points in these texts, and the noun list below carries it too, so keep it when rewording.
 */
const enterNumber = 'Wpisz tutaj swój 10-cyfrowy numer klienta PAYBACK, aby zbierać °punkty.';
/**
 * The number follows a colon and the noun stays in the genitive plural, so one form reads well for
 * 1, 2 or 5: 'Liczba produktów dodanych do koszyka: 5'. That is why neither this text nor
 * `removed` needs `declined`. The result is shared by `modifyproduct.products` and
 * `cart.products`.
 */
const added = counted('added', { other: 'Liczba produktów dodanych do koszyka: {{count}}' });

/** The forms of a sentence around a counted noun, which is given for 1, for 2, for 5 and for a fraction. */
const declined = (
  sentence: (noun: string) => string,
  [one, few, many, fraction]: readonly [string, string, string, string],
) => ({
  plural: sentence(`${few}/${many}`),
  one: sentence(one),
  few: sentence(few),
  many: sentence(many),
  other: sentence(fraction),
});
/**
 * The order matters, because `declined` takes the nouns by position. They are in the accusative
 * after `za`: `one` becomes 'za {{packageCount}} paczkę', `many` 'za {{packageCount}} paczek', and
 * `plural` joins the second and third as 'paczki/paczek'. The fourth is spelled like the second
 * but still has to be given. `as const` keeps the list a tuple of four; a plain string array would
 * not fit the parameter.
 */
const parcels = ['paczkę', 'paczki', 'paczek', 'paczki'] as const;
/**
 * By the Polish plural rules 2 to 4 and 22 take the second noun, 5 and 12 the third and 1,5 the
 * fourth, which differs here: '2 °punkty' but '1,5 °punktu'. Four sentences use the list.
 * `extraTwo` brings its own, since the adjective `podstawowy` changes along with the noun, whereas
 * `ekstra` in `extraThree` does not change and can stand in the sentence itself.
 */
const points = ['°punkt', '°punkty', '°punktów', '°punktu'] as const;

/**
 * The marked words are in the nominative, `koszt dostawy`, while `subtotalLines` needs the
 * genitive `kosztu dostawy` after `bez`. Moving a line from one group to the other therefore takes
 * more than a new preposition. `total` and `total.a` share these lines.
 */
const totalLines = {
  description: 'w tym VAT i <0>koszt dostawy</0>',
  descriptionWithDeposit: 'w tym VAT, kaucja i <0>koszt dostawy</0>',
  descriptionB2b: 'bez VAT, w tym <0>koszt dostawy</0>',
  descriptionB2bWithDeposit: 'bez VAT, w tym kaucja i <0>koszt dostawy</0>',
};
/**
 * `bez` reaches over the words after it, so deposit and delivery cost are both left out of the
 * subtotal, while `z VAT` before the comma is included. `subtotal.b` spreads the lines into a new
 * object to add `deliveryCostHint`; adding it to this one would bring it into `subtotal` and
 * `subtotal.a` as well.
 */
const subtotalLines = {
  description: 'z VAT, bez <0>kosztu dostawy</0>',
  descriptionWithDeposit: 'z VAT, bez kaucji i <0>kosztu dostawy</0>',
  descriptionB2b: 'bez VAT i <0>kosztu dostawy</0>',
  descriptionB2bWithDeposit: 'bez VAT, kaucji i <0>kosztu dostawy</0>',
};
/**
 * Taken by shorthand, so the name is also the key in `total.b` and `subtotal.b`.
 * `shipping.eventualCost` says the same without `plus` and is a separate text to keep in step.
 */
const deliveryCostHint = 'plus ewentualny koszt dostawy';

/**
 * Inside `payback` the word `points` has three roles: the key of a section, the noun list handed
 * to `declined` and, as `{{points}}`, a placeholder. The `many` form of `extraOne` thus has
 * '{{points}} °punktów PAYBACK'. That text ends in a comma and `extraTwo` in `i`, each with a
 * space, so that `extraThree` completes the sentence; trimming them would run words together.
 * `reduced1` and `reduced2` enclose an amount, the first opening the bracket and the second
 * closing it. The 4,95 zł in `pricingHint` is part of the wording, unlike `{{servicepauschale}}`
 * beside it.
 */
export const plPL: CartTexts = {
  navigation: { widget: { cart: { label: { text: 'Koszyk' } } } },
  cart: {
    headline: 'Koszyk',
    pageTitle: 'Koszyk | pl.qv.example',
    noArticles: 'W Twoim koszyku nie ma produktów.',
    emptyCartMessage: 'Przejrzyj nasz asortyment i dodaj produkty do koszyka.',
    depositCost: 'Kaucja',
    quantity: 'Ilość',
    giftCardHint: 'Karty podarunkowe drogerii qv możesz zrealizować w ostatnim kroku zamówienia.',
    technicalError: { title: technicalError, subtitle: 'Spróbuj ponownie później.', reload: 'Odśwież stronę' },
    login: {
      title: 'Kupuj szybko i wygodnie',
      message: 'Odkryj asortyment drogerii qv i ciesz się zakupami w nowej odsłonie.',
      buttonTitle: 'Zaloguj się',
    },
    items: { articles: 'Produkty', net: '(netto)', delete: 'Usuń', deleteProduct: 'Usuń produkt' },
    checkout: {
      button: 'Przejdź do kasy',
      guestlink: 'Zamów jako gość',
      guestlink_hint: '(Do zamówienia bez rejestracji doliczamy koszt dostawy.)',
    },
    deliveryCost: counted(
      'costWithPackageCount',
      declined(noun => `za {{packageCount}} ${noun}`, parcels),
    ),
    summary: {
      sum: 'Suma',
      tax: { rate: 'Stawka VAT', gross: 'Brutto', net: 'Netto', amount: 'VAT' },
      storeDeliveryExpress: {
        teaserText: 'Odbiór ekspresowy w sklepie qv:',
        pricingHint: '<0>Bezpłatnie z kontem Moje qv,</0> bez konta 4,95 zł <2><0>{{servicepauschale}}</0></2>.',
      },
      qvdiscount: { title: 'Rabaty' },
      manufacturerdiscount: { title: 'Rabaty producentów' },
      percentageDiscount: { reduced1: '(na podstawie obniżonej wartości produktów wynoszącej', reduced2: 'z VAT)' },
    },
    invoice: { amount: 'Kwota faktury', subTotal: 'Wartość produktów', exchangeRate: 'Stały kurs wymiany' },
    total: {
      price: 'Do zapłaty',
      ...totalLines,
      a: totalLines,
      b: {
        description: 'z VAT, <0>koszt dostawy</0>',
        descriptionWithDeposit: 'z VAT i kaucją, <0>koszt dostawy</0>',
        descriptionB2b: 'bez VAT, <0>koszt dostawy</0>',
        descriptionB2bWithDeposit: 'bez VAT, z kaucją, <0>koszt dostawy</0>',
        deliveryCostHint,
      },
    },
    subtotal: {
      ...counted('concatenated', { other: 'Suma ({{count}} szt.):' }),
      concatenatedB2b: 'Suma netto ({{count}} szt.):',
      ...subtotalLines,
      a: subtotalLines,
      b: { ...subtotalLines, deliveryCostHint },
    },
    shipping: {
      hint: 'Czas dostawy w dniach roboczych: ok. {{lowerBound}}-{{upperBound}}.',
      express_hint: 'Odbiór ekspresowy w sklepie qv w ciągu 3 godzin.',
      ...counted(
        'parcel',
        declined(noun => `Koszt dostawy za {{count}} ${noun}`, parcels),
      ),
      ...counted(
        'packageCount',
        declined(noun => `za {{count}} ${noun}`, parcels),
      ),
      freeDeliveryHint: 'Darmowa dostawa od {{freeDeliveryLimit}} {{currency}} z kontem Moje qv.',
      freeDeliveryHintReached: 'Darmowa dostawa',
      freeDeliveryHintNotReached: 'Do darmowej dostawy brakuje jeszcze <0>{{differenceFormatted}}</0>.',
      truck: { line1: 'Darmowa dostawa', line2: 'z kontem Moje qv' },
      cost: 'Koszt dostawy',
      eventualCost: 'ewentualny koszt dostawy',
      eventualCostExplanation: 'Wybór przy kasie',
      serviceCost: 'Opłata serwisowa',
      layerTitle: 'Koszt dostawy',
    },
    payback: {
      unitPoint: '°P',
      inputPlaceholderText: 'Wpisz numer klienta PAYBACK',
      inputPlaceholderTextShort: 'Numer klienta PAYBACK',
      headline: 'Zbieraj °punkty PAYBACK',
      enter: 'Zapisz numer klienta PAYBACK',
      infotext: { nocart: enterNumber, activecart: enterNumber, validCard: 'Zbierasz °punkty z tą kartą PAYBACK:' },
      prefixNumber: '308359',
      cartid: { hint: { link: 'Tutaj znajdziesz swój numer klienta' } },
      ...counted(
        'missedpoints',
        declined(noun => `Za te zakupy możesz otrzymać <0>{{count}} ${noun} PAYBACK</0> od drogerii qv.`, points),
      ),
      points: {
        preview: {
          ...counted(
            'standard',
            declined(noun => `Za te zakupy otrzymasz <0>{{count}} ${noun} PAYBACK</0> od drogerii qv.`, points),
          ),
          unit: '°P',
          basis: {
            ...counted(
              'extraOne',
              declined(noun => `Za te zakupy otrzymasz <0>{{points}} ${noun} PAYBACK</0> od drogerii qv, `, points),
            ),
            ...counted(
              'extraTwo',
              declined(
                noun => `w tym <0>{{basisPoints}} {{unit}}</0> (${noun}) i `,
                ['°punkt podstawowy', '°punkty podstawowe', '°punktów podstawowych', '°punktu podstawowego'],
              ),
            ),
            ...counted(
              'extraThree',
              declined(
                noun =>
                  `<0>{{extraPoints}} {{unit}}</0> (${noun} ekstra) za produkty objęte programem. °Punkty naliczymy po wysyłce.`,
                points,
              ),
            ),
          },
        },
      },
      discount: { title: 'Ekstra °punkty PAYBACK' },
      hint: { layer: { title: 'Gdzie znajdę swój numer klienta PAYBACK?' } },
      remove: 'Usuń',
      customerid: {
        wrong: 'Wpisz prawidłowy numer klienta PAYBACK.',
        toshort: 'Numer klienta PAYBACK musi mieć 10 cyfr.',
      },
    },
    modifyproduct: {
      addToCart: 'Dodaj produkt do koszyka',
      addToCartLoading: 'Trwa dodawanie produktu do koszyka',
      addToCartDisabled: 'Nie można dodać produktu do koszyka',
      lowStock: stockExceeded,
      noStock: stockExceeded,
      maxOrderQuantityExceeded: maximumExceeded,
      unavailable: 'Produkt niedostępny:',
      invalidQuantity: 'Podana ilość jest nieprawidłowa.',
      notAAnchorAmount: adjustInCart,
      notAMultipleOfAnchorAmount: 'Wybraną ilość dopasowaliśmy do dostępnego opakowania.',
      lowStockProductDelisted: 'Produkt nie jest już dostępny.',
      noStockProductDelisted: stockExceeded,
      unavailableForBusiness: noMedicines,
      unknownProduct: articlesRemoved,
      products: { ...added, ...counted('removed', { other: 'Liczba produktów usuniętych z koszyka: {{count}}' }) },
      error,
      partialSuccess: notAllAdded,
      maxCartEntriesExceeded: 'Do koszyka nie można dodać więcej pozycji.',
    },
    getcart: {
      error,
      productData: {
        error: 'Nie udało się wczytać danych produktów.',
        incomplete: 'Nie udało się wczytać wszystkich danych produktów.',
        fixme: 'Usuń nieprawidłowe produkty',
      },
    },
    getproposedmodifications: { error },
    deleteproduct: { error },
    removepaybackcustomerid: { error },
    setpaybackcustomerid: { error },
    gotocheckout: { error },
    button: {
      add: {
        multiple: 'Dodaj wszystko do koszyka',
        one: 'Dodaj do koszyka',
        not: { purchasable: 'Obecnie niedostępny online' },
      },
    },
    products: added,
    modify: { error: 'Ilość produktu nie została zmieniona.', multiple: { error: notAllAdded } },
    cartHint: {
      unavailableForBusiness: `${noMedicines} Produkt został usunięty z Twojego koszyka.`,
      unavailable: 'Produkt <0>{{name}}</0> nie jest już niestety dostępny i został usunięty z Twojego koszyka.',
      paymentAddress: `${cartChanged} Sprawdź adres do faktury.`,
      deliveryAddress: `${cartChanged} Sprawdź adres dostawy.`,
      paymentMode: `${cartChanged} Sprawdź metodę płatności.`,
      product: `${cartChanged} Sprawdź produkty.`,
      noStock: 'Produkt <0>{{name}}</0> jest niestety chwilowo niedostępny i został usunięty z Twojego koszyka.',
      lowStock:
        'Ze względu na aktualny stan magazynowy zmniejszyliśmy zamówioną ilość produktu <0>{{name}}</0> z {{prevStock}} do {{currentStock}}.',
      quantity: `${cartChanged} Sprawdź liczbę produktów.`,
      entries: `${cartChanged} Sprawdź liczbę produktów.`,
      invoiceTotal: `${valueChanged} Złóż zamówienie ponownie.`,
      minimumOrderValueViolation: `${valueChanged} Pamiętaj o minimalnej wartości zamówienia.`,
      branchDeliveryImpossible: `${cartChanged} ${noStoreDelivery}`,
      branchDeliveryOnWeightOrVolumeImpossible: `Waga lub objętość Twojego koszyka zmieniła się podczas składania zamówienia. ${noStoreDelivery}`,
      zrtCouponsInvalid: `${valueChanged} Złóż zamówienie ponownie.`,
      unknownProduct: articlesRemoved,
      cartTotalLessThanZero:
        'Kwota faktury jest ujemna. Aby można było złożyć zamówienie, musi wynosić co najmniej 0 PLN. Dodaj do koszyka kolejne produkty.',
      technicalError,
      containsMedicalProducts: noMedicines,
      checkoutDisabled:
        'Prowadzimy prace serwisowe w naszym systemie, dlatego zakupy online mogą być chwilowo utrudnione. Wkrótce wszystkie funkcje znów będą dostępne. Dziękujemy za Twoją wyrozumiałość.',
    },
    error: {
      general: 'Twój koszyk został zmieniony. Sprawdź go jeszcze raz.',
      updateCart: error,
      pbs: 'Z powodu problemów technicznych nie możesz teraz niestety dokończyć zakupów.',
      technicalError: error,
    },
    warning: {
      gorseUnavailable: 'Wystąpił błąd podczas przetwarzania kuponów PAYBACK. Nadal możesz zbierać °punkty.',
      zrtUnavailable: 'Wystąpił błąd podczas przetwarzania kuponów.',
      maxOrderValueViolatedPrevented: 'Nie udało się dodać produktu: przekroczono maksymalną wartość zamówienia.',
      maxOrderEntriesViolatedPrevented: 'Nie udało się dodać produktu: przekroczono dopuszczalną liczbę pozycji.',
      maxOrderValueViolated: 'Przekroczono maksymalną wartość zamówienia.',
      maxOrderEntriesViolated: 'Przekroczono dopuszczalną liczbę pozycji.',
      noStock: maximumExceeded,
      lowStock: 'Produkt nie został dodany do koszyka w wybranej ilości.',
      notAnAnchorAmount: adjustInCart,
      containsChangedPrices: 'Zmieniła się cena co najmniej jednego produktu. Sprawdź koszyk jeszcze raz.',
      containsChangedQuantities: 'Zmieniła się dostępność co najmniej jednego produktu. Sprawdź koszyk jeszcze raz.',
      quantityCorrection: 'Z powodu problemów technicznych produkt został usunięty z Twojego koszyka.',
      containsMedicalProducts: noMedicines,
      general: error,
    },
  },
  checkout: {
    editCartLink: 'Edytuj koszyk',
    hint: {
      businessUserNotVerified:
        'Szanowny Kliencie, nie możesz jeszcze złożyć zamówienia, ponieważ dane potrzebne do aktywacji Twojego konta nie zostały zweryfikowane. Dalsze kroki opisaliśmy w e-mailu aktywacyjnym, chętnie pomoże Ci też nasze biuro obsługi klienta. Jeśli Twoje konto jest już aktywne, zaloguj się ponownie.',
      onlineDeliveryNotAvailable:
        'Co najmniej jeden produkt w Twoim koszyku jest niedostępny online. Edytuj koszyk lub sprawdź możliwość odbioru ekspresowego.',
      checkoutButtonDisabled: 'Sprawdź dostępność produktów w swoim koszyku.',
      maximumOrderValueReached: 'Maksymalna wartość zamówienia wynosi {{valueForMaximumOrderValue}}.',
      paymentTypes: 'Akceptujemy:',
    },
  },
  content: { error: 'Nie udało się wczytać treści.' },
};
