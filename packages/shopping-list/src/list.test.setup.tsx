import { type HostRequest, registerComponent, startCore, unlistedScreen } from '@qv/core';
import { customers, passTime, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import {
  getTileEmbedding,
  registerGetProducts,
  registerGetShoppingListShareableProducts,
  registerShoppingListCheckableTile,
  registerShoppingListTile,
  type TileEmbeddingProps,
} from '@qv/integration';
import { screen, userEvent } from '@testing-library/react-native';
import { Profiler } from 'react';
import { Text, View } from 'react-native';
import { initProductEntryWithAddToShoppingListCTA, registerShoppingListComponent } from './index';

export const LISTS = 'GET /shopping-list/managedlist';
export const PAGE = 'GET /shopping-list/managedlist/shoppinglist/:listId/listeditems';
export const UPDATE = 'PUT /shopping-list/managedlist/shoppinglist/:listId/item/:itemId';
export const LOOK_UP = 'GET /shopping-list/v2/shopping-lists/items';
export const SAVE = 'POST /shopping-list/v2/shopping-lists/items';
export const DELETE = 'DELETE /shopping-list/v2/shopping-lists/items/:itemId';

/** The article number of every heart and checklist row that was drawn. */
export const drawn: number[] = [];

export const findProducts = jest.fn(async (wobs: readonly number[]) => wobs.map(wob => ({ wob, gtin: 4000 + wob })));
export const findShareable = jest.fn(async (wobs: readonly number[]) => wobs.map(wob => ({ title: `Artikel ${wob}` })));

const Hearts = ({ products }: { products: TileEmbeddingProps[] }) =>
  products.map((product, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: one article may stand in two places
    <Profiler key={place} id="heart" onRender={() => drawn.push(product.wob)}>
      {getTileEmbedding('topRight')[0]?.getEmbedding(product)}
    </Profiler>
  ));

/** Starts the package beside plain stand-ins for what the products lend; "Hearts" is a screen of hearts alone. */
export function startFeature() {
  startCore();
  registerShoppingListComponent();
  initProductEntryWithAddToShoppingListCTA();
  registerComponent(unlistedScreen('Hearts'), Hearts);
  registerGetProducts(findProducts);
  registerGetShoppingListShareableProducts(findShareable);
  registerShoppingListTile(({ wob }) => <Text>{`Artikel ${wob}`}</Text>);
  registerShoppingListCheckableTile(({ wob, bottom, onPress }) => {
    drawn.push(wob);
    return (
      <View>
        <Text onPress={onPress}>{`Artikel ${wob}`}</Text>
        {bottom}
      </View>
    );
  });
}

/** In steps: what an answer draws asks its own questions only when a step is over. */
export async function settle() {
  for (let step = 0; step < 4; step += 1) await passTime(25);
}

/** A row that has just moved up takes no press. */
export const untilSettled = () => passTime(400);

export async function press(element: Parameters<typeof userEvent.press>[0] | undefined) {
  if (!element) throw new Error('There is nothing to press');
  await userEvent.press(element);
  await settle();
}

/** From another screen, some minutes later. */
export async function comeBack(host: SimulatedHost, minutes = 0) {
  host.open(unlistedScreen('Elsewhere'));
  await passTime(minutes * 60_000);
  host.close();
  await settle();
}

export type Phone = NonNullable<Parameters<typeof startHost>[0]>;

export async function openList(phone: Phone = {}) {
  const host = startHost({ customer: customers.bela, ...phone });
  host.show('ShoppingList');
  await settle();
  return host;
}

export const count = () => screen.getByTestId('shoppinglist-element-count');

export const messages = (host: SimulatedHost) => host.messages.map(message => 'text' in message && message.text);

/** Method, address below the service, and body of every call. */
export const requests = (host: SimulatedHost) =>
  host.received
    .filter(({ module }) => module === 'Network')
    .map(({ name, args: [url, request] }) =>
      `${name} ${String(url).replace(/.*?\/shopping-list\//, '/')} ${(request as HostRequest).body}`.trim(),
    );

/** Type and keyword of every user action. */
export const events = (host: SimulatedHost) =>
  host.calls('EventTracker', 'trackUserAction').map(([type, , , keyword]) => `${type} ${keyword ?? ''}`.trim());
