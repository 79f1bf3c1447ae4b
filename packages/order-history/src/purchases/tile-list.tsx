/*
 * Draws the articles of a purchase as tiles with separators between them. The list turns each
 * `wob` into a number and places the lines; each row looks up its tile while rendering and gives
 * it the alternatives as `notFoundBottom`.
 */
import { Separator } from '@qv/design-system';
import { getPurchaseHistoryTile } from '@qv/integration';
import { Fragment, memo } from 'react';
import { StyleSheet } from 'react-native';
import { Alternatives } from '../alternatives/alternatives';

interface PurchaseHistoryTileListProps {
  wobs: readonly (number | string)[];
  hideTopBorder?: boolean;
  hideBottomBorder?: boolean;
}

const Line = () => <Separator style={styles.line} />;

/**
 * The only prop is a number, so a redrawn list skips rows whose article is unchanged.
 */
const Row = memo(function Row({ wob }: { wob: number }) {
  const Tile = getPurchaseHistoryTile();
  // Without a tile the row stays empty.
  return Tile && <Tile wob={wob} notFoundBottom={<Alternatives wob={wob} />} />;
});

/** The articles of one purchase, with a line above and below each. */
export const PurchaseHistoryTileList = ({ wobs, hideTopBorder, hideBottomBorder }: PurchaseHistoryTileListProps) =>
  wobs.map((wob, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a receipt can name an article twice
    <Fragment key={`${wob}-${position}`}>
      {position === 0 && !hideTopBorder && <Line />}
      <Row wob={Number(wob)} />
      {!(hideBottomBorder && position === wobs.length - 1) && <Line />}
    </Fragment>
  ));

const styles = StyleSheet.create({ line: { marginBottom: 0 } });
