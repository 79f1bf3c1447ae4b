/*
 * Follows the titles that `Screen` sends to the simulated toolbar while the same mounted screen is
 * covered and uncovered.
 */
import { startHost } from '@qv/host-simulator/testing';
import { render } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { ScreenContext } from '../screens/screen-context';
import { Screen } from './screen';

const Frame = ({ title, isVisible }: { title: string; isVisible: boolean }) => (
  <ScreenContext value={{ tag: '1', isVisible }}>
    <Screen title={title} />
  </ScreenContext>
);

afterEach(() => jest.restoreAllMocks());

test('a covered screen leaves the toolbar to the one in front, and sends each title once', () => {
  // `Screen` sets the toolbar's title on Android only, so the platform is fixed here and restored
  // after the test.
  jest.replaceProperty(Platform, 'OS', 'android');
  const host = startHost();
  const { rerender } = render(<Frame title="Coupons" isVisible={false} />);
  expect(host.calls('Toolbar', 'setTitle')).toEqual([]);

  rerender(<Frame title="Coupons" isVisible />);
  rerender(<Frame title="Coupons" isVisible={false} />);
  rerender(<Frame title="Coupons" isVisible />);
  // The new title arrives while the screen is covered, so it must wait for the next rerender that
  // makes it visible.
  rerender(<Frame title="Kupony" isVisible={false} />);
  expect(host.calls('Toolbar', 'setTitle')).toEqual([['Coupons']]);

  rerender(<Frame title="Kupony" isVisible />);
  expect(host.calls('Toolbar', 'setTitle')).toEqual([['Coupons'], ['Kupony']]);
});
