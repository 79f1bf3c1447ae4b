/*
 * Shows the share button of the saved list. The products are fetched ahead, and the message is put
 * together only when the button asks for it.
 */
import { useShared } from '@qv/core';
import { ShareButton } from '@qv/design-system';
import { getShoppingListShareableProducts } from '@qv/integration';
import { usePageTranslation } from '../texts/translations';
import { trackShoppingListShare } from '../tracking/events';
import { MAX_NUMBER_OF_ENTRIES, useGenerateShareMessage } from './share-message';

export function Share({ wobs }: { wobs: readonly string[] }) {
  const { t } = usePageTranslation();
  // The key holds the `wobs`, so a changed list is fetched anew; until that answer comes, the
  // previous products stay in use.
  const { data: products = [] } = useShared(
    ['shareable products', wobs],
    async () => getShoppingListShareableProducts(wobs.map(Number)),
    { keepPreviousData: true },
  );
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
