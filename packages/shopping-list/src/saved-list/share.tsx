import { createLoader } from '@qv/core';
import { ShareButton } from '@qv/design-system';
import { getShoppingListShareableProducts, type ShareableProduct } from '@qv/integration';
import { useEffect, useState } from 'react';
import { useTenantContext } from '../screen/contexts';
import { usePageTranslation } from '../texts/translations';
import { trackShoppingListShare } from '../tracking/events';
import { MAX_NUMBER_OF_ENTRIES, useGenerateShareMessage } from './share-message';

interface LookUp {
  wobs: readonly string[];
  locale: string;
  products: readonly ShareableProduct[];
}

/** A failed look-up answers with an empty list; it shows by missing the very articles that were found before. */
const hasFailed = (lookUp: LookUp, former: LookUp) =>
  lookUp.products.length === 0 &&
  lookUp.locale === former.locale &&
  former.wobs.every(wob => lookUp.wobs.includes(wob));

/** Keeps what it has while it asks again, and when that fails. */
function useShareableProducts(wobs: readonly string[]) {
  const { locale } = useTenantContext();
  const [held, setHeld] = useState<LookUp>({ wobs: [], locale, products: [] });
  useEffect(() => {
    const loader = createLoader({
      load: async () => ({ wobs, locale, products: await getShoppingListShareableProducts(wobs.map(Number)) }),
      onResult: lookUp => setHeld(former => (hasFailed(lookUp, former) ? former : lookUp)),
    });
    loader.start();
    return loader.stop;
  }, [wobs, locale]);
  return held.products;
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
