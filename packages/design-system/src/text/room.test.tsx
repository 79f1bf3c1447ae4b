/*
 * Checks how window width and font scale together decide the size of texts and which layouts give
 * way. Each case sets the window before rendering, as the hooks read their numbers from there.
 */
import { render, renderHook, screen } from '@testing-library/react-native';
import { Dimensions, Platform } from 'react-native';
import { Modal } from '../layer/modal';
import { NarrowColumn, useFontScale, useLacksRoomFor } from './room';
import { Text } from './text';

const Scale = ({ name }: { name: string }) => <Text testID={name}>{useFontScale().toFixed(1)}</Text>;

test('large type is held back in a narrow column, but not in a layer that opens from it', async () => {
  // The column allows 320 / 290, about 1.1, which is less than the chosen 1.6 and so takes effect.
  Dimensions.set({ window: { width: 320, height: 640, scale: 2, fontScale: 1.6 } });
  await render(
    <NarrowColumn>
      <Scale name="tile" />
      <Modal>
        <Scale name="layer" />
      </Modal>
    </NarrowColumn>,
  );
  expect(screen.getByTestId('tile')).toHaveTextContent('1.1');
  expect(screen.getByTestId('tile').props.maxFontSizeMultiplier).toBeCloseTo(1.1);
  expect(screen.getByTestId('layer')).toHaveTextContent('1.6');
  expect(screen.getByTestId('layer').props.maxFontSizeMultiplier).toBeUndefined();
});

// What counts is width divided by font scale, against 290, 340 and 360. At 390 and 1.1 that is
// about 354, too little for the padded tabs alone; at 1.6 it is about 244, too little for all
// three. Exactly 360 still suffices.
test.each([
  { width: 360, fontScale: 1, givesWay: [] },
  { width: 320, fontScale: 1, givesWay: ['threeColumns', 'paddedTabs'] },
  { width: 390, fontScale: 1.1, givesWay: ['paddedTabs'] },
  { width: 390, fontScale: 1.6, givesWay: ['twoColumns', 'threeColumns', 'paddedTabs'] },
])('$width wide with type of $fontScale, these layouts give way: $givesWay', async ({ givesWay, ...window }) => {
  Dimensions.set({ window: { ...window, height: 640, scale: 2 } });
  const { result } = await renderHook(() => ({
    twoColumns: useLacksRoomFor('twoColumns'),
    threeColumns: useLacksRoomFor('threeColumns'),
    paddedTabs: useLacksRoomFor('paddedTabs'),
  }));
  expect(Object.entries(result.current).flatMap(([layout, lacksRoom]) => (lacksRoom ? [layout] : []))).toEqual(
    givesWay,
  );
});

test.each([
  ['ios', 20],
  ['android', 15],
] as const)(
  'on %s, lines of 20 are handed over as %d, so that they grow no further than their letters',
  async (os, lineHeight) => {
    const platform = jest.replaceProperty(Platform, 'OS', os);
    // The column's limit is 435 / 290 = 1.5. On Android the line becomes 20 * 1.5 / 2 = 15, which
    // the system's scale of 2 brings to 30, the same as 20 enlarged by 1.5.
    Dimensions.set({ window: { width: 435, height: 900, scale: 2, fontScale: 2 } });
    await render(
      <NarrowColumn>
        <Text lineHeight={20}>Shampoo</Text>
      </NarrowColumn>,
    );
    // Put back before the expectation, so that a failing one doesn't leave the platform changed.
    platform.restore();
    expect(screen.getByText('Shampoo')).toHaveStyle({ lineHeight });
  },
);
