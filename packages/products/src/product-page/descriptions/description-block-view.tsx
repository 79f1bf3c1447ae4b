// biome-ignore-all lint/suspicious/noArrayIndexKey: lines and cells have nothing but their place, and equal texts are common
import { QvImageView } from '@qv/core';
import { Heading, Link, List, ListItem, Text, theme } from '@qv/design-system';
import { followQvLink } from '@qv/integration';
import { Fragment } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import type { DescriptionBlock, DescriptionLink, Seal, TableRows } from '../../data/detail-page-product';
import { SealsView } from './seals-view';
import { ARTICLE_NUMBER_MARKER } from './sections';

/**
 * Internal links stay in the app; those of another type, or of none, go to the system. openURL
 * rejects when the address can't be opened, and the empty catch keeps that from becoming an
 * unhandled rejection: the press then has no effect.
 */
function follow({ href, type }: DescriptionLink) {
  if (type === 'INTERNAL') followQvLink(href);
  else Linking.openURL(href).catch(() => {});
}

/**
 * The first row is taken as the head and gets the role, weight and background of one. Cells share
 * their row evenly, so columns line up just when the rows have equally many cells: a row of 2
 * splits at the half, a row of 3 at the thirds.
 */
const Grid = ({ rows }: { rows: TableRows }) => (
  <View role="table" style={styles.grid}>
    {rows.map((cells, row) => (
      <View key={row} role="row" style={[styles.gridRow, row === 0 && styles.gridHead]}>
        {cells.map((cell, column) => (
          <View key={column} role={row === 0 ? 'columnheader' : 'cell'} style={styles.cell}>
            <Text weight={row === 0 ? 'medium' : 'normal'} lineHeight={lineHeight.l.value}>
              {cell}
            </Text>
          </View>
        ))}
      </View>
    ))}
  </View>
);

/**
 * Its parts are optional and appear in a fixed order, whatever their order in the data.
 */
interface DescriptionBlockViewProps extends DescriptionBlock {
  /** They stand above the line with the article number. */
  seals?: readonly Seal[];
}

/**
 * The seals are drawn before a text that holds the article number marker; a block without such a
 * text leaves them out. The double negation turns an empty heading or link text into false, so
 * that no bare string lands outside a Text. Pictures and links have their address as key, which
 * must therefore be unique within a block.
 */
export const DescriptionBlockView = ({
  heading,
  bulletpoints,
  images,
  table,
  texts,
  links,
  seals,
}: DescriptionBlockViewProps) => (
  <>
    {!!heading && <Heading kind="quaternary">{heading}</Heading>}
    {bulletpoints && (
      <List>
        {bulletpoints.map((point, place) => (
          <ListItem key={place}>{point}</ListItem>
        ))}
      </List>
    )}
    {images && (
      <View style={styles.symbols}>
        {images.map(({ src }) => (
          <QvImageView key={src} uri={src} resizeMode="contain" style={styles.symbol} />
        ))}
      </View>
    )}
    {table && <Grid rows={table} />}
    {texts?.map((text, place) => (
      <Fragment key={place}>
        {seals && text.includes(ARTICLE_NUMBER_MARKER) && <SealsView seals={seals} />}
        <Text lineHeight={lineHeight.xl.value}>{text}</Text>
      </Fragment>
    ))}
    {links?.map(link => (
      <View key={link.href} style={styles.link}>
        {!!link.text && <Text lineHeight={lineHeight.xl.value}>{link.text}</Text>}
        <Link linkAction={() => follow(link)}>{link.linkText}</Link>
      </View>
    ))}
  </>
);

/**
 * The components above read these constants while rendering, which happens after the module has
 * loaded, so they may stand below them.
 */
const { lineHeight } = theme.typography;
const { xs, xxs } = theme.dimension.spacing.spacingNext;
const ground = theme.palette.backgroundPage.hex;

/**
 * The grid draws its top and left edge, and each cell its right and bottom one. Neighbours thus
 * share a single line instead of doubling it.
 */
const styles = StyleSheet.create({
  symbols: { flexDirection: 'row', flexWrap: 'wrap', gap: xs.value },
  symbol: { width: 40, height: 40 },
  grid: { borderTopWidth: 1, borderLeftWidth: 1, borderColor: ground },
  gridRow: { flexDirection: 'row' },
  gridHead: { backgroundColor: ground },
  cell: { flex: 1, padding: xs.value, borderRightWidth: 1, borderBottomWidth: 1, borderColor: ground },
  link: { alignItems: 'flex-start', gap: xxs.value },
});
