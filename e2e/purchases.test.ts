/*
 * Follows anna from her list of purchases to two of its entries: a receipt whose products go into
 * the cart again, and an order that she cancels. Both tests check the result outside the entry
 * too, in the cart's badge and tiles or back in the list.
 */
import { closePhones, getFront, getTab, openPhone, waitForLayer } from './phone';

afterAll(closePhones);

async function openPurchases() {
  const phone = await openPhone({ screen: 'PurchaseScreen', customer: 'anna' });
  return { phone, surface: getFront(phone) };
}

test('a receipt of the list puts its products into the cart again', async () => {
  const { phone, surface } = await openPurchases();
  await surface.getByText(/^Nacherfassung vom/).click();
  // The third notice of availability shows that all three products counted below have their answer
  // before the button is pressed.
  await surface.getByText('Online verfügbar').nth(2).waitFor();
  await surface.getByTestId('add-to-cart-button').filter({ hasText: 'Alles in den Warenkorb' }).first().click();
  await phone.getByText('3 Artikel zum Warenkorb hinzugefügt.').waitFor();

  // Her cart held three articles, the tea among them.
  await getTab(phone, 'Warenkorb', 6).click();
  // The badge of 6 is the three articles from before and the three just added.
  for (const product of ['Ingwer-Zitronen-Tee', 'Pflegespülung Hafermilch', 'Mizellenwasser Kornblume'])
    await surface.getByTestId('cart-tile-testid').getByText(product).waitFor();
});

test('an order that is cancelled on its own screen has its new status in the list', async () => {
  const { phone, surface } = await openPurchases();
  await surface.getByText('Wird für Dich vorbereitet').click();
  // The products' availability comes late, and pushes the button down.
  await surface.getByText('Online verfügbar').nth(2).waitFor();
  await surface.getByTestId('order-history-cancel-order-button').click();
  // The layer slides in, so it is awaited before its button is pressed.
  await (await waitForLayer(phone)).getByText('Weiter', { exact: true }).click();
  await phone.getByRole('radio', { name: 'Sonstiges' }).click();
  await phone.getByTestId('order-history-request-cancel-order-button').click();
  await surface.getByText('Deine Stornierung wird geprüft').waitFor();
  await phone.getByRole('button', { name: 'Zurück', exact: true }).last().click();
  // Looks inside the list, because the order's own screen shows the same words.
  await surface.getByTestId('purchase-list').getByText('Deine Stornierung wird geprüft').waitFor();
});
