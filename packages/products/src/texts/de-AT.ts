/*
 * Supplies the Austrian German wording for product pages, prices, tiles, categories and brands as
 * one constant object of the type ProductTexts. The texts are templates: names in double braces
 * stand for values such as a price or a title, and paired tags such as bold or highlight enclose
 * words that are to be shown differently. There is no logic here, so the reader of the object
 * chooses the entry and fills in the values. The import is type-only and disappears when compiled,
 * so loading these texts does not load those of de-DE.
 */
import type { ProductTexts } from './de-DE';

/**
 * Shared by the four score entries that need the plural Punkte, which German uses for whole
 * numbers other than 1: a count of 2 gives 2 PAYBACK °Punkte, 15 gives 15 PAYBACK °Punkte. The
 * noun stands outside the bold tag, unlike the number and PAYBACK.
 */
const points = 'Sie erhalten <bold>{{count}} PAYBACK</bold> °Punkte';

/**
 * price.basePrice writes the same unit after both amounts, so quantity and baseQuantity must be
 * measured alike: 250, ml, 1,80 € and 100 give 250 ml (1,80 € je 100 ml). In share.message the
 * path follows the host directly and is followed by a question mark, so it must start with a slash
 * and bring no query of its own. share.url repeats that host, so the two change together.
 * score_zero takes virtualScoreFactor instead of count and states the rate: 2 gives Je 2 Euro
 * Warenwert erhalten Sie 1 PAYBACK °Punkt.
 */
export const deAT: ProductTexts = {
  error: {
    general: 'Leider ist ein technischer Fehler aufgetreten.',
    retry: 'Erneut versuchen',
  },
  details: {
    a11y: { title: 'Produktdetailseite', label: 'Produkt: {{title}}' },
    pageTitle: 'Produktdetails',
    wob: 'Artikelnummer: {{wob}}',
    gtin: 'GTIN',
    moreinformation: 'Infos zum Produkt',
    links: 'Weiterführende Links',
    error: {
      notfound: {
        title: 'Entschuldigung...',
        message: 'Leider konnten für Ihre Anfrage keine Produkte gefunden werden.',
      },
      scanning: {
        '400': { title: 'Kein Produkt gefunden', message: 'Der gescannte Barcode ist uns nicht bekannt.' },
        '404': { title: 'Kein Produkt gefunden', message: 'Dieses Produkt ist nicht bei qv erhältlich.' },
        '482': {
          title: 'Kein Produkt anzeigbar',
          message: 'Dieses Produkt ist nur vor Ort in einer qv Filiale erhältlich.',
        },
      },
    },
    reference: { active: 'Zum bisherigen Produkt', successor: 'Zum Nachfolgeprodukt' },
    image: { zoom: { button: 'Bild vergrößern' } },
    video: {
      play: 'Video abspielen',
      noConsent: 'Dieses Video können wir Ihnen erst zeigen, wenn Sie YouTube-Videos zustimmen.',
      changeConsent:
        'Ihre Zustimmung können Sie jederzeit ändern unter <highlight>qv Konto > Rechtliche Hinweise > Einwilligungserklärung</highlight>.',
    },
    filterFeatures: { showMore: 'Mehr anzeigen', showLess: 'Weniger anzeigen' },
    notification: { confirm: 'Verstanden' },
    share: {
      message: 'Gerade bei qv entdeckt: {{name}} (https://at.qv.example{{path}}?wt_mc=app.qv.pdsteilen.laufend)',
      title: 'Produkt teilen',
      text: 'Schau, was ich bei qv gefunden habe:',
      copiedToClipboard: 'Link kopiert',
      label: 'Produkt teilen',
      url: 'https://at.qv.example',
    },
  },
  price: {
    a11y: { price: 'Preis: {{price}}', previous: 'Bisheriger Preis', current: 'Aktueller Preis' },
    basePrice: {
      default: '{{quantity}} {{unit}} ({{price}} je {{baseQuantity}} {{unit}})',
      sellout:
        '{{quantity}} {{unit}} ({{price}} je {{baseQuantity}} {{unit}} | <lineThrough>{{selloutPrice}} je {{baseQuantity}} {{unit}}</lineThrough>)',
    },
    label: 'Einzelpreis',
    footnote: {
      noDeliveryToStoreHint: 'Keine Lieferung in die qv Filiale möglich.',
      noDiscountHint: 'Von Rabatten und Coupons ausgeschlossen.',
      noScoreHint: 'Für dieses Produkt gibt es keine PAYBACK Punkte.',
    },
    shippingCosts: {
      title: 'Versandkosten',
      description: 'Alle Preise inkl. MwSt., zzgl. <linking>Versandkosten</linking>.',
    },
    priceNotIncreased: { info: 'qv Fennlo', since: 'Preis nicht erhöht seit' },
    infos: {
      sconto: 'Rabatt: {{discount}}%',
      sellout: 'Niedrigster Preis der letzten 30 Tage:',
      deposit: 'zzgl. {{depositAmount}} Pfand',
      selloutValidity: 'Gültig von',
      whileStocksLast: 'Nur solange der Vorrat reicht.',
      tax: {
        default: 'inkl. MwSt., zzgl. <linking>Versandkosten</linking>',
        b2b: 'zzgl. MwSt. und <linking>Versandkosten</linking>',
      },
    },
    payback: {
      noscore: 'Für dieses Produkt erhalten Sie keine PAYBACK °Punkte',
      score_zero: 'Je {{virtualScoreFactor}} Euro Warenwert erhalten Sie 1 PAYBACK °Punkt',
      score_one: 'Sie erhalten <bold>{{count}} PAYBACK</bold> °Punkt',
      score_two: points,
      score_few: points,
      score_many: points,
      score_other: points,
    },
  },
  tile: {
    a11y: { hint: 'Öffnet die Produktdetailseite' },
    infohint: 'Hinweise beachten',
    offline: 'Nur in der qv Filiale erhältlich',
    returnableElectricalDevice: { title: 'Altgeräte-Rücknahme', link: 'Infos zur Altgeräte-Rücknahme' },
  },
  content: { suggestedContent: 'Das könnte Sie auch interessieren' },
  rating: { a11y: { label: 'Bewertung' } },
  categories: {
    pageTitle: 'Unsere Kategorien',
    a11y: { hint: 'Ausklappbar' },
    allProducts: 'Alle Produkte in {{name}}',
  },
  variants: {
    color: {
      title: 'Farbe',
      selected: 'Ausgewählte Farbe',
      showMore: 'Mehr Farben anzeigen',
      showLess: 'Weniger Farben anzeigen',
    },
    confectionSizeTable: 'Größentabelle',
    moreVariants: 'Weitere Varianten',
  },
  brand: {
    moreProducts: 'Mehr Produkte von {{brand}}',
    a11y: { logo: 'Markenlogo: {{brand}}', label: 'Marke: {{brand}}', hint: 'Öffnet alle Produkte von {{brand}}' },
  },
  energyEfficiencyInfo: { efficiencyClass: 'Energieeffizienzklasse {{efficiencyClass}}', infoChart: 'Energielabel' },
};
