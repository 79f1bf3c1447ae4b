/*
 * Draws two tabs and reports to tracking which one is shown. The content of the first is unmounted
 * while the second is open, so its local state starts afresh on return. The error guard of the
 * second stays mounted throughout and is merely empty while the first is shown.
 */
import { SafePart, Screen, TabControl } from '@qv/core';
import { Loading } from '@qv/design-system';
import { getMyProducts } from '@qv/integration';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { usePageTranslation } from '../texts/translations';
import { trackShoppingListMetaInformation } from '../tracking/events';
import { shoppingListErrorContext } from '../tracking/logging';
import { useTenantContext } from './contexts';
import { NoProductsFallback } from './failure-views';

function MyProductsWrapper() {
  // The tenant's fields may be absent, so they get defaults before they are passed on. `isActive`
  // is fixed because this wrapper is drawn only while its tab is open.
  const { isLoggedIn = false, customerId = '', tenantId = '' } = useTenantContext();
  const MyProducts = getMyProducts();
  return <MyProducts customerId={String(customerId)} tenantId={String(tenantId)} isLoggedIn={isLoggedIn} isActive />;
}

/** The children are the first tab; the second shows what the customer has bought before. */
export function Tabs({ children }: PropsWithChildren) {
  const { t } = usePageTranslation();
  const [isFirstShown, setIsFirstShown] = useState(true);
  const firstLabel = t('shoppinglist.tabs.shopping');
  useEffect(() => trackShoppingListMetaInformation(firstLabel), [firstLabel]);

  const show = (label: string) => {
    const isFirst = label === firstLabel;
    // `isFirstShown` still tells the tab from before the press, so pressing the open tab again
    // reports nothing.
    if (isFirst !== isFirstShown) trackShoppingListMetaInformation(label);
    setIsFirstShown(isFirst);
  };

  return (
    <Screen>
      <TabControl values={[firstLabel, t('shoppinglist.tabs.supplyreco')]} onChange={show} />
      {isFirstShown && children}
      {/* Stands behind both tabs, so that it remembers a failure. */}
      <SafePart
        errorContext={shoppingListErrorContext}
        placeholder={<Loading />}
        fallback={!isFirstShown && <NoProductsFallback />}
      >
        {!isFirstShown && <MyProductsWrapper />}
      </SafePart>
    </Screen>
  );
}
