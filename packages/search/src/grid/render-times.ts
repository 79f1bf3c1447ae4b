import { PerformanceTracker, trackSystemEvent } from '@qv/core';
import type { SearchType } from '@qv/integration';
import { type RefObject, useEffect, useMemo, useState } from 'react';
import { type FlatList, type HostInstance, Platform } from 'react-native';
import { isFullTextSearch } from '../query/grid-type';
import type { Row } from './rows';
import { createSearchLogger } from './tell-providers';

const MEASURED_PAGES = 10;

type List = RefObject<FlatList<Row> | null>;

/** A view can tell its measures once it is laid out. Without a list nobody is called. */
const whenLaidOut = (list: List, callback: () => void) =>
  (list.current?.getNativeScrollRef() as HostInstance | null | undefined)?.measure(callback);

/** Reports how long pages take from the beginning of their drawing to the list's layout. */
export function useRenderTimes(list: List, searchType: SearchType, page: number) {
  const tracker = useMemo(() => {
    if (page >= MEASURED_PAGES) return undefined;
    const name = `ProductSearchGrid-${searchType}-${page}`;
    return new PerformanceTracker({ type: 'timeToRender', name, startDirectly: true, logger: createSearchLogger() });
  }, [searchType, page]);
  useEffect(() => {
    if (tracker) whenLaidOut(list, () => tracker.finishTracking());
  }, [list, tracker]);

  const [firstDrawnAt] = useState(() => performance.now());
  useEffect(() => {
    if (!isFullTextSearch(searchType)) return;
    whenLaidOut(list, () => {
      const renderTime = `${performance.now() - firstDrawnAt}ms`;
      trackSystemEvent('timeToRenderInitialSearchPage', { platform: Platform.OS, renderTime });
    });
  }, [list, searchType, firstDrawnAt]);
}
