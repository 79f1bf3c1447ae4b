/*
 * Lays out one cart line, with the picture in a third of the width and the details in the rest.
 * The product's own facts come from the view model, while the four places are filled by the
 * caller. The name and the surface around the line share one navigate function, which is how
 * presses on both can be counted as one.
 */
import { Pressable, Text, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EnergyLabelView } from '../../energy-label/energy-label-view';
import { useT } from '../../texts/translations';
import { InfoHintView } from '../facts/info-hint';
import { ProductTitleView } from '../facts/product-title-view';
import { ProductPicture } from '../picture/product-picture';
import { TouchSurface } from '../press/touch-surface';
import { ElectricalDeviceLink } from './electrical-device-link';
import { EntryPriceView } from './entry-price-view';
import type { ProductEntryViewModel } from './product-entry-view-model';

/**
 * topRight, center and bottomLeft are put straight into a View, so they have to be elements: React
 * Native accepts bare strings inside Text alone. bottomRight is wrapped in Text and may be a
 * string such as "6,90 €".
 */
export interface ProductEntryPlaces {
  topRight?: ReactNode;
  center?: ReactNode;
  bottomLeft?: ReactNode;
  bottomRight?: ReactNode;
}

/** A line of the cart: the product, and the places for what the customer does with it. */
export function ProductEntryView({
  topRight,
  center,
  bottomLeft,
  bottomRight,
  ...entry
}: ProductEntryViewModel & ProductEntryPlaces) {
  const t = useT();
  // When navigation is disabled, the surface loses its handler, but the name stays a button marked
  // as disabled, so screen readers can still announce it.
  const { navigate, disableNavigation } = entry;
  return (
    <TouchSurface onPress={disableNavigation ? undefined : navigate} style={styles.entry}>
      <View style={styles.image}>
        <ProductPicture uri={entry.imageUrl} style={styles.picture} />
      </View>
      <View style={styles.information}>
        <View style={[styles.row, styles.head]}>
          <Pressable
            accessibilityRole="button"
            accessibilityHint={t('tile.a11y.hint')}
            onPress={navigate}
            disabled={disableNavigation}
            style={styles.title}
          >
            <ProductTitleView {...entry} />
          </Pressable>
          {topRight && <View style={styles.topRight}>{topRight}</View>}
        </View>
        <EntryPriceView {...entry.price} />
        {entry.energyEfficiency && <EnergyLabelView {...entry.energyEfficiency} />}
        {entry.infoHint && <InfoHintView {...entry.infoHint} />}
        {entry.showElectricalDeviceHint && <ElectricalDeviceLink />}
        {center}
        <View style={[styles.row, styles.bottom]}>
          <View>{bottomLeft}</View>
          {bottomRight && (
            <Text size="l" weight="bold" color="color2" style={styles.total}>
              {bottomRight}
            </Text>
          )}
        </View>
      </View>
    </TouchSurface>
  );
}

const { xxs, s } = theme.dimension.spacing.spacingNext;
/**
 * The bottom row's margin leaves out the gap that the column already adds: with s 16 and xxs 4, a
 * gap of 4 and a margin of 12 make 16. The automatic left margin keeps the total at the right
 * edge, even when it wraps onto its own line.
 */
const styles = StyleSheet.create({
  entry: { flexDirection: 'row' },
  image: { flex: 3, alignItems: 'center' },
  picture: { width: '75%', height: 100 },
  information: { flex: 6, gap: xxs.value },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  // The control in the corner is higher than a short name: it reaches over the price, in place of pushing it down.
  head: { zIndex: 1 },
  title: { flex: 6 },
  topRight: { flex: 1, alignItems: 'flex-end', marginBottom: -s.value },
  total: { marginLeft: 'auto', textAlign: 'right' },
  bottom: { flexWrap: 'wrap', gap: xxs.value, alignItems: 'center', marginTop: s.value - xxs.value },
});
