/*
 * Drives the slider through its two ways in, dragging and screen reader actions, and compares the
 * pairs it reports. The caller's pair stays the same throughout a test, so each gesture starts
 * from the result of the one before.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { MultiSlider } from './multi-slider';
import type { StopPair } from './track';

const optionsArray = [0, 10, 20, 30, 40].map(value => ({ value }));

/**
 * The stops lie 100 apart on a track of 400: 30 sits at 300, and a finger at 260 is rounded to 30
 * again.
 */
function open(selectedValues: StopPair) {
  const finished = jest.fn();
  const started = jest.fn();
  render(
    <MultiSlider
      optionsArray={optionsArray}
      selectedValues={selectedValues}
      sliderLength={400}
      positionToValue={({ position }) => Math.round(position / 100) * 10}
      valueToPosition={({ value }) => Number(value) * 10}
      onValuesChangeStart={started}
      onValuesChangeFinish={finished}
    />,
  );
  return { finished, started };
}

/**
 * Plays one whole gesture. `PanResponder` works out the distance from the touch history, here from
 * 0 to `distance` in a single move, with the time going up at each event.
 */
function drag(handle: string, distance: number) {
  const touch = (x: number, time: number) => ({
    nativeEvent: { touches: [{}], changedTouches: [], pageX: x, pageY: 0, timestamp: time },
    touchHistory: {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
      touchBank: [
        {
          touchActive: true,
          startPageX: 0,
          startPageY: 0,
          startTimeStamp: 1,
          currentPageX: x,
          currentPageY: 0,
          currentTimeStamp: time,
          previousPageX: 0,
          previousPageY: 0,
          previousTimeStamp: time - 1,
        },
      ],
    },
  });
  const view = screen.getByLabelText(handle);
  fireEvent(view, 'responderGrant', touch(0, 1));
  fireEvent(view, 'responderMove', touch(distance, 2));
  fireEvent(view, 'responderRelease', touch(distance, 3));
}

test('a dragged handle stops at the other one; where both meet, either way is free', () => {
  // The handles start at 100 and 300. The first drag stops at 300, which gives 30 and 30. They now
  // meet, so the second drag to the right moves the upper one to 400, though `von` was grabbed.
  // The third stops at 300 again.
  const { finished, started } = open([10, 30]);
  drag('von', 900);
  drag('von', 100);
  drag('bis', -200);
  expect(finished.mock.calls.flat()).toEqual([
    [30, 30],
    [30, 40],
    [30, 30],
  ]);
  expect(started).toHaveBeenCalledTimes(3);
});

test('a screen reader moves a handle from stop to stop, not past the other one', () => {
  const { finished } = open([10, 20]);
  const step = (actionName: string) =>
    fireEvent(screen.getByRole('adjustable', { name: 'von' }), 'accessibilityAction', { nativeEvent: { actionName } });
  step('increment');
  // Both handles stand at 20 by now, so this step reports nothing.
  step('increment');
  expect(screen.getByRole('adjustable', { name: 'von' })).toHaveAccessibilityValue({ text: '20' });
  step('decrement');
  expect(finished.mock.calls.flat()).toEqual([
    [20, 20],
    [10, 20],
  ]);
});
