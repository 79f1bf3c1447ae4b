/*
 * Starts the app offline on both platforms, retries in vain, then changes the country and restores
 * the network. The notice must go without another press, and the cart must open.
 */
import { closePhones, openPhone } from './phone';

afterAll(closePhones);

test.each(['android', 'ios'])('%s: the start page waits for the network and follows the country', async os => {
  const phone = await openPhone({ os, online: 'false' });
  await phone.getByText('Keine Internetverbindung').waitFor();
  await phone.getByRole('button', { name: 'Erneut versuchen' }).click();
  await phone.evaluate('host.setLocale("de-AT")');
  await phone.evaluate('host.setOnline(true)');
  await phone.getByText('Keine Internetverbindung').waitFor({ state: 'detached' });
  await phone.getByRole('button', { name: 'Warenkorb' }).click();
  await phone.getByRole('heading', { name: 'Warenkorb' }).first().waitFor();
});
