/** Goes back to the service as it came, as a number or as a text. */
export type Id = number | string;

/** The type of the one list that is the shopping list. */
export const DEFAULT_LIST = 'DEFAULT';

export interface ManagedList {
  id: Id;
  type: string;
}

export interface ListedItem {
  id: Id;
  wob: string;
  amount: number;
  /** Ticked off in the store. */
  checked: boolean;
}

export interface ListedItemsPage {
  content: ListedItem[];
  totalElements: number;
  last: boolean;
}

/** A saved article; its `itemId` is the `id` that it has in a page. */
export interface ShoppingListItem {
  itemId: Id;
  wob: string;
  /** The look-up needn't tell it. */
  amount?: number;
}

export type ItemUpdate = ShoppingListItem & Pick<ListedItem, 'amount' | 'checked'>;

export const toItemUpdate = ({ id, wob, amount, checked }: ListedItem): ItemUpdate => ({
  itemId: id,
  wob,
  amount,
  checked,
});

/** An answer without its list must not pass for an empty list. */
export function readList<Entry>(list: unknown): Entry[] {
  if (!Array.isArray(list)) throw new Error('The shopping-list service answered without a list');
  return list;
}

export const readContent = <Entry>(answer: unknown) => readList<Entry>((answer as { content?: unknown }).content);

type SentItem = Pick<ListedItem, 'id' | 'wob'> & Partial<ListedItem>;

/** Without its id or its article, an item can be neither shown nor removed. */
const isWhole = (item?: Partial<SentItem>): item is SentItem => item?.id !== undefined && item.wob !== undefined;

export function toListedItemsPage(answer: unknown): ListedItemsPage {
  const sent = readContent<Partial<SentItem>>(answer);
  const content = sent.filter(isWhole).map(({ id, wob, amount = 1, checked = false }) => ({
    id,
    wob: String(wob),
    amount,
    checked,
  }));
  const { totalElements = 0, last = false } = answer as Partial<ListedItemsPage>;
  // Nothing follows an empty page, whatever it says.
  return { content, totalElements, last: last || sent.length === 0 };
}
