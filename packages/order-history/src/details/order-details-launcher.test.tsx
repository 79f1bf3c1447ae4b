/*
 * Checks, with a simulated host and fake timers, that an order already on screen survives a failed
 * refresh, both while its layer is open and after it is closed.
 */
import { startCore } from '@qv/core';
import { customers, passTime, refuse, startHost } from '@qv/host-simulator/testing';
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { startOrderHistory } from '../index';
import { useKeepOrderShown } from './open-layers';
import { OrderHistoryDetailsLauncher } from './order-details-launcher';

jest.useFakeTimers();

function MockOrderWithLayer() {
  const [isOpen, setIsOpen] = useState(false);
  useKeepOrderShown(isOpen);
  return <Text onPress={() => setIsOpen(!isOpen)}>{isOpen ? 'Schließen' : 'Öffnen'}</Text>;
}
// Jest moves this call above the imports and lets the factory use outer names only if they begin
// with "mock", in capitals or not.
jest.mock('./order-details-view', () => ({ OrderDetailsView: MockOrderWithLayer }));

test('a failed refresh takes away neither the order nor its open layer', async () => {
  startCore();
  startOrderHistory();
  const host = startHost({ customer: customers.anna });
  render(<OrderHistoryDetailsLauncher orderId={41872954} />);
  await userEvent.press(await screen.findByText('Öffnen'));
  host.answer({ 'GET /orders/v8/order/:orderId': refuse(500) });
  // Just past the refresh interval of 30 seconds. The two GET calls counted next prove that a
  // refresh was tried at all.
  await passTime(31_000);
  expect(host.calls('Network', 'GET')).toHaveLength(2);
  await userEvent.press(screen.getByText('Schließen'));
  expect(screen.getByText('Öffnen')).toBeTruthy();
});
