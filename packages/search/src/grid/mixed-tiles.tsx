import { HintScreenImage, HintScreenView } from '@qv/core';
import { theme } from '@qv/design-system';
import { getPriceLegend } from '@qv/integration';
import { memo, type ReactElement, type Ref, type RefObject, useLayoutEffect, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SearchBoundary } from '../search-boundary';
import { t } from '../texts/results/translations';
import { GridRow } from './grid-row';
import type { GridTileData } from './mixin';
import { type Row, toRows } from './rows';
import { useSeenTiles, viewabilityConfig } from './use-seen-tiles';

interface MixedTilesProps {
  flatListRef: Ref<FlatList<Row>>;
  tiles: readonly GridTileData[];
  isLoading: boolean;
  isAtTop: RefObject<boolean>;
  header: ReactElement;
  loadMore: () => void;
  onRefresh: () => void;
}

const renderRow = ({ item }: { item: Row }) => <GridRow row={item} />;

// Without it the list hands every mounted cell a new renderer at each drawing. React Native's types leave it out.
const keepingCells = { strictMode: true };

const Legend = memo(function Legend() {
  const PriceLegend = getPriceLegend();
  return <SearchBoundary>{PriceLegend && <PriceLegend />}</SearchBoundary>;
});

const ProductsEmptyView = ({ header }: { header: ReactElement }) => (
  <View style={styles.empty}>
    {header}
    <HintScreenView
      image={HintScreenImage.noSearchResults}
      title={t('no-results-title')}
      descriptionText={t('no-results')}
    />
  </View>
);

function useRows(tiles: readonly GridTileData[]) {
  const drawn = useRef<readonly Row[]>([]);
  const rows = toRows(tiles, drawn.current);
  useLayoutEffect(() => {
    drawn.current = rows;
  });
  return rows;
}

/** The list makes its own rows: those of `numColumns` are new at every drawing, and would all be drawn again. */
export function MixedTiles({ flatListRef, tiles, isLoading, isAtTop, header, loadMore, onRefresh }: MixedTilesProps) {
  const rows = useRows(tiles);
  const trackSeenRows = useSeenTiles(rows);
  if (rows.length === 0 && !isLoading) return <ProductsEmptyView header={header} />;
  return (
    <FlatList
      {...keepingCells}
      ref={flatListRef}
      testID="product-grid"
      data={rows}
      renderItem={renderRow}
      initialNumToRender={6}
      // Rows are tall and rich: few at a time leave the script free for presses while the list scrolls.
      maxToRenderPerBatch={3}
      windowSize={11}
      onScroll={({ nativeEvent }) => {
        isAtTop.current = nativeEvent.contentOffset.y <= 0;
      }}
      onEndReached={loadMore}
      onEndReachedThreshold={2}
      onRefresh={onRefresh}
      refreshing={false}
      // Taps in a tile's layer pass through the list first, which would spend one on closing the keyboard.
      keyboardShouldPersistTaps="handled"
      viewabilityConfig={viewabilityConfig}
      onViewableItemsChanged={trackSeenRows}
      ListHeaderComponent={header}
      ListFooterComponent={rows.length > 0 ? <Legend /> : null}
      contentContainerStyle={rows.length === 0 && styles.stretched}
    />
  );
}

const styles = StyleSheet.create({
  stretched: { flexGrow: 1 },
  empty: { flex: 1, backgroundColor: theme.palette.background.hex },
});
