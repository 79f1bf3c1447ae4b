/*
 * Tests both teasers together on a simulated host, from the answers of the services to the
 * headlines and cells on screen. The modules are registered once for all tests; each test then
 * opens a page with its own answers and reads it through small helpers. The timers are fake, so a
 * test has to pass the time itself before it looks.
 */
import { provideCartStore, registerCartScreen } from '@qv/cart';
import { type HostLaunchProperties, registerComponent, startCore, unlistedScreen } from '@qv/core';
import { customers, expectConsoleError, passTime, refuse, slowly, startHost } from '@qv/host-simulator/testing';
import {
  type FetchedRenderConfig,
  registerFilterExistingWobs,
  registerGetProductsByGtins,
  registerImage,
  useComposingAPIStore,
  useRenderConfigWithFetchedData,
} from '@qv/integration';
import { fireEvent, screen, userEvent, within } from '@testing-library/react-native';
import { Button, Dimensions, Image } from 'react-native';
import { registerProductRecommendations } from '../index';
import { ARROW_TEST_ID, getItemTestID } from './teaser-product-grid';

jest.useFakeTimers();

const NEXT_BASKET = 'GET /predictive-shopping/public/v1/de/recommendations/next-basket';
const BOUGHT = 'GET /my-products/public/de/recommendations/supplyreco';
const [PREDICTIVE, MINE] = ['Bald aufgebraucht?', 'Meine Produkte'];
const IN_ANNAS_CART = 649007;
/**
 * The filter registered below drops this wob, so it counts in the badge but never gets a cell.
 */
const WITHOUT_PICTURE = 13;
const loadsCartEarly = { abTestGroups: { 'VOSK-8003': 'a' } };

/**
 * The types of the two teasers equal the ids they are registered under. The empty query leaves the
 * predictive fetcher at its defaults, hence the size of 15 in the counted requests.
 */
const config = [
  { type: 'QVCartStore' },
  { type: 'PredictiveShoppingTeaserWrapper', query: {} },
  { type: 'MyProductsTeaser' },
];

/**
 * A component for each entry gives the hooks inside renderComponent an owner of their own, so
 * their order holds when the list of entries changes.
 */
const Module = ({ entry, customer }: { entry: FetchedRenderConfig; customer: HostLaunchProperties }) =>
  entry.provider.renderComponent({ moduleData: entry.config, customerContext: customer });

function Page(customer: HostLaunchProperties) {
  const [entries, , reload] = useRenderConfigWithFetchedData({ config, loginState: customer });
  return (
    <>
      <Button title="Neu laden" onPress={reload} />
      {entries.map(entry => (
        <Module key={entry.config.type} {...{ entry, customer }} />
      ))}
    </>
  );
}

beforeAll(() => {
  startCore();
  registerCartScreen();
  provideCartStore();
  registerProductRecommendations();
  registerComponent(unlistedScreen('Page'), Page);
  // A sample barcode holds its article number between a prefix and the check digit.
  registerGetProductsByGtins(async gtins =>
    [gtins].flat().map(gtin => ({ gtin: Number(gtin), wob: Number(String(gtin).slice(2, -1)) })),
  );
  // The remaining props include onLoad and onError, which lets a test fire them, and the test id
  // tells which wob was drawn.
  registerImage(({ wob, ...image }) => <Image {...image} testID={`picture-${wob}`} />);
  registerFilterExistingWobs(async wobs => wobs.filter(wob => wob !== WITHOUT_PICTURE));
});

const articles = (wobs: (number | string)[]) => wobs.map(wob => ({ wob }));

/**
 * Opens the page as Anna unless the surroundings say otherwise: they are spread last, so a
 * customer of undefined starts it as a guest.
 */
async function open(predicted: (number | string)[], bought: number[], surroundings = {}) {
  const routes = { [NEXT_BASKET]: slowly(20, { data: articles(predicted) }), [BOUGHT]: { content: articles(bought) } };
  const host = startHost({ customer: customers.anna, routes, ...surroundings });
  host.show('Page');
  await passTime(100);
  await passTime(100);
  // Matching on a part of the address checks the sizes as well, since a request with another size
  // would not be counted.
  const count = (part: string) => host.calls('Network', 'GET').filter(([url]) => String(url).includes(part)).length;
  // A function, so that each call counts the requests made up to then.
  return { host, requests: () => [count('next-basket?size=15'), count('supplyreco?size=4&page=0')] };
}

const headlines = () => screen.queryAllByRole('header').map(({ props }) => props.children);
/**
 * The grid hides itself from screen readers, and the queries find its cells only with this option.
 */
const hidden = { includeHiddenElements: true };
/**
 * Describes the row from left to right. A cell that doesn't exist is left out, so a narrow phone
 * yields three entries instead of four.
 */
const cells = () =>
  [0, 1, 2, 3].flatMap(index => {
    const cell = screen.queryByTestId(getItemTestID(index), hidden);
    if (!cell) return [];
    const picture = within(cell).queryByTestId(/^picture/, hidden)?.props.testID;
    return picture ?? (within(cell).queryByTestId(ARROW_TEST_ID, hidden) ? 'arrow' : 'empty');
  });

// Of six predictions the one in the cart falls away, which leaves 5 for the badge. The one without
// a picture gets no cell, so 11, 12 and 14 stand before the arrow and 15 finds no room. The '12'
// given as text ends up as a number.
test('predictions that are not in the cart are counted, and keep the own products away', async () => {
  const { host } = await open([IN_ANNAS_CART, 11, '12', WITHOUT_PICTURE, 14, 15], [1, 2, 3, 4], loadsCartEarly);
  expect(headlines()).toEqual([PREDICTIVE]);
  expect(screen.getByText('5')).toBeOnTheScreen();
  expect(cells()).toEqual(['picture-11', 'picture-12', 'picture-14', 'arrow']);
  await userEvent.press(screen.getByText('Dein nächster Einkauf'));
  expect(host.front).toMatchObject({
    key: 'PredictiveShoppingScreen',
    title: 'Dein nächster Einkauf',
    launchParameters: '{}',
  });
});

// The two widths lie on either side of the limit: 360 isn't above it and gives three cells, 361
// gives four.
test.each([
  [360, [11, 12, 14], ['picture-11', 'picture-12', 'arrow']],
  [361, [11], ['picture-11', 'arrow', 'empty', 'empty']],
])('on a phone %i wide the predictions %j fill the row as %j', async (width, predicted, row) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ ...Dimensions.get('screen'), width });
  await open(predicted, []);
  expect(cells()).toEqual(row);
});

test('without predictions the own products lead to their screen, if there are enough', async () => {
  const { host } = await open([], [1, 2, 3, 4]);
  expect(headlines()).toEqual([MINE]);
  expect(cells()).toEqual(['picture-1', 'picture-2', 'picture-3', 'arrow']);
  expect(useComposingAPIStore.getState().keyAttrib['PredictiveShoppingTeaserWrapper-hidden']).toBe(true);
  await userEvent.press(screen.getByText('Schnell und einfach nachkaufen'));
  expect(host.front).toMatchObject({ key: 'ProductRecommendations', title: MINE });

  expectConsoleError('Error while fetching');
  // The order matters, as all answers reach the same open page. Both refusals leave the earlier
  // products standing, which can only be seen while there are some; the three products at the end
  // are one short of the four that are needed.
  for (const [answer, shown] of [
    [refuse(500), [MINE]],
    [refuse(401), [MINE]],
    [{ content: articles([1, 2, 3]) }, []],
  ] as const) {
    host.answer({ [BOUGHT]: answer });
    await userEvent.press(screen.getByText('Neu laden'));
    await passTime(100);
    expect(headlines()).toEqual(shown);
  }
});

// Each of the two pictures starts with a spinner. One loses it by loading, the other by failing,
// and only the failed one, in cell 1, turns into the placeholder.
test('a picture spins until it has loaded, and gives way to a sign when it fails', async () => {
  await open([11, 12], []);
  expect(screen.getAllByTestId('ps-image-spinner', hidden)).toHaveLength(2);
  fireEvent(screen.getByTestId('picture-11', hidden), 'load');
  fireEvent(screen.getByTestId('picture-12', hidden), 'error');
  expect(screen.queryByTestId('ps-image-spinner', hidden)).toBeNull();
  expect(within(screen.getByTestId(getItemTestID(1), hidden)).getByTestId('product-placeholder', hidden)).toBeTruthy();
});

test('every load of the page asks once for each teaser, and a logout takes both away at once', async () => {
  const { host, requests } = await open([11], [1, 2, 3, 4], { customer: undefined });
  // For a guest no predictions are requested, while the bought products are asked for once but not
  // shown.
  expect([headlines(), requests()]).toEqual([[], [0, 1]]);
  host.forget();
  host.logIn(customers.anna);
  await passTime(100);
  expect(headlines()).toEqual([PREDICTIVE]);
  expect(requests()[0]).toBe(1);

  // From here the counts start anew, so the reload must account for exactly one request of each
  // kind.
  host.forget();
  host.answer({ [NEXT_BASKET]: { data: [] } });
  await userEvent.press(screen.getByText('Neu laden'));
  await passTime(100);
  await passTime(100);
  expect([headlines(), requests()]).toEqual([[MINE], [1, 1]]);
  // No time passes after the logout, so the teasers have to vanish through the customer alone,
  // without waiting for an answer.
  host.logOut();
  expect(headlines()).toEqual([]);
});
