/*
 * Renders the start page's module beside a cart button and checks when the cart is loaded, in both
 * groups of the A/B test. The host is simulated and time is faked, so loads and the badge are read
 * after time has been passed by hand.
 */
import { UrlProvider } from '@qv/core';
import { customers, passTime, startHost } from '@qv/host-simulator/testing';
import { getComposingModule, getTileEmbedding } from '@qv/integration';
import { render } from '@testing-library/react-native';
import { createCartStore } from './create-store';
import { CartStoreProvider } from './provider';
import { getState, startShop, watch } from './shop.test.setup';

jest.useFakeTimers();
// Wraps the real function in a mock: the store works as usual, but its creation can be counted.
jest.mock('./create-store', () => ({ createCartStore: jest.fn(jest.requireActual('./create-store').createCartStore) }));
beforeAll(startShop);

const Module = () => getComposingModule('QVCartStore')?.renderComponent({ moduleData: { type: 'QVCartStore' } });

async function showStartPage(group: string) {
  const shop = watch(startHost({ customer: customers.anna, abTestGroups: { 'VOSK-8003': group } }));
  render(
    <CartStoreProvider>
      <Module />
      {getTileEmbedding('callToAction')[0]?.getEmbedding({ wob: 1, gtin: 11 })}
    </CartStoreProvider>,
  );
  await passTime(100);
  await passTime(100);
  return shop;
}

// First in the file: the store, once made, stays.
test('in group "b" a page with the module and a cart button neither loads nor makes the store', async () => {
  const { host, countLoads } = await showStartPage('b');
  host.logIn(customers.bela);
  await passTime(100);
  expect(countLoads()).toBe(0);
  expect(createCartStore).not.toHaveBeenCalled();
});

// A load needs a login and a cart in its initial state. The logout therefore leaves the count at 1
// and only clears the badge; the next login makes it 2 and the new country 3.
test('in group "a" the cart is loaded once for each customer and country', async () => {
  const { host, countLoads, getBadge } = await showStartPage('a');
  expect([countLoads(), getBadge()]).toEqual([1, 3]);
  host.logOut();
  await passTime(100);
  expect([countLoads(), getBadge()]).toEqual([1, undefined]);
  host.logIn(customers.bela);
  await passTime(100);
  expect([countLoads(), getBadge()]).toEqual([2, 7]);
  host.setLocale('cs-CZ');
  await passTime(100);
  expect([countLoads(), getState().cart.currencyCode]).toEqual([3, 'CZK']);
  // The address of the delivery times has to follow the country as well.
  expect(UrlProvider.readUrl('deliverytimes')).toMatch(/\/deliverytimes\/rootpage-qv-cs-cz\/nonprod\/timeBounds.json$/);
});
