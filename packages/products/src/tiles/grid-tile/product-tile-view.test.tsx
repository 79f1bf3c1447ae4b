/*
 * Shows a recommendation tile on a screen of a simulated host and uses it as a shopper would: by
 * pressing, swiping and with a screen reader. What the tile tells the host is read from the calls
 * that the host has recorded.
 */
import { registerComponent, unlistedScreen } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { getRecommendationTile } from '@qv/integration';
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { initCategoryList } from '../../start';

const reduced = 649007;
const withThreePictures = 1545732;
const name = /^Pflegeshampoo/;

/**
 * The tile is asked for while rendering, thus after the set-up in beforeAll has run.
 */
function Tile({ wob }: { wob: number }) {
  const RecommendationTile = getRecommendationTile();
  return RecommendationTile && <RecommendationTile wob={wob} />;
}

beforeAll(() => {
  initCategoryList();
  registerComponent(unlistedScreen('Tile'), Tile);
});

// Two presses in a row, on the picture and then on the label, may start just one navigation.
test('picture and label open the product, once', async () => {
  const host = startHost();
  host.show('Tile', { wob: reduced });
  expect(await screen.findByText('4,95 €')).toBeVisible();
  await userEvent.press(screen.getByRole('img', { name }));
  await userEvent.press(screen.getByRole('button', { name }));
  expect(host.calls('Navigation', 'start')).toHaveLength(1);
});

test('all pictures of a product can be swiped through', async () => {
  const host = startHost();
  host.show('Tile', { wob: withThreePictures });
  const [first] = await screen.findAllByRole('img');
  expect(screen.getAllByTestId('page-dot')).toHaveLength(3);
  // The offset is a multiple of the page's width: page 2 lies at 2 * 148 = 296.
  const swipeTo = (page: number) => {
    fireEvent.scroll(first as never, {
      nativeEvent: { contentOffset: { x: page * 148 }, layoutMeasurement: { width: 148 } },
    });
    fireEvent(first as never, 'scrollEndDrag');
  };
  const readDots = () => screen.getAllByTestId('page-dot').map(({ props }) => props.style);
  // The styles at the start serve as the measure: the first dot is the current one, the second
  // stands for the others.
  const [current, other] = readDots();
  swipeTo(1);
  swipeTo(2);
  expect(readDots()).toEqual([other, other, current]);
  // Two swipes, but one event: a second report for the same tile would fail here.
  expect(
    host.calls('EventTracker', 'trackUserAction').filter(([type]) => type === 'ProductTileImageSliderScrolled'),
  ).toHaveLength(1);
});

test('with a screen reader on, the whole tile is one button', async () => {
  startHost().show('Tile', { wob: reduced });
  await screen.findByRole('img', { name });
  // The test calls the listener that the tile's code has registered, in place of the platform.
  const [, listener] =
    jest
      .mocked(AccessibilityInfo.addEventListener)
      .mock.calls.find(([event]) => String(event) === 'screenReaderChanged') ?? [];
  const setScreenReader = (isOn: boolean) => act(() => listener?.(isOn as never));
  setScreenReader(true);
  expect(screen.queryByRole('img')).toBeNull();
  // getByRole fails on a second match, so this also proves that the label is no button of its own
  // any more.
  expect(screen.getByRole('button')).toHaveAccessibleName(
    'Pflegeshampoo Hafermilch, 250 ml, Marke: lindhag, Preis: 3,95 €',
  );
  setScreenReader(false);
  expect(screen.getByRole('img', { name })).toBeVisible();
});
