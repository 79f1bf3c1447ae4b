import { useRef } from 'react';
import { getAnswer, getFailure, getOwner, isRunning, refreshViews, reloadEntry, type SharedKey } from './entries';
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
  // When a further page has failed, the others needn't be asked for again.
  const cutOffAfter = useRef<Page[]>(undefined);
  async function loadFurther(id: string, isAwaited: boolean) {
    const pages = getPages();
    if (isRunning(id) || endsWithLast(pages)) return;
    await reloadEntry(id, () => loadUpTo(pages.length + 1, pages), isAwaited);
    cutOffAfter.current = getFailure(id) && pages;
  }
  const askAgain = (id: string) => (cutOffAfter.current === getPages() ? loadFurther(id, false) : refreshViews(id));
  const { shared, id } = useEntry(key, () => loadUpTo(getPages().length, []), options, askAgain);

  return Object.assign(shared, {
    hasMore: shared.data !== undefined && !endsWithLast(shared.data),
    async loadMore() {
      if (id) await loadFurther(id, true);
    },
    async reloadLastPage() {
      const pages = getPages();
      if (id) await reloadEntry(id, () => loadUpTo(pages.length, pages.slice(0, -1)));
    },
  });
}
