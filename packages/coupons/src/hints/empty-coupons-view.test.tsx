/*
 * Checks which texts an empty coupon list shows for its props.
 */
import { Screen } from '@qv/core';
import { render, screen } from '@testing-library/react-native';
import { startCouponTests } from '../store/coupons.test.setup';
import { EmptyCouponsView } from './empty-coupons-view';

jest.useFakeTimers();
beforeAll(startCouponTests);

// With both props set, the missing coupons win over the tab. The subtitle follows its title
// without a space, as the texts of separate elements are joined.
test.each([
  [{ customerHasNoCoupons: true, activationView: true }, /^Keine Coupons zu sehen\?Wie es aussieht/],
  [{ activationView: true }, 'Du hast noch keine Coupons aktiviert'],
  [{}, 'Du hast bereits alle Coupons aktiviert'],
])("an empty list with %j says why, without a second screen's frame", (props, texts) => {
  render(<EmptyCouponsView {...props} />);
  expect(screen.root).toHaveTextContent(texts);
  expect(screen.UNSAFE_queryByType(Screen)).toBeNull();
});
