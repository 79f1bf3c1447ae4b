/*
 * Reads, adds, changes and removes list items at the service. What is read passes through the
 * checks in `records`, so an answer without its list fails; the writing calls ignore the answer's
 * body and return nothing.
 */
import {
  DEFAULT_LIST,
  type Id,
  type ItemUpdate,
  readContent,
  type ShoppingListItem,
  toListedItemsPage,
} from './records';
import { fetch } from './request';
import { buildItemsUrl, buildShoppingListItemUrl, buildShoppingListListedItemsUrl } from './urls';

export const PAGESIZE = 50;

const queryParams = { listType: DEFAULT_LIST };

/** The first page is 0. */
export async function getListItems(listId: Id, page: number) {
  const { data } = await fetch(buildShoppingListListedItemsUrl(listId), {
    method: 'get',
    queryParams: { page: String(page), pagesize: String(PAGESIZE) },
  });
  return toListedItemsPage(data);
}

/** Those of the articles that are saved. */
export async function getItems(wobs: readonly string[]) {
  // The articles travel as one parameter: "12" and "34" become "12,34".
  const { data } = await fetch(buildItemsUrl(), {
    method: 'get',
    queryParams: { ...queryParams, wobs: wobs.join(',') },
  });
  return { content: readContent<ShoppingListItem>(data) };
}

export async function postItems(wob: string) {
  await fetch(buildItemsUrl(), { method: 'post', queryParams, body: { wob, amount: 1 } });
}

export async function deleteItem(itemId: Id) {
  // An id can be a text, so it is encoded to stay one part of the path: "a/b" becomes "a%2Fb".
  await fetch(`${buildItemsUrl()}/${encodeURIComponent(itemId)}`, { method: 'delete', queryParams });
}

export async function updateItem(listId: Id, item: ItemUpdate) {
  const url = `${buildShoppingListItemUrl(listId)}/${encodeURIComponent(item.itemId)}`;
  await fetch(url, { method: 'put', queryParams, body: item });
}
