import type { SelectedStore } from '@qv/core';
import { Link, Text } from '@qv/design-system';
import { MarkedText, type ProductSearchTextKey } from '../texts/results/translations';
import { openStoreFinderMap } from './selected-store';

/** A text that may name the customer's store, and may link to the store finder. */
export const StoreText = ({ textKey, store }: { textKey: ProductSearchTextKey; store?: SelectedStore }) => (
  <Text weight="medium" flexShrink={1}>
    <MarkedText
      textKey={textKey}
      values={{ street: store?.address?.street ?? '', city: store?.address?.city ?? '' }}
      mark={<Link weight="medium" linkAction={openStoreFinderMap} />}
    />
  </Text>
);
