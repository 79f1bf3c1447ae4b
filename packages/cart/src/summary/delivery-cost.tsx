/*
 * Shows the delivery cost as a row and its name as a link, both of which open the page on shipping
 * costs. The link also works alone, with another size or text.
 */
import { Link, Pressable } from '@qv/design-system';
import { CONTENT_IDENTIFIERS, openContentPage } from '@qv/integration';
import { leavesDeliveryCostOut, useDeliveryCostGroup } from '../prices/totals';
import { useCartSelector } from '../store/provider';
import { type CartTextKey, t } from '../texts/translations';
import { trackOpenDeliveryCostLayer } from '../tracking/track';
import { CartSummaryRow } from './cart-summary-row';

const openShippingCosts = () => openContentPage(CONTENT_IDENTIFIERS.shippingCosts, t('cart.shipping.cost'));

export function DeliveryCostLink({
  size = 'm',
  i18nKey = 'cart.shipping.cost',
}: {
  size?: 'm' | 's';
  i18nKey?: CartTextKey;
}) {
  return (
    <Link size={size} color="text" linkAction={openShippingCosts}>
      {t(i18nKey)}
    </Link>
  );
}

export function DeliveryCostRow() {
  const group = useDeliveryCostGroup();
  const cost = useCartSelector(({ cart }) => cart.shippingCost);
  // Where the group leaves the cost out, an explanation replaces this text. `cost` is still handed
  // on, so 3.95 € appears as 7,90 лв. in a second currency.
  const formattedCost = useCartSelector(({ cart }) => cart.formattedShippingCost);
  // Tracking belongs to the row; the link's own action just opens the page.
  const open = () => {
    trackOpenDeliveryCostLayer();
    openShippingCosts();
  };
  return (
    <Pressable accessibilityRole="button" hitSlop={4} onPress={open}>
      <CartSummaryRow
        description={<DeliveryCostLink />}
        valueFormatted={leavesDeliveryCostOut(group) ? t('cart.shipping.eventualCostExplanation') : formattedCost}
        value={cost}
      />
    </Pressable>
  );
}
