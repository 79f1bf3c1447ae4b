import { AddMultipleToCartComponent } from '@qv/cart';
import { View } from '@qv/design-system';

/** One of each article, in however many lines it stands. Which can still be bought is for the cart to decide. */
export const AddAllProductsToCartButton = ({ wobs }: { wobs: readonly (number | string)[] }) => (
  <View>
    <AddMultipleToCartComponent wobs={[...new Set(wobs.map(Number))]} />
  </View>
);
