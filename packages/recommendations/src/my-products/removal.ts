import { getSessionKey, isAnswerLost, readShared, rememberSession, type SharedKey, writeShared } from '@qv/core';
import type { Wob } from '../recommendation/recommendation';
import { calculatePagesWithoutWob, calculatePagesWithProduct, listProducts } from './pages';
import { ignoreProduct, type MyProductsPage, PAGE_SIZE } from './service';

interface Removals {
  /** How many wait for their answers. */
  count: number;
  /** The pages before the first of them. */
  formerPages: MyProductsPage[];
  /** Whether the service may have removed more than it has said. */
  isAnyLost: boolean;
}

interface List {
  reload: () => unknown;
  reloadLastPage: () => unknown;
}

/** By session. */
const underWay = new Map<string, Removals>();

/** Meanwhile nobody knows where the service cuts its pages: a page loaded now could skip a product. */
export const isRemoving = () => underWay.has(getSessionKey());

/** Takes the article off the held pages at once, and puts it back unless the service agrees. */
export async function removeFromPages(key: SharedKey, wob: Wob, { reload, reloadLastPage }: List) {
  const getPages = () => readShared<MyProductsPage[]>(key) ?? [];
  const takeOut = () => writeShared(key, calculatePagesWithoutWob(getPages(), wob, PAGE_SIZE));
  const product = listProducts(getPages()).find(held => held.wob === wob);
  const [session, stillTheirs] = [getSessionKey(), rememberSession()];
  const removals = underWay.get(session) ?? { count: 0, formerPages: getPages(), isAnyLost: false };
  underWay.set(session, removals);
  removals.count += 1;

  function settle(isRemoved: boolean, isLost = false) {
    removals.count -= 1;
    removals.isAnyLost ||= isLost;
    if (removals.count === 0) underWay.delete(session);
    if (!stillTheirs()) return;
    // Once more: a reload may have brought it back.
    if (isRemoved) takeOut();
    else if (product) writeShared(key, calculatePagesWithProduct(getPages(), product, removals.formerPages, PAGE_SIZE));
    if (removals.count === 0) void (removals.isAnyLost ? reload() : reloadLastPage());
  }

  takeOut();
  const answer = ignoreProduct(wob);
  await answer.then(
    ({ status }) => settle(status < 300),
    failure => settle(false, isAnswerLost(failure)),
  );
  return answer;
}
