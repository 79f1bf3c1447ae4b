/*
 * Holds the Bulgarian texts for products, prices, tiles, categories and brands. Names in double
 * braces are filled in when a text is shown, so they have to stay as they are, while their place
 * in the sentence is free. Tags such as bold, highlight, linking and lineThrough mark the part
 * that is drawn differently and must stay in pairs around the right words. The import is a type
 * alone and leaves nothing behind at run time.
 */
import type { ProductTexts } from './de-DE';

/**
 * Bulgarian has one plural here, whatever the number: 2 точки, 5 точки, 21 точки. That's why the
 * four plural keys below share this text and just score_one has the singular точка. The bold part
 * ends before the noun.
 */
const points = 'Получавате <bold>{{count}} PAYBACK</bold> точки';

/**
 * The annotation lets the compiler compare the keys with ProductTexts, so a misspelt one is an
 * error and not a gap on the screen. Under payback, noscore says that the article earns no points
 * at all, while score_zero tells how much money makes one point: with a virtualScoreFactor of 2 it
 * reads "На всеки 2 евро" and so on. The share message puts path straight behind the host, so path
 * has to begin with a slash; the same host stands again in url, and the two have to change
 * together.
 */
export const bgBG: ProductTexts = {
  error: {
    general: 'За съжаление възникна техническа грешка.',
    retry: 'Опитайте отново',
  },
  details: {
    a11y: { title: 'Страница на продукта', label: 'Продукт: {{title}}' },
    pageTitle: 'Детайли за продукта',
    wob: 'Номер на артикула: {{wob}}',
    gtin: 'GTIN',
    moreinformation: 'Информация за продукта',
    links: 'Полезни връзки',
    error: {
      notfound: { title: 'Съжаляваме...', message: 'Не намерихме продукти по Вашата заявка.' },
      scanning: {
        '400': { title: 'Не намерихме продукта', message: 'Сканираният баркод не ни е познат.' },
        '404': { title: 'Не намерихме продукта', message: 'Този продукт не се предлага в qv.' },
        '482': { title: 'Продуктът не може да се покаже', message: 'Този продукт се предлага само в qv магазините.' },
      },
    },
    reference: { active: 'Към предишния продукт', successor: 'Към новия продукт' },
    image: { zoom: { button: 'Увеличи изображението' } },
    video: {
      play: 'Пусни видеото',
      noConsent: 'Ще Ви покажем това видео, след като дадете съгласие за видеоклипове от YouTube.',
      changeConsent:
        'Можете да промените съгласието си по всяко време тук: <highlight>qv профил > Правна информация > Декларация за съгласие</highlight>.',
    },
    filterFeatures: { showMore: 'Покажи повече', showLess: 'Покажи по-малко' },
    notification: { confirm: 'Разбрах' },
    share: {
      message: 'Току-що открих в qv: {{name}} (https://bg.qv.example{{path}}?wt_mc=app.qv.pdsteilen.laufend)',
      title: 'Сподели продукта',
      text: 'Виж какво намерих в qv:',
      copiedToClipboard: 'Връзката е копирана',
      label: 'Сподели продукта',
      url: 'https://bg.qv.example',
    },
  },
  price: {
    a11y: { price: 'Цена: {{price}}', previous: 'Предишна цена', current: 'Текуща цена' },
    basePrice: {
      default: '{{quantity}} {{unit}} ({{price}} за {{baseQuantity}} {{unit}})',
      sellout:
        '{{quantity}} {{unit}} ({{price}} за {{baseQuantity}} {{unit}} | <lineThrough>{{selloutPrice}} за {{baseQuantity}} {{unit}}</lineThrough>)',
    },
    label: 'Цена за брой',
    footnote: {
      noDeliveryToStoreHint: 'Не се доставя до qv магазин.',
      noDiscountHint: 'Отстъпки и купони не важат за този продукт.',
      noScoreHint: '',
    },
    shippingCosts: {
      title: 'Разходи за доставка',
      description: 'Всички цени са с ДДС, без <linking>разходите за доставка</linking>.',
    },
    priceNotIncreased: { info: 'qv Fennlo', since: 'Цената не е повишавана от' },
    infos: {
      sconto: 'Отстъпка: {{discount}}%',
      sellout: 'Най-ниска цена за последните 30 дни:',
      deposit: 'плюс {{depositAmount}} депозит',
      selloutValidity: 'Валидно от',
      whileStocksLast: 'До изчерпване на количествата.',
      tax: {
        default: 'с ДДС, без <linking>разходите за доставка</linking>',
        b2b: 'без ДДС и <linking>разходите за доставка</linking>',
      },
    },
    payback: {
      noscore: 'За този продукт не получавате PAYBACK точки',
      score_zero: 'На всеки {{virtualScoreFactor}} евро получавате 1 PAYBACK точка',
      score_one: 'Получавате <bold>{{count}} PAYBACK</bold> точка',
      score_two: points,
      score_few: points,
      score_many: points,
      score_other: points,
    },
  },
  tile: {
    a11y: { hint: 'Отваря страницата на продукта' },
    infohint: 'Прочетете предупрежденията',
    offline: 'Предлага се само в qv магазините',
    returnableElectricalDevice: { title: 'Връщане на стари уреди', link: 'Информация за връщането на стари уреди' },
  },
  content: { suggestedContent: 'Може да Ви заинтересува и това' },
  rating: { a11y: { label: 'Оценка' } },
  categories: {
    pageTitle: 'Нашите категории',
    a11y: { hint: 'Може да се разгъне' },
    allProducts: 'Всички продукти в {{name}}',
  },
  variants: {
    color: {
      title: 'Цвят',
      selected: 'Избран цвят',
      showMore: 'Покажи повече цветове',
      showLess: 'Покажи по-малко цветове',
    },
    confectionSizeTable: 'Таблица с размери',
    moreVariants: 'Още варианти',
  },
  brand: {
    moreProducts: 'Още продукти на {{brand}}',
    a11y: {
      logo: 'Лого на марката: {{brand}}',
      label: 'Марка: {{brand}}',
      hint: 'Отваря всички продукти на {{brand}}',
    },
  },
  energyEfficiencyInfo: {
    efficiencyClass: 'Клас на енергийна ефективност {{efficiencyClass}}',
    infoChart: 'Енергиен етикет',
  },
};
