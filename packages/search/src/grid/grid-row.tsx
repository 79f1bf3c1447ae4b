/*
 * Draws one row of the grid and picks a view for each tile in it. A tile whose type has a
 * registered view gets that view; any other is drawn as a product, with the search text and its
 * position added to the tracking data. Rows and tiles are memoized, so they are drawn again only
 * when they get another object or when something they read themselves changes.
 */
import { NarrowColumn, theme } from '@qv/design-system';
import { getSearchTile, getTileViewByType } from '@qv/integration';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useQueryKey } from '../query/query-key';
import { getProductSearchStore } from '../results/search-stores';
import { SearchBoundary } from '../search-boundary';
import { dispatchTrackingProduct } from '../tracking/tracking-store';
import type { GridTileData } from './mixin';
import { getTileKey, ITEMS_PER_ROW, type Row } from './rows';
import { trackProductTileClicked } from './tile-tracking';

function ProductTileView({ product }: { product: GridTileData }) {
  // Read without subscribing: a new query alone doesn't redraw the tile.
  const { searchType, query } = getProductSearchStore(useQueryKey()).queryData;
  const SearchTile = getSearchTile();
  const { gridPosition, originalPosition } = product.metadata;
  if (!SearchTile) return null;
  // Spread first, so the search's own text and position win over values of the same name. An empty
  // search text is sent as undefined.
  const metadata = {
    ...product.trackingProduct.metadata,
    productSearchQuery: query || undefined,
    productSearchPosition: gridPosition,
  };
  // With positions in the key, a product that moves from place 4 to 6 is mounted anew and reports
  // its new place.
  return (
    <SearchTile
      // The lent tile keeps the properties that it first got, and would report a place that it has left.
      key={`${gridPosition}/${originalPosition}`}
      product={product}
      trackingProduct={{ ...product.trackingProduct, metadata }}
      context={{ ...product.context, containerSource: searchType }}
      onPress={() => trackProductTileClicked(product)}
    />
  );
}

const GridTile = memo(function GridTile({ tile }: { tile: GridTileData }) {
  const TileView = getTileViewByType(tile.metadata.type);
  return (
    <View style={styles.cell}>
      <SearchBoundary>
        {TileView ? (
          <TileView tileData={tile} dispatchTrackingProduct={dispatchTrackingProduct} />
        ) : (
          <ProductTileView product={tile} />
        )}
      </SearchBoundary>
    </View>
  );
});

/**
 * The memo helps only while an unchanged row stays the same object, which is why the list hands
 * its previous rows to `toRows`.
 */
export const GridRow = memo(function GridRow({ row }: { row: Row }) {
  return (
    <NarrowColumn>
      <View style={styles.row}>
        {row.tiles.map(tile => (
          <GridTile key={getTileKey(tile)} tile={tile} />
        ))}
      </View>
    </NarrowColumn>
  );
});

const gap = theme.dimension.spacing.spacingNext.xxs.value;
/**
 * Each cell brings the gap on its left and the row adds the last one on the right, so the outer
 * edges and the spaces between tiles are equally wide.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingRight: gap, paddingBottom: gap },
  // A fixed share: a last tile that stands alone keeps the width of one column.
  cell: { width: `${100 / ITEMS_PER_ROW}%`, paddingLeft: gap },
});
