/*
 * Draws a filter value in one of two looks: a pill with its name and count, or a round swatch with
 * a label beneath. Both looks take the same props, so a slider can swap one for the other.
 */
import { QvImageView } from '@qv/core';
import { Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { TagView } from './tag-view';

/** A facet's value, or a sort with its key. */
export interface SliderItem {
  name: string;
  /**
   * Selection goes by the key where there is one, otherwise by the name.
   */
  key?: string;
  count?: number;
}

export interface ItemProps {
  item: SliderItem;
  selected: boolean;
}

/** A colour's name holds the address of its swatch as well. */
export function splitName(name: string) {
  // A name without '||' comes back whole as the label, with imageUrl undefined; ColorItem then
  // shows the label alone.
  const [label = '', imageUrl] = name.split('||');
  return { label, imageUrl };
}

/**
 * A count of 0 is left out like a missing one: 'fest' with 12 reads 'fest (12)', with 0 just
 * 'fest'.
 */
export const DefaultItemComponent = ({ item: { name, count }, selected }: ItemProps) => (
  <TagView selected={selected}>
    <Text weight="medium" color={selected ? 'color2' : 'color3'} flexShrink={1}>
      {count ? `${name} (${count})` : name}
    </Text>
  </TagView>
);

export function ColorItem({ item, selected }: ItemProps) {
  const { label, imageUrl } = splitName(item.name);
  return (
    <View style={styles.column}>
      {Boolean(imageUrl) && (
        <View style={[styles.frame, selected && styles.selectedFrame]}>
          <QvImageView uri={imageUrl} style={selected ? styles.selectedSwatch : styles.swatch} />
        </View>
      )}
      <Text size="s" textAlign="center" color={selected ? 'color2' : 'color10'}>
        {label}
      </Text>
    </View>
  );
}

const { palette } = theme;
const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2, overflow: 'hidden' }) as const;

/**
 * The frame stays 40 wide in both states, border included. A swatch of 36 leaves a gap of 1 on
 * each side, and one of 30 inside the thicker border a gap of 3.
 */
const styles = StyleSheet.create({
  column: { width: 70, minHeight: 40, alignItems: 'center', gap: theme.dimension.spacing.spacingNext.xxs.value },
  frame: {
    ...circle(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.inactive.hex,
  },
  selectedFrame: { borderWidth: 2, borderColor: palette.cta.hex },
  swatch: circle(36),
  selectedSwatch: circle(30),
});
