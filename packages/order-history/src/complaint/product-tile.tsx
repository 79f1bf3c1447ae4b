import { getOrderComplaintTile, type OrderComplaintTileProps } from '@qv/integration';

export function ProductTile(props: OrderComplaintTileProps) {
  const Tile = getOrderComplaintTile();
  return Tile ? <Tile {...props} /> : null;
}

/** An order can have two lines of one article; the lines never move. */
export const getLineKey = (wob: number, position: number) => `${wob}-${position}`;
