/*
 * Checks links from handleLink down to what comes out at the end: calls that the simulated host
 * receives for in-app links, and Linking for web addresses. The providers have to be registered
 * first and in the order of their list, because handleLink passes qvLink addresses on without
 * looking for a provider itself.
 */
import { startHost } from '@qv/host-simulator/testing';
import { registerLinkProvider } from '@qv/integration';
import { Linking } from 'react-native';
import { handleLink } from './handle-link';
import { contentLinkProviders } from './link-providers';

beforeAll(() => {
  for (const provider of contentLinkProviders) registerLinkProvider(provider);
});

/**
 * The payload is compared as JSON text, so the order of its keys counts.
 */
const toPage = (payload: object) => ['Navigation', 'start', ['ContentContainer', '', JSON.stringify(payload)]];

test.each([
  ['/angebote/wochenende', toPage({ relativePath: '/angebote/wochenende' })],
  ['qvLink://content/ratgeber/bad?von=start', toPage({ contentID: 'ratgeber/bad?von=start' })],
  // Patterns are found anywhere in a link: the one that was registered first wins.
  ['qvLink://content/qvLink://scango', toPage({ contentID: 'qvLink://scango' })],
  ['qvLink://scango?von=start', ['Navigation', 'navigateToVevoVadEd', []]],
  ['qvLink://liveshopping/show/42', ['Navigation', 'navigateToLiveShopping', ['42']]],
  [
    'qvLink://coupondetail/ABC',
    ['Navigation', 'start', ['CouponDetailsScreen', '', JSON.stringify({ couponCode: 'ABC' })]],
  ],
])('%s leads into the app once for a double press, which is tracked before', (link, expected) => {
  const host = startHost();
  // Records how many calls the host had received when the callback ran: 0 proves that it ran
  // before the navigation, and a single result that the second press was dropped.
  const callsBefore = jest.fn(() => host.received.length);
  for (const _ of ['press', 'press']) handleLink(link, callsBefore);
  expect(callsBefore.mock.results).toEqual([{ type: 'return', value: 0 }]);
  expect(host.received.map(({ module, name, args }) => [module, name, args])).toEqual([expected]);
});

test('a web page opens outside the app, and an empty link does nothing', () => {
  // Rejects, so that the test also runs through the catch that swallows a failed opening.
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('no browser'));
  const onPress = jest.fn();
  handleLink('', onPress);
  expect(onPress).not.toHaveBeenCalled();
  handleLink('https://jobs.qv.example');
  expect(openURL.mock.calls).toEqual([['https://jobs.qv.example']]);
});
