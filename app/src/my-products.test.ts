/*
 * Starts the whole app on the simulated host as Béla and follows two ways to the products he has
 * bought before: the entry among the categories, and the second tab of the shopping list.
 */
import { customers, passTime, startHost } from '@qv/host-simulator/testing';
import { screen, userEvent } from '@testing-library/react-native';
import './index';

jest.useFakeTimers();

/** In steps: what an answer draws asks its own questions only when a step is over. */
async function settle() {
  for (let step = 0; step < 8; step += 1) await passTime(100);
}

async function press(key: string, entry: string) {
  const host = startHost({ customer: customers.bela });
  host.show(key);
  // `getByText` doesn't wait but throws at once, so the entry has to be drawn before the press.
  await settle();
  await userEvent.press(screen.getByText(entry));
  await settle();
  return host;
}

test("the categories lead to the customer's own products", async () => {
  const host = await press('CategoriesScreen', 'Meine Produkte');
  expect(host.front).toMatchObject({ key: 'ProductRecommendations', title: 'Meine Produkte' });
});

test('the second tab of the shopping list shows them', async () => {
  await press('ShoppingList', 'Bereits gekauft');
  expect(screen.getAllByTestId(/^my-products-row-/)).toHaveLength(6);
});
