import { deepEqual } from '@qv/core';
import type { GridTileData } from './mixin';

export const ITEMS_PER_ROW = 2;

export interface Row {
  key: string;
  tiles: readonly GridTileData[];
}

export const getTileKey = ({ gtin, metadata }: GridTileData) => `row_${gtin || `${metadata.type}_${metadata.id}`}`;
export const getTileKeys = (tiles: readonly GridTileData[]) => tiles.map(getTileKey).join(':');

// Providers make their tiles anew at every drawing.
const keepIfSame = (tile: GridTileData, former?: GridTileData) =>
  former && (former === tile || deepEqual(former, tile)) ? former : tile;

/** A tile that has kept its place stays the same record in a row of the same key, and so isn't drawn again. */
export function toRows(tiles: readonly GridTileData[], formerRows: readonly Row[]): readonly Row[] {
  return Array.from({ length: Math.ceil(tiles.length / ITEMS_PER_ROW) }, (_, index) => {
    const former = formerRows[index];
    const inRow = tiles
      .slice(index * ITEMS_PER_ROW, (index + 1) * ITEMS_PER_ROW)
      .map((tile, column) => keepIfSame(tile, former?.tiles[column]));
    const kept = inRow.filter((tile, column) => tile === former?.tiles[column]).length;
    if (!former || kept === 0) return { key: `${index}:${getTileKeys(inRow)}`, tiles: inRow };
    return kept === inRow.length && kept === former.tiles.length ? former : { key: former.key, tiles: inRow };
  });
}
