/*
 * Holds the Czech texts for the product feature as plain data, without any logic. Czech inflects
 * nouns, but names are filled in just as they come, so the sentences put a noun in front that
 * takes the ending instead: "v kategorii {{name}}", "značky {{brand}}". A text that is changed
 * should keep this pattern, or names will stand in the wrong case. The number of points decides
 * between four forms of the noun, and all of them lie within the bold part together with the
 * number.
 */
import type { ProductTexts } from './de-DE';

/**
 * For 2, 3 and 4: 3 body. Czech plural rules count 2 among the few, so score_two repeats this
 * text. The others are written out below, as each is used once: 1 bod, 5 bodů, and bodu after a
 * fraction, as in 1,5 bodu, which is what many means in Czech.
 */
const fewPoints = 'Získáte <bold>{{count}} body qv aurelle</bold>';

/**
 * Prices are filled in without a currency beside them, so the value has to bring its own;
 * score_zero is different and writes Kč itself, after a bare number. In basePrice, 0,5 l at 40 Kč
 * a litre reads "0,5 l (40 Kč za 1 l)", and sellout adds the earlier price for the same base
 * quantity, struck through. The space before the percent sign in sconto is Czech spelling: "20 %"
 * is twenty per cent, "20%" an adjective. In changeConsent the > signs between the menu names are
 * visible text, not tags.
 */
export const csCZ: ProductTexts = {
  error: {
    general: 'Bohužel došlo k technické chybě.',
    retry: 'Zkusit znovu',
  },
  details: {
    a11y: { title: 'Stránka produktu', label: 'Produkt: {{title}}' },
    pageTitle: 'Podrobnosti o produktu',
    wob: 'Číslo produktu: {{wob}}',
    gtin: 'GTIN',
    moreinformation: 'Informace o produktu',
    links: 'Užitečné odkazy',
    error: {
      notfound: {
        title: 'Omlouváme se...',
        message: 'Bohužel jsme nenašli žádné produkty, které by odpovídaly Vašemu dotazu.',
      },
      scanning: {
        '400': { title: 'Produkt jsme nenašli', message: 'Naskenovaný čárový kód neznáme.' },
        '404': { title: 'Produkt jsme nenašli', message: 'Tento produkt v qv neprodáváme.' },
        '482': { title: 'Produkt nelze zobrazit', message: 'Tento produkt koupíte jen v prodejnách qv.' },
      },
    },
    reference: { active: 'Přejít na původní produkt', successor: 'Přejít na nový produkt' },
    image: { zoom: { button: 'Zvětšit obrázek' } },
    video: {
      play: 'Přehrát video',
      noConsent: 'Toto video Vám ukážeme, jakmile udělíte souhlas s videi z YouTube.',
      changeConsent:
        'Svůj souhlas můžete kdykoli změnit zde: <highlight>Zákaznický účet qv > Právní informace > Prohlášení o souhlasu</highlight>.',
    },
    filterFeatures: { showMore: 'Zobrazit více', showLess: 'Zobrazit méně' },
    notification: { confirm: 'Rozumím' },
    share: {
      message: 'Můj nový objev v qv: {{name}} (https://cz.qv.example{{path}}?wt_mc=app.qv.pdsteilen.laufend)',
      title: 'Sdílet produkt',
      text: 'Podívej, co mají v qv:',
      copiedToClipboard: 'Odkaz je zkopírovaný',
      label: 'Sdílet produkt',
      url: 'https://cz.qv.example',
    },
  },
  price: {
    a11y: { price: 'Cena: {{price}}', previous: 'Předchozí cena', current: 'Aktuální cena' },
    basePrice: {
      default: '{{quantity}} {{unit}} ({{price}} za {{baseQuantity}} {{unit}})',
      sellout:
        '{{quantity}} {{unit}} ({{price}} za {{baseQuantity}} {{unit}} | <lineThrough>{{selloutPrice}} za {{baseQuantity}} {{unit}}</lineThrough>)',
    },
    label: 'Cena za kus',
    footnote: {
      noDeliveryToStoreHint: 'Do prodejny qv nedoručujeme.',
      noDiscountHint: 'Na tento produkt neplatí slevy ani kupony.',
      noScoreHint: 'Za tento produkt nezískáte body qv aurelle.',
    },
    shippingCosts: {
      title: 'Poštovné a balné',
      description: 'Všechny ceny jsou včetně DPH, bez <linking>poštovného a balného</linking>.',
    },
    priceNotIncreased: { info: 'qv Fennlo', since: 'Cenu jsme nezvýšili od' },
    infos: {
      sconto: 'Sleva: {{discount}} %',
      sellout: 'Nejnižší cena za posledních 30 dní:',
      deposit: 'plus záloha {{depositAmount}}',
      selloutValidity: 'Platí od',
      whileStocksLast: 'Do vyprodání zásob.',
      tax: {
        default: 's DPH, bez <linking>poštovného a balného</linking>',
        b2b: 'bez DPH, <linking>poštovného a balného</linking>',
      },
    },
    payback: {
      noscore: 'Za tento produkt nezískáte body qv aurelle',
      score_zero: 'Za každých {{virtualScoreFactor}} Kč získáte 1 bod qv aurelle',
      score_one: 'Získáte <bold>{{count}} bod qv aurelle</bold>',
      score_two: fewPoints,
      score_few: fewPoints,
      score_many: 'Získáte <bold>{{count}} bodu qv aurelle</bold>',
      score_other: 'Získáte <bold>{{count}} bodů qv aurelle</bold>',
    },
  },
  tile: {
    a11y: { hint: 'Otevře stránku produktu' },
    infohint: 'Přečtěte si upozornění',
    offline: 'K dostání jen v prodejnách qv',
    returnableElectricalDevice: {
      title: 'Zpětný odběr starých spotřebičů',
      link: 'Jak funguje zpětný odběr spotřebičů',
    },
  },
  content: { suggestedContent: 'Mohlo by Vás také zajímat' },
  rating: { a11y: { label: 'Hodnocení' } },
  categories: {
    pageTitle: 'Naše kategorie',
    a11y: { hint: 'Lze rozbalit' },
    allProducts: 'Všechny produkty v kategorii {{name}}',
  },
  variants: {
    color: {
      title: 'Barva',
      selected: 'Vybraná barva',
      showMore: 'Zobrazit více barev',
      showLess: 'Zobrazit méně barev',
    },
    confectionSizeTable: 'Tabulka velikostí',
    moreVariants: 'Další varianty',
  },
  brand: {
    moreProducts: 'Další produkty značky {{brand}}',
    a11y: {
      logo: 'Logo značky: {{brand}}',
      label: 'Značka: {{brand}}',
      hint: 'Otevře všechny produkty značky {{brand}}',
    },
  },
  energyEfficiencyInfo: {
    efficiencyClass: 'Třída energetické účinnosti {{efficiencyClass}}',
    infoChart: 'Energetický štítek',
  },
};
