/*
 * Checks the log from both ends: createLogger called directly, and a failing component whose
 * ErrorBoundary writes the line. Both read what the simulated host received, so the shape of the
 * record counts here, not the steps on the way to it.
 */
import { expectConsoleError, startHost } from '@qv/host-simulator/testing';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ErrorBoundary } from './error-boundary';
import { createLogger } from './logger';

test('a log line names its owner, and leaves out what the host fills in itself', () => {
  const host = startHost();
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  createLogger('brant', '42').info('done', 'cart', { tenant: 'at', step: 2 });
  createLogger().error('failed');
  expect(host.calls('Logger', 'info')).toEqual([['done', 'cart', { team: 'brant', 'qv-costcenter': '42', step: 2 }]]);
  // The record holds a cost centre of undefined, which toEqual treats like an absent one.
  expect(host.calls('Logger', 'error')).toEqual([['failed', 'unknown', { team: 'missing' }]]);
  // In order of the calls: the first comes from info, the second from createLogger itself, the
  // third from error.
  expect(warn.mock.calls.flat()).toEqual([
    'Attribute "tenant" is predefined and will be ignored.',
    'team or qv-costcenter is missing for logger configuration',
    'subsystem is missing for log message failed',
  ]);
});

function Broken(): never {
  throw new TypeError('no price');
}

test('a part that fails shows its fallback, leaves the rest standing, and tells its owner once', () => {
  const host = startHost();
  expectConsoleError('no price');
  // Throws on purpose: the boundary has to swallow this and still write its log line.
  const onError = jest.fn(() => {
    throw new Error('this one as well');
  });
  const context = { team: 'brant', 'qv-costcenter': 7, scope: 'purchasehistory', service: 'ebon' };
  render(
    <>
      <Text>Total</Text>
      <ErrorBoundary fallback={<Text>Sorry</Text>} errorContext={context} onError={onError}>
        <Broken />
      </ErrorBoundary>
    </>,
  );
  expect(screen.getByText('Total')).toBeOnTheScreen();
  expect(screen.getByText('Sorry')).toBeOnTheScreen();
  expect(onError).toHaveBeenCalledWith(expect.any(TypeError), expect.stringContaining('Broken'));
  const attributes = {
    name: 'TypeError',
    componentStack: expect.stringContaining('Broken'),
    errorScope: 'purchasehistory',
    service: 'ebon',
  };
  // The whole list is compared, so a second line would fail the test. The number 7 arrives as
  // text, scope is renamed errorScope, and service, which the boundary doesn't know, is passed on
  // among the attributes.
  expect(host.calls('Logger', 'error')).toEqual([
    ['no price', 'errorBoundary', { team: 'brant', 'qv-costcenter': '7', attributes }],
  ]);
});
