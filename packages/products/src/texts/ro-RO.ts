/*
 * Keeps the Romanian product texts together in one constant, ready to be looked up by key.
 * Placeholders in double braces mark where a value goes, and tag pairs such as highlight and
 * lineThrough mark words with a display of their own. Nothing is computed here: the number of
 * points, for example, only selects among the score entries, and that choice happens in the
 * reader. Full sentences use the polite plural, as in Primiți and Citiți, while many button labels
 * use the short singular, as in Redă or Distribuie.
 */
import type { ProductTexts } from './de-DE';

/**
 * Romanian puts de between the number and the noun from 20 on, so 20 gives 20 de puncte PAYBACK
 * and 100 gives 100 de puncte PAYBACK. This is the category other; score_many shares the text,
 * though Romanian has no such category.
 */
const points = 'Primiți <bold>{{count}} de puncte PAYBACK</bold>';
/**
 * Form without de for the category few, which holds 0 and numbers whose last two digits lie
 * between 01 and 19, apart from 1 itself: 2, 19 and 101 take puncte directly.
 */
const fewPoints = 'Primiți <bold>{{count}} puncte PAYBACK</bold>';

/**
 * score_one applies to exactly 1, as 21 takes the form with de and 101 the one without. score_zero
 * names its currency, so a virtualScoreFactor of 5 gives Primiți 1 punct PAYBACK la fiecare 5 lei,
 * and the value must not bring lei along. The share texts differ in completeness: message already
 * contains name and link, whereas text ends in a colon and url is the bare host without a path.
 * footnote.noDiscountHint and whileStocksLast are full sentences with a period; labels such as
 * since have none, as a date follows.
 */
export const roRO: ProductTexts = {
  error: {
    general: 'Din păcate, a apărut o eroare tehnică.',
    retry: 'Încearcă din nou',
  },
  details: {
    a11y: { title: 'Pagina produsului', label: 'Produs: {{title}}' },
    pageTitle: 'Detalii despre produs',
    wob: 'Număr articol: {{wob}}',
    gtin: 'GTIN',
    moreinformation: 'Informații despre produs',
    links: 'Linkuri utile',
    error: {
      notfound: { title: 'Ne pare rău...', message: 'Nu am găsit niciun produs pentru căutarea dumneavoastră.' },
      scanning: {
        '400': { title: 'Niciun produs găsit', message: 'Nu recunoaștem codul de bare scanat.' },
        '404': { title: 'Niciun produs găsit', message: 'Acest produs nu este disponibil la qv.' },
        '482': {
          title: 'Produsul nu poate fi afișat',
          message: 'Acest produs este disponibil numai în magazinele qv.',
        },
      },
    },
    reference: { active: 'Vezi produsul anterior', successor: 'Vezi produsul nou' },
    image: { zoom: { button: 'Mărește imaginea' } },
    video: {
      play: 'Redă videoclipul',
      noConsent: 'Vă putem arăta acest videoclip după ce vă dați acordul pentru videoclipurile YouTube.',
      changeConsent:
        'Vă puteți schimba oricând opțiunea în <highlight>Cont qv > Informații legale > Declarație de consimțământ</highlight>.',
    },
    filterFeatures: { showMore: 'Afișează mai mult', showLess: 'Afișează mai puțin' },
    notification: { confirm: 'Am înțeles' },
    share: {
      message: 'Tocmai am descoperit la qv: {{name}} (https://ro.qv.example{{path}}?wt_mc=app.qv.pdsteilen.laufend)',
      title: 'Distribuie produsul',
      text: 'Uite ce am găsit la qv:',
      copiedToClipboard: 'Link copiat',
      label: 'Distribuie produsul',
      url: 'https://ro.qv.example',
    },
  },
  price: {
    a11y: { price: 'Preț: {{price}}', previous: 'Preț anterior', current: 'Preț actual' },
    basePrice: {
      default: '{{quantity}} {{unit}} ({{price}} / {{baseQuantity}} {{unit}})',
      sellout:
        '{{quantity}} {{unit}} ({{price}} / {{baseQuantity}} {{unit}} | <lineThrough>{{selloutPrice}} / {{baseQuantity}} {{unit}}</lineThrough>)',
    },
    label: 'Preț pe bucată',
    footnote: {
      noDeliveryToStoreHint: 'Nu se livrează în magazinele qv.',
      noDiscountHint: 'Nu se aplică reduceri sau cupoane.',
      noScoreHint: '',
    },
    shippingCosts: {
      title: 'Costuri de livrare',
      description: 'Toate prețurile includ TVA. Se adaugă <linking>costurile de livrare</linking>.',
    },
    priceNotIncreased: { info: 'qv Fennlo', since: 'Preț nemajorat din' },
    infos: {
      sconto: 'Reducere: {{discount}}%',
      sellout: 'Cel mai mic preț din ultimele 30 de zile:',
      deposit: 'plus {{depositAmount}} garanție',
      selloutValidity: 'Valabil din',
      whileStocksLast: 'În limita stocului disponibil.',
      tax: {
        default: 'TVA inclus, plus <linking>costuri de livrare</linking>',
        b2b: 'plus TVA și <linking>costuri de livrare</linking>',
      },
    },
    payback: {
      noscore: 'Pentru acest produs nu primiți puncte PAYBACK',
      score_zero: 'Primiți 1 punct PAYBACK la fiecare {{virtualScoreFactor}} lei',
      score_one: 'Primiți <bold>{{count}} punct PAYBACK</bold>',
      score_two: fewPoints,
      score_few: fewPoints,
      score_many: points,
      score_other: points,
    },
  },
  tile: {
    a11y: { hint: 'Deschide pagina produsului' },
    infohint: 'Citiți avertismentele',
    offline: 'Disponibil numai în magazinele qv',
    returnableElectricalDevice: {
      title: 'Preluarea aparatelor vechi',
      link: 'Informații despre preluarea aparatelor vechi',
    },
  },
  content: { suggestedContent: 'V-ar putea interesa și' },
  rating: { a11y: { label: 'Recenzie' } },
  categories: {
    pageTitle: 'Categoriile noastre',
    a11y: { hint: 'Se poate extinde' },
    allProducts: 'Toate produsele din {{name}}',
  },
  variants: {
    color: {
      title: 'Culoare',
      selected: 'Culoarea selectată',
      showMore: 'Afișează mai multe culori',
      showLess: 'Afișează mai puține culori',
    },
    confectionSizeTable: 'Tabel de mărimi',
    moreVariants: 'Alte variante',
  },
  brand: {
    moreProducts: 'Mai multe produse {{brand}}',
    a11y: { logo: 'Logoul mărcii: {{brand}}', label: 'Marcă: {{brand}}', hint: 'Deschide toate produsele {{brand}}' },
  },
  energyEfficiencyInfo: {
    efficiencyClass: 'Clasa de eficiență energetică {{efficiencyClass}}',
    infoChart: 'Etichetă energetică',
  },
};
