import { getSessionKey, readShared, rememberSession, type SharedKey, writeShared } from '@qv/core';
import type { Wob } from '../recommendation/recommendation';
import { calculatePagesWithoutWob, calculatePagesWithProduct, listProducts } from './pages';
import { ignoreProduct, type MyProductsPage, PAGE_SIZE } from './service';

/** By session: how many removals wait for their answers, and the pages before the first of them. */
const underWay = new Map<string, { count: number; formerPages: MyProductsPage[] }>();

/** Meanwhile nobody knows where the service cuts its pages: a page loaded now could skip a product. */
export const isRemoving = () => underWay.has(getSessionKey());

/** Takes the article off the held pages at once, and puts it back unless the service agrees. */
export async function removeFromPages(key: SharedKey, wob: Wob, reloadLastPage: () => unknown) {
  const getPages = () => readShared<MyProductsPage[]>(key) ?? [];
  const takeOut = () => writeShared(key, calculatePagesWithoutWob(getPages(), wob, PAGE_SIZE));
  const product = listProducts(getPages()).find(held => held.wob === wob);
  const [session, stillTheirs] = [getSessionKey(), rememberSession()];
  const removals = underWay.get(session) ?? { count: 0, formerPages: getPages() };
  underWay.set(session, removals);
  removals.count += 1;

  function settle(isRemoved: boolean) {
    removals.count -= 1;
    if (removals.count === 0) underWay.delete(session);
    if (!stillTheirs()) return;
    // Once more: a reload may have brought it back.
    if (isRemoved) takeOut();
    else if (product) writeShared(key, calculatePagesWithProduct(getPages(), product, removals.formerPages, PAGE_SIZE));
    if (removals.count === 0) reloadLastPage();
  }

  takeOut();
  let isRemoved = false;
  try {
    const response = await ignoreProduct(wob);
    isRemoved = response.status < 300;
    return response;
  } finally {
    settle(isRemoved);
  }
}
