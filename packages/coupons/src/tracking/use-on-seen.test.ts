/*
 * Pins the limits between which `useOnSeen` counts a view as seen, using a fake view that reports
 * its position at once.
 */
import { renderHook } from '@testing-library/react-native';
import { Dimensions, type View } from 'react-native';
import { useOnSeen } from './use-on-seen';

const HEIGHT = 50;
const endingAbove = (points: number) => Dimensions.get('window').height - HEIGHT - points;

// Both limits are exclusive. A top at 0 is not enough, and a lower edge exactly 120 points above
// the window's end still counts as covered, while 121 is in sight.
test.each([
  [0, false],
  [1, true],
  [endingAbove(121), true],
  [endingAbove(120), false],
])('a view whose top is at %d is seen: %s', (top, isSeen) => {
  const measureInWindow: View['measureInWindow'] = tell => tell(0, top, 100, HEIGHT);
  const onSeen = jest.fn();
  renderHook(() => useOnSeen({ current: { measureInWindow } as View }, onSeen)).result.current.onScroll();
  expect(onSeen).toHaveBeenCalledTimes(Number(isSeen));
});
