import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { screen } from '@testing-library/react-native';
import { startHost } from '@qv/host-simulator/testing';
import { registerComponent, setWrapperComponentProvider } from './register';
import { useLifecycle } from './screen-context';

test('a screen gets its payload inside the common frame, but a link cannot decide who is logged in', async () => {
  registerComponent('Details', ({ couponId, isLoggedIn }: { couponId: number; isLoggedIn: boolean }) => <Text>{`coupon ${couponId} ${isLoggedIn}`}</Text>);
  setWrapperComponentProvider(() => ({ children }: { children: ReactNode }) => <><Text>frame</Text>{children}</>);
  startHost().show('Details', { couponId: 7, isLoggedIn: true });
  expect(await screen.findByText('coupon 7 false')).toBeTruthy();
  expect(screen.getByText('frame')).toBeTruthy();
});

const shown = jest.fn();
function Page() {
  useLifecycle(shown);
  return null;
}

test('a screen hears once that it is shown, and once at each return', () => {
  registerComponent('Page', Page);
  const host = startHost();
  host.show('Page');
  expect(shown).toHaveBeenCalledTimes(1);
  host.open('Other');
  host.close();
  expect(shown).toHaveBeenCalledTimes(2);
});
