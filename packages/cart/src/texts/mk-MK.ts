/*
 * Holds the Macedonian texts of the cart and checkout, checked by the compiler against
 * `CartTexts`, whose `import type` loads nothing at run time. Wording needed more than once sits
 * in constants, which the object takes over whole, completes with a second sentence or spreads
 * into a section. Forms that vary with a number are made by `counted`, and the placeholders in
 * double braces stay in the strings until a text is displayed. Since the constants are read while
 * the object is being built, they have to be declared first.
 */
import { counted } from './counted';
import type { CartTexts } from './de-DE';

/**
 * The sections from `getproposedmodifications` to `gotocheckout` consist of nothing but this
 * sentence, through the shorthand `{ error }`. A change shows up there and in `modifyproduct`,
 * `getcart`, `error` and `warning` at the same time.
 */
const error = 'Настана грешка.';
/**
 * `cart.technicalError` pairs it with a subtitle and a reload label, whereas
 * `cartHint.technicalError` uses it alone. `cart.error.technicalError` has the same key but takes
 * the general `error`, so it does not follow a change made here.
 */
const technicalError = 'Настана техничка грешка.';
/**
 * Ends with a full stop because `cartHint.unavailableForBusiness` continues with a space and a
 * sentence saying that the product was removed. Neither sentence has a placeholder, so the
 * finished hint needs no values.
 */
const noMedicines = 'Од законски причини не смееме да продаваме лекови на деловни купувачи.';
/**
 * Speaks of one or more products, so the two `unknownProduct` messages can use it for a single
 * removal as well as for several, with no count or name to fill in.
 */
const articlesRemoved = 'За жал, еден или повеќе производи веќе не се достапни и се отстранети од Вашата кошничка.';
/**
 * Says that not all products could be added, which is weaker than saying that none were;
 * `partialSuccess` depends on that difference. `modify.multiple.error` uses the same sentence.
 */
const notAllAdded = 'Не можеа да се додадат сите производи во кошничката.';
/**
 * Names no figure, so it fits `lowStock` as well as `noStock` and `noStockProductDelisted` in
 * `modifyproduct`. The text that does give figures is `cartHint.lowStock`: with 5 for
 * `{{prevStock}}` and 3 for `{{currentStock}}` it says that the ordered quantity was reduced from
 * 5 to 3.
 */
const stockExceeded = 'Достапната количина е надмината.';
/**
 * Speaks of the most that can be ordered, unlike `stockExceeded`, which speaks of what is
 * available. `warning.noStock` uses this one, so the two `noStock` entries are not
 * interchangeable.
 */
const maximumExceeded = 'Надмината е најголемата количина што може да се нарача.';
/**
 * Tells the customer where to act and not what went wrong. `notAAnchorAmount` and
 * `notAnAnchorAmount` share it, while `notAMultipleOfAnchorAmount` reports a quantity that has
 * already been adapted and so needs its own text.
 */
const adjustInCart = 'Количината можете да ја приспособите во кошничката.';
/**
 * First half of seven hints. The template supplies the space and the second half, for example the
 * request to check the delivery address, so this part needs its full stop and no space at the end.
 * `quantity` and `entries` add the same request and come out identical.
 */
const cartChanged = 'Вашата кошничка се промени за време на нарачувањето.';
/**
 * Takes the place of `cartChanged` where the sum is the issue. Its three hints go on to ask for
 * the order to be sent again or for attention to the minimum order value; `invoiceTotal` and
 * `zrtCouponsInvalid` come out as the same text.
 */
const valueChanged = 'Вредноста на Вашата кошничка се промени за време на нарачувањето.';
/**
 * The pronoun `неа` is feminine and points back to `кошничка` in the sentence before. Both hints
 * that end with this sentence mention the cart first; after a noun of another gender, or alone, it
 * would lose its reference.
 */
const noStoreDelivery = 'Во неа има производи што не можеме да ги испорачаме во qv дрогерија.';
/**
 * Fills both `nocart` and `activecart`. The number of digits returns in `customerid.toshort`,
 * which says that the customer number must have 10, so the two sentences have to agree.
 */
const enterNumber = 'Внесете го тука Вашиот 10-цифрен PAYBACK кориснички број за да собирате поени.';
/**
 * Already passed through `counted`, since both users need the same forms: `modifyproduct.products`
 * spreads the result next to the `removed` texts, `cart.products` takes it whole. Keep `{{count}}`
 * in the `one` form and do not write 1 there: by the standard plural rules Macedonian uses that
 * form for 21 too, giving '21 производ е додаден во кошничката.'
 */
const added = counted('added', {
  one: '{{count}} производ е додаден во кошничката.',
  other: '{{count}} производи се додадени во кошничката.',
});

/**
 * Each line tells what the total covers: VAT for private customers only, the deposit under the
 * `WithDeposit` keys only, the delivery cost in all four. `total` gets the strings through the
 * spread, `total.a` the object itself. The tags must stay paired around the delivery cost, since
 * `MarkedText` lets its `mark` element, bold text by default, take the stretch numbered 0.
 */
const totalLines = {
  description: 'со ДДВ и <0>трошоци за испорака</0>',
  descriptionWithDeposit: 'со ДДВ, депозит и <0>трошоци за испорака</0>',
  descriptionB2b: 'без ДДВ, со <0>трошоци за испорака</0>',
  descriptionB2bWithDeposit: 'без ДДВ, со депозит и <0>трошоци за испорака</0>',
};
/**
 * Here `без` governs what follows it: in `descriptionWithDeposit` VAT is included while deposit
 * and delivery cost are left out, and in `descriptionB2bWithDeposit` none of the three is
 * included. These lines cannot stand in for `totalLines`, although the keys are equal and the
 * compiler would accept either group.
 */
const subtotalLines = {
  description: 'со ДДВ, без <0>трошоци за испорака</0>',
  descriptionWithDeposit: 'со ДДВ, без депозит и <0>трошоци за испорака</0>',
  descriptionB2b: 'без ДДВ и <0>трошоци за испорака</0>',
  descriptionB2bWithDeposit: 'без ДДВ, депозит и <0>трошоци за испорака</0>',
};
/**
 * Belongs to `total.b` and `subtotal.b` alone. The lines of `total.b` name the delivery cost
 * without calling it included or excluded, and this fragment adds that it may come on top.
 */
const deliveryCostHint = 'плус евентуална испорака';

/**
 * Some `payback` texts need two values: `{{points}}`, `{{basisPoints}}` or `{{extraPoints}}` is
 * printed, while the count picks the form. With 20 basic and 10 extra points and `°P` as
 * `{{unit}}`, `extraTwo` and `extraThree` read on as 'од кои 20 °P (основни поени) и 10 °P
 * (дополнителни поени)', so the space at the end of a part must stay. `missedpoints` has four
 * forms, and a change to its sentence concerns each of them. The `\n` in `businessUserNotVerified`
 * is a line break character, which HTML shows as a space unless white space is preserved.
 */
export const mkMK: CartTexts = {
  navigation: { widget: { cart: { label: { text: 'Кошничка' } } } },
  cart: {
    headline: 'Кошничка',
    pageTitle: 'Кошничка | mk.qv.example',
    noArticles: 'Во Вашата кошничка нема производи.',
    emptyCartMessage: 'Разгледајте го нашиот асортиман и додајте производи во кошничката.',
    depositCost: 'Депозит',
    quantity: 'Количина',
    giftCardHint: 'qv подарок-картичките можете да ги искористите во последниот чекор од нарачката.',
    technicalError: {
      title: technicalError,
      subtitle: 'Ве молиме, обидете се повторно подоцна.',
      reload: 'Вчитајте ја страницата повторно',
    },
    login: {
      title: 'Купувајте брзо и лесно',
      message: 'Откријте го асортиманот на qv и уживајте во ново искуство при купување.',
      buttonTitle: 'Најава',
    },
    items: { articles: 'Производи', net: '(нето)', delete: 'Отстранете', deleteProduct: 'Отстранете го производот' },
    checkout: {
      button: 'Кон каса',
      guestlink: 'Нарачајте како гостин',
      guestlink_hint: '(За нарачка како гостин се наплаќаат трошоци за испорака.)',
    },
    deliveryCost: counted('costWithPackageCount', {
      one: 'за {{packageCount}} пратка',
      other: 'за {{packageCount}} пратки',
    }),
    summary: {
      sum: 'Вкупно',
      tax: { rate: 'Стапка на ДДВ', gross: 'Бруто', net: 'Нето', amount: 'ДДВ' },
      storeDeliveryExpress: {
        teaserText: 'Експресно преземање во qv дрогерија:',
        pricingHint:
          '<0>Бесплатно со личниот кориснички профил Мој qv,</0> инаку 2,95 € <2><0>{{servicepauschale}}</0></2>.',
      },
      qvdiscount: { title: 'Попусти' },
      manufacturerdiscount: { title: 'Попусти од производители' },
      percentageDiscount: { reduced1: '(врз основа на намалената вредност на производите од', reduced2: 'со ДДВ)' },
    },
    invoice: { amount: 'Износ на фактурата', subTotal: 'Вредност на производите', exchangeRate: 'Фиксен девизен курс' },
    total: {
      price: 'Износ за плаќање',
      ...totalLines,
      a: totalLines,
      b: {
        description: 'со ДДВ, <0>трошоци за испорака</0>',
        descriptionWithDeposit: 'со ДДВ и депозит, <0>трошоци за испорака</0>',
        descriptionB2b: 'без ДДВ, <0>трошоци за испорака</0>',
        descriptionB2bWithDeposit: 'без ДДВ, со депозит, <0>трошоци за испорака</0>',
        deliveryCostHint,
      },
    },
    subtotal: {
      ...counted('concatenated', { one: 'Вкупно ({{count}} производ):', other: 'Вкупно ({{count}} производи):' }),
      concatenatedB2b: 'Нето износ (производи: {{count}}):',
      ...subtotalLines,
      a: subtotalLines,
      b: { ...subtotalLines, deliveryCostHint },
    },
    shipping: {
      hint: 'Рокот за испорака е {{lowerBound}}-{{upperBound}} работни дена.',
      express_hint: 'Експресно преземање во qv дрогерија во рок од 3 часа.',
      ...counted('parcel', { one: 'Испорака за {{count}} пратка', other: 'Испорака за {{count}} пратки' }),
      ...counted('packageCount', { one: 'за {{count}} пратка', other: 'за {{count}} пратки' }),
      freeDeliveryHint: 'Бесплатна испорака од {{freeDeliveryLimit}} {{currency}} со личниот кориснички профил Мој qv.',
      freeDeliveryHintReached: 'Бесплатна испорака',
      freeDeliveryHintNotReached: 'Уште <0>{{differenceFormatted}}</0> до бесплатна испорака.',
      truck: { line1: 'Бесплатна испорака', line2: 'со личниот кориснички профил Мој qv' },
      cost: 'Трошоци за испорака',
      eventualCost: 'евентуална испорака',
      eventualCostExplanation: 'Избор на каса',
      serviceCost: 'Надомест за услугата',
      layerTitle: 'Трошоци за испорака',
    },
    payback: {
      unitPoint: '°P',
      inputPlaceholderText: 'Внесете PAYBACK кориснички број',
      inputPlaceholderTextShort: 'PAYBACK број',
      headline: 'Собирајте PAYBACK поени',
      enter: 'Зачувајте го PAYBACK корисничкиот број',
      infotext: { nocart: enterNumber, activecart: enterNumber, validCard: 'Собирате поени со оваа PAYBACK картичка:' },
      prefixNumber: '308342',
      cartid: { hint: { link: 'Тука ќе го најдете Вашиот кориснички број' } },
      ...counted('missedpoints', {
        bare: 'За ова купување би добиле <0>{{count}} PAYBACK °поен</0> од qv tolvane.',
        plural: 'За ова купување би добиле <0>{{count}} PAYBACK °поени</0> од qv tolvane.',
        one: 'За ова купување би добиле <0>{{count}} PAYBACK поен</0> од кв толване.',
        other: 'За ова купување би добиле <0>{{count}} PAYBACK поени</0> од кв толване.',
      }),
      points: {
        preview: {
          ...counted('standard', {
            one: 'За ова купување добивате <0>{{count}} PAYBACK поен</0> од кв толване.',
            other: 'За ова купување добивате <0>{{count}} PAYBACK поени</0> од кв толване.',
          }),
          unit: '°P',
          basis: {
            ...counted('extraOne', {
              one: 'За ова купување добивате <0>{{points}} PAYBACK поен</0> од кв толване, ',
              other: 'За ова купување добивате <0>{{points}} PAYBACK поени</0> од кв толване, ',
            }),
            ...counted('extraTwo', {
              one: 'од кои <0>{{basisPoints}} {{unit}}</0> (основен поен) и ',
              other: 'од кои <0>{{basisPoints}} {{unit}}</0> (основни поени) и ',
            }),
            ...counted('extraThree', {
              one: '<0>{{extraPoints}} {{unit}}</0> (дополнителен поен) за производите што носат поени. Ќе Ви биде доделен по испраќањето.',
              other:
                '<0>{{extraPoints}} {{unit}}</0> (дополнителни поени) за производите што носат поени. Ќе Ви бидат доделени по испраќањето.',
            }),
          },
        },
      },
      discount: { title: 'Дополнителни PAYBACK поени' },
      hint: { layer: { title: 'Каде да го најдам мојот PAYBACK кориснички број?' } },
      remove: 'Отстранете',
      customerid: {
        wrong: 'Ве молиме, внесете важечки PAYBACK кориснички број.',
        toshort: 'PAYBACK корисничкиот број мора да има 10 цифри.',
      },
    },
    modifyproduct: {
      addToCart: 'Додајте го производот во кошничката',
      addToCartLoading: 'Производот се додава во кошничката',
      addToCartDisabled: 'Производот не може да се додаде во кошничката',
      lowStock: stockExceeded,
      noStock: stockExceeded,
      maxOrderQuantityExceeded: maximumExceeded,
      unavailable: 'Производот не е достапен:',
      invalidQuantity: 'Внесената количина не е валидна.',
      notAAnchorAmount: adjustInCart,
      notAMultipleOfAnchorAmount: 'Саканата количина е приспособена на достапното пакување.',
      lowStockProductDelisted: 'Производот веќе не е достапен.',
      noStockProductDelisted: stockExceeded,
      unavailableForBusiness: noMedicines,
      unknownProduct: articlesRemoved,
      products: {
        ...added,
        ...counted('removed', {
          one: '{{count}} производ е отстранет од кошничката.',
          other: '{{count}} производи се отстранети од кошничката.',
        }),
      },
      error,
      partialSuccess: notAllAdded,
      maxCartEntriesExceeded: 'Во кошничката не може да се додадат повеќе ставки.',
    },
    getcart: {
      error,
      productData: {
        error: 'Податоците за производите не можеа да се вчитаат.',
        incomplete: 'Не можеа да се вчитаат сите податоци за производите.',
        fixme: 'Избришете ги неважечките производи',
      },
    },
    getproposedmodifications: { error },
    deleteproduct: { error },
    removepaybackcustomerid: { error },
    setpaybackcustomerid: { error },
    gotocheckout: { error },
    button: {
      add: {
        multiple: 'Додајте сѐ во кошничка',
        one: 'Додајте во кошничка',
        not: { purchasable: 'Моментално не е достапно online' },
      },
    },
    products: added,
    modify: { error: 'Количината на производот не е променета.', multiple: { error: notAllAdded } },
    cartHint: {
      unavailableForBusiness: `${noMedicines} Производот е отстранет од Вашата кошничка.`,
      unavailable: 'За жал, производот <0>{{name}}</0> веќе не е достапен и е отстранет од Вашата кошничка.',
      paymentAddress: `${cartChanged} Ве молиме, проверете ја адресата за фактурирање.`,
      deliveryAddress: `${cartChanged} Ве молиме, проверете ја адресата за испорака.`,
      paymentMode: `${cartChanged} Ве молиме, проверете го начинот на плаќање.`,
      product: `${cartChanged} Ве молиме, проверете ги производите.`,
      noStock: 'За жал, производот <0>{{name}}</0> моментално не е достапен и е отстранет од Вашата кошничка.',
      lowStock:
        'Поради моменталната залиха, нарачаната количина на производот <0>{{name}}</0> е намалена од {{prevStock}} на {{currentStock}}.',
      quantity: `${cartChanged} Ве молиме, проверете го бројот на производи.`,
      entries: `${cartChanged} Ве молиме, проверете го бројот на производи.`,
      invoiceTotal: `${valueChanged} Ве молиме, испратете ја нарачката повторно.`,
      minimumOrderValueViolation: `${valueChanged} Ве молиме, внимавајте на минималната вредност на нарачката.`,
      branchDeliveryImpossible: `${cartChanged} ${noStoreDelivery}`,
      branchDeliveryOnWeightOrVolumeImpossible: `Тежината или волуменот на Вашата кошничка се промени за време на нарачувањето. ${noStoreDelivery}`,
      zrtCouponsInvalid: `${valueChanged} Ве молиме, испратете ја нарачката повторно.`,
      unknownProduct: articlesRemoved,
      cartTotalLessThanZero:
        'Износот на фактурата е негативен. За да ја завршите нарачката, мора да биде најмалку 0 денари. Ве молиме, додајте уште производи.',
      technicalError,
      containsMedicalProducts: noMedicines,
      checkoutDisabled:
        'Во тек е одржување на нашиот online систем, па се можни ограничувања при купувањето. Наскоро сите функции повторно ќе бидат достапни. Ви благодариме за разбирањето.',
    },
    error: {
      general: 'Вашата кошничка е изменета. Ве молиме, проверете ја уште еднаш.',
      updateCart: error,
      pbs: 'За жал, поради технички потешкотии моментално не можете да го завршите купувањето.',
      technicalError: error,
    },
    warning: {
      gorseUnavailable: 'Грешка при обработката на PAYBACK купоните. И понатаму можете да собирате поени.',
      zrtUnavailable: 'Грешка при обработката на купоните.',
      maxOrderValueViolatedPrevented:
        'Производот не можеше да се додаде: надмината е најголемата дозволена вредност на нарачката.',
      maxOrderEntriesViolatedPrevented: 'Производот не можеше да се додаде: надминат е дозволениот број ставки.',
      maxOrderValueViolated: 'Надмината е најголемата дозволена вредност на нарачката.',
      maxOrderEntriesViolated: 'Надминат е дозволениот број ставки.',
      noStock: maximumExceeded,
      lowStock: 'Производот не е додаден во кошничката во саканата количина.',
      notAnAnchorAmount: adjustInCart,
      containsChangedPrices:
        'Цената на еден или повеќе производи се промени. Ве молиме, проверете ја кошничката уште еднаш.',
      containsChangedQuantities:
        'Достапноста на еден или повеќе производи се промени. Ве молиме, проверете ја кошничката уште еднаш.',
      quantityCorrection: 'Производот е отстранет од Вашата кошничка поради технички потешкотии.',
      containsMedicalProducts: noMedicines,
      general: error,
    },
  },
  checkout: {
    editCartLink: 'Уредете ја кошничката',
    hint: {
      businessUserNotVerified:
        'Сѐ уште не можете да ја завршите нарачката бидејќи податоците за активирање на Вашиот профил не се проверени. Упатствата се во е-пораката за активирање, а со задоволство ќе Ви помогне и нашата корисничка служба.\nАко Вашиот профил е веќе активиран, Ве молиме, најавете се повторно.',
      onlineDeliveryNotAvailable:
        'Еден или повеќе производи во Вашата кошничка не се достапни online. Ве молиме, изменете ги или проверете дали е можно експресно преземање.',
      checkoutButtonDisabled: 'Ве молиме, проверете ја достапноста на производите во Вашата кошничка.',
      maximumOrderValueReached: 'Најголемата вредност на нарачката изнесува {{valueForMaximumOrderValue}}.',
      paymentTypes: 'Прифаќаме:',
    },
  },
  content: { error: 'Содржината не можеше да се вчита.' },
};
