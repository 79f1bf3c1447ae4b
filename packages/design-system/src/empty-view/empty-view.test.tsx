/*
 * Checks when the empty view offers its button, and that a press reaches the handler once.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { EmptyView } from './empty-view';

test('offers its button only with a text and a label for it', async () => {
  const onPress = jest.fn();
  // A text and a handler without the accessibility label are not enough for a button.
  const { rerender } = render(<EmptyView headline="Das tut uns leid!" buttonText="Nochmal" onPress={onPress} />);
  expect(screen.queryByRole('button')).toBeNull();

  rerender(
    <EmptyView headline="Das tut uns leid!" buttonText="Nochmal" buttona11yLabel="Erneut laden" onPress={onPress} />,
  );
  await userEvent.setup().press(screen.getByRole('button', { name: 'Erneut laden' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
