import { fireEvent, render, screen } from '@testing-library/react-native';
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

test('a hasty second tap is ignored only where the caller asks for it', () => {
  jest.useFakeTimers();
  const counts = [0, 10].map(throttleDuration => {
    const onPress = jest.fn();
    render(<Pressable testID="surface" onPress={onPress} throttleDuration={throttleDuration} />);
    for (const pause of [0, 5, 5]) {
      jest.advanceTimersByTime(pause);
      fireEvent.press(screen.getByTestId('surface'));
    }
    return onPress.mock.calls.length;
  });
  expect(counts).toEqual([3, 2]);
});

test('a button still works after the clock has been set back', () => {
  jest.useFakeTimers();
  const onPress = jest.fn();
  render(<Pressable testID="surface" onPress={onPress} />);
  fireEvent.press(screen.getByTestId('surface'));
  jest.setSystemTime(Date.now() - 3_600_000);
  fireEvent.press(screen.getByTestId('surface'));
  expect(onPress).toHaveBeenCalledTimes(2);
});
