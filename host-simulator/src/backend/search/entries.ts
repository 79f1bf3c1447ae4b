import { type Article, assortment, swatchUrl } from '../../pictures';
import { getCouponCodes } from '../coupons/offers';
import { isExample } from '../products/examples';
import { getServicePrice } from '../products/prices';
import { getCategoryIds, getRootName } from './categories';
import { getWords } from './words';

/** An article as the search of one country knows it. */
export interface Entry {
  article: Article;
  /** In the country's money. */
  price: number;
  /** All that a query is looked for in. */
  text: string;
  /** What can be filtered by, under the name of its parameter. */
  fields: ReadonlyMap<string, readonly string[]>;
  isDeliverableToStore: boolean;
}

/** Without capitals and accents. */
export const simplify = (text: string) => text.toLowerCase().normalize('NFD').replace(/\p{M}/gu, '');

/** The articles are German everywhere; at least the first thing that everybody tries is found in their own words. */
const SHAMPOO_ABROAD = 'šampon szampon шампоан шампон';
const COLOURED = ['Nagellack', 'Pflanzenhaarfarbe'];

function createEntry(article: Article, country: string): Entry {
  const { wob, gtin, brand, name, kind, colours, categories } = article;
  const [, group, leaf] = categories;
  const { price, isSellout, isNew, notDeliverableToStore } = getServicePrice(article, country.toUpperCase());
  const isSustainable = brand === 'nordhalm' || isExample('withSeals', wob) || /Recycling|Nachfüll/.test(name);
  const popular = [isSustainable, isNew, isSellout];
  // "Shampoo & Spülung" doesn't make a conditioner a shampoo.
  const shelves = [getRootName(article, country), group, leaf].filter(shelf => !shelf.includes('&'));
  return {
    article,
    price: Number(price),
    text: simplify([brand, name, kind, ...shelves, /shampoo/i.test(name) ? SHAMPOO_ABROAD : ''].join(' ')),
    fields: new Map([
      ['popularFacet', getWords(country).popular.filter((_, index) => popular[index])],
      ['brandName', [brand]],
      ['categoryNames', [leaf]],
      ['colorFacet', COLOURED.includes(leaf) ? [`${kind}||${swatchUrl(colours)}`] : []],
      ['allCategories.id', getCategoryIds(article)],
      ['isSellout', [String(isSellout)]],
      // Asked for as numbers, without leading zeros.
      ['couponCodes', getCouponCodes(article).map(code => String(Number(code)))],
      ['wob', [String(wob)]],
      ['gtin', [String(gtin)]],
    ]),
    isDeliverableToStore: !notDeliverableToStore,
  };
}

const entriesByCountry = new Map<string, readonly Entry[]>();

/** What holds every word of the query, in the order of the shelf. */
export function findEntries(country: string, query: string) {
  const entries = entriesByCountry.get(country) ?? assortment.map(article => createEntry(article, country));
  entriesByCountry.set(country, entries);
  const words = simplify(query).split(/\s+/);
  return entries.filter(({ text }) => words.every(word => text.includes(word)));
}
