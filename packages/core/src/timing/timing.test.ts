/*
 * Plays the same series of calls through each debouncer and throttle and compares which actions
 * ran and at what moment. Fake timers move `Date.now()` along with the timeouts, so the moments
 * are exact.
 */
import { Debounce, debounce } from './debounce';
import { Throttle, throttle } from './throttle';

jest.useFakeTimers();

/** Calls at 0, 100 and 250 ms from different screens; the answer tells which of them ran, and when. */
function burst(call: (action: () => void) => void) {
  const start = Date.now();
  const runs: string[] = [];
  // The label is written when the action runs, not when it is requested, so it shows the delay.
  const from = (screen: string) => () => call(() => runs.push(`${screen} at ${Date.now() - start}`));
  from('first')();
  setTimeout(from('second'), 100);
  setTimeout(from('third'), 250);
  setTimeout(from('late'), 1000);
  // Also runs out the timers of the shared throttle and debouncer, so the next row starts with
  // nothing waiting.
  jest.runAllTimers();
  return runs;
}

// With 300 ms, the own throttle is still shut at 250 and open again at 1000. The debouncers count
// from the last call: 250 + 300 = 550 and 250 + 200 = 450.
test.each([
  [
    'an own throttle runs the first at once',
    () => {
      const own = new Throttle();
      return burst(action => own.exec(action));
    },
    ['first at 0', 'late at 1000'],
  ],
  [
    'the shared throttle runs the first later',
    () => burst(action => throttle(action)),
    ['first at 300', 'late at 1300'],
  ],
  [
    'an own debouncer runs the last',
    () => {
      const own = new Debounce();
      return burst(action => own.exec(action));
    },
    ['third at 550', 'late at 1300'],
  ],
  [
    'the shared debouncer runs the last',
    () => burst(action => debounce(action, 200)),
    ['third at 450', 'late at 1200'],
  ],
])('in a burst, %s', (_, run, runs) => expect(run()).toEqual(runs));

test('a failing action does not block the throttle that all screens share', () => {
  throttle(() => {
    throw new Error('broken');
  });
  // The error leaves through the timer, yet the shared flag is cleared in a `finally`; otherwise
  // the next call would be dropped.
  expect(() => jest.runAllTimers()).toThrow('broken');
  const next = jest.fn();
  throttle(next);
  jest.runAllTimers();
  expect(next).toHaveBeenCalled();
});
