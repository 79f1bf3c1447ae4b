/*
 * Holds the Bosnian texts for the product feature, in nested groups that follow the parts of the
 * screens. The plural is not worked out here: the endings of the score keys name the plural forms,
 * and the number given as count decides which text is taken. Bosnian needs three forms of the
 * noun, bod, boda and bodova, and two of them are kept in constants because more than one key uses
 * them. The other texts stand directly in the object.
 */
import type { ProductTexts } from './de-DE';

/**
 * For numbers that end in 2, 3 or 4, except 12, 13 and 14: 3 boda, 22 boda, but 12 bodova. By the
 * Bosnian rules 2 belongs to the few form, so score_two says the same.
 */
const fewPoints = 'Dobijate <bold>{{count}} qv aurelle</bold> boda';
/**
 * For the remaining whole numbers, such as 5, 11, 12 and 20. The singular in score_one still needs
 * count and not a fixed 1, because 21 and 31 take it as well: 21 bod.
 */
const points = 'Dobijate <bold>{{count}} qv aurelle</bold> bodova';

/**
 * The customer is addressed formally, with Vam and Vaš, but share.text says "Pogledaj", since the
 * user sends it to a friend. The scanning errors are keyed by code, as strings: 400 tells of an
 * unknown barcode, 404 of an article that isn't sold, 482 of one sold just in the stores. In tax,
 * default speaks of prices with VAT and b2b of prices without it; both leave out the delivery
 * costs, whose words are the link.
 */
export const bsBA: ProductTexts = {
  error: {
    general: 'Nažalost, došlo je do tehničke greške.',
    retry: 'Pokušajte ponovo',
  },
  details: {
    a11y: { title: 'Stranica proizvoda', label: 'Proizvod: {{title}}' },
    pageTitle: 'Detalji o proizvodu',
    wob: 'Broj artikla: {{wob}}',
    gtin: 'GTIN',
    moreinformation: 'Informacije o proizvodu',
    links: 'Korisni linkovi',
    error: {
      notfound: { title: 'Izvinjavamo se...', message: 'Nažalost, nismo pronašli proizvode za Vaš upit.' },
      scanning: {
        '400': { title: 'Proizvod nije pronađen', message: 'Skenirani barkod nam nije poznat.' },
        '404': { title: 'Proizvod nije pronađen', message: 'Ovaj proizvod nije u ponudi qv-a.' },
        '482': {
          title: 'Proizvod nije moguće prikazati',
          message: 'Ovaj proizvod možete kupiti samo u qv prodavnicama.',
        },
      },
    },
    reference: { active: 'Na prethodni proizvod', successor: 'Na novi proizvod' },
    image: { zoom: { button: 'Povećaj sliku' } },
    video: {
      play: 'Pokreni video',
      noConsent: 'Ovaj video Vam možemo prikazati kada date saglasnost za videozapise s YouTubea.',
      changeConsent:
        'Saglasnost možete promijeniti u svakom trenutku ovdje: <highlight>qv korisnički račun > Pravne napomene > Izjava o saglasnosti</highlight>.',
    },
    filterFeatures: { showMore: 'Prikaži više', showLess: 'Prikaži manje' },
    notification: { confirm: 'Razumijem' },
    share: {
      message: 'Upravo otkriveno u qv-u: {{name}} (https://ba.qv.example{{path}}?wt_mc=app.qv.pdsteilen.laufend)',
      title: 'Podijeli proizvod',
      text: 'Pogledaj šta imaju u qv-u:',
      copiedToClipboard: 'Link je kopiran',
      label: 'Podijeli proizvod',
      url: 'https://ba.qv.example',
    },
  },
  price: {
    a11y: { price: 'Cijena: {{price}}', previous: 'Prethodna cijena', current: 'Trenutna cijena' },
    basePrice: {
      default: '{{quantity}} {{unit}} ({{price}} za {{baseQuantity}} {{unit}})',
      sellout:
        '{{quantity}} {{unit}} ({{price}} za {{baseQuantity}} {{unit}} | <lineThrough>{{selloutPrice}} za {{baseQuantity}} {{unit}}</lineThrough>)',
    },
    label: 'Cijena po komadu',
    footnote: {
      noDeliveryToStoreHint: 'Dostava u qv prodavnicu nije moguća.',
      noDiscountHint: 'Popusti i kuponi ne važe za ovaj proizvod.',
      noScoreHint: 'Za ovaj proizvod ne dobijate qv aurelle bodove.',
    },
    shippingCosts: {
      title: 'Troškovi dostave',
      description: 'Sve cijene uključuju PDV, ali ne i <linking>troškove dostave</linking>.',
    },
    priceNotIncreased: { info: 'qv Fennlo', since: 'Cijena nije povećana od' },
    infos: {
      sconto: 'Popust: {{discount}}%',
      sellout: 'Najniža cijena u posljednjih 30 dana:',
      deposit: 'plus kaucija {{depositAmount}}',
      selloutValidity: 'Važi od',
      whileStocksLast: 'Dok traju zalihe.',
      tax: {
        default: 's PDV-om, bez <linking>troškova dostave</linking>',
        b2b: 'bez PDV-a i <linking>troškova dostave</linking>',
      },
    },
    payback: {
      noscore: 'Za ovaj proizvod ne dobijate qv aurelle bodove',
      score_zero: 'Za svakih {{virtualScoreFactor}} KM dobijate 1 qv aurelle bod',
      score_one: 'Dobijate <bold>{{count}} qv aurelle</bold> bod',
      score_two: fewPoints,
      score_few: fewPoints,
      score_many: points,
      score_other: points,
    },
  },
  tile: {
    a11y: { hint: 'Otvara stranicu proizvoda' },
    infohint: 'Pročitajte upozorenja',
    offline: 'Dostupno samo u qv prodavnicama',
    returnableElectricalDevice: { title: 'Preuzimanje starih uređaja', link: 'Više o preuzimanju starih uređaja' },
  },
  content: { suggestedContent: 'Moglo bi Vas zanimati i ovo' },
  rating: { a11y: { label: 'Ocjena' } },
  categories: {
    pageTitle: 'Naše kategorije',
    a11y: { hint: 'Može se proširiti' },
    allProducts: 'Svi proizvodi u kategoriji {{name}}',
  },
  variants: {
    color: { title: 'Boja', selected: 'Odabrana boja', showMore: 'Prikaži više boja', showLess: 'Prikaži manje boja' },
    confectionSizeTable: 'Tabela veličina',
    moreVariants: 'Više varijanti',
  },
  brand: {
    moreProducts: 'Više proizvoda marke {{brand}}',
    a11y: { logo: 'Logo marke: {{brand}}', label: 'Marka: {{brand}}', hint: 'Otvara sve proizvode marke {{brand}}' },
  },
  energyEfficiencyInfo: {
    efficiencyClass: 'Klasa energetske efikasnosti {{efficiencyClass}}',
    infoChart: 'Energetska naljepnica',
  },
};
