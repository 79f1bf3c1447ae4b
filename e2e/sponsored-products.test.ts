/*
 * Follows a sponsored product through the search results: it is shown beside a coupon, reported
 * when seen, gone under a filter, back without it, and reported again when pressed. The reports
 * are read from the network and tracking calls that the simulated host records.
 */
import { closePhones, openPhone } from './phone';

afterAll(closePhones);

test('ads share the results with a coupon, give way to a filter, and lead to their product', async () => {
  const phone = await openPhone({
    screen: 'ProductSearchResultLauncher',
    payload: JSON.stringify({ query: 'shampoo' }),
    customer: 'anna',
  });
  const marker = phone.getByText('Gesponsert').first();
  const title = phone.getByText('Haarkur Seidenglanz').first();
  // Compares the end of the address, so the event's type and id must match while the server's part
  // may differ.
  const waitForEvent = (query: string) =>
    phone.waitForFunction(`host.calls('Network', 'GET').some(([url]) => url.endsWith('/de/events?${query}'))`);
  async function toggleFilter() {
    await phone.getByText('Filtern und sortieren').click();
    await phone.getByText(/^Nachhaltigere Produkte \(/).click();
    await phone.getByRole('button', { name: /Ergebnisse zeigen/ }).click();
  }

  await phone.getByLabel(/^Coupon für Dich: Haarpflege von lindhag/).waitFor({ state: 'attached' });
  // Brings the ad into the middle of the screen, as the impression is awaited only once it can be
  // seen.
  await title.evaluate(element => element.scrollIntoView({ block: 'center' }));
  await waitForEvent('type=impression&id=care-922067');

  await toggleFilter();
  await marker.waitFor({ state: 'detached' });
  // The same steps a second time take the filter away.
  await toggleFilter();
  await marker.waitFor({ state: 'attached' });

  await title.click();
  await phone.getByText('Infos zum Produkt').waitFor({ state: 'attached' });
  await waitForEvent('type=click&id=care-922067');
  // The comma after the position keeps 30 or 31 from passing as 3.
  expect(await phone.evaluate(`host.calls('EventTracker', 'trackUserAction')`)).toContainEqual(
    expect.arrayContaining(['retailMediaSponsoredProductClicked', expect.stringContaining('"gridPosition":3,')]),
  );
});
