/*
 * Draws the order number as a barcode with the number in plain text below it, or a message that
 * names the number if it can't be encoded.
 */
import { Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { Path, Rect, Svg } from 'react-native-svg';
import { t } from '../texts/translations';
import { drawBarcode } from './barcode';

export function PickupBarcode({ orderId }: { orderId: number | string }) {
  const barcode = drawBarcode(String(orderId));
  // Characters outside Code 128 end here, such as the "№" in "№7".
  if (!barcode) return <Text>{t('error.barcode', { orderId })}</Text>;
  const { width, height, bars } = barcode;
  // The white rectangle lies under the bars, so the code keeps its contrast on a dark background.
  return (
    <View style={styles.box}>
      <Text weight="bold" accessibilityRole="header">
        {t('order.barcode.header')}
      </Text>
      <Svg width={width} height={height}>
        <Rect width={width} height={height} fill="white" />
        <Path d={bars} fill="black" />
      </Svg>
      <Text>{orderId}</Text>
    </View>
  );
}

const { xs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    gap: xs.value,
    padding: xs.value,
    borderWidth: 1,
    borderColor: theme.palette.border.hex,
    borderRadius: theme.radius.m.value,
  },
});
