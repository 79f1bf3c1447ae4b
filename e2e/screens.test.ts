/*
 * Opens every screen of the shared table on both platforms and waits for the text or placeholder
 * its row names. A first test per platform compares the table's keys with the registered ones, so
 * a new screen needs a row.
 */
import table from '../host-simulator/src/screens.json';
import { closePhones, openPhone } from './phone';

const rows: { key: string; payload?: object; customer?: string; shows: string }[] = table;

afterAll(closePhones);

describe.each(['android', 'ios'])('%s', os => {
  test('every registered screen has a row in the table of screens, and every row a screen', async () => {
    const phone = await openPhone({ os });
    await phone.locator('.phone').waitFor();
    const registered = await phone.evaluate<string[]>('getScreenKeys()');
    // Sets, because a screen may have several rows.
    expect(new Set(rows.map(({ key }) => key))).toEqual(new Set(registered));
    await phone.close();
  });

  test.each(rows)('$key shows $shows', async ({ key, payload, customer = '', shows }) => {
    const phone = await openPhone({ os, screen: key, customer, ...(payload && { payload: JSON.stringify(payload) }) });
    const surface = phone.locator('.surface:not([hidden])');
    await surface.getByText(shows).or(surface.getByPlaceholder(shows)).filter({ visible: true }).first().waitFor();
    await phone.close();
  });
});
