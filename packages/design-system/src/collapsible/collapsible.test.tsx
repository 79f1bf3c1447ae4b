/*
 * Follows one section through opening and closing again, by its header button, its content and the
 * calls to its callback.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from '../text/text';
import { Collapsible } from './collapsible';

test('opens and closes, and tells whether the section was open before the press', async () => {
  const onClick = jest.fn();
  render(
    <Collapsible title="Erledigt (3)" onClick={onClick}>
      <Text>Seife</Text>
    </Collapsible>,
  );
  const header = screen.getByRole('button', { name: 'Erledigt (3)', expanded: false });
  expect(screen.queryByText('Seife')).toBeNull();

  await userEvent.press(header);
  expect(screen.getByText('Seife')).toBeOnTheScreen();
  expect(header).toBeExpanded();

  await userEvent.press(header);
  expect(screen.queryByText('Seife')).toBeNull();
  // Each call carries the state before the press: false when it opened, true when it closed.
  expect(onClick.mock.calls).toEqual([[false], [true]]);
});
