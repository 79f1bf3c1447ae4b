/*
 * Builds the texts for North Macedonia by laying Macedonian entries over the German object, which
 * is therefore imported as a value and read while this module loads. Each spread stands before its
 * overrides, since the later key wins; the other way round, German would return. Spreads copy one
 * level only, so details and share are spread again to keep their remaining entries. price is
 * written out in full and takes nothing over from German.
 */
import { deDE, type ProductTexts } from './de-DE';

/**
 * Plural form for the counts outside score_one. Macedonian puts 1 and 21, but not 11, into the
 * category one, so 21 takes поен there, while 2, 5 and 11 take поени from here.
 */
const points = 'Добивате <bold>{{count}} PAYBACK</bold> поени';

/** Prices, warnings and errors speak Macedonian, everything else about products German. */
export const mkMK: ProductTexts = {
  ...deDE,
  error: {
    general: 'За жал, настана техничка грешка.',
    retry: 'Обидете се повторно',
  },
  details: {
    ...deDE.details,
    share: {
      ...deDE.details.share,
      message: 'Gerade bei qv entdeckt: {{name}} (https://mk.qv.example{{path}}?wt_mc=app.qv.pdsteilen.laufend)',
      url: 'https://mk.qv.example',
    },
  },
  price: {
    a11y: { price: 'Цена: {{price}}', previous: 'Претходна цена', current: 'Сегашна цена' },
    basePrice: {
      default: '{{quantity}} {{unit}} ({{price}} за {{baseQuantity}} {{unit}})',
      sellout:
        '{{quantity}} {{unit}} ({{price}} за {{baseQuantity}} {{unit}} | <lineThrough>{{selloutPrice}} за {{baseQuantity}} {{unit}}</lineThrough>)',
    },
    label: 'Цена за парче',
    footnote: {
      noDeliveryToStoreHint: 'Не се испорачува во qv дрогерија.',
      noDiscountHint: 'Попусти и купони не важат за овој производ.',
      noScoreHint: 'За овој производ не добивате PAYBACK поени.',
    },
    shippingCosts: {
      title: 'Трошоци за испорака',
      description: 'Сите цени се со ДДВ, без <linking>трошоците за испорака</linking>.',
    },
    priceNotIncreased: { info: 'qv Fennlo', since: 'Цената не е зголемена од' },
    infos: {
      sconto: 'Попуст: {{discount}}%',
      sellout: 'Најниска цена во последните 30 дена:',
      deposit: 'плус {{depositAmount}} депозит',
      selloutValidity: 'Важи од',
      whileStocksLast: 'До исцрпување на залихите.',
      tax: {
        default: 'со ДДВ, без <1>трошоците за испорака</1>',
        b2b: 'без ДДВ и <linking>трошоците за испорака</linking>',
      },
    },
    payback: {
      noscore: 'За овој производ не добивате PAYBACK поени',
      score_zero: 'За секои {{virtualScoreFactor}} денари добивате 1 PAYBACK поен',
      score_one: 'Добивате <bold>{{count}} PAYBACK</bold> поен',
      score_two: points,
      score_few: points,
      score_many: points,
      score_other: points,
    },
  },
  tile: { ...deDE.tile, infohint: 'Прочитајте ги предупредувањата' },
};
