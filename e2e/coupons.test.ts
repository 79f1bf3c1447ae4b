import { closePhones, openPhone } from './phone';

afterAll(closePhones);

test('a badge leads from the results to a coupon; activated there, it leaves the grid', async () => {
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
  await inGrid.waitFor({ state: 'detached' });
  await phone.getByLabel(/^Coupon für Dich: Feste Haarpflege von nordhalm/).waitFor({ state: 'attached' });
});
