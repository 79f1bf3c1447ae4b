/*
 * Activates coupon 7101 for the customer anna, once from the search results and once on a product
 * page, and checks that the places which showed it as open follow. Screens opened earlier stay
 * beneath the later ones, so their locators are asked again after the activation. Most of the
 * checks are waits: a text or state that does not come times out and fails the test.
 */
import { closePhones, getFront, getTab, openPhone } from './phone';

afterAll(closePhones);

test('a badge leads from the results to a coupon; activated there, it is ticked in its place', async () => {
  const phone = await openPhone({
    screen: 'ProductSearchResultLauncher',
    payload: JSON.stringify({ query: 'shampoo' }),
    customer: 'anna',
  });
  const inGrid = phone.getByLabel(/^Coupon für Dich: Haarpflege von lindhag/);
  await inGrid.waitFor();
  await phone.getByTestId('CouponStoererPressable').first().click();
  await phone.getByTestId('QvCouponSliderTile7101').getByRole('button', { name: 'Coupon aktivieren' }).click();
  await phone.getByText('Dein Coupon wurde erfolgreich aktiviert').waitFor();
  // The state asks only for presence in the DOM, so the tick counts even where the browser does
  // not render it as visible.
  await inGrid.getByLabel('Bereits aktiviert').waitFor({ state: 'attached' });
});

test('a coupon that is activated on the product page is activated in the center and on the start page', async () => {
  const phone = await openPhone({ customer: 'anna' });
  const front = getFront(phone);
  // Both have shown it as open, and stay beneath. The start page offers only what is still to be activated.
  const onStartPage = phone.getByTestId('QvCouponStartPageSliderTile7101');
  await onStartPage.waitFor();
  await getTab(phone, 'Coupons').click();
  await front.getByRole('tab', { name: 'Du hast 12 noch nicht aktivierte Coupons' }).waitFor();

  await phone.evaluate(`host.open('ProductDetailLauncher', '', '{"product":{"wob":649007}}')`);
  // These come late, and push the coupons down.
  await front.getByTestId('testimonial').waitFor();
  await front.getByTestId('buy-box').getByText('Express-Lieferung möglich').waitFor();
  await front.getByText('Kostenlose Rückgabe').waitFor();
  const onProductPage = front.getByTestId('QvCouponSliderTile7101');
  await onProductPage.getByRole('button', { name: 'Coupon aktivieren' }).click();
  await onProductPage.getByRole('button', { name: 'Coupon aktiviert' }).waitFor();

  await phone.getByRole('button', { name: 'Zurück' }).click();
  // One activation moves the count from 12 to 11. Both numbers rest on the coupons the simulated
  // host gives anna.
  await front.getByRole('tab', { name: 'Du hast 11 noch nicht aktivierte Coupons' }).waitFor();
  await front.getByRole('tab', { name: 'Du hast 3 aktivierte Coupons' }).click();
  await front.getByTestId('QvCouponCenterTile7101').getByRole('button', { name: 'Coupon aktiviert' }).waitFor();

  await getTab(phone, 'Start').click();
  await onStartPage.waitFor({ state: 'detached' });
  // The next coupon shows that only 7101 has left, not the whole slider.
  await front.getByTestId('QvCouponStartPageSliderTile7102').waitFor();
});
