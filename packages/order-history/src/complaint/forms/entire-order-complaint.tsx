/*
 * Asks for the one reason that applies to the whole order. The choice starts from the draft's
 * reason, stays in local state, and reaches the draft only when the customer goes on. The button
 * is disabled until a real reason is chosen.
 */
import { DropdownField, Heading, StorePickupPackageServiceIcon, Text, theme } from '@qv/design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LayerPage } from '../../details/layer-page';
import { t } from '../../texts/translations';
import { useComplaint } from '../complaint-context';
import { NO_ORDER_REASON_KEY, orderReasonFrom, toReasonOptions } from '../reasons';
import { ContinueButton } from './continue-button';

export function EntireOrderComplaint({ onContinue }: { onContinue: () => void }) {
  const { order, setOrder } = useComplaint();
  const [reason, setReason] = useState(order.selectedOrderReason);

  function goOn() {
    // Without this the summary would still see the old reason. React renders both changes
    // together, so the next step starts with the new one, and a return to this form finds it
    // again.
    setOrder({ ...order, selectedOrderReason: reason });
    onContinue();
  }

  return (
    <LayerPage button={<ContinueButton disabled={reason.code === NO_ORDER_REASON_KEY} onPress={goOn} />}>
      <Heading kind="tertiary">{t('order.complaint.entireOrder.text')}</Heading>
      <View style={styles.parcel}>
        <StorePickupPackageServiceIcon width={64} height={64} />
        <Text flex={1}>{t('order.complaint.entireOrder.iconHint')}</Text>
      </View>
      <DropdownField
        options={toReasonOptions(order.possibleOrderReasons)}
        value={reason.code}
        onChange={code => setReason(orderReasonFrom(code))}
      />
    </LayerPage>
  );
}

const { m, s } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  parcel: { flexDirection: 'row', alignItems: 'center', gap: s.value, marginVertical: m.value },
});
