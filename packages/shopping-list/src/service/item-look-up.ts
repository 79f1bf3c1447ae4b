import DataLoader from 'dataloader';
import { getItems } from './items';
import type { ShoppingListItem } from './records';

async function lookUp(wobs: readonly string[]) {
  const { content } = await getItems(wobs);
  return wobs.map(wob => content.find(item => String(item.wob) === wob));
}

let loader: DataLoader<string, ShoppingListItem | undefined> | undefined;

/** The saved item of an article, if there is one. Hearts that are drawn together share a request. */
export function getItemByWob(wob: string) {
  loader ??= new DataLoader(lookUp, { cache: false, maxBatchSize: 50, batchScheduleFn: send => setTimeout(send, 0) });
  return loader.load(wob);
}
