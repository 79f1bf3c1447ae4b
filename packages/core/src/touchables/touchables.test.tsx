/*
 * Presses three touchables in quick succession and checks which handlers ran, with fake timers in
 * place of the real wait between presses.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { TouchableFlexWithFeedback, TouchableWithFeedback } from './touchables';

jest.useFakeTimers();

test('two things that open a screen can not both be pressed', () => {
  const pressed: string[] = [];
  const press = (name: string) => fireEvent.press(screen.getByText(name));
  render(
    <>
      <TouchableWithFeedback throttleDuration={1000} onPress={() => pressed.push('price')}>
        <Text>Price</Text>
      </TouchableWithFeedback>
      <TouchableWithFeedback onPress={() => pressed.push('picture')}>
        <Text>Picture</Text>
      </TouchableWithFeedback>
      <TouchableFlexWithFeedback onPress={() => pressed.push('filter')}>
        <Text>Filter</Text>
      </TouchableFlexWithFeedback>
    </>,
  );
  // Price starts the wait for its kind, so Picture is ignored; Filter belongs to the flex kind and
  // goes through. After 1000 ms Picture is accepted.
  for (const name of ['Price', 'Picture', 'Filter']) press(name);
  jest.advanceTimersByTime(1000);
  press('Picture');
  expect(pressed).toEqual(['price', 'filter', 'picture']);
});
