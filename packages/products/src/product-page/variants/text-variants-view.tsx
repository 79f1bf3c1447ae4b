/*
 * Shows one group of named variants as a dropdown, with a link to a size table above it if the
 * group has one. The dropdown itself works with strings, so options go in as places and are turned
 * back into options when one is chosen. A choice then goes through the delay in the view model
 * instead of navigating at once.
 */
import {
  DropdownField,
  type DropdownFieldProps,
  Layer,
  LayerHeader,
  Pressable,
  Table,
  Text,
  theme,
} from '@qv/design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { TextSelector, VariantOption } from '../../data/detail-page-product';
import { useLayerState } from '../../notification-layer/notification-layer';
import { useT } from '../../texts/translations';
import { trackEvent } from '../../tracking/track-event';
import { selectAfterClosing, type VariantGroup } from './variants-view-model';

/**
 * Swaps the field's own options for whole variants, so callers never handle the strings.
 */
interface BetterDropdownProps extends Omit<DropdownFieldProps, 'options'> {
  options: readonly VariantOption[];
  onSelect: (option: VariantOption) => void;
}

/** Tells options apart by their place, because two may have the same label. */
function BetterDropdown({ options, onSelect, ...field }: BetterDropdownProps) {
  const choose = (place: string) => {
    // The place "2" gives the third option. A place outside the list gives none and is ignored;
    // the field's value is such a place, "-1", while no option is selected.
    const option = options[Number(place)];
    if (option) onSelect(option);
  };
  return (
    <DropdownField
      {...field}
      options={options.map(({ label }, place) => ({ label, value: String(place) }))}
      // A choice opens another page: this one goes on naming its own product.
      value={String(options.findIndex(option => option.isSelected))}
      onChange={choose}
    />
  );
}

type SizeTableLinkProps = NonNullable<TextSelector['confectionSizeTable']> & { heading: string };

/**
 * The link and the layer that it opens. Without rows the table gets an empty list, and without a
 * footer none is drawn.
 */
function SizeTableLink({ heading, table = [], footer }: SizeTableLinkProps) {
  const t = useT();
  const { open, openLayer, closeLayer } = useLayerState(false);
  const handleOpenConfectionSizeLayer = () => {
    openLayer();
    trackEvent('productConfectionSizeTableOpen');
  };
  return (
    <>
      <Pressable accessibilityRole="button" hitSlop={12} throttleDuration={300} onPress={handleOpenConfectionSizeLayer}>
        <Text color="color2" textDecorationLine="underline">
          {t('variants.confectionSizeTable')}
        </Text>
      </Pressable>
      <Layer open={open} onClose={closeLayer}>
        <LayerHeader headline={heading} />
        <ScrollView style={styles.sizes}>
          <Table data={table} stickyColumn />
          {!!footer && <Text style={styles.footer}>{footer}</Text>}
        </ScrollView>
      </Layer>
    </>
  );
}

/** Variants with a name, such as sizes. */
export function TextVariantsView({ textVariants }: { textVariants: VariantGroup<TextSelector> }) {
  // The group's onSelect isn't taken out here, because calling it directly would skip the closing
  // time.
  const { heading, options = [], confectionSizeTable, onPress } = textVariants;
  // As the label is a row of elements and not a string, the dropdown gets the heading separately
  // as its accessibility label.
  const label = (
    <View style={styles.label}>
      <Text flexShrink={1}>{heading}</Text>
      {confectionSizeTable && <SizeTableLink {...confectionSizeTable} heading={heading} />}
    </View>
  );
  return (
    <BetterDropdown
      label={label}
      accessibilityLabel={heading}
      options={options}
      onOpen={onPress}
      onSelect={option => selectAfterClosing(textVariants, option)}
    />
  );
}

const { s, xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  label: { flexDirection: 'row', justifyContent: 'space-between', gap: xs.value, marginBottom: xs.value },
  sizes: { backgroundColor: theme.palette.color9.hex },
  footer: { padding: s.value, backgroundColor: theme.palette.color5.hex },
});
