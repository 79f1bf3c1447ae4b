/*
 * Covers the shop's everyday ways: browsing the categories and returning, signing in and out on
 * the start page, and recovering from a failed service. Every test starts on the start page of a
 * fresh phone, without a customer. The last one replaces an answer of the simulated host while the
 * app runs, and restores it before it tries again.
 */
import { closePhones, openPhone } from './phone';

afterAll(closePhones);

test('the categories unfold, lead to their products, and close again with the back button', async () => {
  const phone = await openPhone();
  await phone.getByRole('button', { name: 'Sortiment' }).click();
  await phone.getByRole('menuitem', { name: 'Haare' }).click();
  await phone.getByRole('menuitem', { name: 'Shampoo & Spülung' }).click();
  await phone.getByRole('menuitem', { name: 'Alle Produkte in Shampoo & Spülung' }).click();
  // The name may also stand in screens that are hidden, so only visible matches count.
  await phone.getByText('Pflegeshampoo Hafermilch').filter({ visible: true }).first().waitFor();
  await phone.getByRole('button', { name: 'Zurück' }).last().click();
  // The back button of the system closes one level at a time: first the subcategory, then the
  // category of hair, until the top level with the face category shows.
  await phone.evaluate('system.pressBack()');
  await phone.getByRole('menuitem', { name: 'Alle Produkte in Haare' }).waitFor();
  await phone.evaluate('system.pressBack()');
  await phone.getByRole('menuitem', { name: 'Gesicht' }).waitFor();
});

test('the start page welcomes a guest, serves a customer, and forgets her when she logs out', async () => {
  const phone = await openPhone({ os: 'ios' });
  await phone.getByRole('button', { name: 'Jetzt anmelden' }).click();
  await phone.getByRole('button', { name: 'Als Anna Lindner anmelden' }).click();
  await phone.getByText('Was interessiert Dich?').waitFor();
  // The greeting for guests has to go, not merely be joined by the customer's content. After
  // logging out the same pair is checked the other way round.
  await phone.getByText('Schön, dass Du da bist').waitFor({ state: 'detached' });
  await phone.getByRole('button', { name: 'Mein Konto' }).click();
  await phone.getByRole('button', { name: 'Abmelden' }).click();
  await phone.getByText('Schön, dass Du da bist').waitFor();
  await phone.getByText('Was interessiert Dich?').waitFor({ state: 'detached' });
});

test('a page whose service fails says so, and loads again on request', async () => {
  const phone = await openPhone();
  await phone.getByText('Versandkosten').first().waitFor({ state: 'attached' });
  // Only this route fails, with an error that carries the code 500. It is set after the start page
  // has loaded, so that page is not affected.
  await phone.evaluate(
    `host.answer({ 'GET /content/api/module/by-identifier/:root/:identifier': () => { throw Object.assign(new Error('down'), { code: '500' }) } })`,
  );
  await phone.getByRole('link', { name: 'Versandkosten' }).first().click();
  await phone.getByText(/\(25-50\)/).waitFor();
  // The usual answers must be back before the button is pressed, or the second attempt would fail
  // too.
  await phone.evaluate('host.answerAsUsual()');
  await phone.getByRole('button', { name: 'Erneut versuchen' }).click();
  await phone
    .getByRole('heading', { name: /Versandkosten|Lieferung/ })
    .last()
    .waitFor();
});
