/*
 * Drives `Layer` through a small parent that holds `open`, as an app would. A table closes the
 * layer in six ways, and each must end with one `onClose`, the content gone and the layer fit to
 * be opened again. Two more tests cover opening it again during the fade and reading it inside a
 * pressable. Fake timers stand in for the fades, so time moves when `fade` or a user event moves
 * it.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Modal } from 'react-native';
import { Pressable } from '../pressable/pressable';
import { Text } from '../text/text';
import { Layer } from './layer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const fade = () => act(() => jest.advanceTimersByTime(1000));
const onClose = jest.fn();
/**
 * Set anew by each drawing of `Parent`, so that a test can change `open` from outside, as a parent
 * does by its own choice.
 */
let setOpen: (open: boolean) => void;

function Parent() {
  const [open, set] = useState(true);
  setOpen = set;
  return (
    <Layer
      open={open}
      isDynamicHeight
      onClose={() => {
        onClose();
        set(false);
      }}
    >
      <Text>Inhalt</Text>
    </Layer>
  );
}

async function openLayer() {
  // One mock serves all tests of the file; without the reset, calls of an earlier case would count
  // in `toHaveBeenCalledTimes(1)`.
  onClose.mockReset();
  render(<Parent />);
  await fade();
}

const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const cross = () => screen.getByRole('button', { name: 'Schließen' });

test.each<[string, () => unknown]>([
  ['the cross', () => user.press(cross())],
  [
    'an impatient second press',
    () => {
      // The cross is a button and so has no pause: both presses reach `close`, and the layer
      // itself has to report them as one.
      fireEvent.press(cross());
      fireEvent.press(cross());
    },
  ],
  [
    'the dimmed screen',
    () => user.press(screen.getByTestId('design-system-layer-backdrop', { includeHiddenElements: true })),
  ],
  ['the back key', () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose())],
  ['the parent', () => act(() => setOpen(false))],
  [
    'the parent while it fades',
    () => {
      fireEvent.press(cross());
      act(() => setOpen(false));
    },
  ],
])('closed by %s, it says so once', async (_, close) => {
  await openLayer();
  await close();
  await fade();
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Inhalt')).toBeNull();

  act(() => setOpen(true));
  await fade();
  expect(screen.getByText('Inhalt')).toBeVisible();
  expect(onClose).toHaveBeenCalledTimes(1);
});

test('opened again before it has faded, it stays open', async () => {
  await openLayer();
  // No time passes between the two changes, so the fade has not ended when `open` is true again,
  // and no close may be reported.
  act(() => setOpen(false));
  act(() => setOpen(true));
  await fade();
  expect(onClose).not.toHaveBeenCalled();
  expect(screen.getByText('Inhalt')).toBeVisible();
});

test('a screen reader reads the texts of a layer that stands inside a pressable', async () => {
  render(
    <Pressable>
      <Parent />
    </Pressable>,
  );
  await fade();
  expect(screen.getByText('Inhalt')).toHaveProp('accessible', true);
});
