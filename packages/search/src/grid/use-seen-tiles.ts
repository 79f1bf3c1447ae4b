import { useCallback, useEffect, useRef } from 'react';
import type { ViewToken } from 'react-native';
import { getTileKeys, type Row } from './rows';
import { trackTileSeen } from './tile-tracking';

export const viewabilityConfig = { itemVisiblePercentThreshold: 75, minimumViewTime: 500 };

const getTiles = (rows: readonly Row[]) => rows.flatMap(row => row.tiles);

/** Reports all the tiles in view whenever these change; answers the list's `onViewableItemsChanged`. */
export function useSeenTiles(rows: readonly Row[]) {
  const seen = useRef<readonly Row[]>([]);
  const report = useCallback((inView: readonly Row[]) => {
    seen.current = inView;
    for (const tile of getTiles(inView)) trackTileSeen(tile);
  }, []);

  // The list tells of other rows only, not of another tile in a row that stays.
  useEffect(() => {
    const timer = setTimeout(() => {
      const inView = seen.current.flatMap(({ key }) => rows.find(row => row.key === key) ?? []);
      const haveRowsStayed = inView.length === seen.current.length;
      if (haveRowsStayed && getTileKeys(getTiles(inView)) !== getTileKeys(getTiles(seen.current))) report(inView);
    }, viewabilityConfig.minimumViewTime);
    return () => clearTimeout(timer);
  }, [rows, report]);

  return useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<Row>[] }) => report(viewableItems.map(({ item }) => item)),
    [report],
  );
}
