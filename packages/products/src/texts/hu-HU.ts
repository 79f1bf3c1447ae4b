/*
 * Provides the Hungarian product texts as a single typed constant, from error messages to the
 * energy label. Entries are plain strings with placeholders in double braces, and the sentence
 * around a placeholder is built so that the inserted value needs no Hungarian case ending. Some
 * labels end in a colon and leave the value to be placed behind them. The nested keys are shared
 * with the other languages through ProductTexts, so a key is renamed there and in the other
 * languages too, not here alone.
 */
import type { ProductTexts } from './de-DE';

/**
 * A single text serves the five score entries with a count, because Hungarian keeps the noun in
 * the singular after a number: 1 gives 1 aurelle pont and 50 gives 50 aurelle pont. The five keys
 * stay separate because other languages need different forms for them.
 */
const points = '<bold>{{count}} aurelle</bold> pont jár érte';

/**
 * details.moreinformation contains a soft hyphen, written as an escape because it is invisible:
 * the word may break there at the end of a line, and a comparison with the plainly typed word
 * fails. allProducts sets the category name after a colon, so the name stays unchanged.
 * priceNotIncreased.since and selloutValidity have no placeholder and end in a colon, so their
 * date must follow outside the text. In score_zero the currency Ft is part of the sentence: a
 * virtualScoreFactor of 500 gives Minden 500 Ft után 1 aurelle pont jár.
 */
export const huHU: ProductTexts = {
  error: {
    general: 'Sajnos technikai hiba történt.',
    retry: 'Újrapróbálás',
  },
  details: {
    a11y: { title: 'Termékoldal', label: 'Termék: {{title}}' },
    pageTitle: 'Termékrészletek',
    wob: 'Cikkszám: {{wob}}',
    gtin: 'GTIN',
    moreinformation: 'Termék\u00adinformációk',
    links: 'Hasznos linkek',
    error: {
      notfound: { title: 'Elnézést kérünk...', message: 'Sajnos nem találtunk a keresésnek megfelelő terméket.' },
      scanning: {
        '400': { title: 'Nem találtuk a terméket', message: 'A beolvasott vonalkódot nem ismerjük.' },
        '404': { title: 'Nem találtuk a terméket', message: 'Ez a termék nem szerepel a qv kínálatában.' },
        '482': { title: 'A termék nem jeleníthető meg', message: 'Ez a termék csak a qv üzletekben kapható.' },
      },
    },
    reference: { active: 'A korábbi termékhez', successor: 'Az új termékhez' },
    image: { zoom: { button: 'Kép nagyítása' } },
    video: {
      play: 'Videó lejátszása',
      noConsent: 'Ezt a videót akkor tudjuk megmutatni, ha hozzájárul a YouTube-videók lejátszásához.',
      changeConsent:
        'Hozzájárulását bármikor módosíthatja itt: <highlight>qv fiók > Jogi tudnivalók > Hozzájárulási nyilatkozat</highlight>.',
    },
    filterFeatures: { showMore: 'Több megjelenítése', showLess: 'Kevesebb megjelenítése' },
    notification: { confirm: 'Értem' },
    share: {
      message:
        'Most fedeztem fel a qv kínálatában: {{name}} (https://hu.qv.example{{path}}?wt_mc=app.qv.pdsteilen.laufend)',
      title: 'Termék megosztása',
      text: 'Nézd, mit találtam a qv kínálatában:',
      copiedToClipboard: 'Link másolva',
      label: 'Termék megosztása',
      url: 'https://hu.qv.example',
    },
  },
  price: {
    a11y: { price: 'Ár: {{price}}', previous: 'Korábbi ár', current: 'Jelenlegi ár' },
    basePrice: {
      default: '{{quantity}} {{unit}} ({{price}} / {{baseQuantity}} {{unit}})',
      sellout:
        '{{quantity}} {{unit}} ({{price}} / {{baseQuantity}} {{unit}} | <lineThrough>{{selloutPrice}} / {{baseQuantity}} {{unit}}</lineThrough>)',
    },
    label: 'Darabár',
    footnote: {
      noDeliveryToStoreHint: 'qv üzletbe nem szállítható.',
      noDiscountHint: 'Erre a termékre nem érvényesek a kedvezmények és a kuponok.',
      noScoreHint: 'Ezért a termékért nem jár aurelle pont.',
    },
    shippingCosts: {
      title: 'Szállítási díj',
      description: 'Az árak az áfát tartalmazzák, a <linking>szállítási díjat</linking> nem.',
    },
    priceNotIncreased: { info: 'qv Fennlo', since: 'Az ár nem emelkedett ekkortól:' },
    infos: {
      sconto: 'Kedvezmény: {{discount}}%',
      sellout: 'Az elmúlt 30 nap legalacsonyabb ára:',
      deposit: 'plusz {{depositAmount}} visszaváltási díj',
      selloutValidity: 'Érvényes ettől:',
      whileStocksLast: 'A készlet erejéig.',
      tax: {
        default: 'áfával, <linking>szállítási díj</linking> nélkül',
        b2b: 'áfa és <linking>szállítási díj</linking> nélkül',
      },
    },
    payback: {
      noscore: 'Ezért a termékért nem jár aurelle pont',
      score_zero: 'Minden {{virtualScoreFactor}} Ft után 1 aurelle pont jár',
      score_one: points,
      score_two: points,
      score_few: points,
      score_many: points,
      score_other: points,
    },
  },
  tile: {
    a11y: { hint: 'Megnyitja a termékoldalt' },
    infohint: 'Olvassa el a figyelmeztetéseket',
    offline: 'Csak a qv üzletekben kapható',
    returnableElectricalDevice: {
      title: 'Régi készülékek visszavétele',
      link: 'Tudnivalók a régi készülékek visszavételéről',
    },
  },
  content: { suggestedContent: 'Ez is érdekelheti' },
  rating: { a11y: { label: 'Értékelés' } },
  categories: { pageTitle: 'Kategóriáink', a11y: { hint: 'Lenyitható' }, allProducts: 'Összes termék: {{name}}' },
  variants: {
    color: {
      title: 'Szín',
      selected: 'Kiválasztott szín',
      showMore: 'Több szín megjelenítése',
      showLess: 'Kevesebb szín megjelenítése',
    },
    confectionSizeTable: 'Mérettáblázat',
    moreVariants: 'További változatok',
  },
  brand: {
    moreProducts: 'További {{brand}} termékek',
    a11y: { logo: 'Márkalogó: {{brand}}', label: 'Márka: {{brand}}', hint: 'Megnyitja az összes {{brand}} terméket' },
  },
  energyEfficiencyInfo: {
    efficiencyClass: '{{efficiencyClass}} energiahatékonysági osztály',
    infoChart: 'Energiacímke',
  },
};
