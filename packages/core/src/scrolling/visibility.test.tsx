/*
 * Checks how much of an area a window shows, then how often a view reports being seen. The second
 * test feeds made-up positions to the native measuring and drives a real registry with fake
 * timers.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { ScrollListenerRegistryContext, useScrollListenerRegistry } from './scroll-listeners';
import { useSeen, visibleShare } from './visibility';

// In the second row 50 of 100 points remain each way: 2500 / 10000 = 0.25. The last area has no
// surface, which must give 0, not NaN.
test.each([
  [{ x: 0, y: 0, width: 100, height: 100 }, 1],
  [{ x: -50, y: 750, width: 100, height: 100 }, 0.25],
  [{ x: 0, y: 900, width: 100, height: 100 }, 0],
  [{ x: 0, y: 0, width: 100, height: 0 }, 0],
])('of %j the window shows %d', (area, share) => expect(visibleShare(area, { width: 360, height: 800 })).toBe(share));

const Teaser = ({ onSeen, once }: { onSeen: () => void; once: boolean }) => (
  <View testID="teaser" {...useSeen(0.5, onSeen, { once })} />
);

test.each([
  [true, 1],
  [false, 2],
])('a view is seen where a short scroll ends; with once %s, two visits make %d reports', (once, reports) => {
  jest.useFakeTimers();
  const onSeen = jest.fn();
  let top = 5000;
  const registry = renderHook(() => useScrollListenerRegistry()).result.current;
  jest.spyOn(View.prototype as View, 'measureInWindow').mockImplementation(answer => answer(0, top, 100, 100));
  function flickTo(end: number) {
    act(() => registry.notifyScrollListeners());
    top = end;
    // The throttle holds this notice back, and the one before it measured the old place. Only the
    // look 1000 ms later finds the view at `end`.
    act(() => registry.notifyScrollListeners());
    act(() => jest.advanceTimersByTime(1000));
  }

  render(
    <ScrollListenerRegistryContext.Provider value={registry}>
      <Teaser {...{ onSeen, once }} />
    </ScrollListenerRegistryContext.Provider>,
  );
  flickTo(0);
  expect(onSeen).toHaveBeenCalledTimes(1);
  flickTo(5000);
  // With `once` scrolling is no longer followed by now, so the two layouts alone switch visibility
  // off and on, and that must not report again.
  fireEvent(screen.getByTestId('teaser'), 'layout');
  flickTo(0);
  fireEvent(screen.getByTestId('teaser'), 'layout');
  expect(onSeen).toHaveBeenCalledTimes(reports);
  jest.useRealTimers();
});
