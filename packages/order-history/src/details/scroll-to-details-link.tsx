import { Text, theme, View } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import { OpenAmountSign } from '../status/open-amount-sign';
import { t } from '../texts/translations';

/** Leads past the products; its sign tells that a payment waits down there. */
export const ScrollToDetailsLink = ({ linkAction, amountOpen }: { linkAction: () => void; amountOpen: number }) => (
  <View styles={styles.row}>
    <Text testID="order-scroll-to-details" color="color2" onPress={linkAction} style={styles.link}>
      {t('order.scrollToDetails')}
    </Text>
    {amountOpen > 0 && <OpenAmountSign />}
  </View>
);

const { s, xxs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  // The text's touch area reaches into the room above and below it.
  row: { flexDirection: 'row', alignItems: 'center', gap: xxs.value, marginVertical: -s.value, zIndex: 1 },
  link: { flexShrink: 1, paddingVertical: s.value, textDecorationLine: 'underline' },
});
