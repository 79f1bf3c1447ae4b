/*
 * Tests the store filter of the search from the outside, on a simulated host: what is drawn, what
 * the search is told and which events are tracked. Each test goes through one helper that starts
 * the host, draws the filter, lets the first answers arrive and returns handles for the rest. The
 * cases cover a store that changes or goes away, choosing one in the store finder, a switch ruled
 * by the query, the fallback banner and the features request.
 */
import { clearSharedCache, startCore } from '@qv/core';
import { passTime, refuse, slowly, startHost, stores } from '@qv/host-simulator/testing';
import { getStoreAvailabilityFilter, type StoreAvailabilityFilterProps } from '@qv/integration';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { startStoreAvailability } from '../index';
import { resetInputs } from '../inputs/caches';
import { fetchFeatureFlags } from '../inputs/feature-flags';

// Timers fire only when a test lets time pass, so a slow answer is still under way exactly when
// the test wants it to be.
jest.useFakeTimers();

// Must run before anything is drawn, since the filter is fetched through the integration and the
// helper throws when there is none.
beforeAll(() => {
  startCore();
  startStoreAvailability();
});
// Otherwise the features answered in one test could decide what the next one draws.
beforeEach(() => clearSharedCache());

const [karlsruhe, cologne] = stores;
const FEATURES = 'GET /store-availability/:country/availability/features';
const IN_KARLSRUHE = 'Verfügbar in Kaiserstraße 41, Karlsruhe, qv-Markt ändern';
const NO_STORE = 'Verfügbarkeit in einem qv-Markt prüfen';

type Props = Partial<StoreAvailabilityFilterProps>;

async function show(phone: Parameters<typeof startHost>[0], props: Props = {}) {
  const host = startHost(phone);
  const Filter = getStoreAvailabilityFilter();
  if (!Filter) throw new Error('The filter is not lent.');
  const onValueChange = jest.fn();
  render(<Filter onValueChange={onValueChange} {...props} />);
  // The selected store is read asynchronously after the first drawing; until then the filter
  // behaves as if there were none.
  await passTime(50);
  return {
    host,
    // Replaces all props but the callback, so an empty object also takes back a fallback status or
    // a selection given earlier.
    redraw: (next: Props) => screen.rerender(<Filter onValueChange={onValueChange} {...next} />),
    // Only the last report counts; undefined means that the search was never told anything.
    told: () => onValueChange.mock.lastCall?.[0],
    tracked: () => host.calls('EventTracker', 'trackUserAction').map(([type]) => type),
  };
}
/**
 * Without a store the value is undefined, which toEqual treats like a missing one.
 */
const change = (isFilterSelected: boolean, filterValue?: string) => ({
  filterKey: 'storeIdsWithAvailability',
  filterValue,
  isFilterSelected,
});
const isOn = () => screen.getByRole('switch').props.value;
/**
 * Sends the opposite of the value now drawn, so toggling twice leads back only if the filter took
 * the first change.
 */
const toggle = () => fireEvent(screen.getByRole('switch'), 'valueChange', !isOn());

test('limits the search to the chosen store, follows it, and lets go when there is none any more', async () => {
  const { host, told, tracked } = await show({ selectedStore: karlsruhe });
  expect(screen.getByText(IN_KARLSRUHE)).toBeOnTheScreen();
  toggle();
  expect(told()).toEqual(change(true, karlsruhe.storeId));
  // With a city and no street, the city alone has to serve as the address.
  host.selectStore({ ...cologne, address: { city: 'Köln' } });
  expect(told()).toEqual(change(true, cologne.storeId));
  expect(screen.getByText('Verfügbar in Köln, qv-Markt ändern')).toBeOnTheScreen();
  host.selectStore(undefined);
  // Nobody touched the switch: losing the store turns it off, because there is nothing left to
  // search in.
  expect([isOn(), told()]).toEqual([false, change(false)]);
  expect(screen.getByText(NO_STORE)).toBeOnTheScreen();
  // Being turned off by a lost store is no click, hence no event for disabling.
  expect(tracked()).toEqual(['fStoreAvailabilityFilterEnabled', 'fSelectedStoreChanged', 'fSelectedStoreChanged']);
});

test('names no store that has no address', async () => {
  // The store has an id, so it can be searched in, but there is no address to put in the sentence.
  const { redraw } = await show({ selectedStore: { storeId: karlsruhe.storeId } }, { isSelected: true });
  expect(screen.getByText(NO_STORE)).toBeOnTheScreen();
  redraw({ filterFallbackStatus: 'NO_RESULTS_FOR_GIVEN_STORE' });
  expect(screen.getByText('Nicht verfügbar in Deinem qv-Markt')).toBeOnTheScreen();
});

test('shares its request for the features with the tiles that ask meanwhile', async () => {
  // The features are also kept among the inputs; without this reset an earlier answer could spare
  // the request that is counted below.
  resetInputs();
  // The answer takes 200 ms and the helper waits only 50, so the request is still running when the
  // tiles ask.
  const { host } = await show({ routes: { [FEATURES]: slowly(200, { expressPickupActive: true }) } });
  const ofTiles = fetchFeatureFlags();
  await passTime(500);
  expect(await ofTiles).toMatchObject({ expressPickupActive: true });
  expect(host.calls('Network', 'GET').filter(([url]) => String(url).includes('/features'))).toHaveLength(1);
});

test.each(['before', 'after'])(
  'without a store it has one chosen first; the event may come %s the completion',
  async order => {
    const { host, told, tracked } = await show({});
    const openStoreFinder = jest.spyOn(host.modules.StoreFinder, 'openStoreFinder');
    // Plays the store finder's completion by calling the callback of the latest opening.
    const complete = (data: typeof karlsruhe | null) => openStoreFinder.mock.lastCall?.[0]?.({ data });
    toggle();
    // Closing the finder without a choice must leave the switch off and the search untold.
    act(() => complete(null));
    expect([isOn(), told()]).toEqual([false, undefined]);

    toggle();
    // Both signals fall into one act, so no drawing comes between them and the second can't rely
    // on state set by the first.
    act(() => {
      if (order === 'before') host.selectStore(karlsruhe);
      complete(karlsruhe);
      if (order === 'after') host.selectStore(karlsruhe);
    });
    expect([isOn(), told()]).toEqual([true, change(true, karlsruhe.storeId)]);
    expect(screen.getByText(IN_KARLSRUHE)).toBeOnTheScreen();
    // The store event is left out because its place depends on the order under test. The finder
    // was opened twice, once for the cancelled attempt.
    expect(tracked().filter(type => type !== 'fSelectedStoreChanged')).toEqual([
      'fNoStoreChosen',
      'fStoreFinderOpenMap',
      'fStoreFinderOpenMap',
      'fStoreAvailabilityFilterEnabled',
      'fStoreAvailabilityFilterEnabledWithStoreSelection',
    ]);
  },
);

test('shows what the query of the search holds, when told', async () => {
  const { host, redraw, told } = await show({ selectedStore: karlsruhe }, { isSelected: true });
  expect(isOn()).toBe(true);
  redraw({ isSelected: false });
  host.selectStore(cologne);
  // The query's false wins over the switch's own state, and a new store is reported even while the
  // filter is off.
  expect([isOn(), told()]).toEqual([false, change(false, cologne.storeId)]);
});

test('gives way to a banner while the store has nothing, and comes back still on', async () => {
  const { host, redraw } = await show({ selectedStore: karlsruhe });
  toggle();
  // Drops the calls recorded so far, so that the list below holds only what the banner causes.
  host.forget();
  redraw({ filterFallbackStatus: 'NO_RESULTS_FOR_GIVEN_STORE' });
  expect(screen.getByText(/^Diese Produkte sind in Kaiserstraße 41, Karlsruhe nicht verfügbar/)).toBeOnTheScreen();
  expect(screen.queryByRole('switch')).toBeNull();
  fireEvent.press(screen.getByRole('link', { name: 'qv-Markt ändern' }));
  expect(host.calls('StoreFinder', 'openStoreFinder')).toHaveLength(1);
  expect(host.calls('EventTracker', 'trackUserAction').map(([type, , , keyword]) => [type, keyword])).toEqual([
    ['fStoreAvailabilityFilterFallbackDisplayed', '{"fallbackStatus":"NO_RESULTS_FOR_GIVEN_STORE"}'],
    ['fStoreFinderOpenMap', '{"origin":"store-availability-filter-toggle-link"}'],
  ]);
  redraw({});
  // The selection outlives the banner because its state belongs to the filter, which stays mounted
  // meanwhile.
  expect(isOn()).toBe(true);
});

// The last column is the number of switches expected. Failed features leave no data, and that
// doesn't count as disabled.
test.each([
  ['hides where the country has no store availability', { storeAvailabilityFeaturesDisabled: true }, 0],
  ['stays when the features are unknown', refuse(500), 1],
])('%s', async (_, answer, switches) => {
  await show({ routes: { [FEATURES]: answer } });
  expect(screen.queryAllByRole('switch')).toHaveLength(switches);
});
