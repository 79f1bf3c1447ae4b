/*
 * Runs the coupon section of a product page on a simulated host, through the embedding that other
 * features borrow, and checks what is drawn, tracked and announced. `openProduct` starts the host
 * with the codes for article 1 and waits for the page. The tests then press, swipe or scroll, and
 * read the outcome from the screen, the store or the host's recorded calls. Time is fake, so a
 * delayed answer arrives only when a helper moves the clock.
 */
import { Storage } from '@qv/core';
import { customers, passTime, refuse, slowly, startHost } from '@qv/host-simulator/testing';
import { getDetailEmbedding } from '@qv/integration';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { useProductStore } from '../article-codes/product-store';
import * as accessibility from '../coupon/accessibility';
import { CouponDebugView } from '../debug/coupon-debug-view';
import { CODES, getSlides, press, scrollIntoSight, settle, showPage, swipeTo } from '../lent.test.setup';
import {
  getActivation,
  getMessages,
  getUserActions,
  HAIR_CARE,
  HAIR_POINTS,
  NAPPIES,
  startCouponTests,
} from '../store/coupons.test.setup';

jest.useFakeTimers();
beforeAll(startCouponTests);

const SLIDER = 'CouponSliderElement';
/**
 * These are coupon ids, whereas `openProduct` takes coupon codes: two different numbers for one
 * coupon.
 */
const [TEA, ACTIVATED] = [7103, 7108];
/**
 * The `wob` of 1 has to match the article under which the route lists its codes.
 */
const drawSection = () => getDetailEmbedding('coupon')[0]?.getEmbedding({ wob: 1, gtin: 1 });

async function openProduct(codes: string[], surroundings?: Parameters<typeof startHost>[0]) {
  // The surroundings are spread last, so a test's own `routes` replace the answer with the codes
  // altogether.
  const host = startHost({ customer: customers.anna, routes: { [CODES]: { 1: codes } }, ...surroundings });
  // Set even when a test names no groups, so each product opens with a known state.
  host.setAbTestGroups(surroundings?.abTestGroups ?? {});
  await showPage(host, drawSection);
  return host;
}

describe('the slider', () => {
  test('shows the open coupons first; each keeps its slide, and newcomers go to the end', async () => {
    const host = await openProduct(['47166', '0042', '48213', '53901']);
    // Four codes give three slides, as one of them leads to no coupon here. 47166 is the first
    // code, but its coupon is already activated and so comes last.
    expect(getSlides(SLIDER)).toEqual([HAIR_CARE, TEA, ACTIVATED]);
    expect(screen.getByLabelText('Du hast 3 verfügbare Coupons für dieses Produkt')).toBeOnTheScreen();

    // The tiles ask for this text while drawing, so the calls tell which coupons were drawn again:
    // just the pressed one.
    const drawn = jest.spyOn(accessibility, 'getCouponAccessibility');
    await press(within(screen.getByTestId(`QvCouponSliderTile${HAIR_CARE}`)).getByTestId('activateButtonTestId'));
    expect(new Set(drawn.mock.calls.map(([{ couponId }]) => couponId))).toEqual(new Set([HAIR_CARE]));
    expect(getMessages(host)).toEqual(['Dein Coupon wurde erfolgreich aktiviert']);
    // The coupon is no longer open, yet it keeps the first slide.
    expect(screen.getAllByTestId('activateButtonTestId')[0]).toBeDisabled();
    // The event holds the state before the press, hence `false` in spite of the activation.
    expect(getUserActions(host, 'activateButtonPressed')).toEqual([
      { couponCode: 48213, activated: false, origin: 'couponSlider' },
    ]);

    // The new list drops the tea and adds the nappies. These are named first but go to the end,
    // while the other two keep their order.
    act(() => useProductStore.getState().setCouponCodesForArticles(new Map([[1, ['51877', '48213', '47166']]])));
    expect(getSlides(SLIDER)).toEqual([HAIR_CARE, ACTIVATED, NAPPIES]);
  });

  test('a look-up that has been overtaken changes nothing, and a logout takes the section away', async () => {
    // The refusal takes 5 seconds. By then the codes set below are in the store, and the late
    // failure must not remove them.
    const host = await openProduct([], { routes: { [CODES]: slowly(5000, refuse(500)) } });
    act(() => useProductStore.getState().setCouponCodesForArticles(new Map([[1, ['48213']]])));
    await passTime(5000);
    expect(getSlides(SLIDER)).toEqual([HAIR_CARE]);
    host.logOut();
    // Checked before the clock moves: the section goes with the logout itself.
    expect(screen.queryByText('Coupons zum Produkt')).toBeNull();
    await settle();
  });

  // One row for each kind of tile: the code, the id, the tile's name, the origin that is tracked
  // and the button inside the terms.
  test.each([
    ['48213', HAIR_CARE, 'QvCouponSliderTile', 'qvCouponSliderTile', 'layerActivateButtonTestId'],
    ['90311', HAIR_POINTS, 'PaybackCouponSliderTile', 'paybackCouponSliderTile', 'PaybackLayerActivationButton'],
  ])('coupon %s opens its terms, and is activated there without a message', async (code, id, name, origin, button) => {
    const host = await openProduct([code]);
    await press(screen.getByTestId(`${name}Pressable${id}`));
    await press(screen.getByTestId(button));
    expect(getUserActions(host, 'couponSliderElementPressed')).toEqual([
      { couponCode: Number(code), activated: false, origin },
    ]);
    expect(getActivation(id)?.activated).toBe(true);
    expect(getMessages(host)).toEqual([]);
  });

  test('a screen reader activates the coupon, and opens its terms on the same page', async () => {
    const host = await openProduct(['48213']);
    // Both actions are sent without a pause: `magicTap` activates the coupon, `activate` opens its
    // terms.
    for (const actionName of ['magicTap', 'activate'])
      fireEvent(screen.getByLabelText(/^Haarpflege von lindhag\. /), 'accessibilityAction', {
        nativeEvent: { actionName },
      });
    await settle();
    // This button exists only in the terms, so finding it disabled proves both that they are open
    // and that the activation has reached them.
    expect(screen.getByTestId('layerActivateButtonTestId')).toBeDisabled();
    expect(getMessages(host)).toHaveLength(1);
    expect(host.front?.key).not.toBe('CouponDetailsScreen');
  });

  test("a screen reader's way to PAYBACK leads there once the coupon is activated", async () => {
    const host = await openProduct(['90789']);
    const openLink = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
    // The same gesture twice: it first activates the coupon and then, as that is done, follows the
    // link. The single message below shows that the second one activates nothing.
    for (const _ of ['activates', 'leads on']) {
      fireEvent(screen.getByLabelText(/gewinnen.*Gültig bis/), 'accessibilityAction', {
        nativeEvent: { actionName: 'magicTap' },
      });
      await settle();
    }
    expect(getMessages(host)).toEqual(['Dein Coupon wurde erfolgreich aktiviert']);
    expect(openLink.mock.calls).toEqual([['https://www.payback.example/gewinnspiel']]);
  });

  test('reports each coupon as seen once', async () => {
    const host = await openProduct(['48213', '51877']);
    const getSeen = () => getUserActions(host, 'couponSlider_coupon_seen').map(({ couponId }) => couponId);
    // Being drawn isn't enough: the section has to come into sight first.
    expect(getSeen()).toEqual([]);
    await scrollIntoSight();
    expect(getSeen()).toEqual([HAIR_CARE]);
    // Going back to the first slide and on to the second again must add no further report.
    for (const index of [1, 0, 1]) swipeTo(SLIDER, index);
    expect(getSeen()).toEqual([HAIR_CARE, NAPPIES]);
  });
});

describe('the explanation', () => {
  const inGroup = (group: string) => ({ abTestGroups: { 'VELM-7869': group } });
  const isOpen = () => screen.queryByLabelText('Neue Funktionen') !== null;

  // The last column counts the reported participations. Group A takes part although it sees no
  // layer; a product without a coupon counts for neither group.
  test.each([
    ['group A', 'a', ['48213'], 1],
    ['a product without a coupon', 'b', ['1'], 0],
  ])('stays away for %s', async (_, group, codes, participations) => {
    const host = await openProduct(codes, inGroup(group));
    expect(isOpen()).toBe(false);
    expect(host.calls('TrackingApi', 'trackAbTestParticipation')).toHaveLength(participations);
    // The rejection shows that nothing was stored, so the layer hasn't been used up on this
    // device.
    await expect(Storage.readValueFromDisk('couponStoererExplanationLayerAlreadyShown')).rejects.toBeDefined();
  });

  test('opens once on a device, until a developer asks for it again', async () => {
    const host = await openProduct(['48213'], inGroup('b'));
    expect(isOpen()).toBe(true);
    await showPage(host, () => (
      <>
        {drawSection()}
        <CouponDebugView />
      </>
    ));
    // Makes sure that the section itself is there, so the missing layer isn't just a missing
    // section.
    expect(screen.getByText('Coupons zum Produkt')).toBeOnTheScreen();
    expect(isOpen()).toBe(false);

    jest.spyOn(console, 'log').mockImplementationOnce(() => {});
    // After this the next page shows the layer again, on the same host.
    await press(screen.getByText('Öffne Hilfefunktion wieder'));
    await showPage(host, drawSection);
    expect(isOpen()).toBe(true);
  });

  // The close button brings no verdict, so its row expects nothing between the second page and the
  // dismissal.
  test.each([
    ['ButtonThanksForTip', [['helpful', undefined]]],
    ['NoInterestPressable', [['noInterest', 1]]],
    ['design-system-layer-close-button', []],
  ])('tells how it was received: %s', async (control, verdicts) => {
    const host = await openProduct(['48213'], inGroup('b'));
    // Gives the layer an age, so that each event's `timeOpen` reaches 3000.
    await passTime(3000);
    // The second page is visited twice but may be reported once. The layer is left on index 1,
    // which is the page that `dismissed` carries.
    for (const index of [1, 0, 1]) swipeTo('SliderExplanationLayer', index);
    await press(screen.getByTestId(control));
    expect(isOpen()).toBe(false);
    // The details travel as JSON in the fourth argument. An event without a page gives `undefined`
    // there.
    const events = host.calls('EventTracker', 'trackUserAction').map(([type, , , keyword]) => {
      const { page, timeOpen } = JSON.parse(String(keyword));
      expect(timeOpen).toBeGreaterThanOrEqual(3000);
      return [String(type).replace('couponStoererExplanationLayer_', ''), page];
    });
    expect(events).toEqual([['secondPageShown', undefined], ...verdicts, ['dismissed', 1]]);
  });
});
