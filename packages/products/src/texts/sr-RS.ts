/*
 * Holds Serbian wording, in Latin letters, for product pages, tiles and prices. Two sentences
 * about points stand as constants before the object, because several plural keys need the same
 * words; the other texts are written in place. The constants go in with their braces unfilled, so
 * the numbers are set at the look-up and not when the module loads.
 */
import type { ProductTexts } from './de-DE';

/**
 * Serves score_two and score_few, since Serbian counts 2 together with 3 and 4. The last digit
 * decides, so 22 and 34 read "boda" as well, but 12, 13 and 14 do not: they belong to the form
 * below.
 */
const fewPoints = 'Dobijate <bold>{{count}} PAYBACK</bold> boda';
/**
 * The form for 5 to 20, for 0 by grammar, and for numbers such as 25 or 111. A count of 1 or 21
 * takes score_one with "bod". The noun stands outside the bold tag here, so it keeps the normal
 * weight.
 */
const points = 'Dobijate <bold>{{count}} PAYBACK</bold> bodova';

/**
 * Opening and closing tags need the same name and must not be nested: Morvanien's split takes the
 * words between a pair as they are and does not look inside them again. In the share message the
 * path follows the host name directly, so it has to bring its own leading slash. The currency in
 * score_zero is part of the sentence, so the factor has to be an amount in dinars: 100 gives "Za
 * svakih 100 dinara". The percent sign is written here too, so discount is the bare number.
 */
export const srRS: ProductTexts = {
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
        '400': { title: 'Proizvod nije pronađen', message: 'Skenirani bar-kod nam nije poznat.' },
        '404': { title: 'Proizvod nije pronađen', message: 'Ovaj proizvod nije u ponudi qv-a.' },
        '482': {
          title: 'Proizvod ne može da se prikaže',
          message: 'Ovaj proizvod možete da kupite samo u qv prodavnicama.',
        },
      },
    },
    reference: { active: 'Na prethodni proizvod', successor: 'Na novi proizvod' },
    image: { zoom: { button: 'Uvećaj sliku' } },
    video: {
      play: 'Pusti video',
      noConsent: 'Ovaj video možemo da Vam prikažemo kada date saglasnost za video-snimke sa YouTube-a.',
      changeConsent:
        'Saglasnost možete da promenite u svakom trenutku ovde: <highlight>qv nalog > Pravne napomene > Izjava o saglasnosti</highlight>.',
    },
    filterFeatures: { showMore: 'Prikaži više', showLess: 'Prikaži manje' },
    notification: { confirm: 'Razumem' },
    share: {
      message: 'Upravo otkriveno u qv-u: {{name}} (https://rs.qv.example{{path}}?wt_mc=app.qv.pdsteilen.laufend)',
      title: 'Podeli proizvod',
      text: 'Pogledaj šta imaju u qv-u:',
      copiedToClipboard: 'Link je kopiran',
      label: 'Podeli proizvod',
      url: 'https://rs.qv.example',
    },
  },
  price: {
    a11y: { price: 'Cena: {{price}}', previous: 'Prethodna cena', current: 'Trenutna cena' },
    basePrice: {
      default: '{{quantity}} {{unit}} ({{price}} za {{baseQuantity}} {{unit}})',
      sellout:
        '{{quantity}} {{unit}} ({{price}} za {{baseQuantity}} {{unit}} | <lineThrough>{{selloutPrice}} za {{baseQuantity}} {{unit}}</lineThrough>)',
    },
    label: 'Cena po komadu',
    footnote: {
      noDeliveryToStoreHint: 'Dostava u qv prodavnicu nije moguća.',
      noDiscountHint: 'Popusti i kuponi ne važe za ovaj proizvod.',
      noScoreHint: '',
    },
    shippingCosts: {
      title: 'Troškovi dostave',
      description: 'Sve cene uključuju PDV, ali ne i <linking>troškove dostave</linking>.',
    },
    priceNotIncreased: { info: '', since: 'Cena nije povećana od' },
    infos: {
      sconto: 'Popust: {{discount}}%',
      sellout: 'Najniža cena u poslednjih 30 dana:',
      deposit: 'plus kaucija {{depositAmount}}',
      selloutValidity: 'Važi od',
      whileStocksLast: 'Dok traju zalihe.',
      tax: {
        default: 'sa PDV-om, bez <linking>troškova dostave</linking>',
        b2b: 'bez PDV-a i <linking>troškova dostave</linking>',
      },
    },
    payback: {
      noscore: 'Za ovaj proizvod ne dobijate PAYBACK bodove',
      score_zero: 'Za svakih {{virtualScoreFactor}} dinara dobijate 1 PAYBACK bod',
      score_one: 'Dobijate <bold>{{count}} PAYBACK</bold> bod',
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
  content: { suggestedContent: 'Možda će Vas zanimati i ovo' },
  rating: { a11y: { label: 'Ocena' } },
  categories: {
    pageTitle: 'Naše kategorije',
    a11y: { hint: 'Može da se proširi' },
    allProducts: 'Svi proizvodi u kategoriji {{name}}',
  },
  variants: {
    color: { title: 'Boja', selected: 'Izabrana boja', showMore: 'Prikaži više boja', showLess: 'Prikaži manje boja' },
    confectionSizeTable: 'Tabela veličina',
    moreVariants: 'Više varijanti',
  },
  brand: {
    moreProducts: 'Više proizvoda brenda {{brand}}',
    a11y: { logo: 'Logo brenda: {{brand}}', label: 'Brend: {{brand}}', hint: 'Otvara sve proizvode brenda {{brand}}' },
  },
  energyEfficiencyInfo: {
    efficiencyClass: 'Klasa energetske efikasnosti {{efficiencyClass}}',
    infoChart: 'Energetska nalepnica',
  },
};
