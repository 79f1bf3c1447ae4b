import { getAnswer, getOwner, isRunning, reloadEntry, type SharedKey } from './entries';
import { type Shared, type SharedOptions, useEntry } from './use-shared';

/** `data` is the list of the loaded pages; `reload`, like every load by itself, asks for all of them again. */
export interface SharedPages<Page> extends Shared<Page[]> {
  hasMore: boolean;
  /** Adds the next page. Does nothing after the last page, or while a load of the list runs. */
  loadMore: () => Promise<void>;
  /** Asks again for the last loaded page alone, as after a removal. */
  reloadLastPage: () => Promise<void>;
}

/**
 * Like `useShared`, for a list that comes page by page: one request at a time, beginning with the page 0.
 *
 *     const { data: pages, loadMore } = useSharedPages('purchases', loadPurchases, { isLastPage: page => page.isLast });
 */
export function useSharedPages<Page>(
  key: SharedKey | undefined,
  loadPage: (index: number, previous: Page | undefined) => Promise<Page>,
  { isLastPage, ...options }: SharedOptions & { isLastPage: (page: Page) => boolean },
): SharedPages<Page> {
  const endsWithLast = (pages: Page[]) => pages.slice(-1).some(page => isLastPage(page));
  const getPages = (): Page[] => (id && getAnswer<Page[]>(id)?.data) || [];

  async function loadUpTo(count: number, kept: Page[]) {
    const owner = getOwner(options);
    const pages = [...kept];
    while (pages.length < Math.max(count, 1) && !endsWithLast(pages) && owner === getOwner(options)) {
      pages.push(await loadPage(pages.length, pages[pages.length - 1]));
    }
    return pages;
  }
  const { shared, id } = useEntry(key, () => loadUpTo(getPages().length, []), options);

  return Object.assign(shared, {
    hasMore: shared.data !== undefined && !endsWithLast(shared.data),
    async loadMore() {
      const pages = getPages();
      if (id && !isRunning(id) && !endsWithLast(pages)) await reloadEntry(id, () => loadUpTo(pages.length + 1, pages));
    },
    async reloadLastPage() {
      const pages = getPages();
      if (id) await reloadEntry(id, () => loadUpTo(pages.length, pages.slice(0, -1)));
    },
  });
}
