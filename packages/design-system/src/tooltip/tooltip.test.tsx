/*
 * Checks where the tooltip's box stands for different wishes and window limits, and that a press
 * on its content reaches the caller.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { Tooltip } from './tooltip';

const { height } = Dimensions.get('window');

// In the last case the box is 100 high and keeps 32 free below: height - 32 - 100 is height - 132.
test.each([
  ['at its usual place', undefined, 60],
  ['at the very top', 0, 0],
  ['below what it explains', 300, 300],
  ['higher where it would leave the window', height - 20, height - 132],
])('stands %s', (_, verticalPosition, top) => {
  render(<Tooltip open title="Preise" closeLayer={jest.fn()} verticalPosition={verticalPosition} />);
  const box = screen.getByTestId('design-system-tooltip');
  // Nothing is measured in a test, so the height is reported by hand.
  fireEvent(box, 'layout', { nativeEvent: { layout: { height: 100 } } });
  expect(box).toHaveStyle({ top });
});

test('a press on the box asks the caller to close it', async () => {
  const closeLayer = jest.fn();
  render(<Tooltip open title="Preise" closeLayer={closeLayer} />);
  await userEvent.press(screen.getByText('Preise'));
  expect(closeLayer).toHaveBeenCalledTimes(1);
});
