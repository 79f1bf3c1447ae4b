/*
 * Lists a few fixed articles as purchase history tiles, each in a boundary of its own.
 */
import { ItemSeparator, Text } from '@qv/design-system';
import { FlatList } from 'react-native';
import { TileBoundary } from '../tiles/lending/tile-boundary';
import { TileWithPurchaseHistoryData } from '../tiles/row-tile/tile-with-purchase-history-data';
import { ColorWheel } from './color-wheel';

/**
 * The numbers are also the list's keys, by way of String, so none may occur twice.
 */
const wobs = [1443425, 1000000, 1611577, 1661010, 1000001];

/**
 * One element serves all rows, but React mounts it separately wherever a tile draws it.
 */
const alternatives = (
  <ColorWheel>
    <Text weight="bold">Platz für Alternativen</Text>
    <Text>wenn Produkt nicht angezeigt werden kann</Text>
  </ColorWheel>
);

/** Articles that the shop has, that it only remembers, and that it doesn't know. */
export const PurchaseHistory = () => (
  <FlatList
    data={wobs}
    keyExtractor={String}
    ItemSeparatorComponent={ItemSeparator}
    renderItem={({ item }) => (
      <TileBoundary>
        <TileWithPurchaseHistoryData wob={item} notFoundBottom={alternatives} />
      </TileBoundary>
    )}
  />
);
