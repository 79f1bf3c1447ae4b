/*
 * Runs the tracker and the start page signal side by side through one burst of two finishes, at
 * 1000 and 3000 ms after the start.
 */
import { startHost } from '@qv/host-simulator/testing';
import { AECPerformanceTracker, DEFAULT_DEBOUNCE_TIME } from './performance-tracker';
import { startpageFullyDrawn } from './startpage-fully-drawn';

jest.useFakeTimers();

test('only the last finish of a burst counts, with the time at which it came', () => {
  const host = startHost();
  const tracker = new AECPerformanceTracker('overall', 'ColdStart', true);
  const start = Date.now();
  for (const pause of [1000, 2000]) {
    jest.advanceTimersByTime(pause);
    tracker.finishTracking(DEFAULT_DEBOUNCE_TIME);
    startpageFullyDrawn(DEFAULT_DEBOUNCE_TIME);
  }
  // The second finish has replaced the first one's wait, and its own 5000 ms have yet to pass.
  expect(host.received).toEqual([]);
  jest.runAllTimers();
  // The log line has cleared the start time, so this finish finds nothing to measure and must add
  // no line.
  tracker.finishTracking();
  const attributes = {
    performance_type: 'overall',
    performance_name: 'ColdStart',
    trackingTime: 3000,
    archive_only: true,
  };
  expect(host.calls('Logger', 'info')).toEqual([
    ['overall - ColdStart took 3000 ms', 'performanceTracker', expect.objectContaining(attributes)],
  ]);
  expect(host.calls('Logger', 'startpageFullyDrawn')).toEqual([[start + 3000]]);
});
