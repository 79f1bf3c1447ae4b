/*
 * Drives the swipeable row through its own touch handlers and checks when it opens, closes and
 * removes its item. The drag helper feeds made-up touches to the row, and the tests then read the
 * order of the callbacks or look for the button. Pulls of 39 and 40 mark the two sides of the
 * threshold.
 */
import { startHost } from '@qv/host-simulator/testing';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { startCore } from '../start';
import { SwipeToDelete } from './swipe-to-delete';

// Opening and closing start a timed animation, which here runs on the test's clock.
jest.useFakeTimers();

/** One finger that moves sideways over the row. */
function drag(distance: number) {
  // Calling the handlers directly skips the question whether the move is sideways enough to claim
  // the touch.
  const { onResponderGrant, onResponderMove, onResponderRelease } = screen.getByTestId('row').props;
  // PanResponder works out the distance from the touch history, not from the native event. It
  // ignores a move whose time it has already handled, so the touch starts at 0 and moves at 1.
  const at = (x: number, time: number) => ({
    nativeEvent: {},
    touchHistory: {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: time,
      touchBank: [
        {
          touchActive: true,
          startPageX: 0,
          startPageY: 0,
          startTimeStamp: 0,
          previousPageX: 0,
          previousPageY: 0,
          previousTimeStamp: 0,
          currentPageX: x,
          currentPageY: 0,
          currentTimeStamp: time,
        },
      ],
    },
  });
  act(() => {
    onResponderGrant(at(0, 0));
    onResponderMove(at(distance, 1));
    onResponderRelease(at(distance, 1));
  });
}

test('a row opens when it is pulled far enough, removes its item, and closes when another row is opened', async () => {
  startCore();
  const calls: string[] = [];
  const row = (deleteButtonVisible?: boolean) => (
    <SwipeToDelete
      testID="row"
      deleteButtonVisible={deleteButtonVisible}
      itemToDelete="soap"
      onSwipeOpen={() => calls.push('open')}
      onSwipeClose={() => calls.push('close')}
      onBeforeDelete={() => calls.push('before')}
      onDelete={item => calls.push(`delete ${item}`)}
    >
      <Text>Soap</Text>
    </SwipeToDelete>
  );
  const { rerender } = render(row(false));
  drag(-39);
  expect(calls).toEqual([]);
  drag(-40);
  // Turning true opens nothing, but without it the later false would be no change and the row
  // would not close.
  rerender(row(true));
  await userEvent.press(screen.getByRole('button', { name: 'Produkt entfernen' }));
  // Taking the calls out empties the list, so the next check sees only what came after.
  expect(calls.splice(0)).toEqual(['open', 'before', 'delete soap']);
  rerender(row(false));
  expect(calls.splice(0)).toEqual(['close']);
});

test('a screen reader removes the item without a swipe', () => {
  const onDelete = jest.fn();
  render(<SwipeToDelete itemToDelete="soap" onDelete={onDelete} />);
  // The button is there while the row is still closed, merely out of sight.
  fireEvent(screen.getByTestId('delete-action-button-testid'), 'accessibilityTap');
  expect(onDelete.mock.calls).toEqual([['soap']]);
});

test('a row that is disabled closes, and offers no removal', () => {
  const onSwipeClose = jest.fn();
  const { rerender } = render(<SwipeToDelete testID="row" onSwipeClose={onSwipeClose} />);
  drag(-40);
  rerender(<SwipeToDelete testID="row" onSwipeClose={onSwipeClose} disabled />);
  // Closing reports only a real change, so the row has to be open first.
  expect(onSwipeClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('button')).toBeNull();
});

test('a row that nothing draws anew follows the language', () => {
  startCore();
  const host = startHost();
  // Drawn once and never again from here, so a new label can only come from the button's own
  // subscription to the language.
  render(<SwipeToDelete />);
  const name = () => screen.getByRole('button').props.accessibilityLabel;
  const german = name();
  host.setLocale('hu-HU');
  expect(name()).not.toBe(german);
});
