/*
 * Holds the Croatian product texts in one object, grouped by where they are shown. A text is
 * reached by its path through the nested groups, so the keys are a contract with the readers while
 * the Croatian words may change freely. Values enter through placeholders in double braces, and
 * the endings of the score keys under price.payback separate the noun forms a count can need.
 * Sentences to the customer use the formal Vaš and Vam, whereas share.text says Pogledaj, because
 * it speaks to the person who receives the link.
 */
import type { ProductTexts } from './de-DE';

/**
 * Noun form for the Croatian plural category few, which covers numbers ending in 2, 3 or 4 except
 * 12, 13 and 14: both 3 and 22 take boda. Croatian has no category two, so score_two repeats this
 * form.
 */
const fewPoints = 'Dobivate <bold>{{count}} qv aurelle</bold> boda';
/**
 * Noun form for the whole numbers outside one and few: 5, 11, 12 and 20 take bodova. It belongs to
 * score_other; score_many gets it as well, though Croatian plural rules know no such category.
 */
const points = 'Dobivate <bold>{{count}} qv aurelle</bold> bodova';

/**
 * score_one is not for 1 alone: Croatian counts 21 and 31 into that category too, but not 11, so
 * the text keeps its placeholder instead of a written 1. price.infos.sconto brings a space and the
 * percent sign, so a discount of 20 reads Popust: 20 % and the value must be a bare number.
 * deposit adds no currency, whereas score_zero writes € itself. The scanning errors are keyed by
 * code: 400 for an unknown barcode, 404 for a product not in the range, 482 for one sold only in
 * stores.
 */
export const hrHR: ProductTexts = {
  error: {
    general: 'Nažalost, došlo je do tehničke pogreške.',
    retry: 'Pokušajte ponovno',
  },
  details: {
    a11y: { title: 'Stranica proizvoda', label: 'Proizvod: {{title}}' },
    pageTitle: 'Detalji o proizvodu',
    wob: 'Broj artikla: {{wob}}',
    gtin: 'GTIN',
    moreinformation: 'Informacije o proizvodu',
    links: 'Korisne poveznice',
    error: {
      notfound: { title: 'Ispričavamo se...', message: 'Nažalost, nismo pronašli proizvode za Vaš upit.' },
      scanning: {
        '400': { title: 'Proizvod nije pronađen', message: 'Skenirani barkod nije nam poznat.' },
        '404': { title: 'Proizvod nije pronađen', message: 'Ovaj proizvod nije u ponudi qv-a.' },
        '482': {
          title: 'Proizvod nije moguće prikazati',
          message: 'Ovaj proizvod možete kupiti samo u qv prodavaonicama.',
        },
      },
    },
    reference: { active: 'Na prethodni proizvod', successor: 'Na novi proizvod' },
    image: { zoom: { button: 'Povećaj sliku' } },
    video: {
      play: 'Pokreni video',
      noConsent: 'Ovaj video možemo Vam prikazati kad date privolu za videozapise s YouTubea.',
      changeConsent:
        'Privolu možete promijeniti u svakom trenutku ovdje: <highlight>qv korisnički račun > Pravne napomene > Izjava o privoli</highlight>.',
    },
    filterFeatures: { showMore: 'Prikaži više', showLess: 'Prikaži manje' },
    notification: { confirm: 'Razumijem' },
    share: {
      message: 'Upravo otkriveno u qv-u: {{name}} (https://hr.qv.example{{path}}?wt_mc=app.qv.pdsteilen.laufend)',
      title: 'Podijeli proizvod',
      text: 'Pogledaj što imaju u qv-u:',
      copiedToClipboard: 'Poveznica je kopirana',
      label: 'Podijeli proizvod',
      url: 'https://hr.qv.example',
    },
  },
  price: {
    a11y: { price: 'Cijena: {{price}}', previous: 'Prethodna cijena', current: 'Trenutačna cijena' },
    basePrice: {
      default: '{{quantity}} {{unit}} ({{price}} za {{baseQuantity}} {{unit}})',
      sellout:
        '{{quantity}} {{unit}} ({{price}} za {{baseQuantity}} {{unit}} | <lineThrough>{{selloutPrice}} za {{baseQuantity}} {{unit}}</lineThrough>)',
    },
    label: 'Cijena po komadu',
    footnote: {
      noDeliveryToStoreHint: 'Dostava u qv prodavaonicu nije moguća.',
      noDiscountHint: 'Popusti i kuponi ne vrijede za ovaj proizvod.',
      noScoreHint: 'Za ovaj proizvod ne dobivate qv aurelle bodove.',
    },
    shippingCosts: {
      title: 'Troškovi dostave',
      description: 'Sve cijene uključuju PDV, ali ne i <linking>troškove dostave</linking>.',
    },
    priceNotIncreased: { info: 'qv Fennlo', since: 'Cijena nije povećana od' },
    infos: {
      sconto: 'Popust: {{discount}} %',
      sellout: 'Najniža cijena u posljednjih 30 dana:',
      deposit: 'plus povratna naknada {{depositAmount}}',
      selloutValidity: 'Vrijedi od',
      whileStocksLast: 'Do isteka zaliha.',
      tax: {
        default: 's PDV-om, bez <linking>troškova dostave</linking>',
        b2b: 'bez PDV-a i <linking>troškova dostave</linking>',
      },
    },
    payback: {
      noscore: 'Za ovaj proizvod ne dobivate qv aurelle bodove',
      score_zero: 'Za svakih {{virtualScoreFactor}} € dobivate 1 qv aurelle bod',
      score_one: 'Dobivate <bold>{{count}} qv aurelle</bold> bod',
      score_two: fewPoints,
      score_few: fewPoints,
      score_many: points,
      score_other: points,
    },
  },
  tile: {
    a11y: { hint: 'Otvara stranicu proizvoda' },
    infohint: 'Pročitajte upozorenja',
    offline: 'Dostupno samo u qv prodavaonicama',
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
    confectionSizeTable: 'Tablica veličina',
    moreVariants: 'Više varijanti',
  },
  brand: {
    moreProducts: 'Više proizvoda marke {{brand}}',
    a11y: { logo: 'Logotip marke: {{brand}}', label: 'Marka: {{brand}}', hint: 'Otvara sve proizvode marke {{brand}}' },
  },
  energyEfficiencyInfo: {
    efficiencyClass: 'Razred energetske učinkovitosti {{efficiencyClass}}',
    infoChart: 'Energetska oznaka',
  },
};
