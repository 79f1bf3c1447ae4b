/*
 * Opens the launcher through a simulated host, by its registered name, and checks both ways it can
 * go: with a grid and without one. The grid is a mock that draws nothing, so its last properties
 * show what would be searched.
 */
import { expectConsoleError, startHost } from '@qv/host-simulator/testing';
import { registerProductSearchGrid, resetProductSearchGrid } from '@qv/integration';
import { screen } from '@testing-library/react-native';
import { press, settle } from '../lent.test.setup';
import { getUserActions, startCouponTests } from '../store/coupons.test.setup';

jest.useFakeTimers();
beforeAll(startCouponTests);
// The registration outlives a test. Without the reset, the second test would find the first one's
// grid and never reach the fallback.
afterEach(resetProductSearchGrid);

async function openProducts(stammdaten: object) {
  const host = startHost();
  host.show('CouponProductsLauncher', { coupon: { couponId: 7, couponCode: 123456, stammdaten } });
  await settle();
  return host;
}

test('searches by the code, below a banner that is tracked once with its whole headline', async () => {
  const Grid = jest.fn((_: object) => null);
  registerProductSearchGrid(Grid);
  const headline = '10fach °P auf alle Shampoos, Spülungen und Haarkuren von lindhag';
  const host = await openProducts({ golden: false, headline });
  // Going offline once the banner is up gives a repeated tracking the chance to show; the
  // comparison below allows exactly one action.
  host.setOnline(false);
  await settle();

  const grid = { cached: true, searchType: 'coupon-products', queryParams: { couponCodes: '123456' } };
  expect(Grid.mock.lastCall?.[0]).toEqual(grid);
  expect(screen.getByLabelText('Coupon für Dich: 10fach Punkte auf alle Shampoos, Spülungen und...')).toHaveStyle({
    backgroundColor: '#f2f2f2',
  });
  expect(getUserActions(host, 'couponProductsBannerDisplayed')).toEqual([
    { source: 'coupon-products-banner', headline, couponCode: 123456 },
  ]);
});

test('without a grid it says so, and can be closed', async () => {
  expectConsoleError('No product search grid');
  const host = await openProducts({ lumeno: true });
  // The order counts: the launcher's own onError logs before the boundary does.
  expect(host.calls('Logger', 'error').map(([, subsystem]) => subsystem)).toEqual([
    'CouponProductsLauncherFallback',
    'errorBoundary',
  ]);
  await press(screen.getByText('Schließen'));
  expect(host.front?.key).not.toBe('CouponProductsLauncher');
});
