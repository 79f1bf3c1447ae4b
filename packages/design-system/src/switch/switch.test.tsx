/*
 * Checks that a switch without a usable label takes the translated one, and that it reports a
 * change without adopting it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Switch } from './switch';

test('asks for the other value and stays until the caller follows', () => {
  const onChange = jest.fn();
  render(<Switch onChange={onChange} accessibilityLabel="" />);
  const control = screen.getByRole('switch', { name: 'Umschalten' });
  fireEvent(control, 'valueChange', true);
  expect(onChange.mock.calls).toEqual([[true]]);
  expect(control).not.toBeChecked();
});
