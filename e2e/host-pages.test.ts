/*
 * Drives the app through the parts its host plays: the store map, the scanner, web pages, deep
 * links, the family programme, pull to refresh and a change of locale. Calls to the global host in
 * the page stand for what native code would do, while presses go through the visible buttons. Each
 * test opens its own phone, and the browser is closed once after the last.
 */
import { closePhones, openPhone } from './phone';

afterAll(closePhones);

test('a store chosen on a map reaches whoever asked, and a scan opens what was scanned', async () => {
  const phone = await openPhone({ store: '1204' });
  await phone.getByText('Suchen und finden').waitFor();
  // The answer comes to a callback only after the button is pressed, so it is kept on window for
  // the later evaluate to read.
  await phone.evaluate(`host.modules.StoreFinder.openSummaryMap('1:2', answer => { window.answer = answer })`);
  await phone.getByRole('button', { name: 'Lindenallee 8' }).click();
  expect(await phone.evaluate('answer.data.storeId')).toBe('0317');

  await phone.evaluate('host.modules.Navigation.navigateToScanner()');
  await phone.getByRole('button', { name: 'Pflegeshampoo Hafermilch' }).click();
  expect(await phone.evaluate('host.front')).toMatchObject({
    key: 'ProductDetailLauncher',
    launchParameters: expect.stringMatching(/^\{"product":\{"barcode":"\d{13}"\}\}$/),
  });
});

test('a web page does its job and closes; deep links open screens of the app', async () => {
  const phone = await openPhone({ customer: 'bela' });
  await phone.getByText('Suchen und finden').waitFor();
  await phone.evaluate(`host.modules.RaZavoDuridid.openAuthenticated('https://www.qv.example/lumeno', 'lumeno')`);
  await phone.getByRole('button', { name: 'Bei lumeno anmelden' }).click();
  // The start page is back without a press on a back button, so the web page has closed itself.
  await phone.getByText('Suchen und finden').waitFor();
  expect(await phone.evaluate('host.launchProperties(host.front).hasLumeno')).toBe(true);

  await phone.evaluate(`host.modules.Navigation.navigateToDeepLink('qvLink://content/v3_5_0_campaign_01')`);
  // The page is evaluated again and again until the key matches, since the screen may open later
  // than the call returns.
  await phone.waitForFunction(`host.front.key === 'ContentContainer'`);
  await phone.getByRole('button', { name: 'Zurück' }).click();
  await phone.getByText('Nachschub für den Napf').click();
  expect(await phone.evaluate('host.tab')).toBe('CouponCenterScreen');
});

test('whoever has joined the family programme is led to the host page for members', async () => {
  const phone = await openPhone({ customer: 'bela' });
  for (const name of ['Mein Konto', 'lumeno', 'Jetzt lumeno freischalten', 'Bei lumeno anmelden'])
    await phone.getByRole('button', { name }).click();
  await phone.getByText('Du bist bei lumeno dabei').waitFor();
  // The second visit takes the same entry as the first, but must land directly on the members'
  // page, without the steps for joining.
  for (const name of ['Zurück', 'lumeno']) await phone.getByRole('button', { name }).click();
  await phone.getByText('Du bist bei lumeno dabei').waitFor();
});

test('a pull refreshes the start page and presses nothing', async () => {
  const phone = await openPhone();
  // Waits until the first drawing is reported, so that its requests are not taken for those of the
  // pull.
  await phone.waitForFunction(`host.calls('Logger', 'startpageFullyDrawn').length > 0`);
  const { x = 0, y = 0 } = (await phone.getByText('Warm durch die').boundingBox()) ?? {};
  // Empties the record of calls. A GET found afterwards was made by the refresh.
  await phone.evaluate('host.forget()');
  await phone.mouse.move(x, y - 15);
  await phone.mouse.down();
  // The pointer goes from 15 above the text's corner to 85 below it, a pull of 100 in four moves,
  // so that the page sees a drag and not a jump.
  await phone.mouse.move(x, y + 85, { steps: 4 });
  await phone.mouse.up();
  await phone.waitForFunction(`host.calls('Network', 'GET').length > 0`);
  // Had the pull been taken for a press on the teaser beneath, another screen would lie in front.
  expect(await phone.evaluate('host.front.key')).toBe('StartScreen');
});

test('a start page that begins anew under another tab is whole when the customer returns', async () => {
  const phone = await openPhone({ customer: 'anna' });
  const tab = (name: string) => phone.getByRole('navigation').getByRole('button', { name });
  await tab('Sortiment').click();
  await phone.evaluate(`host.setLocale('cs-CZ')`);
  await phone.getByText('Vlasy').waitFor();
  // The start page is hidden behind the other tab here, so it can only be awaited as attached. It
  // becomes visible after the change of tab.
  await phone.getByText('Das tut jetzt gut').waitFor({ state: 'attached' });
  await tab('Start').click();
  await phone.getByText('Warm durch die').waitFor();
});
