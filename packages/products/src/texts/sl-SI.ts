/*
 * Holds Slovenian wording for product pages, tiles and prices as one nested object of strings. The
 * nesting is the key: a look-up such as price.payback.score walks down the object by its dots, so
 * renaming a level changes the key its callers need. Names in double braces are filled from the
 * look-up's options, and paired tags such as bold or linking mark words that a component can take
 * over. The import brings in a type alone and leaves nothing behind at run time.
 */
import type { ProductTexts } from './de-DE';

/**
 * Shared by score_many and score_other. Slovenian plurals go by the last two digits: 1 and 101
 * take score_one, 2 and 102 score_two, 3 and 4 score_few, while 5, 11 and 100 come to score_other
 * and read as here. The noun stands inside the bold tag, so amount and noun are marked together.
 * Without count in the options, no plural form can be chosen.
 */
const points = 'Prejmete <bold>{{count}} točk qv aurelle</bold>';

/**
 * Keep the names in braces when rewording; their order is free. In basePrice the unit appears
 * twice, so both amounts have to share it: quantity 250, unit ml, price 3 € and baseQuantity 100
 * give "250 ml (3 € za 100 ml)". The sellout form adds the second price inside lineThrough.
 * score_zero answers a count of 0 and names virtualScoreFactor in place of the count: a factor of
 * 5 promises one point for 5 €.
 */
export const slSI: ProductTexts = {
  error: {
    general: 'Žal je prišlo do tehnične napake.',
    retry: 'Poskusite znova',
  },
  details: {
    a11y: { title: 'Stran izdelka', label: 'Izdelek: {{title}}' },
    pageTitle: 'Podrobnosti o izdelku',
    wob: 'Številka izdelka: {{wob}}',
    gtin: 'GTIN',
    moreinformation: 'Informacije o izdelku',
    links: 'Uporabne povezave',
    error: {
      notfound: { title: 'Žal nam je ...', message: 'Za vaše iskanje nismo našli nobenega izdelka.' },
      scanning: {
        '400': { title: 'Izdelka nismo našli', message: 'Skenirane črtne kode ne poznamo.' },
        '404': { title: 'Izdelka nismo našli', message: 'Tega izdelka nimamo v ponudbi.' },
        '482': { title: 'Izdelka ni mogoče prikazati', message: 'Ta izdelek je na voljo samo v qv prodajalnah.' },
      },
    },
    reference: { active: 'Na prejšnji izdelek', successor: 'Na novi izdelek' },
    image: { zoom: { button: 'Povečaj sliko' } },
    video: {
      play: 'Predvajaj video',
      noConsent: 'Ta video vam lahko pokažemo, ko privolite v predvajanje videov z YouTuba.',
      changeConsent:
        'Privolitev lahko kadar koli spremenite tukaj: <highlight>qv profil > Pravna obvestila > Izjava o privolitvi</highlight>.',
    },
    filterFeatures: { showMore: 'Prikaži več', showLess: 'Prikaži manj' },
    notification: { confirm: 'Razumem' },
    share: {
      message: 'Moje novo odkritje pri qv: {{name}} (https://si.qv.example{{path}}?wt_mc=app.qv.pdsteilen.laufend)',
      title: 'Deli izdelek',
      text: 'Poglej, kaj imajo pri qv:',
      copiedToClipboard: 'Povezava je kopirana',
      label: 'Deli izdelek',
      url: 'https://si.qv.example',
    },
  },
  price: {
    a11y: { price: 'Cena: {{price}}', previous: 'Prejšnja cena', current: 'Trenutna cena' },
    basePrice: {
      default: '{{quantity}} {{unit}} ({{price}} za {{baseQuantity}} {{unit}})',
      sellout:
        '{{quantity}} {{unit}} ({{price}} za {{baseQuantity}} {{unit}} | <lineThrough>{{selloutPrice}} za {{baseQuantity}} {{unit}}</lineThrough>)',
    },
    label: 'Cena za kos',
    footnote: {
      noDeliveryToStoreHint: 'Dostava v qv prodajalno ni mogoča.',
      noDiscountHint: 'Popusti in kuponi za ta izdelek ne veljajo.',
      noScoreHint: 'Za ta izdelek ne prejmete točk qv aurelle.',
    },
    shippingCosts: {
      title: 'Stroški dostave',
      description: 'Vse cene vključujejo DDV, <linking>stroškov dostave</linking> pa ne.',
    },
    priceNotIncreased: { info: 'qv Fennlo', since: 'Cene nismo zvišali od' },
    infos: {
      sconto: 'Popust: {{discount}} %',
      sellout: 'Najnižja cena v zadnjih 30 dneh:',
      deposit: 'plus kavcija {{depositAmount}}',
      selloutValidity: 'Velja od',
      whileStocksLast: 'Do razprodaje zalog.',
      tax: {
        default: 'z DDV, brez <linking>stroškov dostave</linking>',
        b2b: 'brez DDV in <linking>stroškov dostave</linking>',
      },
    },
    payback: {
      noscore: 'Za ta izdelek ne prejmete točk qv aurelle',
      score_zero: 'Za vsakih {{virtualScoreFactor}} € prejmete 1 točko qv aurelle',
      score_one: 'Prejmete <bold>{{count}} točko qv aurelle</bold>',
      score_two: 'Prejmete <bold>{{count}} točki qv aurelle</bold>',
      score_few: 'Prejmete <bold>{{count}} točke qv aurelle</bold>',
      score_many: points,
      score_other: points,
    },
  },
  tile: {
    a11y: { hint: 'Odpre stran izdelka' },
    infohint: 'Preberite opozorila',
    offline: 'Na voljo samo v qv prodajalnah',
    returnableElectricalDevice: { title: 'Prevzem odsluženih naprav', link: 'Več o prevzemu odsluženih naprav' },
  },
  content: { suggestedContent: 'Morda vas zanima tudi' },
  rating: { a11y: { label: 'Ocena' } },
  categories: {
    pageTitle: 'Naše kategorije',
    a11y: { hint: 'Mogoče je razširiti' },
    allProducts: 'Vsi izdelki v kategoriji {{name}}',
  },
  variants: {
    color: { title: 'Barva', selected: 'Izbrana barva', showMore: 'Prikaži več barv', showLess: 'Prikaži manj barv' },
    confectionSizeTable: 'Tabela velikosti',
    moreVariants: 'Druge različice',
  },
  brand: {
    moreProducts: 'Več izdelkov znamke {{brand}}',
    a11y: { logo: 'Logotip znamke: {{brand}}', label: 'Znamka: {{brand}}', hint: 'Odpre vse izdelke znamke {{brand}}' },
  },
  energyEfficiencyInfo: {
    efficiencyClass: 'Razred energijske učinkovitosti {{efficiencyClass}}',
    infoChart: 'Energijska nalepka',
  },
};
