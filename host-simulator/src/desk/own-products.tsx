/*
 * Draws a checkbox that fills or empties the customer's own products, in the list that the host
 * shares through `use`.
 */
import { useReducer } from 'react';
import { createOwnProducts, getFirstPurchases } from '../backend/my-products';
import type { Host } from '../host/host';
import { Flag } from './fields';

/** Only an empty "Meine Produkte" speaks of the loyalty card. */
export function OwnProducts({ host }: { host: Host }) {
  // The list is changed in place, which React doesn't notice, so the change asks for a drawing
  // itself.
  const [, draw] = useReducer(count => count + 1, 0);
  const shopper = { customerId: host.surroundings.customer?.id, locale: host.surroundings.locale };
  const purchases = getFirstPurchases(shopper);
  // Without first purchases, ticking the box would have nothing to bring back.
  if (purchases.length === 0) return null;
  const list = host.use(createOwnProducts)(shopper);
  const change = (hasAny: boolean) => {
    list.wobs = hasAny ? purchases : [];
    draw();
  };
  return <Flag name='has products in "Meine Produkte"' value={list.wobs.length > 0} onChange={change} />;
}
