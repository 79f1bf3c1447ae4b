/*
 * Renders the two cart sliders against a simulated host and checks requests, tiles and events.
 * Fake timers drive the answers, so a test can look at the screen between question and answer. The
 * shop is started once, while each test starts its own host and may swap its answers midway.
 */
import {
  complete,
  customers,
  passTime,
  refuse,
  type ServiceRequest,
  slowly,
  startHost,
} from '@qv/host-simulator/testing';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { getEvents, getRequests, getWobs, startShop } from '../shop.test.setup';
import { CartRecoSliderView, EmptyCartRecosSliderView } from './cart-sliders';

jest.useFakeTimers();
beforeAll(startShop);
afterEach(() => jest.restoreAllMocks());

const REMINDER = 'GET /predictive-shopping/public/v1/:country/recommendations/reminder';
/**
 * The usual answer is taken first and then held back for 500 ms.
 */
const late = async ({ usually }: ServiceRequest) => slowly(500, await usually());
const [TOOTHPASTE, OAT_DRINK] = [544481, 807011];

/**
 * Two rounds make 100 ms, well short of the 500 ms that a late answer takes, so settling never
 * lets one through.
 */
async function settle() {
  await passTime(50);
  await passTime(50);
}

test('asks once for each cart, and keeps its tiles while the next answer is on its way or fails', async () => {
  const host = startHost({ customer: customers.anna, abTestGroups: { 'RECO-2': 'a' } });
  // The host's own record has the address encoded anew.
  const get = jest.spyOn(host.modules.Network, 'get');
  render(<CartRecoSliderView wobs={[123, 456]} />);
  await settle();
  expect(screen.getByText('Habe ich alles?')).toBeOnTheScreen();
  expect(get.mock.calls).toMatchObject([
    [
      expect.stringContaining('/de/recommendations/reminder?filterWobs=123,456'),
      { authorizationMode: 'conditional', queryParams: { 'RECO-1': '', 'RECO-2': 'a' } },
    ],
  ]);
  expect(getEvents(host, 'has_predictive')).toHaveLength(1);
  // RECO-1 has no group: it is sent as an empty value but not reported as a participation.
  expect(host.calls('TrackingApi', 'trackAbTestParticipation')).toEqual([['RECO-2', 'a']]);

  host.answer({ [REMINDER]: late });
  screen.rerender(<CartRecoSliderView wobs={[123, 456, TOOTHPASTE]} />);
  await settle();
  // The toothpaste is in the cart by now, yet still leads, because these are the tiles of the
  // previous answer.
  expect(getWobs('tall tile')[0]).toBe(TOOTHPASTE);
  await passTime(500);
  expect(getWobs('tall tile')[0]).toBe(OAT_DRINK);

  host.answer({ [REMINDER]: refuse(500) });
  screen.rerender(<CartRecoSliderView wobs={[123]} />);
  await settle();
  expect(getWobs('tall tile')[0]).toBe(OAT_DRINK);
  // Three carts, three requests: the rerenders in between asked nothing more, and the refused one
  // was not repeated.
  expect(getRequests(host, '/reminder')).toHaveLength(3);
});

test("the empty cart never shows the former customer's reminders", async () => {
  const host = startHost({ customer: customers.anna });
  render(<EmptyCartRecosSliderView />);
  await settle();
  fireEvent.press(screen.getByLabelText(String(TOOTHPASTE)));
  expect(getEvents(host, 'recommendation.clicked')).toMatchObject([
    { context: { businessType: 'empty_cart', pageType: 'Warenkorb' } },
  ]);

  host.answer({ [REMINDER]: late });
  host.logIn(customers.bela);
  await settle();
  // Tiles are kept from cart to cart, but not from customer to customer.
  expect(getWobs('tall tile')).toEqual([]);
  await passTime(500);
  expect(getWobs('tall tile')[0]).toBe(432569);
  expect(getEvents(host, 'no_predictive')).toHaveLength(1);
});

test("an answer for the former customer is not reported as the next one's", async () => {
  const host = startHost({ customer: customers.anna, routes: { [REMINDER]: late } });
  render(<EmptyCartRecosSliderView />);
  await settle();
  host.logIn(customers.bela);
  await settle();
  // Both answers arrive within this stretch, the first customer's about 100 ms ahead of the
  // second's.
  await passTime(500);
  expect(getEvents(host, 'has_predictive')).toHaveLength(0);
  expect(getEvents(host, 'no_predictive')).toHaveLength(1);
});

test('an error status shows and reports nothing', async () => {
  // The body holds a usable product on purpose, to prove that the status alone rules it out.
  const host = startHost({ customer: customers.anna, routes: { [REMINDER]: complete(500, { data: [{ wob: 1 }] }) } });
  render(<CartRecoSliderView wobs={[123]} />);
  await settle();
  expect(getRequests(host, '/reminder')).toHaveLength(1);
  expect(screen.queryByText('Habe ich alles?')).toBeNull();
  expect(host.calls('EventTracker', 'trackUserAction')).toEqual([]);
});
