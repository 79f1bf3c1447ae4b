/*
 * Contains the Polish wording of the product area as one object checked against ProductTexts. Most
 * entries are fixed labels; the others are sentence templates whose placeholders in double braces
 * receive values such as a name, a price or a count. Polish needs four noun forms for points, so
 * price.payback is where this language differs most from its neighbours and where a change needs
 * the most care. Labels and sentences address the customer informally, as in Spróbuj or Twojego.
 * The type import leaves no trace at runtime.
 */
import type { ProductTexts } from './de-DE';

/**
 * Form for the Polish plural category few: numbers ending in 2, 3 or 4 except 12, 13 and 14, so 3
 * and 24 take punkty. The number 2 is itself in few, as Polish has no category two, and score_two
 * therefore holds the same text.
 */
const fewPoints = 'Otrzymasz <bold>{{count}} °punkty PAYBACK</bold>';

/**
 * In price.payback, score_one fits 1 alone, as 21 already belongs to many: 5, 12 and 21 take
 * punktów. score_other is the form for fractions, so 1,5 takes punktu, and whole numbers do not
 * reach it. Here the noun stands inside the bold tag, so each form needs a whole sentence.
 * basePrice.default names the base amount before its price, unlike sellout: 500, ml, 18 zł and
 * 1000 give 500 ml (1000 ml = 18 zł). infos.sellout speaks of the 30 days before the reduction,
 * not of the last 30 days.
 */
export const plPL: ProductTexts = {
  error: {
    general: 'Niestety, wystąpił błąd techniczny.',
    retry: 'Spróbuj ponownie',
  },
  details: {
    a11y: { title: 'Strona produktu', label: 'Produkt: {{title}}' },
    pageTitle: 'Szczegóły produktu',
    wob: 'Numer artykułu: {{wob}}',
    gtin: 'GTIN',
    moreinformation: 'Informacje o produkcie',
    links: 'Przydatne linki',
    error: {
      notfound: {
        title: 'Przepraszamy...',
        message: 'Niestety, nie znaleźliśmy produktów pasujących do Twojego zapytania.',
      },
      scanning: {
        '400': { title: 'Nie znaleziono produktu', message: 'Nie rozpoznajemy zeskanowanego kodu kreskowego.' },
        '404': { title: 'Nie znaleziono produktu', message: 'Tego produktu nie ma w ofercie qv.' },
        '482': { title: 'Nie można wyświetlić produktu', message: 'Ten produkt kupisz tylko w sklepach qv.' },
      },
    },
    reference: { active: 'Przejdź do poprzedniego produktu', successor: 'Przejdź do nowego produktu' },
    image: { zoom: { button: 'Powiększ zdjęcie' } },
    video: {
      play: 'Odtwórz film',
      noConsent: 'Pokażemy Ci ten film, gdy wyrazisz zgodę na filmy z YouTube.',
      changeConsent:
        'Zgodę możesz zmienić w każdej chwili tutaj: <highlight>Konto qv > Informacje prawne > Oświadczenie o zgodzie</highlight>.',
    },
    filterFeatures: { showMore: 'Pokaż więcej', showLess: 'Pokaż mniej' },
    notification: { confirm: 'Rozumiem' },
    share: {
      message: 'Moje nowe odkrycie w qv: {{name}} (https://pl.qv.example{{path}}?wt_mc=app.qv.pdsteilen.laufend)',
      title: 'Udostępnij produkt',
      text: 'Zobacz, co udało mi się znaleźć w qv:',
      copiedToClipboard: 'Skopiowano link',
      label: 'Udostępnij produkt',
      url: 'https://pl.qv.example',
    },
  },
  price: {
    a11y: { price: 'Cena: {{price}}', previous: 'Poprzednia cena', current: 'Aktualna cena' },
    basePrice: {
      default: '{{quantity}} {{unit}} ({{baseQuantity}} {{unit}} = {{price}})',
      sellout:
        '{{quantity}} {{unit}} ({{price}} za {{baseQuantity}} {{unit}} | <lineThrough>{{selloutPrice}} za {{baseQuantity}} {{unit}}</lineThrough>)',
    },
    label: 'Cena za sztukę',
    footnote: {
      noDeliveryToStoreHint: 'Dostawa do sklepu qv nie jest możliwa.',
      noDiscountHint: 'Produkt nie jest objęty rabatami ani kuponami.',
      noScoreHint: 'Za ten produkt nie otrzymasz °punktów PAYBACK.',
    },
    shippingCosts: {
      title: 'Koszt dostawy',
      description: 'Wszystkie ceny zawierają VAT. Do zamówienia doliczamy <linking>koszt dostawy</linking>.',
    },
    priceNotIncreased: { info: 'qv Fennlo', since: 'Cena nie wzrosła od' },
    infos: {
      sconto: 'Rabat: {{discount}}%',
      sellout: 'Najniższa cena z 30 dni przed obniżką:',
      deposit: 'plus {{depositAmount}} kaucji',
      selloutValidity: 'Obowiązuje od',
      whileStocksLast: 'Do wyczerpania zapasów.',
      tax: { default: 'z VAT, bez <1>kosztu dostawy</1>', b2b: 'bez VAT i <linking>kosztu dostawy</linking>' },
    },
    payback: {
      noscore: 'Za ten produkt nie otrzymasz °punktów PAYBACK',
      score_zero: 'Za każde {{virtualScoreFactor}} zł otrzymasz 1 °punkt PAYBACK',
      score_one: 'Otrzymasz <bold>{{count}} °punkt PAYBACK</bold>',
      score_two: fewPoints,
      score_few: fewPoints,
      score_many: 'Otrzymasz <bold>{{count}} °punktów PAYBACK</bold>',
      score_other: 'Otrzymasz <bold>{{count}} °punktu PAYBACK</bold>',
    },
  },
  tile: {
    a11y: { hint: 'Otwiera stronę produktu' },
    infohint: 'Przeczytaj ostrzeżenia',
    offline: 'Dostępny tylko w sklepach qv',
    returnableElectricalDevice: { title: 'Odbiór zużytego sprzętu', link: 'Informacje o odbiorze zużytego sprzętu' },
  },
  content: { suggestedContent: 'To też może Cię zainteresować' },
  rating: { a11y: { label: 'Ocena' } },
  categories: {
    pageTitle: 'Nasze kategorie',
    a11y: { hint: 'Można rozwinąć' },
    allProducts: 'Wszystkie produkty w kategorii {{name}}',
  },
  variants: {
    color: {
      title: 'Kolor',
      selected: 'Wybrany kolor',
      showMore: 'Pokaż więcej kolorów',
      showLess: 'Pokaż mniej kolorów',
    },
    confectionSizeTable: 'Tabela rozmiarów',
    moreVariants: 'Więcej wariantów',
  },
  brand: {
    moreProducts: 'Więcej produktów marki {{brand}}',
    a11y: {
      logo: 'Logo marki: {{brand}}',
      label: 'Marka: {{brand}}',
      hint: 'Otwiera wszystkie produkty marki {{brand}}',
    },
  },
  energyEfficiencyInfo: {
    efficiencyClass: 'Klasa efektywności energetycznej {{efficiencyClass}}',
    infoChart: 'Etykieta energetyczna',
  },
};
