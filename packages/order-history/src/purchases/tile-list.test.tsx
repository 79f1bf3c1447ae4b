/*
 * Draws the tile list on a simulated host and checks its separators and the alternatives offered
 * for an article that is no longer sold. The host's answer for the alternatives differs from test
 * to test, and the fake clock decides when a slow one arrives.
 */
import { Separator } from '@qv/design-system';
import { complete, customers, passTime, refuse, slowly, startHost } from '@qv/host-simulator/testing';
import { render, screen, userEvent } from '@testing-library/react-native';
import { FORMER_ARTICLE, getWobs, settle, startShop } from '../details/order.test.setup';
import { PurchaseHistoryTileList } from './tile-list';

jest.useFakeTimers();
beforeAll(startShop);

const ALTERNATIVES = 'GET /product-recommendations/public/:country/recommendations/content-based-alternatives/wob/:wob';
const toggle = (name: string) => userEvent.press(screen.getByRole('button', { name }));

async function showFormerArticle(answer: object, locale = 'de-DE') {
  const host = startHost({ customer: customers.anna, locale, routes: { [ALTERNATIVES]: answer } });
  await settle();
  render(<PurchaseHistoryTileList wobs={[7, String(FORMER_ARTICLE)]} />);
  return host;
}

// Three rows have one line above the first and one below each, so four; either flag takes one
// away.
test.each([
  [{}, 4],
  [{ hideTopBorder: true }, 3],
  [{ hideBottomBorder: true }, 3],
])('with %j, three rows have %i lines, also where an article is named twice', (borders, lines) => {
  render(<PurchaseHistoryTileList wobs={[7, '8', 7]} {...borders} />);
  expect(getWobs('tile')).toEqual([7, 8, 7]);
  expect(screen.UNSAFE_getAllByType(Separator)).toHaveLength(lines);
});

test('alternatives are asked for each time that they are shown', async () => {
  // The answer takes a second, so the progress bar can be seen before the clock moves past it.
  const host = await showFormerArticle(slowly(1000, [{ wob: 5 }, { wob: '3' }]), 'de-AT');
  await toggle('Alternativen anzeigen');
  expect(screen.getByRole('progressbar')).toBeOnTheScreen();
  await passTime(1100);
  expect(getWobs('alternative')).toEqual([5, 3]);

  await toggle('Alternativen ausblenden');
  expect(getWobs('alternative')).toEqual([]);
  await toggle('Alternativen anzeigen');
  // `de-AT` must turn into `at` in the path. The same request is expected twice, because showing
  // the alternatives again after hiding them loads them anew.
  const request = [
    expect.stringMatching(`/public/at/.*/wob/${FORMER_ARTICLE}\\?size=6$`),
    { authorizationMode: 'enforce' },
  ];
  expect(host.calls('Network', 'GET').filter(([url]) => String(url).includes('alternatives'))).toMatchObject([
    request,
    request,
  ]);
});

// An empty list, entries without a usable `wob`, a refusal and a completed 404 all end in the same
// text.
test.each([[[]], [[{ wob: null }, {}]], [refuse(500)], [complete(404, { message: 'unknown' })]])(
  'the answer %j offers none',
  async answer => {
    await showFormerArticle(answer);
    await toggle('Alternativen anzeigen');
    await settle();
    expect(screen.getByText('Leider konnten keine Alternativen gefunden werden.')).toBeOnTheScreen();
  },
);
