/*
 * Checks that `ForOneCustomer` hides a purchase when the customer changes, yet doesn't navigate
 * while `isVisible` is unset.
 */
import { startHost } from '@qv/host-simulator/testing';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ForOneCustomer } from './login';

test("a purchase closes no other screen where the host doesn't say which one is in front", () => {
  const host = startHost();
  const purchaseFor = (customerId: string) => (
    <ForOneCustomer customerId={customerId}>
      <Text>Gartenweg 12</Text>
    </ForOneCustomer>
  );
  render(purchaseFor('anna'));
  // Rendering into the same tree keeps the component's state, so anna is still the owner.
  screen.rerender(purchaseFor('bela'));
  expect(screen.queryByText('Gartenweg 12')).toBeNull();
  expect(host.calls('Navigation', 'navigateBack')).toHaveLength(0);
});
