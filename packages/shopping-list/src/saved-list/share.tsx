import { createLoader } from '@qv/core';
import { ShareButton } from '@qv/design-system';
import { getShoppingListShareableProducts, type ShareableProduct } from '@qv/integration';
import { useEffect, useState } from 'react';
import { useTenantContext } from '../screen/contexts';
import { usePageTranslation } from '../texts/translations';
import { trackShoppingListShare } from '../tracking/events';
import { MAX_NUMBER_OF_ENTRIES, useGenerateShareMessage } from './share-message';

/** Keeps what it has while it asks again, and when that fails. */
function useShareableProducts(wobs: readonly string[]) {
  const { locale } = useTenantContext();
  const [products, setProducts] = useState<ShareableProduct[]>([]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each country has its own products and titles
  useEffect(() => {
    const loader = createLoader({
      load: () => getShoppingListShareableProducts(wobs.map(Number)),
      onResult: setProducts,
    });
    loader.start();
    return loader.stop;
  }, [wobs, locale]);
  return products;
}

export function Share({ wobs }: { wobs: readonly string[] }) {
  const { t } = usePageTranslation();
  const products = useShareableProducts(wobs);
  const generateMessage = useGenerateShareMessage();
  return (
    <ShareButton
      testID="shoppinglist-share"
      title={t('shoppinglist.shared.title')}
      accessibilityLabel={t('shoppinglist.shared.accessibilityLabel')}
      message={() => generateMessage(products)}
      onSuccess={() => trackShoppingListShare(wobs.slice(0, MAX_NUMBER_OF_ENTRIES))}
    />
  );
}
