/*
 * Renders a component that throws inside a `CrashBarrier`, with an outer boundary to show when the
 * error gets past it. The same page is drawn twice, first without crash reporting and then with
 * it, to compare when the error arrives.
 */
import { expectConsoleError, startHost } from '@qv/host-simulator/testing';
import { render, screen } from '@testing-library/react-native';
import { NativeModules, Text } from 'react-native';
import { ErrorBoundary } from '../logging/error-boundary';
import { CrashBarrier } from './crash-barrier';
import { initCrashReporting } from './init';

function Broken(): never {
  throw new TypeError('no price');
}
const page = (
  <ErrorBoundary fallback={<Text>crashed</Text>}>
    <CrashBarrier>
      <Broken />
    </CrashBarrier>
  </ErrorBoundary>
);

test('a screen that can not be drawn crashes as before, but is reported first', async () => {
  const host = startHost();
  expectConsoleError('no price');
  // Without settings the barrier throws the error on while it renders, so the fallback is there
  // without waiting.
  const { unmount } = render(page);
  expect(screen.getByText('crashed')).toBeOnTheScreen();
  unmount();

  jest
    .spyOn(NativeModules.NativeCrashReportingConfiguration, 'configuration')
    .mockResolvedValue({ enabled: true, dsn: 'https://key@reports.example/42', environment: 'test' });
  await initCrashReporting();
  render(page);
  // Now the barrier draws nothing until `reportCrash` has settled; only then does it throw the
  // error to the outer boundary.
  expect(screen.queryByText('crashed')).toBeNull();
  expect(await screen.findByText('crashed')).toBeOnTheScreen();
  expect(host.calls('Network', 'POST')).toEqual([
    [
      'https://reports.example/api/42/envelope/',
      expect.objectContaining({ body: expect.stringContaining('no price') }),
    ],
  ]);
});
