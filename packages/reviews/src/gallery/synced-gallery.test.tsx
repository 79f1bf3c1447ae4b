/*
 * Renders a photo slider and a thumbnail slider over the same items, and checks which of them
 * leads and where the other is sent. `slide` reports a position counted in items, and a touch
 * chooses the leader. The offsets asked of either list are collected in `scrolls`, and redraws of
 * the pair are counted in `drawings`. With 12 items the ends are at 11 * 300 = 3300 and 11 * 44 =
 * 484.
 */
import { passTime } from '@qv/host-simulator/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { Animated, FlatList } from 'react-native';
import { layOut, slide } from './gallery.test.setup';
import { type ActiveGallery, NO_SLIDER, SyncedGallery } from './synced-gallery';

jest.useFakeTimers();

let scrolls: [slider: unknown, offset: number, animated: unknown][];
let drawings: number;

beforeEach(() => {
  scrolls = [];
  drawings = 0;
  // A plain function, not an arrow: `this` is the list that was told to scroll, and its `testID`
  // names the slider.
  jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation(function (this: FlatList, { offset, animated }) {
    scrolls.push([this.props.testID, offset, animated]);
  });
});

function Pair({ count = 12, ...props }: Partial<ComponentProps<typeof SyncedGallery<number>>> & { count?: number }) {
  drawings += 1;
  const [activeGallery, onSetActiveGallery] = useState<ActiveGallery>(NO_SLIDER);
  // One value for the pair's whole life. The leader writes to it and the follower listens, so an
  // offset passes between them without React state.
  const [offsetPercent] = useState(() => new Animated.Value(0));
  const data = Array.from({ length: count }, (_, index) => index);
  const pair = {
    data,
    activeGallery,
    onSetActiveGallery,
    offsetPercent,
    initialScrollIndex: 0,
    renderItem: () => null,
  };
  // Only the thumbnails are sent to an offset, and only the photos report their index; everything
  // else goes to both.
  const { xPosition, onIndexChange, ...forBoth } = props;
  return (
    <>
      <SyncedGallery
        {...pair}
        {...forBoth}
        testID="photos"
        galleryId={1}
        itemWidth={300}
        onIndexChange={onIndexChange}
      />
      <SyncedGallery {...pair} {...forBoth} testID="thumbnails" galleryId={2} itemWidth={44} xPosition={xPosition} />
    </>
  );
}

const touch = (testID: string, event = 'touchStart') => fireEvent(screen.getByTestId(testID), event);

test('the slider that was touched last leads, and following draws nothing', () => {
  render(<Pair />);
  slide('photos', 2);
  // Before a touch the active gallery is NO_SLIDER, so a slide is not passed on.
  expect(scrolls).toHaveLength(0);

  touch('photos');
  // The touch itself draws the pair again through its state, so counting starts after it.
  drawings = 0;
  slide('photos', 5.5);
  slide('thumbnails', 5.5);
  expect(drawings).toBe(0);

  touch('thumbnails', 'scrollBeginDrag');
  slide('thumbnails', 11);
  slide('photos', 11);
  // Photos at 5.5 of 11 steps give 0.5, and 0.5 * 484 = 242; thumbnails at their end give 1, and 1
  // * 3300. The slides of the follower send nothing back.
  expect(scrolls).toEqual([
    ['thumbnails', 242, false],
    ['photos', 3300, false],
  ]);
});

// One item makes the largest offset 0, by which no share can be divided.
test('a single item neither leads nor follows', () => {
  render(<Pair count={1} />);
  touch('photos');
  slide('photos', 0.2);
  expect(scrolls).toHaveLength(0);
});

test('tells the first visible item once, whether it rests a pixel short or bounces at an end', () => {
  const onIndexChange = jest.fn();
  render(<Pair onIndexChange={onIndexChange} />);
  layOut('photos', 300, 400);
  // The layout has already told 0. A sliver of 0.05 lifts 0.99 to item 1 but leaves 0.6 at item 0,
  // and -0.3 and 12.2 are clamped to the ends.
  for (const items of [-0.3, 0.6, 0.99, 1, 1.5, 11, 12.2]) slide('photos', items);
  expect(onIndexChange.mock.calls).toEqual([[0], [1], [11]]);
});

test('the thumbnails go to their start, but not again once the customer has taken over', async () => {
  render(<Pair initialScrollIndex={7} />);
  layOut('photos', 300, 400);
  layOut('thumbnails', 390, 72);
  await passTime(50);
  touch('thumbnails');
  layOut('thumbnails', 400, 72);
  await passTime(50);
  // 7 * 44 = 308: first an animated scroll to 2 short of it, then after 50 ms the exact jump. The
  // second layout adds nothing, since a slider has been touched by then.
  expect(scrolls).toEqual([
    ['thumbnails', 306, true],
    ['thumbnails', 308, false],
  ]);
});

test('a requested offset waits for the layout, and counts once', () => {
  const { rerender } = render(<Pair xPosition={88} />);
  expect(scrolls).toHaveLength(0);
  layOut('thumbnails', 390, 72);
  // The repeated 88 is no change and 0 asks for nothing, so only -0.001 scrolls again.
  for (const xPosition of [88, 0, -0.001]) rerender(<Pair xPosition={xPosition} />);
  expect(scrolls.map(([, offset]) => offset)).toEqual([88, -0.001]);
});

test('a thumbnail that a screen reader has already brought to the middle still shows its photo', () => {
  const { rerender } = render(<Pair />);
  layOut('thumbnails', 390, 72);
  slide('thumbnails', 11);
  act(() => {
    // The bar already rests at 484, so scrolling there brings no event; the bar itself has to
    // publish 484 / 484 = 1.
    touch('thumbnails');
    rerender(<Pair xPosition={484} />);
  });
  expect(scrolls).toContainEqual(['photos', 3300, false]);
});

// Fewer than 4 left asks for more. Both sliders get the callback, but only the thumbnail bar calls
// it here, hence 1 and not 2.
test.each([
  [3, 1],
  [4, 0],
  [undefined, 0],
])('with %s photos to the end it asks for more %i times at once', (numberOfPhotosToEnd, times) => {
  const endIsReached = jest.fn();
  render(<Pair {...{ numberOfPhotosToEnd, endIsReached }} />);
  expect(endIsReached).toHaveBeenCalledTimes(times);
});
