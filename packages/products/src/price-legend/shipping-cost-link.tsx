import { LauncherParams, Navigator } from '@qv/core';
import { Link } from '@qv/design-system';
import { CONTENT_IDENTIFIERS } from '@qv/integration';
import type { ReactNode } from 'react';
import { getTranslation, useT } from '../texts/translations';

function handleShippingCostsLink() {
  Navigator.navigateTo(
    'ContentContainer',
    new LauncherParams(getTranslation('price.shippingCosts.title'), { contentID: CONTENT_IDENTIFIERS.shippingCosts }),
  );
}

export function ShippingCostLink({ children }: { children?: ReactNode }) {
  const t = useT();
  return (
    <Link size="s" linkAction={handleShippingCostsLink} accessibilityLabel={t('price.shippingCosts.title')}>
      {children}
    </Link>
  );
}
