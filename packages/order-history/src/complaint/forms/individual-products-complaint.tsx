/*
 * Lets the customer set a count and a reason for the lines of an order. `useProductForm` holds the
 * working copy, which the rows read and change by article number. Only a copy that passes
 * validation is written to the shared draft, after which the caller moves on.
 */
import {
  DropdownField,
  FieldError,
  Heading,
  NumberStepper,
  Separator,
  toNumberStepperOptions,
} from '@qv/design-system';
import { View } from 'react-native';
import { LayerPage, useReveal } from '../../details/layer-page';
import { Spacer } from '../../details/layout';
import { t } from '../../texts/translations';
import { useComplaint } from '../complaint-context';
import { getLineKey, ProductTile } from '../product-tile';
import { toReasonOptions } from '../reasons';
import { ContinueButton } from './continue-button';
import { lacksReason, useProductForm } from './use-product-form';

export function IndividualProductsComplaint({ onContinue }: { onContinue: () => void }) {
  const { order, setOrder } = useComplaint();
  const form = useProductForm(order.products);
  const { page, measure, reveal } = useReveal<number>();
  const reasons = toReasonOptions(order.possibleProductReasons);

  function goOn() {
    // One complete product is enough to enable the button, so another may still lack its reason
    // here. If the first line has count 1 and a reason, and the second count 1 without one,
    // `findIndex` gives 1. That matches the position under which the row was measured, since rows
    // and products have the same order.
    if (!form.validate()) return reveal(form.products.findIndex(lacksReason));
    setOrder({ ...order, products: form.products });
    onContinue();
  }

  return (
    <LayerPage {...page} button={<ContinueButton disabled={!form.hasFilled} onPress={goOn} />}>
      <Heading kind="tertiary">{t('order.complaint.individualProductsPrompt')}</Heading>
      <Spacer />
      {form.wobs.map((wob, position) => (
        <View key={getLineKey(wob, position)} onLayout={measure(position)}>
          <ProductTile
            wob={wob}
            center={
              <NumberStepper
                options={toNumberStepperOptions(form.getCounterOptions(wob))}
                value={form.getCount(wob)}
                onChange={form.countUpdater(wob)}
              />
            }
          />
          <Spacer />
          <DropdownField
            disabled={form.getCount(wob) === 0}
            options={reasons}
            value={form.getReason(wob)}
            onChange={form.reasonUpdater(wob)}
          />
          {form.getShowReasonMissing(wob) && <FieldError>{t('order.complaint.missingReasonWarning')}</FieldError>}
          <Separator />
        </View>
      ))}
    </LayerPage>
  );
}
