import { startHost } from '@qv/host-simulator/testing';
import { screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { registerComponent, setWrapperComponentProvider } from './register';
import { useLifecycle } from './screen-context';
import { unlistedScreen } from './screen-keys';

const Details = ({
  couponId,
  isLoggedIn,
  customerId = 'nobody',
}: {
  couponId: number;
  isLoggedIn: boolean;
  customerId?: string;
}) => <Text>{`coupon ${couponId} of ${customerId} ${isLoggedIn}`}</Text>;

test('a screen gets its payload inside the common frame, but a link cannot decide who is logged in', async () => {
  registerComponent(unlistedScreen('Details'), Details);
  setWrapperComponentProvider(() => ({ children }: { children: ReactNode }) => (
    <>
      <Text>frame</Text>
      {children}
    </>
  ));
  startHost().show('Details', { couponId: 7, isLoggedIn: true, customerId: '100001' });
  expect(await screen.findByText('coupon 7 of nobody false')).toBeTruthy();
  expect(screen.getByText('frame')).toBeTruthy();
});

const shown = jest.fn();
function Page() {
  useLifecycle(shown);
  return null;
}

test('a screen hears once that it is shown, and once at each return', () => {
  registerComponent(unlistedScreen('Page'), Page);
  const host = startHost();
  host.show('Page');
  expect(shown).toHaveBeenCalledTimes(1);
  host.open('Other');
  host.close();
  expect(shown).toHaveBeenCalledTimes(2);
});
