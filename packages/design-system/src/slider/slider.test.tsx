/*
 * Checks the slide width arithmetic, the reporting of the current slide while scrolling, and the
 * context that slides are drawn in.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { use } from 'react';
import { Text } from '../text/text';
import { IsInsideSliderContext } from './inside-slider';
import { slideLayout } from './slide-layout';
import { Slider } from './slider';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// For 2.5 slides in 390, only the leading 15 counts as inset and two gaps of 5 come off: (390 - 15
// - 10) / 2.5 = 146. Two whole slides lose both insets and one gap: (390 - 24 - 6) / 2 = 180.
test.each([
  ['one slide to the page', 1, {}, 390],
  ['two whole slides between the insets', 2, { paddingHorizontal: 12, gap: 6 }, 180],
  ['a glimpse of the next one', 2.5, { paddingHorizontal: 15, gap: 5 }, 146],
])('fits %s', (_, slidesPerView, row, width) => expect(slideLayout(390, slidesPerView, row).width).toBe(width));

test('reports the current slide once for each change, and only slides that exist', () => {
  const onSlideIndexChange = jest.fn();
  render(
    <Slider
      testID="slider"
      width={300}
      items={['a', 'b', 'c']}
      renderItem={item => <Text>{item}</Text>}
      onSlideIndexChange={onSlideIndexChange}
    />,
  );
  // With a stride of 300, 160 rounds up to slide 1 while 100 still belongs to slide 0. The offsets
  // -80 and 900 lie beyond the ends and are clamped to slides 0 and 2, which are current by then,
  // so they report nothing.
  for (const x of [-80, 100, 160, 300, 310, 600, 900, 0]) {
    fireEvent.scroll(screen.getByTestId('slider'), {
      nativeEvent: { contentOffset: { x }, contentSize: { width: 900 }, layoutMeasurement: { width: 300 } },
    });
  }
  expect(onSlideIndexChange.mock.calls.flat()).toEqual([1, 2, 0]);
});

const Tile = () => <Text>{use(IsInsideSliderContext) ? 'one picture' : 'all pictures'}</Text>;

test('what it draws knows that it is inside a slider', () => {
  render(
    <>
      <Slider items={[1]} renderItem={() => <Tile />} />
      <Tile />
    </>,
  );
  expect(screen.getAllByText(/picture/).map(text => text.props.children)).toEqual(['one picture', 'all pictures']);
});
