import { provideCartStore, registerCartScreen } from '@qv/cart';
import { initStore, startCore } from '@qv/core';
import { createOrders, customers, passTime, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import {
  createTrackingProduct,
  type FoundProduct,
  type PurchaseHistoryTileProps,
  registerGetProducts,
  registerPurchaseHistoryAlternativesTile,
  registerPurchaseHistoryTile,
} from '@qv/integration';
import { screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { type OrderDocument, registerOrderHistoryComponents, startOrderHistory } from '../index';

// For tests: the orders with the cart. Products and their tiles are another feature's.

export const FORMER_ARTICLE = 1000000;
/**
 * Its tile throws while it is drawn, which lets a test see what becomes of the rest of the order.
 */
export const BROKEN_ARTICLE = 13;

/**
 * Only the former article draws notFoundBottom, so a test can tell whether that part was handed
 * in.
 */
function Tile({ wob, notFoundBottom }: PurchaseHistoryTileProps) {
  if (wob === BROKEN_ARTICLE) throw new Error('The tile is broken');
  return (
    <View testID="tile" aria-valuenow={wob as number}>
      {wob === FORMER_ARTICLE && notFoundBottom}
    </View>
  );
}

function toProduct(wob: number) {
  const product = { wob, gtin: wob } as FoundProduct;
  return { ...product, trackingProduct: createTrackingProduct(product) };
}

export function startShop() {
  startCore();
  registerCartScreen();
  provideCartStore();
  initStore();
  startOrderHistory();
  registerOrderHistoryComponents();
  registerGetProducts(async wobs => wobs.map(toProduct));
  registerPurchaseHistoryTile(Tile);
  registerPurchaseHistoryAlternativesTile(({ wob }) => <View testID="alternative" aria-valuenow={wob} />);
}

// What is drawn within one span of time starts its load only at the end of it.
export async function settle() {
  // A round can start what the one before has drawn, so three rounds reach loads that wait for
  // another load's result.
  for (let round = 0; round < 3; round++) await passTime(10);
}

export const ORDER_ID = 41859116;

/** Opens Anna's delivery that is on its way, with these changes. */
export async function openOrder(changes: Partial<OrderDocument> = {}, locale = 'de-DE') {
  const host = startHost({ customer: customers.anna, locale });
  const orders = host.use(createOrders)({ customerId: customers.anna.id, locale });
  // Must happen before the screen is shown, or the first load would bring the unchanged order. A
  // change to undefined blanks the field.
  Object.assign(orders.find(({ orderId }) => orderId === ORDER_ID) ?? {}, changes);
  host.show('OrderHistoryDetails', { orderId: ORDER_ID });
  await settle();
  return host;
}

export const getWobs = (kind: 'tile' | 'alternative', place: Pick<typeof screen, 'queryAllByTestId'> = screen) =>
  place.queryAllByTestId(kind).map(tile => tile.props['aria-valuenow']);

export const getActions = (host: SimulatedHost) => host.calls('EventTracker', 'trackUserAction').map(([type]) => type);
/**
 * Each call is a list of its arguments; flattened, only the addresses remain.
 */
export const getOpenedPages = (host: SimulatedHost) => host.calls('RaZavoDuridid', 'openExternally').flat();
