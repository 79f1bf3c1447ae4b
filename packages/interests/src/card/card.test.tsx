/*
 * Tests first the decision whether the card is offered, by calling `getInterests` against
 * simulated routes, then the drawn card itself, from tapping interests to saving, thanking or
 * dismissing. Time is faked throughout, so delays and fades pass only when a test advances them.
 * Both halves check the stored flags, because these decide whether the customer is asked again.
 */
import { registerComponent, Storage, startCore, unlistedScreen } from '@qv/core';
import { complete, customers, passTime, slowly, startHost } from '@qv/host-simulator/testing';
import { screen, userEvent } from '@testing-library/react-native';
import { startInterests } from '../index';
import { InterestsPage } from '../screen/interests-page';
import { Dashboard } from './dashboard';
import { getInterests } from './eligibility';

jest.useFakeTimers();

const list = ['food', 'hairs', 'garden'].map((key, order) => ({ key, order, selected: false }));
/**
 * The service answers with all three entries, but the offer is expected to hold only these two,
 * without `garden`.
 */
const interests = list.slice(0, 2);
const ENABLED = 'GET /interests/fieldofinterest/enabled';
const GET = 'GET /interests/fieldofinterest';
const POST = 'POST /interests/fieldofinterest';
const PUT = 'PUT /interests/fieldofinterest';

beforeAll(() => {
  startCore();
  startInterests();
  registerComponent(unlistedScreen('Card'), () => (
    <Dashboard moduleData={{ type: 'card', data: { interests: interests as never } }} />
  ));
});
// Stored flags would outlive a test and hide the card in the next one. The fixed clock gives the
// ten-day limit below a known position.
beforeEach(() => {
  jest.setSystemTime(new Date('2026-03-20T10:00:00Z'));
  for (const key of ['interests_show_form', 'interests_first_seen']) Storage.clear(key);
});

/**
 * Null means that the card may still be shown; true hides it, although the key reads the other way
 * round.
 */
const isHidden = () => Storage.read('interests_show_form');
/**
 * Keeps the event type and the fourth argument, which carries the details as JSON text.
 */
const actions = (host: ReturnType<typeof startHost>) =>
  host.calls('EventTracker', 'trackUserAction').map(([type, , , keyword]) => [type, keyword]);

describe('the card is offered', () => {
  const usual = { [ENABLED]: { enabled: true }, [GET]: list };
  // Ten days before the fixed clock is 10 March, 10:00:00. This moment lies one second after it,
  // so the card is still offered; the next constant lies one second before it, so the card is
  // hidden.
  const almostTenDays = '2026-03-10T10:00:01.000Z';
  const tenDays = '2026-03-10T09:59:59.000Z';
  const chosen = [{ ...interests[0], selected: true }];

  // The columns are the title, the routes that differ from the usual ones, the stored first sight,
  // the expected answer, and then the hidden flag and first sight that should be in storage
  // afterwards.
  test.each<[string, object, string, object | 'failed', unknown, unknown]>([
    ['to somebody new', {}, '', { interests }, null, expect.stringMatching(/^2026-03-20T10:00:00/)],
    ['for ten days', {}, almostTenDays, { interests }, null, almostTenDays],
    ['not for longer', {}, tenDays, {}, true, tenDays],
    ['anew when the phone has lost count', {}, 'soon', { interests }, null, expect.stringMatching(/^2026-03-20/)],
    ['to nobody who has chosen', { [GET]: chosen }, almostTenDays, {}, true, almostTenDays],
    ['to nobody while it is switched off', { [ENABLED]: {} }, '', {}, null, null],
    ['to nobody while the service is down', { [ENABLED]: complete(500, { enabled: true }) }, '', 'failed', null, null],
    [
      'another time when the list fails',
      { [GET]: complete(500, chosen) },
      almostTenDays,
      'failed',
      null,
      almostTenDays,
    ],
  ])('%s', async (_, routes, firstSeen, offer, hidden, remembered) => {
    startHost({ customer: customers.anna, routes: { ...usual, ...routes } });
    if (firstSeen) Storage.store('interests_first_seen', firstSeen);
    // The failure is turned into a value at once, because the promise may reject while time is
    // being advanced and nobody is awaiting it yet.
    const answer = getInterests(undefined, { isLoggedIn: true }).catch(() => 'failed');
    await passTime(100);
    expect(await answer).toEqual(offer);
    expect([await isHidden(), await Storage.read('interests_first_seen')]).toEqual([hidden, remembered]);
  });

  // Each row breaks just one condition: the first customer is in Germany but not logged in, the
  // second is logged in but in Austria.
  test.each([
    ['de-DE', false],
    ['de-AT', true],
  ])('to nobody in %s who is logged in: %s', async (locale, isLoggedIn) => {
    const host = startHost({ customer: customers.anna, locale });
    // Drops what starting the host has recorded, so that the last check covers only requests made
    // by `getInterests`.
    host.forget();
    expect(await getInterests(undefined, { isLoggedIn })).toEqual({});
    expect(host.received).toEqual([]);
  });

  test('to the next customer, whatever the last one had chosen', async () => {
    // The slow list is still on its way when the customer logs out. Its answer contains a choice,
    // which would normally set the hidden flag, but by then the flag would belong to somebody
    // else.
    const host = startHost({ customer: customers.anna, routes: { ...usual, [GET]: slowly(500, chosen) } });
    const answer = getInterests(undefined, { isLoggedIn: true });
    await passTime(100);
    host.logOut();
    await passTime(1000);
    await answer;
    expect([await isHidden(), await Storage.read('interests_first_seen')]).toEqual([null, null]);
  });
});

describe('the card', () => {
  const save = () => screen.getByTestId('interests-form-button');
  const tap = (name: string) => userEvent.press(screen.getByRole('checkbox', { name }));

  test('thanks for the choice and leads to the coupons', async () => {
    const host = startHost({ customer: customers.anna, routes: { [POST]: {} } });
    host.show('Card');
    expect(save()).toBeDisabled();
    // `Haare` is the entry `hairs` and `Ernährung` is `food`. Tapping them against list order
    // shows that tracking keeps the order of the taps, while the request keeps the order of the
    // list.
    await tap('Haare');
    expect(save()).toHaveAccessibleName('Ein Interesse speichern');
    await tap('Ernährung');
    expect(save()).toHaveAccessibleName('2 Interessen speichern');
    await userEvent.press(save());
    // Covers the request and the 500 ms fade; the flag is set only when the fade has ended.
    await passTime(1000);
    expect(await isHidden()).toBe(true);
    expect(host.calls('Network', 'POST')).toEqual([
      [
        expect.anything(),
        expect.objectContaining({ body: JSON.stringify(interests.map(interest => ({ ...interest, selected: true }))) }),
      ],
    ]);
    expect(actions(host)).toEqual([
      ['interests_selection_changed', '{"interestNames":["hairs"]}'],
      ['interests_selection_changed', '{"interestNames":["hairs","food"]}'],
      ['interests_submit', '{"interestNames":["hairs","food"]}'],
    ]);
    await userEvent.press(screen.getByRole('button', { name: 'Zu den Coupons' }));
    expect(host.calls('Navigation', 'navigateToDeepLink')).toEqual([['qv://couponslist']]);
    expect(screen.queryByRole('button')).toBeNull();
  });

  test('keeps the choice when it could not be saved, and takes no other meanwhile', async () => {
    const host = startHost({ customer: customers.anna, routes: { [POST]: slowly(500, complete(500)) } });
    host.show('Card');
    await tap('Haare');
    await userEvent.press(save());
    // Tapped while the save is still running: the label keeps counting one interest, so this tap
    // was ignored.
    await tap('Ernährung');
    expect(save()).toHaveAccessibleName('Ein Interesse speichern');
    await passTime(1000);
    expect(screen.getByTestId('interests-form-error-text')).toBeOnTheScreen();
    expect(screen.getByRole('checkbox', { name: 'Haare', checked: true })).toBeOnTheScreen();
    expect(save()).toBeEnabled();
    expect(await isHidden()).toBeNull();
  });

  test('goes for good, without thanks, when the customer has chosen on the interests screen', async () => {
    registerComponent(unlistedScreen('Both'), () => (
      <>
        <Dashboard moduleData={{ type: 'card', data: { interests: interests as never } }} />
        <InterestsPage />
      </>
    ));
    const host = startHost({ customer: customers.anna, routes: { [GET]: list, [PUT]: {} } });
    host.show('Both');
    await passTime(100);
    // Both the card and the screen may show this checkbox. The screen is drawn second, so the last
    // match is its own, and stays so once the card has gone.
    const onScreen = () => screen.getAllByRole('checkbox', { name: 'Haare' }).at(-1) as ReturnType<typeof save>;
    expect(screen.getByTestId('interests-form-card')).toBeOnTheScreen();
    await userEvent.press(onScreen());
    await passTime(1000);
    // The pattern matches either card, so this also proves that no thanks appeared.
    expect(screen.queryByTestId(/interests-(form|thank-you)-card/)).toBeNull();
    expect(onScreen()).toBeChecked();
    expect(await isHidden()).toBe(true);
  });

  test('goes for good at its cross, without a request', async () => {
    const host = startHost({ customer: customers.anna });
    host.show('Card');
    await userEvent.press(screen.getByRole('button', { name: 'Nicht mehr anzeigen' }));
    await passTime(1000);
    expect(screen.queryByRole('button')).toBeNull();
    expect(await isHidden()).toBe(true);
    expect(host.calls('Network', 'POST')).toEqual([]);
    expect(actions(host)).toEqual([['interests_dont_show_click', undefined]]);
    // Logging out clears the flag, so the next customer is asked afresh.
    host.logOut();
    expect(await isHidden()).toBeNull();
  });
});
