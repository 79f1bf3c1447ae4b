/*
 * Fetches the customer's lists, and creates the default one if there are none.
 */
import { rememberCustomer } from '@qv/core';
import { DEFAULT_LIST, type ManagedList, readList } from './records';
import { fetch } from './request';
import { buildManagedListUrl } from './urls';

export async function getLists() {
  const { data } = await fetch(buildManagedListUrl(), { method: 'get' });
  return readList<ManagedList>(data);
}

export async function createList(type: string): Promise<ManagedList> {
  const { data } = await fetch(buildManagedListUrl(), { method: 'post', body: { type } });
  const { id } = data as Partial<ManagedList>;
  // The cast above checks nothing. Only a missing id fails here; an id of 0 passes.
  if (id === undefined) throw new Error('The shopping-list service answered without the new list');
  return { id, type };
}

export async function getListsOrCreate() {
  // Taken before the request, so that a change of customer during it is noticed; then the empty
  // result is returned as it is.
  const stillTheirs = rememberCustomer();
  const lists = await getLists();
  // The next customer may have a list already.
  return lists.length === 0 && stillTheirs() ? [await createList(DEFAULT_LIST)] : lists;
}
