/*
 * Answers the requests for a customer's shopping list from memory. Two customers start with
 * articles from the reordered assortment; another gets an empty list by the POST to `managedlist`.
 * The routes for items go through `withList` or `withItem`, which find the list by the request's
 * customer and answer 404 before a handler runs. Handlers change the items in place, so a later
 * request sees the change. Lists and the id counter start afresh with each call of
 * `shoppingListService`.
 */
import { customers } from '../host/customers';
import { assortment } from '../pictures';
import { isExample } from './products/examples';
import { complete, type Routes, refuse, type ServiceRequest } from './routes';

interface Item {
  id: string;
  wob: string;
  amount: number;
  checked: boolean;
}

interface List {
  id: string;
  /** The newest first. */
  items: Item[];
}

// By the last digits, so that neighbours in a list come from different corners of the shop.
const mixed = assortment
  .flatMap(({ wob }) => (isExample('withoutPrice', wob) ? [] : wob))
  .sort((a, b) => (b % 1000) - (a % 1000));

/**
 * The two slices share no article as long as `mixed` holds at least 126.
 */
const savedBy = { [customers.anna.id]: mixed.slice(0, 120), [customers.bela.id]: mixed.slice(-6) };

/** One list for each customer, in every country. A customer who is neither Anna nor Béla has none at first. */
export function shoppingListService(): Routes {
  // One counter for all lists, raised before use: the first item gets the id 7001, and a deleted
  // item's id is not given out again.
  let lastId = 7000;
  const createItem = (wob: number | string, amount: number, checked = false): Item => {
    lastId += 1;
    return { id: String(lastId), wob: String(wob), amount, checked };
  };

  const lists = new Map<string | undefined, List>();
  const createList = (customerId?: string, wobs: number[] = []) => {
    // Varied by position: the indexes 1, 6 and 11 get the amount 2, the indexes 4, 16 and 28 are
    // checked. In a list of six that is the second and the fifth item.
    const items = wobs.map((wob, index) => createItem(wob, index % 5 === 1 ? 2 : 1, index % 12 === 4));
    lists.set(customerId, { id: `list-${customerId}`, items });
  };
  for (const [customerId, wobs] of Object.entries(savedBy)) createList(customerId, wobs);

  const describeLists = ({ customerId }: ServiceRequest) => {
    const list = lists.get(customerId);
    return list ? [{ id: list.id, type: 'DEFAULT' }] : [];
  };
  const toSaved = ({ id, ...item }: Item) => ({ itemId: id, ...item });

  /** Nobody reaches another customer's list or item. */
  const withList = (answer: (items: Item[], request: ServiceRequest) => unknown) => (request: ServiceRequest) => {
    const list = lists.get(request.customerId);
    // A route without `:listId` falls back to the customer's own list and so passes the comparison
    // below; another list's id fails it.
    const { listId = list?.id } = request.params;
    return list && list.id === listId ? answer(list.items, request) : refuse(404);
  };
  const withItem = (answer: (item: Item, items: Item[], request: ServiceRequest) => unknown) =>
    withList((items, request) => {
      const item = items.find(({ id }) => id === request.params.itemId);
      return item ? answer(item, items, request) : refuse(404);
    });

  return {
    'GET /shopping-list/managedlist': describeLists,
    'POST /shopping-list/managedlist': (request: ServiceRequest) => {
      // Has to come first, because `createList` would replace the existing list and its items.
      if (lists.has(request.customerId)) return refuse(409);
      createList(request.customerId);
      return complete(201, describeLists(request)[0]);
    },
    'GET /shopping-list/managedlist/shoppinglist/:listId/listeditems': withList((items, { query }) => {
      // Pages count from 0: of 120 items with a `pagesize` of 50, page 2 starts at 100, holds 20
      // and is the last, since 150 >= 120.
      const size = Number(query.get('pagesize'));
      const start = Number(query.get('page')) * size;
      return {
        content: items.slice(start, start + size),
        totalElements: items.length,
        last: start + size >= items.length,
      };
    }),
    'PUT /shopping-list/managedlist/shoppinglist/:listId/item/:itemId': withItem((item, _, { body }) => {
      const { amount, checked } = body as Item;
      // Changes the stored item itself; an `id` or `wob` in the body is ignored.
      return toSaved(Object.assign(item, { amount, checked }));
    }),
    'GET /shopping-list/v2/shopping-lists/items': withList((items, { query }) => {
      const wobs = query.get('wobs')?.split(',') ?? [];
      return { content: items.filter(({ wob }) => wobs.includes(wob)).map(toSaved) };
    }),
    'POST /shopping-list/v2/shopping-lists/items': withList((items, { body }) => {
      const { wob, amount } = body as Item;
      if (items.some(item => item.wob === wob)) return refuse(409);
      const item = createItem(wob, amount);
      items.unshift(item);
      return complete(201, toSaved(item));
    }),
    'DELETE /shopping-list/v2/shopping-lists/items/:itemId': withItem((item, items) => {
      // The item was just found in this same array, so the index can't be -1.
      items.splice(items.indexOf(item), 1);
      return complete(204);
    }),
  };
}
