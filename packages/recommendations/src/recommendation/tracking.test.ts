/*
 * Checks what reaches the host's event tracker and the predictive-shopping service when
 * recommendations are seen, put into the cart or moved on and off the shopping list. Products are
 * built by the same mapping as in the app, and the cart and list cases go through the tracking
 * that the feature registers with the integration package.
 */
import { passTime, refuse, startHost } from '@qv/host-simulator/testing';
import { getRecoTracking } from '@qv/integration';
import { getEvents, getRequests, startShop } from '../shop.test.setup';
import { mapJsonToRecommendations, type RecoContext } from './recommendation';
import { toTileContext, trackRecommendationSeen } from './tracking';

jest.useFakeTimers();
beforeAll(startShop);

const predicted: RecoContext = { businessType: 'predictive-recommendations', pageType: 'predictive-shopping' };
/**
 * Gives a product the shape in which cart and shopping list return it: the record lies in the
 * tile's context, not on the product itself.
 */
const fromTile = (type: string, context = predicted) => ({
  wob: 7,
  gtin: 70,
  context: mapJsonToRecommendations([{ wob: 7, type }], context).map(toTileContext)[0],
});

// The rank 5 sent by the service gives way to position 1, as only 'complementary-products' keeps
// such ranks. The missing `technicalType` drops out of the JSON.
test('an event names article, position and list, for the personalisation', () => {
  const host = startHost();
  mapJsonToRecommendations([{ wob: '7', rank: 5 }], predicted).forEach(trackRecommendationSeen);
  const [type, , , keyword, useForPersonalization] = host.calls('EventTracker', 'trackUserAction')[0] ?? [];
  expect([type, keyword, useForPersonalization]).toEqual([
    'recommendation.seen',
    '{"recommendation":{"wob":"7","rank":1},"context":{"businessType":"predictive-recommendations","pageType":"predictive-shopping"}}',
    true,
  ]);
});

// The two numbers are the expected events and the expected calls to the service.
test.each([
  ['a prediction that is almost empty', fromTile('almost-empty'), 1, 1],
  ['another prediction', fromTile('bought-regularly'), 1, 0],
  ['a reminder that is almost empty', fromTile('almost-empty', { businessType: 'cart', pageType: 'Warenkorb' }), 1, 0],
  ['a product that nobody recommended', { wob: 7, gtin: 70, context: { containerSource: 'search' } }, 0, 0],
])('%s goes into the cart', async (_, product, events, interactions) => {
  const route = 'POST /predictive-shopping/public/v1/de/interaction/add-to-cart';
  // The service refuses on purpose: the event must be reported even when the interaction cannot be
  // stored.
  const host = startHost({ routes: { [route]: refuse(500) } });
  getRecoTracking()?.addedToCart(product);
  await passTime(100);
  expect(getEvents(host, 'recommendation.addedToCart')).toHaveLength(events);
  expect(getRequests(host, '/de/interaction/add-to-cart?wobs=7', 'POST')).toHaveLength(interactions);
});

test('the shopping list reports what it gains and loses', () => {
  const host = startHost();
  getRecoTracking()?.addedToShoppingList(fromTile('gained'));
  getRecoTracking()?.removedFromShoppingList(fromTile('lost'));
  expect(getEvents(host, 'recommendation.addedToShoppingList')).toMatchObject([
    { recommendation: { technicalType: 'gained' } },
  ]);
  expect(getEvents(host, 'recommendation.removedFromShoppingList')).toMatchObject([
    { recommendation: { technicalType: 'lost' } },
  ]);
});
