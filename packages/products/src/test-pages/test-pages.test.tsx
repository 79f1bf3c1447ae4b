/*
 * Drives the test pages through the simulated host, from the button on the categories screen to
 * the tiles themselves. Core and store are started once for both tests, before the feature
 * registers itself.
 */
import { initStore, startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { initCategoryList } from '../start';

beforeAll(() => {
  startCore();
  initStore();
  initCategoryList();
});

test('the categories end with a way to the test pages, also after a change of the locale', async () => {
  const host = startHost();
  host.show('CategoriesScreen');
  // Changing the locale empties the categories, so the test entry is found only if its listener
  // registers it again.
  host.setLocale('de-AT');
  await userEvent.press(await screen.findByText('Wendrin Testspace'));
  await userEvent.press(screen.getByRole('button', { name: 'Kacheln' }));
  expect(host.calls('Navigation', 'start')).toEqual([
    ['ProductStaticOverviewLauncher', 'Kacheln', '{"target":"tiles"}'],
  ]);
  await userEvent.press(screen.getByRole('button', { name: 'Speicher Zurücksetzen' }));
  expect(host.messages).toEqual([
    { kind: 'temporary', feature: 'product', text: 'Speicher zurückgesetzt', style: 'Success' },
  ]);
});

test('every kind of tile shows the article whose number is typed', async () => {
  jest.spyOn(AccessibilityInfo, 'isReduceMotionEnabled').mockResolvedValue(true);
  startHost().show('ProductStaticOverviewLauncher', { target: 'tiles' });
  // Ten are four checkable rows and one tile each for complaint, shopping list, search, retail
  // media, vertical and alternatives.
  await waitFor(() => expect(screen.getAllByText(/LED-Lampe/)).toHaveLength(10));
  const number = screen.getByLabelText('WOB');
  // Without clearing, the digits would be added to the number that the field starts with.
  await userEvent.clear(number);
  await userEvent.type(number, '649007');
  await waitFor(() => expect(screen.getAllByText(/Pflegeshampoo/)).toHaveLength(10));
  expect(screen.queryByText(/LED-Lampe/)).toBeNull();
});
