/*
 * Offers the choice between single products and the entire order and passes it to the complaint
 * context, which tracks real changes. Values other than `entireOrderComplaint` count as
 * `singleProductsComplaint`, which also satisfies the narrower type.
 */
import { RadioButtonFieldGroup } from '@qv/design-system';
import { t } from '../../texts/translations';
import { useComplaint } from '../complaint-context';

export function ComplaintOrderTypeSelection() {
  const { complaintType, changeComplaintType } = useComplaint();
  return (
    <RadioButtonFieldGroup
      options={[
        {
          value: 'singleProductsComplaint',
          label: t('order.complaint.selectComplaintType.individualOrderProductsOption'),
        },
        { value: 'entireOrderComplaint', label: t('order.complaint.selectComplaintType.entireOrderOption') },
      ]}
      selectedValue={complaintType}
      onChange={value => changeComplaintType(value === 'entireOrderComplaint' ? value : 'singleProductsComplaint')}
    />
  );
}
