/*
 * Checks two promises of `Pressable`: it is one stop for a screen reader, with the texts inside
 * lending it their name, and it drops hasty presses by a pause that depends on its role. `Link`
 * runs through the same table, because it shares the pause but is a text and no pressable.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Link } from '../link/link';
import { Text } from '../text/text';
import { Pressable } from './pressable';

test('a screen reader stops at the pressable, not at the texts in it', () => {
  render(
    <>
      <Text>Daneben</Text>
      <Pressable accessibilityRole="button">
        <Text>Darin</Text>
      </Pressable>
    </>,
  );
  expect(screen.getByText('Daneben')).toHaveProp('accessible', true);
  expect(screen.getByText('Darin')).toHaveProp('accessible', false);
  expect(screen.getByRole('button', { name: 'Darin' })).toBeOnTheScreen();
});

// The presses come at 0, 5 and 10 ms. A pause of 0 takes all three; a pause of 10 drops the one at
// 5 and takes the one at 10, since a full pause has then passed; a link's 300 takes the first
// alone.
test.each<[string, number, (onPress: () => void) => ReactElement]>([
  ['a button', 3, onPress => <Pressable accessibilityLabel="Los" onPress={onPress} />],
  [
    'what asks for a pause',
    2,
    onPress => <Pressable accessibilityLabel="Los" onPress={onPress} throttleDuration={10} />,
  ],
  [
    'a surface that is a link',
    1,
    onPress => <Pressable accessibilityLabel="Los" accessibilityRole="link" onPress={onPress} />,
  ],
  ['a link in a text', 1, onPress => <Link accessibilityLabel="Los" linkAction={onPress} />],
])('of three hasty presses, %s takes %i', (_, count, draw) => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(draw(onPress));
  for (const pause of [0, 5, 5]) {
    jest.advanceTimersByTime(pause);
    fireEvent.press(screen.getByLabelText('Los'));
  }
  expect(onPress).toHaveBeenCalledTimes(count);
});

test('a button still works after the clock has been set back', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(<Pressable testID="surface" onPress={onPress} />);
  fireEvent.press(screen.getByTestId('surface'));
  // Moves `Date` back by an hour but not `performance.now`. Measured by `Date`, the time since the
  // last press would be negative, less than even a pause of 0, and the press would be lost.
  jest.setSystemTime(Date.now() - 3_600_000);
  fireEvent.press(screen.getByTestId('surface'));
  expect(onPress).toHaveBeenCalledTimes(2);
});
