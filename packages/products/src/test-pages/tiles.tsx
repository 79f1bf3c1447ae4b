/*
 * Shows one article in many kinds of tile below each other, for comparing them by eye. The number
 * typed in Tiles becomes the wob, which keys the boundary and goes down to Gallery. Gallery loads
 * the article and asks the integration registries for the tile components; where a registry has
 * none, the entry keeps its heading and stays empty. The tick lives in Tiles, above the keyed
 * boundary, so the checkable rows are ticked together and stay so when the article changes.
 */
import { Checkbox, DropdownField, Heading, InputField, Pressable, Text, theme } from '@qv/design-system';
import {
  getAlternativesTile,
  getOrderComplaintTile,
  getRetailMediaTile,
  getSearchTile,
  getShoppingListCheckableTile,
  getShoppingListTile,
} from '@qv/integration';
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTileByWob } from '../data/tile-loaders';
import { TileBoundary } from '../tiles/lending/tile-boundary';
import { VerticalProductTileByWob } from '../tiles/row-tile/vertical-product-tile-by-wob';
import { VerticalTileSkeleton } from '../tiles/row-tile/vertical-tile-skeleton';
import { ColorWheel } from './color-wheel';

/**
 * The only option is also the chosen value, and no change handler is passed, so the dropdown stays
 * at it.
 */
const amount = { label: '2 ', value: '2 ' };

/** What the in-store checklist draws below its products. */
const CheckableBottom = ({ children }: { children: ReactNode }) => (
  <ColorWheel style={styles.bottom}>
    {children}
    <DropdownField
      accessibilityLabel="Menge"
      options={[amount]}
      value={amount.value}
      additionalContainerStyle={styles.amount}
    />
  </ColorWheel>
);
const FivePieces = () => (
  <CheckableBottom>
    <Text color="success">Verfügbar (5 Stück)</Text>
  </CheckableBottom>
);
/**
 * Seven lines against the one in FivePieces show how a row copes with a tall bottom. The numbers
 * in the array serve just as keys.
 */
const TenPieces = () => (
  <CheckableBottom>
    {[1, 2, 3, 4, 5, 6, 7].map(line => (
      <Text key={line} size="m">
        Verfügbar (10 Stück)
      </Text>
    ))}
  </CheckableBottom>
);

/**
 * Rows keep no tick of their own; they draw the one they are given and report a press.
 */
interface TickProps {
  isTicked: boolean;
  onTick: () => void;
}
interface CheckableProps extends TickProps {
  wob: number;
  bottom?: ReactNode;
  /**
   * Colours the area around the checkbox, not the tile beside it.
   */
  isGrey?: boolean;
}

/**
 * A press on the area or on the checkbox leads to the same onTick. With accessible={false} the
 * area isn't read as one element, so screen readers reach the checkbox and its label.
 */
function CheckableRow({ wob, bottom, isGrey, isTicked, onTick }: CheckableProps) {
  // Asked for while rendering, not on import, because the tile is there only once it has been
  // registered. The capital letter is needed for JSX to take the variable as a component.
  const CheckableTile = getShoppingListCheckableTile();
  return (
    <View style={styles.row}>
      <View style={styles.tile}>{CheckableTile && <CheckableTile wob={wob} bottom={bottom} />}</View>
      <Pressable accessible={false} onPress={onTick} style={[styles.tickArea, isGrey && styles.grey]}>
        <ColorWheel style={styles.tick}>
          <Checkbox id="cb-1" accessibilityLabel="Abgehakt" checked={isTicked} onChange={onTick} />
        </ColorWheel>
      </Pressable>
    </View>
  );
}

interface EntryProps {
  heading?: string;
  description?: string;
  isHalf?: boolean;
  children?: ReactNode;
}

/**
 * Without a heading and description an entry simply continues the one above, as two of the
 * checkable rows do.
 */
const Entry = ({ heading, description, isHalf, children }: EntryProps) => (
  <View>
    {heading && <Heading kind="secondary">{heading}</Heading>}
    {description && <Text>{description}</Text>}
    <View style={isHalf ? styles.half : undefined}>{children}</View>
  </View>
);

function Gallery({ wob, ...tick }: TickProps & { wob: number }) {
  // Entries that check tile stay empty until it has loaded. The retail media and vertical tiles
  // don't wait, as they need just the wob, while the search tile is given the loaded product.
  const { tile } = useTileByWob(wob);
  const [OrderComplaintTile, ShoppingListTile, SearchTile] = [
    getOrderComplaintTile(),
    getShoppingListTile(),
    getSearchTile(),
  ];
  const [RetailMediaTile, AlternativesTile] = [getRetailMediaTile(), getAlternativesTile()];
  return (
    <View style={styles.entries}>
      <Entry heading="OrderComplaintTile (RetoureKachel)" description="Kachel für die Retoure Seite">
        {tile && OrderComplaintTile && <OrderComplaintTile wob={wob} />}
      </Entry>
      <Entry
        heading="ShoppingListCheckableTile"
        description="Kachel für die Einkaufsliste, die ein Produkt darstellt und ein Häkchen zum Abhaken enthält."
      >
        {tile && <CheckableRow {...tick} wob={wob} isGrey />}
      </Entry>
      <Entry heading="ShoppingListCheckableTile + embeddings">
        {tile && <CheckableRow {...tick} wob={wob} bottom={<FivePieces />} isGrey />}
      </Entry>
      <Entry>{tile && <CheckableRow {...tick} wob={wob} bottom={<FivePieces />} />}</Entry>
      <Entry>{tile && <CheckableRow {...tick} wob={wob} bottom={<TenPieces />} />}</Entry>
      <Entry heading="ShoppingListCheckableTile Skeleton">
        <VerticalTileSkeleton />
      </Entry>
      <Entry heading="ShoppingListTile" description="Kachel für die Merkliste">
        {tile && ShoppingListTile && <ShoppingListTile wob={wob} />}
      </Entry>
      <Entry heading="SearchTile" isHalf>
        {tile && SearchTile && <SearchTile product={tile.product} />}
      </Entry>
      <Entry heading="RetailMediaTile" isHalf>
        {RetailMediaTile && (
          <RetailMediaTile
            wob={wob}
            imageBottomLeft={
              <ColorWheel style={styles.sponsored}>
                <Text weight="bold">Gesponsort</Text>
              </ColorWheel>
            }
          />
        )}
      </Entry>
      <Entry heading="VerticalProductTile">
        <VerticalProductTileByWob wob={wob} />
      </Entry>
      <Entry heading="AlternativesTile" description="Kachel für Produktalternativen">
        {tile && AlternativesTile && <AlternativesTile wob={wob} />}
      </Entry>
    </View>
  );
}

/** Every kind of tile for one article. */
export function Tiles() {
  // Kept as text, so that the field can be emptied and typed into freely.
  const [number, setNumber] = useState('1545732');
  const [isTicked, setIsTicked] = useState(false);
  // An empty field gives 0, and text that is no number gives NaN, which becomes 0 too. Typing
  // 649007 passes through 6, 64, 649 and so on; each new wob changes the boundary's key, so
  // Gallery is mounted afresh and keeps nothing from the number before.
  const wob = Number(number) || 0;
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <InputField label="WOB" placeholder="Enter WOB" keyboardType="numeric" value={number} onChangeText={setNumber} />
      <TileBoundary key={wob} canRetry>
        <Gallery wob={wob} isTicked={isTicked} onTick={() => setIsTicked(!isTicked)} />
      </TileBoundary>
    </ScrollView>
  );
}

/**
 * In a row the tile and the tick area share the width 3 to 1, and the tick fills the height of its
 * area.
 */
const styles = StyleSheet.create({
  page: { padding: 12, gap: 5 },
  entries: { gap: 5 },
  half: { width: '50%' },
  row: { flexDirection: 'row' },
  tile: { flex: 3 },
  tickArea: { flex: 1, width: 80 },
  grey: { backgroundColor: theme.palette.backgroundAlternative.hex },
  tick: { height: '100%' },
  bottom: { alignItems: 'flex-start' },
  amount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  sponsored: { borderRadius: 10 },
});
