/*
 * Turns the text it is given into a link that opens the content page on shipping costs, under a
 * translated title.
 */
import { Link } from '@qv/design-system';
import { CONTENT_IDENTIFIERS, openContentPage } from '@qv/integration';
import type { ReactNode } from 'react';
import { getTranslation, useT } from '../texts/translations';

function handleShippingCostsLink() {
  // Runs on a press, outside rendering, where the hook for translations can't be called.
  openContentPage(CONTENT_IDENTIFIERS.shippingCosts, getTranslation('price.shippingCosts.title'));
}

export function ShippingCostLink({ children }: { children?: ReactNode }) {
  const t = useT();
  return (
    <Link size="s" linkAction={handleShippingCostsLink} accessibilityLabel={t('price.shippingCosts.title')}>
      {children}
    </Link>
  );
}
