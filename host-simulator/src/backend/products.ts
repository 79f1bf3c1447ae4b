/*
 * Serves product data from the assortment: tiles, purchase history, detail pages and lookups by
 * GTIN. Numbers from the path go through list and findAll to articles, which a record builder then
 * turns into the shape of the route, for the country in the path.
 */
import { type Article, assortment } from '../pictures';
import { getDetailPageProduct } from './products/details';
import { examples, fruitlessCodes } from './products/examples';
import { feedbackBox, tileFeedbackBox } from './products/feedback';
import { getSearchProduct, getTileProduct } from './products/records';
import { type Routes, refuse, type ServiceRequest } from './routes';

const list = (numbers = '') => numbers.split(',').map(Number);
/**
 * Results follow the order of the request, and unknown numbers vanish, since flatMap flattens the
 * empty array to nothing.
 */
const findAll = (field: 'wob' | 'gtin', numbers?: string) =>
  list(numbers).flatMap(number => assortment.find(article => article[field] === number) ?? []);

/**
 * Keyed by article number, so a number asked for twice gives one tile. JavaScript lists such
 * integer keys in ascending order, not in that of the request.
 */
const toTiles = (articles: readonly Article[], country = 'DE') =>
  Object.fromEntries(articles.map(article => [article.wob, getTileProduct(article, country)]));

const getTiles = ({ params }: ServiceRequest) => ({ products: toTiles(findAll('wob', params.wobs), params.country) });

/**
 * Partial products carry just a title, and only those whose number was asked for are included.
 */
const getPurchases = ({ params }: ServiceRequest) => ({
  products: toTiles(findAll('wob', params.wobs), params.country),
  partialProducts: Object.fromEntries(
    Object.entries(examples.partial)
      .filter(([wob]) => list(params.wobs).includes(Number(wob)))
      .map(([wob, title]) => [wob, { title }]),
  ),
});

const getDetails =
  (field: 'wob' | 'gtin') =>
  ({ params }: ServiceRequest) => {
    // Only the first match counts, even if the path holds several numbers.
    const [article] = findAll(field, params.number);
    if (article) return getDetailPageProduct(article, params.country ?? 'DE');
    // Compares the raw text of the path, so a listed code needs its exact spelling to get its own
    // status; others get 404.
    return refuse(fruitlessCodes.find(({ code }) => code === params.number)?.status ?? 404);
  };

/** Products, the same in every country, at the country's prices. */
export const productService = (): Routes => ({
  'GET /products/product/:country/products/tiles/wobs/:wobs': getTiles,
  'GET /products/product/:country/products/purchasehistory/wobs/:wobs': getPurchases,
  'GET /products/product/:country/products/detail/wob/:number': getDetails('wob'),
  'GET /products/product/:country/products/detail/gtin/:number': getDetails('gtin'),
  'GET /products/product/:country/products/detail/barcode/:number': getDetails('gtin'),
  'GET /products/product/:country/products/gtins/:gtins': ({ params }: ServiceRequest) =>
    findAll('gtin', params.gtins).map(article => getSearchProduct(article, (params.country ?? 'de').toUpperCase())),
  'GET /product/feedbackBox/prod/de.json': feedbackBox,
  'GET /product/feedbackBox/tile/prod/de.json': tileFeedbackBox,
});
