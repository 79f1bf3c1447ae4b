/*
 * Pins the limit for a new coupon to the second, with the clock held at a fixed noon.
 */
import type { Coupon } from '../coupon/coupon';
import { isCouponNew } from './is-coupon-new';

jest.useFakeTimers({ now: new Date(2025, 2, 3, 12) });

// Five days before 3 March is 26 February: noon itself is too old, a second later is new. An empty
// date parses to NaN, which no comparison finds greater.
test.each([
  [new Date(2025, 1, 26, 12, 0, 0).toISOString(), false],
  [new Date(2025, 1, 26, 12, 0, 1).toISOString(), true],
  [new Date(2025, 2, 9).toISOString(), true],
  ['', false],
])('at noon on 3 March, a coupon valid from "%s" is new: %s', (validFrom, isNew) => {
  expect(isCouponNew({ validity: { validFrom } } as Coupon)).toBe(isNew);
});
