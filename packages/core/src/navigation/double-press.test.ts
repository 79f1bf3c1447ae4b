/*
 * Presses buttons under fake timers and counts what reaches the simulated host. The repeat checks
 * live in the modules and outlast a single test, so the clock and the pressed values decide
 * whether a press counts.
 */
import { customers, startHost } from '@qv/host-simulator/testing';
import { startLogin } from '../login/start-login';
import { startCore } from '../start';
import { LauncherParams, Navigator } from './navigator';
import { PDFModule } from './pdf-module';

jest.useFakeTimers();
beforeAll(startCore);

const open = (title: string) => Navigator.navigateTo('CartScreen', new LauncherParams(title));

// The last column is the time in milliseconds for which the same press is ignored.
test.each([
  ['a screen', () => open('Cart'), 'Navigation', 'start', 300],
  ['the scanner', Navigator.navigateToScanner, 'Navigation', 'navigateToScanner', 300],
  ['a document', () => PDFModule.showPDF('https://qv.example/1', '1'), 'PDFModule', 'showPDF', 1000],
  ['the login', startLogin, 'Login', 'startLogin', 1000],
] as const)('a double press opens %s once, and a later press opens it again', (_, press, module, call, pause) => {
  const host = startHost();
  press();
  jest.advanceTimersByTime(pause - 1);
  press();
  expect(host.calls(module, call)).toHaveLength(1);
  // This press comes a full pause after the first but only 1 ms after the second: an ignored press
  // must not start the wait again.
  jest.advanceTimersByTime(1);
  press();
  expect(host.calls(module, call)).toHaveLength(2);
});

test('another screen, or another customer, does not wait', () => {
  const host = startHost({ customer: customers.anna });
  open('Cart');
  open('Basket');
  host.logOut();
  // Same screen and title as two lines before; only the logout between them makes it count.
  open('Basket');
  expect(host.calls('Navigation', 'start')).toHaveLength(3);
});

test('a second press on a document waits for it too, so that its button stays off', async () => {
  const host = startHost();
  const onEnd = jest.fn();
  // A document that never finishes loading.
  jest.spyOn(host.modules.PDFModule, 'showPDF').mockReturnValue(new Promise(() => {}));
  for (const _ of ['press', 'press']) void PDFModule.showPDF('https://qv.example/2', '2').then(onEnd);
  // Still inside the 1000 ms, so the second press is a repeat and hangs on the first one's
  // promise.
  await jest.advanceTimersByTimeAsync(500);
  expect(onEnd).not.toHaveBeenCalled();
});
