import type { RecommendationItem, Wob } from '../recommendation/recommendation';
import type { MyProductsPage } from './service';

type Pages = readonly MyProductsPage[];

/** The first element of each key. */
export function distinctBy<T>(list: readonly T[], key: (element: T) => unknown): T[] {
  const met = new Set<unknown>();
  return list.filter(element => !met.has(key(element)) && met.add(key(element)));
}

/** Pages overlap when the list has changed between their loads. */
export const listProducts = (pages: Pages) =>
  distinctBy(
    pages.flatMap(page => page.products),
    product => product.wob,
  );

const fillPages = (pages: Pages, products: readonly RecommendationItem[], pageSize: number) =>
  pages
    .map((page, index) => ({ ...page, products: products.slice(index * pageSize, (index + 1) * pageSize) }))
    .filter(page => page.products.length > 0);

/** The pages as the service will cut them once the article is gone. */
export function calculatePagesWithoutWob(pages: Pages, wob: Wob, pageSize: number) {
  const others = listProducts(pages).filter(product => product.wob !== wob);
  return fillPages(pages, others, pageSize);
}

/** Puts a product back behind those that stood before it in `formerPages`; what else has changed since stays. */
export function calculatePagesWithProduct(
  pages: Pages,
  product: RecommendationItem,
  formerPages: Pages,
  pageSize: number,
): MyProductsPage[] {
  const products = listProducts(pages);
  if (products.some(({ wob }) => wob === product.wob)) return [...pages];
  const formerOrder = listProducts(formerPages).map(({ wob }) => wob);
  const ahead = formerOrder.slice(0, formerOrder.indexOf(product.wob));
  products.splice(products.findLastIndex(({ wob }) => ahead.includes(wob)) + 1, 0, product);
  // The removal may have emptied the last page.
  return fillPages([...pages, ...formerPages.slice(pages.length)], products, pageSize);
}
