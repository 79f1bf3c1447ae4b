/*
 * Registers screens and lets the simulated host show, cover and uncover them, to check which
 * properties they get and when useLifecycle calls back. The screens are plain probes: one prints
 * its properties, the other draws nothing and only counts.
 */
import { startHost } from '@qv/host-simulator/testing';
import { act, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { AppState, type AppStateStatus, Text } from 'react-native';
import { createListeners } from '../listeners';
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
  /**
   * The default makes a missing customer visible in the text.
   */
  customerId?: string;
}) => <Text>{`coupon ${couponId} of ${customerId} ${isLoggedIn}`}</Text>;

test('a screen gets its payload inside the common frame, but a link cannot decide who is logged in', async () => {
  registerComponent(unlistedScreen('Details'), Details);
  // Set after the screen was registered, so the frame can't be fixed at registration.
  setWrapperComponentProvider(() => ({ children }: { children: ReactNode }) => (
    <>
      <Text>frame</Text>
      {children}
    </>
  ));
  // Only couponId may get through; the other two are claims about the customer, and the expected
  // text shows them discarded.
  startHost().show('Details', { couponId: 7, isLoggedIn: true, customerId: '100001' });
  expect(await screen.findByText('coupon 7 of nobody false')).toBeTruthy();
  expect(screen.getByText('frame')).toBeTruthy();
});

/**
 * Shared by both tests below; the second clears it before each count.
 */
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

test('the screen in front hears when the app comes back from the background', () => {
  const listeners = createListeners<AppStateStatus>();
  // Puts the app's state in the test's hands; remove is the function that add returns, so
  // unsubscribing works as usual.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, hear) => ({ remove: listeners.add(hear) }));
  const callsAfter = (...states: AppStateStatus[]) => {
    shown.mockClear();
    // forEach also passes an index and the array, which tell ignores.
    act(() => states.forEach(listeners.tell));
    return shown.mock.calls.length;
  };
  registerComponent(unlistedScreen('Page'), Page);
  const host = startHost();
  host.show('Page');
  // The second inactive, on the way back, must neither cancel the return nor count as one.
  expect(callsAfter('inactive', 'background', 'inactive', 'active')).toBe(1);
  // Without a background in between, the app never left.
  expect(callsAfter('inactive', 'active')).toBe(0);
  host.open('Other');
  // Page is covered by Other now, so the return isn't its own to hear.
  expect(callsAfter('background', 'active')).toBe(0);
});
