/*
 * Builds the Bulgarian wording of the cart as one nested object whose leaves are addressed by
 * dotted paths, such as cart.shipping.freeDeliveryHintReached. Sentences needed in several places
 * are constants ahead of it, so that an edit reaches all their uses. They are read while the
 * object is being built, so each must be declared before it. counted expands a few wordings into
 * the eight leaves of a plural text. Template literals join constants once at load time, while
 * {{...}} placeholders and numbered tags remain in the strings until a text is displayed.
 */
import { counted } from './counted';
import type { CartTexts } from './de-DE';

/**
 * Ten leaves share this sentence, among them the failures of loading the cart, deleting a product
 * and going to checkout, and the general warning. It has to fit each of them, so a detail about
 * one action belongs in a wording of its own.
 */
const error = 'Възникна грешка.';
/**
 * Serves as the title of the cart.technicalError block and as cartHint.technicalError. The
 * similarly named cart.error.technicalError takes the plainer error constant, so an edit here
 * leaves that leaf as it is.
 */
const technicalError = 'Възникна техническа грешка.';
/**
 * Must read well both alone and as an opening: cartHint.unavailableForBusiness appends a sentence
 * that names the removed product, while the other three uses show it by itself. That is why it is
 * a complete sentence with its own full stop and has no placeholder.
 */
const noMedicines = 'По законови причини не можем да продаваме лекарства на бизнес клиенти.';
/**
 * Covers one or more products and names none, so both unknownProduct leaves work without a
 * {{name}} value. cartHint.unavailable is the counterpart for a single product that can be named.
 */
const articlesRemoved = 'За съжаление, един или повече продукти вече не са налични и бяха премахнати от количката Ви.';
/**
 * Used for modifyproduct.partialSuccess and modify.multiple.error. It says that some products are
 * missing without giving a number, so neither use has to supply a count.
 */
const notAllAdded = 'Не всички продукти можаха да бъдат добавени в количката.';
/**
 * Three modifyproduct leaves share it: lowStock, noStock and noStockProductDelisted.
 * lowStockProductDelisted has a separate wording, and the lowStock and noStock leaves under
 * cartHint and warning are separate too, so they don't follow a change made here.
 */
const stockExceeded = 'Наличното количество е надвишено.';
/**
 * Speaks of the limit per order rather than of stock. Besides maxOrderQuantityExceeded it also
 * fills warning.noStock, so the noStock key has a different message there than under
 * modifyproduct.
 */
const maximumExceeded = 'Максималното количество за поръчка е надвишено.';
/**
 * Shared by two keys that are spelled differently, notAAnchorAmount under modifyproduct and
 * notAnAnchorAmount under warning. Both spellings are lookup keys, so making them alike would
 * break the lookup of one.
 */
const adjustInCart = 'Можете да промените количеството в количката.';
/**
 * Opening sentence of seven cartHint leaves, each of which adds what the customer should check.
 * The separator belongs to the leaf: deliveryAddress and paymentMode put a line break after it,
 * the others a space, so the constant itself ends at the full stop.
 */
const cartChanged = 'Количката Ви се промени по време на поръчката.';
/**
 * The counterpart of cartChanged for hints about the amount: invoiceTotal,
 * minimumOrderValueViolation and zrtCouponsInvalid open with it and then say what to do next.
 */
const valueChanged = 'Стойността на количката Ви се промени по време на поръчката.';
/**
 * Can't stand alone, as its "нея" refers back to the cart, a feminine noun in Bulgarian. Both
 * branchDelivery leaves put it after a sentence that contains "количката"; a new use needs such a
 * sentence in front as well.
 */
const noStoreDelivery = 'В нея има продукти, които не можем да доставим до qv магазин.';
/**
 * The same instruction is used for infotext.nocart and infotext.activecart. The ten digits are
 * written into the text here and again in customerid.toshort, so a change of the length has to be
 * made in both.
 */
const enterNumber = 'Въведете тук своя 10-цифрен PAYBACK клиентски номер, за да събирате точки.';
/**
 * Bulgarian tells one from all other whole numbers, so two wordings are enough. counted gives the
 * bare key the wording of one, and plural, zero, two, few and many that of other: 1 reads "продукт
 * е добавен", 3 reads "продукта са добавени". The result is cart.products as it stands and is also
 * spread into modifyproduct.products beside the removed texts. The name in front of each key keeps
 * the two sets of eight apart.
 */
const added = counted('added', {
  one: '{{count}} продукт е добавен в количката.',
  other: '{{count}} продукта са добавени в количката.',
});

/**
 * Spread into cart.total and repeated under its a and b, so that the same four keys exist at each
 * of the three levels. a is this very object, while b is a copy with deliveryCostHint added. The
 * <0> pair marks the part of the line about delivery costs and has to stay closed when the wording
 * changes.
 */
const totalLines = {
  description: 'вкл. ДДС, <0>разходи за доставка</0>',
  descriptionWithDeposit: 'вкл. ДДС, <0>разходи за доставка</0>',
  descriptionB2b: 'без ДДС, вкл. <0>разходи за доставка</0>',
  descriptionB2bWithDeposit: 'без ДДС, вкл. депозит и <0>разходи за доставка</0>',
};
/**
 * Same keys as totalLines, but here the delivery costs are excluded from the amount. Bulgarian
 * nouns don't change their ending after "без", so the tagged words are the same in both sets and
 * only the words around them differ.
 */
const subtotalLines = {
  description: 'вкл. ДДС, без <0>разходи за доставка</0>',
  descriptionWithDeposit: 'вкл. ДДС, без депозит и <0>разходи за доставка</0>',
  descriptionB2b: 'без ДДС и <0>разходи за доставка</0>',
  descriptionB2bWithDeposit: 'без ДДС, депозит и <0>разходи за доставка</0>',
};
/**
 * Goes into the b variant of both total and subtotal and is absent from the top level and from a,
 * so a lookup there finds no such key.
 */
const deliveryCostHint = 'съответно без вкл. доставка';

/**
 * The annotation checks the object against CartTexts at compile time. In shipping.parcel no
 * wording for one is given, so it falls back to other: parcel_zero to parcel_other show a plain
 * label without a number, and the numbered wordings sit under parcel and parcel_plural. The three
 * extra texts under basis are parts of one sentence; the first two end in a space so that the next
 * part can follow. Each has its own forms because total, basic and extra points can differ in
 * number, such as 5 points made up of 4 and 1.
 */
export const bgBG: CartTexts = {
  navigation: { widget: { cart: { label: { text: 'Количка' } } } },
  cart: {
    headline: 'Количка',
    pageTitle: 'Количка | bg.qv.example',
    noArticles: 'Нямате продукти в количката.',
    emptyCartMessage: 'Разгледайте асортимента ни и добавете продукти в количката си.',
    depositCost: 'Депозит',
    quantity: 'Количество',
    giftCardHint: 'Можете да използвате qv карти за подарък в последната стъпка от поръчката.',
    technicalError: {
      title: technicalError,
      subtitle: 'Моля, опитайте отново по-късно.',
      reload: 'Презареди страницата',
    },
    login: {
      title: 'Пазарувайте бързо и лесно',
      message: 'Открийте асортимента на qv и се насладете на нов начин на пазаруване.',
      buttonTitle: 'Вход',
    },
    items: { articles: 'Продукти', net: '(нето)', delete: 'Премахни', deleteProduct: 'Премахни продукта' },
    checkout: {
      button: 'Към касата',
      guestlink: 'Поръчай като гост',
      guestlink_hint: '(При поръчка като гост се начисляват разходи за доставка.)',
    },
    deliveryCost: counted('costWithPackageCount', {
      one: 'за {{packageCount}} пратка',
      other: 'за {{packageCount}} пратки',
    }),
    summary: {
      sum: 'Сума',
      tax: { rate: 'Ставка на ДДС', gross: 'Бруто', net: 'Нето', amount: 'ДДС' },
      storeDeliveryExpress: {
        teaserText: 'Експресно получаване от qv магазин:',
        pricingHint: '<0>Безплатно с qv профил,</0> в противен случай 1,95 лв. <2><0>{{servicepauschale}}</0></2>.',
      },
      qvdiscount: { title: 'Отстъпки' },
      manufacturerdiscount: { title: 'Отстъпки от производители' },
      percentageDiscount: { reduced1: '(въз основа на намалената стойност на продуктите от', reduced2: 'вкл. ДДС)' },
    },
    invoice: { amount: 'Сума по фактура', subTotal: 'Стойност на продуктите', exchangeRate: 'Фиксиран обменен курс' },
    total: { price: 'Сума за плащане', ...totalLines, a: totalLines, b: { ...totalLines, deliveryCostHint } },
    subtotal: {
      ...counted('concatenated', { one: 'Сума ({{count}} продукт):', other: 'Сума ({{count}} продукта):' }),
      concatenatedB2b: 'Нетна сума ({{count}} бр.):',
      ...subtotalLines,
      a: subtotalLines,
      b: { ...subtotalLines, deliveryCostHint },
    },
    shipping: {
      hint: 'Срокът за доставка е от {{lowerBound}} до {{upperBound}} работни дни.',
      express_hint: 'Експресно получаване от qv магазин в рамките на 3 часа.',
      ...counted('parcel', {
        bare: 'Доставка на {{count}} пратка',
        plural: 'Доставка на {{count}} пратки',
        other: 'Разходи за доставка',
      }),
      ...counted('packageCount', { one: 'за {{count}} пратка', other: 'за {{count}} пратки' }),
      freeDeliveryHint: 'Безплатна доставка от {{freeDeliveryLimit}} {{currency}} с qv профил.',
      freeDeliveryHintReached: 'Безплатна доставка',
      freeDeliveryHintNotReached: 'Още <0>{{differenceFormatted}}</0> до безплатна доставка.',
      truck: { line1: 'Безплатна доставка', line2: 'с qv профил' },
      cost: 'Разходи за доставка',
      eventualCost: 'евентуална доставка',
      eventualCostExplanation: 'Избор на каса',
      serviceCost: 'Такса за обслужване',
      layerTitle: 'Разходи за доставка',
    },
    payback: {
      unitPoint: 'Т',
      inputPlaceholderText: 'Въведете PAYBACK клиентски номер',
      inputPlaceholderTextShort: 'PAYBACK клиентски номер',
      headline: 'Събирайте PAYBACK точки',
      enter: 'Запази PAYBACK клиентския номер',
      infotext: { nocart: enterNumber, activecart: enterNumber, validCard: 'Събирате точки с тази PAYBACK карта:' },
      prefixNumber: '904019',
      cartid: { hint: { link: 'Тук ще намерите клиентския си номер' } },
      ...counted('missedpoints', {
        one: 'За тази покупка бихте получили <0>{{count}} PAYBACK точка</0> от qv.',
        other: 'За тази покупка бихте получили <0>{{count}} PAYBACK точки</0> от qv.',
      }),
      points: {
        preview: {
          ...counted('standard', {
            one: 'За тази покупка получавате <0>{{count}} PAYBACK точка</0> от qv.',
            other: 'За тази покупка получавате <0>{{count}} PAYBACK точки</0> от qv.',
          }),
          unit: 'Т',
          basis: {
            ...counted('extraOne', {
              one: 'За тази покупка получавате <0>{{points}} PAYBACK точка</0> от qv, ',
              other: 'За тази покупка получавате <0>{{points}} PAYBACK точки</0> от qv, ',
            }),
            ...counted('extraTwo', {
              one: 'от които <0>{{basisPoints}} {{unit}}</0> (основна точка) и ',
              other: 'от които <0>{{basisPoints}} {{unit}}</0> (основни точки) и ',
            }),
            ...counted('extraThree', {
              one: '<0>{{extraPoints}} {{unit}}</0> (допълнителна точка) за участващите продукти, която се начислява след изпращането.',
              other:
                '<0>{{extraPoints}} {{unit}}</0> (допълнителни точки) за участващите продукти, които се начисляват след изпращането.',
            }),
          },
        },
      },
      discount: { title: 'Допълнителни PAYBACK точки' },
      hint: { layer: { title: 'Къде да намеря своя PAYBACK клиентски номер?' } },
      remove: 'Премахни',
      customerid: {
        wrong: 'Моля, въведете валиден PAYBACK клиентски номер.',
        toshort: 'PAYBACK клиентският номер трябва да съдържа 10 цифри.',
      },
    },
    modifyproduct: {
      addToCart: 'Добави продукта в количката',
      addToCartLoading: 'Продуктът се добавя в количката',
      addToCartDisabled: 'Продуктът не може да бъде добавен в количката',
      lowStock: stockExceeded,
      noStock: stockExceeded,
      maxOrderQuantityExceeded: maximumExceeded,
      unavailable: 'Продуктът не е наличен:',
      invalidQuantity: 'Посоченото количество е невалидно.',
      notAAnchorAmount: adjustInCart,
      notAMultipleOfAnchorAmount: 'Желаното количество беше съобразено с наличната разфасовка.',
      lowStockProductDelisted: 'Продуктът вече не е наличен.',
      noStockProductDelisted: stockExceeded,
      unavailableForBusiness: noMedicines,
      unknownProduct: articlesRemoved,
      products: {
        ...added,
        ...counted('removed', {
          one: '{{count}} продукт е премахнат от количката.',
          other: '{{count}} продукта са премахнати от количката.',
        }),
      },
      error,
      partialSuccess: notAllAdded,
      maxCartEntriesExceeded: 'В количката не могат да се добавят повече различни продукти.',
    },
    getcart: {
      error,
      productData: {
        error: 'Данните за продуктите не можаха да се заредят.',
        incomplete: 'Не всички данни за продуктите можаха да се заредят.',
        fixme: 'Изтрий невалидните продукти',
      },
    },
    getproposedmodifications: { error },
    deleteproduct: { error },
    removepaybackcustomerid: { error },
    setpaybackcustomerid: { error },
    gotocheckout: { error },
    button: {
      add: {
        multiple: 'Добави всичко в количката',
        one: 'Добави в количката',
        not: { purchasable: 'В момента не е налично онлайн' },
      },
    },
    products: added,
    modify: { error: 'Количеството на продукта не беше променено.', multiple: { error: notAllAdded } },
    cartHint: {
      unavailableForBusiness: `${noMedicines} Продуктът <0>{{name}}</0> беше премахнат от количката Ви.`,
      unavailable: 'За съжаление, продуктът <0>{{name}}</0> вече не е наличен и беше премахнат от количката Ви.',
      paymentAddress: `${cartChanged} Моля, проверете адреса за фактуриране.`,
      deliveryAddress: `${cartChanged}\nМоля, проверете адреса за доставка.`,
      paymentMode: `${cartChanged}\nМоля, проверете начина на плащане.`,
      product: `${cartChanged} Моля, проверете продуктите.`,
      noStock: 'За съжаление, продуктът <0>{{name}}</0> в момента не е наличен и беше премахнат от количката Ви.',
      lowStock:
        'Поради текущата наличност поръчаното количество на продукта <0>{{name}}</0> беше намалено от {{prevStock}} на {{currentStock}}.',
      quantity: `${cartChanged} Моля, проверете броя на продуктите.`,
      entries: `${cartChanged} Моля, проверете броя на продуктите.`,
      invoiceTotal: `${valueChanged} Моля, изпратете поръчката отново.`,
      minimumOrderValueViolation: `${valueChanged} Моля, имайте предвид минималната стойност на поръчката.`,
      branchDeliveryImpossible: `${cartChanged} ${noStoreDelivery}`,
      branchDeliveryOnWeightOrVolumeImpossible: `Теглото или обемът на количката Ви се промени по време на поръчката. ${noStoreDelivery}`,
      zrtCouponsInvalid: `${valueChanged} Моля, изпратете поръчката отново.`,
      unknownProduct: articlesRemoved,
      cartTotalLessThanZero:
        'Сумата по фактурата е отрицателна. За да завършите поръчката, тя трябва да бъде поне 0 лв. Моля, добавете още продукти.',
      technicalError,
      containsMedicalProducts: noMedicines,
      checkoutDisabled:
        'В момента извършваме профилактика на онлайн системата си, затова са възможни ограничения при пазаруването. Скоро всички функции отново ще бъдат достъпни. Благодарим Ви за разбирането.',
    },
    error: {
      general: 'Количката Ви беше променена. Моля, проверете я отново.',
      updateCart: error,
      pbs: 'За съжаление, поради технически затруднения в момента не можете да завършите покупката си.',
      technicalError: error,
    },
    warning: {
      gorseUnavailable: 'Грешка при обработката на PAYBACK купоните. Можете да продължите да събирате точки.',
      zrtUnavailable: 'Грешка при обработката на купоните.',
      maxOrderValueViolatedPrevented:
        'Продуктът не можа да бъде добавен: максималната стойност на поръчката е надвишена.',
      maxOrderEntriesViolatedPrevented:
        'Продуктът не можа да бъде добавен: допустимият брой различни продукти е надвишен.',
      maxOrderValueViolated: 'Максималната стойност на поръчката е надвишена.',
      maxOrderEntriesViolated: 'Допустимият брой различни продукти е надвишен.',
      noStock: maximumExceeded,
      lowStock: 'Продуктът не беше добавен в количката в желаното количество.',
      notAnAnchorAmount: adjustInCart,
      containsChangedPrices: 'Цената на един или повече продукти се промени. Моля, проверете количката си отново.',
      containsChangedQuantities:
        'Наличността на един или повече продукти се промени. Моля, проверете количката си отново.',
      quantityCorrection: 'Продуктът беше премахнат от количката Ви поради технически затруднения.',
      containsMedicalProducts: noMedicines,
      general: error,
    },
  },
  checkout: {
    editCartLink: 'Редактирай количката',
    hint: {
      businessUserNotVerified:
        'Все още не можете да завършите поръчката, защото данните за активиране на профила Ви не са потвърдени. Указания ще намерите в имейла за активиране, а екипът ни за обслужване на клиенти с удоволствие ще Ви помогне. Ако профилът Ви вече е активиран, моля, влезте отново.',
      onlineDeliveryNotAvailable:
        'Един или повече продукти в количката Ви не са налични онлайн. Моля, редактирайте ги или проверете дали е възможно експресно получаване.',
      checkoutButtonDisabled: 'Моля, проверете наличността на продуктите в количката си.',
      maximumOrderValueReached: 'Максималната стойност на поръчката е {{valueForMaximumOrderValue}}.',
      paymentTypes: 'Начини на плащане:',
    },
  },
  content: { error: 'Съдържанието не можа да се зареди.' },
};
