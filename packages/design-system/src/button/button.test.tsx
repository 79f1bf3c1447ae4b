/*
 * Renders the button and checks its colours, its reaction to presses, its touch area and the way
 * it treats its children. Colours are compared as literal values, so a change in the theme's
 * palette shows up here too.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Platform, StyleSheet, Text, View } from 'react-native';
import { Button, type ButtonProps } from './button';

const PETROL = '#004C54';
const TINT = '#DFECED';
const WHITE = '#FFFFFF';
const INACTIVE = '#5C6B6E';

const label = 'Kaufen';
const Icon = ({ color }: { color: string }) => <View testID="icon" style={{ backgroundColor: color }} />;
const surface = () => screen.getByRole('button', { name: 'Kaufen' });
/**
 * Reads the style of the first child under the rendered root, the box that carries fill and
 * border. Another wrapper in `Button` or `Pressable` would shift what this finds.
 */
const look = () => StyleSheet.flatten(screen.toJSON().children[0].props.style);

// Also puts back `Platform.OS`, which the test of the pressed fill replaces.
afterEach(() => jest.restoreAllMocks());

// The last case shows that a disabled button ignores `buttonColor`.
test.each<[string, ButtonProps, { backgroundColor: string; borderColor: string }, string]>([
  ['primary', {}, { backgroundColor: PETROL, borderColor: PETROL }, WHITE],
  [
    'secondary in a colour',
    { kind: 'secondary', buttonColor: 'red' },
    { backgroundColor: WHITE, borderColor: 'red' },
    'red',
  ],
  [
    'disabled in a colour',
    { disabled: true, buttonColor: 'red' },
    { backgroundColor: INACTIVE, borderColor: INACTIVE },
    WHITE,
  ],
])('looks %s', (_, props, colors, content) => {
  render(
    <Button icon={Icon} {...props}>
      {label}
    </Button>,
  );
  expect(look()).toMatchObject(colors);
  expect(screen.getByText('Kaufen')).toHaveStyle({ color: content });
  expect(screen.getByTestId('icon')).toHaveStyle({ backgroundColor: content });
});

test('reacts to a tap unless it is disabled', async () => {
  // A simulated press lets time pass between touch and release, and fake timers spare the test
  // that wait.
  jest.useFakeTimers();
  const user = userEvent.setup();
  const onPress = jest.fn();
  render(<Button onPress={onPress}>{label}</Button>);
  await user.press(surface());
  screen.rerender(
    <Button onPress={onPress} disabled>
      {label}
    </Button>,
  );
  await user.press(surface());
  expect(surface()).toBeDisabled();
  // The count is still 1 after two presses, so the disabled button added none.
  expect(onPress).toHaveBeenCalledTimes(1);
});

// On Android the fill stays as it was, because feedback there comes from the ripple and not from
// the pressed colours.
test.each([
  ['ios', TINT],
  ['android', PETROL],
] as const)('under a finger on %s its fill is %s', (os, fill) => {
  jest.replaceProperty(Platform, 'OS', os);
  render(<Button>{label}</Button>);
  fireEvent(surface(), 'pressIn');
  expect(look()).toMatchObject({ backgroundColor: fill });
  fireEvent(surface(), 'pressOut');
  expect(look()).toMatchObject({ backgroundColor: PETROL });
});

test('even the smallest one can be hit with a finger', () => {
  render(<Button size="s" icon={Icon} accessibilityLabel="Kaufen" />);
  expect(surface()).toHaveStyle({ width: 20, height: 20 });
  // 20 points plus 12 on either side make the touch area of 44.
  expect(surface()).toHaveProp('hitSlop', 12);
});

test('draws an element as it is', () => {
  render(
    <Button textStyle={{ fontSize: 9 }}>
      <Text>Kaufen</Text>
    </Button>,
  );
  // The small font would show up here if the button wrapped the element in a text of its own.
  expect(screen.getByText('Kaufen')).not.toHaveStyle({ fontSize: 9 });
});
