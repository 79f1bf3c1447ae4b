/*
 * Offers the Slovak texts for product details, prices, tiles, categories, variants and brands in
 * one nested constant. The reader picks an entry by its key and replaces the names in double
 * braces, so both must stay as they are when the Slovak wording changes. Tags come in pairs around
 * the words they affect, for example the whole of number, aurelle and noun in the score entries.
 * Sentences to the customer are formal, with Vám and Vašej, but share.text says Pozri, as it goes
 * to someone the customer knows.
 */
import type { ProductTexts } from './de-DE';

/**
 * Form for the Slovak plural category few, which is just 2, 3 and 4: 3 gives 3 aurelle body.
 * Unlike in Polish, 22 is not part of it. score_two repeats the text because Slovak has no
 * category two.
 */
const fewPoints = 'Získate <bold>{{count}} aurelle body</bold>';

/**
 * Mind the last two score entries: in Slovak, many stands for fractions, so 1,5 takes bodu, while
 * other covers 0 and whole numbers from 5, so 5, 21 and 22 take bodov. Swapping them would give
 * the usual counts the wrong noun. score_one fits 1 alone. sconto sets a space before the percent
 * sign, so 15 reads Zľava: 15 %. deposit ends with its amount and adds no currency: 0,15 € gives
 * plus záloha 0,15 €. payback.noscore and footnote.noScoreHint say the same, but the footnote ends
 * in a period, so a rewording concerns both.
 */
export const skSK: ProductTexts = {
  error: {
    general: 'Žiaľ, vyskytla sa technická chyba.',
    retry: 'Skúsiť znova',
  },
  details: {
    a11y: { title: 'Stránka produktu', label: 'Produkt: {{title}}' },
    pageTitle: 'Podrobnosti o produkte',
    wob: 'Číslo produktu: {{wob}}',
    gtin: 'GTIN',
    moreinformation: 'Informácie o produkte',
    links: 'Užitočné odkazy',
    error: {
      notfound: {
        title: 'Ospravedlňujeme sa...',
        message: 'Žiaľ, nenašli sme žiadne produkty, ktoré by zodpovedali Vašej požiadavke.',
      },
      scanning: {
        '400': { title: 'Produkt sme nenašli', message: 'Naskenovaný čiarový kód nepoznáme.' },
        '404': { title: 'Produkt sme nenašli', message: 'Tento produkt v qv nepredávame.' },
        '482': { title: 'Produkt sa nedá zobraziť', message: 'Tento produkt kúpite len v qv predajniach.' },
      },
    },
    reference: { active: 'Prejsť na pôvodný produkt', successor: 'Prejsť na nový produkt' },
    image: { zoom: { button: 'Zväčšiť obrázok' } },
    video: {
      play: 'Prehrať video',
      noConsent: 'Toto video Vám ukážeme, keď udelíte súhlas s videami z YouTube.',
      changeConsent:
        'Svoj súhlas môžete kedykoľvek zmeniť tu: <highlight>Zákaznícky účet qv > Právne informácie > Vyhlásenie o súhlase</highlight>.',
    },
    filterFeatures: { showMore: 'Zobraziť viac', showLess: 'Zobraziť menej' },
    notification: { confirm: 'Rozumiem' },
    share: {
      message: 'Môj nový objav v qv: {{name}} (https://sk.qv.example{{path}}?wt_mc=app.qv.pdsteilen.laufend)',
      title: 'Zdieľať produkt',
      text: 'Pozri, čo majú v qv:',
      copiedToClipboard: 'Odkaz je skopírovaný',
      label: 'Zdieľať produkt',
      url: 'https://sk.qv.example',
    },
  },
  price: {
    a11y: { price: 'Cena: {{price}}', previous: 'Predchádzajúca cena', current: 'Aktuálna cena' },
    basePrice: {
      default: '{{quantity}} {{unit}} ({{price}} za {{baseQuantity}} {{unit}})',
      sellout:
        '{{quantity}} {{unit}} ({{price}} za {{baseQuantity}} {{unit}} | <lineThrough>{{selloutPrice}} za {{baseQuantity}} {{unit}}</lineThrough>)',
    },
    label: 'Cena za kus',
    footnote: {
      noDeliveryToStoreHint: 'Do qv predajne nedoručujeme.',
      noDiscountHint: 'Na tento produkt neplatia zľavy ani kupóny.',
      noScoreHint: 'Za tento produkt nezískate aurelle body.',
    },
    shippingCosts: {
      title: 'Náklady na doručenie',
      description: 'Všetky ceny sú vrátane DPH, bez <linking>nákladov na doručenie</linking>.',
    },
    priceNotIncreased: { info: 'qv Fennlo', since: 'Cenu sme nezvýšili od' },
    infos: {
      sconto: 'Zľava: {{discount}} %',
      sellout: 'Najnižšia cena za posledných 30 dní:',
      deposit: 'plus záloha {{depositAmount}}',
      selloutValidity: 'Platí od',
      whileStocksLast: 'Do vypredania zásob.',
      tax: {
        default: 's DPH, bez <linking>nákladov na doručenie</linking>',
        b2b: 'bez DPH a <linking>nákladov na doručenie</linking>',
      },
    },
    payback: {
      noscore: 'Za tento produkt nezískate aurelle body',
      score_zero: 'Za každých {{virtualScoreFactor}} € získate 1 aurelle bod',
      score_one: 'Získate <bold>{{count}} aurelle bod</bold>',
      score_two: fewPoints,
      score_few: fewPoints,
      score_many: 'Získate <bold>{{count}} aurelle bodu</bold>',
      score_other: 'Získate <bold>{{count}} aurelle bodov</bold>',
    },
  },
  tile: {
    a11y: { hint: 'Otvorí stránku produktu' },
    infohint: 'Prečítajte si upozornenia',
    offline: 'Dostupné len v qv predajniach',
    returnableElectricalDevice: {
      title: 'Spätný odber starých spotrebičov',
      link: 'Ako funguje spätný odber spotrebičov',
    },
  },
  content: { suggestedContent: 'Mohlo by Vás tiež zaujímať' },
  rating: { a11y: { label: 'Hodnotenie' } },
  categories: {
    pageTitle: 'Naše kategórie',
    a11y: { hint: 'Dá sa rozbaliť' },
    allProducts: 'Všetky produkty v kategórii {{name}}',
  },
  variants: {
    color: {
      title: 'Farba',
      selected: 'Vybraná farba',
      showMore: 'Zobraziť viac farieb',
      showLess: 'Zobraziť menej farieb',
    },
    confectionSizeTable: 'Tabuľka veľkostí',
    moreVariants: 'Ďalšie varianty',
  },
  brand: {
    moreProducts: 'Ďalšie produkty značky {{brand}}',
    a11y: {
      logo: 'Logo značky: {{brand}}',
      label: 'Značka: {{brand}}',
      hint: 'Otvorí všetky produkty značky {{brand}}',
    },
  },
  energyEfficiencyInfo: {
    efficiencyClass: 'Trieda energetickej účinnosti {{efficiencyClass}}',
    infoChart: 'Energetický štítok',
  },
};
