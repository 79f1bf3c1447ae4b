import { deepEqual } from '@qv/core';
import type { GridTileData } from './mixin';

export const ITEMS_PER_ROW = 2;

export interface Row {
  key: string;
  tiles: readonly GridTileData[];
}

export const getTileKey = ({ gtin, metadata }: GridTileData) => `row_${gtin || `${metadata.type}_${metadata.id}`}`;

// Providers make their tiles anew at every drawing.
const isSame = (one?: GridTileData, other?: GridTileData) => one === other || deepEqual(one, other);

/** A row whose tiles have kept their places is the former row itself, and so isn't drawn again. */
export function toRows(tiles: readonly GridTileData[], formerRows: readonly Row[]): readonly Row[] {
  return Array.from({ length: Math.ceil(tiles.length / ITEMS_PER_ROW) }, (_, index) => {
    const inRow = tiles.slice(index * ITEMS_PER_ROW, (index + 1) * ITEMS_PER_ROW);
    const former = formerRows[index];
    const isUnchanged =
      former?.tiles.length === inRow.length && inRow.every((tile, column) => isSame(tile, former.tiles[column]));
    return isUnchanged ? former : { key: inRow.map(getTileKey).join(':'), tiles: inRow };
  });
}
