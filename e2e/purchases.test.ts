import { closePhones, openPhone } from './phone';

afterAll(closePhones);

async function openPurchases() {
  const phone = await openPhone({ screen: 'PurchaseScreen', customer: 'anna' });
  return { phone, surface: phone.locator('.surface:not([hidden])') };
}

test('a receipt of the list puts its products into the cart again', async () => {
  const { phone, surface } = await openPurchases();
  await surface.getByText(/^Nacherfassung vom/).click();
  await surface.getByTestId('add-to-cart-button').filter({ hasText: 'Alles in den Warenkorb' }).first().click();
  await phone.getByText('3 Artikel zum Warenkorb hinzugefügt.').waitFor();
});

test('an order that is cancelled on its own screen has its new status in the list', async () => {
  const { phone, surface } = await openPurchases();
  await surface.getByText('Wird für Dich vorbereitet').click();
  await surface.getByTestId('order-history-cancel-order-button').click();
  await phone.getByText('Weiter', { exact: true }).click();
  await phone.getByRole('radio', { name: 'Sonstiges' }).click();
  await phone.getByTestId('order-history-request-cancel-order-button').click();
  await surface.getByText('Deine Stornierung wird geprüft').waitFor();
  await phone.getByRole('button', { name: 'Zurück', exact: true }).last().click();
  await surface.getByTestId('purchase-list').getByText('Deine Stornierung wird geprüft').waitFor();
});
