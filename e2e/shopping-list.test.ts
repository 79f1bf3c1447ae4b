/*
 * Saves a product from the search as bela, checks the tracking of it, and ticks it off on the
 * shopping list. The locators for the surface and the tile are resolved anew at each use, so the
 * same ones serve the search first and the list later.
 */
import { closePhones, openPhone } from './phone';

afterAll(closePhones);

test('a product that is saved in the search stands on the list, and can be ticked off there', async () => {
  const payload = JSON.stringify({ query: 'shampoo' });
  const phone = await openPhone({ screen: 'ProductSearchResultLauncher', payload, customer: 'bela' });
  const surface = phone.locator('.surface:not([hidden])');
  // Every heart is empty until the list has answered, also that of the shampoo which Béla has saved already.
  await surface.getByRole('button', { name: 'Produkt nicht merken' }).first().waitFor();
  const tile = surface.getByRole('button', { name: /^Volumenshampoo Seidenprotein/ });
  await tile.getByText('Online verfügbar').waitFor();
  await surface.getByRole('button', { name: 'Produkt merken' }).first().click();
  await phone.getByText('Produkt wurde gemerkt.').waitFor();
  const actions = await phone.evaluate<string[][]>(`host.calls('EventTracker', 'trackUserAction')`);
  // The fourth entry of the tracked call is its keyword. If no such call was made, the empty array
  // leaves it undefined and the expectation fails.
  const [, , , keyword] = actions.find(([type]) => type === 'shoppinglist_add_item') ?? [];
  expect(keyword).toMatch(/^{"wob":"\d+","position":\d+,"query":"shampoo"}$/);

  await phone.evaluate(`host.showTab('ShoppingList')`);
  await surface.getByText('7 Produkte auf Deiner Merkliste').waitFor();
  await tile.waitFor();
  await surface.getByRole('switch').click();
  await surface.getByText('Erledigt (1)').waitFor();
  await surface
    .getByText(/shampoo/i)
    .first()
    .click();
  // One product was ticked by the switch, and pressing a shampoo makes it two.
  await surface.getByText('Erledigt (2)').waitFor();
});
