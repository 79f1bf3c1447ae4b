/*
 * Runs the coupon slider of the start page against a simulated host, reaching it through the
 * composing module that initCouponModule registers instead of importing the view. openStartPage
 * starts the host, calls the module's fetcher and draws its component; the cases then press,
 * swipe, let time pass or change the customer. They check what stands on the screen, which
 * requests the host received and which user actions were reported to it. The module is set up once
 * before the first case, and the cases share one coupon store.
 */
import { customers, passTime, type ServiceRequest, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import { getComposingModule, useComposingAPIStore } from '@qv/integration';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import * as accessibility from '../coupon/accessibility';
import { getRequests, getSlides, PAGE, press, scrollIntoSight, settle, showPage, swipeTo } from '../lent.test.setup';
import type { CouponListResponse } from '../service/mapping';
import { activateCoupon } from '../store/activation';
import { getUserActions, HAIR_CARE, HAIR_POINTS, LIST, NAPPIES, startCouponTests } from '../store/coupons.test.setup';

// The fake clock also drives Date, so a case can let most of an hour pass at once and the age of
// the list follows.
jest.useFakeTimers();
beforeAll(startCouponTests);

const SLIDER = 'StartPageSliderElement';

/**
 * The customer is Anna unless the surroundings say otherwise. They are spread last, so even an
 * explicit undefined replaces her and starts a host with nobody logged in.
 */
async function openStartPage(surroundings?: Parameters<typeof startHost>[0]) {
  const host = startHost({ customer: customers.anna, ...surroundings });
  const module = getComposingModule('CouponSlider');
  void module?.fetcher?.({}, {});
  await showPage(host, () => module?.renderComponent({ moduleData: { type: 'CouponSlider' } }));
  return host;
}

test('shows the ten best open coupons for one request; an activation lets the next move up', async () => {
  const host = await openStartPage();
  const before = getSlides(SLIDER);
  expect(before).toHaveLength(10);
  expect(before.slice(0, 3)).toEqual([HAIR_CARE, NAPPIES, HAIR_POINTS]);
  expect(getRequests(host, '/v3/coupons')).toHaveLength(1);

  // The spy is set after the first drawing, so it records just the slides that the activation
  // causes to be drawn again.
  const drawn = jest.spyOn(accessibility, 'getCouponAccessibility');
  await press(within(screen.getByLabelText(/^Dein Coupon: 3 von 10: /)).getByText('Aktivieren'));
  // The slides before it have kept their places.
  expect(drawn.mock.calls.map(([{ couponId }]) => couponId)).not.toContain(NAPPIES);
  // The third slide leaves, the other nine keep their order, and 880205, which had no slide
  // before, takes the tenth place.
  expect(getSlides(SLIDER)).toEqual([...before.filter((id: number) => id !== HAIR_POINTS), 880205]);
  for (const event of ['activateButtonPressed', 'startPageSlider_activateButtonPressed'])
    expect(getUserActions(host, event)).toEqual([{ couponCode: 90311, activated: false, origin: 'startPageSlider' }]);
});

describe('back in front, the page asks for its coupons anew', () => {
  const MINUTE = 60_000;
  const connectCard = (paybackAccountId?: string) =>
    getComposingModule('CouponSlider')?.fetcher?.({}, { customerId: customers.anna.id, paybackAccountId });
  const endingSoon = async ({ usually }: ServiceRequest) => {
    const list = (await usually()) as CouponListResponse;
    // Ten minutes lie well within the hour for which a list counts. After 11 minutes the list is
    // still young enough, and it is the ended coupon that makes it invalid: its end lies after the
    // load and before now.
    const validUntil = new Date(Date.now() + 10 * MINUTE).toISOString();
    return { ...list, qvCoupons: list.qvCoupons.map(coupon => ({ ...coupon, validUntil })) };
  };

  test.each<[string, number, Parameters<typeof startHost>[0], (host: SimulatedHost) => unknown]>([
    ['not within the hour', 0, {}, () => passTime(50 * MINUTE)],
    [
      'an hour after the load, whatever was activated since',
      1,
      {},
      async () => {
        await passTime(50 * MINUTE);
        // Noting an activation keeps the lastUpdated of the list, so 50 and 10 minutes add up to
        // the full hour. With a renewed date the list would be 10 minutes old, and no request
        // would follow.
        act(() => void activateCoupon(HAIR_CARE));
        await passTime(10 * MINUTE);
      },
    ],
    ['when a coupon has ended', 1, { routes: { [LIST]: endingSoon } }, () => passTime(11 * MINUTE)],
    [
      'after a scan, also if it has failed',
      1,
      {},
      host => host.show('ScannedCouponScreen', { scannerInput: 'NEVO-67890' }),
    ],
    ['not with the same loyalty card', 0, {}, () => void connectCard()],
    ['with another loyalty card', 1, {}, () => act(async () => void connectCard('7'))],
  ])('%s', async (_, requests, surroundings, happen) => {
    const host = await openStartPage(surroundings);
    // Makes Anna without a card account the last customer the fetcher has heard of: a later
    // connectCard() then repeats her, while connectCard('7') brings a change. It has to run before
    // forget(), so that its own requests aren't counted.
    void connectCard();
    await settle();
    host.forget();
    host.open('CustomerCard');
    await happen(host);
    await settle();
    await settle();
    // A case may have put a further screen on top of CustomerCard, so pages are closed until the
    // start page is in front, however many there are.
    while (host.front?.key !== PAGE) host.close();
    await settle();
    expect(getRequests(host, '/v3/coupons')).toHaveLength(requests);
  });
});

test('the slides speak the language of another country, with the same coupons', async () => {
  const host = await openStartPage();
  host.setLocale('hu-HU');
  await settle();
  expect(screen.getByText('Kuponok Önnek')).toBeOnTheScreen();
  expect(screen.getByText('Aktiválás')).toBeOnTheScreen();
});

test('a double press opens the details once', async () => {
  const host = await openStartPage();
  // Nothing is awaited after this press, so the second one comes before the app has settled.
  fireEvent.press(screen.getByText('Windeln von murmelo'));
  await press(screen.getByText('Windeln von murmelo'));
  expect(getUserActions(host, 'startPageSlider_navigatedToCouponDetailsPage')).toEqual([
    { couponCode: 51877, origin: 'qvCouponStartPageSliderTile' },
  ]);
  expect(host.front).toMatchObject({
    key: 'CouponDetailsScreen',
    launchParameters: JSON.stringify({ couponId: NAPPIES }),
  });
});

test('reports the first swipe, and each coupon as seen, once', async () => {
  const host = await openStartPage();
  await scrollIntoSight();
  for (const index of [1, 0, 1]) swipeTo(SLIDER, index);
  const seen = getUserActions(host, 'startPageSlider_coupon_seen');
  // The swipes begin at index 1, yet HAIR_CARE comes first: it was reported before them. Index 1
  // adds NAPPIES, and going back to 0 and 1 adds nothing.
  expect(seen.map(({ couponId }) => couponId)).toEqual([HAIR_CARE, NAPPIES]);
  expect(getUserActions(host, 'startPageSlider_swipedSlider')).toEqual([{ origin: 'startPageSlider' }]);
});

test('follows the customer, and goes with the last open coupon, its room too', async () => {
  // A function, because the attribute changes during the test and has to be read anew for each
  // check.
  const isWithoutRoom = () => useComposingAPIStore.getState().keyAttrib['CouponSlider-hidden'];
  const host = await openStartPage({ customer: undefined });
  expect(screen.queryByText('Coupons für Dich')).toBeNull();
  expect(isWithoutRoom()).toBe(true);
  host.logIn(customers.bela);
  await settle();
  expect(isWithoutRoom()).toBe(false);
  await press(within(screen.getByLabelText(/^Dein Coupon: 1 von 2: /)).getByTestId('activateButtonTestId'));
  expect(screen.getByLabelText('Du hast einen noch nicht aktivierten Coupon')).toBeOnTheScreen();
  await press(screen.getByTestId('activateButtonTestId'));
  expect(screen.queryByText('Coupons für Dich')).toBeNull();
  expect(isWithoutRoom()).toBe(true);
});

test('a coupon of neither kind is logged, and costs only its slide', async () => {
  async function withoutKinds({ usually }: ServiceRequest) {
    // Required, because the mapping's type lets the list come without paybackCoupons.
    const list = (await usually()) as Required<CouponListResponse>;
    return { ...list, paybackCoupons: list.paybackCoupons.map(coupon => ({ ...coupon, isGolden: undefined })) };
  }
  const host = await openStartPage({ routes: { [LIST]: withoutKinds } });
  expect(screen.getByText('Windeln von murmelo')).toBeOnTheScreen();
  expect(host.calls('Logger', 'error')).toContainEqual([
    'Type of coupon is neither qv nor PAYBACK and could not be determined',
    'start-page-slider-tile',
    expect.anything(),
  ]);
});
