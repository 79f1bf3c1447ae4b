/*
 * Lists what the complaint is about, in one of two forms chosen by the complaint type. For single
 * products only the filled-out ones appear, each with its chosen count and reason. For an entire
 * order every product appears with its maximum count, and the one reason for the whole order
 * follows below the list.
 */
import { InputLabel, Separator, Text } from '@qv/design-system';
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import { t } from '../../texts/translations';
import { useComplaint } from '../complaint-context';
import { type ComplaintProduct, isProductFilledOut } from '../complaint-order';
import { getLineKey, ProductTile } from '../product-tile';

export const AmountInfo = ({ amount }: { amount: number }) => (
  <Text>{t('order.complaint.summary.count', { count: amount })}</Text>
);

export const AmountWithReasonInfo = ({ amount, reason }: { amount: number; reason: string }) => (
  <View>
    <AmountInfo amount={amount} />
    <Text>{t('order.complaint.summary.reason', { reason })}</Text>
  </View>
);

interface ProductListProps {
  products: readonly ComplaintProduct[];
  /**
   * Fills the centre of each tile, which is how one list serves both forms.
   */
  additionalProductInfo: (product: ComplaintProduct) => ReactNode;
}

export const ProductList = ({ products, additionalProductInfo }: ProductListProps) =>
  products.map((product, position) => (
    <View key={getLineKey(product.wob, position)}>
      <ProductTile wob={product.wob} center={additionalProductInfo(product)} />
      <Separator />
    </View>
  ));

// The tiles are not drawn again for every letter that is typed below them.
export const ProductSummary = memo(function ProductSummary() {
  // Reads the complaint context and not the summary context: the latter gets a new value with
  // every letter typed, and `memo` does not hold back context changes.
  const { order, complaintType } = useComplaint();
  if (complaintType === 'singleProductsComplaint')
    return (
      <ProductList
        products={order.products.filter(isProductFilledOut)}
        additionalProductInfo={({ count, selectedReason }) => (
          <AmountWithReasonInfo amount={count} reason={selectedReason.text} />
        )}
      />
    );
  return (
    <>
      <ProductList
        products={order.products}
        additionalProductInfo={({ maximumCount }) => <AmountInfo amount={maximumCount} />}
      />
      <InputLabel>{t('order.complaint.summary.entireOrderComplaintReasonLabel')}</InputLabel>
      <Text>{order.selectedOrderReason.text}</Text>
      <Separator />
    </>
  );
});
