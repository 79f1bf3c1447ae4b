/*
 * Serves the list of products a customer has bought, page by page, and takes single products off
 * it. The list starts from fixed purchases that depend on customer and country. Reading and
 * ignoring use the same stored list, so an ignored product is missing from the next page read, and
 * those after it move up.
 */
import { customers } from '../host/customers';
import { complete, type Routes, type ServiceRequest } from './routes';
import { type Backend, perShopper, type Shopper } from './services';

const annas = [
  649007, 1218164, 1322022, 544481, 479787, 1289074, 839357, 454268, 807011, 493979, 265610, 778020, 350418, 930766,
  1263285, 1291306, 222406, 282037, 528618, 169052, 955029, 590192, 1545732,
];
const belas = [1102320, 432569, 1100262, 1216163, 615624, 858830];

/** Abroad Anna has bought a few things and Béla nothing. */
export function getFirstPurchases({ customerId, locale }: Shopper): number[] {
  const isAtHome = locale.endsWith('DE');
  // Abroad the first 11 of Anna's 23 products are left out, so 12 remain, beginning with 778020.
  if (customerId === customers.anna.id) return isAtHome ? annas : annas.slice(11);
  return customerId === customers.bela.id && isAtHome ? belas : [];
}

/** What each customer has bought and not taken off the list. */
export const createOwnProducts = () => perShopper(shopper => ({ wobs: getFirstPurchases(shopper) }));

export function myProductsService({ use }: Backend): Routes {
  const listOf = use(createOwnProducts);

  function readPage(request: ServiceRequest) {
    const { wobs } = listOf(request);
    const size = Number(request.query.get('size'));
    // Pages count from 0. With 23 products and a size of 10, page 2 starts at 20, holds three and
    // is the last, since 30 reaches past the end.
    const start = Number(request.query.get('page')) * size;
    return {
      content: wobs.slice(start, start + size).map(wob => ({ wob, type: 'already-bought' })),
      lastPage: start + size >= wobs.length,
      totalResults: wobs.length,
    };
  }

  function ignore(request: ServiceRequest) {
    const list = listOf(request);
    // Builds a new array and doesn't splice the old one, because the list starts out as the very
    // constant above, which has to stay whole for later shoppers.
    list.wobs = list.wobs.filter(wob => wob !== (request.body as { wob: number }).wob);
    return complete(204);
  }

  return {
    'GET /my-products/public/:country/recommendations/supplyreco': readPage,
    'POST /my-products/public/:country/ignore-legacy': ignore,
  };
}
