/*
 * Opens the card page as bela, binds a card by entering its number and confirming, and waits for
 * the points and the masked number, which keeps the last four digits: 1234567891 becomes
 * ******7891.
 */
import { closePhones, openPhone } from './phone';

afterAll(closePhones);

test('a customer binds a card on the account page, and comes back to its points', async () => {
  const phone = await openPhone({ screen: 'PaybackScreen', customer: 'bela' });
  await phone.getByTestId('payback-accountbinding-input').fill('1234567891');
  await phone.getByRole('button', { name: 'Konten verknüpfen' }).click();
  await phone.getByRole('button', { name: 'Verknüpfung bestätigen' }).click();
  await phone.getByText('1.234 °P').waitFor();
  await phone.getByText('******7891').waitFor();
});
