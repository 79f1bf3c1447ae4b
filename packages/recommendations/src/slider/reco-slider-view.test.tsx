/*
 * Checks when a slider reports its tiles as seen, and how it deals with changed, repeated and
 * missing articles. Two things decide about a report: the sideways position within the slider, set
 * by `swipeTo`, and the share of the slider on screen, set by `scrollPageUntil`. There is no real
 * layout in these tests, so both feed made-up measurements to the components.
 */
import { ScrollListenerRegistryContext, useScrollListenerRegistry } from '@qv/core';
import { passTime, startHost } from '@qv/host-simulator/testing';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { FlatList, View } from 'react-native';
import { mapJsonToRecommendations } from '../recommendation/recommendation';
import { getEvents, getWobs, startShop } from '../shop.test.setup';
import { RecoSliderView } from './reco-slider-view';

jest.useFakeTimers();
beforeAll(startShop);
// Takes back the replaced `measureInWindow`, which sits on the prototype and would otherwise
// affect later tests.
afterEach(() => jest.restoreAllMocks());

const toProducts = (wobs: number[]) =>
  mapJsonToRecommendations(
    wobs.map(wob => ({ wob })),
    { businessType: 'cart', pageType: 'Warenkorb' },
  );

/**
 * The registry is created once and reused by `draw`, so a rerender changes the products but leaves
 * the scroll listeners in place.
 */
function show(wobs: number[]) {
  const host = startHost();
  const registry = renderHook(() => useScrollListenerRegistry()).result.current;
  const draw = (shown: number[]) => (
    <ScrollListenerRegistryContext value={registry}>
      <RecoSliderView title="Habe ich alles?" products={toProducts(shown)} />
    </ScrollListenerRegistryContext>
  );
  render(draw(wobs));

  async function swipeTo(x: number) {
    const list = screen.UNSAFE_getByType(FlatList).findByType('RCTScrollView' as never);
    const [layout, content] = [
      { width: 750, height: 400 },
      { width: 1500, height: 400 },
    ];
    fireEvent(list, 'layout', { nativeEvent: { layout } });
    fireEvent.scroll(list, {
      nativeEvent: { contentOffset: { x, y: 0 }, contentSize: content, layoutMeasurement: layout },
    });
    await passTime(100);
  }
  // The slider counts as 400 high and is pushed out over the top edge: a share of 0.6 puts its top
  // at -160, which leaves 240 in view. The measurement must be in place before the listeners are
  // notified.
  async function scrollPageUntil(shareOnScreen: number) {
    jest
      .spyOn(View.prototype as View, 'measureInWindow')
      .mockImplementation(answer => answer(0, shareOnScreen * 400 - 400, 390, 400));
    act(() => registry.notifyScrollListeners());
    await passTime(1100);
  }
  async function replace(next: number[]) {
    screen.rerender(draw(next));
    await passTime(100);
  }
  const getSeen = () => getEvents(host, 'recommendation.seen').map(({ recommendation }) => recommendation.wob);
  return { host, swipeTo, scrollPageUntil, replace, getSeen };
}

// Exactly half is not enough, 0.6 is. After the swipe, leaving the screen and returning reports 2
// and 3 again, but not 1, which is no longer in view.
test('reports a tile whenever it is in view within a slider that is more than half on screen', async () => {
  const { swipeTo, scrollPageUntil, getSeen } = show([1, 2, 3, 4]);
  await swipeTo(0);
  await scrollPageUntil(0.5);
  expect(getSeen()).toEqual([]);
  await scrollPageUntil(0.6);
  expect(getSeen()).toEqual([1, 2]);
  await swipeTo(350);
  expect(getSeen()).toEqual([1, 2, 3]);
  await scrollPageUntil(0);
  await scrollPageUntil(1);
  expect(getSeen()).toEqual([1, 2, 3, 2, 3]);
});

// Article 1 is gone before the slider comes on screen, so it must not be reported at all.
test('a list that changes out of sight is reported as it stands when the customer gets there', async () => {
  const { host, swipeTo, scrollPageUntil, replace, getSeen } = show([1, 2, 3, 4]);
  await swipeTo(0);
  await replace([2, 3, 4]);
  await scrollPageUntil(1);
  expect(getSeen()).toEqual([2, 3]);

  fireEvent.press(screen.getByLabelText('2'));
  expect(getEvents(host, 'recommendation.clicked')).toMatchObject([{ recommendation: { wob: 2, rank: 1 } }]);
});

test('shows an article twice when the service names it twice, and no headline without articles', async () => {
  const { replace } = show([1, 1]);
  expect(getWobs('tall tile')).toEqual([1, 1]);
  await replace([]);
  expect(screen.queryByText('Habe ich alles?')).toBeNull();
});
