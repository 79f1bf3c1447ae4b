/*
 * Loads the payment modes, expands them with getPaymentNames and draws a box for those names that
 * getPayment has an icon for. The boxes are sized from the row's measured width, so they get their
 * final size only after the first layout.
 */
import { useLoad } from '@qv/core';
import { Text, theme } from '@qv/design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getAllPaymentModesForCountry } from '../service/calls';
import { createCartError } from '../service/perform';
import { t } from '../texts/translations';
import { getPayment, getPaymentNames } from './brands';

async function fetchPaymentModes() {
  const modes = await getAllPaymentModesForCountry();
  // getPaymentNames needs an array; throwing here turns an answer of another shape into a failed
  // load instead of an error while rendering.
  if (!Array.isArray(modes)) throw createCartError();
  return modes;
}

/** The ways to pay that the checkout accepts in this country, five to a line. */
export function PaymentTypes() {
  const { data: modes = [] } = useLoad(fetchPaymentModes, []);
  // Zero until onLayout reports. In a row 360 wide a box is 60 wide with a margin of 6 on either
  // side, so five of them take 5 × 72 = 360.
  const [width, setWidth] = useState(0);
  // Rounded down: five boxes that are a hair too wide would wrap after the fourth.
  const measures = { width: Math.floor(width / 6), margin: width / 60 };
  return (
    <View style={styles.block}>
      <Text size="s" style={styles.headline}>
        {t('checkout.hint.paymentTypes')}
      </Text>
      <View style={styles.row} onLayout={event => setWidth(event.nativeEvent.layout.width)}>
        {getPaymentNames(modes).map(name => {
          // Undefined for a name such as 'Credit card', which has no picture of its own; such
          // names get no box.
          const icon = getPayment(name, styles.icon);
          return (
            icon && (
              <View key={name} style={[styles.box, measures]}>
                {icon}
              </View>
            )
          );
        })}
      </View>
    </View>
  );
}

const { m, xs, xxs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  block: { marginVertical: m.value / 2, marginHorizontal: xs.value },
  headline: { marginLeft: xs.value },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  box: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: theme.palette.color4.hex,
    borderRadius: xxs.value,
    backgroundColor: theme.palette.background.hex,
  },
  icon: { marginHorizontal: 10 },
});
