import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Heading } from '../text/heading';
import { NarrowColumn } from '../text/room';
import { theme } from '../theme/theme';

export interface LayerHeaderProps {
  /** A single blank keeps the row's height without a text. */
  headline?: string;
  /** Stands opposite the close button. */
  getHeaderElement?: () => ReactNode;
}

export function LayerHeader({ headline, getHeaderElement }: LayerHeaderProps) {
  if (!headline && !getHeaderElement) return null;
  const heading = <Heading style={styles.headline}>{headline}</Heading>;
  if (!getHeaderElement) return <View style={[styles.item, styles.besideClose]}>{heading}</View>;

  const element = <View style={styles.item}>{getHeaderElement()}</View>;
  const onIos = Platform.OS === 'ios';
  return (
    <NarrowColumn>
      <View style={styles.row}>
        <View style={[styles.cell, styles.atStart]}>{onIos && element}</View>
        <View style={[styles.middle, styles.item]}>{heading}</View>
        <View style={[styles.cell, styles.atEnd]}>{!onIos && element}</View>
      </View>
    </NarrowColumn>
  );
}

const { m, xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  cell: { flex: 1 },
  // What a short headline doesn't need goes to the sides: in a third of a small phone, "Alle löschen" breaks.
  middle: { maxWidth: '50%', paddingHorizontal: xs.value },
  item: { paddingTop: m.value, paddingBottom: xs.value },
  // The same room at both sides keeps the headline in the middle and clear of the cross.
  besideClose: { paddingHorizontal: m.value + 40 },
  atStart: { alignItems: 'flex-start', paddingLeft: m.value },
  atEnd: { alignItems: 'flex-end', paddingRight: m.value },
  // As high as the cross beside it.
  headline: { textAlign: 'center', lineHeight: 22 },
});
