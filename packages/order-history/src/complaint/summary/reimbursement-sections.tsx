/*
 * Offers two forms of the reimbursement section: a radio group that changes the type in the
 * summary context, and a banner that only states it. The summary page draws one of them, the group
 * when the order allows more than one type. Both take the same `style` prop, so the page can swap
 * them.
 */
import { Banner, Heading, RadioButtonFieldGroup, Text } from '@qv/design-system';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { t } from '../../texts/translations';
import { getReimbursementLabel, reimbursementTypeFromString, reimbursementTypes } from '../reimbursement';
import { useComplaintSummary } from './summary-context';

export function ReimbursementTypeSelection({ style }: { style?: StyleProp<ViewStyle> }) {
  // The chosen value passes through `reimbursementTypeFromString` before it is stored, so the
  // context holds a reimbursement type and not the group's raw value.
  const { reimbursementType, setReimbursementType } = useComplaintSummary();
  return (
    <View style={style}>
      <Heading kind="secondary">{t('order.complaint.summary.reimbursementType.prompt')}</Heading>
      <RadioButtonFieldGroup
        required
        options={reimbursementTypes.map(type => ({ value: type, label: getReimbursementLabel(type) }))}
        selectedValue={reimbursementType}
        onChange={value => setReimbursementType(reimbursementTypeFromString(value))}
      />
    </View>
  );
}

/** Says what will be asked for where there is no choice. */
export function ReimbursementTypeInfo({ style }: { style?: StyleProp<ViewStyle> }) {
  // A refund has a sentence of its own; any other type is named by its label.
  const { reimbursementType } = useComplaintSummary();
  return (
    <Banner testID="complaint-reimbursement-type-info" styles={{ container: style }}>
      <Text>
        {reimbursementType === 'refund'
          ? t('order.complaint.summary.reimbursementType.autoRefundHint')
          : getReimbursementLabel(reimbursementType)}
      </Text>
    </Banner>
  );
}
