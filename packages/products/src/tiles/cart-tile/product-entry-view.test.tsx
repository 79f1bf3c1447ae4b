/*
 * Runs the cart line inside a simulated host and checks what presses lead to, from the product
 * name, the controls beside it and the link about old devices. The entry is registered once as a
 * screen, and each test shows it with its own props or locale.
 */
import { registerComponent, startCore, unlistedScreen } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { registerLinkProvider } from '@qv/integration';
import { screen, userEvent } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';
import { initCategoryList } from '../../start';
import { ProductEntryByWob } from './product-entry-by-wob';

const lamp = 1545732;
const remove = jest.fn();
const followLink = jest.fn();

// The link provider has to be registered before a press, as its mock is what records the followed
// link.
beforeAll(() => {
  startCore();
  initCategoryList();
  registerLinkProvider({ pattern: 'qvLink://content/(.*)', followLink });
  registerComponent(unlistedScreen('Entry'), ({ disableNavigation }: { disableNavigation?: boolean }) => (
    <Suspense>
      <ProductEntryByWob
        wob={lamp}
        disableNavigation={disableNavigation}
        topRight={
          <Text accessibilityRole="button" onPress={remove}>
            Entfernen
          </Text>
        }
        bottomRight="6,90 €"
      />
    </Suspense>
  ));
});

test('the name opens the product, once, and the controls beside it keep their own presses', async () => {
  const host = startHost();
  host.show('Entry');
  const product = await screen.findByRole('button', { name: /LED-Lampe/ });
  await userEvent.press(screen.getByRole('button', { name: 'Entfernen' }));
  expect(remove).toHaveBeenCalledTimes(1);
  // A press on the corner control must not reach the touch surface around it.
  expect(host.calls('Navigation', 'start')).toEqual([]);
  await userEvent.press(product);
  // The total has no press of its own, so this one lands on the surrounding surface. It shares
  // navigate with the name, and the second press must not start another navigation.
  await userEvent.press(screen.getByText('6,90 €'));
  expect(host.calls('Navigation', 'start')).toEqual([['ProductDetailLauncher', '', expect.any(String)]]);
});

test('a line that leads nowhere says so', async () => {
  const host = startHost();
  host.show('Entry', { disableNavigation: true });
  const product = await screen.findByRole('button', { name: /LED-Lampe/ });
  expect(product).toBeDisabled();
  await userEvent.press(product);
  expect(host.calls('Navigation', 'start')).toEqual([]);
});

test('German customers learn how to give back old devices', async () => {
  startHost().show('Entry');
  await userEvent.press(await screen.findByText('Infos zur Altgeräte-Rücknahme'));
  expect(followLink).toHaveBeenCalledWith('qvLink://content/v3_5_0_disposalOldDevices_container', expect.anything());
  startHost({ locale: 'de-AT' }).show('Entry');
  // Waiting for the product first matters: before it is drawn, the missing link would prove
  // nothing.
  expect(await screen.findByRole('button', { name: /LED-Lampe/ })).toBeVisible();
  expect(screen.queryByText(/Altgeräte/)).toBeNull();
});
