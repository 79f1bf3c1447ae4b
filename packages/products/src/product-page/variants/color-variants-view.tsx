/*
 * Shows the selected colour as a pill and opens a layer with all the colours when it is pressed.
 * Choosing a row closes the layer and hands the option to the shared variant logic. The selected
 * option is worked out once per drawing and marks both the pill and its row.
 */
import { AngleDownIcon, Layer, LayerHeader, Pressable, Text, theme } from '@qv/design-system';
import { FlatList, StyleSheet, View } from 'react-native';
import type { ColorSelector } from '../../data/detail-page-product';
import { useLayerState } from '../../notification-layer/notification-layer';
import { selectAfterClosing, type VariantGroup } from './variants-view-model';

type ColorOption = ColorSelector['options'][number];

const Swatch = ({ hex }: { hex?: string }) => <View style={[styles.swatch, { backgroundColor: hex }]} />;

/** The colour of the product shown, which opens the list of all its colours. */
export function ColorVariantsView({ colorVariants }: { colorVariants: VariantGroup<ColorSelector> }) {
  // Without options the list is empty and nothing is selected, so the pill is drawn with neither a
  // label nor a colour.
  const { heading, options = [], onPress } = colorVariants;
  const { open, openLayer, closeLayer } = useLayerState(false);
  const selected = options.find(option => option.isSelected);
  // The group's own callback runs on opening the layer, not on choosing a colour.
  const handleOpenLayer = () => {
    openLayer();
    onPress();
  };
  // The layer is told to close before the choice is passed on; keep this order, as the helper is
  // meant to act after the closing.
  const handleCloseSelectLayer = (option: ColorOption) => {
    closeLayer();
    selectAfterClosing(colorVariants, option);
  };

  // Rows are compared with the selected option by identity. If several options were flagged as
  // selected, only the first would be bold and announced as such.
  const renderRow = ({ item }: { item: ColorOption }) => (
    <Pressable
      accessibilityRole="button"
      accessibilityState={{ selected: item === selected }}
      onPress={() => handleCloseSelectLayer(item)}
      style={styles.row}
    >
      <Swatch hex={item.hex} />
      <Text color="color2" weight={item === selected ? 'bold' : 'normal'} flex={1}>
        {item.label}
      </Text>
    </Pressable>
  );

  return (
    <View style={styles.group}>
      <Text>{heading}</Text>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={heading}
        accessibilityValue={{ text: selected?.label }}
        borderRadius={100}
        throttleDuration={300}
        onPress={handleOpenLayer}
        style={styles.pill}
      >
        <Swatch hex={selected?.hex} />
        <Text color="color2" weight="medium" flex={1}>
          {selected?.label}
        </Text>
        <AngleDownIcon width={20} height={20} color={palette.color2.hex} />
      </Pressable>
      <Layer open={open} onClose={closeLayer}>
        <LayerHeader headline={heading} />
        <FlatList
          data={options}
          initialNumToRender={20}
          keyExtractor={({ label, hex }) => label + hex}
          renderItem={renderRow}
          style={styles.list}
        />
      </Layer>
    </View>
  );
}

/**
 * These constants stand below the component that uses the palette. That works because it reads
 * them only when drawn, after the module has been evaluated; the styles read them at once and must
 * come after them.
 */
const { palette } = theme;
const { m, s, xs, xxs } = theme.dimension.spacing.spacingNext;
/**
 * Shared by the pill and the rows. The const assertion keeps 'row' and 'center' as literal types,
 * which the style types ask for.
 */
const line = { flexDirection: 'row', alignItems: 'center', gap: s.value } as const;

/**
 * The pill's right padding overrides the general one on that side. The swatch is 35 wide, so any
 * radius from 17.5 up makes it a circle.
 */
const styles = StyleSheet.create({
  group: { gap: xs.value },
  pill: { ...line, padding: xxs.value, paddingRight: m.value, borderWidth: 2, borderColor: palette.color3.hex },
  swatch: { width: 35, height: 35, borderRadius: 18, borderWidth: 1, borderColor: palette.color10.hex },
  list: { backgroundColor: palette.color9.hex },
  row: { ...line, marginTop: 2, padding: s.value, backgroundColor: palette.color5.hex },
});
