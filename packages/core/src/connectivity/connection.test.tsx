import { startHost } from '@qv/host-simulator/testing';
import { screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { registerComponent } from '../screens/register';
import { unlistedScreen } from '../screens/screen-keys';
import { startCore } from '../start';
import { ConnectionChecker } from './connection';

test('a screen waits for the network, and comes back with it without a press', async () => {
  startCore();
  registerComponent(unlistedScreen('Page'), () => (
    <ConnectionChecker>
      <Text>content</Text>
    </ConnectionChecker>
  ));
  const host = startHost({ isOnline: false });
  host.show('Page');
  expect(await screen.findByText('Keine Internetverbindung')).toBeTruthy();
  await userEvent.press(screen.getByRole('button', { name: 'Erneut versuchen' }));
  expect(screen.queryByText('content')).toBeNull();
  host.setOnline(true);
  expect(screen.getByText('content')).toBeTruthy();
});
