/*
 * Drives the product page's gallery through a simulated host and checks what reaches the outside:
 * tracked events, scroll calls, web view requests, the share sheet and the coupon loader. `show`
 * builds the view model from a product with defaults and draws the gallery; `swipeTo` then plays a
 * scroll event, and `events` reads back what was tracked. A test starts its host before it calls
 * `show`, since locale, customer and consents are set there. The cache is cleared before each test
 * and spies are restored after it.
 */
import { clearSharedCache, startCore } from '@qv/core';
import { customers, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import { registerDetailPageCouponEyecatcherLoader } from '@qv/integration';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Dimensions, Image, Linking, Platform, ScrollView, Share, Text } from 'react-native';
import { WebView } from 'react-native-webview';
import type { DetailPageProduct } from '../../data/detail-page-product';
import { DetailImagesView } from './detail-images-view';
import { getMediaViewModel } from './media-view-model';

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

const { width } = Dimensions.get('window');
const images = ['vorn', 'hinten', 'nah'].map(alt => ({ src: `https://images.example/${alt}`, alt }));
const iframeSrc = 'https://videos.example/embed/1';
const videos = [{ iframeSrc }];

/**
 * The empty `act` lets promises that the first drawing started settle before the test goes on.
 * `fields` override the defaults, so a test that names no images or videos gets an empty gallery.
 */
async function show(fields: Partial<DetailPageProduct>, scrollToAnchor = () => {}) {
  const product = { wob: 7, gtin: 4001, ...fields };
  const page = { eyecatchers: product.eyecatchers, apiProduct: product, topRight: null, scrollToAnchor };
  render(<DetailImagesView {...getMediaViewModel(product)} {...page} />);
  await act(async () => {});
}
/**
 * Offsets are given in page widths, so 2.5 lies halfway between the third and the fourth page.
 */
const swipeTo = (pages: number) =>
  fireEvent.scroll(screen.getByTestId('gallery'), { nativeEvent: { contentOffset: { x: pages * width } } });
/**
 * Drops the second argument and puts the keyword before the gtin. An event with neither leaves
 * just its type, because `join` turns undefined into nothing and `trim` cuts the spaces.
 */
const events = (host: SimulatedHost) =>
  host
    .calls('EventTracker', 'trackUserAction')
    .map(([type, , gtin, keyword]) => [type, keyword, gtin].join(' ').trim());

beforeAll(startCore);
beforeEach(clearSharedCache);
afterEach(() => jest.restoreAllMocks());

test('each page on which the gallery comes to rest is reported, on Android also just short of it', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const host = startHost();
  await show({ images, videos });
  // There are four pages, with indexes 0 to 3. The opening 0 and the second 1 are no change, 0.5
  // and 2.5 lie between pages, 2.996 counts as 3 on Android, and 4 has no item. That leaves 1, 3
  // and 0, and the video at 3 sends two events.
  for (const pages of [0, 0.5, 1, 1, 2.5, 2.996, 4, 0]) swipeTo(pages);
  expect(events(host)).toEqual([
    'productdetail_multiple_image 2 4001',
    'productdetail_youtube_video',
    'productdetail_multiple_image 4 4001',
    'productdetail_multiple_image 1 4001',
  ]);
});

test('the zoom opens at the tapped image, shows no videos, and takes the gallery along', async () => {
  const host = startHost();
  await show({ images, videos });
  await userEvent.press(screen.getByHintText('hinten'));
  expect(events(host)).toEqual(['productdetail_zoom_open 2 4001']);

  fireEvent(screen.getByTestId('zoom'), 'layout', { nativeEvent: { layout: { width, height: 700 } } });
  // Three of the four media are images, hence 2/3 and not 2/4.
  const zoom = screen.getByRole('adjustable', { name: 'hinten', value: { text: '2/3' } });
  fireEvent(zoom, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(zoom).toHaveAccessibleName('nah');
  expect(ScrollView.prototype.scrollTo).toHaveBeenLastCalledWith({ x: 2 * width });
});

test('a video needs consent, and its player loads nothing but the video', async () => {
  startHost();
  await show({ videos });
  expect(screen.getByText(/wenn Du YouTube-Videos zustimmst/)).toBeVisible();
  expect(WebView).not.toHaveBeenCalled();

  startHost({ consents: { AQq1WcoQY: true } });
  await show({ videos });
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no app'));
  // Takes the callback from the latest drawing's props, so that it can be asked without a real web
  // view.
  const mayLoad = jest.mocked(WebView).mock.lastCall?.[0]?.onShouldStartLoadWithRequest as (request: object) => boolean;
  // In turn: the video itself, a blank page, a frame of the player, a link without frame details,
  // and a tapped link inside a frame. Just the last two go to the system, whose rejection must not
  // fail the test.
  const requests = [
    { url: iframeSrc },
    { url: 'about:blank' },
    { url: 'https://ads.example', isTopFrame: false },
    { url: 'https://channel.example' },
    { url: 'https://watch.example', isTopFrame: false, navigationType: 'click' },
  ];
  expect(requests.map(mayLoad)).toEqual([true, false, false, false, false]);
  expect(openURL.mock.calls).toEqual([['https://channel.example'], ['https://watch.example']]);
});

test("a shared product leads to the shop of the customer's country", async () => {
  startHost({ locale: 'de-AT' });
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  // The doubled backslash puts the written-out escape into the headline, six characters long,
  // while the message must hold a real non-breaking space.
  await show({ title: { headline: 'Seife, 100\\u00a0g' }, self: '/seife.html' });
  await userEvent.press(screen.getByRole('button', { name: 'Produkt teilen' }));
  expect(share.mock.lastCall?.[0].message).toBe(
    'Gerade bei qv entdeckt: Seife, 100\u00a0g (https://at.qv.example/seife.html?wt_mc=app.qv.pdsteilen.laufend)',
  );
});

// Badges are 50 wide: 100 by 50 shrinks to 25 high, while 50 by 200 would be 200 high and is held
// at 80.
test.each([
  [{ width: 100, height: 50 }, 25],
  [{ width: 50, height: 200 }, 80],
])('a badge of %j is drawn %i high, and opens its larger version', async (size, height) => {
  startHost();
  jest.spyOn(Image, 'getSize').mockImplementation(async () => size);
  await show({ eyecatchers: [{ src: 'https://images.example/a', zoomSrc: 'https://images.example/b', alt: 'vegan' }] });
  const badge = screen.getByRole('button', { name: 'vegan' });
  expect(badge.findByProps({ resizeMode: 'contain' }).props.style).toEqual({ width: 50, height });
  await userEvent.press(badge);
  expect(screen.UNSAFE_getAllByProps({ uri: 'https://images.example/b' })).not.toHaveLength(0);
});

test('the coupon badge scrolls the page that is shown now, and leaves with its customer', async () => {
  const host = startHost({ customer: customers.anna });
  const loadBadge = jest.fn(async (_: unknown, onPress: () => void) =>
    host.surroundings.customer ? <Text onPress={onPress}>Coupon</Text> : null,
  );
  registerDetailPageCouponEyecatcherLoader(loadBadge);
  jest.spyOn(Date, 'now').mockReturnValue(0);
  const [scrollFirst, scrollSecond] = [jest.fn(), jest.fn()];
  await show({}, scrollFirst);
  // The second page takes the badge from the first load, yet a press has to reach the second
  // page's callback.
  await show({}, scrollSecond);
  await userEvent.press(screen.getByText('Coupon'));
  expect(loadBadge).toHaveBeenCalledTimes(1);
  expect([scrollFirst.mock.calls, scrollSecond.mock.calls]).toEqual([[], [['coupon']]]);

  host.logOut();
  // Checked before pending work is awaited: the badge has to go at once with the logout.
  expect(screen.queryByText('Coupon')).toBeNull();
  await act(async () => {});
});
