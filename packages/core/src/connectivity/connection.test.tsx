/*
 * Drives screens and a hook through losing and regaining the network on a simulated host. The
 * covered screens must keep their content mounted, show the hint only while offline, and touch the
 * keyboard only when they are in front. The hook must report a return, not each report of a
 * network.
 */
import { startHost } from '@qv/host-simulator/testing';
import { renderHook, screen, userEvent } from '@testing-library/react-native';
import { Keyboard, Text, TextInput } from 'react-native';
import { registerComponent } from '../screens/register';
import { unlistedScreen } from '../screens/screen-keys';
import { startCore } from '../start';
import { ConnectionChecker } from './connection';
import { isOnline } from './is-online';
import { useNetworkReturn } from './use-network-return';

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
  // The retry asks the host again, which is still offline, so the hint stays.
  await userEvent.press(screen.getByRole('button', { name: 'Erneut versuchen' }));
  expect(screen.queryByText('content')).toBeNull();
  host.setOnline(true);
  expect(screen.getByText('content')).toBeTruthy();
});

test('what was typed outlives a lost connection, out of reach beneath the hint', async () => {
  startCore();
  registerComponent(unlistedScreen('Form'), () => (
    <ConnectionChecker>
      <TextInput accessibilityLabel="Name" />
    </ConnectionChecker>
  ));
  const host = startHost();
  host.show('Form');
  await userEvent.type(await screen.findByLabelText('Name'), 'Anna');
  const field = screen.getByLabelText('Name');
  host.setOnline(false);
  expect(screen.getByText('Keine Internetverbindung')).toBeTruthy();
  // The field is still mounted; the query passes it over because its frame is `aria-hidden`.
  expect(screen.queryByLabelText('Name')).toBeNull();
  host.setOnline(true);
  expect(screen.queryByText('Keine Internetverbindung')).toBeNull();
  // `toBe` compares identity: a field that had been mounted anew would be another one, without the
  // typed text.
  expect(screen.getByLabelText('Name')).toBe(field);
});

test('a lost connection leaves the keyboard to the screen in front, if that can do without', () => {
  const closeKeyboard = jest.spyOn(Keyboard, 'dismiss');
  registerComponent(unlistedScreen('Behind'), () => <ConnectionChecker />);
  const host = startHost();
  host.show('Behind');
  // The launcher covers "Behind", whose `isVisible` turns false; its hint may then appear without
  // dismissing the keyboard.
  host.open('ProductSearchLauncher');
  host.setOnline(false);
  expect(closeKeyboard).not.toHaveBeenCalled();
  host.close();
  expect(closeKeyboard).toHaveBeenCalledTimes(1);
});

test('what appears while there is no network hears of its return, and of no later report', async () => {
  const host = startHost({ isOnline: false });
  const hear = jest.fn();
  renderHook(() => useNetworkReturn(hear));
  // The hook asked first, so its answer has arrived too once this one has. Without it the hook
  // wouldn't know that the network was away.
  await isOnline();
  host.setOnline(true);
  // The first report has cleared `wasAway`, so this one is no return.
  host.setOnline(true);
  expect(hear).toHaveBeenCalledTimes(1);
});
