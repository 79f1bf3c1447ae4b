/*
 * Builds the service's addresses on the base registered under `URL_KEY`, which is read at each
 * call, so it must be registered before the first address is built.
 */
import { UrlProvider } from '@qv/core';
import type { Id } from './records';

export const URL_KEY = 'shopping';

export const buildManagedListUrl = () => `${UrlProvider.readUrl(URL_KEY)}/managedlist`;

/**
 * Encoding keeps a slash or question mark in an id from changing the path.
 */
const buildListUrl = (listId: Id) => `${buildManagedListUrl()}/shoppinglist/${encodeURIComponent(listId)}`;
export const buildShoppingListListedItemsUrl = (listId: Id) => `${buildListUrl(listId)}/listeditems`;
export const buildShoppingListItemUrl = (listId: Id) => `${buildListUrl(listId)}/item`;

export const buildItemsUrl = () => `${UrlProvider.readUrl(URL_KEY)}/v2/shopping-lists/items`;
