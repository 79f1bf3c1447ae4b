/*
 * Checks how a status becomes a cause and which message an `AppError` picks. The core is started
 * once before the cases, and the messages are expected in German.
 */
import { startCore } from '../start';
import { AppError, ErrorMessagesRegistry } from './error';
import { statusCodeToErrorCause } from './error-cause';

beforeAll(startCore);

// 401 and 403 have causes of their own, while 404 and 499 share that of 400. Statuses may be
// numbers or text.
test.each([
  [400, '40'],
  [404, '40'],
  ['499', '40'],
  [401, '41'],
  [403, '43'],
  ['904', '49'],
  [500, '50'],
  [599, '50'],
  [402, '88'],
  [200, '88'],
  [600, '88'],
  [undefined, '88'],
  ['abc', '88'],
])('status %s has the cause %s', (status, cause) => expect(statusCodeToErrorCause(status)).toBe(cause));

test('an error shows its own message, else the general one, always with its code', () => {
  expect(new AppError('84', '50').localizedMessage()).toBe(
    'Leider ist ein Fehler aufgetreten. Bitte versuche es später noch einmal. (84-50)',
  );
  expect(new AppError('10', '00').localizedMessage()).toMatch(
    /^Du benötigst eine aktive Netzwerkverbindung\..* \(10-00\)$/,
  );
  // The registry is shared, so the general message for 84-50 has to be checked before this call.
  ErrorMessagesRegistry.register('84', '50', 'Das Produkt ist gerade nicht da.');
  expect(new AppError('84', '50').localizedMessage()).toBe('Das Produkt ist gerade nicht da. (84-50)');
  expect(() => ErrorMessagesRegistry.register('84', '50', 'Nochmal')).toThrow('already been defined');
  expect(() => ErrorMessagesRegistry.register('00', '01', 'Anders')).toThrow('not allowed');
});
