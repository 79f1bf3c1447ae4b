/*
 * Types into a `SearchField` and clears it again, with a parent that holds the text. It checks
 * what the end of the bar shows in each state and what the parent is told.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { SearchField } from './search-field';

const onChange = jest.fn();
const Scanner = () => <Text>Scanner</Text>;

function Parent() {
  const [text, setText] = useState('');
  return (
    <SearchField
      value={text}
      onChange={next => {
        // Notes each call before the parent takes the text over, so that the test can compare
        // their whole order.
        onChange(next);
        setText(next);
      }}
      SecondaryAction={Scanner}
    />
  );
}

test('the clear mark takes the place of the second action while there is text', async () => {
  const user = userEvent.setup();
  render(<Parent />);
  const field = screen.getByLabelText('Sucheingabefeld');

  await user.type(field, 's');
  expect(screen.queryByText('Scanner')).toBeNull();

  await user.press(screen.getByRole('button', { name: 'Suchbegriff löschen' }));
  // Clearing goes through the same `onChange` with an empty text, once.
  expect(onChange.mock.calls).toEqual([['s'], ['']]);
  expect(screen.getByPlaceholderText('Suchen und finden')).toHaveDisplayValue('');
  expect(screen.getByText('Scanner')).toBeVisible();
});
