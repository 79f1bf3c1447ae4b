/*
 * Runs the way of a crash from the engine's handler to the request that the host receives, under
 * fake timers. The settings and the hook live in the client module, so the tests share them, and
 * each sets the host's answer before anything reads it. The session matters as well: a login or
 * logout makes the configuration be read again.
 */
import { customers, passTime, startHost } from '@qv/host-simulator/testing';
import { NativeModules } from 'react-native';
import { startCore } from '../start';
import { reportCrash } from './client';
import { shouldSendEvent } from './event';
import { initCrashReporting } from './init';

jest.useFakeTimers();
beforeAll(startCore);

const configuration = {
  enabled: true,
  dsn: 'https://key@reports.example/team/42',
  environment: 'test',
  uuid: 'phone',
  tenant: 'at',
};
/**
 * The answer holds for every later reading until it is replaced, also for those that a change of
 * the session sets off.
 */
const hostAnswers = (change: object) =>
  jest
    .spyOn(NativeModules.NativeCrashReportingConfiguration, 'configuration')
    .mockResolvedValue({ ...configuration, ...change });

test('an error that nobody handled is reported once, before the app ends', async () => {
  const host = startHost();
  const former = jest.fn();
  let handler: (error: unknown, isFatal?: boolean) => void = former;
  // Must be in place before reporting is first enabled, since the client takes the former handler
  // from here and does so only once.
  Object.assign(globalThis, {
    ErrorUtils: {
      getGlobalHandler: () => handler,
      setGlobalHandler: (next: typeof handler) => {
        handler = next;
      },
    },
  });

  hostAnswers({ enabled: false });
  await initCrashReporting();
  // Disabled settings end `setCrashReporting` before it hooks in, so the engine keeps its handler.
  expect(handler).toBe(former);

  // Enabled twice: a second hook would wrap the first and send two reports. The later settings
  // replace the earlier, so "former customer" must not appear in the event.
  hostAnswers({ userId: 'former customer' });
  await initCrashReporting();
  hostAnswers({});
  await initCrashReporting();

  const error = new RangeError('no such row');
  handler(error, true);
  // The former handler may end the app, so it has to wait for the report. The 50 ms stay far below
  // the 2000 ms after which it would be called anyway.
  expect(former).not.toHaveBeenCalled();
  await passTime(50);
  expect(former.mock.calls).toEqual([[error, true]]);

  const requests = host.received.filter(({ module }) => module === 'Network').map(({ args }) => args) as [
    string,
    { body: string; authorizationMode: string },
  ][];
  // The project is what follows the last slash: "reports.example/team/42" gives the host
  // "reports.example/team" and the project 42.
  expect(requests).toEqual([
    ['https://reports.example/team/api/42/envelope/', expect.objectContaining({ authorizationMode: 'none' })],
  ]);
  // The body has three lines of JSON: the header, the type of the item, and the event. The second
  // is skipped.
  const [header, , event] = (requests[0]?.[1].body ?? '').split('\n').map(line => JSON.parse(line));
  expect(header).toEqual({ event_id: expect.stringMatching(/^[0-9a-f]{32}$/), dsn: configuration.dsn });
  expect(event).toMatchObject({
    event_id: header.event_id,
    environment: 'test',
    tags: { user_datadog: 'phone', tenant: 'at' },
    user: { id: 'phone' },
    exception: { values: [{ type: 'RangeError', value: 'no such row', mechanism: { handled: false } }] },
  });
  // `readStack` puts the outermost call first, so the place of the throw comes last.
  expect(event.exception.values[0].stacktrace.frames.at(-1)).toMatchObject({
    filename: expect.stringContaining('crash-reports.test.ts'),
    lineno: expect.any(Number),
  });
});

test('a crash is not reported under the name of a customer who has left', async () => {
  const host = startHost();
  const crashAndReadUser = async () => {
    // Lets the reading of the configuration that the session has just set off finish; otherwise
    // the report would carry the former user.
    await passTime(50);
    void reportCrash(new Error('broken'), 'onerror');
    const [, request] = host.calls('Network', 'POST').at(-1) as [string, { body: string }];
    return JSON.parse(request.body.split('\n')[2] ?? '').user.id;
  };
  hostAnswers({});
  await initCrashReporting();

  // Set before the login, because the change of the session reads it.
  hostAnswers({ userId: 'anna' });
  host.logIn(customers.anna);
  expect(await crashAndReadUser()).toBe('anna');

  hostAnswers({});
  host.logOut();
  expect(await crashAndReadUser()).toBe('phone');
});

test('handled errors are not worth a report', () => {
  const event = (...handled: (boolean | undefined)[]) => ({
    exception: { values: handled.map(handled => ({ type: '', value: '', mechanism: { type: '', handled } })) },
  });
  // One unhandled error among several is enough. An undefined `handled` doesn't count as
  // unhandled, nor does an event without exceptions.
  expect(
    [event(true, false), event(true), event(undefined), {}].map(candidate => shouldSendEvent(candidate) === candidate),
  ).toEqual([true, false, false, false]);
});
