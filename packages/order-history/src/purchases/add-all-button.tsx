import { AddMultipleToCartComponent } from '@qv/cart';
import { View } from '@qv/design-system';

/** Which of the articles can still be bought is for the cart to decide. */
export const AddAllProductsToCartButton = ({ wobs }: { wobs: readonly (number | string)[] }) => (
  <View>
    <AddMultipleToCartComponent wobs={wobs} />
  </View>
);
