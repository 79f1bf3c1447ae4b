import { customers } from '../host/customers';
import { type Article, assortment } from '../pictures';
import { complete, type Routes, type ServiceRequest } from './routes';

const MOST_IN_A_SLIDER = 6;

/** Every other article has its neighbours on the shelf as alternatives. */
const chosenAlternatives: Record<number, number[] | undefined> = { 649007: [984906, 253243, 328083], 1218164: [] };

const findAlternatives = ({ wob, categories: [, , leaf] }: Article) =>
  chosenAlternatives[wob] ??
  assortment.filter(other => other.categories[2] === leaf && other.wob !== wob).map(other => other.wob);

/** The first of every other shelf in the same aisle. */
function findCompanions({ categories: [root, , leaf] }: Article) {
  const aisle = assortment.filter(({ categories }) => categories[0] === root && categories[2] !== leaf);
  return aisle.filter((other, index) => other.categories[2] !== aisle[index - 1]?.categories[2]).map(({ wob }) => wob);
}

const finders: Record<string, ((article: Article) => number[]) | undefined> = {
  'content-based-alternatives': findAlternatives,
  'composite-purchase': findCompanions,
};

/** What has left the range, and what the shop offers in its place. */
const successors: Record<string, number[] | undefined> = {
  1000000: [552616, 1191235, 449734, 1342084, 942710, 502158],
};

function readForProduct({ params }: ServiceRequest) {
  const article = assortment.find(({ wob }) => wob === Number(params.wob));
  const wobs = article ? finders[params.type ?? '']?.(article) : successors[params.wob ?? ''];
  return wobs?.slice(0, MOST_IN_A_SLIDER).map(wob => ({ wob, type: params.type })) ?? complete(404);
}

const newForEverybody = [284938, 1175619, 900447, 759967, 1211140, 449734];
const newByCustomer: Record<string, number[] | undefined> = {
  [customers.anna.id]: [1175619, 1211140, 284938, 1191235, 847646, 570177],
  [customers.bela.id]: [633979, 553420, 284938, 1227824, 1291924, 485169],
};

function readNewProducts({ customerId = '' }: ServiceRequest) {
  const chosen = newByCustomer[customerId];
  const type = chosen ? 'neuheiten-personalized' : 'neuheiten';
  return { content: (chosen ?? newForEverybody).map(wob => ({ wob, type })) };
}

/** What goes with a product or could take its place, and what is new in the range. */
export const recommendationServices = (): Routes => ({
  'GET /product-recommendations/public/:country/recommendations/:type/wob/:wob': readForProduct,
  'GET /recommendations/public/:country/recommendations/neuheiten': readNewProducts,
});
